import * as SplashScreen from 'expo-splash-screen';

/** Keeps the launch image until `hideSplash`, which fades it out. */
export function holdSplash() {
  SplashScreen.setOptions({ duration: 250, fade: true });
  void SplashScreen.preventAutoHideAsync();
}

export const hideSplash = () => SplashScreen.hide();
