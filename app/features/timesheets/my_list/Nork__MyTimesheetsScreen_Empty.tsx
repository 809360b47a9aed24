/*
 * Fills one's own list when it has no rows, and tells a filter without matches from having no
 * timesheets at all. Unlike the team's version it asks no policy before offering the button.
 */
import { openNewTimesheet } from '#/features/timesheets/openNewTimesheet';
import { t } from '#/i18n/I18n';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { EmptyState } from '#/ui/status/EmptyState';

export function Nork__MyTimesheetsScreen_Empty({ filtering }: { filtering: boolean }) {
  const texts = filtering ? 'my_timesheets_screen.filter_empty' : 'my_timesheets_screen.empty';
  return (
    <EmptyState
      picture={<Illustrations.TimesheetHoursWorked width={178} height={65.5} />}
      headline={t(`${texts}.headline`)}
      body={t(`${texts}.body`)}
      button={
        !filtering && {
          text: t('my_timesheets_screen.empty.button'),
          note: t('my_timesheets_screen.empty.button_description'),
          // 'own' leaves forCurrentUser out of the form's params, and logs the source
          // fromMyTimesheetsScreenEmpty.
          onPress: () => openNewTimesheet('own', 'Empty'),
        }
      }
    />
  );
}
