/*
 * Keeps the ids of chosen shifts and derives the selected shifts from them and the current list.
 */
import { useCallback, useMemo, useState } from 'react';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { haptics } from '#/platform/haptics';
import { policies } from '#/rules/policies';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

/** In the order of choosing. A shift that is gone, or can no longer be deleted, doesn't count. */
export function useShiftSelection(shifts: readonly Shift[]) {
  const viewer = CurrentUserHooks.useViewer();
  const [ids, setIds] = useState<readonly string[]>([]);
  // Ids that don't count are skipped, not removed from the state, so a shift that returns to the
  // list is selected again.
  const selected = useMemo(
    () =>
      ids
        .flatMap((id) => shifts.find((shift) => shift.id === id) ?? [])
        .filter((shift) => policies.shift(viewer, shift, 'destroy', new Date())),
    [ids, shifts, viewer],
  );
  // Keeps its identity between renders, which suits memoised rows.
  const toggle = useCallback(({ id }: Shift) => {
    haptics.impactLight();
    setIds((before) => (before.includes(id) ? before.filter((other) => other !== id) : [...before, id]));
  }, []);
  return { selected, toggle, clear: () => setIds([]) };
}
