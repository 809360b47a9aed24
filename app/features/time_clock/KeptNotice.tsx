/*
 * Shows a centred message above a button that hands its press straight to `onContinue`; it keeps
 * no state, so the parent decides when it goes.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/** The way out for whoever waits for a server that doesn't answer. */
export function KeptNotice({ onContinue }: { onContinue: () => void }) {
  // The polite live region has Android's screen reader announce the text without interrupting what
  // it is saying.
  return (
    <View style={styles.notice}>
      <Nork__UI_Text.SubHead accessibilityLiveRegion="polite" style={NorkStyles.textCenter}>
        {t('timeclock.kept_on_phone')}
      </Nork__UI_Text.SubHead>
      <Nork__UI_Button.PrimaryButton text={t('continue')} onPress={onContinue} />
    </View>
  );
}

const styles = StyleSheet.create({ notice: { alignSelf: 'stretch', gap: Spacing.s4 } });
