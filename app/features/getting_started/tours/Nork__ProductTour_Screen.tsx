/*
 * Turns the tour name from the route into slides, shows them, and records the tour as viewed when
 * the screen loses focus. Both tours are lists of translation prefixes with pictures, mapped to
 * slides in their order, and both end with the slide about the web application.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useCallback } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { WebDashboard } from '#/core/WebDashboard';
import { Nork__Product_Tour, type Slide } from '#/features/getting_started/tours/Nork__Product_Tour';
import { WebSchedulerVideo } from '#/features/getting_started/tours/WebSchedulerVideo';
import { t } from '#/i18n/I18n';
import attendanceTracking from '#/images/tours/app/attendance_tracking.webp';
import scheduling from '#/images/tours/app/scheduling.webp';
import timesheets from '#/images/tours/app/timesheets.webp';
import publishShifts from '#/images/tours/publish_shifts.webp';
import cellTap from '#/images/tours/shift_cell_tap.webp';
import peopleDayView from '#/images/tours/shift_people_day_view.webp';
import teamStatus from '#/images/tours/shift_team_status.webp';
import weekSwipe from '#/images/tours/shift_week_swipe.webp';
import { useRouteParams } from '#/navigation/api/useRouteParams';

// `npm run pictures` takes the pictures again.
const appTour = [
  ['app_tour.scheduling', scheduling],
  ['app_tour.attendance_tracking', attendanceTracking],
  ['app_tour.timesheets', timesheets],
] as const;

const scheduleTour = [
  ['schedule_tour.assign_shifts', cellTap],
  ['schedule_tour.view_shifts_by_week', weekSwipe],
  ['schedule_tour.view_shifts_by_persion_or_date', peopleDayView],
  ['schedule_tour.share_shifts', publishShifts],
  ['schedule_tour.view_staff', teamStatus],
] as const;

/**
 * Only 'app' selects the app tour; any other name gets the schedule tour. That makes 3 + 1 = 4
 * slides for 'app' and 5 + 1 = 6 otherwise. The texts are looked up on each call, not once when
 * the module loads.
 */
const slidesOf = (name: string): Slide[] => [
  ...(name === 'app' ? appTour : scheduleTour).map(([texts, source]) => ({
    image: (
      <Image
        source={source}
        contentFit="contain"
        contentPosition="top"
        accessibilityLabel=""
        style={{ flex: 1 }}
      />
    ),
    title: t(`${texts}.title`),
    description: t(`${texts}.description`),
  })),
  {
    image: <WebSchedulerVideo />,
    title: t('schedule_tour.try_web_app.title'),
    description: t('schedule_tour.try_web_app.description', { webAppUrl: WebDashboard.host }),
  },
];

export function Nork__ProductTour_Screen() {
  const { name, title } = useRouteParams<'PRODUCT_TOUR_MODAL_SCREEN'>();
  const dispatch = AppStore.useDispatch();
  // Nothing happens on focus: the dispatch is the cleanup, so it runs on blur or unmount, however
  // far the person got through the slides. useCallback matters here, because a new function on
  // each render would run the cleanup, and so the dispatch, while the tour is still showing.
  useFocusEffect(
    useCallback(() => () => void dispatch(AppAction.Session.AddViewedProductTour(name)), [dispatch, name]),
  );
  return <Nork__Product_Tour items={slidesOf(name)} title={title} />;
}
