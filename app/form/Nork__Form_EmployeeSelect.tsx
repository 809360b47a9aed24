/*
 * Ties a row that shows an employee to the screen on which one is chosen. Pressing the row opens
 * the picker with the current value and the limits on who is offered, and the choice goes to
 * `onSelect`. Nothing is kept here: the row shows a new choice once the parent passes it back as
 * `value`.
 */
import type { ReactNode } from 'react';
import { EmployeeValue } from '#/form/EmployeeValue';
import { Nork__Form_RowItem } from '#/form/Nork__Form_RowItem';
import type { Pickers } from '#/form/Pickers';
import { usePicker } from '#/form/usePicker';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';

/**
 * The picker's own inputs are passed through as props; `value` is taken out and declared again as
 * an optional `User`.
 */
type Props = Omit<Pickers['EMPLOYEE_SELECT_SCREEN']['inputs'], 'value'> & {
  value?: User;
  onSelect: (employee: User | undefined) => void;
  /** Of the row; `title` is the picker's. */
  label?: string;
  disabled?: boolean;
  error?: string;
  showAccessory?: boolean;
  height?: number;
  /** The name in full, without the photo. */
  nameOnly?: boolean;
  renderNoneValue?: () => ReactNode;
  /** Draws all of it in place of the row. */
  render?: (open: () => void) => ReactNode;
};

/** A form's row for one employee. */
export function Nork__Form_EmployeeSelect({
  value,
  onSelect,
  title = t('employee'),
  label = t('employee'),
  disabled = false,
  error,
  showAccessory,
  height,
  nameOnly,
  renderNoneValue,
  excludedUserIds = [],
  allowNone = false,
  schedule,
  type_,
  noneItemType = 'all',
  render,
}: Props) {
  // Has to stay above the early return for `render`, because hooks must run in the same order on
  // each render.
  const openPicker = usePicker('EMPLOYEE_SELECT_SCREEN', onSelect);
  const open = () => openPicker({ title, excludedUserIds, value, allowNone, schedule, type_, noneItemType });
  // From here the row's props, such as `label`, `error` and `disabled`, have no effect. Whoever
  // passes `render` gets an `open` that works even when `disabled` is set.
  if (render) return render(open);
  return (
    <Nork__Form_RowItem
      label={label}
      renderValue={() => (
        <EmployeeValue employee={value} nameOnly={nameOnly} renderNoneValue={renderNoneValue} />
      )}
      onPress={open}
      touchable={!disabled}
      error={error}
      showAccessory={showAccessory}
      height={height}
    />
  );
}
