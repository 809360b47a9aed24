/*
 * Draws the fields for a new time card and fills position and schedule with the first entry the
 * person belongs to. Suggestions go in through the form's prefill and picks through its update
 * functions, so the form can tell them apart. Values and errors live in the form passed in; what
 * is remembered here is whether a field was picked.
 */
import { useEffect, useRef } from 'react';
import type { TimeCardForm } from '#/features/time_clock/new/TimeCardForm';
import { Form } from '#/form/engine/Form';
import { TextInput } from '#/form/fields/TextInput';
import { Nork__Form_GroupSelect } from '#/form/pickers/Nork__Form_GroupSelect';
import { Nork__Form_ScheduleSelect } from '#/form/pickers/Nork__Form_ScheduleSelect';
import { userFromWhoami } from '#/graphql/fragments/userFromWhoami';
import { isAwaited } from '#/graphql/isAwaited';
import { GroupsNorkQuery, SchedulesNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/** A field follows its suggestion until the person picks. Gives the function for their pick. */
function usePrefill<Value>(
  suggestion: Value,
  prefill: (value: Value) => void,
  update: (value: Value) => void,
) {
  // A ref, because noting a pick needs no new render.
  const field = useRef({ isPicked: false, prefill });
  // Renewed on each render, so the effect calls the latest function although it depends on the
  // suggestion alone.
  field.current.prefill = prefill;
  // Before the list has loaded the suggestion is undefined; once it arrives, its first entry
  // follows. After a pick, later changes to the list are ignored.
  useEffect(() => {
    if (!field.current.isPicked) field.current.prefill(suggestion);
  }, [suggestion]);
  // Picking nothing counts as a pick as well, so a field that was cleared is not filled again.
  return (value: Value) => {
    field.current.isPicked = true;
    update(value);
  };
}

export function Nork__TimeCardFormView({ form }: { form: ReturnType<typeof TimeCardForm.useForm> }) {
  const me = CurrentUserHooks.useCurrentUser();
  const scheduleIds = CurrentUserHooks.useMemberScheduleIds();
  const { item: groups } = GroupsNorkQuery.use({ filter: { userId: me.id } });
  const schedules = SchedulesNorkQuery.use({ filter: { userIds: [me.id], scheduleIds: [...scheduleIds] } });
  const pickGroup = usePrefill(
    groups?.userGroups?.[0],
    (group) => form.prefill({ group }),
    (group) => form.updateGroup(group),
  );
  // With exactly one schedule the select is not shown, so this prefill is what puts the schedule
  // into the form. With none or several the select appears, once loading is over.
  const pickSchedule = usePrefill(
    schedules.items[0],
    (schedule) => form.prefill({ schedule }),
    (schedule) => form.updateSchedule(schedule),
  );
  const { systemBackground } = Theme.useColors();
  // While submitting, all the fields are locked, so what is on the screen stays what was sent.
  const { input, submitting } = form;
  return (
    <KeyboardScrollView contentContainerStyle={{ paddingBottom: Spacing.s5 }}>
      <Nork__UI_TableView.Section
        separatorMarginLeft={0}
        containerStyle={{ backgroundColor: systemBackground }}
      >
        <Nork__Form_GroupSelect
          value={input.group}
          onSelect={pickGroup}
          userId={me.id}
          disabled={submitting}
        />
        {!isAwaited(schedules) && schedules.items.length !== 1 && (
          <Nork__Form_ScheduleSelect
            value={input.schedule}
            onSelect={pickSchedule}
            type_="member"
            employee={userFromWhoami(me)}
            disabled={submitting}
            error={Form.getError(form.scheduleResult)}
          />
        )}
        <TextInput
          multiline
          placeholder={t('note_placeholder')}
          value={input.note}
          onChangeText={form.updateNote}
          onBlur={form.blurNote}
          editable={!submitting}
        />
      </Nork__UI_TableView.Section>
    </KeyboardScrollView>
  );
}
