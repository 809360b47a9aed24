/*
 * Offers the two things that can be started from the team's list, a new timesheet and the export.
 * It takes no props and checks no policy, so whoever renders it decides who sees it.
 */
import { openNewTimesheet } from '#/features/timesheets/openNewTimesheet';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { MoreMenu } from '#/ui/overlays/MoreMenu';

export function Nork__TimesheetsScreen_TopMenu() {
  return (
    <MoreMenu
      items={[
        {
          type_: 'primary',
          icon: <Nork__UI_Icon.PlusIcon width={28} height={28} fill="none" stroke="indigo" />,
          title: t('timesheets_screen.new_timesheet'),
          description: t('timesheets_screen.new_timesheet_desc'),
          // As the list is 'team', the form opens with forCurrentUser false, and the press is
          // logged with the source fromTimesheetsScreenMenu.
          onPress: () => openNewTimesheet('team', 'Menu'),
        },
        {
          type_: 'primary',
          icon: (
            <Nork__UI_Icon.ReverseRectangleStackIcon width={20} height={21} fill="indigo" stroke="none" />
          ),
          title: t('timesheets_screen.export'),
          description: t('timesheets_screen.export_desc'),
          onPress: () => navigate('TIMESHEETS_EXPORT_SCREEN'),
        },
      ]}
    />
  );
}
