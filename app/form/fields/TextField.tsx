/*
 * Wraps the platform's text field so that the inputs of the form kit share one font, one set of
 * theme colours and one vertical alignment for single and multiline text.
 */
import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { textFieldStyles } from '#/form/fields/textFieldStyles';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Theme } from '#/ui/theme/Theme';

export type TextFieldHandle = TextInput;

/** The platform's text field in the application's letters and colours, for the inputs of the form kit. */
export function TextField({
  style,
  multiline,
  ...props
}: Omit<TextInputProps, 'placeholderTextColor' | 'allowFontScaling'> & { ref?: Ref<TextFieldHandle> }) {
  const { label, placeholderText } = Theme.useColors();
  // The order of the props decides who wins. A caller may replace the keyboard's appearance and
  // the underline, which stand before the spread, but not the font scaling or the placeholder's
  // colour, which follow it. The caller's style comes last in its list and so overrides the styles
  // before it.
  return (
    <TextInput
      keyboardAppearance={Theme.useKeyboardAppearance()}
      underlineColorAndroid="transparent"
      {...props}
      allowFontScaling={false}
      multiline={multiline}
      placeholderTextColor={placeholderText}
      style={[
        Nork__UI_Text.Internal.Styles.body,
        styles.field,
        textFieldStyles.field,
        multiline ? [styles.multiline, textFieldStyles.multiline] : styles.singleLine,
        { color: label },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  field: { padding: 0, width: '100%' },
  singleLine: { textAlignVertical: 'center' },
  multiline: { textAlignVertical: 'top' },
});
