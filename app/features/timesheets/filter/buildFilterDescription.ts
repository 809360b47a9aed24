/*
 * Puts a team timesheet filter into words, first joining the chosen sources into a phrase and then
 * handing it on with the statuses.
 */
import type { TeamTimesheetFilter } from '#/core/store/ListFilterSlice';
import { FilterTexts } from '#/features/approvals/FilterTexts';
import { t } from '#/i18n/I18n';

const sourceTexts = {
  TIME_CARD: 'timesheets_screen.item.from_shift_work',
  LEAVE_REQUEST: 'timesheets_screen.item.from_leave',
  NONE: 'manually',
} as const;

/** "Approved and rejected timesheets logged from shift work and manually" */
export function buildFilterDescription(filter: TeamTimesheetFilter): string {
  const sources = FilterTexts.list(
    (filter.referenceObjectTypes ?? []).map((source) => t(sourceTexts[source])),
  );
  // If the list of sources comes out empty, it is passed on as it is, without the words around it.
  const logged = sources && t('timesheets_screen.filter_message.with_sources', { sources });
  return FilterTexts.team('timesheets_screen', filter.timesheetStates, filter, logged);
}
