import { type ReactNode, useState } from 'react';
import { ShiftNorkQuery } from '#/features/shifts/ShiftOperations';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { policies } from '#/rules/policies';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { QueryView } from '#/ui/status/QueryView';

export type LoadedShift = { shift: FullShift; schedule: Schedule };

type Props = { id: string; action: 'update' | 'reassign'; children: (loaded: LoadedShift) => ReactNode };

/**
 * Loads a shift for a form, if the person may change it. Once the form shows it stays, with all that is typed: should
 * the shift change or go meanwhile, the server's refusal says so.
 */
export function ShiftLoader({ id, action, children }: Props) {
  const query = ShiftNorkQuery.use({ id });
  const viewer = CurrentUserHooks.useViewer();
  const [shift, setShift] = useState<FullShift>();
  const { item } = query;
  if (item && item !== shift && (shift || policies.shift(viewer, item, action, new Date()))) setShift(item);

  if (!shift) return <QueryView query={{ ...query, item: undefined }}>{() => null}</QueryView>;
  // The pickers only need the schedule's id and name.
  return children({ shift, schedule: { ...shift.schedule, default: false, defaultJobSite: null } });
}
