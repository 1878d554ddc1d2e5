import * as Notifications from 'expo-notifications';
import { NativeModules, Platform } from 'react-native';

type Vendor = 'ios' | 'xiaomi' | 'huawei';
type OnToken = (vendor: Vendor, token?: string) => void;

let listener: { remove(): void } | undefined;

/** Registers this device for push notices; its token arrives when the platform has one. */
export function registerForPush(onToken: OnToken) {
  if (Platform.OS === 'ios') {
    listener?.remove();
    listener = Notifications.addPushTokenListener(({ data }) => onToken('ios', data));
    void askForPush();
    return;
  }
  NativeModules.NativePushModule?.loginSuccessFromRnCallback(true, tellKnownVendors(onToken));
}

/** Gives the token up again; on iOS the service knows it by the session. */
export function unregisterFromPush(onToken: OnToken) {
  if (Platform.OS === 'ios') {
    listener?.remove();
    onToken('ios');
    return;
  }
  NativeModules.NativePushModule?.logoutFromRnCallback(true, tellKnownVendors(onToken));
}

const tellKnownVendors = (onToken: OnToken) => (vendor?: string, token?: string) => {
  if (token && (vendor === 'xiaomi' || vendor === 'huawei')) onToken(vendor, token);
};

async function askForPush() {
  const { granted } = await Notifications.requestPermissionsAsync();
  if (granted) await Notifications.getDevicePushTokenAsync();
}
