import * as Notifications from 'expo-notifications';
import { NativeModules, Platform } from 'react-native';

type Vendor = 'ios' | 'xiaomi' | 'huawei';
type OnToken = (vendor: Vendor, token?: string) => unknown;

let listener: { remove(): void } | undefined;

/** Registers this device for push notices; its token arrives when the platform has one. */
export function registerForPush(onToken: OnToken) {
  if (Platform.OS === 'ios') {
    listener?.remove();
    listener = Notifications.addPushTokenListener(({ data }) => onToken('ios', data));
    void askForPush();
    return;
  }
  const { NativePushModule } = NativeModules;
  if (!NativePushModule) return;
  // Since Android 13 nobody sees a notice who has not been asked.
  void Notifications.requestPermissionsAsync();
  NativePushModule.loginSuccessFromRnCallback(true, tellKnownVendors(onToken));
}

/** Gives the token up again, and waits for `onToken`; on iOS the service knows it by the session. */
export async function unregisterFromPush(onToken: OnToken) {
  if (Platform.OS === 'ios') {
    listener?.remove();
    return onToken('ios');
  }
  const { NativePushModule } = NativeModules;
  if (!NativePushModule) return;
  return new Promise((resolve) => {
    const tell = tellKnownVendors(onToken);
    NativePushModule.logoutFromRnCallback(true, (...told: string[]) => resolve(tell(...told)));
  });
}

const tellKnownVendors = (onToken: OnToken) => (vendor?: string, token?: string) =>
  token && (vendor === 'xiaomi' || vendor === 'huawei') ? onToken(vendor, token) : undefined;

async function askForPush() {
  const { granted } = await Notifications.requestPermissionsAsync();
  if (granted) await Notifications.getDevicePushTokenAsync();
}
