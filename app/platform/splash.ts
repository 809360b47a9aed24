import * as SplashScreen from 'expo-splash-screen';

/** The picture that the system shows until the first screen is there. A browser has none. */
export const splash = {
  hold() {
    SplashScreen.setOptions({ fade: true });
    SplashScreen.preventAutoHideAsync().catch(() => {});
  },
  hide: () => SplashScreen.hideAsync(),
};
