/*
 * Tests viewing and deleting schedule photos through the whole week view, against a sample
 * database. The shared helper adds two photos that differ only in their records, opens the second
 * and waits for the counter. Each test then checks what the given person can do from there.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Nork__ShiftsScheduleScreen_AWeekView as AWeekView } from '#/features/team_schedule/week/Nork__ShiftsScheduleScreen_AWeekView';
import { alert } from '#/platform/alert';
import { emptyWeek } from '#/testing/emptyWeek';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import type { PersonName } from '#server/sample/people';

/** Two photos with one address. */
async function openSecondPhoto(as: PersonName) {
  const plan = emptyWeek();
  const { db, scheduleId, at } = plan;
  plan.addShift('employee', 9, 'CONFIRMED');
  const { photo, timezone } = db.SchedulePhoto.list()[0]!;
  // Both calls use the same address and period, so only the id can tell the two photos apart.
  const add = () => db.SchedulePhoto.add({ photo, timezone, scheduleId, from: at(0), to: at(100) });
  // The second photo is the one to be deleted, so only the first is kept, as the expected
  // remainder.
  const [first] = [add(), add()];
  await mount(<AWeekView week={plan.week} />, { ...plan, as });
  fireEvent.press(await screen.findByLabelText('Photo 2'));
  await screen.findByText('2/2');
  return { ...plan, first };
}

test('a manager deletes the very photo that shows, and can try again after a refusal', async () => {
  // Answers the confirmation at once by pressing its first button, which is the one that deletes.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [destroy]) => destroy?.onPress?.());
  const { company, db, scheduleId, first } = await openSecondPhoto('manager');
  company.faults.add({ operation: 'DestroySchedulePhotoMutation', kind: 'refuse', message: 'Not today' });
  fireEvent.press(screen.getByLabelText('More options'));
  fireEvent.press(await screen.findByText('Delete Photo'));
  await screen.findByText('Not today');
  // The menu is still open after the refusal, so "More options" is not pressed again.
  await press('Delete Photo');
  await screen.findByText('Photo deleted');
  // Had the photo been looked up by address, the first could have been deleted instead.
  expect(db.SchedulePhoto.list({ scheduleId })).toEqual([first]);
  expect(screen.queryByLabelText('Photo 2')).not.toBeOnTheScreen();
  // The counter, such as "2/2", belongs to the viewer, so its absence shows that the viewer has
  // closed.
  expect(screen.queryByText(/^\d\/\d$/)).not.toBeOnTheScreen();
});

test('an employee only looks', async () => {
  await openSecondPhoto('employee');
  expect(screen.queryByLabelText('More options')).not.toBeOnTheScreen();
});
