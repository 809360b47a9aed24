/*
 * Chooses the words and the optional button for a list of timesheets with nothing to show, by
 * whose list it is and whether a filter is on.
 */
import { openNewTimesheet } from '#/features/timesheets/openNewTimesheet';
import { t } from '#/i18n/I18n';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { EmptyState } from '#/ui/status/EmptyState';

export function TimesheetsEmpty({ list, filtering }: { list: 'team' | 'own'; filtering: boolean }) {
  const can = PolicyHooks.useNorkGeneralPolicy();
  const own = list === 'own' ? 'my_timesheets_screen.empty' : 'timesheets_screen.empty';
  // A filter has one text for both lists.
  const texts = filtering ? 'my_timesheets_screen.filter_empty' : own;
  // The own list offers the button without the policy; the team's needs Timesheet_Manage. A filter
  // withholds it from both.
  const canCreate = list === 'own' || can('Timesheet_Manage');
  return (
    <EmptyState
      picture={<Illustrations.TimesheetHoursWorked width={178} height={65.5} />}
      headline={t(`${texts}.headline`)}
      body={t(`${texts}.body`)}
      button={
        !filtering &&
        canCreate && {
          text: t(`${own}.button`),
          note: t(`${own}.button_description`),
          onPress: () => openNewTimesheet(list, 'Empty'),
        }
      }
    />
  );
}
