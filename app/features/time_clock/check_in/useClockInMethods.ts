/*
 * Turns the workspace's settings and the shift's job site into the list of ways to prove a
 * clock-in. The list is empty where no setting is on.
 */
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import type { WifiNetwork } from '#/platform/wifi';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

type ClockInMethod = { name: string } & (
  | { key: 'selfie' | 'location' }
  | { key: 'wifi'; configuredWifi: WifiNetwork }
);

/** The proofs that the workspace accepts, in the order of their tabs. */
export function useClockInMethods(shift?: Pick<FullShift, 'jobSite'>): ClockInMethod[] {
  const { facialClockIn, locationClockIn, wifiClockIn } =
    CurrentWorkspaceHooks.useCurrentWorkspace().settings;
  const { wifiSsid: ssid, wifiBssid: bssid } = shift?.jobSite ?? {};
  const methods: ClockInMethod[] = [];
  if (facialClockIn) methods.push({ key: 'selfie', name: t('timeclock.camera') });
  if (locationClockIn) methods.push({ key: 'location', name: t('timeclock.location') });
  // A network to compare with is needed, so the setting alone isn't enough: without a shift, or
  // with only one of ssid and bssid, there is no such tab.
  if (wifiClockIn && ssid && bssid) {
    methods.push({ key: 'wifi', name: t('timeclock.wifi'), configuredWifi: { ssid, bssid } });
  }
  return methods;
}
