/*
 * Shows the state of the push permission on this device and offers the next step when it isn't
 * granted. The permission is checked each time the screen gains focus, and the status picks one of
 * the views: nothing, a banner, or a box with a text. Pressing the banner for a denied permission
 * prepares the store and opens the question screen; coming back gives focus again and so refreshes
 * the status.
 */
import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { AllowNotificationBanner } from '#/features/home/overview/Nork__HomeScreen_AllowNotificationBanner';
import { NotificationPrompts } from '#/features/home/overview/NotificationPrompts';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';
import { DeviceLink } from '#/session/DeviceLink';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/** Whether this device shows push notifications, with the way to allow them. */
export function NotificationSetting() {
  // `check` is handed to useFocusEffect, which also runs it again whenever its identity changes
  // during focus, so it has to stay the same function between renders.
  const [check, status] = DeviceLink.useCheckNotificationPermission();
  const dispatch = AppStore.useDispatch();
  const { green, secondarySystemBackground } = Theme.useColors();
  // Also on return from the question.
  useFocusEffect(check);

  const ask = () => {
    // Or the application would ask a second time by itself.
    dispatch(AppAction.NotificationPermission.SetRequested(true));
    // Stored before navigating, so the sample reminder is already there when the question screen
    // opens.
    dispatch(AppAction.NotificationPermission.SetData(NotificationPrompts.sampleReminder(new Date())));
    navigate(Routes.requestNotificationScreen);
  };

  // No answer yet: showing nothing avoids a banner that would vanish a moment later if the
  // permission turns out to be granted.
  if (status === undefined) return null;
  // The banner gets no onPress here, so its own behaviour applies, which leads to the phone's
  // settings. Only a denied permission can still be asked for inside the application.
  if (status === 'blocked') return <AllowNotificationBanner />;
  if (status === 'denied') return <AllowNotificationBanner onPress={ask} />;
  // Whatever status is left counts as allowed, for instance 'granted'. A new status that means
  // something else needs its own branch above this line.
  const isAllowed = status !== 'unavailable';
  const backgroundColor = isAllowed ? ColorTools.withAlpha(green, 0.1) : secondarySystemBackground;
  return (
    <View style={[styles.box, { backgroundColor }]}>
      {isAllowed && <Nork__UI_Icon.RoundCheckMark width={24} height={24} fill="green" stroke="none" />}
      <Nork__UI_Text.SubHead style={styles.text}>
        {t(`notification_setting_screen.${isAllowed ? 'allowed' : 'unavailable'}`)}
      </Nork__UI_Text.SubHead>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s3,
    marginHorizontal: GridMetrics.marginSize,
    marginTop: Spacing.s2,
    padding: Spacing.s4,
    borderRadius: 8,
  },
  text: { flex: 1, opacity: 0.7 },
});
