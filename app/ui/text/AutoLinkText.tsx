import { Autolinker, type AutolinkerConfig, type Match } from 'autolinker';
import { type ComponentType, Fragment, type ReactNode, useMemo } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { crashReports } from '#/platform/crashReports';
import { InAppBrowserBinding } from '#/ui/text/InAppBrowserBinding';
import { LinkText } from '#/ui/text/LinkText';
import { PlainText } from '#/ui/text/PlainText';
import { systemFont } from '#/ui/text/systemFont';

const linkColor = '#0E7AFE';

type Detected = {
  url?: boolean;
  email?: boolean;
  phone?: boolean;
  hashtag?: boolean;
  mention?: boolean;
};

type AutoLinkProps = Detected & {
  text?: string;
  style?: StyleProp<TextStyle>;
  /** In place of opening the address. */
  onPress?: (url: string, match: Match) => void;
  onLongPress?: (url: string, match: Match) => void;
  linkStyle?: StyleProp<TextStyle>;
  linkProps?: TextProps;
  renderLink?: (text: string, match: Match, index: number) => ReactNode;
  renderText?: (text: string, index: number) => ReactNode;
  component?: ComponentType<TextProps>;
};

type Piece = { text: string; match?: Match };

/** The text in its order, cut into links and what lies between them. */
function cut(text: string, { url, email, phone, hashtag, mention }: Required<Detected>): Piece[] {
  // Most texts hold nothing that could be an address, and the parser takes its time to find that out.
  if (!phone && !hashtag && !mention && !/[.:@]\S/.test(text)) return [{ text }];
  const config: AutolinkerConfig = {
    urls: url,
    email,
    phone,
    hashtag: hashtag && 'instagram',
    mention: mention && 'instagram',
    stripPrefix: { scheme: true, www: false },
    stripTrailingSlash: true,
    decodePercentEncoding: false,
  };
  const pieces: Piece[] = [];
  let end = 0;
  for (const match of Autolinker.parse(text, config)) {
    // Anybody may have written it: no files of this device, and no parts of other applications.
    if (match.getType() === 'url' && !/^https?:/i.test(match.getAnchorHref())) continue;
    if (match.getOffset() > end) pieces.push({ text: text.slice(end, match.getOffset()) });
    pieces.push({ text: match.getAnchorText(), match });
    end = match.getOffset() + match.getMatchedText().length;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}

const withSystemFont = new WeakMap<object, StyleProp<TextStyle>>();

/** The same one for the same style, which is then resolved once for all rows of a list. */
function withFont(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  if (!style) return systemFont;
  if (!withSystemFont.has(style as object)) withSystemFont.set(style as object, [systemFont, style]);
  return withSystemFont.get(style as object);
}

/** A text whose web and e-mail addresses can be pressed. */
function AutoLink({
  text = '',
  style,
  url = true,
  email = true,
  phone = false,
  hashtag = false,
  mention = false,
  onPress,
  onLongPress,
  linkStyle = { color: linkColor },
  linkProps,
  renderLink,
  renderText = (plain) => plain,
  component,
}: AutoLinkProps) {
  const openUrl = InAppBrowserBinding.useOpenUrl();
  const pieces = useMemo(() => {
    try {
      return cut(text, { url, email, phone, hashtag, mention });
    } catch (error) {
      crashReports.report(error);
      return [{ text }];
    }
  }, [text, url, email, phone, hashtag, mention]);

  function open(address: string, match: Match) {
    if (onPress) onPress(address, match);
    else if (match.getType() === 'url') openUrl(address);
    else void InAppBrowserBinding.openOutside(address);
  }

  function drawLink(shown: string, match: Match) {
    const address = match.getAnchorHref();
    return (
      <LinkText
        {...linkProps}
        address={address}
        open={() => open(address, match)}
        onLongPress={onLongPress && (() => onLongPress(address, match))}
        style={linkStyle}
      >
        {shown}
      </LinkText>
    );
  }

  // Without a style it stands inside another text, and breaks and ends as that one does.
  if (style && !component && !pieces.some(({ match }) => match))
    return <PlainText style={withFont(style)}>{renderText(text, 0)}</PlainText>;
  const Container = component ?? Text;
  return (
    <Container allowFontScaling={false} style={withFont(style)}>
      {pieces.map(({ text: shown, match }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text have no other identity
        <Fragment key={index}>
          {match ? (renderLink?.(shown, match, index) ?? drawLink(shown, match)) : renderText(shown, index)}
        </Fragment>
      ))}
    </Container>
  );
}

export const AutoLinkText = { AutoLink };
