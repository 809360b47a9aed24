type Mark = { type: string; attrs?: object };
export type RichTextNode = {
  type: string;
  attrs?: { [name: string]: unknown };
  content?: readonly RichTextNode[];
  marks?: readonly Mark[];
  text?: string;
};

const textBlocks = ['paragraph', 'heading', 'codeBlock'];
const blocks = [
  ...textBlocks,
  'doc',
  'blockquote',
  'bulletList',
  'orderedList',
  'listItem',
  'taskList',
  'taskItem',
  'horizontalRule',
  'image',
];
const inTextBlocks = ['text', 'hardBreak'];
const marks = ['bold', 'italic', 'strike', 'code', 'underline', 'link', 'textStyle', 'highlight'];

const wrapMark = (mark: Mark): Mark =>
  marks.includes(mark.type) ? mark : { type: 'keptMark', attrs: { mark } };

const isEmptyText = ({ type, text }: RichTextNode) => type === 'text' && !text;

/** The editor shows nothing at all of a document that holds a kind it doesn't know: so those are put into one it does. */
function wrap(node: RichTextNode, isInTextBlock = false): RichTextNode {
  if (!(isInTextBlock ? inTextBlocks : [...blocks, ...inTextBlocks]).includes(node.type))
    return { type: isInTextBlock ? 'keptInline' : 'keptBlock', attrs: { node } };
  return {
    ...node,
    ...(node.marks && { marks: node.marks.map(wrapMark) }),
    ...(node.content && {
      content: node.content
        .filter((child) => !isEmptyText(child))
        .map((child) => wrap(child, textBlocks.includes(node.type))),
    }),
  };
}

function unwrap(node: RichTextNode): RichTextNode {
  if (node.type === 'keptBlock' || node.type === 'keptInline') return node.attrs?.node as RichTextNode;
  return {
    ...node,
    ...(node.marks && {
      marks: node.marks.map((mark) =>
        mark.type === 'keptMark' ? (mark.attrs as { mark: Mark }).mark : mark,
      ),
    }),
    ...(node.content && { content: node.content.map(unwrap) }),
  };
}

/** What other editors write, such as videos, and this one can only keep. */
export const ForeignContent = { wrap, unwrap };
