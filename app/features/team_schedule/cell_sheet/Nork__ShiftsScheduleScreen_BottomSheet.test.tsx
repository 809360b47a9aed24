/*
 * Mounts a week of the grid together with the cell sheet and follows one press through both: the
 * cell stores its entries, the sheet lists them, and a row opens its details and empties the store
 * again. It runs once for a manager and once for an employee, who differ only in the add button.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__ShiftsScheduleScreen_BottomSheet as CellSheet } from '#/features/team_schedule/cell_sheet/Nork__ShiftsScheduleScreen_BottomSheet';
import { Nork__ShiftsScheduleScreen_AWeekView as AWeekView } from '#/features/team_schedule/week/Nork__ShiftsScheduleScreen_AWeekView';
import { navigate } from '#/navigation/api/navigate';
import { emptyWeek } from '#/testing/emptyWeek';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { person } from '#server/sample/people';

test.each([
  ['manager', true],
  ['employee', false],
] as const)("the %s sees a day's entries, latest first, and opens one", async (as, mayAdd) => {
  const plan = emptyWeek();
  const { db, at } = plan;
  plan.addShift('employee', 9, 'CONFIRMED');
  // A sample entry without recurrence serves as the pattern. Its id is left out so that each added
  // entry gets its own.
  const { id: _, ...pattern } = db.Availability.find({ recurrenceId: null })!;
  const entry = { ...pattern, userId: person(db, 'employee').id, allDay: false };
  // The hours count from the start of the week: 33 is 24 + 9, so Tuesday 9:00, and 38 is Tuesday
  // 14:00. The earlier entry is added first, so the order expected below can't come from insertion
  // alone.
  const { id } = db.Availability.add({ ...entry, type: 'UNAVAILABILITY', from: at(33), to: at(36) });
  db.Availability.add({ ...entry, type: 'PREFERRED_WORKING_TIME', from: at(38), to: at(42) });
  await mount(
    <>
      <AWeekView week={plan.week} />
      <CellSheet />
    </>,
    { ...plan, as },
  );
  fireEvent.press(await screen.findByLabelText(/^Emma Castillo, Tuesday 8, Unavailable/));
  await screen.findByText('Tue, 8 Jun');
  const [first, second] = screen.getAllByText(/^Tue, 08 Jun • /);
  // Either a 12-hour or a 24-hour clock is accepted.
  expect(first).toHaveTextContent(/2:00p — 6:00p|14:00 — 18:00/);
  expect(second).toHaveTextContent(/9:00a? — 12:00/);
  expect(screen.queryByLabelText('Add') !== null).toBe(mayAdd);

  await press('Unavailable');
  expect(navigate.ref.getCurrentRoute()).toMatchObject({
    name: 'AVAILABILITY_DETAILS_SCREEN',
    params: { id },
  });
  // Opening the details must also clear the cell, or the sheet would still be open on return.
  expect(AppStoreSetup.getAppState().scheduling.bottomSheetData).toBeUndefined();
});
