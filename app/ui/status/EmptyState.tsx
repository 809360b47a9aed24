/*
 * Lays out a centred column of picture, headline and body, then an optional button with its note,
 * then whatever the caller adds. It keeps no state: the texts and the press handler come from the
 * props, and the tint behind the button from the theme. A caller can pass a condition straight to
 * `button`, since `false` and `undefined` both leave out the whole block, its margin included.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

const { Body, Footnote, Headline, Title2 } = Nork__UI_Text;

type Props = {
  picture: ReactNode;
  headline: string;
  body: string;
  /**
   * Left out, it reaches Title2 as undefined and the default is decided there, while the body
   * falls back to secondaryLabel here.
   */
  headlineColor?: ThemeColor;
  bodyColor?: ThemeColor;
  /** `note` stands above the button. */
  button?: { text: string; note?: string; onPress: () => void } | false;
  /** Below all the rest. */
  children?: ReactNode;
};

/** In place of a list that has nothing: what will stand here, and how to begin. */
export function EmptyState({
  picture,
  headline,
  body,
  headlineColor,
  bodyColor = 'secondaryLabel',
  button,
  children,
}: Props) {
  // A tenth of the same indigo that the button's text has in full.
  const backgroundColor = ColorTools.withAlpha(Theme.useColors().indigo, 0.1);
  return (
    <View style={styles.container}>
      {picture}
      <Title2 color={headlineColor} style={[styles.text, styles.headline]}>
        {headline}
      </Title2>
      <Body color={bodyColor} style={styles.text}>
        {body}
      </Body>
      {button && (
        <View style={styles.action}>
          {!!button.note && (
            <Footnote color="secondaryLabel" style={styles.text}>
              {button.note}
            </Footnote>
          )}
          <Nork__UI_Button.RectButton
            containerStyle={styles.pill}
            style={[styles.button, { backgroundColor }]}
            onPress={button.onPress}
          >
            <Headline color="indigo" style={styles.text}>
              {button.text}
            </Headline>
          </Nork__UI_Button.RectButton>
        </View>
      )}
      {children}
    </View>
  );
}

/**
 * The container's gap parts its children by s3 already. The top margins of headline and action add
 * to it, so each of these stands twice s3 below what comes before.
 */
const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    gap: Spacing.s3,
    paddingHorizontal: 40,
    paddingTop: 50,
    paddingBottom: Spacing.s4,
  },
  text: { textAlign: 'center' },
  headline: { marginTop: Spacing.s3 },
  action: { alignItems: 'center', gap: Spacing.s3, marginTop: Spacing.s3 },
  pill: { borderRadius: 28 },
  button: { height: 56, minWidth: 224, paddingHorizontal: Spacing.s6 },
});
