import { StyleSheet, Text, type TextStyle } from 'react-native';
import type { PlainTextProps } from '#/ui/text/PlainText';
import { toDomStyle } from '#/ui/theme/toDomStyle.web';

/** A bare element, unless it has to be cut after several lines. */
export function PlainText({ style, numberOfLines, ...props }: PlainTextProps) {
  if (numberOfLines && numberOfLines > 1)
    return <Text {...props} numberOfLines={numberOfLines} style={style} />;
  return <span {...props} {...toDomStyle(numberOfLines ? styles.line : styles.text, style)} />;
}

const text = {
  whiteSpace: 'pre-wrap',
  overflowWrap: 'break-word',
  boxSizing: 'border-box',
  // Arabic and Hebrew run from the right.
  unicodeBidi: 'plaintext',
};

const styles = StyleSheet.create({
  text: text as TextStyle,
  line: {
    ...text,
    whiteSpace: 'pre',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    maxWidth: '100%',
    minWidth: 0,
  } as TextStyle,
});
