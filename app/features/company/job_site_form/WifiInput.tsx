/*
 * Lets a job site take over the wifi network that the phone is connected to. The reading of the
 * current network and the chosen value are separate: a press on "Apply" or "Refetch" only sets a
 * flag, and an effect passes the reading to the parent once there is one. The row shows the value,
 * and the hint below it depends on the reading as long as no value is set.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReadingHooks } from '#/core/ReadingHooks';
import { useLatest } from '#/core/useLatest';
import { useFreshReading } from '#/features/time_clock/check_in/useFreshReading';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { t } from '#/i18n/I18n';
import { crashReports } from '#/platform/crashReports';
import { permissions } from '#/platform/permissions';
import type { WifiNetwork } from '#/platform/wifi';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { InfoNote } from '#/ui/lists/InfoNote';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, SubHead } = Nork__UI_Text;

type ActionProps = {
  hint: string;
  /** The network that the action is about. */
  ssid?: string;
  icon: 'Checkmark' | 'SettingsIcon' | 'Refresh';
  text: string;
  onPress: () => void;
};

/**
 * A hint with one button below it, and the network's name beside the button if there is one.
 */
function Action({ hint, ssid, icon, text, onPress }: ActionProps) {
  const Icon = Nork__UI_Icon[icon];
  const borderColor = Theme.useColor('indigo');
  return (
    <>
      <InfoNote text={hint} />
      <GridLayout.Row style={styles.action}>
        {ssid !== undefined && (
          <>
            <Nork__UI_Icon.WifiIcon width={24} height={24} fill="label" stroke="none" />
            <Body numberOfLines={1} style={NorkStyles.flex}>
              {ssid}
            </Body>
          </>
        )}
        <Nork__UI_Button.TextButton
          borderless={false}
          onPress={onPress}
          style={[styles.pill, { borderColor }]}
        >
          <Icon width={16} height={16} fill="indigo" stroke="none" />
          <SubHead color="indigo">{text}</SubHead>
        </Nork__UI_Button.TextButton>
      </GridLayout.Row>
    </>
  );
}

type Props = { value: WifiNetwork | undefined; onChange: (network: WifiNetwork | undefined) => void };

/** The network of a job site. It can't be typed, only taken from the phone. */
export function WifiInput({ value, onChange }: Props) {
  const [reading, refetch] = ReadingHooks.useCurrentWifi();
  useFreshReading('wifi', reading, refetch);

  // From "Apply" or "Refetch" until the network is cleared, every network that is read replaces the value.
  const [applyCurrentWifi, setApplyCurrentWifi] = useState(false);
  // The parent passes a new function on each render. As a dependency of the effect it would run
  // the effect again after every change that the effect itself makes, without end.
  const change = useLatest(onChange);
  // Runs when the flag is set and when a new reading arrives. With "Home" already read, "Apply"
  // takes it at once; after "Refetch" the value follows when the reading becomes available.
  useEffect(() => {
    if (applyCurrentWifi && reading.kind === 'Available') change(reading);
  }, [applyCurrentWifi, reading]);

  function renderValue() {
    // Only a reading that isn't ready shows the spinner. If it was denied or isn't available, the
    // row says "none" and the hint below explains why.
    if (!value) {
      if (reading.kind === 'NotReady') return <Nork__UI_LoadingSpinner />;
      return <Body color="secondaryLabel">{t('none')}</Body>;
    }
    // The flag has to go together with the value, or the next reading would fill the field again.
    // The hint then offers the current network once more.
    const clear = () => {
      setApplyCurrentWifi(false);
      onChange(undefined);
    };
    return (
      <View style={styles.value}>
        <Body color="secondaryLabel" numberOfLines={1} style={styles.shrinking}>
          {value.ssid}
        </Body>
        <Nork__UI_Button.RoundButton
          size={28}
          accessibilityLabel={`${t('clear')}: ${t('timeclock.wifi')}`}
          onPress={clear}
        >
          <Nork__UI_Icon.XCircleIcon width={20} height={20} fill="gray3" stroke="systemBackground" />
        </Nork__UI_Button.RoundButton>
      </View>
    );
  }

  // With a value set, the reading no longer matters: a stored network stays as it is even if the
  // phone has no wifi or may not read it.
  function renderHint() {
    if (value) return <InfoNote text={t('new_job_site_screen.got_wifi')} />;
    switch (reading.kind) {
      case 'NotReady':
        return null;
      case 'PermissionDenied':
        return (
          <Action
            hint={t('new_job_site_screen.wifi_permission_denied')}
            icon="SettingsIcon"
            text={t('open_settings')}
            onPress={() => permissions.openSettings().catch(crashReports.report)}
          />
        );
      case 'NotAvailable':
        return (
          <Action
            hint={t('new_job_site_screen.cannot_get_wifi_info')}
            icon="Refresh"
            text={t('refetch')}
            onPress={() => {
              // Set ahead of the new reading, so that a network found by it is applied without a
              // second press. If none is found, the flag stays set and a later one is taken.
              setApplyCurrentWifi(true);
              refetch();
            }}
          />
        );
      case 'Available':
        // Names the network before it is taken, so the person can see whether the phone is on the
        // job site's wifi.
        return (
          <Action
            hint={t('new_job_site_screen.ask_to_apply_current_wifi')}
            ssid={reading.ssid}
            icon="Checkmark"
            text={t('apply')}
            onPress={() => setApplyCurrentWifi(true)}
          />
        );
    }
  }

  return (
    <>
      <Nork__Form_RowItem
        label={t('timeclock.wifi')}
        renderValue={renderValue}
        touchable={false}
        showAccessory={false}
      />
      {renderHint()}
    </>
  );
}

const styles = StyleSheet.create({
  value: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: Spacing.s1 },
  shrinking: { flexShrink: 1 },
  action: { alignItems: 'center', justifyContent: 'flex-end', gap: Spacing.s2, paddingBottom: Spacing.s4 },
  pill: {
    height: 36,
    flexDirection: 'row',
    gap: Spacing.s2,
    paddingHorizontal: Spacing.s4,
    borderRadius: 18,
    borderWidth: 1,
  },
});
