import { addMonths, addWeeks, addYears, endOfDay, max, setMilliseconds } from 'date-fns';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { DateFormat } from '#/core/time/DateFormat';
import { ZonedTime } from '#/core/time/ZonedTime';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { TextField } from '#/form/fields/TextField';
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

function defaultEnd(freq: number, start: Date): Date {
  if (freq === Frequency.YEARLY) return addYears(start, 1);
  if (freq === Frequency.MONTHLY) return addMonths(start, 3);
  return freq === Frequency.WEEKLY ? addMonths(start, 1) : addWeeks(start, 1);
}

/** The one that was chosen last counts. */
type End = { until?: Date; count?: string };

const digitsOf = (text: string) => text.replace(/[^0-9]/g, '');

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
  const [end, setEnd] = useState<End>(() => ({ until: options.until, count: options.count?.toString() }));
  const [isCounting, setCounting] = useState(false);
  const isKeyboardShown = DeviceHooks.useKeyboardListener();
  useEffect(() => {
    if (!isKeyboardShown) setCounting(false);
  }, [isKeyboardShown]);

  const until = end.until && ZonedTime.utcToZonedTime(end.until, zone);
  const [defaultUntil] = useState(() => {
    const start = max([new Date(), date]);
    return endOfRepetition(defaultEnd(options.freq, ZonedTime.utcToZonedTime(start, zone)));
  });
  const endOn = (day: Date) => setEnd({ until: ZonedTime.zonedTimeToUtc(endOfRepetition(day), zone) });

  const finish = useAfterWheels(() => {
    const count = Math.min(Number(end.count ?? 0), greatestCount);
    setOptions({ ...options, until: end.until, count: count > 0 ? count : undefined });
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
        <Nork__Form_RowItem
          label={t('form.recurrence_input.after_number_occurences')}
          showAccessory={false}
          onPress={() => {
            if (!isCounting && !end.count) setEnd({ count: '3' });
            setCounting(!isCounting);
          }}
          renderValue={() =>
            isCounting ? (
              <CountField
                count={end.count ?? ''}
                onChange={(count) => setEnd(count ? { count } : { until: end.until })}
              />
            ) : (
              <Body color={Number(end.count) > 0 ? 'indigo' : 'secondaryLabel'}>
                {Number(end.count) > 0 ? end.count : t('not_set')}
              </Body>
            )
          }
        />
        <Nork__UI_SeparatorLine marginLeft={0} />
      </KeyboardScrollView>
    </>
  );
}

type CountFieldProps = { count: string; onChange: (count: string | undefined) => void };

function CountField({ count, onChange }: CountFieldProps) {
  const { indigo } = Theme.useColors();
  return (
    <View style={[styles.countBox, { borderColor: indigo }]}>
      <TextField
        accessibilityLabel={t('form.recurrence_input.after_number_occurences')}
        value={count}
        onChangeText={(text) => {
          const digits = digitsOf(text);
          onChange(digits === '' || digits === '0' ? undefined : digits);
        }}
        autoFocus
        selectTextOnFocus
        keyboardType="number-pad"
        returnKeyType="done"
        style={[Nork__UI_Text.Internal.Styles.headline, styles.count, { color: indigo }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  countBox: { width: 64, borderWidth: 1, borderRadius: 3 },
  count: { textAlign: 'center' },
});
