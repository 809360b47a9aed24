/*
 * Holds the table of payroll providers that the first question offers, and draws the small tile
 * that stands for one of them. The table is the single source: the provider type comes from it,
 * and its codes are what the screen saves.
 */
import { StyleSheet, View } from 'react-native';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

/** Each with the initials and the colour of its mark. Only "Other" has its name translated. */
export const payrollProviders = [
  { code: 'XERO', name: 'Xero', initials: 'X', color: 'blue' },
  { code: 'MYOB', name: 'MYOB', initials: 'M', color: 'purple' },
  { code: 'FLARE', name: 'Flare', initials: 'F', color: 'orange' },
  { code: 'QUICKBOOKS', name: 'QuickBooks', initials: 'QB', color: 'green' },
  { code: 'KEYPAY', name: 'KeyPay', initials: 'KP', color: 'teal' },
  { code: 'NETSUITE', name: 'Netsuite', initials: 'N', color: 'indigo' },
  { code: 'GUSTO', name: 'Gusto', initials: 'G', color: 'pink' },
  { code: 'CLOUD_PAYROLL', name: 'Cloud Payroll', initials: 'CP', color: 'blue' },
  { code: 'EMPLOYMENT_HERO', name: 'Employment Hero', initials: 'EH', color: 'purple' },
  { code: 'WAGE_EASY', name: 'Wage Easy', initials: 'WE', color: 'green' },
  { code: 'PAYCOR', name: 'Paycor', initials: 'P', color: 'orange' },
  { code: 'RIPPLING', name: 'Rippling', initials: 'R', color: 'indigo' },
  { code: 'ADP_RUN', name: 'ADP Run', initials: 'AR', color: 'red' },
  { code: 'ADP_WORKFORCE_NOW', name: 'ADP Workforce Now', initials: 'AW', color: 'red' },
  { code: 'PAYCHEX', name: 'Paychex', initials: 'P', color: 'blue' },
  { code: 'OTHER', name: undefined, initials: '?', color: 'gray' },
] as const;

/**
 * A union of the literal entries, not a general shape. That way each colour is known to be one of
 * the names in the table, which lets the tile look it up in the palette with type checking.
 */
export type PayrollProvider = (typeof payrollProviders)[number];

/**
 * Hidden from screen readers, because the box that holds the tile already has the provider's name
 * as its label. The initials would only be read out as noise.
 */
export function PayrollLogo({ provider: { initials, color } }: { provider: PayrollProvider }) {
  const palette = Theme.useColors();
  return (
    <View
      aria-hidden
      style={[styles.tile, NorkStyles.boxBorder(palette.gray), { backgroundColor: palette[color] }]}
    >
      <Nork__UI_Text.Caption2 color="white" style={NorkStyles.textBold}>
        {initials}
      </Nork__UI_Text.Caption2>
    </View>
  );
}

/**
 * The fixed square has to fit two letters, as in "QB" or "KP".
 */
const styles = StyleSheet.create({ tile: { width: 24, height: 24, borderRadius: 6, ...NorkStyles.center } });
