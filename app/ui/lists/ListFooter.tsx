import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { useOnReconnect } from '#/ui/status/useOnReconnect';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/** An animation costs each frame, also far out of sight: it only turns while the page is on its way. */
function Loading({ isTurning = true }: { isTurning?: boolean }) {
  return <Nork__UI_LoadingSpinner loading={isTurning} containerStyle={styles.footer} />;
}

function Failed({ onRetry, message = t('load_more_failed') }: { onRetry: () => void; message?: string }) {
  useOnReconnect(onRetry);
  return (
    <View style={styles.footer}>
      <Nork__UI_Text.Footnote color="secondaryLabel" style={styles.message}>
        {message}
      </Nork__UI_Text.Footnote>
      <Nork__UI_Button.DoneButton buttonText={t('retry')} onPress={() => onRetry()} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    ...NorkStyles.center,
    flexDirection: 'row',
    gap: Spacing.s4,
    // The same for both, so that the retry is in sight where the spinner was.
    height: 64,
    paddingHorizontal: GridMetrics.marginSize,
  },
  message: { flexShrink: 1 },
});

/** Below the last row while the list is not complete: the next page is loading, or it failed. */
export const ListFooter = { Loading, Failed };
