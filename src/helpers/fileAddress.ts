import { appConfig } from '../config/appConfig';
import { getState } from './store';

const HOSTS = Object.entries(appConfig).flatMap(([name, value]) => (name.endsWith('_HOST') && value) || []);

const isOurs = (address: string) => HOSTS.some((host) => address.startsWith(`${host}/`));

/**
 * The address under which the session may read a stored file. A record can hold any address, and only the services' own
 * get to know the session. They may name their own machine, which nobody else reaches by that name.
 */
export function fileAddress(path?: string | null): string | null {
  if (!path) return null;
  const address = isOurs(path) ? path : path.replace(/^http:\/\/localhost(?=[:/])/, appConfig.BASE_HOST);
  return isOurs(address) ? `${address}?sessionId=${getState().user.sessionId}` : address;
}
