/*
 * Creates one member per submit and remembers those added while the screen is mounted. Checked
 * input is turned into the mutation's input and sent; on success the new users go to the front of
 * the list and the form is reset. That list drives the rest of the screen: the header, the button
 * text, the message on leaving and the rows below the form. Route parameters can supply a first
 * schedule and, later, a changed name for someone in the list.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { useLatest } from '#/core/useLatest';
import { CreateUsersNorkMutation } from '#/features/people/CreateUsersNorkMutation';
import { NewlyAdded } from '#/features/people/new_member/NewlyAdded';
import { NewMemberForm, type NewMemberInput } from '#/features/people/new_member/NewMemberForm';
import { splitName } from '#/features/people/splitName';
import { Form } from '#/form/engine/Form';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { TextInput } from '#/form/fields/TextInput';
import { Nork__Form_GroupsSelect } from '#/form/pickers/Nork__Form_GroupsSelect';
import { Nork__Form_SchedulesSelect } from '#/form/pickers/Nork__Form_SchedulesSelect';
import type { User } from '#/graphql/fragments/users.generated';
import { SchedulesNorkQuery } from '#/graphql/SharedOperations';
import type { UserInput } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useLeave } from '#/navigation/api/useLeave';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Used both for the schedule filled in beforehand and for the picker, so that the two work from
 * the same kind.
 */
const scheduleKind = 'managerWithManageMembersPermission';

/**
 * The name is split into its parts, and schedules and groups are reduced to their ids. A member
 * without an address is sent with an empty email.
 */
const toUserInput = ({ name, email, schedules, groups, timezone }: NewMemberInput): UserInput => ({
  ...splitName(name),
  email,
  groupIds: groups.map(({ id }) => id),
  scheduleIds: schedules.map(({ id }) => id),
  timezone,
});

function FormContent({ form }: { form: ReturnType<typeof NewMemberForm.useForm> }) {
  const { input, submitting } = form;
  const scheduleIds = CurrentUserHooks.useBuildScheduleIdsVariable()(scheduleKind);
  const { items: schedules, initialLoading } = SchedulesNorkQuery.use({ filter: { scheduleIds } });

  // The default schedule if there is one, otherwise the first; undefined while the list is empty.
  const usual = schedules.find((schedule) => schedule.default) ?? schedules[0];
  // useLatest lets the effect below work with the current form although its dependencies name just
  // the schedule's id and the length of the list.
  const preselect = useLatest(() => {
    // A schedule that is already there, such as one from the route, is left alone.
    if (usual && input.schedules.length === 0) form.prefill({ schedules: [usual] });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a field that was emptied stays so until the list changes
  useEffect(() => preselect(), [usual?.id, schedules.length]);

  const renderGroups = () => (
    <Nork__UI_Text.Body color="secondaryLabel" style={styles.value}>
      {input.groups.map(({ name }) => name).join(', ') || t('none')}
    </Nork__UI_Text.Body>
  );
  // The text fields and the schedules are locked during a submit, so they keep showing what was
  // sent. The schedule field counts as loading just while it is empty, so a schedule from the
  // route is visible at once.
  return (
    <Nork__UI_TableView.Section separatorMarginLeft={0} showHeaderSeparator={false}>
      <TextInput
        placeholder={t('full_name')}
        autoCapitalize="words"
        value={input.name}
        onChangeText={form.updateName}
        onBlur={form.blurName}
        editable={!submitting}
        error={Form.getError(form.nameResult)}
      />
      <TextInput
        placeholder={t('email')}
        autoCapitalize="none"
        keyboardType="email-address"
        autoCorrect={false}
        value={input.email}
        onChangeText={form.updateEmail}
        onBlur={form.blurEmail}
        editable={!submitting}
        error={Form.getError(form.emailResult)}
      />
      <Nork__Form_SchedulesSelect
        type_={scheduleKind}
        value={input.schedules}
        onSelect={form.updateSchedules}
        loading={initialLoading && input.schedules.length === 0}
        disabled={submitting}
        error={Form.getError(form.schedulesResult)}
      />
      <Nork__Form_GroupsSelect
        value={input.groups}
        onSelect={form.updateGroups}
        display={(open) => (
          <Nork__Form_RowItem label={t('position_plural')} renderValue={renderGroups} onPress={open} />
        )}
      />
    </Nork__UI_TableView.Section>
  );
}

/** Adds members one after another: each is created at once, and the form is ready for the next. */
export function Nork__NewMemberScreen() {
  const { selectedSchedule, updatedUser } = useRouteParams<'NEW_MEMBER_SCREEN'>();
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const [createUsers] = CreateUsersNorkMutation.use();
  // Newest first. It starts empty with each mount of the screen.
  const [newlyAddedMembers, setNewlyAddedMembers] = useState<readonly User[]>([]);
  const hasAdded = newlyAddedMembers.length > 0;

  // The timezone has no field in this form: it starts as the workspace's and goes along with the
  // input.
  const form = NewMemberForm.useForm(
    { name: '', email: '', schedules: selectedSchedule ? [selectedSchedule] : [], groups: [], timezone },
    (output, { notifyOnSuccess, reset }) =>
      createUsers({
        variables: { input: { usersInput: [toUserInput(output)] } },
        onCompleted(users) {
          // An answer without users counts as a failure. Returning here skips the reset, so what
          // was typed stays in the form for another try.
          if (!users?.length) return void FlashMessage.showDefaultError();
          // Adding Ben after Ana gives Ben, Ana. The update works from the previous list, not from
          // the one this callback was created with.
          setNewlyAddedMembers((before) => [...users, ...before]);
          notifyOnSuccess();
          reset();
          FlashMessage.showCustomMessage({ description: t('new_user_screen.success_message') });
        },
      }),
  );

  // Replaces the name and keeps the other fields of the entry. An id that is not in the list
  // changes no entry.
  useEffect(() => {
    if (!updatedUser) return;
    const { id, name } = updatedUser;
    setNewlyAddedMembers((before) => before.map((one) => (one.id === id ? { ...one, name } : one)));
  }, [updatedUser]);

  // For Done and for Android's back alike.
  useLeave(() => {
    // Shown when at least one added member has an e-mail address; without one, the screen is left
    // silently.
    if (newlyAddedMembers.some(({ email }) => email))
      FlashMessage.showCustomMessage({ description: t('new_user_screen.done_message') });
  });

  // Until someone is added, the header keeps its defaults. After that, Done on the right takes the
  // place of the left button.
  useHeader(
    hasAdded ? { left: null, right: <Nork__UI_Button.DoneButton onPress={() => navigate.back()} /> } : {},
  );

  // Two choices make four texts: 'Add Member' or 'Add Another', each with or without '+ Invite'.
  // The address is trimmed for this as it is in the form's check, so blanks alone promise no
  // invitation.
  const action = t(hasAdded ? 'new_user_screen.add_another' : 'new_user_screen.add_member');
  return (
    <KeyboardScrollView>
      <FormContent form={form} />
      <GridLayout.Row style={styles.button}>
        <Nork__UI_Button.PrimaryButton
          text={form.input.email.trim() === '' ? action : `${action} + ${t('invite')}`}
          loading={form.submitting}
          onPress={form.submit}
          containerStyle={NorkStyles.flex}
        />
      </GridLayout.Row>
      <NewlyAdded members={newlyAddedMembers} />
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  value: { textAlign: 'right' },
  button: { paddingVertical: Spacing.s4 },
});
