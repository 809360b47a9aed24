/*
 * Wraps the plain row with a query for the person's positions, which feeds both the suggestion and
 * the switch below the row.
 */
import { useEffect } from 'react';
import { AssigneeItem, type AssigneeItemProps } from '#/features/shift_editing/form/AssigneeItem';
import { Nork__Form_SwitchInput } from '#/form/fields/Nork__Form_SwitchInput';
import { GroupsNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

/** A new shift's row. It suggests the person's first position, and offers to give them one that they don't have. */
export function AssigneeItemWithPrefilledGroup(props: AssigneeItemProps) {
  const { value, form, index } = props;
  const { user, group, addGroupToAssignee } = value;
  const positions = GroupsNorkQuery.use({ filter: { userId: user?.id } }).item?.userGroups ?? [];

  const [first] = positions;
  const { prefill } = form;
  useEffect(() => {
    // A position that is already set is left alone. This also ends the effect after its own
    // change, since the group is filled by then.
    if (!first || group) return;
    prefill(({ assignees }) => ({
      assignees: assignees.map((one, at) => (at === index ? { ...one, group: first } : one)),
    }));
  }, [first, group, index, prefill]);

  // Needs a person, a position and that position's absence from the person's own. The text uses
  // the part of the name before the first space, so Emma Castillo becomes Emma.
  const offer =
    user &&
    group &&
    !positions.some(({ id }) => id === group.id) &&
    t('new_shift_screen.add_group_to_assignee', {
      groupName: group.name,
      assigneeName: user.name.split(' ')[0] ?? '',
    });
  return (
    <>
      <AssigneeItem {...props} />
      {offer ? (
        <Nork__Form_SwitchInput
          label={offer}
          renderLabel={() => (
            <Nork__UI_Text.Footnote color={addGroupToAssignee ? 'label' : 'secondaryLabel'}>
              {offer}
            </Nork__UI_Text.Footnote>
          )}
          height={44}
          value={addGroupToAssignee}
          onValueChange={(isOn) => form.updateAssigneeAddGroupToAssignee(index, isOn)}
          disabled={form.submitting}
        />
      ) : null}
    </>
  );
}
