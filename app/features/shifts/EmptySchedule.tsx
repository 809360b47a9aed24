import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { EmptyState } from '#/ui/status/EmptyState';

/** The empty state of a list of shifts. */
export function EmptySchedule(texts: { headline: string; body: string }) {
  return (
    <EmptyState
      {...texts}
      picture={
        <Nork__UI_Icon.SchedulingEmptyIcon width={77} height={77} fill="tertiaryLabel" stroke="none" />
      }
    />
  );
}
