/*
 * Draws a round tick mark: a filled indigo disc with a tick in it when checked, an outlined disc
 * in the background colour when not. It keeps no state, so `checked` alone decides the look. The
 * style builders are attached to the exported component, which lets other code draw the same
 * shapes.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = { checked: boolean; style?: StyleProp<ViewStyle>; size?: number };

const Styles = {
  checkmark: (width: number): ViewStyle => ({ width, alignSelf: 'center', marginLeft: Spacing.s2 }),
  circleMark: (borderColor: string, backgroundColor: string, borderRadius: number): ViewStyle => ({
    borderColor,
    backgroundColor,
    borderRadius,
    borderWidth: 2,
    borderStyle: 'solid',
    alignItems: 'center',
    justifyContent: 'center',
  }),
};

/** Only draws: the row around it is what is pressed, and what tells screen readers whether it is checked. */
function CircleCheckMark({ checked, style, size = 20 }: Props) {
  const { indigo, separator, systemBackground } = Theme.useColors();
  // `size` doubles as the corner radius. At 20 it exceeds half the width, so the square becomes a
  // full circle.
  const disc = checked
    ? Styles.circleMark(indigo, indigo, size)
    : Styles.circleMark(separator, systemBackground, size);
  // The caller's `style` reaches the outer box only: it can replace the left margin but not the
  // disc's colours.
  return (
    <View style={[Styles.checkmark(size), style]}>
      <View style={[disc, { width: size, height: size }]}>
        {checked && (
          <Nork__UI_Icon.Checkmark width={size / 2} height={size / 2} fill="systemBackground" stroke="none" />
        )}
      </View>
    </View>
  );
}

export const Nork__UI_CircleCheckMark = Object.assign(CircleCheckMark, { Styles });
