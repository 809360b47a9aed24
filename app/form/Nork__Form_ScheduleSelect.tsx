import type { ReactNode } from 'react';
import { ScheduleRow } from '#/form/ScheduleRow';
import { usePicker } from '#/form/usePicker';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks, type ScheduleKind } from '#/session/CurrentUserHooks';

type Props = {
  value?: Schedule;
  onSelect: (schedule: Schedule | undefined) => void;
  allowNone?: boolean;
  noneLabel?: string;
  /** Whose schedules are offered. */
  employee?: User;
  /** Which of the signed-in person's schedules are offered. Owners are offered all. */
  type_?: ScheduleKind;
  /** What is chosen is not known yet. */
  loading?: boolean;
  disabled?: boolean;
  error?: string;
  /** Draws all of it in place of the row. */
  display?: (open: () => void) => ReactNode;
};

/** A form's row for one schedule. */
export function Nork__Form_ScheduleSelect({
  value,
  onSelect,
  allowNone = false,
  noneLabel = t('none'),
  employee,
  type_,
  loading = false,
  disabled = false,
  error,
  display,
}: Props) {
  const openPicker = usePicker('SCHEDULE_SELECT_SCREEN', onSelect);
  const scheduleIds = CurrentUserHooks.useBuildScheduleIdsVariable()(type_);
  const title = t('schedule');
  const open = () => openPicker({ title, noneLabel, value, allowNone, employee, scheduleIds });
  if (display) return display(open);
  const text = value?.name ?? noneLabel;
  return (
    <ScheduleRow
      label={title}
      text={text}
      loading={loading}
      disabled={disabled}
      error={error}
      onPress={open}
    />
  );
}
