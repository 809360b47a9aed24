/*
 * Lays out three given figures side by side, each as a small caption above its value. It adds
 * nothing up: the totals arrive as props, and the hours alone are formatted here, to one decimal,
 * so 450 shows as 450.0.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber, t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * `accessible` joins the caption and the value into one element, so a screen reader speaks them
 * together.
 */
function Figure({ label, value }: { label: string; value: string | number }) {
  return (
    <View accessible style={styles.figure}>
      <Nork__UI_Text.Footnote color="secondaryLabel">{label}</Nork__UI_Text.Footnote>
      <Nork__UI_Text.Headline>{value}</Nork__UI_Text.Headline>
    </View>
  );
}

type Props = { shiftsCount: number; employeesCount: number; totalHours: number };

/** The three figures above a list of shifts. */
export function Nork__ShiftsDateDetailsScreen_StatictisInfo({
  shiftsCount,
  employeesCount,
  totalHours,
}: Props) {
  return (
    <GridLayout.Row height={80} style={styles.row}>
      <Figure label={t('shift_plural')} value={shiftsCount} />
      <Figure label={t('shifts_date_details_screen.employees')} value={employeesCount} />
      <Figure label={t('shifts_date_details_screen.total_hours')} value={formatNumber(totalHours, 1)} />
    </GridLayout.Row>
  );
}

/**
 * `flex: 1` shares the row equally among the figures, whatever the length of their captions.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: GridMetrics.gutterSize },
  figure: { flex: 1, gap: Spacing.s1 },
});
