/*
 * Runs the day screen against the in-memory server, on a day filled with shifts made for each
 * test. `dayWith` adds the shifts and returns their ids with a function that opens the screen. The
 * tests check the figures, the sections, deletion and failed queries, often through the total of
 * hours, since each shift counts for 7.5.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Nork__ShiftsDateDetailsScreen } from '#/features/schedule_views/day/Nork__ShiftsDateDetailsScreen';
import { ShiftsNorkQuery } from '#/features/shifts/ShiftListOperations';
import { navigate } from '#/navigation/api/navigate';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import type { Shift } from '#server/records';
import { type PersonName, person } from '#server/sample/people';
import { createServer } from '#server/start';

/**
 * Months count from zero, so this is 4 March, at noon on the device's clock.
 */
const date = new Date(2020, 2, 4, 12).toISOString();
const times = { startTime: '2020-03-04T09:00:00.000Z', endTime: '2020-03-04T17:00:00.000Z' };

/**
 * Written on each render of `PageOverList`, so a test can read what the other list holds at that
 * moment.
 */
let listed: string[] = [];

/** Another list of the same shifts lies under the page, as the week grid does. */
function PageOverList() {
  const { items } = ShiftsNorkQuery.use({ filter: { fromTime: times.startTime, toTime: times.endTime } });
  listed = items.map(({ id }) => id).sort();
  return <Nork__ShiftsDateDetailsScreen />;
}

/** A day long before the sample company's, with shifts of seven and a half hours. */
function dayWith(...shifts: (Partial<Shift> & { of?: PersonName })[]) {
  // A sample shift lends the fields that a test does not care about. Its id is left out so that
  // the database gives a new one, and a test's own fields come last so that they win over the
  // defaults.
  const company = createServer();
  const { db } = company;
  const { id: _, ...model } = db.Shift.find({ note: 'Please confirm by tonight.' })!;
  const ids = shifts.map(({ of, ...fields }) => {
    // Without `of` the shift has no assignee, and shows as an open shift.
    const assigneeId = of ? person(db, of).id : null;
    return db.Shift.add({
      ...model,
      ...times,
      timezone: 'UTC',
      breakDuration: 30,
      state: 'DRAFT',
      assigneeId,
      ...fields,
    }).id;
  });
  // `params` come after the date, so a test can add `sectionKeys`, or even replace the date.
  const open = (params?: object) =>
    mount(<PageOverList />, { as: 'owner', company, params: { date, ...params } });
  return { company, db, ids, open, nameOf: (who: PersonName) => person(db, who).name };
}

/**
 * Waits for one animation frame inside `act`, so that work put off until the next frame is done
 * before the test goes on.
 */
const onNextFrame = (event: () => void) =>
  act(async () => {
    event();
    await new Promise(requestAnimationFrame);
  });
const hold = (text: string) => onNextFrame(() => fireEvent(screen.getByText(text), 'longPress'));
const pressDelete = () => onNextFrame(() => fireEvent.press(screen.getByLabelText('Delete')));

// Answers a question at once by pressing its first button, so pressing Delete here also confirms
// it.
beforeEach(() => {
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
});
afterEach(() => jest.restoreAllMocks());

test('the figures count every page', async () => {
  // 3 + 57 = 60 shifts of 7.5 hours make 450.0. The employee has two of them and counts once, and
  // open shifts add nobody, which leaves 2 people.
  await dayWith({ of: 'employee' }, { of: 'employee' }, { of: 'contractor' }, ...Array(57).fill({})).open();
  await screen.findByText('450.0');
  expect(screen.getByText('60')).toBeOnTheScreen();
  expect(screen.getByText('2')).toBeOnTheScreen();
});

test('a night stands on the evening on which it begins, and on the next day while somebody works it', async () => {
  // Both nights last eight hours less a break of 30 minutes. The one from the 3rd stays only where
  // it is ON_SHIFT; with the manager's night that makes 2 × 7.5 = 15.0.
  const before = { startTime: '2020-03-03T22:00:00.000Z', endTime: '2020-03-04T06:00:00.000Z' };
  const night = { startTime: '2020-03-04T22:00:00.000Z', endTime: '2020-03-05T06:00:00.000Z' };
  const { open, nameOf } = dayWith(
    { of: 'employee', state: 'FINISHED', ...before },
    { of: 'contractor', state: 'ON_SHIFT', ...before },
    { of: 'manager', ...night },
  );
  await open();
  await screen.findByText('15.0');
  expect(screen.getByText(nameOf('contractor'))).toBeOnTheScreen();
  expect(screen.queryByText(nameOf('employee'))).not.toBeOnTheScreen();
});

test('sections stand in their order, and can be narrowed to one without the figures', async () => {
  // UNFINISHED has no section of its own and should land under Scheduled; the shift without fields
  // is a draft.
  const day = dayWith(
    { state: 'PROCESSED' },
    { state: 'ABSENT' },
    {},
    { state: 'UNFINISHED' },
    { state: 'REJECTED' },
  );
  const headings = async () =>
    (await screen.findAllByText(/^(Finished|Absent|Draft|Scheduled|Rejected)$/)).map(
      ({ props }) => props.children,
    );
  const first = await day.open({ sectionKeys: [] });
  expect(await headings()).toEqual(['Rejected', 'Scheduled', 'Draft', 'Absent', 'Finished']);
  first.unmount();
  // Nobody is late on this day, so the narrowed page shows its empty text although the day has
  // shifts.
  await day.open({ sectionKeys: ['LATE'] });
  await screen.findByText(/All currently late shifts on Wednesday, 04 March 2020/);
  expect(screen.queryByText('Total hours')).not.toBeOnTheScreen();
});

test('exactly the selected shifts are deleted, and leave the other lists too', async () => {
  const { db, ids, open, nameOf } = dayWith(
    { of: 'employee' },
    { of: 'contractor' },
    {},
    { of: 'manager', state: 'PROCESSED' },
  );
  await open();
  await screen.findByText('30.0');
  // A processed shift cannot be selected: after the long press the figures are still there.
  await hold(nameOf('manager'));
  expect(screen.getByText('Total hours')).toBeOnTheScreen();

  await hold(nameOf('employee'));
  // While selecting, a press toggles. The contractor goes in and out again, which leaves the
  // employee's shift and the open one.
  for (const name of [nameOf('contractor'), 'Open Shift', nameOf('contractor')]) await press(name);
  await pressDelete();
  await screen.findByText('2 shifts deleted');
  await screen.findByText('15.0');
  // The contractor's and the manager's shifts remain, 2 × 7.5 = 15.0 hours.
  const left = [ids[1], ids[3]];
  expect(ids.filter((id) => db.Shift.get(id))).toEqual(left);
  expect(listed).toEqual(left.sort());

  // With the selection gone, a press opens the shift again instead of toggling it.
  await press(nameOf('contractor'));
  expect(navigate.ref.getCurrentRoute()).toMatchObject({
    name: 'SHIFT_DETAILS_SCREEN',
    params: { id: ids[1] },
  });
});

test('a shift that can no longer be deleted refuses the batch, and then drops out of the selection', async () => {
  const { db, ids, open, nameOf } = dayWith({ of: 'employee' }, { of: 'contractor' });
  await open();
  await screen.findByText('15.0');
  await hold(nameOf('employee'));
  await press(nameOf('contractor'));
  // Changed on the server alone, so the app still takes the shift for a draft when it sends the
  // batch.
  db.Shift.update(db.Shift.get(ids[1])!, { state: 'PROCESSED' });
  await pressDelete();
  await screen.findByText('Error');
  // The count falls from 2 to 1 once the processed shift has left the selection, while both shifts
  // still exist.
  await screen.findByText('1');
  expect(ids.filter((id) => db.Shift.get(id))).toEqual(ids);

  await pressDelete();
  await waitFor(() => expect(ids.filter((id) => db.Shift.get(id))).toEqual([ids[1]]));
  await screen.findByText('1 shift deleted');
});

// The page needs both queries. If either is lost, it must offer a retry and show neither the empty
// text nor figures, which would be zeros.
test.each(['DateShiftsQuery', 'TimeCardsQuery'])(
  'without %s the day is not called empty',
  async (operation) => {
    const { company, open } = dayWith();
    company.faults.add({ operation, kind: 'drop' });
    await open();
    await screen.findByText('Retry');
    expect(screen.queryByText(/No data here yet|Total hours/)).not.toBeOnTheScreen();
    await press('Retry');
    await screen.findByText('No data here yet');
  },
);
