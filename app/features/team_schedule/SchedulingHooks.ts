import { addMonths, differenceInWeeks } from 'date-fns';
import { useCallback } from 'react';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import type { Week } from '#/core/time/WeekMonth';
import { ShiftLists } from '#/features/shifts/ShiftLists';
import {
  CopyShiftsNorkMutation,
  DestroySchedulePhotoNorkMutation,
  PublishShiftsNorkMutation,
  ScheduleNorkQuery,
} from '#/features/team_schedule/SchedulingOperations';
import { WeekVariables } from '#/features/team_schedule/WeekVariables';
import { CachedList } from '#/graphql/cache/CachedList';

const selectedScheduleSelector = (state: AppStoreState) => state.scheduling.selectedSchedule;
const shiftFilterSelector = (state: AppStoreState) => state.scheduling.filter;

const useSelectedScheduleId = () => AppStore.useSelector((state) => selectedScheduleSelector(state)?.id);

function useWeekVariablesBuilder() {
  const scheduleId = useSelectedScheduleId();
  const filter = AppStore.useSelector(shiftFilterSelector);
  const members = ScheduleNorkQuery.use(
    { id: scheduleId ?? '' },
    { fetchPolicy: 'cache-first', skip: !scheduleId },
  ).item?.schedulesUsers;
  return useCallback(
    (week: Week) => WeekVariables.of(week, { scheduleId, members, filter }),
    [scheduleId, members, filter],
  );
}

function useWeekShiftsQueryVariablesBuilder() {
  const build = useWeekVariablesBuilder();
  return useCallback((week: Week) => build(week).shifts, [build]);
}

function useWeekScheduleQueryVariablesBuilder() {
  const build = useWeekVariablesBuilder();
  return useCallback((week: Week) => build(week).weekSchedule, [build]);
}

/** Published shifts move from the lists of drafts to those of their new states, the person's own among them. */
const usePublishShifts = () =>
  PublishShiftsNorkMutation.use({
    update: (cache, data) => ShiftLists.put(cache, data.publishShifts?.result),
  });

/** The server doesn't say which shifts it has made, so the lists are loaded again. */
function useCopyShifts() {
  const reload = ShiftLists.useReload();
  return CopyShiftsNorkMutation.use({ update: () => void reload() });
}

const useDestroySchedulePhoto = () =>
  DestroySchedulePhotoNorkMutation.use({
    update(cache, data) {
      const photo = data.destroySchedulePhoto?.result;
      if (photo) CachedList.all(cache, 'schedulePhotos').remove(photo.id);
    },
  });

/** The pages of the pager: an end page, two past weeks, this week, the weeks of four months, an end page. */
function useWeeksData(): [count: number, index: number] {
  const now = new Date();
  return [differenceInWeeks(addMonths(now, 4), now) + 5, 3];
}

export const SchedulingHooks = {
  selectedScheduleSelector,
  shiftFilterSelector,
  useSelectedScheduleId,
  useWeekShiftsQueryVariablesBuilder,
  useWeekScheduleQueryVariablesBuilder,
  usePublishShifts,
  useCopyShifts,
  useDestroySchedulePhoto,
  useWeeksData,
};
