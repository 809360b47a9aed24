/*
 * Sums up several chosen people in one form row and opens the picker for them. The row keeps no
 * state: value goes to useListPicker when the hook is called, not to open, and the new list comes
 * back through onSelect.
 */
import type { ReactNode } from 'react';
import { SharedUtils } from '#/core/SharedUtils';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { EmployeeRow } from '#/form/pickers/EmployeeRow';
import type { Pickers } from '#/form/pickers/Pickers';
import { useListPicker } from '#/form/pickers/useListPicker';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

type Props = Pickers['EMPLOYEES_SELECT_SCREEN']['inputs'] & {
  onSelect: (employees: readonly User[]) => void;
  renderEmptyValue?: () => ReactNode;
  /** Draws all of it in place of the row. */
  render?: (open: () => void) => ReactNode;
};

/**
 * Kept outside the component, so a missing value is the same array on each render.
 */
const nobody: readonly User[] = [];

/** A form's row for several employees. */
export function Nork__Form_EmployeesSelect({
  value = nobody,
  onSelect,
  title = t('employee_plural'),
  note,
  schedule,
  type_,
  renderEmptyValue = () => <EmployeeRow.Nobody />,
  render,
}: Props) {
  const openPicker = useListPicker('EMPLOYEES_SELECT_SCREEN', value, onSelect);
  const open = () => openPicker({ title, note, schedule, type_ });
  // Comes after the hook, so the order of hooks is the same with and without render.
  if (render) return render(open);

  const names = value.map(({ name }) => name);
  // With no names the placeholder is drawn, and ArrayEx.toString is never given an empty list.
  const renderValue = () =>
    names.length === 0 ? (
      renderEmptyValue()
    ) : (
      <Nork__UI_Text.Body color="secondaryLabel" style={{ textAlign: 'right' }}>
        {SharedUtils.ArrayEx.toString(names, true, 'employeeWithCount', '')}
      </Nork__UI_Text.Body>
    );
  // The title names both this row and the picker.
  return <Nork__Form_RowItem label={title} renderValue={renderValue} onPress={open} />;
}
