import { Linking, Platform } from 'react-native';
import { navigation } from '../navigation/navigation';
import type { RouteName } from '../navigation/routes';

type Gallery = typeof import('../containers/Gallery/routes');

/** What people get to use has none of it in its bundles. The compiler must see that here. */
const gallery: Partial<Gallery> =
  process.env.EXPO_PUBLIC_STAGE && process.env.EXPO_PUBLIC_STAGE !== 'pre'
    ? require('../containers/Gallery/routes')
    : {};

export const { galleryRoutes, galleryModals } = gallery;

// Typed into an open page, the address changes without a launch.
if (galleryRoutes && Platform.OS === 'web')
  window.addEventListener('hashchange', () => window.location.reload());

/**
 * Where the client was opened at "/#/gallery", its examples take the place of the tabs. An address such as
 * "/#/gallery/HelloWorldExample" opens that route.
 */
export async function openGallery() {
  if (!galleryRoutes) return;
  const [isMeant, route] = (await Linking.getInitialURL())?.match(/\/gallery(?:\/(\w+))?$/) ?? [];
  if (!isMeant) return;
  const names = ['Demo', route].filter(Boolean) as RouteName[];
  navigation.reset({ index: names.length - 1, routes: names.map((name) => ({ name, params: {} })) });
}
