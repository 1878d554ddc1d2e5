import { installChat } from '@vorund/korvo-basic-model/lib/im/settings';
import { expApi, hrApi, ossApi, payrollApi, timeApi } from '@vorund/korvo-ws-api';
import { appConfig } from '../config/appConfig';
import { XMLNS_EVENT_BASE, XMPP_PASSWORD_KEY } from '../config/settings';
import { addModels } from '../helpers/store';
import { hasOpenFiles } from '../platform/credentials';
import { onReturn } from '../platform/onReturn';
import { modelsOfScreens } from './modelsOfScreens';

/** Runs once, before the first screen behind the sign-in is drawn. */
export function startScreens() {
  hrApi.setHost(appConfig.HR_HOST);
  expApi.setHost(appConfig.EXP_HOST);
  payrollApi.setHost(appConfig.PAYROLL_HOST);
  timeApi.setHost(appConfig.TIME_HOST);
  ossApi.setHost(appConfig.OSS_HOST);

  installChat({
    service: appConfig.XMPP_HOST,
    passwordKey: XMPP_PASSWORD_KEY,
    eventBase: XMLNS_EVENT_BASE,
    loadDatabase: async () => (await import('../platform/chatDatabase')).openChatDatabase(),
    loadTransport: async () => (await import('../platform/chatTransport')).connect,
    hasOpenFiles,
    onReturn,
  });

  addModels(modelsOfScreens);
}
