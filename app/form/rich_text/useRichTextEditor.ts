import { TenTapStartKit, useEditorBridge } from '@10play/tentap-editor';
import { useState } from 'react';
import { ForeignContent, type RichTextNode } from '#/form/rich_text/ForeignContent';
import { richTextPage } from '#/form/rich_text/richTextPage.generated';
import { darkBackground, richTextStyles } from '#/form/rich_text/richTextStyles';
import { Theme } from '#/ui/theme/Theme';

/** The page brings its own styles. */
const bridgeExtensions = TenTapStartKit.map((extension) => extension.configureCSS(''));

const themes = {
  light: { webview: { backgroundColor: 'white' } },
  dark: { webview: { backgroundColor: darkBackground } },
};

const withoutText = ['keptBlock', 'image', 'horizontalRule'];

/** The cursor begins at the end. After a picture it needs a line of its own, or the first letter would replace that. */
function withLastLine(document: RichTextNode): RichTextNode {
  const { content = [] } = document;
  if (!withoutText.includes(content.at(-1)?.type ?? '')) return document;
  return { ...document, content: [...content, { type: 'paragraph' }] };
}

/** Without the line, if nobody wrote into it. */
function withoutLastLine(document: RichTextNode): RichTextNode {
  const { content = [] } = document;
  const last = content.at(-1);
  return last?.type === 'paragraph' && !last.content
    ? { ...document, content: content.slice(0, -1) }
    : document;
}

/** A value as a script within a page may hold it. */
const toScript = (value: unknown) => JSON.stringify(value ?? null).replaceAll('<', '\\u003c');

type Settings = { content: RichTextNode | undefined; placeholder: string; isDark: boolean };

const makePage = ({ content, placeholder, isDark }: Settings) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
</head>
<body>
<div id="root"></div>
<script>
window.initialContent = ${toScript(content)} || '';
window.richText = ${toScript({ placeholder, css: richTextStyles(isDark) })};
window.editable = true;
window.disableColorHighlight = true;
</script>
<script>${richTextPage.script}</script>
</body>
</html>`;

/** How long the editor may take to hand out its document. */
const patience = 5000;

/** An editor that begins with a document, and `read`, which gives the document as it is now. */
export function useRichTextEditor(content: RichTextNode | undefined, placeholder: string) {
  const isDark = Theme.useNorkColorScheme() === 'dark';
  const [{ page, hasLastLine }] = useState(() => {
    const wrapped = content && ForeignContent.wrap(content);
    const opened = wrapped && withLastLine(wrapped);
    return {
      page: makePage({ content: opened, placeholder, isDark }),
      hasLastLine: opened !== wrapped,
    };
  });
  const [isChanged, setChanged] = useState(false);
  const editor = useEditorBridge({
    autofocus: true,
    avoidIosKeyboard: true,
    customSource: page,
    bridgeExtensions,
    theme: isDark ? themes.dark : themes.light,
    onChange: () => setChanged(true),
  });
  const read = async (): Promise<RichTextNode> => {
    if (content && !isChanged) return content;
    const document = (await Promise.race([
      editor.getJSON(),
      new Promise<never>((_, reject) => {
        setTimeout(() => reject(new Error('The editor gave no answer')), patience);
      }),
    ])) as RichTextNode;
    return ForeignContent.unwrap(hasLastLine ? withoutLastLine(document) : document);
  };
  return { editor, isChanged, read };
}
