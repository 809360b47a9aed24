import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextField, type TextFieldHandle } from '#/form/fields/TextField';
import { t } from '#/i18n/I18n';
import { keyboard } from '#/platform/keyboard';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

const codeLength = 4;
const cellSize = 60;

type Props = { code: string; onChange: (code: string) => void };

/** A cell for each character. Pressing one clears the code from there on. */
function LoginCodeField({ code, onChange }: Props) {
  const field = useRef<TextFieldHandle>(null);
  const [isFocused, setFocused] = useState(false);
  const { indigo, separator } = Theme.useColors();
  const change = (text: string) => {
    // A code that was copied may have blanks in it.
    const next = text.replace(/\s/g, '').slice(0, codeLength);
    onChange(next);
    if (next.length === codeLength) field.current?.blur();
  };
  const clearFrom = (index: number) => {
    if (index < code.length) change(code.slice(0, index));
    keyboard.openFor(field.current);
  };
  return (
    <View style={styles.field}>
      <View
        style={[StyleSheet.absoluteFill, styles.cells]}
        aria-hidden
        importantForAccessibility="no-hide-descendants"
      >
        {Array.from({ length: codeLength }, (_, index) => {
          const borderBottomColor = isFocused && index === code.length ? indigo : separator;
          return (
            <Nork__UI_TouchableContainer
              // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
              key={index}
              testID={`cell ${index}`}
              tabIndex={-1}
              onPress={() => clearFrom(index)}
              style={[styles.cell, NorkStyles.center, { borderBottomColor }]}
            >
              <Nork__UI_Text.LargeTitle style={styles.character}>
                {code[index] ?? ''}
              </Nork__UI_Text.LargeTitle>
            </Nork__UI_TouchableContainer>
          );
        })}
      </View>
      {/* The real field lies over the cells as long as there is nothing to clear, so that a code can be pasted. */}
      <View style={[StyleSheet.absoluteFill, styles.invisible]} pointerEvents={code === '' ? 'auto' : 'none'}>
        <TextField
          ref={field}
          value={code}
          onChangeText={change}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          accessibilityLabel={t('sign_in_verification_screen.code')}
          autoFocus
          caretHidden
          keyboardType="number-pad"
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          style={NorkStyles.flex}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { width: 320, height: 80, alignSelf: 'center' },
  cells: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  cell: { width: cellSize, height: cellSize, borderBottomWidth: 1 },
  character: { fontSize: 38, lineHeight: 46 },
  // A field that can't be seen at all can't be pressed on every phone.
  invisible: { opacity: 0.02 },
});

export const CodeField = Object.assign(LoginCodeField, { codeLength, cellSize });
