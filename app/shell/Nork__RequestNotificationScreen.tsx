/*
 * Shows a sample notification and leads the person to the system's permission question. Both the
 * button and a return from the phone's settings go through read, which takes the answer, links the
 * device's push token when notifications are allowed, and closes the screen. A blocked answer
 * keeps the screen open and turns the button into a way to the settings. Putting it off closes the
 * screen without asking anything.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppStore } from '#/core/store/AppStore';
import { ClockHooks } from '#/core/time/ClockHooks';
import { t } from '#/i18n/I18n';
import { crashReports } from '#/platform/crashReports';
import { type Permission, permissions } from '#/platform/permissions';
import { push } from '#/platform/push';
import { DeviceLink } from '#/session/DeviceLink';
import { NotificationOccasions } from '#/session/NotificationOccasions';
import { EnableNotificationsPicture } from '#/shell/EnableNotificationsPicture';
import { BottomBar } from '#/ui/controls/BottomBar';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { BigTitle, Body, Callout, Headline, Footnote } = Nork__UI_Text;
const { PrimaryButton } = Nork__UI_Button;

/** The kind of notification that the person would get, lying on the picture as it would on the phone. */
function Sample() {
  const { width } = useWindowDimensions();
  // The data may be absent, and the card then shows without title and body.
  const { data } = AppStore.useSelector(NotificationOccasions.notificationPermissionStateSelector);
  // Keeps the picture's proportions of 375 to 270. On a screen 375 wide the height is 270, and the
  // card begins 7/18 of the way down, at 105.
  const height = (width * 270) / 375;
  return (
    <View style={{ width, height }}>
      <EnableNotificationsPicture width={width} height={height} />
      <View style={[styles.card, { top: height * (7 / 18) }]}>
        <View style={styles.sender}>
          <Illustrations.Norvik width={24} height={24} />
          <Callout color="black">NORVIK</Callout>
        </View>
        <Headline color="black">{data?.title}</Headline>
        <Callout color="black">{data?.body}</Callout>
      </View>
    </View>
  );
}

/** Says what notifications are good for, before the system asks its own question, which it does only once. */
export function Nork__RequestNotificationScreen() {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const linkWithDevice = DeviceLink.useLinkWithDevice();
  const [asking, setAsking] = useState(false);
  /** The phone asks no more: only its settings can change that. */
  const [isBlocked, setBlocked] = useState(false);

  // Closing can be asked for twice, by the person and by an answer that arrives afterwards.
  // Without the focus check the second call would take away the screen underneath.
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  // Takes the way of getting the answer as a parameter, so that asking and merely checking share
  // all that follows. An answer other than granted, limited or blocked leaves the screen as it
  // was, and the person can try again.
  const read = async (ask: () => Promise<Permission>) => {
    setAsking(true);
    try {
      const answer = await ask();
      if (answer === 'blocked') setBlocked(true);
      if (answer === 'granted' || answer === 'limited') {
        // Permission is enough to close the screen: without a token there is just nothing to link.
        const token = await push.getToken();
        if (token) linkWithDevice(token);
        close();
      }
    } catch (error) {
      // A failure in asking or in getting the token is reported and leaves the screen open.
      crashReports.report(error);
    }
    // Stands after the try so that the button stops loading after a failure too.
    setAsking(false);
  };
  // Once blocked, another request would bring no question, so the button opens the settings
  // instead.
  const allow = () =>
    isBlocked
      ? permissions.openSettings().catch(crashReports.report)
      : read(permissions.requestNotifications);
  // The person may come back from the settings with another answer. This only checks and never
  // asks; a granted permission then links the device and closes the screen as if it had been given
  // here. Before a block nothing is read, so the system's own question can't set off a second
  // reading.
  ClockHooks.useAppStateChange(() => {
    if (isBlocked) void read(permissions.checkNotifications);
  });

  return (
    <>
      <ScrollView tabIndex={0} contentContainerStyle={[styles.page, { paddingTop: top + Spacing.s5 }]}>
        <View style={styles.texts}>
          <BigTitle style={NorkStyles.textCenter}>
            {t('request_notifications_permission_screen.title')}
          </BigTitle>
          <Body style={NorkStyles.textCenter}>{t('request_notifications_permission_screen.subtitle')}</Body>
        </View>
        <Sample />
        <View style={styles.texts}>
          <Footnote color="indigo" style={[NorkStyles.textBold, NorkStyles.textCenter]}>
            {t('request_notifications_permission_screen.note')}
          </Footnote>
        </View>
      </ScrollView>
      <BottomBar>
        <View style={styles.buttons}>
          <PrimaryButton
            text={t('request_notifications_permission_screen.allow_now')}
            onPress={allow}
            loading={asking}
          />
          <PrimaryButton
            text={t('request_notifications_permission_screen.maybe_later')}
            textColor="indigo"
            backgroundColor="revertButtonBackground"
            onPress={close}
          />
        </View>
      </BottomBar>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', gap: Spacing.s6, paddingBottom: Spacing.s3 },
  texts: { alignItems: 'center', gap: Spacing.s3, paddingHorizontal: GridMetrics.paddingSize },
  buttons: { flex: 1, gap: Spacing.s3 },
  card: {
    position: 'absolute',
    left: Spacing.s8,
    right: Spacing.s8,
    padding: Spacing.s4,
    borderRadius: 18,
    backgroundColor: Theme.Palette.light.white,
    boxShadow: '0 8px 24px rgba(0, 0, 0, 0.18)',
  },
  sender: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2, marginBottom: Spacing.s2 },
});
