/*
 * Draws a form row with an editable text, an optional icon at its left, a button that clears it
 * and an error below. The text belongs to the form: the row passes changes up and shows what comes
 * back as the value. Its one piece of state is whether the field has the focus, which helps to
 * decide if the clear button shows. A press elsewhere on the row opens the keyboard, as long as
 * the text is editable.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ClearButton } from '#/form/fields/ClearButton';
import { FieldError } from '#/form/fields/FieldError';
import { TextField, type TextFieldHandle } from '#/form/fields/TextField';
import { keyboard } from '#/platform/keyboard';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const minHeight = 64;

function renderError(text: string, style?: StyleProp<TextStyle>) {
  return <FieldError text={text} style={style} />;
}

function renderIconFn(render: () => ReactNode) {
  return <View style={styles.icon}>{render()}</View>;
}

/**
 * What is picked here and not taken out by name below goes on to the text field untouched.
 */
type Props = Pick<
  TextInputProps,
  | 'placeholder'
  | 'onBlur'
  | 'onFocus'
  | 'editable'
  | 'multiline'
  | 'autoFocus'
  | 'clearButtonMode'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'keyboardType'
  | 'autoComplete'
  | 'returnKeyType'
  | 'submitBehavior'
  | 'onSubmitEditing'
  | 'numberOfLines'
  | 'scrollEnabled'
  | 'accessibilityLabel'
> & {
  /**
   * The row keeps no copy, so a form that ignores a change leaves the old text standing.
   */
  value: string;
  onChangeText: (text: string) => void;
  /** Of the text. */
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** A cell at the left. */
  renderIcon?: () => ReactNode;
  error?: string;
  errorStyle?: StyleProp<TextStyle>;
  /** Focuses and leaves the field. */
  ref?: Ref<TextFieldHandle>;
};

/** A form's row with a text that is edited in place. */
function FormTextInput({
  ref,
  value,
  onChangeText,
  onFocus,
  onBlur,
  editable = true,
  multiline = false,
  clearButtonMode = 'never',
  style,
  containerStyle,
  renderIcon,
  error,
  errorStyle,
  ...props
}: Props) {
  const field = useRef<TextFieldHandle>(null);
  // Gives the form the inner text field, which React has attached by the time this handle is made.
  useImperativeHandle(ref, () => field.current as TextFieldHandle);
  const [isFocused, setFocused] = useState(false);
  return (
    <GridLayout.Row
      style={[styles.row, containerStyle]}
      onStartShouldSetResponder={() => editable}
      onResponderRelease={() => keyboard.openFor(field.current)}
    >
      {renderIcon && renderIconFn(renderIcon)}
      <View style={styles.column}>
        <View style={NorkStyles.row}>
          <TextField
            {...props}
            ref={field}
            value={value}
            onChangeText={onChangeText}
            onFocus={(event) => {
              // The row notes the focus for its clear button and then passes the event on, since
              // its own handler takes the place of the caller's.
              setFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              onBlur?.(event);
            }}
            editable={editable}
            multiline={multiline}
            style={[NorkStyles.flex, multiline ? styles.multiline : styles.singleLine, style]}
          />
          <ClearButton
            isShown={editable && value !== '' && ClearButton.isWanted(clearButtonMode, isFocused)}
            onPress={() => {
              // Clearing is reported like any other edit, and the keyboard opens so that typing
              // can go on.
              onChangeText('');
              keyboard.openFor(field.current);
            }}
          />
        </View>
        {error !== undefined && renderError(error, errorStyle)}
      </View>
    </GridLayout.Row>
  );
}

/**
 * The row has a least height and can grow with a long text, while the icon's cell has a fixed one
 * and centres its content within that.
 */
const styles = StyleSheet.create({
  row: { minHeight },
  icon: { height: minHeight, justifyContent: 'center' },
  column: { flex: 1, justifyContent: 'center' },
  singleLine: { paddingVertical: Spacing.s4 },
  multiline: { paddingTop: Spacing.s4, paddingBottom: Spacing.s6 },
});

export const TextInput = Object.assign(FormTextInput, { minHeight, renderError, renderIconFn });
