import { useRoute } from '@react-navigation/native';

/** People see their own records with the private parts masked, and change nothing there. */
export const useIsOwn = () => (useRoute().params as { context?: string } | undefined)?.context === 'self';
