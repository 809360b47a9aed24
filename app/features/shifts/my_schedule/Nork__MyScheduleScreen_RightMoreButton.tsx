/*
 * Offers a menu with a way to the team's shifts and one to the calendar sync. The first depends on
 * the workspace's settings: under private scheduling its place in the list holds `false` instead
 * of an entry, while the second is there regardless.
 */
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { MoreMenu } from '#/ui/overlays/MoreMenu';

const icon = { width: 21, height: 21, fill: 'indigo', stroke: 'none' } as const;

export function Nork__MyScheduleScreen_RightMoreButton() {
  const { settings } = CurrentWorkspaceHooks.useCurrentWorkspace();
  return (
    <MoreMenu
      items={[
        !settings.privateScheduling && {
          icon: <Nork__UI_Icon.CalendarSearchIcon {...icon} />,
          title: t('team_shifts'),
          onPress: () => navigate('TEAM_SHIFTS_SCREEN'),
        },
        {
          icon: <Nork__UI_Icon.CalendarIcon {...icon} />,
          title: t('shift_schedule_export_screen.sync_with_gg_calendar.title'),
          onPress: () => navigate('SHIFT_SCHEDULE_ICAL_URL_SCREEN', { smso: true }),
        },
      ]}
    />
  );
}
