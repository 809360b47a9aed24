import { RichTextEditor, type RichTextEditorProps } from '#/form/rich_text/RichTextEditor';

/** On the phone the editor is in the bundle, and its modules run when it first renders. */
export function LazyRichTextEditor(props: RichTextEditorProps) {
  return <RichTextEditor {...props} />;
}
