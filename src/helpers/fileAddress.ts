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
  // In a browser an image's address stands quoted in its style: after another quote one could name a further host.
  const written = path.replaceAll('"', '%22');
  const address = isOurs(written)
    ? written
    : written.replace(/^http:\/\/localhost(?=[:/])/, appConfig.BASE_HOST);
  return isOurs(address) ? `${address}?sessionId=${getState().user.sessionId}` : address;
}
