/*
 * Tests schedules, job sites, tasks and workspace settings through the same queries and mutations
 * that a client sends. Each test gets a sample company of its own and acts as one of its people by
 * role name; change sends a mutation and ask a query. Rows are also read straight from the
 * database, to find ids and to see effects that the answer doesn't show.
 */
import { addMinutes } from '#server/core';
import { openSampleCompany } from '#server/testing/sampleCompany';

let company: ReturnType<typeof openSampleCompany>;
// A new company for each test, because the tests delete schedules and sites that others look up by
// name.
beforeEach(() => {
  company = openSampleCompany();
});

test('the members of a schedule change by a list of differences, and only by who manages them', async () => {
  const { change, db, idOf } = company;
  const schedule = db.Schedule.find({ name: 'Market Hall' });
  const scheduleId = schedule?.id;
  const leaving = db.ScheduleUser.find({ scheduleId, userId: idOf('employee') });
  // Differences, not a full list: an entry with an id and _destroy takes somebody out, one with
  // only a userId puts somebody in.
  const schedulesUsers = [
    { id: leaving?.id, userId: idOf('employee'), _destroy: true },
    { userId: idOf('payroll') },
    { userId: idOf('contractor') },
  ];
  // One person leaves and two are named, yet the number is expected to stay the same. So one of
  // the two must be on the schedule already, and naming them again adds no second entry.
  const before = db.ScheduleUser.list({ scheduleId }).length;
  const input = { scheduleId, schedulesUsers };
  // The same input is refused first and accepted next, so only the person asking can make the
  // difference.
  expect((await change('shiftPlanner', 'updateSchedule', input, 'id')).errors).toEqual([
    { type: 'not_authorized' },
  ]);
  const { result } = await change(
    'manager',
    'updateSchedule',
    input,
    'name schedulesUsers { user { name } }',
  );
  expect(result.name).toBe('Market Hall');
  expect(result.schedulesUsers).toHaveLength(before);
  expect(result.schedulesUsers.at(-1).user.name).toBe('Grace Turner');
  // Managing the members of a schedule doesn't include the right to rename it.
  const renamed = { scheduleId, name: 'Market' };
  expect((await change('manager', 'updateSchedule', renamed, 'id')).errors).toEqual([
    { type: 'not_authorized' },
  ]);
});

test('a default job site can be chosen, cleared and deleted', async () => {
  const { change, ask, db } = company;
  const scheduleId = db.Schedule.find({ name: 'Market Hall' })?.id;
  // An empty scheduleIds makes the site open to every schedule, which is why it turns up in the
  // filtered list below.
  const site = { name: 'Pop-up', address: '1 Pier', geoLat: 43.6, geoLong: -70.2, scheduleIds: [] };
  const { result } = await change('owner', 'createJobSite', site, 'id note schedules { id }');
  expect(result).toMatchObject({ note: null, schedules: [] });
  const choose = async (defaultJobSiteId: string) =>
    (await change('owner', 'updateSchedule', { scheduleId, defaultJobSiteId }, 'defaultJobSite { name }'))
      .result;
  expect(await choose(result.id)).toEqual({ defaultJobSite: { name: 'Pop-up' } });
  // The text NULL stands where an id would and clears the choice.
  expect(await choose('NULL')).toEqual({ defaultJobSite: null });
  // Chosen once more, so that deleting the site has a default to clear.
  await choose(result.id);

  const sites = await ask(
    'owner',
    `{ jobSites(filter: {scheduleIds: ["${scheduleId}"]}) { edges { node { name } } } }`,
  );
  // Newest first, those open to everybody included.
  expect(sites.edges.map(({ node }: { node: { name: string } }) => node.name)).toEqual([
    'Pop-up',
    'East End Terrace',
    'Central Kitchen',
    'Market Hall Counter',
  ]);
  const jobSiteId = result.id;
  const network = async (wifiSsid: string) =>
    (await change('owner', 'updateJobSite', { jobSiteId, wifiSsid }, 'wifiSsid')).result.wifiSsid;
  // The calls are awaited one after the other: the first sets the network, the second clears it
  // with the same NULL text.
  expect([await network('Pier'), await network('NULL')]).toEqual(['Pier', null]);
  await change('owner', 'destroyJobSite', { jobSiteId }, 'id');
  expect(await ask('owner', `{ schedule(id: "${scheduleId}") { defaultJobSite { id } } }`)).toEqual({
    defaultJobSite: null,
  });
  expect(await ask('owner', '{ schedule(id: "") { id } }')).toBeNull();
});

test('the default schedule stands first and stays', async () => {
  const { ask, change } = company;
  const { edges } = await ask('owner', '{ schedules { edges { node { id default } } } }');
  expect(edges.map(({ node }: { node: { default: boolean } }) => node.default)).toEqual([true, false, false]);
  // Even the owner is refused, so it is a rule about the default schedule and not a matter of
  // rights.
  expect((await change('owner', 'destroySchedule', { scheduleId: edges[0].node.id }, 'id')).errors).toEqual([
    { type: 'invalid_action' },
  ]);
});

test('a deleted schedule takes the shifts to come along, while those of the past still name it', async () => {
  const { change, ask, db, idOf, server } = company;
  const scheduleId = db.Schedule.find({ name: 'Market Hall' })?.id;
  // Plans an eight-hour shift some days away from the clock of the server's store. For -3 it
  // starts 72 hours ago and ended 64 hours ago; for 3 it starts in 72 hours.
  const plan = async (day: number) => {
    const at = (hour: number) => addMinutes(server.store.now(), (day * 24 + hour) * 60);
    const times = { startTime: at(0), endTime: at(8), timezone: 'UTC', breakDuration: 0 };
    const input = { ...times, scheduleId, assigneeId: idOf('employee') };
    return (await change('owner', 'createShift', input, 'id')).result.id;
  };
  const [past, coming] = [await plan(-3), await plan(3)];
  expect((await change('owner', 'destroySchedule', { scheduleId }, 'name')).result).toEqual({
    name: 'Market Hall',
  });
  // The past shift still gives the name, although asking for the schedule itself gives null below.
  expect(await ask('owner', `{ shift(id: "${past}") { schedule { name } } }`)).toEqual({
    schedule: { name: 'Market Hall' },
  });
  expect(await ask('owner', `{ shift(id: "${coming}") { id } }`)).toBeNull();
  expect(await ask('owner', `{ schedule(id: "${scheduleId}") { id } }`)).toBeNull();
});

test('the place of a deleted schedule is not open to everybody, and can be given to another', async () => {
  const { change, ask, db } = company;
  const [market, harbour] = ['Market Hall', 'Harbour Street'].map((name) => db.Schedule.find({ name })!.id);
  const site = { name: 'Pop-up', address: '1 Pier', geoLat: 43.6, geoLong: -70.2, scheduleIds: [market] };
  const { result } = await change('owner', 'createJobSite', site, 'id');
  await change('owner', 'destroySchedule', { scheduleId: market }, 'id');
  const offered = async () => {
    const sites = await ask(
      'owner',
      `{ jobSites(filter: {scheduleIds: ["${harbour}"]}) { edges { node { name } } } }`,
    );
    return sites.edges.some(({ node }: { node: { name: string } }) => node.name === 'Pop-up');
  };
  // The site belonged to the deleted schedule alone. Its list must not pass for an empty one,
  // which would open it to everybody.
  expect(await offered()).toBe(false);
  // The id of the deleted schedule is sent along on purpose: it is left out of the result and
  // doesn't make the change fail.
  const moved = { jobSiteId: result.id, scheduleIds: [market, harbour] };
  expect((await change('owner', 'updateJobSite', moved, 'schedules { name }')).result).toEqual({
    schedules: [{ name: 'Harbour Street' }],
  });
  expect(await offered()).toBe(true);
});

test('a task is done when its last part is, and open again with the first one undone', async () => {
  const { change, db } = company;
  const parent = db.Task.find({ name: 'Set the tables' });
  const parts = db.Task.list({ parentId: parent?.id });
  // Somebody who isn't concerned with the task gets the answer for an unknown id, not one about
  // missing rights.
  expect((await change('payroll', 'finishTask', { taskId: parts[1]?.id }, 'state')).errors).toEqual([
    { type: 'record_not_found' },
  ]);
  for (const { id } of parts) await change('employee', 'finishTask', { taskId: id }, 'state');
  // The parent was read before the changes and is still expected to show the new state, so this
  // relies on rows being updated in place.
  expect(parent).toMatchObject({ state: 'DONE' });
  const undone = await change(
    'employee',
    'undoFinishTask',
    { taskId: parts[0]?.id },
    'state completedLog { type by { name } }',
  );
  expect(undone.result.state).toBe('IN_PROGRESS');
  expect(undone.result.completedLog.at(-1)).toEqual({ type: 'UNDO_FINISH', by: { name: 'Emma Castillo' } });
  expect(parent).toMatchObject({ state: 'IN_PROGRESS' });
});

test('a workspace keeps what a change doesn’t name', async () => {
  const { change, ask, server } = company;
  const { id: workspaceId } = server.db.Workspace.find({ name: 'Lantern Catering' }) ?? {};
  // Acts in the second sample workspace, named by the last argument, as the person who has just
  // signed up there.
  const samuel = (query: string, input?: object) => ask('justSignedUp', query, input, 'catering');
  const update = `mutation ($input: UpdateWorkspaceInput!) {
    updateWorkspace(input: $input) { result { metadata } errors { type } }
  }`;
  expect((await samuel('{ workspace { metadata } }')).metadata).toBeNull();
  await samuel(update, { workspaceId, metadata: { purpose: 'scheduling' } });
  const { result } = await samuel(update, { workspaceId, metadata: { referrer: 'friend' } });
  // Each update sent one key and both are there, so the second didn't replace the first. The third
  // key was sent by neither; it is added on reading.
  expect(result.metadata).toEqual({
    purpose: 'scheduling',
    referrer: 'friend',
    current_workspace_get_started_step: 'WORKSPACE_DETAILS',
  });
  // Only the number of errors is checked here, not their type.
  expect(
    (await change('manager', 'updateWorkspace', { workspaceId, name: 'Mine' }, 'id')).errors,
  ).toHaveLength(1);
});
