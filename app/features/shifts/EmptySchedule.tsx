/*
 * Gives the shared empty state a fixed indigo headline and picture; both follow the spread texts,
 * so a caller cannot override them.
 */
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { EmptyState } from '#/ui/status/EmptyState';
import type { ThemeColor } from '#/ui/theme/Theme';

/** The empty state of a list of shifts. */
export function EmptySchedule(texts: { headline: string; body: string; bodyColor?: ThemeColor }) {
  return (
    <EmptyState
      {...texts}
      headlineColor="indigo"
      picture={<Nork__UI_Icon.SchedulingEmptyIcon width={77} height={77} fill="indigo" stroke="none" />}
    />
  );
}
