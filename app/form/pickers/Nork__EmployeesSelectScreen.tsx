/*
 * Keeps a draft of the chosen people while the picker is open. A tap toggles a person in chosen,
 * which the list shows as ticks, and select receives the draft only through the header's onDone.
 */
import { useState } from 'react';
import { Nork__EmployeeSelectScreen } from '#/form/pickers/Nork__EmployeeSelectScreen';
import { Selectable } from '#/form/pickers/Selectable';
import { usePickerHeader } from '#/form/pickers/usePickerHeader';
import { usePickerScreen } from '#/form/pickers/usePickerScreen';
import type { User } from '#/graphql/fragments/users.generated';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';

const { UserSelectField, renderUser, usePeople } = Nork__EmployeeSelectScreen;

const nobody: readonly User[] = [];
/**
 * Passes undefined through, so a "none" option would draw nothing and be left out.
 */
const renderItem = (user: User | undefined) => user && renderUser(user);

/** Chooses several employees for a form. */
export function Nork__EmployeesSelectScreen() {
  const { inputs, select } = usePickerScreen('EMPLOYEES_SELECT_SCREEN');
  const { title, value = nobody, note, schedule, type_ } = inputs;
  // Seeded once from the inputs; a later change of value does not reach the draft.
  const [chosen, setChosen] = useState(value);
  usePickerHeader(title, { onDone: () => select(chosen) });
  return (
    <UserSelectField.MultiSelect
      {...usePeople({ schedule, type_, note })}
      initialValues={value}
      values={chosen}
      renderItem={renderItem}
      separatorMarginLeft={Nork__UI_UserRow.separatorMarginLeft}
      onSelect={(user) => user && setChosen((before) => Selectable.toggle(before, user))}
    />
  );
}
