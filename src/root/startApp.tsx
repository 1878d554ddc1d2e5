import { installStorage } from '@vorund/korvo-util';
import authApi from '@vorund/korvo-ws-api/lib/authApi';
import basicApi from '@vorund/korvo-ws-api/lib/basicApi';
import pmApi from '@vorund/korvo-ws-api/lib/pmApi';
import { logRecords } from '@vorund/korvo-ws-api/lib/utils/masked';
import { repeatReadings } from '@vorund/korvo-ws-api/lib/utils/request';
import { AppRegistry, Platform, StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { appConfig } from '../config/appConfig';
import { COMPONENT_NAME } from '../config/settings';
import { startStore } from '../helpers/store';
import { installScreens } from '../navigation/loadScreens';
import { uniqueId } from '../platform/device';
import { routeLog } from '../platform/nativeLog';
import { holdSplash } from '../platform/splash';
import { storage } from '../platform/storage';
import { RootNavigator } from './RootNavigator';

/** Runs once, before the first screen is drawn. */
export function startApp() {
  holdSplash();
  routeLog();
  // A browser's log, or a phone's, shows whoever looks next what the screens hide.
  logRecords(Boolean(appConfig.STAGE) && appConfig.STAGE !== 'pre');

  if (Platform.OS !== 'web') repeatReadings();
  authApi.setHost(appConfig.AUTH_HOST);
  basicApi.setHost(appConfig.HR_HOST);
  pmApi.setHost(appConfig.PM_HOST);
  console.log('config', appConfig);

  installStorage(storage);
  void uniqueId().then((id) => storage.setItemAsync('deviceCode', id));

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
