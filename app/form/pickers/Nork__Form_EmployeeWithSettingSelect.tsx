import { EmployeeRow, type EmployeeRowProps } from '#/form/pickers/EmployeeRow';
import type { Pickers } from '#/form/pickers/Pickers';
import { usePicker } from '#/form/pickers/usePicker';
import type { UserWithSetting } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';

/** `title` is the picker's, `label` the row's. */
type Props = Pickers['EMPLOYEE_WITH_SETTING_SELECT_SCREEN']['inputs'] &
  EmployeeRowProps & { onSelect: (employee: UserWithSetting | undefined) => void };

/** A form's row for one employee, whose working hours the form needs to know. */
export function Nork__Form_EmployeeWithSettingSelect({
  value,
  onSelect,
  title = t('employee'),
  excludeCurrentUser = false,
  allowNone = false,
  type_,
  ...row
}: Props) {
  const open = usePicker('EMPLOYEE_WITH_SETTING_SELECT_SCREEN', onSelect);
  return (
    <EmployeeRow
      {...row}
      employee={value}
      onPress={() => open({ title, excludeCurrentUser, value, allowNone, type_ })}
    />
  );
}
