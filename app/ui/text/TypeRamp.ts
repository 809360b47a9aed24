/*
 * Defines the font sizes and line heights of the application's text, each as a complete style, and
 * two weights to lay over them.
 */
import type { TextStyle } from 'react-native';
import { systemFont } from '#/ui/text/systemFont';

/**
 * The weight is spelled out, so a text nested in a bold one doesn't inherit its weight. `headline`
 * replaces it after the spread.
 */
const step = (fontSize: number, lineHeight: number): TextStyle => ({
  ...systemFont,
  fontSize,
  lineHeight,
  fontWeight: 'normal',
});

/** The human-interface type ramp, from the largest style down. */
export const TypeRamp = {
  largeTitle: step(34, 41),
  title1: step(28, 34),
  title2: step(22, 28),
  title3: step(20, 25),
  headline: { ...step(17, 22), fontWeight: '600' },
  body: step(17, 22),
  callout: step(16, 21),
  subhead: step(15, 20),
  footnote: step(13, 18),
  caption1: step(12, 16),
  caption2: step(11, 13),
  bold: { fontWeight: 'bold' },
  semibold: { fontWeight: '600' },
} satisfies Record<string, TextStyle>;
