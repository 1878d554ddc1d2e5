import { installChat } from '@vorund/korvo-basic-model/lib/im/settings';
import { installStorage } from '@vorund/korvo-util';
import {
  authApi,
  basicApi,
  expApi,
  hrApi,
  logRecords,
  ossApi,
  payrollApi,
  pmApi,
  timeApi,
} from '@vorund/korvo-ws-api';
import { AppRegistry, StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { appConfig } from '../config/appConfig';
import { COMPONENT_NAME, XMLNS_EVENT_BASE, XMPP_PASSWORD_KEY } from '../config/settings';
import { startStore } from '../helpers/store';
import { installScreens } from '../navigation/loadScreens';
import { hasOpenFiles } from '../platform/credentials';
import { uniqueId } from '../platform/device';
import { routeLog } from '../platform/nativeLog';
import { onReturn } from '../platform/onReturn';
import { holdSplash } from '../platform/splash';
import { storage } from '../platform/storage';
import { RootNavigator } from './RootNavigator';

/** Runs once, before the first screen is drawn. */
export function startApp() {
  holdSplash();
  routeLog();
  // A browser's log, or a phone's, shows whoever looks next what the screens hide.
  logRecords(Boolean(appConfig.STAGE) && appConfig.STAGE !== 'pre');

  authApi.setHost(appConfig.AUTH_HOST);
  basicApi.setHost(appConfig.HR_HOST);
  hrApi.setHost(appConfig.HR_HOST);
  expApi.setHost(appConfig.EXP_HOST);
  payrollApi.setHost(appConfig.PAYROLL_HOST);
  timeApi.setHost(appConfig.TIME_HOST);
  ossApi.setHost(appConfig.OSS_HOST);
  pmApi.setHost(appConfig.PM_HOST);
  console.log('config', appConfig);

  installStorage(storage);
  void uniqueId().then((id) => storage.setItemAsync('deviceCode', id));

  installChat({
    service: appConfig.XMPP_HOST,
    passwordKey: XMPP_PASSWORD_KEY,
    eventBase: XMLNS_EVENT_BASE,
    // Both are large, and the sign-in screen needs neither.
    loadDatabase: async () => (await import('../platform/chatDatabase')).openChatDatabase(),
    loadTransport: async () => (await import('../platform/chatTransport')).connect,
    hasOpenFiles,
    onReturn,
  });

  installScreens(() => import('./screens'));

  const App = startStore(
    <SafeAreaProvider>
      {/* Android's own choice is white, on a white header. */}
      <StatusBar barStyle="dark-content" />
      <RootNavigator />
    </SafeAreaProvider>,
  );
  AppRegistry.registerComponent(COMPONENT_NAME, () => App);
  return App;
}
