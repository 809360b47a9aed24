/*
 * Provides the status section of the leave filters and the states that each tab starts with. The
 * section reports a selection through change, and the screen that uses it keeps the value.
 */
import type { TeamLeaveFilter } from '#/core/store/ListFilterSlice';
import { ApprovalFilters } from '#/features/approvals/ApprovalFilters';
import type { LeaveState } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';

type States = Pick<TeamLeaveFilter, 'leaveStates'>;

/**
 * DRAFT isn't among the choices, so drafts can't be picked by status.
 */
const Statuses = ApprovalFilters.makeStatuses<LeaveState>([
  'SUBMITTED',
  'APPROVED',
  'REJECTED',
  'CANCELED',
  'PROCESSED',
]);

/**
 * The selected states are copied into a new array; an undefined selection is passed on as it is
 * and clears the field.
 */
function StatusesSection({ filter, change }: { filter: States; change: (fields: States) => void }) {
  return (
    <Statuses
      title={t('status')}
      value={filter.leaveStates}
      onSelect={(states) => change({ leaveStates: states && [...states] })}
    />
  );
}

const defaults: Record<'pending' | 'all', States> = { pending: { leaveStates: ['SUBMITTED'] }, all: {} };

/** What the team's filter and one's own share. */
export const Nork__MyLeavesScreen_Filter = { defaults, StatusesSection };
