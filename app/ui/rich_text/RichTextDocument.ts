import { RichTextLinkMark } from '#/ui/rich_text/RichTextLinkMark';

const textBlocks = ['paragraph', 'heading', 'codeBlock'] as const;
const containers = ['blockquote', 'bulletList', 'orderedList', 'listItem', 'taskList', 'taskItem'] as const;
const leaves = ['horizontalRule', 'image', 'video'] as const;

type TextBlockType = (typeof textBlocks)[number];
export type RichTextBlockType = TextBlockType | (typeof containers)[number] | (typeof leaves)[number];

/** Other editors' names of a frame. */
const aliases: Readonly<Record<string, string>> = { youtube: 'video', iframe: 'video' };

type Attributes = Readonly<Record<string, unknown>>;

export type RichTextMark = { type: string; attrs: Attributes };

/** A piece of a line; a line break is the text "\n". */
export type RichTextRun = { text: string; marks: RichTextMark[] };

/** Holds either text or further blocks. */
export type RichTextBlock = {
  type: RichTextBlockType;
  attrs: Attributes;
  runs: RichTextRun[];
  blocks: RichTextBlock[];
};

type RawNode = { type: string; attrs: Attributes; content: RawNode[]; text: string; marks: RichTextMark[] };

const isOneOf = <Type extends string>(types: readonly Type[], type: string): type is Type =>
  (types as readonly string[]).includes(type);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const listOf = <Item>(value: unknown, read: (item: Record<string, unknown>) => Item): Item[] =>
  Array.isArray(value) ? value.filter(isRecord).map(read) : [];

const readMark = ({ type, attrs }: Record<string, unknown>): RichTextMark => ({
  type: String(type),
  attrs: isRecord(attrs) ? attrs : {},
});

function readNode({ type, attrs, content, text, marks }: Record<string, unknown>): RawNode {
  const name = String(type);
  return {
    type: Object.hasOwn(aliases, name) ? aliases[name]! : name,
    attrs: isRecord(attrs) ? attrs : {},
    content: listOf(content, readNode),
    text: typeof text === 'string' ? text : '',
    marks: listOf(marks, readMark),
  };
}

const isKnownBlock = (type: string) =>
  isOneOf(textBlocks, type) || isOneOf(containers, type) || isOneOf(leaves, type);

/** The text that a node is within a line, or undefined for what needs lines of its own. */
function toRuns({ type, text, marks, content }: RawNode): RichTextRun[] | undefined {
  if (type === 'text') return [{ text, marks }];
  if (type === 'hardBreak') return [{ text: '\n', marks }];
  if (isKnownBlock(type)) return undefined;
  const inner = content.map(toRuns);
  return inner.every((runs) => runs !== undefined) ? inner.flat() : undefined;
}

/**
 * Text that stands where blocks belong gets a paragraph, a picture in the middle of a paragraph parts it in two, and of
 * an unknown kind of block its content stays.
 */
function toBlocks(content: readonly RawNode[], holder?: { type: TextBlockType; attrs: Attributes }) {
  const blocks: RichTextBlock[] = [];
  let line: RichTextBlock | undefined;
  for (const node of content) {
    const isInLine = holder || node.type === 'text' || node.type === 'hardBreak';
    const runs = isInLine ? toRuns(node) : undefined;
    if (runs) {
      if (!line) {
        line = { type: 'paragraph', attrs: {}, ...holder, runs: [], blocks: [] };
        blocks.push(line);
      }
      line.runs.push(...runs);
    } else {
      line = undefined;
      blocks.push(...toBlock(node));
    }
  }
  return blocks;
}

function toBlock({ type, attrs, content }: RawNode): RichTextBlock[] {
  if (isOneOf(textBlocks, type)) {
    const parts = toBlocks(content, { type, attrs });
    return parts.length > 0 ? parts : [{ type, attrs, runs: [], blocks: [] }];
  }
  if (isOneOf(containers, type)) return [{ type, attrs, runs: [], blocks: toBlocks(content) }];
  if (isOneOf(leaves, type)) {
    // Pictures and frames load by themselves: nothing but web pages may get in that way.
    const isSafe = type === 'horizontalRule' || RichTextLinkMark.isWebAddress(attrs.src);
    return isSafe ? [{ type, attrs, runs: [], blocks: [] }] : [];
  }
  return toBlocks(content);
}

/** A document comes as such or as its JSON text. A text that is none gives nothing. */
function toJSON(blocks: unknown): unknown {
  if (typeof blocks !== 'string') return blocks;
  try {
    return JSON.parse(blocks);
  } catch {
    return undefined;
  }
}

/** What can be drawn of a document, whatever it holds. */
function read(document: unknown): RichTextBlock[] {
  return isRecord(document) ? toBlocks(readNode(document).content) : [];
}

const isEmptyLine = ({ type, attrs, runs }: RichTextBlock) =>
  type === 'paragraph' && runs.length === 0 && (attrs.textAlign ?? 'left') === 'left';

/** Without the empty lines above and below the content. */
function trim(blocks: readonly RichTextBlock[]): RichTextBlock[] {
  const first = blocks.findIndex((block) => !isEmptyLine(block));
  const last = blocks.findLastIndex((block) => !isEmptyLine(block));
  return first < 0 ? [] : blocks.slice(first, last + 1);
}

/** Every block begins a line, also one that only holds others. */
const toText = (blocks: readonly RichTextBlock[]): string =>
  blocks.map((block) => `\n${block.runs.map(({ text }) => text).join('')}${toText(block.blocks)}`).join('');

/** Cuts a longer text at a blank, so that it has at most `length` characters. */
function excerpt(text: string, length: number): string {
  const characters = [...text];
  if (characters.length <= length) return text;
  const kept = characters.slice(0, length).join('');
  const end = kept.lastIndexOf(' ');
  return `${end > 0 ? kept.slice(0, end) : characters.slice(0, length - 1).join('')}…`;
}

export const RichTextDocument = { toJSON, read, trim, toText, excerpt };
