/*
 * Shows one availability entry as a card: preferred time in green, unavailability grey and
 * hatched. A press opens its details with the same title and a matching colour.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { PeriodCard } from '#/features/team_schedule/cell_sheet/PeriodCard';
import type { Availability } from '#/graphql/fragments/availability.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Theme } from '#/ui/theme/Theme';

type Props = { availability: Availability; containerStyle?: StyleProp<ViewStyle> };

/** Nothing for a type that this version doesn't know. */
export function AvailabilityRowItem({ availability, containerStyle }: Props) {
  // The hooks stand before the early return because React needs them to run in the same order on
  // every render.
  const { green, gray2 } = Theme.useColors();
  const can = PolicyHooks.useNorkAvailabilityPolicy(availability);
  const { id, type, from, to } = availability;
  const isPreferred = type === 'PREFERRED_WORKING_TIME';
  if (!isPreferred && type !== 'UNAVAILABILITY') return null;

  const title = t(isPreferred ? 'preferred_working_time' : 'unavailable');
  // The minutes are the elapsed time, rounded up: 9:00 to 12:00 gives 180, and 90 seconds give 2.
  // Without the right to show the entry, the card stays visible but can't be pressed.
  return (
    <PeriodCard
      period={availability}
      title={title}
      color={isPreferred ? 'green' : 'secondaryLabel'}
      isHatched={!isPreferred}
      minutes={Math.ceil((+to - +from) / 60_000)}
      withTotal={false}
      disabled={!can('show')}
      onPress={() =>
        navigate('AVAILABILITY_DETAILS_SCREEN', { id, title, color: isPreferred ? green : gray2 })
      }
      containerStyle={containerStyle}
    />
  );
}
