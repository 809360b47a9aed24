/*
 * Stacks the day header, a separator that can show loading, and the given content in a column that
 * fills its parent.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Week } from '#/core/time/WeekMonth';
import { DateHeaderSeparator } from '#/features/team_schedule/grid/DateHeaderSeparator';
import { WeekHeader } from '#/features/team_schedule/grid/WeekHeader';
import { NorkStyles } from '#/ui/theme/NorkStyles';

/**
 * Pages that load nothing, such as the ends of the pager, leave `loading` out.
 */
type Props = { week: Week; loading?: boolean; children: ReactNode };

/** The days of a week above whatever stands for its shifts. */
export function WeekFrame({ week, loading, children }: Props) {
  return (
    <View style={NorkStyles.flex}>
      <WeekHeader week={week} />
      <DateHeaderSeparator week={week} loading={loading} />
      {children}
    </View>
  );
}
