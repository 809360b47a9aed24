import { StyleSheet } from 'react-native';
import type { PlainViewProps } from '#/ui/theme/PlainView';
import { toDomStyle } from '#/ui/theme/toDomStyle.web';

/** A bare element. A `View` is positioned, which makes each one a layer to paint and to test the pointer against. */
export function PlainView({ style, ...props }: PlainViewProps) {
  return <div {...props} {...toDomStyle(styles.view, style)} />;
}

const styles = StyleSheet.create({
  view: {
    display: 'flex',
    flexDirection: 'column',
    flexShrink: 0,
    minWidth: 0,
    minHeight: 0,
    boxSizing: 'border-box',
    borderWidth: 0,
    borderStyle: 'solid',
  },
});
