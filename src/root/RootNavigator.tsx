import Provider from '@ant-design/react-native/es/provider';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { Boundary } from '../components/Boundary';
import { FrameHost } from '../components/frame/FrameHost';
import { kitTheme } from '../components/kitTheme';
import { TapCover } from '../components/TapCover';
import { AuthLoading } from '../containers/Login/AuthLoading';
import { useLoadedScreens } from '../navigation/loadScreens';
import { navigation } from '../navigation/navigation';
import type { RouteName, Routes } from '../navigation/routes';
import type { Screen } from '../navigation/screen';
import { modalOptions, stackOptions, useHeaderStyle } from '../navigation/stackOptions';
import { useEndOfSession } from '../session/useEndOfSession';
import { useOtherRole } from '../session/useOtherRole';
import { BrokenClient } from './BrokenClient';
import { ScreenFrame } from './ScreenFrame';
import { useBrowserBack } from './useBrowserBack';
import { useWholeRestart } from './useWholeRestart';

const Stack = createStackNavigator<Routes>();

/** Screens have no addresses: 返回 and the tabs would be links to pages that don't exist. */
const withoutLinks = { enabled: false, prefixes: [] };

/** Only the screen on top goes back, so that a second tap, or a late answer, does not close the one below it. */
const onlyTopGoesBack: ComponentProps<typeof Stack.Navigator>['UNSTABLE_router'] = (original) => ({
  getStateForAction: (state, action, options) =>
    action.type === 'GO_BACK' && action.source && action.source !== state.routes[state.index].key
      ? state
      : original.getStateForAction(state, action, options),
});

/** No tap reaches a screen while another moves over it. */
const withTapCover: ComponentProps<typeof Stack.Navigator>['layout'] = ({ state, children }) => (
  <>
    {children}
    <TapCover top={state.routes[state.index].key} />
  </>
);

/** A `title` among the parameters takes the place of the route's own. */
const screensOf = (routes: Record<string, Screen>) =>
  Object.entries(routes).map(([name, { title, getComponent }]) => (
    <Stack.Screen
      key={name}
      name={name as RouteName}
      getComponent={getComponent}
      options={({ route }) => ({ title: (route.params as { title?: string })?.title ?? title })}
    />
  ));

export function RootNavigator() {
  useWholeRestart();
  useEndOfSession();
  useOtherRole();
  const onStateChange = useBrowserBack();
  const behindSignIn = useLoadedScreens();
  const headerStyle = useHeaderStyle();
  return (
    <Provider theme={kitTheme}>
      <Boundary instead={(retry) => <BrokenClient retry={retry} />}>
        <FrameHost>
          <NavigationContainer
            ref={navigation}
            linking={withoutLinks}
            documentTitle={{ enabled: false }}
            onStateChange={onStateChange}
          >
            <Stack.Navigator
              screenOptions={{ ...stackOptions, headerStyle }}
              layout={withTapCover}
              screenLayout={ScreenFrame}
              UNSTABLE_router={onlyTopGoesBack}
            >
              <Stack.Screen name="AuthLoading" component={AuthLoading} options={{ headerShown: false }} />
              <Stack.Screen
                name="LoginByPhoneNumber"
                getComponent={() => require('../containers/Login/LoginByPhoneNumber').default}
              />
              {behindSignIn && (
                <>
                  <Stack.Screen name="App" component={behindSignIn.Tabs} options={{ headerShown: false }} />
                  {screensOf(behindSignIn.screens)}
                  <Stack.Group screenOptions={modalOptions}>{screensOf(behindSignIn.modals)}</Stack.Group>
                </>
              )}
            </Stack.Navigator>
          </NavigationContainer>
        </FrameHost>
      </Boundary>
    </Provider>
  );
}
