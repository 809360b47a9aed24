import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { AfterContent } from '#/core/AfterContent';
import { ClockHooks } from '#/core/time/ClockHooks';
import { t } from '#/i18n/I18n';
import { I18nContextProvider } from '#/i18n/I18nContextProvider';
import { AppNavigator } from '#/navigation/AppNavigator';
import { analytics } from '#/platform/analytics';
import { buildSettings } from '#/platform/buildSettings';
import { crashReports } from '#/platform/crashReports';
import { deviceFacts } from '#/platform/deviceFacts';
import { localNotifications } from '#/platform/localNotifications';
import { updates } from '#/platform/updates';
import { Nork__Apollo_Provider } from '#/shell/Nork__Apollo_Provider';
import { Nork__AppStore_Provider } from '#/shell/Nork__AppStore_Provider';
import { NotificationsHandler } from '#/shell/NotificationsHandler';
import { PostHogTracker } from '#/shell/PostHogTracker';
import { KeyboardArea } from '#/ui/keyboard/KeyboardArea';
import { RootInput } from '#/ui/overlays/RootInput';
import { NorkFlashMessage } from '#/ui/status/NorkFlashMessage';
import { GridDebug } from '#/ui/theme/GridDebug';

const channels = ['leaveRequest', 'shifts', 'messages', 'timesheets', 'others'] as const;

/** Nothing waits for them, and every start asks for them again. */
function createAndroidNotificationChannels() {
  for (const id of channels) {
    const name = t(`notification_channels.${id}`);
    const importance = id === 'others' ? 'default' : 'high';
    localNotifications.createChannel({ id, name, importance }).catch(() => {});
  }
}

/** Below the texts' provider, so that the channels are renamed with the language. */
function AndroidNotificationChannels() {
  useEffect(createAndroidNotificationChannels, []);
  return null;
}

function Analytics() {
  useEffect(() => {
    analytics.setEnabled(buildSettings.ANALYTICS_ENABLED === 'true').catch(crashReports.report);
  }, []);
  return null;
}

function ContextProvider({ children }: PropsWithChildren) {
  return (
    <GridDebug.GridDebugContextProvider>
      <I18nContextProvider>{children}</I18nContextProvider>
    </GridDebug.GridDebugContextProvider>
  );
}

/**
 * What every screen stands on. The texts' provider builds anew what lies in it when the language changes, so it lies
 * within the saved state and the saved cache: both are read once, and the offline queue is taken up once.
 */
function Providers({ children }: PropsWithChildren) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Nork__AppStore_Provider>
        <Nork__Apollo_Provider>
          <ContextProvider>
            <GestureHandlerRootView style={styles.root} {...RootInput.props}>
              <KeyboardArea.Provider>
                <KeyboardArea>
                  <AppNavigator>{children}</AppNavigator>
                </KeyboardArea>
              </KeyboardArea.Provider>
            </GestureHandlerRootView>
          </ContextProvider>
        </Nork__Apollo_Provider>
      </Nork__AppStore_Provider>
    </SafeAreaProvider>
  );
}

function App() {
  return (
    <Providers>
      <NotificationsHandler clearOnMounted />
      <NorkFlashMessage />
      <PostHogTracker />
      <AfterContent>
        <Analytics />
        {deviceFacts.os === 'android' && <AndroidNotificationChannels />}
      </AfterContent>
    </Providers>
  );
}

/** The phone starts the application without a screen, for a message: what shows in its list stays there. */
function HeadlessApp() {
  return (
    <Providers>
      <NotificationsHandler clearOnMounted={false} />
      <NorkFlashMessage />
    </Providers>
  );
}

const fetchUpdate = () => void updates.fetch().catch(crashReports.report);

/** The root component. The platform says whether it starts the application without a screen. */
function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  ClockHooks.useAppStateChange(fetchUpdate);
  return isHeadless ? <HeadlessApp /> : <App />;
}

const styles = StyleSheet.create({ root: { flex: 1 } });

export const AppRoot = {
  App,
  HeadlessApp,
  HeadlessCheck,
  NotificationsHandler,
  ContextProvider,
  createAndroidNotificationChannels,
};
