/*
 * Reads preferences of the session from the store, and works out from its survey date, its
 * workspace's time zone and the current day whether the survey is due.
 */
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { CalendarDay } from '#/core/time/CalendarDay';
import { ClockHooks } from '#/core/time/ClockHooks';

const nextSurveyDateSelector = (state: AppStoreState) => state.session.nextSurveyDate;

/** From the survey's day on, as the workspace's clock tells the days. */
function useShouldShowSurvey(): boolean {
  const zone = AppStore.useSelector((state) => state.session.workspace?.timezone ?? '');
  const surveyDate = AppStore.useSelector(nextSurveyDateSelector);
  const today = ClockHooks.useToday();
  // Both moments become days in the same zone before they are compared, so the hour of the survey
  // doesn't matter.
  return CalendarDay.inZone(new Date(surveyDate), zone) <= CalendarDay.inZone(today, zone);
}

const useCountDownShiftTimerSelector = (state: AppStoreState) => state.session.useCountDownShiftTimer;

export const PreferenceHooks = {
  nextSurveyDateSelector,
  useShouldShowSurvey,
  useCountDownShiftTimerSelector,
  // A session without this setting counts as false.
  useCountDownShiftTimer: () => AppStore.useSelector(useCountDownShiftTimerSelector) ?? false,
};
