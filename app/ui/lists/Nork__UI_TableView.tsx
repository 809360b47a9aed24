/*
 * Builds settings-style tables: sections with an optional header and footer, holding rows with
 * separators between them. A row puts an optional image, a title block, a value and an accessory
 * side by side, and becomes a touchable only when it has a press handler. The title block picks
 * its layout and default height from the shape of `content`. Navigation rows are ordinary rows
 * with a fixed chevron.
 */
import { Children, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { Nork__UI_TouchableContainer, type PressHandler } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

const { Headline, Body, Caption1, Footnote } = Nork__UI_Text;

type RowSize = 'S' | 'M' | 'L' | 'XL';

/** What a row shows beside its title. */
type RowContent = 'labelOnly' | { labelValue: string } | { subTitle: string } | { custom: ReactElement };

/**
 * Exact heights for rows on one line, and minimum heights for rows that wrap.
 */
const heights: Record<RowSize, number> = { S: 48, M: 64, L: 72, XL: 92 };

/**
 * The string is tested first because `in` throws on a string. So `{ subTitle }` gives 'M' and a
 * height of 64, `{ labelValue }` gives 'L' and 72, and a custom element gives 'XL' and 92.
 */
function defaultSize(content: RowContent): RowSize {
  if (content === 'labelOnly') return 'S';
  if ('labelValue' in content) return 'L';
  return 'subTitle' in content ? 'M' : 'XL';
}

type ContentProps = {
  title: string;
  content: RowContent;
  /**
   * Overrides the size derived from `content`.
   */
  size?: RowSize;
  titleType?: 'body' | 'headline';
  contentColor?: ThemeColor;
  /** Long texts take more lines, and the row grows with them. */
  wraps?: boolean;
};

function Content({ title, content, size, titleType = 'body', contentColor, wraps }: ContentProps) {
  const Title = titleType === 'headline' ? Headline : Body;
  const titleText = (
    <Title color={contentColor} numberOfLines={wraps ? undefined : 1} style={styles.shrinking}>
      {title}
    </Title>
  );
  const height = heights[size ?? defaultSize(content)];
  // The vertical padding of 10 counts towards this height, so a fixed row of size 'S' leaves 48 -
  // 20 = 28 for its text.
  const block = [styles.content, wraps ? { minHeight: height } : { height }];

  // The shapes are ruled out one after another, the string first for the sake of `in`. What
  // reaches the last return can only be the subtitle form.
  if (content === 'labelOnly') return <View style={[block, styles.inRow]}>{titleText}</View>;
  if ('custom' in content) {
    return (
      <View style={[block, styles.inRow]}>
        {titleText}
        {content.custom}
      </View>
    );
  }
  // The label value keeps to one line even when `wraps` is set. Both texts may shrink, so neither
  // pushes the other out of the row.
  if ('labelValue' in content) {
    return (
      <View style={[block, styles.inRow, NorkStyles.spread]}>
        {titleText}
        <Headline color={contentColor} numberOfLines={1} style={[styles.shrinking, styles.apart]}>
          {content.labelValue}
        </Headline>
      </View>
    );
  }
  // The two-line limit looks at the `size` that was passed, not at the derived one: a subtitle
  // gets its second line only when the caller asks for 'XL' or sets `wraps`.
  return (
    <View style={[block, styles.inColumn]}>
      {titleText}
      <Caption1
        color={contentColor ?? 'secondaryLabel'}
        numberOfLines={wraps ? undefined : size === 'XL' ? 2 : 1}
        style={{ marginTop: Spacing.s1 }}
      >
        {content.subTitle}
      </Caption1>
    </View>
  );
}

type RowProps<Value> = ContentProps & {
  /** Drawn before the title. */
  imageView?: ReactNode;
  /**
   * Left out only when null or undefined; a 0 or a `false` is still drawn.
   */
  value?: Value;
  /**
   * Replaces the default text together with its styling, including the limit of 65% of the width.
   */
  renderValue?: (value: Value) => ReactNode;
  accessoryView?: ReactNode;
  /** Makes the whole row pressable. */
  onPress?: PressHandler;
};

/**
 * Accepts any value and turns it into text with `String`, so 0 appears as "0". An object without a
 * useful string form needs its own `renderValue`.
 */
function renderText(value: unknown) {
  return (
    <View style={styles.value}>
      <Body color="secondaryLabel" style={styles.valueText}>
        {String(value)}
      </Body>
    </View>
  );
}

function Row<Value = string>({
  imageView,
  value,
  renderValue = renderText,
  accessoryView,
  onPress,
  ...content
}: RowProps<Value>) {
  // The main part takes all the width that the accessory leaves, which keeps the accessory at the
  // right edge at its own size.
  const row = (
    <GridLayout.Row style={styles.row}>
      <View style={styles.main}>
        <View style={styles.leading}>
          {imageView}
          <Content {...content} />
        </View>
        {value !== undefined && value !== null && renderValue(value)}
      </View>
      {accessoryView && <View style={styles.accessory}>{accessoryView}</View>}
    </GridLayout.Row>
  );
  if (!onPress) return row;
  return (
    <Nork__UI_TouchableContainer touchableType="highlight" onPress={onPress}>
      {row}
    </Nork__UI_TouchableContainer>
  );
}

type AccessoryProps = { accessoryType: 'None' | 'Info' | 'DisclosureIndicator' };

function Accessory({ accessoryType }: AccessoryProps) {
  if (accessoryType !== 'DisclosureIndicator') return null;
  return <Nork__UI_Icon.RightChevron width={8} height={14} fill="separator" stroke="none" />;
}

/**
 * One element serves all navigation rows, which works because React elements are immutable and
 * this one depends on nothing in the row.
 */
const disclosureIndicator = <Accessory accessoryType="DisclosureIndicator" />;

/**
 * The accessory is left out of the props and set after the spread, so the chevron stays.
 */
function NavigationRow<Value = string>(props: Omit<RowProps<Value>, 'accessoryView'>) {
  return <Row {...props} accessoryView={disclosureIndicator} />;
}

type SectionProps = {
  style?: StyleProp<ViewStyle>;
  /** Of the view that holds the rows. */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Compared with undefined, so an empty string still takes up the header's space.
   */
  headerText?: string;
  footerText?: string;
  /**
   * Reaches only the separators between rows, and falls back to the line's own default when
   * undefined. The lines at the top and bottom run the full width.
   */
  separatorMarginLeft?: number;
  /**
   * A fragment counts as one child, so rows inside it get no separators between them.
   */
  children?: ReactNode;
  showHeaderSeparator?: boolean;
  showFooterSeparator?: boolean;
  /**
   * When off, the children are rendered as they are, without being turned into an array.
   */
  showItemSeparator?: boolean;
};

function Section({
  style,
  containerStyle,
  headerText,
  footerText,
  separatorMarginLeft,
  children,
  showHeaderSeparator = true,
  showFooterSeparator = true,
  showItemSeparator = true,
}: SectionProps) {
  const { secondarySystemGroupedBackground } = Theme.useColors();
  // `toArray` drops the empty children, so that no separator stands alone.
  const rows = showItemSeparator
    ? SharedUtils.ArrayEx.intersperseBy<ReactNode>(Children.toArray(children), (position) => (
        <Nork__UI_SeparatorLine key={`sep${position}`} marginLeft={separatorMarginLeft} />
      ))
    : children;
  return (
    <View style={style}>
      {headerText !== undefined && (
        <Footnote color="secondaryLabel" style={styles.header}>
          {headerText}
        </Footnote>
      )}
      {showHeaderSeparator && <Nork__UI_SeparatorLine marginLeft={0} />}
      <View style={[{ backgroundColor: secondarySystemGroupedBackground }, containerStyle]}>{rows}</View>
      {showFooterSeparator && <Nork__UI_SeparatorLine marginLeft={0} />}
      {footerText !== undefined && (
        <Caption1 color="secondaryLabel" style={styles.footer}>
          {footerText}
        </Caption1>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'space-between' },
  main: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
  leading: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1, paddingVertical: 10 },
  inRow: { flexDirection: 'row', alignItems: 'center' },
  inColumn: { alignItems: 'flex-start', justifyContent: 'center' },
  shrinking: { flexShrink: 1 },
  apart: { marginLeft: Spacing.s2 },
  // Leaves a part of the row to the title, however long the value is.
  value: { alignSelf: 'center', marginLeft: Spacing.s3, maxWidth: '65%', paddingVertical: 10 },
  valueText: { textAlign: 'right' },
  accessory: { paddingLeft: 10 },
  header: {
    textTransform: 'uppercase',
    marginTop: 16,
    marginBottom: 8,
    marginLeft: GridMetrics.marginSize,
  },
  footer: { marginLeft: GridMetrics.marginSize, marginVertical: 8 },
});

export const Nork__UI_TableView = { Row, NavigationRow, Section, Accessory, disclosureIndicator };
