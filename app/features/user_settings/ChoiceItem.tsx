/*
 * Shows a label in a row with the radio role; the caller keeps the choice and changes selected
 * after a press.
 */
import { SelectRow } from '#/form/pickers/SelectRow';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

type Props = { label: string; selected: boolean; onPress: () => void };

/** One of several choices. */
export function ChoiceItem({ label, selected, onPress }: Props) {
  return (
    <SelectRow role="radio" isChecked={selected} onPress={onPress}>
      <Nork__UI_Text.Body>{label}</Nork__UI_Text.Body>
    </SelectRow>
  );
}
