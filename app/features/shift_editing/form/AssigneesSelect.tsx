/*
 * Lists the assignees of a shift as rows and adds the settings that depend on them. The form's
 * input is the single source: a change in a row goes through the form handle, and the new input
 * decides which rows and settings are drawn. New and existing shifts share this code but get
 * different rows, and a row can be added to a new shift only.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { AssigneeItem } from '#/features/shift_editing/form/AssigneeItem';
import { AssigneeItemWithPrefilledGroup } from '#/features/shift_editing/form/AssigneeItemWithPrefilledGroup';
import { NumOfCopiesInput } from '#/features/shift_editing/form/NumOfCopiesInput';
import { ShiftForm, type ShiftFormHandle } from '#/features/shift_editing/form/ShiftForm';
import { ShiftNote } from '#/features/shift_editing/form/ShiftNote';
import { Form } from '#/form/engine/Form';
import { Nork__Form_SwitchInput } from '#/form/fields/Nork__Form_SwitchInput';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * The added row has no person and no position yet. It therefore counts as an open shift until
 * somebody is chosen, and the switch for claim approval appears with it.
 */
function AddAssigneeRow({ form }: { form: ShiftFormHandle }) {
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      onPress={() => form.addAssignee({ addGroupToAssignee: false })}
      disabled={form.submitting}
    >
      <GridLayout.Row height={48} style={styles.add}>
        <Nork__UI_Icon.UserPlusIcon width={28} height={22} fill="indigo" stroke="none" />
        <Nork__UI_Text.Body color="indigo">{t('new_shift_screen.add_more_assignee')}</Nork__UI_Text.Body>
      </GridLayout.Row>
    </Nork__UI_TouchableContainer>
  );
}

/** The people of a shift, and what only concerns open shifts: copies and claim approval. */
export function AssigneesSelect({ form, schedule }: { form: ShiftFormHandle; schedule?: Schedule }) {
  const { shiftId, assignees, numOfCopies, requireClaimApproval } = form.input;
  // An existing shift has its id in the input. Its row gets no suggested position, which would
  // otherwise count as a change that nobody made.
  const isNew = shiftId === undefined;
  const Item = isNew ? AssigneeItemWithPrefilledGroup : AssigneeItem;
  // One row without a person is enough. With a manager in the first row and nobody in the second,
  // the approval switch and its note are shown.
  const hasOpenShift = assignees.some(({ user }) => !user);

  return (
    <>
      {assignees.map((value, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the form knows its rows by their index
        <Fragment key={index}>
          {index > 0 && <Nork__UI_SeparatorLine />}
          <Item value={value} form={form} index={index} schedule={schedule} />
        </Fragment>
      ))}
      {isNew && (
        <>
          <Nork__UI_SeparatorLine />
          <AddAssigneeRow form={form} />
        </>
      )}
      {ShiftForm.takesCopies(form.input) && (
        <>
          <Nork__UI_SeparatorLine />
          <NumOfCopiesInput
            value={numOfCopies}
            onChange={form.updateNumOfCopies}
            error={Form.getError(form.numOfCopiesResult)}
            disabled={form.submitting}
          />
        </>
      )}
      {hasOpenShift && (
        <>
          <Nork__UI_SeparatorLine />
          <Nork__Form_SwitchInput
            label={t('new_shift_screen.require_claim_approval')}
            value={requireClaimApproval}
            onValueChange={form.updateRequireClaimApproval}
            disabled={form.submitting}
          />
          <ShiftNote note={t('open_shift_description')} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ add: { alignItems: 'center', gap: Spacing.s3 } });
