import { createActions, defineModel, load, type Operation } from '@vorund/korvo-util';
import { request } from '@vorund/korvo-ws-api/lib/utils/request';
import { appConfig } from '../config/appConfig';

export const app = defineModel('app', undefined, {
  state: { productId: 'EMPLOYEE' },
  effects: {},
});

export interface VersionInfo {
  version?: string;
  /** The name under which the package is downloaded. */
  packageFileName?: string;
}

/** These two are open to everyone, so that an old client can learn of a new one before signing in. */
const publicOperation = (path: string): Operation<never> =>
  Object.assign(() => request(`${appConfig.PM_HOST}/platform/app/public/${path}?appId=5`), {
    operation: path,
    fields: [],
  });

export const update = defineModel('update', '更新', {
  state: { currentInfo: {} as VersionInfo, updateInfo: {} },
  flags: 'none',
  effects: {
    checkVersion: load(publicOperation('get'), 'currentInfo'),
    getUpdateInfo: load(publicOperation('updateInfo'), 'updateInfo'),
  },
});

export const updateActions = createActions({ update });
