import type { CompactChecklistAssignment, Shift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';

/** From start to end, less the unpaid break. */
const plannedMinutes = (shift: Pick<Shift, 'startTime' | 'endTime' | 'breakDuration'>) =>
  Math.max(Math.trunc((+shift.endTime - +shift.startTime) / 60_000) - shift.breakDuration, 0);

function countTasks(assignments: readonly CompactChecklistAssignment[] | null | undefined) {
  const tasks = assignments?.flatMap(({ checklist }) => checklist.tasks) ?? [];
  return { done: tasks.filter(({ state }) => state === 'DONE').length, total: tasks.length };
}

/** " • 2/5" to follow another text, and nothing for a shift without tasks. */
function taskText(shift: Pick<Shift, 'checklistAssignments'>): string {
  const { done, total } = countTasks(shift.checklistAssignments);
  return total === 0 ? '' : ` • ${done}/${total}`;
}

const positionName = (group: { name: string } | null | undefined) =>
  group?.name ?? `${t('position')} ${t('not_set')}`;

/** What rows and pages work out from a shift. */
export const ShiftFacts = { plannedMinutes, countTasks, taskText, positionName };
