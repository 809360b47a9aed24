/*
 * Shows the first of three sign-up steps, which collects the owner's name, email address and phone
 * number. The form starts from the saved draft, or from a blank person, and its input is written
 * back to the draft whenever it changes.
 */
import { AccountForm } from '#/features/sign_up/founder/AccountForm';
import { PersonFields } from '#/features/sign_up/PersonFields';
import { blankPerson } from '#/features/sign_up/personChecks';
import { SignUpDrafts } from '#/features/sign_up/SignUpDrafts';
import { SignUpPage } from '#/features/sign_up/SignUpPage';
import { useEndOverKeyboard } from '#/hooks/useEndOverKeyboard';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';

export function Nork__SignUp_Business_OwnerInfoScreen() {
  const scrollView = useEndOverKeyboard();
  const form = AccountForm.useForm(
    SignUpDrafts.read().person ?? blankPerson(),
    (ownerInfo, { notifyOnSuccess }) => {
      // Nothing is sent to the server yet: the values travel on as a route parameter.
      navigate('SIGN_UP_BUSINESS_WORKSPACE_INFO_SCREEN', { ownerInfo });
      notifyOnSuccess();
    },
  );
  SignUpDrafts.useKeep('person', form.input);
  return (
    <SignUpPage.Step step={1} total={3}>
      <SignUpPage.Content ref={scrollView} hasInputs>
        <SignUpPage.Titles title={t('sign_up_business_owner_info_screen.title')} />
        <PersonFields form={form} />
        <SignUpPage.Button text={t('next')} onPress={form.submit} />
      </SignUpPage.Content>
    </SignUpPage.Step>
  );
}
