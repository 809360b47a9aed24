/*
 * Fills the export form as a payroll admin would and reads the file that the server saves. Six
 * timesheets are stored, of which four each miss one condition: the day, the state, the person or
 * the schedule. Their durations serve as marks by which they are found in the file.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { Nork__TimesheetsExportScreen } from '#/features/timesheets/export/Nork__TimesheetsExportScreen';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { pick } from '#/testing/pick';
import { press } from '#/testing/press';
import { replaceTimesheets } from '#/testing/replaceTimesheets';
import { turnWheel } from '#/testing/turnWheel';
import type { Timesheet } from '#server/rules/timesheets';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

test('the file holds the approved timesheets of the chosen days, schedule and people', async () => {
  const company = createServer();
  const { db } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const schedule = db.Schedule.find({ name: 'Harbour Street' })!;
  const { id, name } = person(db, 'employee');
  // Half an hour from the given hour in UTC: "2024-03-07T16" runs from 16:00 to 16:30, which in
  // Tokyo is 01:00 to 01:30 on 8 March.
  const at = (time: string, timezone = 'UTC') => ({
    from: `${time}:00:00.000Z`,
    to: `${time}:30:00.000Z`,
    timezone,
  });
  // Only the first two belong into it: each is on 8 March by its own clock.
  const sheets: Partial<Timesheet>[] = [
    at('2024-03-07T16', 'Asia/Tokyo'),
    at('2024-03-09T06', 'America/Los_Angeles'),
    at('2024-03-08T16', 'Asia/Tokyo'),
    { state: 'SUBMITTED' },
    { employeeId: person(db, 'manager').id },
    { scheduleId: db.Schedule.find({ name: 'Market Hall' })!.id },
  ];
  // Each sheet starts out as one that belongs in the file, and its own entry, spread last,
  // overrides that. The durations 9001 to 9006 follow the order of the list.
  replaceTimesheets(company, sheets.length, (index) => ({
    state: 'APPROVED',
    totalDuration: 9001 + index,
    ...at('2024-03-08T12'),
    ...sheets[index],
  }));
  const save = jest.spyOn(company.files, 'save');
  await mount(<Nork__TimesheetsExportScreen />, { as: 'payroll', company });

  // The first press unfolds the row's wheel and the second folds it. Waiting until it is gone
  // keeps the two rows' wheels apart.
  for (const row of ['From', 'To']) {
    await press(row);
    turnWheel('2024-03-08 12:00');
    await press(row);
    await waitFor(() => expect(screen.UNSAFE_queryByType('RNDatePicker' as never)).toBeNull());
  }
  // No restriction, although a payroll admin manages no schedule.
  expect(await pick('Schedule', { __typename: 'Schedule', ...schedule })).not.toHaveProperty(
    'scheduleIds',
    [],
  );
  await screen.findByText(/belong to Harbour Street schedule/);
  await pick('Employees', [{ __typename: 'User', id, name }]);
  await press('Export');
  await waitFor(() => expect(navigate.ref.getCurrentRoute()?.name).toBe('TIMESHEETS_EXPORT_MESSAGE_SCREEN'));
  expect(company.db.Message.list({ kind: 'export' })).toMatchObject([{ to: person(db, 'payroll').email }]);
  // Finds the marks in the file's text. This checks the order too: 9002, which starts later,
  // stands before 9001.
  expect(String(save.mock.lastCall?.[1]).match(/900\d/g)).toEqual(['9002', '9001']);
});
