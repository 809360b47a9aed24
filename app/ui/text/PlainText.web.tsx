import { StyleSheet, Text, type TextStyle } from 'react-native';
import type { PlainTextProps } from '#/ui/text/PlainText';
import { toDomStyle } from '#/ui/theme/toDomStyle.web';

/** A bare element, unless its lines have to be cut. */
export function PlainText({ style, numberOfLines, ...props }: PlainTextProps) {
  if (numberOfLines) return <Text {...props} numberOfLines={numberOfLines} style={style} />;
  return <span {...props} {...toDomStyle(styles.text, style)} />;
}

const styles = StyleSheet.create({
  text: { whiteSpace: 'pre-wrap', overflowWrap: 'break-word', boxSizing: 'border-box' } as TextStyle,
});
