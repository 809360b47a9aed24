/*
 * Tests the first-shift flow from its pure helpers up to the whole chain of screens against a
 * sample server. The long test walks through a real stack navigator, while the later ones mount
 * only the publish page with ready parameters. Faults added to the server make the next matching
 * operation fail, and the database is then read directly to see which shifts are left. Nearly
 * every check comes down to this: failed attempts followed by a new one must leave no surplus
 * shift.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { ZonedTime } from '#/core/time/ZonedTime';
import { assigneesOf, proposedStart } from '#/features/getting_started/first_shift/firstShift';
import { Nork__GetStartedSteps_BuildYourFirstScheduleAssigneeScreen } from '#/features/getting_started/first_shift/Nork__GetStartedSteps_BuildYourFirstScheduleAssigneeScreen';
import { Nork__GetStartedSteps_BuildYourFirstSchedulePublishScreen } from '#/features/getting_started/first_shift/Nork__GetStartedSteps_BuildYourFirstSchedulePublishScreen';
import { Nork__GetStartedSteps_BuildYourFirstScheduleScreen } from '#/features/getting_started/first_shift/Nork__GetStartedSteps_BuildYourFirstScheduleScreen';
import { Nork__GetStartedSteps_BuildYourFirstScheduleSuccessScreen } from '#/features/getting_started/first_shift/Nork__GetStartedSteps_BuildYourFirstScheduleSuccessScreen';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

// The offsets are minutes after midnight, so 540 is 9:00. New York is at UTC-4 in June: 12:59Z is
// 8:59 there, and 13:00Z is exactly nine, which counts as past. 20:00Z is 5:00 on the 11th in
// Tokyo, so nine o'clock there is 00:00Z. On 8 March, 06:00Z is 1:00 before the clock change;
// adding eight hours would give 14:00Z, but nine on the clock is 13:00Z.
test.each([
  ['before the usual start', '2026-06-10T12:59:00Z', 'America/New_York', '2026-06-10T13:00:00Z'],
  ['at the usual start', '2026-06-10T13:00:00Z', 'America/New_York', '2026-06-11T13:00:00Z'],
  ['where it is tomorrow already', '2026-06-10T20:00:00Z', 'Asia/Tokyo', '2026-06-11T00:00:00Z'],
  ['on the day that the clock changes', '2026-03-08T06:00:00Z', 'America/New_York', '2026-03-08T13:00:00Z'],
])('%s, the next nine o’clock of the workspace is proposed', (_, now, zone, start) => {
  // The plus turns the date into milliseconds, so that toBe compares numbers and not object
  // identity.
  expect(+proposedStart(new Date(now), [540, 1020], zone)).toBe(Date.parse(start));
});

test('members without an address come first and samples last; the owner only when alone', () => {
  // The search for "sample" is case-sensitive, so "loud" ranks 1 and "sample" 2, while the null
  // address ranks 0. The input order differs from the expected one, so the sort has to do
  // something.
  const emails = { owner: 'o@a.example', sample: 'a@sample.example', loud: 'b@SAMPLE.example', none: null };
  const members = Object.entries(emails).map(([id, email]) => ({ id, email }));
  expect(assigneesOf(members, 'owner').map(({ id }) => id)).toEqual(['none', 'loud', 'sample']);
  // The slice holds the owner alone, who would otherwise be filtered out and leave an empty list.
  expect(assigneesOf(members.slice(0, 1), 'owner')).toHaveLength(1);
});

const Stack = createStackNavigator();
/**
 * Stands in for the main stack, of which the test needs only the route name.
 */
const Nothing = () => null;

test('lost answers and going back leave one shift, published at the hour of the workspace', async () => {
  const company = createServer();
  const workspace = sampleWorkspace(company.db, 'bakery');
  // Must be set before mounting, so that the screens work out the proposed hour in this zone.
  company.db.Workspace.update(workspace, { timezone: 'Pacific/Auckland' });
  company.db.User.update(person(company.db, 'newOwner'), { language: 'en' });
  const { db } = company.in(workspace.id);
  const getStartedStepId = db.WorkspaceGetStartedStep.find({ name: 'BUILD_YOUR_FIRST_SCHEDULE' })!.id;
  // Sample shifts exist already. Their ids are kept, so that created() gives only what the test
  // has made, read afresh at each call.
  const before = new Set(db.Shift.list().map(({ id }) => id));
  const created = () => db.Shift.list(({ id }) => !before.has(id));
  await mount(
    <Stack.Navigator>
      <Stack.Screen name="MAIN_STACK" component={Nothing} />
      <Stack.Screen
        name="BUILD_YOUR_FIRST_SCHEDULE_SCREEN"
        component={Nork__GetStartedSteps_BuildYourFirstScheduleScreen}
      />
      <Stack.Screen
        name="BUILD_YOUR_FIRST_SCHEDULE_ASSIGNEE_SCREEN"
        component={Nork__GetStartedSteps_BuildYourFirstScheduleAssigneeScreen}
      />
      <Stack.Screen
        name="BUILD_YOUR_FIRST_SCHEDULE_PUBLISH_SCREEN"
        component={Nork__GetStartedSteps_BuildYourFirstSchedulePublishScreen}
      />
      <Stack.Screen
        name="BUILD_YOUR_FIRST_SCHEDULE_SUCCESS_SCREEN"
        component={Nork__GetStartedSteps_BuildYourFirstScheduleSuccessScreen}
      />
    </Stack.Navigator>,
    { as: 'newOwner', company, isNavigator: true },
  );
  async function publish() {
    // The hook drops a tap while an attempt is running, so the press has to wait until the button
    // is enabled again.
    await waitFor(() => expect(screen.getByRole('button', { name: 'Publish' })).toBeEnabled());
    await press('Publish');
  }

  act(() => navigate('BUILD_YOUR_FIRST_SCHEDULE_SCREEN', { getStartedStepId }));
  // Any unarchived group may be the one proposed, so the pattern accepts each name; seeing one
  // means that the first page is ready.
  const position = db.Group.list({ archived: false })
    .map(({ name }) => name)
    .join('|');
  await screen.findByText(new RegExp(`^(${position})$`));
  // Makes the list of people fail once, so that the page must recover through "Retry".
  company.faults.add({ operation: 'UsersQuery', kind: 'error' });
  await press('Next');
  fireEvent.press(await screen.findByText('Retry'));
  fireEvent.press((await screen.findAllByRole('radio'))[0]!);
  await screen.findByRole('radio', { checked: true });
  await press('Select');

  // The answer to the creation is lost, then the publishing of the second attempt is refused. Both
  // attempts together may leave only one draft.
  company.faults.add({ operation: 'CreateShiftMutation', kind: 'cut' });
  await publish();
  await screen.findByText('Error');
  company.faults.add({ operation: 'PublishShiftsMutation', kind: 'refuse', message: 'Not now' });
  await publish();
  await screen.findByText('Not now');
  // An array given to toMatchObject must match in length too, so this also proves that there is no
  // second shift.
  expect(created()).toMatchObject([{ state: 'DRAFT' }]);

  // Another person is chosen: the draft for the first one must not stay behind.
  const firstChoice = created()[0]!.assigneeId;
  // Back on the page of assignees, the second person is taken instead of the first. The input then
  // differs from the remembered one, so the hook has to discard the draft before it creates
  // another.
  act(() => void navigate.back());
  fireEvent.press((await screen.findAllByRole('radio'))[1]!);
  await waitFor(() => expect(screen.getAllByRole('radio')[1]).toBeChecked());
  await press('Select');
  await publish();
  await screen.findByText('Shift published! 🎉');
  expect(created().map(({ assigneeId }) => assigneeId)).not.toContain(firstChoice);
  // Without "Done": the application may be ended here.
  await waitFor(() => expect(db.WorkspaceGetStartedStep.get(getStartedStepId)?.state).toBe('FINISHED'));
  await waitFor(() => expect(screen.queryByText('Error')).not.toBeOnTheScreen());
  // Publishing again with unchanged input must reuse the remembered id and create nothing.
  act(() => void navigate.back());
  await publish();
  fireEvent.press(await screen.findByText('Done'));

  await waitFor(() => expect(navigate.ref.getCurrentRoute()?.name).toBe('MAIN_STACK'));
  expect(created()).toMatchObject([{ state: 'ASSIGNED', timezone: 'Pacific/Auckland' }]);
  const [shift] = created();
  // The start is stored as an instant, so it is formatted in the workspace's zone; the zone of the
  // machine that runs the test plays no part.
  expect(ZonedTime.Timezone.format(new Date(shift!.startTime), 'HH:mm', 'Pacific/Auckland')).toBe('04:00');
  // The success page dispatches its sample notification when it unmounts, which may come after the
  // route has changed.
  await waitFor(() =>
    expect(JSON.stringify(AppStoreSetup.getAppState().notificationPermission)).toContain(
      db.User.get(shift!.assigneeId)!.name,
    ),
  );
}, 90_000);

/**
 * Far from the sample data, so that these hours alone can pick out the shifts of a test.
 */
const times = { startTime: '2031-03-04T08:00:00.000Z', endTime: '2031-03-04T16:00:00.000Z' };

/** The last page, with a shift for the first member of the schedule. */
async function openLastPage() {
  const company = createServer();
  const { db } = company.in(sampleWorkspace(company.db, 'bakery').id);
  const { id: scheduleId } = db.Schedule.find({ default: true })!;
  // Two members of the default schedule, copied out of their records: one for the first attempt,
  // one to switch to.
  const [assignee, other] = db.ScheduleUser.list({ scheduleId }).map(({ userId }) => ({
    ...company.db.User.get(userId)!,
  }));
  const getStartedStepId = db.WorkspaceGetStartedStep.find({ name: 'BUILD_YOUR_FIRST_SCHEDULE' })!.id;
  await mount(<Nork__GetStartedSteps_BuildYourFirstSchedulePublishScreen />, {
    as: 'newOwner',
    company,
    name: 'BUILD_YOUR_FIRST_SCHEDULE_PUBLISH_SCREEN',
    params: { getStartedStepId, assignee, shiftData: { ...times, breakDuration: 30 } },
  });
  async function publish() {
    await waitFor(() => expect(screen.getByRole('button', { name: 'Publish' })).toBeEnabled());
    await press('Publish');
  }
  // sameHours ignores state and assignee, so a forgotten draft for anybody would show up in it.
  return { company, db, assignee: assignee!, other: other!, publish, sameHours: () => db.Shift.list(times) };
}

test('an equal shift that was there before is no earlier attempt', async () => {
  const { company, db, assignee, publish, sameHours } = await openLastPage();
  // The id is dropped so that the copy becomes a shift of its own. Hours, assignee and the missing
  // group equal those that the page will send.
  const { id: _, ...fields } = db.Shift.list()[0]!;
  const planned = db.Shift.add({ ...fields, ...times, assigneeId: assignee.id, groupId: null });
  company.faults.add({ operation: 'CreateShiftMutation', kind: 'cut' });
  await publish();
  await screen.findByText('Error');
  await publish();
  // The planned shift must stay beside the new one. Taking it for the lost attempt would leave
  // only one entry.
  await waitFor(() => expect(sameHours()).toMatchObject([{ id: planned.id }, { state: 'ASSIGNED' }]));
});

test('an attempt that was refused doesn’t stand in the way of one for somebody else', async () => {
  const { db, assignee, other, publish, sameHours } = await openLastPage();
  db.Membership.update(db.Membership.find({ userId: assignee.id })!, { state: 'DEACTIVATED' });
  await publish();
  await screen.findByText('This employee is no longer a member');
  // Changes the assignee on the mounted page, which keeps its hook and the store as they are after
  // the failed attempt.
  act(() => navigate.ref.setParams({ assignee: other } as never));
  await publish();
  await waitFor(() => expect(sameHours()).toMatchObject([{ state: 'ASSIGNED', assigneeId: other.id }]));
});

test('nor does one that was published all the same, and is paid by now', async () => {
  const { company, db, assignee, other, publish, sameHours } = await openLastPage();
  // The server publishes the shift but the answer is lost, so the application doesn't remember it
  // as published.
  company.faults.add({ operation: 'PublishShiftsMutation', kind: 'cut' });
  await publish();
  await screen.findByText('Error');
  // A paid shift can't be deleted. The hook must then forget it and go on, not stop at the
  // refusal.
  db.Shift.update(sameHours()[0]!, { state: 'PROCESSED' });
  act(() => navigate.ref.setParams({ assignee: other } as never));
  await publish();
  await waitFor(() =>
    expect(sameHours()).toMatchObject([
      { state: 'PROCESSED', assigneeId: assignee.id },
      { state: 'ASSIGNED', assigneeId: other.id },
    ]),
  );
  await waitFor(() => expect(screen.queryByText('Error')).not.toBeOnTheScreen());
});
