import { type ComponentType, useSyncExternalStore } from 'react';
import { followers } from '../components/followers';
import type { Screen } from './screen';

interface Screens {
  screens: Record<string, Screen>;
  modals: Record<string, Screen>;
  Tabs: ComponentType;
  /** Leads a new session on, once its code has been accepted. */
  selectMyCompany(): Promise<void>;
  /** What a session needs that has been taken up again. */
  postLoginFlow(): void;
}

let source: () => Promise<Screens>;
let loaded: Screens | undefined;
const { follow, tellAll } = followers();

/** Says where the screens come from. Called once, at start-up. */
export function installScreens(load: typeof source) {
  source = load;
}

/**
 * Everything behind the sign-in screen comes in one piece, so that what a launch loads does not grow with it. Fails as a
 * request does when a browser has lost its network.
 */
export async function loadScreens() {
  if (loaded) return loaded;
  try {
    loaded = await source();
  } catch (cause) {
    console.log('[loadScreens]', cause);
    throw new Error('Failed to fetch', { cause });
  }
  tellAll();
  return loaded;
}

/** What has been loaded, for the navigator. */
export const useLoadedScreens = () => useSyncExternalStore(follow, () => loaded);
