import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { TextInput } from '#/form/fields/TextInput';
import type { RichTextNode } from '#/form/rich_text/ForeignContent';
import { RichTextToolbar } from '#/form/rich_text/RichTextToolbar';
import { RichTextView } from '#/form/rich_text/RichTextView';
import { richTextPage } from '#/form/rich_text/richTextPage.generated';
import { useRichTextEditor } from '#/form/rich_text/useRichTextEditor';
import { t } from '#/i18n/I18n';
import { crashReports } from '#/platform/crashReports';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { RichTextRenderer } from '#/ui/rich_text/RichTextRenderer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const minHeight = 64;

const Styles = StyleSheet.create({
  container: { minHeight },
  fakeInput: { flex: 1, justifyContent: 'center', paddingVertical: Spacing.s4 },
});

type Props = {
  /** A document as the editor writes it. */
  value?: unknown;
  editable?: boolean;
  onChange: (document: RichTextNode) => void;
  placeholder?: string;
  containerStyle?: StyleProp<ViewStyle>;
  renderIcon?: () => ReactNode;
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
              {value ? (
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
        <ModalContent
          initialContent={(RichTextRenderer.toJSON(value) ?? undefined) as RichTextNode | undefined}
          onChange={onChange}
          onClose={close}
          placeholder={placeholder}
        />
      )}
    />
  );
}

type ContentProps = {
  initialContent?: RichTextNode;
  onChange: (document: RichTextNode) => void;
  onClose: () => void;
  placeholder?: string;
};

/** The editor. Only Done changes the form. */
function ModalContent({ initialContent, onChange, onClose, placeholder = '' }: ContentProps) {
  const { systemBackground } = Theme.useColors();
  const { editor, read } = useRichTextEditor(initialContent, placeholder);
  const [state, setState] = useState<'writing' | 'saving' | 'failed'>('writing');
  const finish = async () => {
    setState('saving');
    try {
      onChange(await read());
      onClose();
    } catch (error) {
      // The text is still there to be saved again.
      crashReports.report(error);
      setState('failed');
    }
  };
  return (
    <>
      <Nork__Form_Modal.ModalHeader
        headerLeft={<Nork__UI_Button.CancelButton onPress={onClose} />}
        headerRight={<Nork__UI_Button.DoneButton onPress={finish} loading={state === 'saving'} />}
      />
      {state === 'failed' && (
        <GridLayout.Row>{TextInput.renderError(t('form.rich_text_input.not_read'))}</GridLayout.Row>
      )}
      <View style={[NorkStyles.flex, { backgroundColor: systemBackground }]}>
        <RichTextView editor={editor} label={placeholder} />
      </View>
      <RichTextToolbar editor={editor} />
    </>
  );
}

export const Nork__Form_RichTextModalInput = Object.assign(RichTextModalInput, {
  ModalContent,
  minHeight,
  Styles,
  robotoFont: richTextPage.robotoFont,
});
