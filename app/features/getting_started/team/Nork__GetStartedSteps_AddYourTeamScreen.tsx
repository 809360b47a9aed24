/*
 * Runs the onboarding step that adds one member. Submitting splits the name, asks for confirmation
 * when there is no email, and then passes the member to the mutation hook, whose completion
 * callback finishes the step and shows a message. The skip button finishes the step through the
 * same function without adding anybody. Importing contacts and sharing a join code lead to other
 * screens instead of going through this form.
 */
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { FlashMessage } from '#/core/FlashMessage';
import { StepPage } from '#/features/getting_started/steps/StepPage';
import { useStep } from '#/features/getting_started/steps/useStep';
import { MemberForm } from '#/features/getting_started/team/MemberForm';
import { UserRow } from '#/features/getting_started/team/UserRow';
import { useAddMember } from '#/features/getting_started/team/useAddMember';
import { WayToAdd } from '#/features/getting_started/team/WayToAdd';
import { splitName } from '#/features/people/splitName';
import { GroupsNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useLeave } from '#/navigation/api/useLeave';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';

const texts = 'get_started_steps_screen.add_your_team_screen';

export function Nork__GetStartedSteps_AddYourTeamScreen() {
  const step = useStep();
  const { timezone, settings } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const { item: groups, initialLoading } = GroupsNorkQuery.use({ filter: { seed: false } });
  const addMember = useAddMember();
  useLeave();
  const markStepAsFinished = () => step.finish(AnalyticEvents.finishGetStartedStep_AddYourTeam);
  // Skipping logs the same finish event as adding a member, since both go through
  // markStepAsFinished.
  useHeader({ right: <Nork__UI_Button.DoneButton buttonText={t('skip')} onPress={markStepAsFinished} /> });

  const form = MemberForm.useForm(
    { name: '', email: '', groupIds: [] },
    async ({ name, email, groupIds }, { notifyOnSuccess }) => {
      const names = splitName(name);
      // Turns the warning's two callbacks into a promise that the submit can await: confirming
      // gives true, cancelling gives false. The handler waits until one of them is called.
      const askAboutEmail = () =>
        new Promise<boolean>((resolve) =>
          step.warn({
            message: t(`${texts}.no_email_warning`, { userName: names.firstName }),
            cancelText: t(`${texts}.add_email`),
            onConfirm: () => resolve(true),
            onCancel: () => resolve(false),
          }),
        );
      // Returning here skips both the mutation and notifyOnSuccess, so the step stays unfinished
      // and the person can still type an address.
      if (email === '' && !(await askAboutEmail())) return;

      // The group ids are copied because the form's list is readonly. Finishing the step belongs
      // in the callback: placed after the await, it would not depend on the mutation having
      // completed.
      await addMember({ ...names, email, groupIds: [...groupIds], timezone }, () => {
        notifyOnSuccess();
        markStepAsFinished();
        FlashMessage.showCustomMessage({
          description: email ? t('new_user_screen.done_message') : t(`${texts}.member_added`, { name }),
        });
      });
    },
  );

  // Positions are optional: without them, the member can still be added.
  if (initialLoading) return <Nork__UI_LoadingSpinner fullScreen />;
  // The note is joined from two or three texts with nothing between them, so any space or line
  // break must come from the translations.
  const sampleNote = settings.hasSampleData ? t(`${texts}.sample_data_note`) : '';
  return (
    <>
      <StepPage
        title={t(`${texts}.title`)}
        subtitle={t(`${texts}.subtitle`)}
        button={{ text: t('add'), loading: form.submitting, onPress: form.submit }}
      >
        <UserRow form={form} positions={groups?.workspaceGroups ?? []} />
        <StepPage.Note text={sampleNote + t(`${texts}.note`) + t(`${texts}.join_code`)} />
        <WayToAdd
          small
          way="import_from_contacts"
          onPress={() => navigate('CONTACTS_SELECT_SCREEN', { fromGetStartedSteps: true })}
        />
        <WayToAdd small way="share_join_code" onPress={() => step.open('SHARE_MEMBERS_JOIN_CODE_SCREEN')} />
      </StepPage>
      <Nork__UI_KeyboardAccessoryNavigation />
    </>
  );
}
