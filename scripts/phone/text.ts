// Measures and breaks texts as Android does: React Native's TextLayoutManager.kt, and the paragraph breaker behind it.
import { readdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import type { ViewNode } from './native/screen';

/** The system's font is Roboto in all its weights. */
const fonts = dirname(require.resolve('@expo-google-fonts/roboto/package.json'));
for (const folder of readdirSync(fonts).filter((name) => /^\d00\w+$/.test(name))) {
  const isItalic = folder.endsWith('_Italic');
  const family = `Roboto${folder.slice(0, 3)}${isItalic ? 'italic' : ''}`;
  GlobalFonts.registerFromPath(join(fonts, folder, `Roboto_${folder}.ttf`), family);
}

export interface TextStyle {
  fontSize?: number;
  fontWeight?: string | number;
  fontStyle?: string;
  fontFamily?: string;
  lineHeight?: number;
  letterSpacing?: number;
  textTransform?: string;
  textDecorationLine?: string;
  textAlign?: string;
  color?: unknown;
  backgroundColor?: unknown;
}
const inherited = [
  'fontSize',
  'fontWeight',
  'fontStyle',
  'fontFamily',
  'lineHeight',
  'letterSpacing',
  'textTransform',
  'textDecorationLine',
  'textAlign',
  'color',
  'backgroundColor',
] as const;

interface Run {
  text: string;
  style: TextStyle;
}
export interface Piece extends Run {
  x: number;
  width: number;
}
export interface Line {
  pieces: Piece[];
  width: number;
  height: number;
  /** From the line's top to the letters' foot. */
  baseline: number;
}
export interface TextLayout {
  lines: Line[];
  width: number;
  height: number;
  /** Not all of it is shown. */
  isCut: boolean;
  /** A word was too long for a line. */
  splitWord?: string;
}

export function fontOf({ fontSize = 14, fontWeight = 400, fontStyle, fontFamily }: TextStyle): string {
  const weight = fontWeight === 'bold' ? 700 : Number(fontWeight) || 400;
  const family =
    fontFamily === 'monospace'
      ? 'DejaVu Sans Mono, monospace'
      : `Roboto${weight}${fontStyle === 'italic' ? 'italic' : ''}`;
  return `${fontSize}px ${family}, DejaVu Sans`;
}

const canvas = createCanvas(1, 1).getContext('2d');
const widths = new Map<string, number>();
/** Measured large, since Android doesn't round the letters' widths either. */
function widthOf(text: string, style: TextStyle): number {
  const size = style.fontSize ?? 14;
  const font = fontOf({ ...style, fontSize: 100 });
  const key = `${font} ${text}`;
  let width = widths.get(key);
  if (width === undefined) {
    canvas.font = font;
    width = canvas.measureText(text).width / 100;
    widths.set(key, width);
  }
  return width * size + (style.letterSpacing ?? 0) * [...text].length;
}

const transforms: Record<string, (text: string) => string> = {
  uppercase: (text) => text.toUpperCase(),
  lowercase: (text) => text.toLowerCase(),
  capitalize: (text) => text.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase()),
};

/** The text of a view and of the texts within, each with what it inherits. */
export function runsOf({ name, props, children }: ViewNode, around: TextStyle = {}): Run[] {
  if (name === 'RCTRawText') {
    const transform = transforms[around.textTransform ?? ''];
    const text = String(props.text ?? '');
    return [{ text: transform ? transform(text) : text, style: around }];
  }
  const style = { ...around };
  for (const key of inherited) if (props[key] != null) Object.assign(style, { [key]: props[key] });
  return children.flatMap((child) => runsOf(child, style));
}

/** Roboto's measures, in parts of its size. The first and the last line have room for the tallest letters. */
const metrics = { ascent: 0.927734, descent: 0.244141, top: 1.05615, bottom: 0.270996 };

/** Where no style gives the lines' height, the font does. */
function measureLine(runs: Run[], isFirst: boolean, isLast: boolean, scale: number) {
  let [above, below] = [0, 0];
  for (const { style } of runs) {
    const size = (style.fontSize ?? 14) * scale;
    let [ascent, descent] = [Math.round(metrics.ascent * size), Math.round(metrics.descent * size)];
    if (style.lineHeight) {
      const leading = Math.ceil(style.lineHeight * scale) - ascent - descent;
      ascent += Math.ceil(leading / 2);
      descent += Math.floor(leading / 2);
    } else {
      if (isFirst) ascent = Math.ceil(metrics.top * size);
      if (isLast) descent = Math.ceil(metrics.bottom * size);
    }
    [above, below] = [Math.max(above, ascent), Math.max(below, descent)];
  }
  return { height: (above + below) / scale, baseline: above / scale };
}

interface Word extends Run {
  width: number;
  /** Without the space at its end, which may hang over. */
  solid: number;
  /** The next one may go on another line. */
  mayBreak: boolean;
}

function wordsOf(runs: Run[]): Word[] {
  return runs.flatMap(({ text, style }) =>
    text
      .split(/(?<=[ \u200b\u2013\u2014]|\p{L}-)(?! )/u)
      .filter(Boolean)
      .map((word) => ({
        text: word,
        style,
        width: widthOf(word, style),
        solid: widthOf(word.trimEnd(), style),
        mayBreak: /[ \u200b\u2013\u2014-]$/.test(word),
      })),
  );
}

/** A word that no line can hold is broken wherever it must. */
function splitLongWords(words: Word[], room: number): Word[] {
  return words.flatMap((word) => {
    // Rounding may have taken a part of a pixel.
    if (word.solid <= room + 0.5) return word;
    const parts: Word[] = [];
    for (const letter of word.text) {
      const last = parts.at(-1);
      const width = widthOf((last?.text ?? '') + letter, word.style);
      if (last && (width <= room || letter === ' '))
        Object.assign(last, { text: last.text + letter, width, solid: width });
      else parts.push({ text: letter, style: word.style, width, solid: width, mayBreak: true });
    }
    parts.at(-1)!.mayBreak = word.mayBreak;
    return parts;
  });
}

/** Android spreads a paragraph over its lines so that they are alike, except the last; not as many on each as will fit. */
function breakParagraph(words: Word[], room: number, scale: number): Word[][] {
  const ends = words.flatMap((word, index) => (word.mayBreak || index === words.length - 1 ? index + 1 : []));
  const size = (words[0]?.style.fontSize ?? 14) * scale;
  const linePenalty = size * room * scale;
  const best = new Map([[0, { score: 0, from: 0 }]]);
  for (const end of ends) {
    let found = { score: Number.POSITIVE_INFINITY, from: 0 };
    let width = 0;
    for (let from = end - 1; from >= 0; from--) {
      width += from === end - 1 ? words[from]!.solid : words[from]!.width;
      const before = best.get(from);
      if (!before) continue;
      const rest = (room - width) * scale;
      // Half a pixel, as the room was rounded.
      const isOver = rest < -0.5 * scale;
      if (isOver && found.score < Number.POSITIVE_INFINITY) break;
      const unevenness = isOver ? 1e12 : end === words.length ? 0 : rest * rest;
      const score = before.score + unevenness + linePenalty;
      if (score < found.score) found = { score, from };
    }
    best.set(end, found);
  }
  const lines: Word[][] = [];
  for (let end = words.length; end > 0; end = best.get(end)!.from)
    lines.unshift(words.slice(best.get(end)!.from, end));
  return lines.length > 0 ? lines : [[]];
}

function cutToFit(words: Word[], room: number): Word[] {
  const shown: Word[] = [];
  let width = 0;
  for (const word of words) {
    for (const letter of word.text) {
      const more = widthOf(letter, word.style);
      if (width + more + widthOf('…', word.style) > room) {
        return [...shown, { ...word, text: '…', width: widthOf('…', word.style) }];
      }
      width += more;
      const last = shown.at(-1);
      if (last?.style === word.style)
        Object.assign(last, { text: last.text + letter, width: last.width + more });
      else shown.push({ ...word, text: letter, width: more });
    }
  }
  const last = words.at(-1)!;
  return [...shown, { ...last, text: '…', width: widthOf('…', last.style) }];
}

/** `room` is infinite where the text may be as wide as it likes. */
export function layOutText(runs: Run[], room: number, mostLines: number, scale: number): TextLayout {
  const paragraphs: Run[][] = [[]];
  for (const run of runs) {
    for (const [index, text] of run.text.split('\n').entries()) {
      if (index > 0) paragraphs.push([]);
      paragraphs.at(-1)!.push({ ...run, text });
    }
  }
  const wide = Math.floor(room * scale + 0.01) / scale;
  let splitWord: string | undefined;
  let natural = 0;
  const lastLines = new Set<Word[] | undefined>();
  const all = paragraphs.flatMap((paragraph) => {
    const words = wordsOf(paragraph);
    natural = Math.max(
      natural,
      words.reduce((sum, { width }) => sum + width, 0),
    );
    const parts = splitLongWords(words, wide);
    if (parts.length > words.length) splitWord ??= words.find(({ solid }) => solid > wide + 0.5)!.text.trim();
    const lines = (Number.isFinite(wide) ? breakParagraph(parts, wide, scale) : [parts]).map((line) =>
      line.length > 0 ? line : [{ ...paragraph[0]!, text: '', width: 0, solid: 0, mayBreak: false }],
    );
    lastLines.add(lines.at(-1));
    return lines;
  });
  const isCut = mostLines > 0 && all.length > mostLines;
  const shown = isCut ? all.slice(0, mostLines) : all;
  if (isCut) {
    const end = all.findIndex((line, index) => index >= mostLines - 1 && lastLines.has(line));
    shown[mostLines - 1] = cutToFit(all.slice(mostLines - 1, end + 1).flat(), wide);
  }
  const lines = shown.map((line, index) => {
    let x = 0;
    const pieces = line.map(({ text, style, width }) => {
      x += width;
      return { text, style, width, x: x - width };
    });
    const hanging = line.at(-1) ? line.at(-1)!.width - Math.min(line.at(-1)!.width, line.at(-1)!.solid) : 0;
    return {
      pieces,
      width: x - hanging,
      ...measureLine(line, index === 0, index === shown.length - 1, scale),
    };
  });
  return {
    lines,
    // A text that had to be broken takes all the room that there was, however short its lines.
    width: Math.min(Math.ceil(natural * scale) / scale, wide),
    height: lines.reduce((sum, { height }) => sum + height, 0),
    isCut,
    splitWord,
  };
}
