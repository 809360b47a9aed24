/*
 * Fills the screen with the route's own name in readable form, so one component can serve many
 * routes.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { Nork__UI_Text } from '#/ui/Nork__UI_Text';
import { NorkStyles } from '#/ui/NorkStyles';

/** "SHIFT_DETAILS_SCREEN": "Shift details" */
const readable = (name: string): string =>
  SharedUtils.StringEx.capitalize(
    name
      .replace(/_(SCREEN|TAB|STACK)$/, '')
      .replaceAll('_', ' ')
      .toLowerCase(),
  );

/** Stands in for a screen that is not built yet. */
export function ScreenToCome() {
  // The suffix goes while underscores and capitals are still there to match: 'HOME_SCREEN' becomes
  // 'HOME', then 'Home'.
  return (
    <View style={[StyleSheet.absoluteFill, NorkStyles.center]}>
      <Nork__UI_Text.Title3 color="secondaryLabel">{readable(useRoute().name)}</Nork__UI_Text.Title3>
    </View>
  );
}
