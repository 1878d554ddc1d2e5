import { useFonts } from 'expo-font';

/** The client itself draws none of the kit's icons, and does without their font. */
export const useKitIcons = () =>
  useFonts({ antoutline: require('@ant-design/icons-react-native/fonts/antoutline.ttf') })[0];
