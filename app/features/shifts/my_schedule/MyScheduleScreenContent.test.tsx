/*
 * Runs the schedule screen against a sample server and checks answering, claiming, filtering,
 * refreshing and the survey. Most tests reduce the company to one shift, so that counting cards
 * tells whether that shift is listed. They act through labels and texts on the screen, then look
 * at the screen, the route or the server's record. Confirmation dialogs are answered at once by a
 * mock that is renewed before each test.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { MyScheduleHooks } from '#/features/shifts/my_schedule/MyScheduleHooks';
import { MyScheduleScreenContent } from '#/features/shifts/my_schedule/MyScheduleScreenContent';
import { Nork__MyScheduleScreen_ShiftRowItem } from '#/features/shifts/my_schedule/Nork__MyScheduleScreen_ShiftRowItem';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';
import { navigate } from '#/navigation/api/navigate';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import type { Shift } from '#server/records';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
/**
 * Some effects come later than the default wait of the testing library allows, so these waits get
 * 8 seconds.
 */
const patience = { timeout: 8000 };

/** The company with a single shift, in two days: the employee's, unless it is open. */
function companyWith(fields: Partial<Shift>) {
  const company = createServer();
  const { db } = company;
  const shift = db.Shift.find({ note: 'Please confirm by tonight.' })!;
  for (const other of db.Shift.list()) if (other.id !== shift.id) db.Shift.remove(other);
  for (const leave of db.LeaveRequest.list()) db.LeaveRequest.remove(leave);
  const assigneeId = fields.state === 'OPENING' ? null : shift.assigneeId;
  // `fields` is spread last, so a test can override the times and even the assignee set here.
  db.Shift.update(shift, { startTime: inHours(48), endTime: inHours(52), assigneeId, ...fields });
  // `saved` reads the record anew on each call, so it shows what the server holds after a
  // mutation.
  return { company, db, saved: () => db.Shift.get(shift.id)! };
}

async function open(fields: Partial<Shift>, element: ReactElement = <MyScheduleScreenContent />) {
  const made = companyWith(fields);
  await mount(element, { as: 'employee', company: made.company });
  return made;
}

/**
 * Counts rows by the text that starts with "Server". The query variant returns an empty list
 * instead of throwing, which lets `expectCards(0)` work.
 */
const cards = () => screen.queryAllByText(/^Server/);
const swipeRow = async () => fireEvent.press(await screen.findByLabelText('Actions'));
const expectCards = (count: number) => waitFor(() => expect(cards()).toHaveLength(count));

async function filterBy(state: string) {
  fireEvent.press(screen.getByLabelText('Filter'));
  await screen.findByText('Apply');
  await press(state);
  await press('Apply');
}

beforeEach(() => {
  // Presses the first button of the dialog as soon as it is shown. The code under test must
  // therefore pass its buttons as the third argument, with the agreeing one first.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['Confirm', 'Shift confirmed', 'CONFIRMED'],
  ['Cannot Work', 'Shift rejected', 'REJECTED'],
])('"%s" takes the shift off a list of those to confirm', async (button, banner, state) => {
  const { saved } = await open({ state: 'ASSIGNED' });
  await expectCards(1);
  await filterBy('Awaiting To Confirm');
  await screen.findByText(/^Awaiting to confirm shifts from /);
  await swipeRow();
  fireEvent.press(await screen.findByText(button));
  await screen.findByText(banner);
  // The answered shift no longer has the state that the filter asks for, so the list has to drop
  // it without a reload by the test.
  await screen.findByText('No shifts matched your filter');
  expect(saved().state).toBe(state);
});

test('a refused answer brings the row back, and a failed one leaves its buttons', async () => {
  const { company, saved } = await open({ state: 'ASSIGNED' });
  // Two kinds of failure follow: here the server answers with a refusal, further down the request
  // is lost. After the refusal `swipeRow` finds the row's label again, which shows that the row
  // has come back closed.
  company.faults.add({ operation: 'ConfirmShiftMutation', kind: 'refuse', message: 'Not now' });
  await swipeRow();
  fireEvent.press(await screen.findByText('Confirm'));
  await screen.findByText('Not now');

  company.faults.add({ operation: 'ConfirmShiftMutation', kind: 'drop' });
  await swipeRow();
  fireEvent.press(await screen.findByText('Confirm'));
  await screen.findByText(/Check your internet connection/);
  // The label is there on a closed row, so its absence means that the row is still open and the
  // answer can be tried again.
  expect(screen.queryByLabelText('Actions')).toBeNull();
  expect(saved().state).toBe('ASSIGNED');
});

test('a confirmed shift is given away in the flow for that', async () => {
  const { saved } = await open({ state: 'CONFIRMED' });
  await swipeRow();
  await screen.findByText('Cannot Work');
  await press('Cannot Work');
  // A shift that was confirmed before is not rejected on the spot: the same button leads to a
  // separate flow, which gets the shift's id.
  expect(navigate.ref.getCurrentRoute()).toMatchObject({
    name: 'TRADE_SHIFT_STACK',
    params: { screen: 'CANNOT_WORK_SCREEN', params: { shiftId: saved().id } },
  });
});

describe('claiming', () => {
  async function openTab(fields: Partial<Shift> = {}) {
    const made = await open({ state: 'OPENING', ...fields });
    await press('Open Shifts');
    await expectCards(1);
    // The filter belongs to the tab of one's own shifts, which sets its header buttons only while
    // it is the active one.
    expect(screen.queryByLabelText('Filter')).toBeNull();
    return made;
  }

  test('moves the shift to one’s own', async () => {
    await openTab();
    await swipeRow();
    await screen.findByText('Shift claimed');
    await screen.findByText('No shifts here yet');
    // The claim must show in both tabs: the open list is empty by now, and the shift is counted
    // again among one's own.
    await press('My Shifts');
    await expectCards(1);
  });

  test('that needs approval leaves the row, closed', async () => {
    await openTab({ requireClaimApproval: true });
    await swipeRow();
    await screen.findByText('Shift claim requested');
    await screen.findByLabelText('Actions');
  });

  test.each([false, true])(
    'tells whoever comes second (private scheduling: %s)',
    async (privateScheduling) => {
      const { db, saved } = await openTab();
      for (const workspace of db.Workspace.list())
        db.Workspace.update(workspace, { settings: { ...workspace.settings, privateScheduling } });
      // The colleague takes the shift directly in the database after the list was loaded, so the
      // phone still shows a row that is out of date when it is claimed.
      db.Shift.update(saved(), { state: 'CONFIRMED', assigneeId: person(db, 'inTwoWorkspaces').id });
      await swipeRow();
      await screen.findByText('Somebody else has taken this shift already');
      await expectCards(0);
    },
  );
});

/**
 * This zone is 14 hours ahead of UTC. For a phone on UTC the company's date is thus already
 * tomorrow's from 10:00 on, and a window that began at the company's today would miss a shift 2
 * hours from now.
 */
const farEast = 'Pacific/Kiritimati';

test.each([
  ['My Shifts', 'CONFIRMED', farEast],
  ['Open Shifts', 'OPENING', farEast],
  ['My Shifts', 'CONFIRMED', 'America/New_York'],
] as const)(
  '"%s" shows the next hours while the company has tomorrow already (%s, %s)',
  async (tab, state, timezone) => {
    const { company, db } = companyWith({ state, startTime: inHours(2), endTime: inHours(4), timezone });
    for (const workspace of db.Workspace.list()) db.Workspace.update(workspace, { timezone: farEast });
    await mount(<MyScheduleScreenContent />, { as: 'employee', company });
    await press(tab);
    await expectCards(1);
  },
);

test('a list that could not be loaded says so, and the retry brings an old unfinished shift too', async () => {
  // The shift began 900 hours ago, which is 37.5 days and far before the window. It is listed only
  // because an unfinished shift of one's own is asked for whatever its age.
  const { company } = companyWith({ state: 'UNFINISHED', startTime: inHours(-900), endTime: inHours(-896) });
  // The test counts on this fault being spent by the first load, so that the retry gets through.
  company.faults.add({ operation: 'MyShiftsQuery', kind: 'error' });
  await mount(<MyScheduleScreenContent />, { as: 'employee', company });
  fireEvent.press(await screen.findByText('Retry'));
  await expectCards(1);
});

test('coming back after a while refreshes the list', async () => {
  const setLastRefetchDataAt = jest.fn();
  const tab = {
    ...SchedulerWeekContext.defaultContext,
    lastRefetchDataAt: new Date(0),
    setLastRefetchDataAt,
  };
  await open(
    { state: 'CONFIRMED' },
    <SchedulerWeekContext.Provider value={tab}>
      <MyScheduleScreenContent />
    </SchedulerWeekContext.Provider>,
  );
  await waitFor(() => expect(setLastRefetchDataAt).toHaveBeenCalledTimes(1), patience);
});

test('a survey that is due opens by itself', async () => {
  // The survey date lies two days back and is stored before the screen mounts, because the offer
  // is made on opening.
  const before = [AppAction.Session.SetNextSurveyDate(inHours(-48))];
  await mount(<MyScheduleScreenContent />, { as: 'employee', before });
  await waitFor(
    () => expect(navigate.ref.getCurrentRoute()?.name).toBe('ONBOARDING_SURVEY_SCREEN'),
    patience,
  );
});

/**
 * Fixed once for the module, so that each render asks for the same span. Its 100 hours take in the
 * shift that starts in 48.
 */
const [start, end] = [new Date(), new Date(inHours(100))];

function WithHint() {
  const [shift] = MyScheduleHooks.useMySchedulesQuery(start, end).items1;
  return shift && <Nork__MyScheduleScreen_ShiftRowItem shift={shift} showSwipeButtons />;
}

test('the hint opens a row by itself, and is seen once the row has closed', async () => {
  const isSeen = () => AppStoreSetup.getAppState().walkthrough.viewedShiftItemSwipeButton;
  await open({ state: 'ASSIGNED' }, <WithHint />);
  // Nothing has swiped the row here, so finding the button proves that the hint opened it.
  // Pressing the button closes the row, and only then may the hint count as seen.
  const confirm = await screen.findByText('Confirm', {}, patience);
  expect(isSeen()).toBe(false);
  fireEvent.press(confirm);
  await waitFor(() => expect(isSeen()).toBe(true), patience);
});
