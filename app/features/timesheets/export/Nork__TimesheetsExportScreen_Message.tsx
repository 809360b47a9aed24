/*
 * Shows the closing text of a timesheets export in the shared message layout.
 */
import { ExportMessage } from '#/features/schedule_views/export/ExportMessage';
import { t } from '#/i18n/I18n';

export function Nork__TimesheetsExportScreen_Message() {
  return <ExportMessage text={t('timesheets_export_screen.message')} />;
}
