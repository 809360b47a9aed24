import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__Form_SwitchInput } from '#/form/fields/Nork__Form_SwitchInput';
import { Nork__Form_DateTimePickerRow } from '#/form/time/Nork__Form_DateTimePickerRow';
import { PeriodRules } from '#/form/time/PeriodRules';
import { useOnePickerOpen } from '#/form/time/useOnePickerOpen';
import { t } from '#/i18n/I18n';
import { Rounding } from '#/rules/Rounding';
import { Spacing } from '#/ui/theme/Spacing';

type Update = (date: Date) => void;

type Props = {
  submitting: boolean;
  /** Without it there is no switch, and the period is one of a day and two times. */
  allDay?: boolean;
  date: Date;
  fromTime: Date;
  toTime: Date;
  updateAllDay?: (allDay: boolean) => void;
  updateDate: Update;
  updateFromTime: Update;
  updateToTime: Update;
  fromLabel?: string;
  toLabel?: string;
};

const minuteInterval = Rounding.formStep;

/**
 * Keeps the times on the chosen day, and the end within a day after the start, whoever changes them. What it is first
 * shown with stays as it is: a stored period may well be longer.
 */
function usePeriodRules({ allDay = false, date, fromTime, toTime, updateFromTime, updateToTime }: Props) {
  const seen = useRef({ allDay, date, fromTime, toTime });
  useEffect(() => {
    const before = seen.current;
    seen.current = { allDay, date, fromTime, toTime };
    if (allDay) return;
    const period = { from: fromTime, to: toTime };
    const isOtherDay = before.allDay || +before.date !== +date;
    if (!isOtherDay && +before.fromTime === +fromTime && +before.toTime === +toTime) return;
    const { from, to } = isOtherDay ? PeriodRules.onDay(period, date) : PeriodRules.settle(period);
    if (+from !== +fromTime) updateFromTime(from);
    if (+to !== +toTime) updateToTime(to);
  });
}

/** A period within a day, which may run past midnight, or one of whole days. */
export function Nork__Form_DateAndTimeInput(props: Props) {
  const {
    submitting,
    allDay,
    date,
    fromTime,
    toTime,
    updateAllDay = () => {},
    updateDate,
    updateFromTime,
    updateToTime,
    fromLabel = t('start_time'),
    toLabel = t('end_time'),
  } = props;
  usePeriodRules(props);
  const row = useOnePickerOpen<'date' | 'from' | 'to'>(submitting, {});
  const pickFirstDay = (day: Date) => {
    if (day >= toTime) updateToTime(PeriodRules.moveToDay(toTime, day));
    updateDate(day);
    updateFromTime(day);
  };
  return (
    <View style={styles.rows}>
      {allDay !== undefined && (
        <Nork__Form_SwitchInput
          height={Nork__Form_DateTimePickerRow.rowHeight}
          label={t('all_day')}
          value={allDay}
          onValueChange={updateAllDay}
          disabled={submitting}
        />
      )}
      {!allDay && (
        <Nork__Form_DateTimePickerRow
          {...row('date')}
          mode="date"
          label={t('date')}
          date={date}
          onDateChange={updateDate}
          minuteInterval={minuteInterval}
        />
      )}
      <Nork__Form_DateTimePickerRow
        {...row('from')}
        mode={allDay ? 'date' : 'time'}
        label={fromLabel}
        date={fromTime}
        onDateChange={allDay ? pickFirstDay : updateFromTime}
        minuteInterval={minuteInterval}
      />
      <Nork__Form_DateTimePickerRow
        {...row('to')}
        mode={allDay ? 'date' : 'time'}
        label={toLabel}
        date={toTime}
        onDateChange={updateToTime}
        minuteInterval={minuteInterval}
        minimumDate={allDay ? fromTime : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({ rows: { paddingVertical: Spacing.s2 } });
