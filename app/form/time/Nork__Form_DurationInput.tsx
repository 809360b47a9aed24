import { type ReactNode, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Duration } from '#/core/time/Duration';
import { EditableRow } from '#/form/fields/EditableRow';
import { TextField, type TextFieldHandle } from '#/form/fields/TextField';
import { DurationDigits } from '#/form/time/DurationDigits';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { minutesToShortString } = Duration;
const { Body, Footnote, Headline } = Nork__UI_Text;

type InlineProps = {
  /** Minutes, with which the editor begins. */
  value?: number;
  /** Called for each change that is typed, and for no other. */
  onChange: (minutes: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** The keyboard's own key for "done" was pressed, or the field has lost the focus. */
  onDone?: () => void;
};

/** Hours and minutes, typed as up to four digits. */
function DurationInlineInput({
  value = 0,
  onChange,
  containerStyle,
  accessibilityLabel,
  onDone,
}: InlineProps) {
  const { indigo } = Theme.useColors();
  const field = useRef<TextFieldHandle>(null);
  const [digits, setDigits] = useState(() => DurationDigits.fromMinutes(value));
  // The first digit after opening, and after a press, begins a new entry. Until then the old one stays.
  const [isAnew, setAnew] = useState(true);
  // A phone's field may still hold this, and get the next digit, when the text from here is on its way to it.
  const lastText = useRef(digits);
  const shown = DurationDigits.toShown(digits);
  return (
    <View style={[styles.box, { borderColor: indigo }, containerStyle]}>
      <Headline style={styles.part}>{shown.hours}</Headline>
      <Body color="secondaryLabel" style={styles.hourUnit}>
        {t('datetime.hour_unit')}
      </Body>
      <Headline style={styles.part}>{shown.minutes}</Headline>
      <Body color="secondaryLabel">{t('datetime.minute_unit')}</Body>
      <TextField
        ref={field}
        accessibilityLabel={accessibilityLabel}
        value={digits}
        onChangeText={(text) => {
          const { current: before } = lastText;
          lastText.current = text;
          const entry = text.startsWith(before) ? (isAnew ? '' : digits) + text.slice(before.length) : text;
          const typed = DurationDigits.settle(DurationDigits.fromText(entry));
          setAnew(false);
          setDigits(typed);
          if (typed !== digits) onChange(DurationDigits.toMinutes(typed));
        }}
        onSubmitEditing={onDone}
        onBlur={onDone}
        autoFocus
        caretHidden
        keyboardType="number-pad"
        returnKeyType="done"
        selectionColor="transparent"
        style={styles.field}
      />
      <Pressable
        tabIndex={-1}
        accessible={false}
        onPress={() => {
          lastText.current = digits;
          setAnew(true);
          field.current?.focus();
        }}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

type RowProps = {
  label?: string;
  renderLabel?: (label: string) => ReactNode;
  /** An icon button after the label. */
  labelButton?: ReactNode;
  height?: number;
  duration?: number;
  /** Called at once for each change that is typed: Save may be the next thing that is pressed. */
  onDurationChange?: (minutes: number | undefined) => void;
  /** Called when an edit is over, for what is sent without a Save. From then on `duration` shows again. */
  onDurationCommit?: (minutes: number | undefined) => void;
  disabled?: boolean;
  /** Shows the first value struck through beside another one. */
  showDiff?: boolean;
  description?: string;
};

/** What was typed shows until the property changes, or the edit is committed. */
function useShownDuration(duration: number | undefined) {
  const [state, setState] = useState({ given: duration, shown: duration });
  if (state.given !== duration) setState({ given: duration, shown: duration });
  const show = (minutes: number | undefined) => setState((before) => ({ ...before, shown: minutes }));
  return [state.shown, show] as const;
}

/** A form's row with a duration, which is edited in place. */
function DurationRowInput({
  duration: givenDuration,
  onDurationChange,
  onDurationCommit,
  showDiff = false,
  ...row
}: RowProps) {
  const [duration, showDuration] = useShownDuration(givenDuration);
  const [firstDuration] = useState(duration);
  const typed = useRef<{ minutes: number }>(undefined);

  function commit() {
    if (typed.current && onDurationCommit) {
      onDurationCommit(typed.current.minutes);
      // Without a connection the change fails before the next render, and the property never moves.
      showDuration(givenDuration);
    }
    typed.current = undefined;
  }

  const isChanged = firstDuration !== undefined && duration !== undefined && firstDuration !== duration;
  return (
    <EditableRow
      {...row}
      onEnd={commit}
      renderEditor={(end) => (
        <DurationInlineInput
          value={duration}
          accessibilityLabel={row.label}
          onChange={(minutes) => {
            typed.current = { minutes };
            showDuration(minutes);
            onDurationChange?.(minutes);
          }}
          onDone={end}
        />
      )}
      renderValue={() => (
        <View style={[NorkStyles.row, styles.value]}>
          {showDiff && isChanged && (
            <Footnote color="secondaryLabel" style={styles.firstDuration}>
              {minutesToShortString(firstDuration)}
            </Footnote>
          )}
          <Body color="secondaryLabel">
            {duration === undefined ? t('none') : minutesToShortString(duration)}
          </Body>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    paddingHorizontal: Spacing.s2,
    paddingVertical: Spacing.s1,
  },
  part: { minWidth: 22, textAlign: 'center' },
  hourUnit: { marginRight: 4 },
  field: {
    ...StyleSheet.absoluteFill,
    margin: 0,
    padding: 0,
    textAlign: 'right',
    color: 'transparent',
  },
  value: { alignItems: 'center' },
  firstDuration: {
    marginRight: Spacing.s2,
    textDecorationLine: 'line-through',
    textDecorationStyle: 'solid',
  },
});

export const Nork__Form_DurationInput = {
  DurationInlineInput: Object.assign(DurationInlineInput, { addLeadingZero: DurationDigits.addLeadingZero }),
  DurationRowInput,
};
