/*
 * Mounts the open shifts screen against a server with sample data and checks which shifts it
 * finds. The tests share one date in March 2025 and a helper that copies a sample shift into open
 * ones, so that a test states just what differs.
 */
import { act, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { Nork__OpenShiftsScreen } from '#/features/shifts/open_shifts/Nork__OpenShiftsScreen';
import { mount } from '#/testing/mount';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

function prepare() {
  const company = createServer();
  const { db } = company;
  // The id is taken out so that the copies do not share that of the model.
  const { id: _, ...model } = db.Shift.find({ note: 'Please confirm by tonight.' })!;
  // `fields` is spread last, so a test can override the state, the break or the schedule.
  const add = (day: string, end: string, fields = {}) =>
    db.Shift.add({
      ...model,
      state: 'OPENING',
      assigneeId: null,
      breakDuration: 0,
      startTime: `2025-03-${day}T14:00:00.000Z`,
      endTime: `2025-03-${day}T${end}:00.000Z`,
      ...fields,
    });
  const kiosk = db.Schedule.find({ name: 'Airport Kiosk' })!;
  return { company, db, add, kiosk };
}
const params = { date: '2025-03-05T12:00:00.000Z' };

test('the figures count the open shifts of the week in one’s own schedules', async () => {
  const { company, add, kiosk } = prepare();
  // From 14:00 to 22:30 is 8.5 hours, less a break of 30 minutes makes 8; the 2 hours of the next
  // shift bring the total to 10.0.
  add('03', '22:30', { breakDuration: 30 });
  add('05', '16:00');
  // 1 March is the Saturday of the week before. The two shifts after it drop out as well, one as a
  // draft and one for its schedule.
  add('01', '16:00');
  add('05', '16:00', { state: 'DRAFT' });
  add('05', '16:00', { scheduleId: kiosk.id });

  await mount(<Nork__OpenShiftsScreen />, { as: 'employee', company, params });
  await screen.findByText('10.0');
  expect(screen.getAllByText(/^Server/)).toHaveLength(2);
});

test('who manages a schedule without belonging to it finds what its grid shows', async () => {
  const { company, db, add, kiosk } = prepare();
  // With the memberships gone, the kiosk gets into the query through the `schedule` parameter.
  for (const member of db.ScheduleUser.list({ scheduleId: kiosk.id })) db.ScheduleUser.remove(member);
  add('05', '16:00', { scheduleId: kiosk.id });
  await mount(<Nork__OpenShiftsScreen />, {
    as: 'kioskManager',
    company,
    params: { ...params, schedule: { id: kiosk.id, name: kiosk.name } },
  });
  await screen.findByText('2.0');
});

test('a pull brings the open shifts of a schedule that the person has just joined', async () => {
  const { company, db, add, kiosk } = prepare();
  add('05', '16:00', { scheduleId: kiosk.id });
  await mount(<Nork__OpenShiftsScreen />, { as: 'employee', company, params });
  // Waiting for the empty state first shows that the shift was not there before the person joined.
  await screen.findByText('No data here yet');
  const member = { scheduleId: kiosk.id, userId: person(db, 'employee').id, rank: 99 };
  company.in(kiosk.workspaceId!).db.ScheduleUser.add(member);
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await screen.findByText('2.0');
});
