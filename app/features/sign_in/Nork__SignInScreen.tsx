/*
 * Asks for an e-mail address or a phone number and requests a one-time code for it. The route's
 * parameters give the form its first input, and on submit the form hands its input to the
 * mutation. A login session that comes back goes into the store, where the verification screen
 * reads it, and then the navigation moves on. Somebody unknown is led to the not-invited screen,
 * and other errors show as flash messages. Both moves happen only while this screen is still in
 * front.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { RequestLoginCodeForm, type RequestLoginCodeInput } from '#/features/sign_in/RequestLoginCodeForm';
import { RequestLoginSessionNorkMutation } from '#/features/sign_in/RequestLoginSessionNorkMutation';
import { SignedOutPage } from '#/features/sign_in/SignedOutPage';
import { Terms } from '#/features/sign_in/Terms';
import { Form } from '#/form/engine/Form';
import { PhoneField } from '#/form/fields/PhoneField';
import { PhoneNumberInput } from '#/form/fields/PhoneNumberInput';
import { TextInput } from '#/form/fields/TextInput';
import type { MutationError } from '#/graphql/fragments/common.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import type { ParamsOf } from '#/navigation/api/RouteParams';
import { Routes } from '#/navigation/api/Routes';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { deviceFacts } from '#/platform/deviceFacts';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/** A number comes in E.164, as the sign-up found it taken. */
function toInput({ method, value = '' }: ParamsOf<'SIGN_IN_SCREEN'>): RequestLoginCodeInput {
  // Without parameters the method is e-mail and both fields start blank. A value that comes
  // without a method is dropped, since each field takes it only when its own method is named.
  return {
    method: method === 'phone_number' ? 'PHONE_NUMBER' : 'EMAIL',
    email: method === 'email' ? value : '',
    phone: PhoneField.read(method === 'phone_number' ? value : undefined),
  };
}

/** Why somebody gets no code, where they can't simply sign in another way. */
function explainRefusal({ type, fullMessage }: MutationError): string {
  switch (type) {
    case 'deactivated_membership':
      return t('sign_in_screen.deactivated_membership');
    case 'pending_join_request':
      return t('sign_in_screen.pending_membership');
    case 'rejected_membership':
      return t('sign_in_screen.rejected_membership');
    default:
      // With || an empty message, too, gives way to the general text; ?? would show a blank one.
      return fullMessage || t('sign_in_screen.sending_code_error');
  }
}

/**
 * Ties the form to the mutation. Each way a request can end reports to the form through
 * notifyOnSuccess or notifyOnFailure, and a new branch has to do the same.
 */
function useRequestLoginCode() {
  const dispatch = AppStore.useDispatch();
  // isFocused is a function that is called when the answer arrives, so it tells of that moment and
  // not of the render in which the request began.
  const { isFocused } = useNavigation();
  const [requestLoginSession, loading] = RequestLoginSessionNorkMutation.use();
  const form = RequestLoginCodeForm.useForm(
    toInput(useRouteParams<'SIGN_IN_SCREEN'>()),
    ({ method, email, phone }, { notifyOnSuccess, notifyOnFailure }) => {
      // A phone that can't be written gives an empty string here. The request, the store and the
      // not-invited screen all get this one value, so a resend later asks for the same address or
      // number.
      const authValue = method === 'EMAIL' ? email : (PhoneField.write(phone) ?? '');
      return requestLoginSession({
        variables: {
          input: {
            authenticationMethod: method,
            authenticationValue: authValue,
            uad: deviceFacts.model || undefined,
            source: 'MOBILE',
          },
        },
        onCompleted(loginSession) {
          if (!loginSession) {
            // No code could ever fit.
            notifyOnFailure(undefined);
            FlashMessage.showErrorMessage(t('sign_in_screen.sending_code_error'));
            return;
          }
          notifyOnSuccess();
          // The store is filled before the navigation: the verification screen looks for this
          // state at its first render, and goes back to the top of the stack if there is none.
          dispatch(
            AppAction.Session.SetOtpState({
              authMethod: method,
              authValue,
              loginSessionId: loginSession.id,
              requestedOtpAt: new Date(),
            }),
          );
          // Whoever has gone back meanwhile stays where they are.
          if (isFocused()) navigate(Routes.signInVerificationScreen);
        },
        showErrors: false,
        onError(errors) {
          notifyOnFailure(errors);
          // Only the first error decides what is shown. The ! takes for granted that the list has
          // one.
          const error = errors[0]!;
          // These two types get no message. They lead to the not-invited screen together with the
          // value, or to nothing if the person has left this screen meanwhile.
          const isUnknown = error.type === 'no_membership' || error.type === 'user_not_found';
          if (!isUnknown) FlashMessage.showErrorMessage(explainRefusal(error));
          else if (isFocused()) navigate(Routes.notInvitedScreen, { authMethod: method, authValue });
        },
        // There are no errors to pass on here, so the form learns only that the attempt failed.
        onFailure: () => notifyOnFailure(undefined),
      });
    },
  );
  // Either flag alone keeps the screen busy, which holds both fields and shows the button as
  // loading.
  return { form, loading: loading || form.submitting };
}

/**
 * Binds the error text to a style without padding below. styles is declared further down, which
 * works because this runs only at render.
 */
const renderError = (text: string) => TextInput.renderError(text, styles.error);

/** Where somebody says who they are, and asks for a one-time code. */
function SignInScreen() {
  const { form, loading } = useRequestLoginCode();
  // phone gives PhoneNumberInput just its defaults. The field then reports number and country
  // apart, and each report replaces one part of phone and keeps the other. After a switch of
  // method the field is mounted anew and starts from what the form holds.
  const { method, email, phone } = form.input;
  const isEmail = method === 'EMAIL';
  // The form's rules accept the field that is hidden, so it can't fail by them. If both fields had
  // an error, the e-mail's would show.
  const error = Form.getError(form.emailResult) ?? Form.getError(form.phoneResult);
  return (
    <SignedOutPage title={t('sign_in_screen.title')}>
      <View style={styles.input}>
        {isEmail ? (
          <TextInput
            value={email}
            onChangeText={(text) => {
              // Typing is dropped during a request. The field is controlled, so it goes on showing
              // the value that was sent.
              if (!loading) form.updateEmail(text);
            }}
            onBlur={form.blurEmail}
            placeholder={t('email')}
            accessibilityLabel={t('email')}
            autoFocus
            keyboardType="email-address"
            autoComplete="email"
            returnKeyType="go"
            onSubmitEditing={form.submit}
            autoCapitalize="none"
            autoCorrect={false}
            clearButtonMode="always"
          />
        ) : (
          <PhoneNumberInput
            defaultCode={phone.countryCode}
            defaultValue={phone.rawNumber}
            disabled={loading}
            returnKeyType="go"
            onSubmitEditing={form.submit}
            onChangeText={(text) =>
              form.updatePhone(
                (input, rawNumber: string) => ({ ...input, phone: { ...input.phone, rawNumber } }),
                text.trim(),
              )
            }
            onChangeCountry={({ cca2 }) =>
              form.updatePhone(
                (input, countryCode: string) => ({ ...input, phone: { ...input.phone, countryCode } }),
                cca2,
              )
            }
          />
        )}
        <Nork__UI_SeparatorLine />
      </View>
      <GridLayout.Row style={styles.below}>
        <View style={NorkStyles.flex}>{error !== undefined && renderError(error)}</View>
        <Nork__UI_Button.TextButton onPress={() => form.updateMethod(isEmail ? 'PHONE_NUMBER' : 'EMAIL')}>
          <Nork__UI_Text.Footnote color="indigo" style={NorkStyles.textBold}>
            {isEmail ? t('sign_in_screen.use_phone') : t('sign_in_screen.use_email')}
          </Nork__UI_Text.Footnote>
        </Nork__UI_Button.TextButton>
      </GridLayout.Row>
      <GridLayout.Row>
        <Nork__UI_Button.PrimaryButton
          text={t('next')}
          loading={loading}
          onPress={form.submit}
          containerStyle={NorkStyles.flex}
        />
      </GridLayout.Row>
      <Terms />
    </SignedOutPage>
  );
}

/**
 * In the row below the field, the error takes the width that the switch of method leaves. Both
 * start at the top, so a message of several lines grows downwards.
 */
const styles = StyleSheet.create({
  input: { marginTop: Spacing.s8 },
  below: { alignItems: 'flex-start', gap: Spacing.s3, marginTop: Spacing.s3, marginBottom: Spacing.s6 },
  error: { paddingBottom: 0 },
});

/**
 * The verification screen draws its errors with this renderError, so a change to it shows on both
 * screens.
 */
export const Nork__SignInScreen = Object.assign(SignInScreen, { renderError });
