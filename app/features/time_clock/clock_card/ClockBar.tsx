/*
 * Lays out the foot of a clock card from parts that its callers hand over: texts, colours,
 * handlers and finished timer elements. It knows nothing of time cards or punches, and leaves out
 * the band, the total or the stop button where none is given. Since the timers come as elements
 * with their own hooks, a tick doesn't have to render this layout again.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * The colours go straight into backgroundColor, so a name such as 'secondaryLabel', which the text
 * components take, won't do.
 */
type Props = {
  /** Colours are values here. */
  band?: { timer: ReactNode; color: string };
  total?: ReactNode;
  button: { text: string; color: string; onPress: () => void };
  /**
   * Where it is missing, the main button takes the whole row.
   */
  stop?: { color: string; onPress: () => void };
};

/** The layout of both bars: a band with the timer, the total, and the buttons. */
export function ClockBar({ band, total, button, stop }: Props) {
  const { secondarySystemGroupedBackground: backgroundColor, separator: borderTopColor } = Theme.useColors();
  // The inset keeps the buttons clear of the system's bar at the foot; the spacing remains where
  // the inset is 0.
  const paddingBottom = useSafeAreaInsets().bottom + Spacing.s3;
  return (
    <View style={[styles.bar, { backgroundColor, borderTopColor, paddingBottom }]}>
      {band && <View style={[styles.band, { backgroundColor: band.color }]}>{band.timer}</View>}
      {total && (
        <View style={styles.row}>
          <Nork__UI_Text.SubHead color="secondaryLabel" style={NorkStyles.flex}>
            {t('shift_details_screen.total_on_shift')}
          </Nork__UI_Text.SubHead>
          {total}
        </View>
      )}
      <View style={styles.row}>
        <Nork__UI_Button.RectButton
          onPress={button.onPress}
          containerStyle={styles.main}
          style={[styles.button, { backgroundColor: button.color }]}
        >
          <Nork__UI_Text.Headline color="white">{button.text}</Nork__UI_Text.Headline>
        </Nork__UI_Button.RectButton>
        {stop && (
          <Nork__UI_Button.RectButton
            accessibilityLabel={t('finish')}
            onPress={stop.onPress}
            containerStyle={styles.stop}
            style={[styles.button, { backgroundColor: stop.color }]}
          >
            <Nork__UI_Icon.StopIcon width={28} height={28} fill="red" stroke="none" />
          </Nork__UI_Button.RectButton>
        )}
      </View>
    </View>
  );
}

/**
 * The main button takes what the stop button leaves. That one is 56 wide and 56 high, so a square,
 * and shows only an icon, which is why it has an accessibility label.
 */
const styles = StyleSheet.create({
  bar: { borderTopWidth: StyleSheet.hairlineWidth },
  band: { height: 32, ...NorkStyles.center },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s2,
    paddingTop: Spacing.s3,
    paddingHorizontal: GridMetrics.marginSize,
  },
  main: { flex: 1, borderRadius: 8 },
  stop: { width: 56, borderRadius: 8 },
  button: { height: 56 },
});
