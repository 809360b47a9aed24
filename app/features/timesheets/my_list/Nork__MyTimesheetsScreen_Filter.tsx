/*
 * Holds the starting filter of each tab and the section in which states are picked.
 */
import type { TeamTimesheetFilter } from '#/core/store/ListFilterSlice';
import { ApprovalFilters } from '#/features/approvals/ApprovalFilters';
import type { TimesheetState } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';

type States = Pick<TeamTimesheetFilter, 'timesheetStates'>;

/**
 * DRAFT is a state too but can't be picked here; drafts show up only when no states are set.
 */
const Statuses = ApprovalFilters.makeStatuses<TimesheetState>([
  'SUBMITTED',
  'APPROVED',
  'REJECTED',
  'PROCESSED',
]);

/**
 * Reports only its own field, and copies the picked states into a new array. No pick stays
 * undefined, which is not the same as an empty list.
 */
function StatusesSection({ filter, change }: { filter: States; change: (fields: States) => void }) {
  return (
    <Statuses
      title={t('status')}
      value={filter.timesheetStates}
      onSelect={(states) => change({ timesheetStates: states && [...states] })}
    />
  );
}

const defaults: Record<'pending' | 'all', States> = { pending: { timesheetStates: ['SUBMITTED'] }, all: {} };

/** What the team's filter and one's own share. */
export const Nork__MyTimesheetsScreen_Filter = { defaults, StatusesSection };
