import * as Application from 'expo-application';
import { Platform } from 'react-native';

export const terminalType = Platform.OS === 'ios' ? 'IPHONE' : 'APHONE';

export async function uniqueId(): Promise<string> {
  if (Platform.OS === 'ios') return (await Application.getIosIdForVendorAsync()) ?? '';
  return Application.getAndroidId();
}
