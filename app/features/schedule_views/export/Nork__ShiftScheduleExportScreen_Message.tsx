/*
 * Shows the shared export message page with the shift schedule's own text.
 */
import { ExportMessage } from '#/features/schedule_views/export/ExportMessage';
import { t } from '#/i18n/I18n';

export function Nork__ShiftScheduleExportScreen_Message() {
  return <ExportMessage text={t('shift_schedule_export_screen.message')} />;
}
