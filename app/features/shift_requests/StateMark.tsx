/*
 * Maps the state of a request to a colour and draws it as a small round mark. `markColorOf` makes
 * the choice, and `StateMark` derives both the disc and its icon from that colour.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Theme } from '#/ui/theme/Theme';

type MarkColor = 'green' | 'indigo' | 'pink';

/**
 * A state without an entry, such as PENDING or CANCELED, gives undefined and therefore no mark.
 */
const colors: Partial<Record<string, MarkColor>> = {
  APPROVED: 'green',
  ACCEPTED: 'indigo',
  REFUSED: 'pink',
  REJECTED: 'pink',
};

export const markColorOf = (state: string) => colors[state];

/** A disc with a check mark or a cross. A request that nobody has answered has none. */
export function StateMark({ state, style }: { state: string; style?: StyleProp<ViewStyle> }) {
  const palette = Theme.useColors();
  const color = markColorOf(state);
  if (!color) return null;
  // Both refusals are pink, so the colour alone decides between cross and check mark.
  const Icon = color === 'pink' ? Nork__UI_Icon.XIcon : Nork__UI_Icon.Checkmark;
  return (
    <View
      style={[styles.disc, { backgroundColor: palette[color], borderColor: palette.systemBackground }, style]}
    >
      <Icon width={9} height={9} fill="systemBackground" stroke="none" />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
