/*
 * Lists positions as checkboxes and keeps the ticked ones in local state until Done answers with
 * them. Rows toggle an entry in that state, and newly created positions are added to it, so
 * leaving without Done answers nothing from here.
 */
import { useState } from 'react';
import { PositionList } from '#/form/fields/PositionList';
import { Selectable } from '#/form/pickers/Selectable';
import { usePickerHeader } from '#/form/pickers/usePickerHeader';
import { usePickerScreen } from '#/form/pickers/usePickerScreen';
import type { Group } from '#/graphql/fragments/groups.generated';

type ItemProps = { group: Group; onPress: () => void; selected?: boolean };

const GroupItem = (props: ItemProps) => <PositionList.GroupItem {...props} role="checkbox" />;

/** Chooses several positions for a form. */
function GroupsSelectScreen() {
  const { inputs, select } = usePickerScreen('GROUPS_SELECT_SCREEN');
  const { title, value, userId } = inputs;
  // The input only seeds the state. Untouched, an absent value stays undefined and Done answers
  // undefined; ticking and unticking one group leaves an empty list instead.
  const [chosen, setChosen] = useState(value);
  usePickerHeader(title, { onDone: () => select(chosen) });
  return (
    <PositionList
      showRecommended
      userId={userId}
      onCreated={(created) => setChosen((before = []) => [...before, ...created])}
      renderItem={(group) => (
        <GroupItem
          group={group}
          selected={chosen?.some(({ id }) => id === group.id)}
          onPress={() => setChosen((before = []) => Selectable.toggle(before, group))}
        />
      )}
    />
  );
}

export const Nork__GroupsSelectScreen = Object.assign(GroupsSelectScreen, { GroupItem });
