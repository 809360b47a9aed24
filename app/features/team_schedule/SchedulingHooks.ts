import { addMonths, differenceInWeeks } from 'date-fns';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { ShiftLists } from '#/features/shifts/ShiftLists';
import {
  CopyShiftsNorkMutation,
  DestroySchedulePhotoNorkMutation,
  PublishShiftsNorkMutation,
} from '#/features/team_schedule/SchedulingOperations';
import { CachedList } from '#/graphql/cache/CachedList';

const selectedScheduleSelector = (state: AppStoreState) => state.scheduling.selectedSchedule;
const shiftFilterSelector = (state: AppStoreState) => state.scheduling.filter;

const useSelectedScheduleId = () => AppStore.useSelector((state) => selectedScheduleSelector(state)?.id);

/** The server doesn't say which shifts it has made, so the lists are loaded again. */
function useCopyShifts() {
  const reload = ShiftLists.useReload();
  return CopyShiftsNorkMutation.use({
    update: (_, __, { input }) => void reload(input.scheduleId ?? undefined),
  });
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
  usePublishShifts: PublishShiftsNorkMutation.use,
  useCopyShifts,
  useDestroySchedulePhoto,
  useWeeksData,
};
