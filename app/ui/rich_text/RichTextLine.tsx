import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { RichTextColourClasses } from '#/ui/rich_text/RichTextColourClasses';
import type { RichTextMark, RichTextRun } from '#/ui/rich_text/RichTextDocument';
import { RichTextLinkMark } from '#/ui/rich_text/RichTextLinkMark';
import { InAppBrowserBinding } from '#/ui/text/InAppBrowserBinding';
import { LinkText } from '#/ui/text/LinkText';
import { Nork__UI_Text, type NorkTextProps } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

const monospace: TextStyle = { fontFamily: SharedUtils.PlatformEx.isIOS ? 'Menlo' : 'monospace' };

function toStyle(
  marks: readonly RichTextMark[],
  isLink: boolean,
  { link, darkText, systemBackground }: ThemePalette,
): TextStyle {
  const has = (type: string) => marks.some((mark) => mark.type === type);
  const lines = [(has('underline') || isLink) && 'underline', has('strike') && 'line-through'];
  const style = StyleSheet.flatten<TextStyle>([
    isLink && { color: link },
    has('bold') && { fontWeight: 'bold' },
    has('italic') && { fontStyle: 'italic' },
    has('code') && { ...monospace, backgroundColor: '#F2F2F7' },
    marks.flatMap(({ attrs }) => RichTextColourClasses.stylesOf(attrs.class)),
    lines.some(Boolean) && { textDecorationLine: lines.filter(Boolean).join(' ') as 'underline' },
  ]);
  // All grounds are light ones, also in the dark scheme.
  if (style.backgroundColor) return { color: darkText, ...style };
  return typeof style.color === 'string'
    ? { ...style, color: ColorTools.readableOn(style.color, systemBackground) }
    : style;
}

/** Where a link leads to, unless it may not be followed. Writers often leave out the beginning of a web address. */
function toAddress(marks: readonly RichTextMark[]): string | undefined {
  const href = marks.find(({ type }) => type === 'link')?.attrs.href;
  if (typeof href !== 'string' || !href.trim() || !RichTextLinkMark.isAllowedUri(href)) return undefined;
  return /^[\w-]+(\.[\w-]+)+([:/?#]|$)/.test(href.trim()) ? `https://${href.trim()}` : href.trim();
}

type Props = {
  runs: readonly RichTextRun[];
  style: StyleProp<TextStyle>;
  accessibilityRole?: NorkTextProps['accessibilityRole'];
  /** A line of program text, whose ground is its own. */
  isCode?: boolean;
};

/** A paragraph's text with its marks. */
function Line({ runs, style, accessibilityRole, isCode = false }: Props) {
  const palette = Theme.useColors();
  const openPage = InAppBrowserBinding.useOpenUrl();
  const open = (address: string) =>
    RichTextLinkMark.isWebAddress(address)
      ? openPage(address)
      : void InAppBrowserBinding.openOutside(address);

  return (
    <Nork__UI_Text.Body accessibilityRole={accessibilityRole} style={style}>
      {runs.length === 0 && emptyLine}
      {runs.map(({ text, marks }, index) => {
        if (isCode || marks.length === 0) return text;
        const address = toAddress(marks);
        const markStyle = toStyle(marks, !!address, palette);
        return address ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a document doesn't change while it is shown
          <LinkText key={index} address={address} open={() => open(address)} style={markStyle}>
            {text}
          </LinkText>
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: a document doesn't change while it is shown
          <Text key={index} allowFontScaling={false} style={markStyle}>
            {text}
          </Text>
        );
      })}
    </Nork__UI_Text.Body>
  );
}

/** Without any character it would have no height. */
const emptyLine = '\u200b';

export const RichTextLine = Object.assign(Line, { monospace });
