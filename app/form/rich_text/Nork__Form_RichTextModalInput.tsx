/*
 * A row in a form that shows formatted text and opens the editor in a modal when pressed. The row
 * draws `value` read-only, or the placeholder when there is nothing to show. The modal gets the
 * same value as JSON, and the editor hands back a whole document through `onChange`. Nothing is
 * kept here: the row shows a new text once the form passes it in as `value`.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { TextInput } from '#/form/fields/TextInput';
import type { RichTextNode } from '#/form/rich_text/ForeignContent';
import { LazyRichTextEditor } from '#/form/rich_text/LazyRichTextEditor';
import { RichTextRenderer } from '#/ui/rich_text/RichTextRenderer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Also given out on the component below, so that others can match the row's height.
 */
const minHeight = 64;

const Styles = StyleSheet.create({
  container: { minHeight },
  fakeInput: { flex: 1, justifyContent: 'center', paddingVertical: Spacing.s4 },
});

type Props = {
  /** A document as the editor writes it. */
  value?: unknown;
  /**
   * When false the row can't be pressed, so the modal doesn't open from it. The text is still
   * shown.
   */
  editable?: boolean;
  /**
   * Gets the whole document, not the part that changed.
   */
  onChange: (document: RichTextNode) => void;
  /**
   * Serves three times: as the grey text of an empty row, as its accessibility hint, and as the
   * editor's own placeholder.
   */
  placeholder?: string;
  containerStyle?: StyleProp<ViewStyle>;
  renderIcon?: () => ReactNode;
  /**
   * Shown under the text. Only `undefined` leaves it out, so an empty string still draws an error
   * line.
   */
  error?: string;
  errorStyle?: StyleProp<TextStyle>;
};

/** A form's row with a formatted text, which is written on a page of its own. */
function RichTextModalInput({
  value,
  editable = true,
  onChange,
  placeholder = '',
  containerStyle,
  renderIcon,
  error,
  errorStyle,
}: Props) {
  // The default header is turned off because the editor brings its own, with Cancel and Done. A
  // `null` from `toJSON` becomes `undefined`, which the editor takes as having no content to start
  // with.
  return (
    <Nork__Form_Modal
      useDefaultHeader={false}
      renderInputRow={(open) => (
        <Pressable
          accessibilityRole="button"
          accessibilityHint={placeholder}
          accessibilityState={{ disabled: !editable }}
          disabled={!editable}
          onPress={open}
        >
          <GridLayout.Row style={[Styles.container, containerStyle]}>
            {renderIcon && TextInput.renderIconFn(renderIcon)}
            <View style={Styles.fakeInput}>
              {value && !RichTextRenderer.isEmpty(value) ? (
                <RichTextRenderer.TextRender blocks={value} />
              ) : (
                <Nork__UI_Text.Body color="placeholderText">{placeholder}</Nork__UI_Text.Body>
              )}
              {error !== undefined && TextInput.renderError(error, errorStyle)}
            </View>
          </GridLayout.Row>
        </Pressable>
      )}
      renderBody={(close) => (
        <LazyRichTextEditor
          initialContent={(RichTextRenderer.toJSON(value) ?? undefined) as RichTextNode | undefined}
          onChange={onChange}
          onClose={close}
          placeholder={placeholder}
        />
      )}
    />
  );
}

/**
 * Hangs the modal's content, the height and the styles on the component itself, so that one import
 * gives them all.
 */
export const Nork__Form_RichTextModalInput = Object.assign(RichTextModalInput, {
  ModalContent: LazyRichTextEditor,
  minHeight,
  Styles,
});
