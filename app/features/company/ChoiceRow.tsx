/*
 * A form row that draws its value as right-aligned secondary text and hands its other props on.
 */
import { StyleSheet } from 'react-native';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

type Props = { label: string; value: string; onPress?: () => void; description?: string; error?: string };

/** The row that shows what is chosen, and opens the options. */
export function ChoiceRow({ value, ...row }: Props) {
  // value is kept out of the spread and drawn through renderValue, so the form row gets it only as
  // an element.
  return (
    <Nork__Form_RowItem
      {...row}
      renderValue={() => (
        <Nork__UI_Text.Body color="secondaryLabel" style={styles.value}>
          {value}
        </Nork__UI_Text.Body>
      )}
    />
  );
}

const styles = StyleSheet.create({ value: { textAlign: 'right', maxWidth: '100%' } });
