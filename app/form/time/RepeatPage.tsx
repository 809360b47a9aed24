/*
 * Shows the page on which a person picks how a record repeats, and hands the form a new rule when
 * Done is pressed. The rule is taken apart into options when the page opens; the rows, the days
 * section and the page for the end all change that one draft. Done puts the draft back together
 * with the old rule, so that an unchanged rule remains the same object and is not sent. The
 * sections stay rendered while closed and fold by animating between nothing and a height worked
 * out beforehand.
 */
import isEqual from 'fast-deep-equal';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import type { RRule } from 'rrule';
import { DateFormat } from '#/core/time/DateFormat';
import { ZonedTime } from '#/core/time/ZonedTime';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { SelectRow } from '#/form/pickers/SelectRow';
import { type RecurrenceOptions, RecurrenceRule } from '#/form/time/RecurrenceRule';
import { RepeatEndPage } from '#/form/time/RepeatEndPage';
import { useRecordZone } from '#/form/time/useRecordZone';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { reach } from '#/ui/controls/reach';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { UnsavedInput } from '#/ui/overlays/UnsavedInput';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';
import { useTransition } from '#/ui/theme/useTransition';

const { Days, Frequency } = RecurrenceRule;
const { Body, Footnote } = Nork__UI_Text;
const hairline = StyleSheet.hairlineWidth;

/**
 * The folding sections are cut off at heights computed from these, so a change to a row's real
 * height has to be made here too. The week takes 45 + 7 × 64 = 493, plus seven hairlines.
 */
const headerHeight = 45;
const rowHeight = 64;
const weekDaysSectionHeight = headerHeight + 7 * (rowHeight + hairline);
const monthDaySectionHeight = headerHeight + rowHeight + hairline;
const untilSectionHeight = 110;

type Options = RecurrenceOptions | undefined;

/**
 * With `isAnyInterval` a row is checked for its frequency whatever the interval: a rule for every
 * 3 days checks "Every day". The weekly rows need their exact interval, so a rule for every 3
 * weeks checks neither. Pressing a row sets the interval given here in any case.
 */
const frequencies: { text: PlainTextKey; freq: number; interval: number; isAnyInterval?: boolean }[] = [
  { text: 'form.recurrence_input.every_day', freq: Frequency.DAILY, interval: 1, isAnyInterval: true },
  { text: 'form.recurrence_input.every_week', freq: Frequency.WEEKLY, interval: 1 },
  { text: 'form.recurrence_input.every_2_weeks', freq: Frequency.WEEKLY, interval: 2 },
  { text: 'form.recurrence_input.every_month', freq: Frequency.MONTHLY, interval: 1, isAnyInterval: true },
  { text: 'form.recurrence_input.every_year', freq: Frequency.YEARLY, interval: 1, isAnyInterval: true },
];

/** A rule of this frequency for a record that begins at `date`, with the end that was chosen before. */
function withFrequency(options: Options, freq: number, interval: number, date: Date): RecurrenceOptions {
  // Days from the earlier options are not carried over, since they belong to another frequency or
  // start. For a record that begins on Friday the 9th, weekly gives `byweekday: [4]` and monthly
  // `bymonthday: [9]`; daily and yearly name no day.
  return {
    freq,
    interval,
    until: options?.until,
    count: options?.count,
    ...(freq === Frequency.WEEKLY && { byweekday: [Days.fromDate(date)] }),
    ...(freq === Frequency.MONTHLY && { bymonthday: [date.getDate()] }),
  };
}

function withDayToggled(options: RecurrenceOptions, day: number): RecurrenceOptions {
  // A new day goes to the end, so the list is in the order of pressing: [2] with 4 becomes [2, 4],
  // and pressing 2 again leaves [4]. When the last day goes, the list becomes undefined rather
  // than empty, and the rule then names no weekday.
  const { byweekday: before = [] } = options;
  const byweekday = before.includes(day) ? before.filter((other) => other !== day) : [...before, day];
  return {
    ...options,
    byweekday: byweekday.length > 0 ? byweekday : undefined,
    bymonthday: undefined,
  };
}

type Props = {
  onClose: () => void;
  value?: RRule;
  updateValue: (rule: RRule | undefined) => void;
  date: Date;
};

/** Chooses how a record repeats. Only Done changes the form. */
function Page({ onClose, value, updateValue, date }: Props) {
  const { systemBackground } = Theme.useColors();
  // Kept as it was at opening, even if `value` changes meanwhile, so that the draft has something
  // fixed to be compared with.
  const [initialOptions] = useState<Options>(() => value && RecurrenceRule.toOptions(value));
  const [options, setOptions] = useState(initialOptions);
  // Compares by content, because each press makes a new object. Turning an added day off again
  // gives an equal draft, and nothing counts as unsaved.
  UnsavedInput.useHold(!isEqual(options, initialOptions));
  const finish = () => {
    // `withOptions` gives back `value` itself when the draft says the same, so comparing the
    // objects is enough. With "Does not repeat" the result is undefined, which updates the form
    // only if there was a rule.
    const next = options && RecurrenceRule.withOptions(value, options);
    if (next !== value) updateValue(next);
    onClose();
  };
  return (
    <>
      <Nork__Form_Modal.ModalHeader
        title={t('repeat')}
        headerLeft={<Nork__UI_Button.CancelButton onPress={onClose} />}
        headerRight={<Nork__UI_Button.DoneButton onPress={finish} />}
      />
      <ScrollView keyboardShouldPersistTaps="handled" style={{ backgroundColor: systemBackground }}>
        <CheckRow
          label={t('form.recurrence_input.not_repeat')}
          role="radio"
          isChecked={!options}
          onPress={() => setOptions(undefined)}
        />
        {frequencies.map(({ text, freq, interval, isAnyInterval }) => (
          <CheckRow
            key={text}
            label={t(text)}
            role="radio"
            isChecked={options?.freq === freq && (isAnyInterval || options.interval === interval)}
            onPress={() => setOptions(withFrequency(options, freq, interval, date))}
          />
        ))}
        <DaysSection options={options} setOptions={setOptions} />
        <UntilSection options={options} setOptions={setOptions} date={date} />
      </ScrollView>
    </>
  );
}

type CheckRowProps = { label: string; role: 'radio' | 'checkbox'; isChecked: boolean; onPress: () => void };

function CheckRow({ label, role, isChecked, onPress }: CheckRowProps) {
  return (
    <>
      <SelectRow role={role} isChecked={isChecked} onPress={onPress}>
        <Body>{label}</Body>
      </SelectRow>
      <Nork__UI_SeparatorLine marginLeft={0} />
    </>
  );
}

/**
 * `height` has to be the full height of header and children together, as whatever lies below it is
 * hidden.
 */
type FoldingProps = { isOpen: boolean; height: number; header: string; children: ReactNode };

/** Opens and closes with its header and rows sliding in from above. */
function FoldingSection({ isOpen, height, header, children }: FoldingProps) {
  const { systemGroupedBackground } = Theme.useColors();
  const progress = useTransition(isOpen);
  // The progress runs from 0 when closed to 1 when open. Halfway, the area has half its height,
  // and the content is half opaque and 32 above its place.
  const area = useAnimatedStyle(() => ({ height: progress.value * height }));
  const content = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: interpolate(progress.value, [0, 1], [-rowHeight, 0]) }],
  }));
  return (
    <Animated.View {...reach.only(isOpen)} style={[styles.hidden, area]}>
      <Animated.View style={content}>
        <GridLayout.Row
          height={headerHeight - 1}
          style={[styles.header, { backgroundColor: systemGroupedBackground }]}
        >
          <Footnote color="secondaryLabel" style={NorkStyles.textUppercase}>
            {header}
          </Footnote>
        </GridLayout.Row>
        <Nork__UI_SeparatorLine marginLeft={0} />
        {children}
      </Animated.View>
    </Animated.View>
  );
}

type SectionProps = { options: Options; setOptions: (options: Options) => void };

/**
 * Daily and yearly rules, and no rule at all, have no days to show.
 */
const hasDays = (options: Options) =>
  options?.freq === Frequency.WEEKLY || options?.freq === Frequency.MONTHLY;

/**
 * Shows the seven weekdays for a weekly rule and a single fixed row for a monthly one. It draws
 * from its own copy of the options, which lags behind the chosen ones only while the section is
 * closed.
 */
function DaysSection({ options: chosen, setOptions }: SectionProps) {
  const isOpen = hasDays(chosen);
  // While it closes it shows what it showed before.
  const [options, setShown] = useState(chosen);
  // Setting state while rendering makes React render again at once with the new options. The
  // comparison ends this after one round; without it the component would render for ever.
  if (isOpen && options !== chosen) setShown(chosen);
  // Taken from the copy, not from what is chosen. After a change from weekly to yearly the seven
  // rows and their height remain until the section has folded.
  const isWeekly = options?.freq === Frequency.WEEKLY;
  const isMonthly = options?.freq === Frequency.MONTHLY;
  return (
    <FoldingSection
      isOpen={isOpen}
      height={isMonthly ? monthDaySectionHeight : weekDaysSectionHeight}
      header={t('form.recurrence_input.on_date')}
    >
      {isWeekly &&
        [Days.mon, Days.tue, Days.wed, Days.thu, Days.fri, Days.sat, Days.sun].map((day) => (
          <CheckRow
            key={day}
            label={DateFormat.weekDayName((day + 1) % 7)}
            role="checkbox"
            isChecked={options.byweekday?.includes(day) ?? false}
            onPress={() => setOptions(withDayToggled(options, day))}
          />
        ))}
      {isMonthly && (
        <CheckRow
          label={t('form.recurrence_input.same_day_each_month')}
          role="checkbox"
          isChecked
          onPress={() => {}}
        />
      )}
    </FoldingSection>
  );
}

function UntilSection({ options, setOptions, date }: SectionProps & { date: Date }) {
  const zone = useRecordZone(date);
  // The day is read on the record's clock: an end at 03:59:59Z on 2 April is 1 April in New York.
  // If a rule has both a day and a count, the day is shown.
  const endText = () => {
    if (options?.until) return DateFormat.formatDate(ZonedTime.utcToZonedTime(options.until, zone));
    if (options?.count) return t('form.recurrence_input.after_occurences', { count: options.count });
    return t('form.recurrence_input.not_end');
  };
  // The end page gets this page's `setOptions`, so its Done changes only the draft here; the form
  // learns of it with this page's own Done.
  return (
    <FoldingSection isOpen={options !== undefined} height={untilSectionHeight} header={t('until')}>
      <Nork__Form_Modal
        useDefaultHeader={false}
        renderInputRow={(open) => (
          <Nork__Form_RowItem
            label={t('form.recurrence_input.end_on')}
            onPress={open}
            renderValue={() => <Body color="secondaryLabel">{endText()}</Body>}
          />
        )}
        renderBody={(close) =>
          options && <RepeatEndPage onClose={close} options={options} setOptions={setOptions} date={date} />
        }
      />
    </FoldingSection>
  );
}

/**
 * Without `hidden`, the rows would show outside the area while its height is smaller than theirs.
 */
const styles = StyleSheet.create({
  hidden: { overflow: 'hidden' },
  header: { alignItems: 'flex-end', paddingBottom: Spacing.s1 },
});

export const RepeatPage = Object.assign(Page, {
  DaysSection: Object.assign(DaysSection, {
    headerHeight,
    rowHeight,
    weekDaysSectionHeight,
    monthDaySectionHeight,
  }),
  Styles: { hidden: styles.hidden },
});
