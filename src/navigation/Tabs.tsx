import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { lazy } from 'react';
import { SELECTED, TabBarIcon } from './TabBarIcon';

const Tab = createBottomTabNavigator();

const TABS = [
  { name: 'Channels', title: '频道', Home: lazy(() => import('../containers/Channels/ChannelsHome')) },
  { name: 'Works', title: '工作', Home: lazy(() => import('../containers/Works/WorksHome')) },
  { name: 'My', title: '我的', Home: lazy(() => import('../containers/My/MyHome')) },
] as const;

export function Tabs() {
  return (
    <Tab.Navigator
      initialRouteName="Works"
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: SELECTED,
        tabBarInactiveTintColor: '#888888',
      }}
    >
      {TABS.map(({ name, title, Home }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={Home}
          options={{
            title,
            tabBarAccessibilityLabel: title,
            tabBarIcon: ({ focused }) => <TabBarIcon routeName={name} focused={focused} />,
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
