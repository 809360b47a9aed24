/*
 * Shows a banner about notifications when the phone blocks them, and opens the phone's settings
 * when it is pressed. The exported pair splits the work: `AllowNotificationBanner` draws and
 * handles the press, and the memoised one checks the permission and renders it or nothing.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '#/i18n/I18n';
import { crashReports } from '#/platform/crashReports';
import { permissions } from '#/platform/permissions';
import { DeviceLink } from '#/session/DeviceLink';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * A failure to open the settings is reported and goes no further, so the press leaves no unhandled
 * rejection. `void` makes the function return nothing instead of the promise.
 */
const openSettings = () => void permissions.openSettings().catch(crashReports.report);

/** Leads to the phone's settings, unless `onPress` is given. */
export function AllowNotificationBanner({ onPress = openSettings }: { onPress?: () => void }) {
  // The press is wrapped below so that `onPress` is called without the touch event as an argument.
  const palette = Theme.useColors();
  return (
    <Nork__UI_TouchableContainer onPress={() => onPress()}>
      <GridLayout.Row style={[styles.row, NorkStyles.bgBlue(palette)]}>
        <Nork__UI_Text.Footnote color="white" style={NorkStyles.flex}>
          {t('request_notifications_permission_screen.subtitle')}
        </Nork__UI_Text.Footnote>
        <Nork__UI_Icon.RightChevron width={8} height={14} fill="white" stroke="none" />
      </GridLayout.Row>
    </Nork__UI_TouchableContainer>
  );
}

/** Once the phone no longer asks, only its settings can allow notifications. */
export const Nork__HomeScreen_AllowNotificationBanner = memo(function BannerWhenBlocked() {
  // Any status but "blocked" gives nothing, also one that is not yet known, so the banner does not
  // flash while the permission is being checked.
  const [, status] = DeviceLink.useCheckNotificationPermission();
  return status === 'blocked' ? <AllowNotificationBanner /> : null;
});

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: Spacing.s3, paddingVertical: Spacing.s3 },
});
