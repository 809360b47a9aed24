/*
 * Shows the chosen schedule's name in a form row and opens the picker of one schedule, whose
 * answer goes to onSelect.
 */
import { ScheduleRow, type ScheduleRowProps } from '#/form/pickers/ScheduleRow';
import { usePicker } from '#/form/pickers/usePicker';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';

type Props = ScheduleRowProps & {
  value?: Schedule;
  onSelect: (schedule: Schedule | undefined) => void;
};

/** A form's row for one schedule. */
export function Nork__Form_ScheduleSelect({ value, onSelect, ...props }: Props) {
  const open = usePicker('SCHEDULE_SELECT_SCREEN', onSelect);
  // ScheduleRow's inputs come without a value, so the current one is added here.
  return (
    <ScheduleRow
      {...props}
      title={t('schedule')}
      text={value?.name}
      openPicker={(inputs) => open({ ...inputs, value })}
    />
  );
}
