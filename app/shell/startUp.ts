// Everything that has to be in place before any other module of the application loads. index.ts imports it first.
import 'react-native-get-random-values';
import { LogBox } from 'react-native';
import { enableFreeze } from 'react-native-screens';
import { navigate } from '#/navigation/api/navigate';
import { buildSettings } from '#/platform/buildSettings';
import { crashReports } from '#/platform/crashReports';
import { localNotifications } from '#/platform/localNotifications';
import { push } from '#/platform/push';
import { splash } from '#/platform/splash';
import { timeZones } from '#/platform/timeZones';

crashReports.start(buildSettings.SENTRY_DSN);
if (!buildSettings.STATE_PASS_PHRASE) {
  console.error('This build has no EXPO_PUBLIC_STATE_PASS_PHRASE and saves nothing: see docs/settings.md.');
}
splash.hold();
// Lists inside scrolling pages are short, and the easing function is a package's.
LogBox.ignoreLogs(['VirtualizedLists should never be nested', /Easing\.\w+ (is|was) deprecated/]);
timeZones.install();
// Screens that others cover stand still until they show again.
enableFreeze(true);
push.handleInBackground(localNotifications.raiseBadgeCount);

// Lets the browser's console go to any screen, navigate('TIMESHEETS_SCREEN'), and the end-to-end tests steer.
if (__DEV__ || process.env.EXPO_PUBLIC_GALLERY === 'true') {
  Object.assign(globalThis, {
    navigate,
    getRemoteControl: () => require('#/shell/RemoteControl').RemoteControl,
  });
}
