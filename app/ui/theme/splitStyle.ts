import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const placement =
  /^(margin|flex$|flex[GSB]|alignSelf|position|top|bottom|left|right|start|end|inset|width|height|min|max|zIndex|opacity)/;

/** What places a box among its neighbours, and what it looks like inside. */
export function splitStyle(style: StyleProp<ViewStyle>): { outer: ViewStyle; inner: ViewStyle } {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    outer: Object.fromEntries(entries.filter(([name]) => placement.test(name))),
    inner: Object.fromEntries(entries.filter(([name]) => !placement.test(name))),
  };
}
