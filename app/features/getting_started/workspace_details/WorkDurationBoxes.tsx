/*
 * Lets the user pick a length of work from preset boxes or type another one into a last box, which
 * turns into an input while it is edited. The value belongs to the caller and goes back through
 * onChange; only the choice of the last box and the editing are kept here.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Duration } from '#/core/time/Duration';
import { Pill } from '#/features/getting_started/steps/Pill';
import { Nork__Form_DurationInput } from '#/form/time/Nork__Form_DurationInput';
import { t } from '#/i18n/I18n';
import { keyboard } from '#/platform/keyboard';

/**
 * In minutes: 4, 8 and 12 hours.
 */
const presets = [240, 480, 720];

type Props = { value: number; onChange: (minutes: number) => void };

/** Three usual lengths of a shift, and one that is typed. */
export function WorkDurationBoxes({ value, onChange }: Props) {
  // Remembered apart from the value, because a typed length may equal a preset. If 480 is typed,
  // the last box stays selected and not the one for 8 hours.
  const [choseOther, chooseOther] = useState(false);
  const isOther = choseOther || !presets.includes(value);
  const [isEditing, setEditing] = useState(false);
  // Hiding the keyboard ends the editing too, so the input doesn't stay open without it.
  useEffect(() => keyboard.subscribe({ onShow() {}, onHide: () => setEditing(false) }), []);

  // Coming from a preset, the last box starts at 0; pressed again, it keeps its value.
  function choose(other: boolean, minutes: number) {
    chooseOther(other);
    setEditing(other);
    onChange(minutes);
  }

  return (
    <Pill.Rows>
      {presets.map((minutes) => (
        <Pill
          key={minutes}
          half
          label={Duration.durationToFullString(0, 0, minutes, 0, 'h')}
          selected={!isOther && value === minutes}
          onPress={() => choose(false, minutes)}
        />
      ))}
      {isEditing ? (
        <Pill.Frame half selected>
          <Nork__Form_DurationInput.DurationInlineInput
            value={value}
            accessibilityLabel={t('other')}
            onChange={onChange}
            onDone={() => setEditing(false)}
            containerStyle={styles.entry}
          />
        </Pill.Frame>
      ) : (
        <Pill
          half
          label={isOther ? Duration.durationToFullString(0, 0, value, 0, 'hm', true) : t('other')}
          selected={isOther}
          onPress={() => choose(true, isOther ? value : 0)}
        />
      )}
    </Pill.Rows>
  );
}

const styles = StyleSheet.create({ entry: { flex: 1, borderWidth: 0 } });
