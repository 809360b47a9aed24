/*
 * Shows a text in a form row and edits it on a separate page. The editor works on a draft of its
 * own, which starts from the current value at each opening. Done hands the draft back and closes,
 * while Cancel is given close alone. The modal's default header is switched off, because Clear and
 * Done need the draft, which lives in the editor below it.
 */
import { type ReactNode, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceHooks } from '#/core/DeviceHooks';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { TextField } from '#/form/fields/TextField';
import { TextInput } from '#/form/fields/TextInput';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { UnsavedInput } from '#/ui/overlays/UnsavedInput';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const minHeight = 64;

type EditorOptions = Pick<
  TextInputProps,
  'autoCapitalize' | 'keyboardType' | 'numberOfLines' | 'clearButtonMode' | 'scrollEnabled' | 'autoCorrect'
>;

type Props = EditorOptions & {
  value?: string;
  /** Called once when an edit is done, and not for one that changed nothing. */
  onChangeText: (text: string) => void;
  /**
   * False disables the press, so the row cannot open the page; the text still shows.
   */
  editable?: boolean;
  placeholder?: string;
  containerStyle?: StyleProp<ViewStyle>;
  renderIcon?: () => ReactNode;
  error?: string;
  errorStyle?: StyleProp<TextStyle>;
};

/** A form's row with a longer text, which is edited on a page of its own. */
function TextModalInput({
  value = '',
  onChangeText,
  editable = true,
  placeholder = '',
  containerStyle,
  renderIcon,
  error,
  errorStyle,
  ...options
}: Props) {
  // The hint is empty while there is no value, as the placeholder is then the visible text. Once a
  // value takes its place, the hint still tells what the field is for.
  return (
    <Nork__Form_Modal
      useDefaultHeader={false}
      renderInputRow={(open) => (
        <Nork__UI_TouchableContainer
          touchableType="highlight"
          onPress={open}
          disabled={!editable}
          accessibilityHint={value && placeholder}
        >
          <GridLayout.Row style={[styles.row, containerStyle]}>
            {renderIcon && TextInput.renderIconFn(renderIcon)}
            <View style={styles.text}>
              <Nork__UI_Text.Body color={value ? 'label' : 'placeholderText'}>
                {value || placeholder}
              </Nork__UI_Text.Body>
              {error !== undefined && TextInput.renderError(error, errorStyle)}
            </View>
          </GridLayout.Row>
        </Nork__UI_TouchableContainer>
      )}
      renderBody={(close) => (
        <Editor
          {...options}
          initialText={value}
          label={placeholder}
          onCancel={close}
          onDone={(text) => {
            if (text !== value) onChangeText(text);
            close();
          }}
        />
      )}
    />
  );
}

type EditorProps = EditorOptions & {
  initialText: string;
  label: string;
  onCancel: () => void;
  onDone: (text: string) => void;
};

function Editor({
  initialText,
  label,
  onCancel,
  onDone,
  numberOfLines = 50,
  scrollEnabled = true,
  ...options
}: EditorProps) {
  // initialText is read at mount only, so a value that changes while the page is open does not
  // overwrite the draft. The body is mounted afresh at each opening, which brings in the value of
  // that moment.
  const [text, setText] = useState(initialText);
  // True only while the draft differs: with "ab" at the start, typing "abc" turns it on, and going
  // back to "ab" turns it off.
  UnsavedInput.useHold(text !== initialText);
  // The keyboard's height and the top inset are taken off the editor's height, so the field
  // shrinks as the keyboard comes up. A screen of 800, a keyboard of 300 and an inset of 40 leave
  // 800 - 300 - 40 - 80 = 380; without the keyboard it is 680.
  const keyboardHeight = DeviceHooks.useKeyboardHeight();
  const { top } = useSafeAreaInsets();
  // Clear empties only the draft. The form hears of the empty text when Done is pressed, and not
  // at all if the text was empty before.
  return (
    <>
      <Nork__Form_Modal.ModalHeader
        headerLeft={<Nork__UI_Button.CancelButton onPress={onCancel} />}
        headerRight={
          <View style={styles.buttons}>
            <Nork__UI_Button.ResetButton
              text={t('clear')}
              color="secondaryLabel"
              onPress={() => setText('')}
            />
            <Nork__UI_Text.Body color="separator">{'  |  '}</Nork__UI_Text.Body>
            <Nork__UI_Button.DoneButton onPress={() => onDone(text)} />
          </View>
        }
      />
      <TextField
        {...options}
        accessibilityLabel={label}
        value={text}
        onChangeText={setText}
        autoFocus
        multiline
        numberOfLines={numberOfLines}
        scrollEnabled={scrollEnabled}
        style={[styles.editor, { height: GridMetrics.currentScreenHeight - keyboardHeight - top - 80 }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight },
  text: { flex: 1, paddingVertical: Spacing.s5 },
  buttons: { ...NorkStyles.row, alignItems: 'center' },
  editor: { paddingHorizontal: GridMetrics.paddingSize, paddingTop: Spacing.s4, paddingBottom: Spacing.s6 },
});

export const Nork__Form_TextModalInput = Object.assign(TextModalInput, { minHeight });
