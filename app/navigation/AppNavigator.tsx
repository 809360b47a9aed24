import { DefaultTheme, NavigationContainer, type Theme as NavigationTheme } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useMemo, useRef } from 'react';
import { StatusBar } from 'react-native';
import { AppStore } from '#/core/store/AppStore';
import { NavigationService } from '#/navigation/api/NavigationService';
import { navigate } from '#/navigation/api/navigate';
import { SharedElements } from '#/navigation/api/SharedElements';
import { NorkPostHogProvider } from '#/navigation/NorkPostHogProvider';
import { AppStack } from '#/navigation/stacks/AppStack';
import { AuthStack } from '#/navigation/stacks/AuthStack';
import { analytics } from '#/platform/analytics';
import { back } from '#/platform/back';
import { crashReports } from '#/platform/crashReports';
import { navigationBar } from '#/platform/navigationBar';
import { splash } from '#/platform/splash';
import { LogOutHooks } from '#/session/LogOutHooks';
import { PendingUnlinks } from '#/session/PendingUnlinks';
import { Nork__ForceUpdateWrapper } from '#/shell/Nork__ForceUpdateWrapper';
import { TapShield } from '#/ui/overlays/TapShield';
import { UnsavedInput } from '#/ui/overlays/UnsavedInput';
import { Theme } from '#/ui/theme/Theme';

const { navigationRef } = NavigationService;

const getRouteName = () => navigationRef.getCurrentRoute()?.name;

function useNavigationTheme(): NavigationTheme {
  const palette = Theme.useColors();
  const dark = Theme.useNorkColorScheme() === 'dark';
  return useMemo(() => {
    const { indigo: primary, separator: border, systemBackground, navigationBackground, label } = palette;
    return {
      ...DefaultTheme,
      dark,
      colors: {
        ...DefaultTheme.colors,
        primary,
        border,
        background: systemBackground,
        card: navigationBackground,
        text: label,
      },
    };
  }, [palette, dark]);
}

/** The system's bar changes after the screens have. Of several changes in a row only the last one shows. */
function useNavigationBarScheme() {
  const scheme = Theme.useNorkColorScheme();
  useEffect(() => {
    const timer = setTimeout(() => navigationBar.setScheme(scheme), 1500);
    return () => clearTimeout(timer);
  }, [scheme]);
}

/** The phone's own key, and what stands for it in a browser. What opened later over the screens is asked first. */
function useBackKey() {
  useEffect(() => back.subscribe(() => UnsavedInput.byBackKey(navigate.back)), []);
}

/** Reports each screen of another name than the last one's. */
function useScreenViews() {
  const lastName = useRef<string>(undefined);
  return {
    start() {
      lastName.current = getRouteName();
    },
    async change() {
      const name = getRouteName();
      try {
        if (name && name !== lastName.current) await analytics.logScreenView(name);
        lastName.current = name;
      } catch {
        // The next change is compared with the older name.
      }
    },
  };
}

/**
 * Everything that shows: the signed-in or the signed-out application, and over it the children, which live as long as
 * the application runs.
 */
export function AppNavigator({ children }: PropsWithChildren) {
  Theme.useUpdateSystemColorScheme();
  useNavigationBarScheme();
  useBackKey();
  LogOutHooks.useClearDataWhenLogout();
  PendingUnlinks.useRetry();
  const signedIn = AppStore.useSelector(LogOutHooks.userSignedInSelector);
  const theme = useNavigationTheme();
  const screenViews = useScreenViews();
  const start = () => {
    splash.hide().catch((error) => {
      crashReports.report(error);
      console.log('Ignore Error');
    });
    screenViews.start();
  };
  return (
    <>
      <StatusBar translucent barStyle={Theme.useStatusBarStyle()} backgroundColor="transparent" />
      <NavigationContainer
        ref={navigationRef}
        theme={theme}
        // The screens have no addresses of their own.
        linking={{ enabled: false, prefixes: [] }}
        documentTitle={{ enabled: false }}
        onReady={start}
        onStateChange={screenViews.change}
      >
        <NorkPostHogProvider>
          <Nork__ForceUpdateWrapper>
            {signedIn ? <AppStack /> : <AuthStack />}
            <SharedElements.Layer />
            <TapShield />
            {children}
          </Nork__ForceUpdateWrapper>
        </NorkPostHogProvider>
      </NavigationContainer>
    </>
  );
}
