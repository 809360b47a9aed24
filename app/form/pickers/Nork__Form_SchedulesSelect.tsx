import { ScheduleRow, type ScheduleRowProps } from '#/form/pickers/ScheduleRow';
import { usePicker } from '#/form/pickers/usePicker';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';

type Props = ScheduleRowProps & {
  value?: readonly Schedule[];
  onSelect: (schedules: readonly Schedule[]) => void;
};

const none: readonly Schedule[] = [];

/** A form's row for several schedules. */
export function Nork__Form_SchedulesSelect({ value = none, onSelect, ...props }: Props) {
  const open = usePicker('SCHEDULES_SELECT_SCREEN', onSelect);
  return (
    <ScheduleRow
      {...props}
      title={t('schedule_plural')}
      text={value.map(({ name }) => name).join(', ')}
      openPicker={(inputs) => open({ ...inputs, value })}
    />
  );
}
