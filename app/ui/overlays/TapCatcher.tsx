import { Text } from 'react-native';

export type TapCatcherProps = { x: number; y: number; reach: number; until: number };

/**
 * Lies over a place so that a tap there presses nothing. It is a text because Android hands a touch that a text doesn't
 * want to what lies below: a list scrolls under it, as it would not under a view.
 */
export function TapCatcher({ x, y, reach }: TapCatcherProps) {
  const size = { width: 2 * reach, height: 2 * reach };
  return (
    <Text
      importantForAccessibility="no"
      style={{ position: 'absolute', left: x - reach, top: y - reach, ...size }}
    />
  );
}
