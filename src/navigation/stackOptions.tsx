import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fontFamily } from '../components/AppText';
import { IconBack } from '../components/marks';
import { color, headerHeight, lineHeightOf, space, type } from '../components/theme';

/** The bar over every screen, the tabs' own first ones among them. It reaches up behind the phone's own. */
export const useHeaderStyle = () => ({
  height: headerHeight + useSafeAreaInsets().top,
  backgroundColor: color.surface,
  borderBottomWidth: 0,
  elevation: 0,
  shadowOpacity: 0,
});

/** What stands in it. */
export const headerOptions = {
  headerTitleStyle: {
    fontFamily,
    fontWeight: '600',
    fontSize: type.title,
    lineHeight: lineHeightOf(type.title),
    color: color.text,
  },
  headerTitleAllowFontScaling: false,
  // The arrow stands over the titles of the rows.
  headerLeftContainerStyle: { marginLeft: -space(4) },
  headerTitleAlign: 'center',
  // A long title ends before the controls beside it.
  headerTitleContainerStyle: { paddingHorizontal: space(4) },
} as const;

/** An iPhone's back button has no margin, which others have. */
const missing = Platform.OS === 'ios' ? 11 : 0;

/** How every screen looks and moves unless it says otherwise. */
export const stackOptions: StackNavigationOptions = {
  ...headerOptions,
  title: '',
  headerBackButtonDisplayMode: 'minimal',
  headerBackAccessibilityLabel: '返回',
  headerBackImage: () => (
    <View style={{ marginLeft: missing, paddingHorizontal: 15, paddingTop: 10, paddingBottom: 8 }}>
      <IconBack />
    </View>
  ),
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
  // Without a height of its own a card in the browser grows with its content, and lists draw all their rows.
  cardStyle: { flex: 1, backgroundColor: color.ground },
};

/** Pickers slide up over everything and draw their own header. */
export const modalOptions: StackNavigationOptions = {
  presentation: 'modal',
  headerShown: false,
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
};
