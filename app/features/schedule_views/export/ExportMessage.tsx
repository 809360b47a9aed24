import { StyleSheet, View } from 'react-native';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

/** The page that takes an export form's place: the file is on its way by e-mail. */
export function ExportMessage({ text }: { text: string }) {
  return (
    <View style={styles.page}>
      <Nork__UI_Text.Body>{text}</Nork__UI_Text.Body>
      <View style={styles.cup}>
        <Nork__UI_Icon.Coffee width={40} height={40} fill="none" stroke="indigo" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: Spacing.s4, paddingTop: Spacing.s4, paddingHorizontal: GridMetrics.marginSize },
  cup: { alignSelf: 'flex-end' },
});
