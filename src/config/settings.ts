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
