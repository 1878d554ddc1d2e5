import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { HeaderIconButton } from '../components/HeaderButtons';
import { IconScan } from '../components/icons';
import { color, type } from '../components/theme';
import { useStore } from '../helpers/store';
import { screen } from '../navigation/screen';
import { headerOptions, useHeaderStyle } from '../navigation/stackOptions';
import { scanDesktopLogin } from '../shared/scanCode';
import { openGallery } from './gallery';
import { ScreenFrame } from './ScreenFrame';
import { TAB_ICON_SIZE, TabBarIcon } from './TabBarIcon';
import { useApprovalNews } from './useApprovalNews';
import { useFocusReturn } from './useFocusReturn';

const Tab = createBottomTabNavigator();

const TABS = [
  { name: 'Channels', title: '频道', home: screen(() => require('../containers/Channels/ChannelsHome')) },
  { name: 'Works', title: '工作', home: screen(() => require('../containers/Works/WorksHome')) },
  { name: 'My', title: '我的', home: screen(() => require('../containers/My/MyHome')) },
] as const;

export function Tabs() {
  useEffect(() => void openGallery(), []);
  useFocusReturn();
  useApprovalNews();
  const headerStyle = useHeaderStyle();
  const hasUnread = useStore(({ im }) => im.chats.some(({ unreadCount = 0 }) => unreadCount > 0));
  return (
    <Tab.Navigator
      initialRouteName="Works"
      // On a phone, going back from any of them leaves the application.
      backBehavior="none"
      screenLayout={ScreenFrame}
      screenOptions={{
        ...headerOptions,
        headerStyle,
        sceneStyle: { backgroundColor: color.ground },
        headerRight: () => (
          <HeaderIconButton icon={<IconScan width={22} />} label="扫一扫" onPress={scanDesktopLogin} />
        ),
        // Higher lines would be cut at their feet: the bar leaves no more below the icons.
        tabBarLabelStyle: { fontSize: type.small, lineHeight: 16 },
        // Beside the icons, as on wide screens, they would run into the name of the stage.
        tabBarLabelPosition: 'below-icon',
        tabBarAllowFontScaling: false,
        tabBarActiveTintColor: color.blue,
        tabBarInactiveTintColor: color.label,
        // No higher than the icon itself, or the words below it are cut.
        tabBarIconStyle: { height: TAB_ICON_SIZE },
      }}
    >
      {TABS.map(({ name, title, home }) => (
        <Tab.Screen
          key={name}
          name={name}
          getComponent={home.getComponent}
          options={{
            title,
            // Read in place of all that is drawn there.
            tabBarAccessibilityLabel: name === 'Channels' && hasUnread ? `${title}，有未读消息` : title,
            tabBarIcon: ({ focused }) => <TabBarIcon routeName={name} {...{ focused, hasUnread }} />,
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
