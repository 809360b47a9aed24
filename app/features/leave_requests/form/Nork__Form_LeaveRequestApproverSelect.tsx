import type { ReactNode } from 'react';
import { EmployeeRow, type EmployeeRowProps } from '#/form/pickers/EmployeeRow';
import type { Pickers } from '#/form/pickers/Pickers';
import { usePicker } from '#/form/pickers/usePicker';
import type { User } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';

/** `title` is the picker's, `label` the row's. */
type Props = Pickers['LR_APPROVER_SELECT_SCREEN']['inputs'] &
  EmployeeRowProps & { onSelect: (approver: User | undefined) => void; renderNoneValue?: () => ReactNode };

/** A form's row for the person who is asked to approve a leave. */
export function Nork__Form_LeaveRequestApproverSelect({
  title = t('leaves_screen.notify_manager'),
  label = t('leaves_screen.notify_manager'),
  value,
  onSelect,
  excludeCurrentUser = false,
  allowNone = false,
  ...row
}: Props) {
  const open = usePicker('LR_APPROVER_SELECT_SCREEN', onSelect);
  const onPress = () => open({ title, excludeCurrentUser, value, allowNone });
  return <EmployeeRow {...row} label={label} employee={value} onPress={onPress} />;
}
