import { endOfDay, startOfDay } from 'date-fns';
import { useEffect, useRef, useState } from 'react';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { FlashMessage } from '#/core/FlashMessage';
import { AppStore } from '#/core/store/AppStore';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { ZonedTime } from '#/core/time/ZonedTime';
import { UploadSchedulePhotosHooks } from '#/features/schedule_views/photo_upload/UploadSchedulePhotosHooks';
import type { PickedImage } from '#/form/attachments/Nork__Form_AttachmentPicker';
import { Form } from '#/form/engine/Form';
import type { MutationError } from '#/graphql/fragments/common.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { S3Upload } from '#/graphql/upload/S3Upload';
import { t } from '#/i18n/I18n';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/** The times are on the device's clock, as the calendar gives them. Only their days count. */
type UploadScheduleInput = { startTime: Date; endTime: Date; photos: readonly PickedImage[] };

const UploadScheduleForm = Form.Make<UploadScheduleInput>()({
  startTime: undefined,
  endTime: undefined,
  photos: ({ photos }) => Form.Validation.Array.nonEmpty(photos, t('photo')),
});

function errorText([error]: readonly MutationError[]): string {
  const isUnauthorized = error?.type === 'not_authorized' || error?.type === 'unauthorized';
  if (isUnauthorized) return t('flash_message.error.description.unauthorized');
  return error?.fullMessage || t('something_went_wrong');
}

/** The form of the upload sheet. Submitting stores the files, and then attaches those that arrived to the period. */
export function useUploadScheduleForm(week: Week, onUploaded: () => void) {
  // That of the header when the sheet opened: when a colleague deletes that schedule, another one is selected.
  const [schedule] = useState(
    AppStore.useSelector(({ scheduling }) => scheduling.pickedSchedule ?? scheduling.selectedSchedule),
  );
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const [attach] = UploadSchedulePhotosHooks.useUploadSchedulePhotos();
  const uploads = useRef<AbortController>(undefined);
  const stop = () => uploads.current?.abort();
  /** The keys of stored photos by their paths. A retry with the same ones attaches nothing twice. */
  const stored = useRef(new Map<string, string>());
  useEffect(() => () => uploads.current?.abort(), []);

  // A photo's days are read on the workspace's clock.
  const toWire = (time: Date) =>
    GraphQLScalars.ISO8601DateTime.serialize(ZonedTime.zonedTimeToUtc(time, timezone));

  const form = UploadScheduleForm.useForm(
    { startTime: week, endTime: WeekMonth.Week.endOfWeek(week), photos: [] },
    async ({ startTime, endTime, photos }, { notifyOnSuccess }) => {
      uploads.current = new AbortController();
      const { signal } = uploads.current;
      await Promise.all(
        photos.map(async ({ path }) => {
          if (stored.current.has(path)) return;
          const result = await S3Upload.upload(path, 'SCHEDULE_PHOTO', signal);
          if ('key' in result) stored.current.set(path, result.key);
        }),
      );
      if (signal.aborted) return;
      const keys = photos.flatMap(({ path }) => stored.current.get(path) ?? []);
      if (keys.length === 0) return FlashMessage.showErrorMessage(t('upload_schedule_photos.upload_error'));
      if (keys.length < photos.length) {
        // The banner stays when the sheet closes.
        const arrived = t('upload_schedule_photos.uploaded_count', {
          done: keys.length,
          total: photos.length,
        });
        FlashMessage.showErrorMessage(`${t('upload_schedule_photos.partial_upload_error')} (${arrived})`);
      }

      const period = { startTime: toWire(startOfDay(startTime)), endTime: toWire(endOfDay(endTime)) };
      await attach({
        variables: { input: { ...period, photos: keys, scheduleId: schedule?.id } },
        showErrors: false,
        onCompleted() {
          stored.current.clear();
          notifyOnSuccess();
          // After a cancel the sheet may be open again, for other photos.
          if (!signal.aborted) onUploaded();
          Analytics.logEvent(AnalyticEvents.uploadSchedulePhotosSuccess);
        },
        onError(errors) {
          FlashMessage.showErrorMessage(errorText(errors));
          Analytics.logEvent(AnalyticEvents.uploadSchedulePhotosFailed);
        },
      });
    },
  );
  return [form, stop] as const;
}
