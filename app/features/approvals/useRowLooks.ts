/*
 * Turns the current palette into a style sheet for row texts and their ground. A map outside the
 * hook shares it, so that rows under the same palette get identical style objects.
 */
import { StyleSheet } from 'react-native';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

const { headline, body, footnote } = Nork__UI_Text.Internal.Styles;

const make = ({ label, secondaryLabel, systemBackground }: ThemePalette) =>
  StyleSheet.create({
    ground: { backgroundColor: systemBackground },
    title: { ...headline, color: label },
    time: { ...body, color: label },
    line: { ...footnote, color: label },
    filling: { ...footnote, color: label, flex: 1 },
    faint: { ...footnote, color: secondaryLabel },
  });

/**
 * Keyed by the palette object itself: another object, even with equal colours, gets its own sheet.
 */
const made = new Map<ThemePalette, ReturnType<typeof make>>();

/** The styles of a row's plain texts, made once for each theme. */
export function useRowLooks() {
  const palette = Theme.useColors();
  const looks = made.get(palette) ?? make(palette);
  made.set(palette, looks);
  return looks;
}
