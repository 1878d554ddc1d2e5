import { appConfig } from '../../config/appConfig';

const samples = `${appConfig.BASE_HOST}/samples`;

/** Pictures for the examples. */
export const ICON = `${samples}/icon.png`;
export const SCREENS = `${samples}/screens.png`;
