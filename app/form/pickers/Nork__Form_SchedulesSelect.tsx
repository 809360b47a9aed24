/*
 * Shows the names of the chosen schedules in a form row and opens the picker of several, whose
 * answer goes to onSelect.
 */
import { ScheduleRow, type ScheduleRowProps } from '#/form/pickers/ScheduleRow';
import { useListPicker } from '#/form/pickers/useListPicker';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';

type Props = ScheduleRowProps & {
  value?: readonly Schedule[];
  onSelect: (schedules: readonly Schedule[]) => void;
};

/**
 * One array for all renders, so an absent value is not a new list each time.
 */
const none: readonly Schedule[] = [];

/** A form's row for several schedules. */
export function Nork__Form_SchedulesSelect({ value = none, onSelect, ...props }: Props) {
  const open = useListPicker('SCHEDULES_SELECT_SCREEN', value, onSelect);
  // An empty list joins to an empty string, for which ScheduleRow shows its noneLabel.
  return (
    <ScheduleRow
      {...props}
      title={t('schedule_plural')}
      text={value.map(({ name }) => name).join(', ')}
      openPicker={open}
    />
  );
}
