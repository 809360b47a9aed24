/*
 * Shows a language's label with a check mark at the far end, in a row that highlights when
 * pressed. It keeps no state: the caller passes selected and answers onPress.
 */
import { StyleSheet } from 'react-native';
import { GridLayout } from '#/ui/GridLayout';
import { Nork__UI_CircleCheckMark } from '#/ui/Nork__UI_CircleCheckMark';
import { Nork__UI_Text } from '#/ui/Nork__UI_Text';
import { Nork__UI_TouchableContainer } from '#/ui/Nork__UI_TouchableContainer';

type Props = { label: string; selected: boolean; onPress: () => void };

/** One of several choices. */
export function LanguageItem({ label, selected, onPress }: Props) {
  // The same selected value feeds the check mark and the accessibility state, so a screen reader
  // hears what the mark shows.
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      onPress={onPress}
      accessibilityRole="radio"
      accessibilityState={{ checked: selected }}
    >
      <GridLayout.Row height={64} style={styles.row}>
        <Nork__UI_Text.Body>{label}</Nork__UI_Text.Body>
        <Nork__UI_CircleCheckMark checked={selected} />
      </GridLayout.Row>
    </Nork__UI_TouchableContainer>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center', justifyContent: 'space-between' } });
