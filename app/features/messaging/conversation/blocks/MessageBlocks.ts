/**
 * Turns untyped JSON into typed blocks that the screens can draw without further checks. `decode`
 * makes a list and hands each entry to `block`, which picks a decoder by the `type` field. The
 * decoders read their fields through `text`, `list` and `optional` and throw when a required one
 * does not fit; `block` catches that and gives a `NullBlock`. These tables map the server's names
 * to the app's, and the types are derived from them.
 */
const textStyles = {
  primary: 'Primary',
  secondary: 'Secondary',
  danger: 'Danger',
  warning: 'Warning',
  normal: 'Normal',
} as const;
const textSizes = { body: 'Body', footnote: 'Footnote', headline: 'Headline' } as const;

export type BlockText = {
  text: string;
  style?: (typeof textStyles)[keyof typeof textStyles];
  size?: (typeof textSizes)[keyof typeof textSizes];
};
export type BlockButton = BlockText & { value: string; actionId: string; confirmationMessage?: string };
export type BlockButtons = { elements: BlockButton[]; direction?: 'Row' | 'Column' };

export type MessageBlock =
  | ({ kind: 'TextBlock' } & BlockText)
  | ({ kind: 'ButtonBlock' } & BlockButton)
  | ({ kind: 'ButtonsBlock' } & BlockButtons)
  | { kind: 'CardBlock'; elements: MessageBlock[] }
  | { kind: 'ImageBlock'; uri: string }
  | { kind: 'ImagesBlock'; value: { uri: string }[] }
  /** Could not be decoded. It keeps its place and renders nothing. */
  | { kind: 'NullBlock' };

/**
 * Gives undefined for null, for a number such as 7 and for a missing key, so that the callers need
 * to check only the value.
 */
const field = (json: unknown, key: string): unknown => (json as Record<string, unknown> | null)?.[key];

/**
 * For required fields. The error ends in the `catch` of `block`, so its message is not shown
 * there.
 */
function text(json: unknown, key: string): string {
  const value = field(json, key);
  if (typeof value !== 'string') throw new Error(`"${key}" is no text`);
  return value;
}

/**
 * One item that throws makes the whole list fail, as with `decodeButton`. With `block` as the
 * decoder, bad items become `NullBlock` and the rest survive.
 */
function list<Item>(json: unknown, key: string, decodeItem: (item: unknown) => Item): Item[] {
  const value = field(json, key);
  if (!Array.isArray(value)) throw new Error(`"${key}" is no list`);
  return value.map((item) => decodeItem(item));
}

/**
 * A value that is no string counts as missing and is no error: a style of 3 gives undefined. An
 * unknown name does reach `read`, which picks the fallback.
 */
function optional<Value>(json: unknown, key: string, read: (value: string) => Value): Value | undefined {
  const value = field(json, key);
  return typeof value === 'string' ? read(value) : undefined;
}

/**
 * `Object.hasOwn` matters because a plain lookup of 'constructor' would find the inherited
 * function instead of the fallback.
 */
const among = <Value>(table: Record<string, Value>, name: string, otherwise: Value) =>
  Object.hasOwn(table, name) ? (table[name] as Value) : otherwise;

const textStyle = (name: string) => among(textStyles, name, 'Normal');
const textSize = (name: string) => among(textSizes, name, 'Body');
/**
 * Only the exact 'row' makes a row; 'ROW' gives `Column`.
 */
const direction = (name: string) => (name === 'row' ? 'Row' : 'Column');

// The decoders of the single kinds throw.
const decodeText = (json: unknown): BlockText => ({
  text: text(json, 'text'),
  style: optional(json, 'style', textStyle),
  size: optional(json, 'size', textSize),
});
/**
 * The item's own `type` is not looked at, so the elements of a 'buttons' block may carry any or
 * none.
 */
const decodeButton = (json: unknown): BlockButton => ({
  ...decodeText(json),
  value: text(json, 'value'),
  actionId: text(json, 'action_id'),
  confirmationMessage: optional(json, 'confirmation_message', String),
});
const decodeButtons = (json: unknown): BlockButtons => ({
  elements: list(json, 'elements', decodeButton),
  direction: optional(json, 'direction', direction),
});
const decodeImage = (json: unknown) => ({ uri: text(json, 'uri') });
const decodeImages = (json: unknown) => ({ value: list(json, 'value', decodeImage) });

/**
 * Cards lead back here for each element, so an error is caught at the innermost block and does not
 * take the card with it. An unknown type ends like a failed one.
 */
function block(json: unknown): MessageBlock {
  try {
    switch (field(json, 'type')) {
      case 'text':
        return { kind: 'TextBlock', ...decodeText(json) };
      case 'button':
        return { kind: 'ButtonBlock', ...decodeButton(json) };
      case 'buttons':
        return { kind: 'ButtonsBlock', ...decodeButtons(json) };
      case 'card':
        return { kind: 'CardBlock', elements: list(json, 'elements', block) };
      case 'image':
        return { kind: 'ImageBlock', ...decodeImage(json) };
      case 'images':
        return { kind: 'ImagesBlock', ...decodeImages(json) };
      default:
        return { kind: 'NullBlock' };
    }
  } catch {
    return { kind: 'NullBlock' };
  }
}

/** A message's `blocks` are one block or a list of them. */
function decode(json: unknown): MessageBlock[] | undefined {
  // An empty list stays an empty list, while null, strings and numbers give undefined. A list
  // within the list has no `type` and becomes a single `NullBlock`.
  if (Array.isArray(json)) return json.map(block);
  return typeof json === 'object' && json !== null ? [block(json)] : undefined;
}

/** Reads the texts, buttons and pictures that the server composes. `decode` and `block` never throw. */
export const MessageBlocks = {
  decode,
  block,
  TextBlock: { decode: decodeText, textStyle, textSize },
  ButtonBlock: { decode: decodeButton },
  ButtonsBlock: { decode: decodeButtons, direction },
  ImageBlock: { decode: decodeImage },
  ImagesBlock: { decode: decodeImages },
};
