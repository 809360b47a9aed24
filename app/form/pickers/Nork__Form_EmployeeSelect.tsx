import type { ReactNode } from 'react';
import { EmployeeRow, type EmployeeRowProps } from '#/form/pickers/EmployeeRow';
import type { Pickers } from '#/form/pickers/Pickers';
import { usePicker } from '#/form/pickers/usePicker';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';

/** `title` is the picker's, `label` the row's. */
type Props = Pickers['EMPLOYEE_SELECT_SCREEN']['inputs'] &
  EmployeeRowProps & {
    onSelect: (employee: User | undefined) => void;
    renderNoneValue?: () => ReactNode;
    /** Draws all of it in place of the row. */
    render?: (open: () => void) => ReactNode;
  };

/** A form's row for one employee. */
export function Nork__Form_EmployeeSelect({
  value,
  onSelect,
  title = t('employee'),
  excludedUserIds = [],
  allowNone = false,
  schedule,
  type_,
  noneItemType = 'all',
  render,
  ...row
}: Props) {
  const openPicker = usePicker('EMPLOYEE_SELECT_SCREEN', onSelect);
  const open = () => openPicker({ title, excludedUserIds, value, allowNone, schedule, type_, noneItemType });
  if (render) return render(open);
  return <EmployeeRow {...row} employee={value} onPress={open} />;
}
