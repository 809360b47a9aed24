/*
 * Offers another one-time code after a pause. A countdown shows first, then a button that asks
 * again for the same address or number. The new login session replaces the old one in the store,
 * from where the verification screen takes the id for its check. The mutation's loading flag
 * drives the countdown, which starts when the section mounts and again when a request ends,
 * whether that went well or not.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import type { OtpState } from '#/core/store/SessionSlice';
import { RequestLoginSessionNorkMutation } from '#/features/sign_in/RequestLoginSessionNorkMutation';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * In seconds.
 */
const pause = 30;

/** Seconds until another code may be asked for, counted anew from the end of each request. */
function useSecondsLeft(isRequesting: boolean): number {
  const [seconds, setSeconds] = useState(pause);
  useEffect(() => {
    // No timer runs during a request. The flag's change back to false starts the next countdown.
    if (isRequesting) return;
    // After a resend the state is still 0 from the countdown before. Without this line the button
    // would stay open to another press until the first tick, a second later.
    setSeconds(pause);
    const start = Date.now();
    // By the clock: a phone stops timers in the background, where people look for their code.
    const timer = setInterval(() => {
      // A tick that comes 12.4 seconds after the start counts 12 as passed and leaves 18. One that
      // comes after 45 seconds would give -15, which the next line holds at 0.
      const passed = Math.round((Date.now() - start) / 1000);
      setSeconds(Math.max(pause - passed, 0));
    }, 1000);
    // Runs when a request starts and when the section goes away, so two timers never count at
    // once.
    return () => clearInterval(timer);
  }, [isRequesting]);
  return seconds;
}

type Props = Pick<OtpState, 'authMethod' | 'authValue'>;

/** For a code that didn't arrive. */
export function Nork__SignInVerificationScreen_ResendCode({ authMethod, authValue }: Props) {
  const dispatch = AppStore.useDispatch();
  const { systemBackground, gray6 } = Theme.useColors();
  const [requestLoginSession, loading] = RequestLoginSessionNorkMutation.use();
  const seconds = useSecondsLeft(loading);

  // One text for both ways to fail: an error, and an answer without a login session.
  const showFailure = () => FlashMessage.showErrorMessage(t('sign_in_screen.sending_code_error'));
  const resend = () =>
    requestLoginSession({
      variables: {
        input: { authenticationMethod: authMethod, authenticationValue: authValue, source: 'MOBILE' },
      },
      onCompleted(loginSession) {
        if (!loginSession) return showFailure();
        const requestedOtpAt = new Date();
        // Method and value are written back unchanged. The new id is what counts, as codes entered
        // from now on belong to it.
        dispatch(
          AppAction.Session.SetOtpState({
            authMethod,
            authValue,
            loginSessionId: loginSession.id,
            requestedOtpAt,
          }),
        );
        FlashMessage.showCustomMessage({ description: t('sign_in_verification_screen.resend_successfully') });
      },
      showErrors: false,
      onError: showFailure,
    });

  // Countdown and button take turns, so nobody can ask again before the pause is over.
  if (seconds > 0 && !loading) {
    return (
      <View style={styles.container}>
        <Nork__UI_Text.Footnote color="secondaryLabel" style={NorkStyles.textCenter}>
          {t('sign_in_verification_screen.resend_description', { seconds })}
        </Nork__UI_Text.Footnote>
      </View>
    );
  }
  return (
    <View style={styles.container}>
      <Nork__UI_Button.RectButton
        onPress={resend}
        loading={loading}
        containerStyle={styles.shape}
        style={[styles.button, { backgroundColor: systemBackground, borderColor: gray6 }]}
      >
        <Nork__UI_Text.Caption1 color="indigo">
          {t('sign_in_verification_screen.resend_code')}
        </Nork__UI_Text.Caption1>
        <Nork__UI_Icon.Refresh fill="none" stroke="indigo" width={17.5} height={17.5} />
      </Nork__UI_Button.RectButton>
    </View>
  );
}

/**
 * The container's minHeight equals the button's height of 30, so the section keeps its size when a
 * countdown of one line and the button change places. The radius of 15 is half of that height,
 * which makes the ends round.
 */
const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    minHeight: 30,
    marginTop: Spacing.s6,
    marginHorizontal: GridMetrics.marginSize,
  },
  shape: { borderRadius: 15 },
  button: {
    flexDirection: 'row',
    gap: Spacing.s1,
    minWidth: 120,
    paddingHorizontal: Spacing.s3,
    height: 30,
    borderRadius: 15,
    borderWidth: 1,
  },
});
