import type { Screen } from '../../navigation/screen';

export const galleryRoutes: Record<string, Screen> = {};
