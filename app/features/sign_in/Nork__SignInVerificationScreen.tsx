/*
 * Checks a one-time code against the login session that the store holds. The outer component reads
 * that session and goes back to the top of the stack if there was none at its first render;
 * otherwise the content sends the code together with the session's id. When the code is accepted
 * the session is entered, and if a choice of workspace comes back, its screen replaces the whole
 * stack. A resent code puts a new login session into the store, and the content renders again with
 * its id.
 */
import { CommonActions, useNavigation, useNavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import type { OtpState } from '#/core/store/SessionSlice';
import { CodeField } from '#/features/sign_in/CodeField';
import { Nork__SignInScreen } from '#/features/sign_in/Nork__SignInScreen';
import { Nork__SignInVerificationScreen_ResendCode as ResendCodeSection } from '#/features/sign_in/Nork__SignInVerificationScreen_ResendCode';
import { SignedOutPage } from '#/features/sign_in/SignedOutPage';
import { VerifyOtpMutation } from '#/features/sign_in/sign_in.generated';
import { VerifyLoginCodeForm } from '#/features/sign_in/VerifyLoginCodeForm';
import { Form } from '#/form/engine/Form';
import { NorkMutation } from '#/graphql/NorkMutation';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';
import { SessionSwitch } from '#/session/SessionSwitch';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const VerifyOtpNorkMutation = NorkMutation.Make({ Mutation: VerifyOtpMutation });

const otpStateSelector = (state: AppStoreState) => state.session.otpState;

function useVerifyCode(loginSessionId: string) {
  const [verifyOtp, loading] = VerifyOtpNorkMutation.use();
  // Held beside the form's own results, since only the answer to the request can tell it and no
  // rule of the form could.
  const [refusal, setRefusal] = useState<string>();
  const form = VerifyLoginCodeForm.useForm({ code: '' }, ({ code }, { notifyOnSuccess, notifyOnFailure }) =>
    verifyOtp({
      variables: { input: { loginSessionId, otpCode: code } },
      // Whoever then chooses no workspace must not stay in the next person's cache.
      fetchPolicy: 'no-cache',
      onCompleted(session) {
        // An answer can come without errors and still hold no session. It counts as a failed
        // attempt.
        if (!session) {
          notifyOnFailure(undefined);
          FlashMessage.showDefaultError();
          return;
        }
        notifyOnSuccess();
        // Without a choice nothing is navigated from here.
        const choice = SessionSwitch.enter(session);
        // Nothing leads back: the code is used up.
        if (choice)
          navigate.reset({ name: Routes.selectWorkspaceScreen, params: SessionSwitch.readChoice(choice) });
      },
      showErrors: false,
      onError(errors) {
        notifyOnFailure(errors);
        // Whatever the type of the error, the person reads that the code is invalid.
        setRefusal(t('sign_in_verification_screen.code_invalid_error_message'));
      },
      onFailure: () => notifyOnFailure(undefined),
    }),
  );
  // Each change of the code clears the old refusal and the form's old results. The update comes
  // last, so that the new code is what stays after the reset.
  const updateCode = (code: string) => {
    setRefusal(undefined);
    form.reset();
    form.updateCode(code);
  };
  // The form's own error goes before the refusal, which shows only while the form has none.
  return {
    code: form.input.code,
    updateCode,
    submit: form.submit,
    loading: loading || form.submitting,
    error: Form.getError(form.codeResult) ?? refusal,
  };
}

/**
 * Apart from the screen, so that these hooks run only once there is a state to work with.
 */
function FormContent({ authMethod, authValue, loginSessionId }: Omit<OtpState, 'requestedOtpAt'>) {
  useWayBack();
  const { code, updateCode, submit, loading, error } = useVerifyCode(loginSessionId);
  return (
    <SignedOutPage title={t('sign_in_verification_screen.title')}>
      <GridLayout.Row style={styles.subTitle}>
        <Nork__UI_Text.Body color="secondaryLabel" style={NorkStyles.textCenter}>
          {authMethod === 'PHONE_NUMBER'
            ? t('sign_in_verification_screen.sub_title_phone', { phoneNumber: authValue })
            : t('sign_in_verification_screen.sub_title_email', { email: authValue })}
        </Nork__UI_Text.Body>
      </GridLayout.Row>
      <CodeField code={code} onChange={updateCode} />
      <View style={styles.error}>{error !== undefined && Nork__SignInScreen.renderError(error)}</View>
      <GridLayout.Row>
        <Nork__UI_Button.PrimaryButton
          text={t('next')}
          loading={loading}
          onPress={submit}
          containerStyle={NorkStyles.flex}
        />
      </GridLayout.Row>
      <ResendCodeSection authMethod={authMethod} authValue={authValue} />
    </SignedOutPage>
  );
}

/** After a restart the stack opens on this screen. Back then leads to the welcome screen. */
function useWayBack() {
  const navigation = useNavigation();
  // The selector gives a boolean, so this renders again when the answer changes and not at each
  // change of the navigation's state.
  const isAlone = useNavigationState(({ routes }) => routes.length === 1);
  useEffect(() => {
    if (!isAlone) return;
    // A stack of [verification] becomes [welcome, verification], and index 1 keeps the second in
    // front. The old route goes in as it is, with its key, so the screen isn't mounted anew and a
    // code already typed stays. The stack then has two routes, isAlone turns false, and the effect
    // does nothing more.
    navigation.dispatch(({ routes }) =>
      CommonActions.reset({ index: 1, routes: [{ name: Routes.welcomeScreen }, ...routes] as never }),
    );
  }, [isAlone, navigation]);
}

/** Where somebody enters the one-time code that they were sent. */
function SignInVerificationScreen() {
  const otpState = AppStore.useSelector(otpStateSelector);
  // Kept from the first render. If the state goes away later, the screen turns blank but doesn't
  // navigate, and so can't cut across a move that is already under way.
  const [isLost] = useState(!otpState);
  useEffect(() => {
    if (isLost) navigate.popToTop();
  }, [isLost]);
  return otpState ? <FormContent {...otpState} /> : null;
}

/**
 * minHeight holds a place for the error, so that the button below moves little when one appears.
 */
const styles = StyleSheet.create({
  subTitle: { justifyContent: 'center', marginTop: Spacing.s4, marginBottom: Spacing.s4 },
  error: { alignItems: 'center', minHeight: 16, marginTop: Spacing.s3, marginBottom: Spacing.s5 },
});

export const Nork__SignInVerificationScreen = Object.assign(SignInVerificationScreen, {
  codeLength: CodeField.codeLength,
  cellSize: CodeField.cellSize,
  otpStateSelector,
});
