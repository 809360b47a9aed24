/*
 * Renders one centred orange label with the translated text for an unscheduled shift. It takes no
 * props and checks nothing, so the caller decides when it applies.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

export function UnscheduledIndicator() {
  return (
    <View style={styles.row}>
      <Nork__UI_Label.BaseLabel text={t('unscheduled_shift')} color={Theme.useColor('orange')} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', paddingTop: Spacing.s3 },
});
