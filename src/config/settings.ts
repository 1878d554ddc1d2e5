/** The name under which the platform knows the root component. */
export const COMPONENT_NAME = 'Nuvala';
/** The name that people read. */
export const APP_NAME = 'Selvane';

export const WEB_SITE_URL = 'https://www.nuvala.example';

/** What stands before the company id in a company's QR code. */
export const COMPANY_LINK_PREFIX = `${WEB_SITE_URL}/company/`;
/** What stands before the token in the QR code of a desktop that wants to sign in. */
export const QR_LOGIN_PREFIX = `${WEB_SITE_URL}/qrlogin/`;
/** Where the desktop client is to be had. */
export const DESKTOP_URL = WEB_SITE_URL;

/**
 * Opens the chat password that a session brings. Without one of its own, a build can chat with the practice service
 * only.
 */
export const XMPP_PASSWORD_KEY =
  process.env.EXPO_PUBLIC_XMPP_PASSWORD_KEY || '5072616374696365206b6579206f6e6c';
/** What the namespaces of the services' own chat events begin with. */
export const XMLNS_EVENT_BASE = `${WEB_SITE_URL}/xmpp`;

/**
 * The pictures that a map is laid with: zoom, column and row stand in braces. Providers in China draw them in China's own
 * coordinates, the usual one does not. And it serves web sites only: an installed client gets pictures that say so.
 */
export const MAP_TILES =
  process.env.EXPO_PUBLIC_MAP_TILES || 'https://tile.openstreetmap.org/{z}/{x}/{y}.png';
export const HAS_CHINESE_TILES = Boolean(process.env.EXPO_PUBLIC_MAP_TILES);

/** The media service belongs to no stage. */
export const MEDIA_SERVICE = process.env.EXPO_PUBLIC_MEDIA_SERVICE || 'http://localhost:4000';
