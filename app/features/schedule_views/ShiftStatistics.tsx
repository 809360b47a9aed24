import { View } from 'react-native';
import { Nork__ShiftsDateDetailsScreen_StatictisInfo } from '#/features/schedule_views/Nork__ShiftsDateDetailsScreen_StatictisInfo';
import { ShiftFacts } from '#/features/shifts/ShiftFacts';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';

type Props = {
  shifts: readonly Shift[];
  /** Each counts as a shift, and adds no hours: none were planned. */
  timeCards?: readonly FullTimeCard[];
  query: { hasNextPage?: boolean; fetchMoreFailed?: boolean };
};

/** The figures of a list that loads all its pages. They are faint until the last one, and gone if that fails. */
export function ShiftStatistics({ shifts, timeCards = [], query }: Props) {
  if (query.fetchMoreFailed) return null;
  const people = [
    ...shifts.flatMap(({ assignee }) => assignee ?? []),
    ...timeCards.map(({ creator }) => creator),
  ];
  return (
    <View style={query.hasNextPage && { opacity: 0.4 }}>
      <Nork__ShiftsDateDetailsScreen_StatictisInfo
        shiftsCount={shifts.length + timeCards.length}
        employeesCount={new Set(people.map(({ id }) => id)).size}
        totalHours={shifts.reduce((sum, shift) => sum + ShiftFacts.plannedMinutes(shift), 0) / 60}
      />
    </View>
  );
}
