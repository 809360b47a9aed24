/*
 * Shows the last sign-up step, the choice of an industry, and creates the account. The choice is
 * joined with the owner and workspace data that arrive as route parameters, and all of it goes out
 * in one mutation. Success enters the new session; an address or number already in use opens
 * SignUpErrorModal, and other errors appear as flash messages.
 */
import { useRef, useState } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { IndustryChoice } from '#/features/sign_up/BusinessChoices';
import { SignUpErrorModal, type Taken } from '#/features/sign_up/founder/SignUpErrorModal';
import { SignUpDrafts } from '#/features/sign_up/SignUpDrafts';
import { SignUpPage } from '#/features/sign_up/SignUpPage';
import { SignupOperations } from '#/features/sign_up/SignupOperations';
import { PhoneField } from '#/form/fields/PhoneField';
import type { MutationError } from '#/graphql/fragments/common.generated';
import type { Industry } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { SessionSwitch } from '#/session/SessionSwitch';

function useCreateAccount(onTaken: (taken: Taken) => void) {
  const { ownerInfo, workspaceInfo } = useRouteParams<'SIGN_UP_BUSINESS_WORKSPACE_INDUSTRY_SCREEN'>();
  const [signup, loading] = SignupOperations.useSignupWorkspace();
  // Kept in a ref because a second press can come before the render that shows loading. isRunning
  // blocks a parallel request, isMade blocks a second account after success, and wasAnswerLost
  // changes how later errors are read.
  const attempts = useRef({ isRunning: false, isMade: false, wasAnswerLost: false }).current;
  const { name, email } = ownerInfo;
  // An empty result becomes undefined, so no blank number is sent.
  const phoneNumber = PhoneField.write(ownerInfo.phone) || undefined;

  // If email and phone are both taken on a first attempt, there are two errors and both are shown
  // as messages. After a lost answer, the same pair leads to the offer to sign in by email.
  function explain(errors: MutationError[]) {
    const has = (type: string) => errors.some((error) => error.type === type);
    const isOnlyError = errors.length === 1;
    // After a lost answer both are taken, by the person's own new account: signing in is their way on.
    if (has('email_already_exists') && (isOnlyError || attempts.wasAnswerLost)) {
      onTaken({ method: 'email', value: email });
    } else if (has('phone_number_already_exists') && isOnlyError && phoneNumber) {
      onTaken({ method: 'phone_number', value: phoneNumber });
    } else FlashMessage.showErrors(errors);
  }

  async function createAccount(industry: Industry) {
    if (attempts.isRunning || attempts.isMade) return;
    attempts.isRunning = true;
    FlashMessage.clearErrors();
    // The device's time zone name, such as Europe/Berlin, becomes that of the workspace.
    const timezone = Intl.DateTimeFormat().resolvedOptions().timeZone;
    await signup({
      variables: {
        input: {
          owner: { name, email, phoneNumber },
          workspace: { name: workspaceInfo.name, timezone, industry, size: workspaceInfo.size },
          platform: 'MOBILE',
        },
      },
      onCompleted(result) {
        // Set even when the result is empty, so that no later press sends the data again.
        attempts.isMade = true;
        if (result) SessionSwitch.enterAsFounder(result.jwtPayload, result.workspace);
      },
      showErrors: false,
      onError: explain,
      onFailure() {
        attempts.wasAnswerLost = true;
      },
    });
    // Allows another attempt after an error or a failure; after success isMade still blocks it.
    attempts.isRunning = false;
  }
  return [createAccount, loading] as const;
}

/** The last step, which sends all three. */
export function Nork__SignUp_Business_WorkspaceIndustryScreen() {
  // Some industry is selected from the start, so the button always has a value to send.
  const [industry, setIndustry] = useState(SignUpDrafts.read().industry ?? 'FOOD_BEVERAGES');
  SignUpDrafts.useKeep('industry', industry);
  const [taken, setTaken] = useState<Taken>();
  const [createAccount, loading] = useCreateAccount(setTaken);
  return (
    <SignUpPage.Step step={3} total={3}>
      <SignUpPage.Content>
        <SignUpPage.Titles
          title={t('sign_up_business_industry_screen.title')}
          subtitle={t('sign_up_business_industry_screen.subtitle')}
        />
        <IndustryChoice value={industry} onChange={setIndustry} />
      </SignUpPage.Content>
      <SignUpPage.FixedButton
        text={t('sign_up_business_industry_screen.sign_up')}
        loading={loading}
        onPress={() => void createAccount(industry)}
      />
      <SignUpErrorModal data={taken} isVisible={taken !== undefined} close={() => setTaken(undefined)} />
    </SignUpPage.Step>
  );
}
