/*
 * Lets the person pick no end, a last day or a number of occurrences for a repeating record. The
 * choice is kept as a draft in the page's own state, and reaches the caller's options only through
 * Done; Cancel just closes. Days are shown and picked on the clock of the record's zone but kept
 * as moments, so each crossing between the two goes through `ZonedTime`. Picking one kind of end
 * replaces the whole draft, which drops the other kind.
 */
import { addMonths, addWeeks, addYears, endOfDay, max, setMilliseconds } from 'date-fns';
import { useState } from 'react';
import { DateFormat } from '#/core/time/DateFormat';
import { ZonedTime } from '#/core/time/ZonedTime';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { NumberRowInput } from '#/form/fields/NumberRowInput';
import { SelectRow } from '#/form/pickers/SelectRow';
import { Nork__Form_DateTimePickerRow } from '#/form/time/Nork__Form_DateTimePickerRow';
import { type RecurrenceOptions, RecurrenceRule } from '#/form/time/RecurrenceRule';
import { useAfterWheels } from '#/form/time/useAfterWheels';
import { useRecordZone } from '#/form/time/useRecordZone';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Theme } from '#/ui/theme/Theme';

const { Body } = Nork__UI_Text;
const { Frequency } = RecurrenceRule;

/** The rule text has a field of this size for it. */
const greatestCount = 2 ** 31 - 1;

/** The day's own occurrence still counts. A rule's text knows whole seconds. */
const endOfRepetition = (day: Date): Date => setMilliseconds(endOfDay(day), 0);

/**
 * Suggests an end that suits the frequency: a year for yearly, three months for monthly, a month
 * for weekly and a week for the rest. A weekly record from 7 January gets 7 February.
 */
function defaultEnd(freq: number, start: Date): Date {
  if (freq === Frequency.YEARLY) return addYears(start, 1);
  if (freq === Frequency.MONTHLY) return addMonths(start, 3);
  return freq === Frequency.WEEKLY ? addMonths(start, 1) : addWeeks(start, 1);
}

/** The one that was chosen last counts. */
type End = { until?: Date; count?: number };

type Props = {
  onClose: () => void;
  options: RecurrenceOptions;
  setOptions: (options: RecurrenceOptions) => void;
  date: Date;
};

/** Chooses how long a record repeats: for ever, up to a day, or so many times. */
export function RepeatEndPage({ onClose, options, setOptions, date }: Props) {
  const { systemBackground } = Theme.useColors();
  const zone = useRecordZone(date);
  // Read from the options only when the page opens. Every later `setEnd` passes a whole new object
  // with a day, a count or neither, so two ends never pile up from choices made here.
  const [end, setEnd] = useState<End>({ until: options.until, count: options.count ?? undefined });

  const until = end.until && ZonedTime.utcToZonedTime(end.until, zone);
  // Worked out once, so the suggested day stays put while the page is open. It counts from the
  // later of now and the record's start, because a record that began long ago would otherwise be
  // offered a day in the past.
  const [defaultUntil] = useState(() => {
    const start = max([new Date(), date]);
    return endOfRepetition(defaultEnd(options.freq, ZonedTime.utcToZonedTime(start, zone)));
  });
  // The end of the day has to be taken on the zone's clock before turning it into a moment. The
  // other way round, the last occurrence could fall outside the rule.
  const endOn = (day: Date) => setEnd({ until: ZonedTime.zonedTimeToUtc(endOfRepetition(day), zone) });

  const finish = useAfterWheels(() => {
    // The frequency and days pass through untouched. A missing count stays missing, and one above
    // 2147483647 is lowered to that.
    setOptions({ ...options, until: end.until, count: end.count && Math.min(end.count, greatestCount) });
    onClose();
  });
  return (
    <>
      <Nork__Form_Modal.ModalHeader
        title={t('form.recurrence_input.repeat_end_on')}
        headerLeft={<Nork__UI_Button.CancelButton onPress={onClose} />}
        headerRight={<Nork__UI_Button.DoneButton onPress={finish} />}
      />
      <KeyboardScrollView style={{ backgroundColor: systemBackground }} keyboardShouldPersistTaps="handled">
        <SelectRow role="radio" isChecked={!end.until && !end.count} onPress={() => setEnd({})}>
          <Body>{t('form.recurrence_input.not_end')}</Body>
        </SelectRow>
        <Nork__UI_SeparatorLine marginLeft={0} />
        <Nork__Form_DateTimePickerRow
          mode="date"
          date={until ?? defaultUntil}
          onDateChange={endOn}
          renderRow={(_, toggle) => (
            <Nork__Form_RowItem
              label={t('form.recurrence_input.on_a_date')}
              showAccessory={false}
              onPress={() => {
                // The first press already chooses the suggested day, so what the picker shows is
                // also what Done would keep. A day chosen earlier is left alone.
                if (!until) endOn(defaultUntil);
                toggle();
              }}
              renderValue={() => (
                <Body color={until ? 'indigo' : 'secondaryLabel'}>
                  {until ? DateFormat.formatShortDate(until) : t('not_set')}
                </Body>
              )}
            />
          )}
        />
        <Nork__UI_SeparatorLine marginLeft={0} />
        <NumberRowInput
          label={t('form.recurrence_input.after_number_occurences')}
          value={end.count}
          onBegin={() => !end.count && setEnd({ count: 3 })}
          onChange={(count) => setEnd(count > 0 ? { count } : { until: end.until })}
          renderValue={() => (
            <Body color={end.count ? 'indigo' : 'secondaryLabel'}>{end.count ?? t('not_set')}</Body>
          )}
        />
        <Nork__UI_SeparatorLine marginLeft={0} />
      </KeyboardScrollView>
    </>
  );
}
