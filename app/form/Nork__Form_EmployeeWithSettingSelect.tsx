import { EmployeeValue } from '#/form/EmployeeValue';
import { Nork__Form_RowItem } from '#/form/Nork__Form_RowItem';
import type { Pickers } from '#/form/Pickers';
import { usePicker } from '#/form/usePicker';
import type { UserWithSetting } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';

type Props = Omit<Pickers['EMPLOYEE_WITH_SETTING_SELECT_SCREEN']['inputs'], 'value'> & {
  value?: UserWithSetting;
  onSelect: (employee: UserWithSetting | undefined) => void;
  /** Of the row; `title` is the picker's. */
  label?: string;
  disabled?: boolean;
  error?: string;
  showAccessory?: boolean;
  height?: number;
  /** The name in full, without the photo. */
  nameOnly?: boolean;
};

/** A form's row for one employee, whose working hours the form needs to know. */
export function Nork__Form_EmployeeWithSettingSelect({
  value,
  onSelect,
  title = t('employee'),
  label = t('employee'),
  disabled = false,
  error,
  showAccessory,
  height,
  nameOnly,
  excludeCurrentUser = false,
  allowNone = false,
  type_,
}: Props) {
  const open = usePicker('EMPLOYEE_WITH_SETTING_SELECT_SCREEN', onSelect);
  return (
    <Nork__Form_RowItem
      label={label}
      renderValue={() => <EmployeeValue employee={value} nameOnly={nameOnly} />}
      onPress={() => open({ title, excludeCurrentUser, value, allowNone, type_ })}
      touchable={!disabled}
      error={error}
      showAccessory={showAccessory}
      height={height}
    />
  );
}
