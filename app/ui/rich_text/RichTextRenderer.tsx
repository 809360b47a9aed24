import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { RichTextBlocks } from '#/ui/rich_text/RichTextBlocks';
import { RichTextDocument } from '#/ui/rich_text/RichTextDocument';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const { toJSON, read, trim, toText, excerpt } = RichTextDocument;

type HtmlRenderProps = {
  /** The document, or its JSON text. */
  blocks: unknown;
  contentWidth: number;
};

/** The whole document, formatted. What it holds of unknown kinds shows as plain text. */
const HtmlRender = memo(function HtmlRender({ blocks, contentWidth }: HtmlRenderProps) {
  const document = useMemo(() => trim(read(toJSON(blocks))), [blocks]);
  return (
    <View style={{ width: contentWidth }}>
      <RichTextBlocks blocks={document} width={contentWidth} />
    </View>
  );
});

/** The document's text without its form. */
const generateText = (document: unknown) => toText(read(document)).trim();

/** An editor that was emptied leaves a document with an empty line. */
const isEmpty = (blocks: unknown) => trim(read(toJSON(blocks))).length === 0;

type TextRenderProps = Pick<HtmlRenderProps, 'blocks'> & { length?: number };

/** How the document begins, in at most three lines. */
function TextRender({ blocks, length = 150 }: TextRenderProps) {
  return (
    <Nork__UI_Text.Body numberOfLines={3}>{excerpt(generateText(toJSON(blocks)), length)}</Nork__UI_Text.Body>
  );
}

export const RichTextRenderer = { HtmlRender, TextRender, toJSON, generateText, isEmpty };
