import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { LoadedScreen, screen } from './screen';
import { SELECTED, TabBarIcon } from './TabBarIcon';

const Tab = createBottomTabNavigator();

const TABS = [
  { name: 'Channels', title: '频道', home: screen(() => import('../containers/Channels/ChannelsHome')) },
  { name: 'Works', title: '工作', home: screen(() => import('../containers/Works/WorksHome')) },
  { name: 'My', title: '我的', home: screen(() => import('../containers/My/MyHome')) },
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
      {TABS.map(({ name, title, home }) => (
        <Tab.Screen
          key={name}
          name={name}
          options={{
            title,
            tabBarAccessibilityLabel: title,
            tabBarIcon: ({ focused }) => <TabBarIcon routeName={name} focused={focused} />,
          }}
        >
          {(props) => <LoadedScreen screen={home} {...props} />}
        </Tab.Screen>
      ))}
    </Tab.Navigator>
  );
}
