import { StyleSheet } from 'react-native';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

const { DoneButton, PlusButton } = Nork__UI_Button;

type Actions = {
  /** A picker for several: hands them to the form. */
  onDone?: () => void;
  /** For those who may add what is listed. */
  onAdd?: () => void;
};

/** The header of a picker: its title, and at the right "Done" or a plus, or nothing. */
export function usePickerHeader(title = '', { onDone, onAdd }: Actions = {}): void {
  const done = onDone && <DoneButton onPress={() => onDone()} />;
  const add = onAdd && <PlusButton style={styles.add} onPress={() => onAdd()} />;
  useHeader({ title, right: done ?? add });
}

const styles = StyleSheet.create({
  add: { marginRight: -4, backgroundColor: 'transparent' },
});
