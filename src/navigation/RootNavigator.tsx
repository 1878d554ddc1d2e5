import Provider from '@ant-design/react-native/es/provider';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Suspense } from 'react';
import { Busy } from '../components/Busy';
import { kitTheme } from '../components/kitTheme';
import { AuthLoading } from '../containers/Login/AuthLoading';
import { useEndOfSession } from '../session/useEndOfSession';
import { navigation } from './navigation';
import type { RouteName, Routes } from './routes';
import { screens } from './screens';
import { stackOptions } from './stackOptions';
import { Tabs } from './Tabs';

const Stack = createStackNavigator<Routes>();

export function RootNavigator() {
  useEndOfSession();
  return (
    <Provider theme={kitTheme}>
      <NavigationContainer ref={navigation} documentTitle={{ enabled: false }}>
        <Stack.Navigator
          screenOptions={stackOptions}
          screenLayout={({ children }) => <Suspense fallback={<Busy />}>{children}</Suspense>}
        >
          <Stack.Screen name="AuthLoading" component={AuthLoading} options={{ headerShown: false }} />
          <Stack.Screen name="App" component={Tabs} options={{ headerShown: false }} />
          {Object.entries(screens).map(([name, screen]) => (
            <Stack.Screen key={name} name={name as RouteName} component={screen} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
}
