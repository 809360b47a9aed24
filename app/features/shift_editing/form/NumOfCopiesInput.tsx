/*
 * Draws a number row whose value sits in a small bordered box. It holds no state and checks no
 * range: the value, the error and the change handler come from the caller and go on to
 * `NumberRowInput` through the spread props.
 */
import { StyleSheet, View } from 'react-native';
import { NumberRowInput } from '#/form/fields/NumberRowInput';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = {
  value: number;
  onChange: (copies: number) => void;
  error?: string;
  disabled?: boolean;
};

export function NumOfCopiesInput(props: Props) {
  // The border colour depends on the current theme, so it is read on render and merged with
  // `styles.box`, which is built once.
  const { separator } = Theme.useColors();
  return (
    <NumberRowInput
      {...props}
      label={t('new_shift_screen.num_of_copies')}
      renderValue={() => (
        <View style={[styles.box, { borderColor: separator }]}>
          <Nork__UI_Text.Body color="secondaryLabel" numberOfLines={1} style={styles.number}>
            {props.value}
          </Nork__UI_Text.Body>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    width: 52,
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: Spacing.s1,
    borderWidth: 1,
    borderRadius: 3,
  },
  number: { textAlign: 'center' },
});
