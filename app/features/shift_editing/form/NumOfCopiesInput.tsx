import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { TextField } from '#/form/fields/TextField';
import { t } from '#/i18n/I18n';
import { keyboard } from '#/platform/keyboard';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = {
  value: number;
  /** Called at once for each change that is typed: Add may be the next thing that is pressed. */
  onChange: (copies: number) => void;
  error?: string;
  disabled?: boolean;
};

/** A form's row with a number, which is edited in place. */
export function NumOfCopiesInput({ value, onChange, error, disabled = false }: Props) {
  const { indigo, separator } = Theme.useColors();
  const [isEditing, setEditing] = useState(false);
  const [text, setText] = useState(String(value));
  useEffect(() => keyboard.subscribe({ onShow() {}, onHide: () => setEditing(false) }), []);
  const label = t('new_shift_screen.num_of_copies');
  return (
    <Nork__Form_RowItem
      label={label}
      showAccessory={false}
      error={error}
      onPress={() => setEditing(!isEditing && !disabled)}
      renderValue={() => (
        <View style={[styles.box, { borderColor: isEditing ? indigo : separator }]}>
          {isEditing ? (
            // A tap into the field is no press of the row, which would end the edit.
            <Pressable accessible={false} tabIndex={-1} onPress={() => {}}>
              <TextField
                accessibilityLabel={label}
                value={text === '0' ? '' : text}
                onChangeText={(typed) => {
                  const digits = typed.replace(/\D/g, '') || '0';
                  setText(digits);
                  onChange(Number(digits));
                }}
                onSubmitEditing={() => setEditing(false)}
                editable={!disabled}
                autoFocus
                keyboardType="number-pad"
                returnKeyType="done"
                style={styles.number}
              />
            </Pressable>
          ) : (
            <Nork__UI_Text.Body color="secondaryLabel" numberOfLines={1} style={styles.number}>
              {text}
            </Nork__UI_Text.Body>
          )}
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
