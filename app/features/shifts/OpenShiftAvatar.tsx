/*
 * Draws a question mark in an indigo ring, with both sizes set by the caller.
 */
import { View } from 'react-native';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

type Props = { size: number; markSize?: number; borderWidth?: number };

/** Stands in place of the avatar when a shift has no assignee. */
export function OpenShiftAvatar({ size, markSize = 8, borderWidth = 1 }: Props) {
  const borderColor = Theme.useColor('indigo');
  // Half the size as radius turns the square into a circle, 9 for a size of 18; the border lies
  // within that size.
  return (
    <View
      style={[
        NorkStyles.center,
        { width: size, height: size, borderRadius: size / 2, borderWidth, borderColor },
      ]}
    >
      <Nork__UI_Icon.QuestionMarkIcon width={markSize} height={markSize} fill="indigo" stroke="none" />
    </View>
  );
}
