import Provider from '@ant-design/react-native/es/provider';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { kitTheme } from '../components/kitTheme';
import { commonRoutes, modalRoutes } from '../containers/Common/routes';
import { AuthLoading } from '../containers/Login/AuthLoading';
import { loginRoutes } from '../containers/Login/routes';
import { useEndOfSession } from '../session/useEndOfSession';
import { navigation } from './navigation';
import type { RouteName, Routes } from './routes';
import { LoadedScreen, type Screen } from './screen';
import { modalOptions, stackOptions } from './stackOptions';
import { Tabs } from './Tabs';
import { useBrowserBack } from './useBrowserBack';

const Stack = createStackNavigator<Routes>();

const screensOf = (routes: Record<string, Screen>) =>
  Object.entries(routes).map(([name, screen]) => (
    <Stack.Screen key={name} name={name as RouteName} options={{ title: screen.title }}>
      {(props) => <LoadedScreen screen={screen} {...props} />}
    </Stack.Screen>
  ));

export function RootNavigator() {
  useEndOfSession();
  const onStateChange = useBrowserBack();
  return (
    <Provider theme={kitTheme}>
      <NavigationContainer ref={navigation} documentTitle={{ enabled: false }} onStateChange={onStateChange}>
        <Stack.Navigator screenOptions={stackOptions}>
          <Stack.Screen name="AuthLoading" component={AuthLoading} options={{ headerShown: false }} />
          <Stack.Screen name="App" component={Tabs} options={{ headerShown: false }} />
          {screensOf({ ...loginRoutes, ...commonRoutes })}
          <Stack.Group screenOptions={modalOptions}>{screensOf(modalRoutes)}</Stack.Group>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
}
