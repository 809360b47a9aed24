/*
 * Opens the upload sheet over two week views and tests failed, repeated and cancelled uploads. The
 * photo picker and the file upload are spies, while the mutation that attaches photos reaches a
 * sample company whose records are read back. A test calls `openSheet` first, which resets the
 * upload spy, and then decides what an upload answers.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { addWeeks } from 'date-fns';
import { type PropsWithChildren, useState } from 'react';
import { Text } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { Week } from '#/core/time/WeekMonth';
import { Nork__ShiftsScheduleScreen_UploadSchedule as UploadSchedule } from '#/features/schedule_views/photo_upload/Nork__ShiftsScheduleScreen_UploadSchedule';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';
import { Nork__ShiftsScheduleScreen_AWeekView as AWeekView } from '#/features/team_schedule/week/Nork__ShiftsScheduleScreen_AWeekView';
import { S3Upload } from '#/graphql/upload/S3Upload';
import { photos } from '#/platform/photos';
import { emptyWeek } from '#/testing/emptyWeek';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';

const picked = (path: string, size: number) => ({ path, size, mime: 'image/jpeg', width: 4, height: 3 });
// The third photo has the size and dimensions of the first under another path. The tests expect
// two uploads, so it has to be dropped as a duplicate.
jest
  .spyOn(photos, 'pick')
  .mockResolvedValue([
    picked('file:///a.jpg', 1),
    picked('file:///b.jpg', 2),
    picked('file:///a-again.jpg', 1),
  ]);
const upload = jest.spyOn(S3Upload, 'upload');

/**
 * Stands in for a scheduler that moves to another week while the sheet is open; pressing the text
 * moves the context on by one week.
 */
function WeekState({ week, children }: PropsWithChildren<{ week: Week }>) {
  const [focusedWeek, setFocusedWeek] = useState(week);
  return (
    <SchedulerWeekContext.Provider value={{ ...SchedulerWeekContext.defaultContext, focusedWeek }}>
      <Text onPress={() => setFocusedWeek(addWeeks(week, 1))}>A new week begins</Text>
      {children}
    </SchedulerWeekContext.Provider>
  );
}

/** Over the focused week and the one after it. */
async function openSheet() {
  // The spy is shared by the whole module, so calls and answers from the test before must go.
  upload.mockReset();
  const plan = emptyWeek();
  await mount(
    <WeekState week={plan.week}>
      <AWeekView week={plan.week} />
      <AWeekView week={addWeeks(plan.week, 1)} />
      <UploadSchedule render={(open) => <Text onPress={open}>Begin</Text>} />
    </WeekState>,
    { ...plan, as: 'manager' },
  );
  await screen.findAllByText('Scheduling made easier');
  await press('Begin');
  return {
    ...plan,
    // Saves a real file and answers with its key, in the shape of a successful upload.
    stored: () => ({ key: plan.company.files.save('week.jpg', Buffer.from('a week'), 'image/jpeg').key }),
    attached: () => plan.db.SchedulePhoto.list({ scheduleId: plan.scheduleId }),
  };
}

test('failed uploads are said, and the photos that arrive show in their week alone', async () => {
  const { at, stored, attached } = await openSheet();
  await press('Upload');
  await screen.findByText('Please select at least a photo');
  await press('Select photos');
  // The photos must still go to the first week, which the last line of this test checks.
  await press('A new week begins');

  upload.mockResolvedValue({ error: 'No line' });
  await press('Upload');
  await screen.findByText(/^Failed to upload schedule photos/);
  expect(upload.mock.calls.map(([path]) => path)).toEqual(['file:///a.jpg', 'file:///b.jpg']);

  // Only the first upload gets this answer. The second falls back to the error set above, hence '1
  // of 2'.
  upload.mockResolvedValueOnce(stored());
  await press('Upload');
  // Two week views are mounted, so a single label means that the photo shows in just one of them.
  expect(await screen.findAllByLabelText('Photo 1')).toHaveLength(1);
  expect(screen.queryByText('Schedule Upload')).not.toBeOnTheScreen();
  await screen.findByText(/^Some photos failed to upload.*1 of 2/);
  // The period runs up to one millisecond before the next week starts.
  expect(attached()).toMatchObject([{ from: at(0), to: new Date(Date.parse(at(168)) - 1).toISOString() }]);
});

test('photos whose answer was lost are attached once, to the schedule from which the sheet was opened', async () => {
  const { company, stored, attached } = await openSheet();
  // Makes a new file for each call, where a fixed resolved value would give both photos the same
  // key.
  upload.mockImplementation(async () => stored());
  await press('Select photos');
  // Clears the selected schedule after the sheet was opened; the photos must still reach the one
  // it was opened from.
  act(() => AppStoreSetup.store.dispatch(AppAction.Scheduling.SetSelectedSchedule(undefined)));
  // The server does the work but its answer is lost: the error shows, yet two photos are attached.
  // Sending again must leave it at two.
  company.faults.add({ operation: 'UploadSchedulePhotoMutation', kind: 'cut' });
  await press('Upload');
  await screen.findByText(/Check your internet connection/);
  expect(attached()).toHaveLength(2);
  await press('Upload');
  await waitFor(() => expect(screen.queryByText('Schedule Upload')).not.toBeOnTheScreen());
  expect(attached()).toHaveLength(2);
});

test('nothing is attached once the sheet is cancelled', async () => {
  const { stored } = await openSheet();
  // Keeps the upload pending until `arrive` is called, so that Cancel comes first.
  let arrive = () => {};
  upload.mockReturnValue(
    new Promise((resolve) => {
      arrive = () => resolve(stored());
    }),
  );
  await press('Select photos');
  await press('Upload');
  await press('Cancel');
  // Watched only from here, so the recorded requests are those made after Cancel.
  const requests = jest.spyOn(globalThis, 'fetch');
  // Waiting for a frame gives a continued upload the chance to send its request before the check.
  await act(async () => {
    arrive();
    await new Promise(requestAnimationFrame);
  });
  expect(JSON.stringify(requests.mock.calls)).not.toContain('UploadSchedulePhotoMutation');
});
