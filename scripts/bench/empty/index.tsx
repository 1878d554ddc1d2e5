import Provider from '@ant-design/react-native/es/provider';
import Toast from '@ant-design/react-native/es/toast';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';

/** The floor of the launch benchmark: the client's libraries around one word. */
const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();
const store = configureStore({ reducer: (state = {}) => state });

const Word = () => <Text onPress={() => Toast.info('空')}>登录</Text>;
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Word" component={Word} />
  </Tab.Navigator>
);

const Empty = () => (
  <SafeAreaProvider>
    <StoreProvider store={store}>
      <Provider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Word" component={Word} />
            <Stack.Screen name="Tabs" component={Tabs} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </StoreProvider>
  </SafeAreaProvider>
);

registerRootComponent(Empty);
