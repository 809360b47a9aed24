import { useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import { Nork__Form_InlineContainer } from '#/form/fields/Nork__Form_InlineContainer';
import { FilterSection } from '#/form/filters/FilterSection';
import { t } from '#/i18n/I18n';
import { type CalendarRange, Nork__UI_Calendar } from '#/ui/calendar/Nork__UI_Calendar';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Styles } = FilterSection;
const { CalendarDateSelect, CalendarRangeSelect, CalendarWeekSelect } = Nork__UI_Calendar;

const calendarHeight = 380;

/** A range without an end is its first day, and some hold it so. */
const toText = ([start, end = start]: CalendarRange) =>
  [start, end].map((date) => (date ? CalendarDay.of(date) : '')).join('/');

/**
 * The calendar keeps its own selection. When the value changes without it, as by a reset, there has to be another
 * calendar: a range that was only begun would go on from a start that nobody sees any more.
 */
function useCalendar(value: CalendarRange, onSelect: (range: CalendarRange) => void) {
  const days = toText(value);
  const reported = useRef(days);
  const [number, setNumber] = useState(0);
  useEffect(() => {
    if (days === reported.current) return;
    reported.current = days;
    setNumber((before) => before + 1);
  }, [days]);

  const report = (range: CalendarRange) => {
    reported.current = toText(range);
    onSelect(range);
  };
  return [number, report] as const;
}

type Props = {
  /** Days, each its midnight on the device's clock. */
  value: CalendarRange;
  /** Gets the value once when first drawn, and every pressed day. In mode "date" the second of the pair is missing. */
  onSelect: (range: CalendarRange) => void;
  mode?: 'range' | 'week' | 'date';
  /** Otherwise the calendar is always open. */
  collapsable?: boolean;
  /** The calendar opens. */
  onShow?: () => void;
  title?: string;
  description?: string;
  minRange?: Date;
  maxRange?: Date;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A filter by days: a button that says which, and a calendar under it. */
export function FilterDateRange({
  value,
  onSelect,
  mode = 'range',
  collapsable = true,
  onShow,
  title = t('date'),
  description,
  minRange,
  maxRange,
  containerStyle,
}: Props) {
  const { tertiarySystemGroupedBackground: backgroundColor } = Theme.useColors();
  const [start, end] = value;
  const [number, report] = useCalendar(value, onSelect);

  const write = (day: Date) => DateFormat.unbroken(DateFormat.formatShortDate(day));
  const from = start ? write(start) : t('from');
  const to = end ? write(end) : t('to');

  function renderCalendar() {
    const limits = { minDate: minRange, maxDate: maxRange };
    if (mode === 'date') {
      return <CalendarDateSelect key={number} {...limits} date={start} onDateChange={report} />;
    }
    const RangeSelect = mode === 'week' ? CalendarWeekSelect : CalendarRangeSelect;
    return <RangeSelect key={number} {...limits} start={start} end={end} onRangeChange={report} />;
  }
  return (
    <FilterSection title={title} containerStyle={containerStyle}>
      {description !== undefined && (
        <GridLayout.Row>
          <Nork__UI_Text.Footnote color="secondaryLabel" style={Styles.dateRangeDescription}>
            {description}
          </Nork__UI_Text.Footnote>
        </GridLayout.Row>
      )}
      <Nork__Form_InlineContainer
        inlinePickerHeight={calendarHeight}
        showPicker={!collapsable}
        onShow={onShow}
        renderRow={(toggle) => (
          <GridLayout.Row>
            <Nork__UI_Button.RectButton
              containerStyle={Styles.buttonContainerStyle}
              style={[Styles.button, { backgroundColor }]}
              onPress={() => collapsable && toggle()}
            >
              <Nork__UI_Text.Body color={start ? 'label' : 'placeholderText'} style={Styles.buttonText}>
                {mode === 'date' ? from : `${from} - ${to}`}
              </Nork__UI_Text.Body>
            </Nork__UI_Button.RectButton>
          </GridLayout.Row>
        )}
        renderBody={() => <View style={{ marginTop: Spacing.s4 }}>{renderCalendar()}</View>}
      />
    </FilterSection>
  );
}
