/*
 * Proves a punch by the Wi-Fi network that the phone is on. The current network is read and
 * compared with the configured one, and a match is handed up as proof until it ends or the panel
 * unmounts. The view follows the same reading: the two networks when there is one, otherwise the
 * network to join and a pill with the state of the reading.
 */
import { memo, type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ReadingHooks } from '#/core/ReadingHooks';
import { StatusPill } from '#/features/time_clock/check_in/StatusPill';
import { useFreshReading } from '#/features/time_clock/check_in/useFreshReading';
import type { SetVerifyData } from '#/features/time_clock/check_in/VerifyData';
import { t } from '#/i18n/I18n';
import type { WifiNetwork } from '#/platform/wifi';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Headline, Body, SubHead, Footnote } = Nork__UI_Text;

/**
 * Without an icon of its own the row gets the plain Wi-Fi sign, as for the network that is still
 * to be joined. A long name is cut to one line.
 */
function Network({ network, icon }: { network: WifiNetwork; icon?: ReactNode }) {
  return (
    <View style={styles.network}>
      {icon ?? <Nork__UI_Icon.WifiIcon width={32} height={32} fill="indigo" stroke="none" />}
      <View style={NorkStyles.flex}>
        <Body numberOfLines={1}>{network.ssid}</Body>
        <Footnote color="secondaryLabel">{network.bssid}</Footnote>
      </View>
    </View>
  );
}

/**
 * Only shows the result; it reports nothing upwards. Where the networks differ, the configured one
 * is listed below the current one, so that the worker knows which to join.
 */
function WifiInfo({
  currentWifi,
  configuredWifi,
}: {
  currentWifi: WifiNetwork;
  configuredWifi: WifiNetwork;
}) {
  const { indigo } = Theme.useColors();
  if (currentWifi.bssid === configuredWifi.bssid) {
    const check = (
      <View style={[styles.disc, { backgroundColor: indigo }]}>
        <Nork__UI_Icon.Checkmark width={14} height={14} fill="white" stroke="none" />
      </View>
    );
    return (
      <>
        <Headline>{t('timeclock.via_wifi.current_wifi')}</Headline>
        <Network network={currentWifi} icon={check} />
      </>
    );
  }
  return (
    <>
      <Headline>{t('timeclock.via_wifi.current_wifi_not_match')}</Headline>
      <Network
        network={currentWifi}
        icon={<Nork__UI_Icon.XCircleIcon width={32} height={32} fill="pink" stroke="white" />}
      />
      <SubHead>{t('timeclock.via_wifi.connect_to_wifi')}</SubHead>
      <Network network={configuredWifi} />
    </>
  );
}

type Props = { configuredWifi: WifiNetwork; setVerifyData?: SetVerifyData };

/** The job site's network is the proof, by both its name and its hardware address. */
export const Nork__CheckInScreen_WifiCheckin = memo(function WifiCheckin({
  configuredWifi,
  setVerifyData,
}: Props) {
  const [reading, refetch] = ReadingHooks.useCurrentWifi();
  useFreshReading('wifi', reading, refetch);
  const { ssid, bssid } = configuredWifi;
  // The name alone is not enough: a second access point that is also called "Here" but has another
  // address does not match.
  const matches = reading.kind === 'Available' && reading.ssid === ssid && reading.bssid === bssid;
  // Depends on the result and the two strings, so a new reading of the same network does not
  // report again. The cleanup withdraws the proof as soon as the match is lost, which disables the
  // slide.
  useEffect(() => {
    if (!matches) return undefined;
    setVerifyData?.({ kind: 'wifi', ssid, bssid });
    return () => setVerifyData?.(undefined);
  }, [matches, ssid, bssid, setVerifyData]);

  // Starts the content 80 below the inset, clear of both the back button and the 72-high dark
  // strip that the screen lays over this panel.
  const look = { backgroundColor: Theme.useColor('gray6'), paddingTop: useSafeAreaInsets().top + 80 };
  return (
    <View style={[styles.area, look]}>
      {reading.kind === 'Available' ? (
        <WifiInfo currentWifi={reading} configuredWifi={configuredWifi} />
      ) : (
        <>
          <SubHead>{t('timeclock.via_wifi.instruction')}</SubHead>
          <Network network={configuredWifi} />
          <StatusPill.OfReading
            kind={reading.kind}
            loadingText={t('timeclock.via_wifi.getting_current_wifi')}
            notAvailableText={t('timeclock.via_wifi.wifi_not_available')}
            refetch={refetch}
          />
        </>
      )}
    </View>
  );
});

/**
 * The disc is a circle, its radius being half its side, and has the size of the 32-wide icons it
 * stands in for, so the rows line up.
 */
const styles = StyleSheet.create({
  area: { flex: 1, gap: Spacing.s4, paddingHorizontal: GridMetrics.marginSize },
  network: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s3 },
  disc: { width: 32, height: 32, borderRadius: 16, ...NorkStyles.center },
});
