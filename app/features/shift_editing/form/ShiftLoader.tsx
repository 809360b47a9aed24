import type { ReactNode } from 'react';
import { ShiftNorkQuery } from '#/features/shifts/ShiftOperations';
import { StoredRecord } from '#/form/engine/StoredRecord';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { policies } from '#/rules/policies';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

export type LoadedShift = { shift: FullShift; schedule: Schedule };

type Props = { id: string; action: 'update' | 'reassign'; children: (loaded: LoadedShift) => ReactNode };

/** Loads a shift for a form, if the person may change it. */
export function ShiftLoader({ id, action, children }: Props) {
  const viewer = CurrentUserHooks.useViewer();
  return (
    <StoredRecord
      query={ShiftNorkQuery.use({ id })}
      mayEdit={(shift) => policies.shift(viewer, shift, action, new Date())}
    >
      {/* The pickers only need the schedule's id and name. */}
      {(shift) => children({ shift, schedule: { ...shift.schedule, default: false, defaultJobSite: null } })}
    </StoredRecord>
  );
}
