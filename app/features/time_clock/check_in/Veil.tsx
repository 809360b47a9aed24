/*
 * Lays a nearly opaque layer with a spinner and a text over the check-in. The parent owns isShown
 * and isOverdue; once the wait is overdue, a notice with a way on joins the spinner. Going back
 * and continuing from the notice both call onLeave, so the person can leave by going back even
 * before the notice appears.
 */
import { StyleSheet, View } from 'react-native';
import { KeptNotice } from '#/features/time_clock/KeptNotice';
import { ModalLayer } from '#/ui/overlays/ModalLayer';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = { isShown: boolean; text: string; isOverdue: boolean; onLeave: () => void };

/** Covers the check-in while its punch is on the way. */
export function Veil({ isShown, text, isOverdue, onLeave }: Props) {
  // Taken from the theme at each render, so the veil follows dark mode.
  const backgroundColor = ColorTools.withAlpha(Theme.useColor('systemBackground'), 0.9);
  return (
    <ModalLayer isShown={isShown} animation="fade" onBack={onLeave}>
      <View style={[styles.veil, { backgroundColor }]}>
        <Nork__UI_LoadingSpinner size="large" />
        <Nork__UI_Text.Headline color="indigo" style={[NorkStyles.textBold, NorkStyles.textUppercase]}>
          {text}
        </Nork__UI_Text.Headline>
        {isOverdue && <KeptNotice onContinue={onLeave} />}
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, ...NorkStyles.center, gap: Spacing.s4, padding: Spacing.s8 },
});
