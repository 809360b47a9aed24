import { type EditorBridge, RichText } from '@10play/tentap-editor';

export type RichTextViewProps = { editor: EditorBridge; label: string };

/** Where the text of an editor is seen and typed. */
export function RichTextView({ editor, label }: RichTextViewProps) {
  return <RichText editor={editor} accessibilityLabel={label} />;
}
