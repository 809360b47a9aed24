import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateFormat } from '#/core/time/DateFormat';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { Nork__Form_InlineContainer } from '#/form/fields/Nork__Form_InlineContainer';
import { type DateTimeMode, DateTimePicker, type MinuteInterval } from '#/form/time/DateTimePicker';
import { turningWheels } from '#/platform/turningWheels';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const rowHeight = 48;
const datePickerHeight = 216;
/** Longer than the area takes to close. */
const closingTime = 500;

type Toggle = () => void;

type Props = {
  mode: DateTimeMode;
  /** Without one the row shows the present moment, and has none to change until the wheel is turned. */
  date?: Date;
  label?: string;
  /** In place of opening and closing. */
  onPress?: Toggle;
  onDateChange?: (date: Date) => void;
  /** Opens and closes the picker each time it changes. */
  showPicker?: boolean;
  minuteInterval?: MinuteInterval;
  minimumDate?: Date;
  maximumDate?: Date;
  renderRow?: (date: Date, toggle: Toggle) => ReactNode;
};

/** A form's row with a date, a time or both, and under it the wheel that changes them. */
function DateTimePickerRow({
  mode,
  date = new Date(),
  label = '',
  onPress,
  showPicker,
  renderRow,
  ...wheel
}: Props) {
  const [hasWheel, openWheel, closeWheel] = useHasWheel();
  return (
    <Nork__Form_InlineContainer
      showPicker={showPicker}
      inlinePickerHeight={datePickerHeight}
      onShow={openWheel}
      onHide={closeWheel}
      renderRow={(toggle) =>
        renderRow ? (
          renderRow(date, toggle)
        ) : (
          <Row
            mode={mode}
            date={date}
            label={label}
            isOpen={hasWheel === 'open'}
            onPress={onPress ?? toggle}
          />
        )
      }
      renderBody={() => (
        <View style={styles.picker}>
          {hasWheel && <DateTimePicker {...wheel} date={date} mode={mode} textColor="label" />}
        </View>
      )}
    />
  );
}

/** A form has many rows, and each wheel is several lists of its own: so there is one only where one is seen. */
function useHasWheel() {
  const [state, setState] = useState<'open' | 'closing'>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const open = () => {
    clearTimeout(timer.current);
    setState('open');
  };
  // A wheel that goes while it turns never says where it would have stopped.
  const remove = () => setState((before) => (before === 'open' ? before : undefined));
  const close = () => {
    setState((before) => before && 'closing');
    timer.current = setTimeout(() => turningWheels.afterRest(remove), closingTime);
  };
  return [state, open, close] as const;
}

type RowProps = { mode: DateTimeMode; date: Date; label: string; isOpen: boolean; onPress: Toggle };

function Row({ mode, date, label, isOpen, onPress }: RowProps) {
  const day = DateFormat.formatShortDate(date);
  const time = TimeFormatHooks.useIs24hTimeFormat()
    ? DateFormat.formatHourMin24h(date)
    : `${DateFormat.format(date, 'h:mm')} ${DateFormat.formatAP(date)}`;
  const texts = { date: [day], time: [time], datetime: [day, time] }[mode];
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      onPress={onPress}
      accessibilityState={{ expanded: isOpen }}
    >
      <GridLayout.Row height={rowHeight} style={styles.row}>
        <Nork__UI_Text.Body style={styles.label}>{label}</Nork__UI_Text.Body>
        <View style={[NorkStyles.row, isOpen && styles.highlight]}>
          {texts.map((text, index) => (
            <Nork__UI_Text.Body key={text} color="secondaryLabel" style={index > 0 && styles.gap}>
              {text}
            </Nork__UI_Text.Body>
          ))}
        </View>
      </GridLayout.Row>
    </Nork__UI_TouchableContainer>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'space-between' },
  label: { flexShrink: 1, marginRight: Spacing.s3 },
  gap: { marginLeft: Spacing.s4 },
  // Reaches into the row's right padding, so that the text stays where it is.
  highlight: {
    backgroundColor: 'rgba(88,86,214, 0.1)',
    borderRadius: 4,
    paddingHorizontal: Spacing.s2,
    paddingVertical: Spacing.s1,
    marginRight: -Spacing.s2,
  },
  picker: { height: datePickerHeight, alignItems: 'center', justifyContent: 'center' },
});

export const Nork__Form_DateTimePickerRow = Object.assign(DateTimePickerRow, { rowHeight, datePickerHeight });
