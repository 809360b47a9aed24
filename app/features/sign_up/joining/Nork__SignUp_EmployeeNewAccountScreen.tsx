/*
 * Collects a newcomer's name, e-mail address and phone number and sends them as a join request for
 * the workspace whose code was verified. The form starts from the kept sign-up draft, except that
 * the name of a member chosen on the screen before takes the place of the drafted one. What is
 * typed goes back into the draft. An accepted request forgets the draft and opens the
 * congratulations, and a refused one leads to a message or to the screen for those who have
 * already joined.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import type { Person } from '#/core/store/SessionSlice';
import { splitName } from '#/features/people/splitName';
import { CreateJoinRequestNorkMutation } from '#/features/sign_up/joining/JoiningOperations';
import { PersonFields } from '#/features/sign_up/PersonFields';
import { blankPerson, personChecks } from '#/features/sign_up/personChecks';
import { SignUpDrafts } from '#/features/sign_up/SignUpDrafts';
import { SignUpPage } from '#/features/sign_up/SignUpPage';
import { Form } from '#/form/engine/Form';
import { PhoneField } from '#/form/fields/PhoneField';
import { useEndOverKeyboard } from '#/hooks/useEndOverKeyboard';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { NorkStyles } from '#/ui/theme/NorkStyles';

const AccountForm = Form.Make<Person>()({
  ...personChecks,
  // The phone number is optional here: one that is written as an empty string is sent as
  // undefined.
  phone: ({ phone }) => PhoneField.validateOptional(phone),
});

function useJoinRequest() {
  const { workspaceId, workspaceName, joinCode, selectedUser } =
    useRouteParams<'SIGN_UP_EMPLOYEE_NEW_ACCOUNT_SCREEN'>();
  const { isFocused } = useNavigation();
  const [createJoinRequest, loading] = CreateJoinRequestNorkMutation.use();

  const { person = blankPerson() } = SignUpDrafts.read();
  // Only the name comes from the chosen member. E-mail address and phone number are still those of
  // the draft.
  const form = AccountForm.useForm(
    selectedUser ? { ...person, name: selectedUser.name } : person,
    ({ name, email, phone }, { notifyOnSuccess }) => {
      // userId ties the request to the chosen member, and is undefined for whoever chose nobody.
      return createJoinRequest({
        variables: {
          input: {
            workspaceId,
            joinCode,
            ...splitName(name),
            email,
            phoneNumber: PhoneField.write(phone) || undefined,
            timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
            userId: selectedUser?.id,
          },
        },
        // The draft is forgotten only on success, so that after a refusal the input is still there
        // for another try.
        onCompleted(request) {
          notifyOnSuccess();
          SignUpDrafts.forget();
          // Also for somebody who has gone back meanwhile: they would not know that they have joined.
          const approved = request?.state === 'APPROVED';
          // Any state but APPROVED, or no request at all, leads to the text for those who wait.
          navigate('SIGN_UP_EMPLOYEE_CONGRATS_SCREEN', { name, email, workspaceName, approved });
        },
        showErrors: false,
        onError(errors) {
          // Searches the whole list, so the order of the errors does not matter. If both types are
          // present, already_joined wins.
          const has = (type: string) => errors.some((error) => error.type === type);
          if (has('already_joined')) {
            // Unlike a success, this does not move somebody who has left the screen.
            if (isFocused()) navigate('ALREADY_JOINED_SCREEN', { email });
          } else if (has('already_requested_to_join')) {
            FlashMessage.showErrorMessage(t('sign_up_employee_account_screen.already_requested_to_join'));
          } else FlashMessage.showErrors(errors);
        },
      });
    },
  );
  const { input } = form;
  // Compares with what the form holds now, so an edited name counts as typed. If "Ann" was chosen
  // and left alone, the draft gets an empty name, but if it was changed to "Anna", the draft gets
  // "Anna". With nobody chosen the comparison is with undefined, and the name is kept as it is.
  const hasOwnName = input.name !== selectedUser?.name;
  // The name of a chosen member was not typed, and is nothing for whoever then chooses nobody.
  const typed = useMemo(() => (hasOwnName ? input : { ...input, name: '' }), [input, hasOwnName]);
  SignUpDrafts.useKeep('person', typed);
  return { form, loading: loading || form.submitting };
}

/**
 * The keyboard bar stands beside the scrolling content, not in it, so it does not scroll away.
 */
function NewAccountScreen() {
  const scrollView = useEndOverKeyboard();
  const { form, loading } = useJoinRequest();
  return (
    <View style={NorkStyles.flex}>
      <SignUpPage.Content ref={scrollView} hasInputs>
        <SignUpPage.Titles
          title={t('sign_up_employee_account_screen.title')}
          subtitle={t('sign_up_employee_account_screen.subtitle')}
        />
        <PersonFields form={form} autoFocus />
        <SignUpPage.Button
          text={t('sign_up_employee_account_screen.join_now')}
          loading={loading}
          onPress={form.submit}
        />
      </SignUpPage.Content>
      <Nork__UI_KeyboardAccessoryNavigation />
    </View>
  );
}

/**
 * Hangs the form on the component, so that it can be reached through the screen.
 */
export const Nork__SignUp_EmployeeNewAccountScreen = Object.assign(NewAccountScreen, { AccountForm });
