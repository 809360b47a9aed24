/*
 * Keeps a start and an end in order while either is picked, and passes both on to the caller, who
 * owns them. In `date` mode the pair covers whole days, from the first moment of one to the last
 * of another. The end's picker can't go below the start unless the mode is `time`.
 */
import { endOfDay, startOfDay } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { type DateTimeMode, DateTimePicker } from '#/form/time/DateTimePicker';
import { Nork__Form_DateTimePickerRow } from '#/form/time/Nork__Form_DateTimePickerRow';
import { useOnePickerOpen } from '#/form/time/useOnePickerOpen';
import { t } from '#/i18n/I18n';
import { Spacing } from '#/ui/theme/Spacing';

type Props = {
  submitting: boolean;
  mode?: DateTimeMode;
  fromTime: Date;
  toTime: Date;
  updateFromTime: (date: Date) => void;
  updateToTime: (date: Date) => void;
  fromLabel?: string;
  toLabel?: string;
  /** Of the end. */
  maximumDate?: Date;
  onFromTimePickerShow?: () => void;
  onToTimePickerShow?: () => void;
};

/**
 * Two rows for a start and an end. A start that is picked after the end takes the end along; times without a day may
 * stand in any order, as those of a night shift do.
 */
export function Nork__Form_TimeRangeInput({
  submitting,
  mode = 'date',
  fromTime,
  toTime,
  updateFromTime,
  updateToTime,
  fromLabel = t('start_time'),
  toLabel = t('end_time'),
  maximumDate,
  onFromTimePickerShow,
  onToTimePickerShow,
}: Props) {
  const row = useOnePickerOpen(submitting, { from: onFromTimePickerShow, to: onToTimePickerShow });
  const isDate = mode === 'date';
  const isTime = mode === 'time';
  // With an end on 8 January at 23:59:59.999, picking 10 January moves the end to the last moment
  // of the 10th, and the start becomes the 10th at 00:00. Picking the 8th at 15:00 leaves the end
  // alone, since that is still earlier. In `datetime` mode the start keeps its picked time.
  const pickFrom = (date: Date) => {
    if (!isTime && date >= toTime) updateToTime(endOfDay(date));
    updateFromTime(isDate ? startOfDay(date) : date);
  };
  return (
    <View style={styles.rows}>
      <Nork__Form_DateTimePickerRow
        {...row('from')}
        mode={mode}
        label={fromLabel}
        date={fromTime}
        onDateChange={pickFrom}
        minuteInterval={DateTimePicker.MinuteInterval.m5}
      />
      <Nork__Form_DateTimePickerRow
        {...row('to')}
        mode={mode}
        label={toLabel}
        date={toTime}
        onDateChange={(date) => updateToTime(isDate ? endOfDay(date) : date)}
        minuteInterval={DateTimePicker.MinuteInterval.m5}
        minimumDate={isTime ? undefined : fromTime}
        maximumDate={maximumDate}
      />
    </View>
  );
}

const styles = StyleSheet.create({ rows: { paddingVertical: Spacing.s2 } });
