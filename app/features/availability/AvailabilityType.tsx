/*
 * Maps an entry's type to a translated label and a palette colour, and draws a dot. `lookOf` gives
 * the colour's name, which has to be looked up in the palette before `Circle` can draw it.
 */
import { View } from 'react-native';
import type { Availability } from '#/graphql/fragments/availability.generated';
import { t } from '#/i18n/I18n';
import type { ThemePalette } from '#/ui/theme/Theme';

type Look = { label: string; color: keyof ThemePalette; isKnown: boolean };

function lookOf(type: Availability['type']): Look {
  switch (type) {
    case 'PREFERRED_WORKING_TIME':
      return { label: t('preferred_working_time'), color: 'green', isKnown: true };
    case 'UNAVAILABILITY':
      return { label: t('unavailable'), color: 'gray2', isKnown: true };
    // Any other type still gets a neutral label, and `isKnown` lets the caller treat it
    // differently.
    default:
      return { label: t('preference'), color: 'systemBackground', isKnown: false };
  }
}

/** `color` is a value, not a palette name. */
function Circle({ size, color }: { size: number; color: string | undefined }) {
  return <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />;
}

/** How the type of an entry shows. */
export const AvailabilityType = { lookOf, Circle };
