/*
 * Draws the blocks that RichTextDocument has read, by looking up a drawing for the type of each.
 * Text blocks end in a RichTextLine, while lists, items and quotes call RichTextBlocks again for
 * what they hold. On the way down the width shrinks by what marks and borders take, the text style
 * gathers what a quote adds, and the depth grows with each list.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import {
  type RichTextBlock,
  type RichTextBlockType,
  RichTextDocument,
} from '#/ui/rich_text/RichTextDocument';
import { RichTextFrame } from '#/ui/rich_text/RichTextFrame';
import { RichTextImage } from '#/ui/rich_text/RichTextImage';
import { RichTextLine } from '#/ui/rich_text/RichTextLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body } = Nork__UI_Text;
const { bigTitle, title1, title2, title3, headline, subhead, body } = Nork__UI_Text.Internal.Styles;

/**
 * In the order of the heading levels: level 1 is at index 0, level 6 at index 5.
 */
const headings = [bigTitle, title1, title2, title3, headline, subhead].map(
  (style): TextStyle => ({ ...style, fontWeight: 'bold' }),
);

/**
 * The text colour is fixed, as is the dark ground in the styles below, so program text looks the
 * same in both schemes.
 */
const code: TextStyle = { ...RichTextLine.monospace, fontSize: 14.5, lineHeight: 20, color: '#e5e7eb' };

type Props = {
  block: RichTextBlock;
  /**
   * The room left for this block in points, after the containers around it have taken their share.
   */
  width: number;
  /** What the text around it has. */
  textStyle?: TextStyle;
  /** How many lists it lies in. */
  depth: number;
};

/**
 * Typed as unknown so that any attribute can be looked up in it, while `satisfies` still checks
 * the entries themselves.
 */
const alignments: readonly unknown[] = [
  'left',
  'center',
  'right',
  'justify',
] satisfies TextStyle['textAlign'][];

/**
 * An alignment that is missing or unknown adds nothing, so the style before it stays.
 */
const alignment = ({ attrs: { textAlign } }: RichTextBlock): TextStyle =>
  alignments.includes(textAlign) ? { textAlign: textAlign as TextStyle['textAlign'] } : {};

/** Of a width or height: a number of points, "300", "300px", or a part of the room such as "50%". */
function toPoints(value: unknown, room: number): number | undefined {
  // With a room of 200, "50%" gives 100. The pattern must match the whole value, so "auto", "-5"
  // or a missing attribute gives undefined, and the caller falls back to its own size.
  const [, number, unit] = /^(\d+(?:\.\d+)?)(px|%|vw)?$/.exec(String(value)) ?? [];
  if (!number || Number(number) === 0) return undefined;
  return unit === '%' || unit === 'vw' ? (Number(number) / 100) * room : Number(number);
}

type ListProps = Props & { mark: (item: RichTextBlock, index: number) => ReactNode; markWidth?: number };

/**
 * Sets a column for the mark beside the content of each item. Lists within the item get the
 * narrower width and the next depth: at a width of 300 and the usual mark of 24, the content has
 * 276, and that of a bullet list inside it 252.
 */
function List({ block, width, textStyle, depth, mark, markWidth = 24 }: ListProps) {
  return block.blocks.map((item, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a document doesn't change while it is shown
    <View key={index} style={[NorkStyles.row, index > 0 && { marginTop: Spacing.s1 }]}>
      <View style={{ width: markWidth }}>{mark(item, index)}</View>
      <View style={NorkStyles.flex}>
        <RichTextBlocks
          blocks={item.blocks}
          width={width - markWidth}
          textStyle={textStyle}
          depth={depth + 1}
        />
      </View>
    </View>
  ));
}

/**
 * Shows the state but can't be ticked. The item's text is its label, as a screen reader would
 * otherwise meet a box without a name.
 */
function Checkbox({ isChecked, text }: { isChecked: boolean; text: string }) {
  const { indigo, gray2 } = Theme.useColors();
  return (
    <View
      accessible
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      aria-disabled
      accessibilityLabel={text}
      style={[
        styles.checkbox,
        isChecked ? { backgroundColor: indigo, borderColor: indigo } : { borderColor: gray2 },
      ]}
    >
      {isChecked && <Nork__UI_Icon.Checkmark width={10} height={10} fill="white" stroke="none" />}
    </View>
  );
}

/**
 * The depth is passed on unchanged, so a quote doesn't alter the bullets of the lists in it.
 */
const Content = ({ block, ...props }: Props) => <RichTextBlocks {...props} blocks={block.blocks} />;

/**
 * Chosen by depth and starting over: depth 0 has the first, depth 2 the third, depth 3 the first
 * again.
 */
const bullets = ['•', '◦', '▪'];

/** How each kind of block is drawn. */
const drawings: Record<RichTextBlockType, (props: Props) => ReactNode> = {
  paragraph: ({ block, textStyle }) => (
    <RichTextLine runs={block.runs} style={[body, textStyle, alignment(block)]} />
  ),
  // A level that is missing or out of range finds no entry and is drawn like level 1.
  heading: ({ block, textStyle }) => (
    <RichTextLine
      runs={block.runs}
      accessibilityRole="header"
      style={[headings[Number(block.attrs.level) - 1] ?? headings[0], textStyle, alignment(block)]}
    />
  ),
  // Takes no style from around it, so program text in a quote doesn't turn italic.
  codeBlock: ({ block }) => (
    <View style={styles.code}>
      <RichTextLine runs={block.runs} style={code} isCode />
    </View>
  ),
  // Border and padding take 23 points, so of 300 the content gets 277. Pictures and frames inside
  // are measured against that.
  blockquote: ({ width, textStyle, ...props }) => (
    <View style={styles.quote}>
      <Content
        {...props}
        width={width - quoteBorder - quotePadding}
        textStyle={{ ...textStyle, fontStyle: 'italic' }}
      />
    </View>
  ),
  bulletList: (props) => (
    <List
      {...props}
      mark={() => <Body style={styles.bullet}>{bullets[props.depth % bullets.length]}</Body>}
    />
  ),
  orderedList: (props) => {
    // A start that is missing, zero or no number counts as 1.
    const start = Number(props.block.attrs.start ?? 1) || 1;
    // The last number decides the width of the column for all items. Three items from 8 on end at
    // 10, which has two digits and makes the column 34 wide.
    const digits = String(start + props.block.blocks.length - 1).length;
    return (
      <List
        {...props}
        markWidth={14 + 10 * digits}
        mark={(_, index) => <Body style={styles.number}>{`${start + index}.`}</Body>}
      />
    );
  },
  taskList: (props) => (
    <List
      {...props}
      markWidth={28}
      mark={(item) => (
        <Checkbox
          isChecked={item.attrs.checked === true}
          text={RichTextDocument.toText(item.blocks).trim()}
        />
      )}
    />
  ),
  // Only where a list is missing around it.
  listItem: Content,
  taskItem: Content,
  horizontalRule: () => <Nork__UI_SeparatorLine marginLeft={0} />,
  // A height in per cent is also taken of the width. The address can be used as it is, since
  // reading drops pictures and frames whose src is no web address.
  image: ({ block: { attrs }, width }) => (
    <RichTextImage
      address={String(attrs.src)}
      description={typeof attrs.alt === 'string' ? attrs.alt : undefined}
      width={toPoints(attrs.width, width)}
      height={toPoints(attrs.height, width)}
      room={width}
    />
  ),
  video: ({ block: { attrs }, width }) => {
    // Never wider than the room. Without a given height the frame is 16:9, so a width of 300 makes
    // it 168.75 high.
    const shownWidth = Math.min(toPoints(attrs.width, width) ?? width, width);
    return (
      <RichTextFrame
        address={String(attrs.src)}
        width={shownWidth}
        height={toPoints(attrs.height, width) ?? (shownWidth * 9) / 16}
      />
    );
  },
};

/**
 * True for bulletList, orderedList and taskList, but not for listItem or taskItem.
 */
const isList = ({ type }: RichTextBlock) => type.endsWith('List');

/**
 * The order of the cases matters. A list stays close to what it follows unless that is a list too,
 * and this holds after a heading as well. A heading has the widest gap above it, and what follows
 * one stands closer than after other blocks.
 */
function distance(before: RichTextBlock | undefined, block: RichTextBlock): ViewStyle | undefined {
  if (!before) return undefined;
  if (isList(block)) return { marginTop: isList(before) ? Spacing.s4 : Spacing.s1 };
  if (block.type === 'heading') return { marginTop: Spacing.s6 };
  return { marginTop: before.type === 'heading' ? Spacing.s2 : Spacing.s4 };
}

/**
 * The depth may be left out at the top of a document, where it starts at 0.
 */
type BlocksProps = Omit<Props, 'block' | 'depth'> & { blocks: readonly RichTextBlock[]; depth?: number };

/** The blocks of a document, or of one of its parts, one below the other. */
export function RichTextBlocks({ blocks, depth = 0, ...props }: BlocksProps) {
  return blocks.map((block, index) => {
    const Drawing = drawings[block.type];
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a document doesn't change while it is shown
      <View key={index} style={distance(blocks[index - 1], block)}>
        <Drawing {...props} block={block} depth={depth} />
      </View>
    );
  });
}

/**
 * Used both in the quote's style and in the width left for its content, which must agree, or wide
 * content would not fit.
 */
const quoteBorder = 4;
const quotePadding = 19;

const styles = StyleSheet.create({
  bullet: { paddingLeft: Spacing.s1 },
  number: { paddingRight: Spacing.s2, textAlign: 'right' },
  checkbox: {
    width: 18,
    height: 18,
    marginTop: 2,
    borderRadius: 4,
    borderWidth: 1.5,
    ...NorkStyles.center,
  },
  code: { backgroundColor: '#1f2937', borderRadius: 4, padding: 12 },
  quote: { borderLeftWidth: quoteBorder, borderLeftColor: '#e5e7eb', paddingLeft: quotePadding },
});
