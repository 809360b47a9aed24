/*
 * The page on which formatted text is written: a header with Cancel and Done, the text itself and
 * a toolbar, all working on one `editor` from `useRichTextEditor`. Typing stays inside that
 * editor. Done reads the document out of it, hands it to the form and closes, while Cancel closes
 * and hands over nothing.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { TextInput } from '#/form/fields/TextInput';
import type { RichTextNode } from '#/form/rich_text/ForeignContent';
import { RichTextToolbar } from '#/form/rich_text/RichTextToolbar';
import { RichTextView } from '#/form/rich_text/RichTextView';
import { useRichTextEditor } from '#/form/rich_text/useRichTextEditor';
import { t } from '#/i18n/I18n';
import { crashReports } from '#/platform/crashReports';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { UnsavedInput } from '#/ui/overlays/UnsavedInput';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

export type RichTextEditorProps = {
  initialContent?: RichTextNode;
  /**
   * Called once the document has been read, and before `onClose`.
   */
  onChange: (document: RichTextNode) => void;
  /**
   * Called for Cancel, and for Done after the form has the document.
   */
  onClose: () => void;
  placeholder?: string;
};

/** The editor. Only Done changes the form. */
export function RichTextEditor({ initialContent, onChange, onClose, placeholder = '' }: RichTextEditorProps) {
  const { systemBackground } = Theme.useColors();
  const { editor, isChanged, read } = useRichTextEditor(initialContent, placeholder);
  const [state, setState] = useState<'writing' | 'saving' | 'failed'>('writing');
  // Holds for as long as the text differs from what was opened.
  UnsavedInput.useHold(isChanged);
  const finish = async () => {
    // Also takes away the message of an earlier failure, since one state stands for both.
    setState('saving');
    try {
      // Reading is asynchronous and may fail. The page closes only after the form has taken the
      // document, so an error in either step leaves it open with the text in place.
      onChange(await read());
      onClose();
    } catch (error) {
      // The text is still there to be saved again.
      crashReports.report(error);
      // Ends the loading state of Done, so that it can be pressed again.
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
