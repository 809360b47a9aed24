/*
 * Fills the team list when it has no rows, with one pair of texts for a filter that matches
 * nothing and another for a list without timesheets. The button to make one needs both no filter
 * and the general policy's leave to manage timesheets.
 */
import { openNewTimesheet } from '#/features/timesheets/openNewTimesheet';
import { t } from '#/i18n/I18n';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { EmptyState } from '#/ui/status/EmptyState';

export function Nork__TimesheetsScreen_Empty({ filtering }: { filtering: boolean }) {
  const canCreate = PolicyHooks.useNorkGeneralPolicy()('Timesheet_Manage');
  // The filtered texts are the ones that one's own list uses, so rewording them changes both
  // screens.
  const texts = filtering ? 'my_timesheets_screen.filter_empty' : 'timesheets_screen.empty';
  return (
    <EmptyState
      picture={<Illustrations.TimesheetHoursWorked width={178} height={65.5} />}
      headline={t(`${texts}.headline`)}
      body={t(`${texts}.body`)}
      button={
        !filtering &&
        canCreate && {
          text: t('timesheets_screen.empty.button'),
          note: t('timesheets_screen.empty.button_description'),
          onPress: () => openNewTimesheet('team', 'Empty'),
        }
      }
    />
  );
}
