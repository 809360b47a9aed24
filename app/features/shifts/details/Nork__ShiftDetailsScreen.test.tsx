/*
 * Runs the shift page against a test server with sample data, from the buttons that a role is
 * offered to what a press changes. Most tests go through `open`, which adds a shift of their own
 * and mounts the page over a cached list; the others look for a sample shift that already has the
 * claims, series or client they need. Results are checked in up to three places: the texts on the
 * page, the server's record, and `listed`, the module variable that the mounted list writes on
 * each render.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Nork__ShiftDetailsScreen } from '#/features/shifts/details/Nork__ShiftDetailsScreen';
import { ShiftsNorkQuery } from '#/features/shifts/ShiftListOperations';
import { navigate } from '#/navigation/api/navigate';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import type { Shift } from '#server/records';
import { type PersonName, person } from '#server/sample/people';
import { createServer } from '#server/start';

const hour = 3_600_000;
/**
 * Counts from now, and a negative number lies in the past: -0.5 is half an hour ago.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * hour).toISOString();

/** The ids in a cached list of one schedule's shifts, as the screen under the page would show them. */
let listed: string[] | undefined;

/**
 * Keeps a list query mounted together with the page, so that a test can see whether an action on
 * the page also updates the lists in the cache.
 */
function PageOverList({ filter }: { filter: object }) {
  const { items, initialLoading } = ShiftsNorkQuery.use({ filter, first: 1000 });
  // Undefined while loading, so that a wait can tell a list that hasn't come yet from one that is
  // empty.
  listed = initialLoading ? undefined : items.map(({ id }) => id);
  return <Nork__ShiftDetailsScreen />;
}

/**
 * A test names the assignee as a person; `open` turns the name into an `assigneeId`.
 */
type Fields = Partial<Shift> & { assignee?: PersonName };

/** Opens a new shift at Harbour Street, far enough ahead to clash with no other. */
async function open(as: PersonName, { assignee, ...fields }: Fields, filter: object = { scheduleIds: [] }) {
  const company = createServer();
  const { db } = company;
  // A sample shift serves as the template for the required fields. Its id is left out, so that the
  // copy gets its own.
  const { id: _, ...model } = db.Shift.find({ note: 'Please confirm by tonight.' })!;
  const assigneeId = assignee ? person(db, assignee).id : null;
  const times = { startTime: inHours(2000), endTime: inHours(2008) };
  // The order of the spreads matters: `fields` comes last, so a test can replace the times, the
  // note or anything else taken from the template.
  const { id } = db.Shift.add({ ...model, note: null, assigneeId, ...times, ...fields });
  await mount(<PageOverList filter={filter} />, { as, company, params: { id } });
  await screen.findByText('Unpaid Break');
  // The list must have loaded before the test acts. Otherwise a later "not in the list" could pass
  // merely because nothing was there yet.
  await waitFor(() => expect(listed).toBeDefined());
  // `saved` is a function because it must read the record anew each time; it gives undefined once
  // the shift is deleted.
  return { company, db, id, saved: () => db.Shift.get(id) };
}

async function openMenu() {
  fireEvent.press(screen.getByLabelText('More options'));
  await screen.findByLabelText('Close');
}

/**
 * Keeps the order of `texts`, not that of the screen, so an expected list has to follow the order
 * of the list passed in.
 */
const shown = (texts: string[]) => texts.filter((text) => screen.queryByText(text));

beforeEach(() => {
  // Answers each question at once by pressing its first button, so a test sees only what follows
  // from agreeing.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
  // The claim's refetches name lists that are not open here.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

/**
 * A shift that is under way: it began half an hour ago and ends in four hours.
 */
const late = { state: 'LATE', startTime: inHours(-0.5), endTime: inHours(4) } as const;

// `bottom` is what the page shows at once, `menu` what is added when the menu opens. An empty
// `menu` means that the button for it is missing too.
test.each<[PersonName, Fields, bottom: string[], menu: string[]]>([
  ['manager', { state: 'DRAFT' }, ['Publish shift'], ['Edit Shift', 'Delete Shift']],
  ['employee', { state: 'OPENING' }, ['Claim'], []],
  ['employee', { state: 'ASSIGNED', assignee: 'employee' }, ['Cannot Work', 'Confirm'], []],
  ['employee', { state: 'CONFIRMED', assignee: 'employee' }, [], ['Cannot Work']],
  ['employee', { state: 'CONFIRMED', assignee: 'manager' }, [], []],
  ['manager', { state: 'REJECTED', assignee: 'employee' }, ['Reassign Shift'], ['Delete Shift']],
  [
    'owner',
    { ...late, assignee: 'owner' },
    [],
    ['Edit Shift', 'Reassign Shift', 'Cannot Work', 'Delete Shift'],
  ],
  ['owner', { state: 'PROCESSED', assignee: 'employee' }, [], []],
])('the %s is offered for %j', async (as, fields, bottom, menu) => {
  // Each possible action, in the order in which the table's rows have to name theirs.
  const all = [
    'Publish shift',
    'Claim',
    'Edit Shift',
    'Reassign Shift',
    'Cannot Work',
    'Confirm',
    'Delete Shift',
  ];
  await open(as, fields);
  expect(shown(all)).toEqual(bottom);
  if (menu.length === 0) return expect(screen.queryByLabelText('More options')).toBeNull();
  await openMenu();
  // The bottom button can still be found behind the open menu, so it is taken out first. An action
  // that stands in both places, like "Reassign Shift" on a rejected shift, therefore counts for
  // the bottom only.
  expect(shown(all).filter((text) => !bottom.includes(text))).toEqual(menu);
});

test.each([
  ['employee', 'BD'],
  ['manager', 'BD (06:00 AM)'],
] as const)('the %s reads a night until business declines on the shift’s own clock', async (as, end) => {
  // In June, Auckland is 12 hours ahead of UTC: 10:00Z is 10 PM on the 10th and 18:00Z is 6 AM on
  // the 11th. The page names the day on which the shift starts. The 8 hours less a break of 45
  // minutes make 7h 15m.
  const times = { startTime: '2036-06-10T10:00:00.000Z', endTime: '2036-06-10T18:00:00.000Z' };
  const zone = { timezone: 'Pacific/Auckland', endType: 'BUSINESS_DECLINE' } as const;
  await open(as, {
    ...times,
    ...zone,
    state: 'CONFIRMED',
    assignee: 'employee',
    breakDuration: 45,
    note: ' \n',
  });
  const texts = ['10:00 PM', end, '🌓', 'Tuesday, 10 June 2036', '7h 15m', 'Notes from Norvik'];
  // The note of only a space and a line break counts as none, so its heading is asked for but must
  // not be among the texts found.
  expect(shown([...texts, 'Notes from Managers'])).toEqual(texts);
});

test('the job site goes to a map application by its coordinates, or else to the browser', async () => {
  // Only the first call fails, as on a device without a map application. That is what sends the
  // page on to the browser.
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('No application'));
  const { db, saved } = await open('employee', { state: 'OPENING' });
  // The coordinates come from the record, so the test holds for whichever job site the template
  // has.
  const { geoLat, geoLong } = db.JobSite.get(saved()!.jobSiteId!)!;
  await press('📍 Open in Maps');
  expect(openURL.mock.calls).toEqual([
    [expect.stringMatching(`^(geo|maps):.*${geoLat},${geoLong}`)],
    [expect.stringMatching(`^https:.*query=${geoLat},${geoLong}$`)],
  ]);
});

test('a published draft waits for its assignee', async () => {
  const { saved } = await open('manager', { state: 'DRAFT', assignee: 'employee' });
  await press('Publish shift');
  // Publishing takes two presses: the button only opens the choice of how to publish. This choice
  // leads to ASSIGNED, where the assignee still has to answer.
  await press('Notify and require confirmation');
  await screen.findByText('Shift published');
  expect(screen.getByText(/Emma to confirm$/)).toBeOnTheScreen();
  expect(saved()?.state).toBe('ASSIGNED');
});

test('a confirmation that got lost leaves both answers open; only rejecting asks', async () => {
  const { company, saved } = await open('employee', { state: 'ASSIGNED', assignee: 'employee' });
  // The request gets no answer, so the page can't know the outcome and must leave both buttons
  // usable.
  company.faults.add({ operation: 'ConfirmShiftMutation', kind: 'drop' });
  await press('Confirm');
  await screen.findByText(/Check your internet connection/);
  expect(alert.show).not.toHaveBeenCalled();

  await press('Cannot Work');
  await screen.findByText('Shift rejected');
  expect(alert.show).toHaveBeenCalledWith('', 'Reject this shift?', expect.anything());
  // Rejecting went through the question, which the mock agreed to. Afterwards the page offers no
  // "Confirm" any more.
  expect([saved()?.state, shown(['Confirm'])]).toEqual(['REJECTED', []]);
});

test('a claimed shift leaves the open ones', async () => {
  // The filter `userIds: ['NULL']` picks shifts that nobody has, so the new one starts in the list
  // and has to leave it once claimed.
  const { id } = await open('employee', { state: 'OPENING' }, { userIds: ['NULL'] });
  expect(listed).toContain(id);
  await press('Claim');
  await screen.findByText('Shift claimed');
  await waitFor(() => expect(listed).not.toContain(id));
});

test.each<[string, Fields, object]>([
  ['Claim', { state: 'OPENING' }, { userIds: ['NULL'] }],
  ['Confirm', { state: 'ASSIGNED', assignee: 'employee' }, { shiftStates: ['ASSIGNED'] }],
  ['Cannot Work', { state: 'ASSIGNED', assignee: 'employee' }, { shiftStates: ['ASSIGNED'] }],
])('"%s" on a shift that has gone to somebody else shows whose it is now', async (button, fields, filter) => {
  const { db, id, saved } = await open('employee', fields, filter);
  // Changes the record behind the page's back, after it has loaded. The page still offers the
  // button, and only the press reveals that the shift has gone.
  db.Shift.update(saved()!, { state: 'CONFIRMED', assigneeId: person(db, 'manager').id });
  await press(button);
  await screen.findByText('Error');
  // An error message alone isn't enough: the page must load the shift again, show the new assignee
  // and drop the outdated button.
  await screen.findByText('Confirmed by Marcus');
  expect(shown([button])).toEqual([]);
  await waitFor(() => expect(listed).not.toContain(id));
});

test('a claim that was withdrawn before the manager decides shows as canceled', async () => {
  const company = createServer();
  const { db } = company;
  // A sample shift with a rejected request is looked up because it also has a pending one, which
  // the next steps work on.
  const { shiftId: id } = db.ShiftClaimRequest.find({ state: 'REJECTED' })!;
  await mount(<Nork__ShiftDetailsScreen />, { as: 'owner', company, params: { id } });
  const approve = await screen.findByLabelText('Approve');
  // Must come after the "Approve" button has been found, since a page that loaded later would show
  // the request as canceled from the start.
  db.ShiftClaimRequest.update(db.ShiftClaimRequest.find({ shiftId: id, state: 'PENDING' })!, {
    state: 'CANCELED',
  });
  fireEvent.press(approve);
  await screen.findByText('Canceled');
});

test('a claim that needs approval can be withdrawn, and then made again', async () => {
  await open('employee', { state: 'OPENING', requireClaimApproval: true });
  await press('Claim');
  await screen.findByText('Shift claim requested');
  // With the request pending, the person can't claim twice, and as the one who asked gets no
  // "Approve" either.
  expect([shown(['Claim']), screen.queryByLabelText('Approve')]).toEqual([[], null]);

  fireEvent.press(screen.getByLabelText('Withdraw'));
  await screen.findByText('Canceled');
  // Only a pending request hides the button, so a canceled one brings it back.
  expect(screen.getByText('Claim')).toBeOnTheScreen();
});

test('a manager approves a claim, which takes the shift off the open ones', async () => {
  const company = createServer();
  const { db } = company;
  const { shiftId: id } = db.ShiftClaimRequest.find({ state: 'REJECTED' })!;
  await mount(<PageOverList filter={{ userIds: ['NULL'] }} />, { as: 'owner', company, params: { id } });
  await waitFor(() => expect(listed).toContain(id));
  fireEvent.press(await screen.findByLabelText('Approve'));
  await screen.findByText('Claim request approved');
  const labels = screen.getAllByText(/^(Approved|Rejected)$/).map(({ props }) => props.children);
  // Both requests keep their row: the one just approved, and the one that was rejected in the
  // sample data.
  expect(labels).toEqual(['Approved', 'Rejected']);
  expect(screen.getByText(/^Confirmed by/)).toBeOnTheScreen();
  await waitFor(() => expect(listed).not.toContain(id));
});

test('a refused delete keeps the shift; the next one takes it off the lists', async () => {
  const back = jest.spyOn(navigate, 'back');
  const { company, id, saved } = await open('manager', { state: 'DRAFT' }, { shiftStates: ['DRAFT'] });
  company.faults.add({ operation: 'DestroyShiftMutation', kind: 'refuse' });
  await openMenu();
  await press('Delete Shift');
  await screen.findByText('Error');
  // After the refusal the shift is still listed and the page has not gone back.
  expect([listed?.includes(id), back.mock.calls.length]).toEqual([true, 0]);

  // Pressed again without opening the menu anew, as a person would after the error.
  await press('Delete Shift');
  await screen.findByText('Shift deleted');
  await waitFor(() => expect(listed).not.toContain(id));
  // The record is gone, and the page went back exactly once over both attempts.
  expect([saved(), back.mock.calls.length]).toEqual([undefined, 1]);
});

test('a series is deleted from one shift on, and a second tap sends no wider delete', async () => {
  const company = createServer();
  const { db } = company;
  const { recurrenceId, assigneeId } = db.Shift.find({ note: 'Weekly stocktaking' })!;
  const series = () => db.Shift.list({ recurrenceId }).map(({ id }) => id);
  // The page opens on the second shift, so that there is one before it that must survive and one
  // after it that must go.
  const [first, second, third] = series();
  const filter = { userIds: [assigneeId] };
  await mount(<PageOverList filter={filter} />, { as: 'owner', company, params: { id: second } });
  await waitFor(() => expect(listed).toContain(third));
  await screen.findByText('Unpaid Break');
  await openMenu();
  await press('Delete Shift');
  await press('This and future shifts');
  // The question is still fading away.
  fireEvent.press(screen.getByText('All shifts', { includeHiddenElements: true }));

  await waitFor(() => expect(listed).not.toContain(third));
  expect(listed).toContain(first);
  // Had the tap on "All shifts" counted, the first would be gone as well. "This and future" takes
  // the second and all later ones.
  expect(series()).toEqual([first]);
  // A series asks with a choice of its own, so the plain question must not come on top.
  expect(alert.show).not.toHaveBeenCalled();
});

test.each([
  ['owner', true],
  ['employee', false],
] as const)('the %s finds the timesheet of a colleague’s finished shift: %s', async (as, isShown) => {
  const company = createServer();
  const { db } = company;
  const scheduleId = db.Schedule.find({ name: 'Harbour Street' })!.id;
  // A shift of the employee's own would show its timesheet for another reason, so one of a
  // colleague is picked.
  const { id } = db.Shift.list({ state: 'FINISHED', scheduleId }).find(
    ({ assigneeId }) => assigneeId !== person(db, 'employee').id,
  )!;
  await mount(<Nork__ShiftDetailsScreen />, { as, company, params: { id } });
  await screen.findByText(/^Finished by/);
  if (!isShown) return expect(screen.queryByText(/^Timesheet/)).toBeNull();
  fireEvent.press(await screen.findByText(/^Timesheet \(\w+\)$/));
  // The shift doesn't name its timesheet; the way leads over the time card, to which the timesheet
  // refers.
  const timesheet = db.Timesheet.find({ referenceObjectId: db.TimeCard.find({ shiftId: id })!.id })!;
  await waitFor(() =>
    expect(navigate.ref.getCurrentRoute()).toMatchObject({
      name: 'TIMESHEET_DETAILS_SCREEN',
      params: { id: timesheet.id },
    }),
  );
});

test('the rows of a shift lead to its client’s notes and to its offers, oldest first and without cancelled ones', async () => {
  const company = createServer();
  const { db } = company;
  const { id, clientId, assigneeId } = db.Shift.find((shift) => shift.clientId !== null)!;
  const offer = (state: 'PENDING' | 'REFUSED' | 'CANCELED', hours: number) =>
    db.ShiftOffer.add({ shiftId: id, requesterId: assigneeId!, state, createdAt: inHours(hours) });
  // Clears the offers and swaps that the sample shift brings along, so that only the three added
  // below can appear.
  for (const trade of db.ShiftOffer.list({ shiftId: id })) db.ShiftOffer.remove(trade);
  for (const trade of db.ShiftSwap.list({ shiftId: id })) db.ShiftSwap.remove(trade);
  // Added from newest to oldest, against the order expected on the page. Rows in order of creation
  // time therefore can't come from the order of insertion.
  const pending = offer('PENDING', -1);
  offer('CANCELED', -2);
  offer('REFUSED', -3);
  await mount(<Nork__ShiftDetailsScreen />, { as: 'employee', company, params: { id } });
  // The number of notes on the client, which stands in the row that leads to them.
  const notes = await screen.findByText('1');
  const offers = screen.getAllByText(/offer/i);
  // The refused offer is 3 hours old and comes first, the pending one is 1 hour old and comes
  // second, and the canceled one is missing. That makes `offers[1]` the pending offer below.
  expect(offers.map(({ props }) => /refused|declined/i.test(props.children))).toEqual([true, false]);

  for (const [row, name, params] of [
    [notes, 'CLIENT_DETAILS_SCREEN', { clientId }],
    [offers[1]!, 'SHIFT_OFFER_DETAILS_SCREEN', { id: pending.id }],
  ] as const) {
    fireEvent.press(row);
    await waitFor(() => expect(navigate.ref.getCurrentRoute()).toMatchObject({ name, params }));
  }
});
