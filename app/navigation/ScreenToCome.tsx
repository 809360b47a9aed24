import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_Text } from '#/ui/Nork__UI_Text';
import { NorkStyles } from '#/ui/NorkStyles';

/** "SHIFT_DETAILS_SCREEN": "Shift details" */
function readable(name: string): string {
  const words = name
    .replace(/_(SCREEN|TAB|STACK)$/, '')
    .replaceAll('_', ' ')
    .toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** Stands in for a screen that is not built yet. */
export function ScreenToCome() {
  return (
    <View style={[StyleSheet.absoluteFill, NorkStyles.center]}>
      <Nork__UI_Text.Title3 color="secondaryLabel">{readable(useRoute().name)}</Nork__UI_Text.Title3>
    </View>
  );
}
