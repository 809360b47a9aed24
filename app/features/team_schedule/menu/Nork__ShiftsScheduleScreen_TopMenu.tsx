/*
 * Builds a menu of actions for the schedule on view. Four of its entries open another screen,
 * while uploading photos is handed to the caller through a prop. The focused week comes from
 * context and the selected schedule from the store. Both are read while rendering and captured by
 * the press handlers, so an entry works with the values of the latest render, and the component
 * keeps no state of its own.
 */
import { useContext } from 'react';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { AppStore } from '#/core/store/AppStore';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { MoreMenu } from '#/ui/overlays/MoreMenu';

/**
 * Spread into the icon of each entry. A prop written after the spread wins, so the photo icon
 * keeps the width of 21 but is 17.5 high. Written before the spread, the 17.5 would be lost.
 */
const icon = { width: 21, height: 21, fill: 'indigo', stroke: 'none' } as const;

type Props = { openUploadScheduleBottomSheet: () => void };

/** The three dots of the scheduler's header, with their menu. */
export function Nork__ShiftsScheduleScreen_TopMenu({ openUploadScheduleBottomSheet }: Props) {
  // Becomes the target of the copy screen, so shifts are copied into the week in focus, not out of
  // it.
  const { focusedWeek } = useContext(SchedulerWeekContext.context);
  // Can be missing, which is why its name and id are read with `?.` below.
  const schedule = AppStore.useSelector(SchedulingHooks.selectedScheduleSelector);
  return (
    <MoreMenu
      items={[
        {
          icon: <Nork__UI_Icon.Export {...icon} />,
          title: t('shifts_schedule_screen.export_schedule_title'),
          description: t('shifts_schedule_screen.export_schedule_description'),
          onPress: () => navigate('SHIFT_SCHEDULE_EXPORT_SCREEN', { headerBackTitle: t('planning') }),
        },
        {
          startsGroup: true,
          icon: <Nork__UI_Icon.ImageIcon {...icon} height={17.5} />,
          title: t('shifts_schedule_screen.empty.upload_photos'),
          description: t('shifts_schedule_screen.empty.upload_photos_description'),
          onPress() {
            // The sheet is opened before the event is logged, and `source` records that the menu
            // was the way in.
            openUploadScheduleBottomSheet();
            Analytics.logEventWithParams(AnalyticEvents.openUploadSchedulePhotosScreen, {
              source: 'fromMenu',
            });
          },
        },
        {
          icon: <Nork__UI_Icon.CopyIcon {...icon} />,
          title: t('shifts_schedule_screen.empty.copy_shifts'),
          description: t('shifts_schedule_screen.empty.copy_shifts_description'),
          // Route params carry the week as ISO 8601 text instead of a date object.
          onPress: () =>
            navigate('COPY_SHIFTS_SCREEN', { toWeek: GraphQLScalars.ISO8601DateTime.serialize(focusedWeek) }),
        },
        {
          icon: <Nork__UI_Icon.PencilSquare {...icon} />,
          title: t('company_management_edit_schedule_screen.title'),
          description: t('shifts_schedule_screen.empty.edit_schedule_description', {
            scheduleName: schedule?.name ?? '',
          }),
          onPress: () =>
            navigate('COMPANY_MANAGEMENT_EDIT_SCHEDULE_SCREEN', { scheduleId: schedule?.id ?? '' }),
        },
        {
          icon: <Nork__UI_Icon.InformationIcon {...icon} />,
          title: t('shifts_schedule_screen.tour_title'),
          description: t('shifts_schedule_screen.tour_text'),
          onPress: () => navigate('PRODUCT_TOUR_MODAL_SCREEN', { name: 'schedule' }),
        },
      ]}
    />
  );
}
