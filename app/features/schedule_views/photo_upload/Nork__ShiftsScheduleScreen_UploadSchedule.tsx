/*
 * Shows a modal sheet in which photos are picked, given a range of days and uploaded. The outer
 * component supplies the modal and lets the caller draw what opens it, while `ModalContent` does
 * the rest. Input, progress and errors live in the form from `useUploadScheduleForm`, which also
 * gets `close` and returns a function that stops uploads under way.
 */
import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { DeviceHooks } from '#/core/DeviceHooks';
import { PhotoArea } from '#/features/schedule_views/photo_upload/PhotoArea';
import { useUploadScheduleForm } from '#/features/schedule_views/photo_upload/useUploadScheduleForm';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';
import { Form } from '#/form/engine/Form';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { InnerScrollView } from '#/ui/lists/InnerScrollView';
import { UnsavedInput } from '#/ui/overlays/UnsavedInput';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

function ModalContent({ close }: { close: () => void }) {
  // The scheduler below turns to a new week by itself, and the photos belong to the period that was chosen.
  const [{ focusedWeek }] = useState(useContext(SchedulerWeekContext.context));
  // The week seeds the form's period; from then on the period is read from `form.input`.
  const [form, stopUploads] = useUploadScheduleForm(focusedWeek, close);
  const { startTime, endTime, photos } = form.input;
  // One photo is enough to count as unsaved input. A changed period alone isn't.
  UnsavedInput.useHold(photos.length > 0);

  // Both ends are set together. Pressing 10 March first gives 10 to 10 March, and pressing 12
  // March next gives 10 to 12 March. An empty selection falls back to `focusedWeek` for both.
  function setPeriod(first: Date, last: Date) {
    form.updateStartTime(first);
    form.updateEndTime(last);
  }

  const [scrollView, scrollToEnd] = DeviceHooks.useScrollViewScrollToEnd();
  const scrollTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Drops a pending scroll on unmount, when the scroll view is gone.
  useEffect(() => () => clearTimeout(scrollTimer.current), []);
  // Scrolls after half a second, which leaves the calendar time to unfold and add its height.
  // Another call restarts the wait, so quick openings end in a single scroll.
  function revealCalendar() {
    clearTimeout(scrollTimer.current);
    scrollTimer.current = setTimeout(scrollToEnd, 500);
  }

  // Uploads are stopped before the sheet closes, so a file that arrives later isn't attached to
  // the schedule.
  function cancel() {
    Analytics.logEvent(AnalyticEvents.cancelUploadSchedulePhotosScreen);
    stopUploads();
    close();
  }

  // `PhotoArea` reports a change as a function from old photos to new ones. It is applied to the
  // input that the form passes in, not to the `photos` of this render, so changes in quick
  // succession can build on each other.
  return (
    <>
      <Nork__Form_Modal.ModalHeader
        title={t('upload_schedule_photos.title')}
        headerLeft={<Nork__UI_Button.CancelButton onPress={cancel} />}
        headerRight={
          <Nork__UI_Button.DoneButton
            buttonType="upload"
            loading={form.submitting}
            onPress={form.submit}
            style={styles.upload}
          />
        }
      />
      <InnerScrollView ref={scrollView} contentContainerStyle={styles.content}>
        <Nork__UI_Text.Body color="secondaryLabel" style={styles.description}>
          {t('upload_schedule_photos.description')}
        </Nork__UI_Text.Body>
        <PhotoArea
          photos={photos}
          onChange={(change) =>
            form.updatePhotos((input) => ({ ...input, photos: change(input.photos) }), photos)
          }
          editable={!form.submitting}
          error={Form.getError(form.photosResult)}
        />
        <Nork__UI_Filters.DateRangeSection
          title={t('upload_schedule_photos.effective_time_range')}
          description={t('upload_schedule_photos.effective_time_range_desc')}
          value={[startTime, endTime]}
          // A range that is only begun is one day, until its end is pressed.
          onSelect={([first = focusedWeek, last = first]) => setPeriod(first, last)}
          onShow={revealCalendar}
        />
      </InnerScrollView>
    </>
  );
}

/** The sheet in which photos of a schedule are uploaded. `render` draws what opens it. */
function UploadSchedule({ render }: { render: (open: () => void) => ReactNode }) {
  return (
    <Nork__Form_Modal
      useDefaultHeader={false}
      renderInputRow={render}
      renderBody={(close) => <ModalContent close={close} />}
    />
  );
}

const styles = StyleSheet.create({
  upload: { minWidth: 57 },
  content: { paddingVertical: Spacing.s4, gap: Spacing.s5 },
  description: { marginHorizontal: GridMetrics.marginSize },
});

/**
 * `Object.assign` adds `ModalContent` to the component itself, so the sheet's content can also be
 * rendered without the modal around it.
 */
export const Nork__ShiftsScheduleScreen_UploadSchedule = Object.assign(UploadSchedule, { ModalContent });
