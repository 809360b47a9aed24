import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { GridMetrics } from '#/ui/theme/GridMetrics';

const { DoneButton, PlusButton } = Nork__UI_Button;

type Actions = {
  /** A picker for several: hands them to the form. */
  onDone?: () => void;
  /** For those who may add what is listed. */
  onAdd?: () => void;
};

/** The header of a picker: its title, and at the right "Done" or a plus, or nothing. */
export function usePickerHeader(title = '', actions: Actions = {}): void {
  const navigation = useNavigation();
  const latest = useRef(actions);
  latest.current = actions;
  const action = actions.onDone ? 'done' : actions.onAdd ? 'add' : undefined;

  useLayoutEffect(() => {
    const right = {
      done: () => <DoneButton style={styles.done} onPress={() => latest.current.onDone?.()} />,
      add: () => <PlusButton style={styles.add} onPress={() => latest.current.onAdd?.()} />,
    };
    navigation.setOptions({ title, headerRight: action && right[action] });
  }, [navigation, title, action]);
}

const styles = StyleSheet.create({
  done: { marginRight: GridMetrics.marginSize },
  add: { marginRight: GridMetrics.marginSize - 4, backgroundColor: 'transparent' },
});
