/*
 * Runs the mutation that attaches photos and puts the photos of its answer into the cached lists
 * they belong to.
 */
import { UploadSchedulePhotoNorkMutation } from '#/features/schedule_views/photo_upload/UploadSchedulePhotoOperations';
import { CachedList } from '#/graphql/cache/CachedList';
import type { SchedulePhotoFilter } from '#/graphql/schema.generated';
import { Periods } from '#/rules/Periods';

/** Attaches stored photos to a period. They join every cached list of photos that the period touches. */
const useUploadSchedulePhotos = () =>
  UploadSchedulePhotoNorkMutation.use({
    update(cache, data) {
      // An answer without a payload or a result leaves the caches as they are.
      for (const photo of data.uploadSchedulePhoto?.result ?? []) {
        const period = { start: photo.from, end: photo.to, timezone: photo.timezone };
        // A list that isn't filtered by schedule takes the photos of any; both kinds must also
        // touch the period.
        CachedList.all<{ filter?: SchedulePhotoFilter }>(
          cache,
          'schedulePhotos',
          ({ filter }) =>
            (!filter?.scheduleId || filter.scheduleId === photo.schedule?.id) &&
            Periods.touches(period, filter?.fromTime, filter?.toTime),
        ).add(photo, 'end');
      }
    },
  });

export const UploadSchedulePhotosHooks = { useUploadSchedulePhotos };
