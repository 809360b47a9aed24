import { act, waitFor } from '@testing-library/react-native';
import { AvailabilityHooks } from '#/features/availability/AvailabilityHooks';
import { MyAvailabilitiesNorkQuery } from '#/features/availability/AvailabilityOperations';
import * as JobSite from '#/features/company/JobSiteOperations';
import * as Schedule from '#/features/company/ScheduleOperations';
import * as Leave from '#/features/leave_requests/LeaveRequestOperations';
import { LeaveRequestsNorkQuery } from '#/features/leave_requests/LeaveRequestsListQuery';
import { CreateUsersNorkMutation } from '#/features/people/CreateUsersNorkMutation';
import { UpdateUserNorkMutation } from '#/features/people/UpdateUserNorkMutation';
import { UserProfileNorkQuery } from '#/features/people/UserProfileNorkQuery';
import * as NewShift from '#/features/shift_editing/ShiftCreationOperations';
import { UpdateShiftNorkMutation } from '#/features/shift_editing/UpdateShiftOperations';
import { CancelShiftOfferNorkMutation } from '#/features/shift_requests/ShiftOfferOperations';
import { ShiftRequestsNorkQuery } from '#/features/shift_requests/ShiftRequestsListQuery';
import * as Trade from '#/features/shift_requests/trade/TradeOperations';
import { ShiftsNorkQuery } from '#/features/shifts/ShiftListOperations';
import { DestroyShiftNorkMutation, ShiftNorkQuery } from '#/features/shifts/ShiftOperations';
import * as Timesheet from '#/features/timesheets/TimesheetOperations';
import { TimesheetsNorkQuery } from '#/features/timesheets/TimesheetsListQuery';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { UsersNorkQuery } from '#/graphql/SharedOperations';
import { colleague } from '#/testing/colleague';
import { mount } from '#/testing/mount';
import { Clock } from '#server/core/clock';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

// biome-ignore lint/suspicious/noExplicitAny: each operation has types of its own
type Any = any;
type Pick = <One>(some: readonly One[]) => One;

const week = { fromTime: '2030-12-09T05:00:00.000Z', toTime: '2030-12-16T04:59:59.999Z' };
const timezone = 'America/New_York';

const makeLists = (me: string, scheduleIds: string[]): Record<string, [query: Any, filter: object]> => ({
  'a week': [ShiftsNorkQuery, { scheduleIds, ...week }],
  'own shifts': [ShiftsNorkQuery, { userIds: [me] }],
  'sent requests': [ShiftRequestsNorkQuery, { creatorIds: [me] }],
  'pending requests': [ShiftRequestsNorkQuery, { shiftRequestStates: ['PENDING'] }],
  'own leave': [LeaveRequestsNorkQuery, { employeeIds: [me] }],
  'approved leave': [LeaveRequestsNorkQuery, { leaveStates: ['APPROVED'], ...week }],
  'own timesheets': [TimesheetsNorkQuery, { employeeIds: [me], ...week }],
  'pending timesheets': [TimesheetsNorkQuery, { timesheetStates: ['SUBMITTED'], ...week }],
  members: [UsersNorkQuery, { scheduleIds }],
  schedules: [Schedule.SchedulesNorkQuery, {}],
  'job sites': [JobSite.FullJobSitesNorkQuery, { scheduleIds }],
  availability: [MyAvailabilitiesNorkQuery, { employeeIds: [me], ...week }],
});

/** Mutations, each with a maker of inputs. Where an input begins with the id of a record, that one is changed. */
function makeChanges(db: Any, people: string[], scheduleId: string, pick: Pick): [Any, () => object][] {
  const [me] = people;
  const id = (table: string, where = {}) => pick<Any>(db[table].list(where))?.id;
  const isComing = ({ startTime, recurrenceId }: Any) => startTime > week.fromTime && !recurrenceId;
  const shift = (where = {}) => pick<Any>(db.Shift.list(where).filter(isComing))?.id;
  const own = () => shift({ assigneeId: me, state: 'CONFIRMED' });
  const sheet = () => id('Timesheet', { referenceObjectId: null });
  // In the week, or after it.
  const day = () => `2030-12-${pick([10, 11, 12, 13, 17, 18])}`;
  const times = (on = day()) => ({ from: `${on}T14:00:00Z`, to: `${on}T19:00:00Z`, timezone });
  const hours = ({ from, to } = times()) => ({ startTime: from, endTime: to, timezone, breakDuration: 0 });
  const leave = (from = `${day()}T05:00:00Z`) => ({
    ...{ employeeId: pick(people), approverId: me, leaveCategoryId: id('LeaveCategory'), paid: true },
    ...{ allDay: true, from, to: from, timezone, days: [{ date: from, minutes: 480 }] },
  });
  const site = { name: 'Pier', address: 'Pier', geoLat: 43, geoLong: -70 };
  const usersInput = [{ firstName: 'Zed', email: '', scheduleIds: [scheduleId] }];
  return [
    [NewShift.CreateShiftNorkMutation, () => ({ scheduleId, ...hours(), assigneeId: pick(people) })],
    [NewShift.CreateShiftBatchNorkMutation, () => ({ scheduleId, ...hours(), assignees: [{}, {}] })],
    [UpdateShiftNorkMutation, () => ({ shiftId: shift(), ...hours(), assigneeId: pick(people) })],
    [DestroyShiftNorkMutation, () => ({ shiftId: shift() })],
    [Trade.OfferShiftNorkMutation, () => ({ shiftId: own(), receiverIds: people })],
    [
      Trade.SwapShiftNorkMutation,
      () => ({ shiftId: own(), targetShiftIds: [shift({ state: 'CONFIRMED' })] }),
    ],
    [CancelShiftOfferNorkMutation, () => ({ shiftOfferId: id('ShiftOffer', { requesterId: me }) })],
    [Leave.SubmitLeaveNorkMutation, leave],
    [Leave.ApproveLeavesNorkMutation, () => ({ leaveIds: [id('LeaveRequest', { state: 'SUBMITTED' })] })],
    [Leave.CancelLeaveNorkMutation, () => ({ leaveId: id('LeaveRequest', { state: 'APPROVED' }) })],
    [Timesheet.SubmitTimesheetNorkMutation, () => ({ employeeId: pick(people), ...times() })],
    [Timesheet.UpdateTimesheetNorkMutation, () => ({ timesheetId: sheet(), ...times() })],
    [Timesheet.DestroyTimesheetNorkMutation, () => ({ timesheetId: sheet() })],
    [CreateUsersNorkMutation, () => ({ usersInput })],
    [UpdateUserNorkMutation, () => ({ userId: id('User'), scheduleIds: [id('Schedule')] })],
    [Schedule.CreateScheduleNorkMutation, () => ({ name: `Pier ${day()}`, schedulesUsers: [] })],
    [JobSite.CreateJobSiteNorkMutation, () => ({ ...site, scheduleIds: [id('Schedule')] })],
    [JobSite.UpdateJobSiteNorkMutation, () => ({ jobSiteId: id('JobSite'), scheduleIds: [id('Schedule')] })],
    [
      { use: AvailabilityHooks.useCreateAvailability },
      () => ({ type: 'UNAVAILABILITY', ...times(), allDay: false }),
    ],
  ];
}

/** By the name of the id. A colleague also changes what one has opened. */
const pages: Record<string, Any> = {
  shiftId: ShiftNorkQuery,
  leaveId: Leave.LeaveRequestNorkQuery,
  timesheetId: Timesheet.TimesheetNorkQuery,
  userId: UserProfileNorkQuery,
};

const rowsOf = (records: Any[]) => records.map(({ id, state }) => [id, state].join(' '));
const shown: Record<string, string[]> = {};
let sends: ((call: object) => Promise<void>)[] = [];

function Screen({ lists, mutations }: { lists: ReturnType<typeof makeLists>; mutations: Any[] }) {
  for (const [name, [list, filter]] of Object.entries(lists))
    shown[name] = rowsOf(list.use({ filter, first: 500 }).items);
  sends = mutations.map((mutation) => mutation.use()[0]);
  return null;
}

async function ask({ Query }: Any, variables: object, fetchPolicy: 'no-cache' | 'network-only') {
  const { data } = await GraphqlClientSetup.client.query({ query: Query, variables, fetchPolicy });
  return Object.values(data as Any)[0] as Any;
}

test.each([1, 2])('after any change the cached lists are as the server has them, seed %i', async (seed) => {
  const company = createServer({ clock: new Clock('2030-12-02T12:00:00Z') });
  const me = person(company.db, 'manager');
  const { db } = company.in(company.workspacesOf(me)[0]!.id);
  db.RolesUser.add({ roleId: db.Role.find({ code: 'OWNER' })!.id, userId: me.id, managingSchedules: null });
  let state = seed;
  const pick: Pick = (some) => {
    state = (state * 48_271) % 2_147_483_647;
    return some[state % some.length]!;
  };
  const harbour = db.Schedule.find({ name: 'Harbour Street' })!.id;
  const people = [me.id, person(db, 'employee').id, person(db, 'owner').id];
  const changes = makeChanges(db, people, harbour, pick);
  const lists = makeLists(me.id, [harbour]);
  await mount(<Screen lists={lists} mutations={changes.map(([mutation]) => mutation)} />, {
    as: 'manager',
    company,
  });

  for (let step = 0; step < 30; step++) {
    const index = pick([...changes.keys()]);
    const [{ Mutation }, makeInput] = changes[index]!;
    const input = makeInput();
    const [name, id] = Object.entries(input).flat(2) as string[];
    // There may be none left to change.
    if (!id) continue;
    const page = pages[name!.replace(/s$/, '')];
    const open = () => act(() => page && ask(page, { id }, 'network-only'));
    await open();
    if (page && pick([true, false]))
      await colleague(company, 'owner')(Mutation, input as never).catch(() => 'refused');
    else await act(() => sends[index]!({ variables: { input } }));
    await open();
    const expected: typeof shown = {};
    for (const [list, [query, filter]] of Object.entries(lists)) {
      const { edges } = await ask(query, { filter, first: 500 }, 'no-cache');
      expected[list] = rowsOf(edges.map(({ node }: Any) => node));
    }
    const change = `${Mutation?.definitions[0].name.value} ${JSON.stringify(input)}`;
    const onTimeout = ({ message }: Error) => new Error(`After ${change}: ${message}`);
    await waitFor(() => expect(shown).toEqual(expected), { onTimeout });
  }
});
