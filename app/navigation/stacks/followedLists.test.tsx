/*
 * Mounts a screen that follows a dozen cached lists, makes a seeded random run of changes, and
 * after each one waits until the lists equal what the server answers. makeLists gives every list
 * two readers, a hook and an uncached query; makeChanges gives every change its hook and a
 * function for its next input. Screen runs all the hooks and leaves their results in shown and
 * sends, which the test reads and calls. Where a record has a page, a colleague may make the
 * change instead, between two loads of that page.
 */
import { act, waitFor } from '@testing-library/react-native';
import { AvailabilityHooks } from '#/features/availability/AvailabilityHooks';
import { MyAvailabilitiesNorkQuery } from '#/features/availability/AvailabilityOperations';
import * as JobSites from '#/features/company/JobSiteOperations';
import * as Schedules from '#/features/company/ScheduleOperations';
import * as Leave from '#/features/leave_requests/LeaveRequestOperations';
import { LeaveRequestsNorkQuery } from '#/features/leave_requests/LeaveRequestsListQuery';
import { CreateUsersNorkMutation } from '#/features/people/CreateUsersNorkMutation';
import { UpdateUserNorkMutation } from '#/features/people/UpdateUserNorkMutation';
import { UserProfileNorkQuery } from '#/features/people/UserProfileNorkQuery';
import { ShiftCreationHooks } from '#/features/shift_editing/ShiftCreationHooks';
import { UpdateShiftNorkMutation } from '#/features/shift_editing/UpdateShiftOperations';
import { CancelShiftOfferNorkMutation } from '#/features/shift_requests/ShiftOfferOperations';
import { ShiftRequestsNorkQuery } from '#/features/shift_requests/ShiftRequestsListQuery';
import * as Trade from '#/features/shift_requests/trade/TradeOperations';
import { ShiftsNorkQuery } from '#/features/shifts/ShiftListOperations';
import { DestroyShiftNorkMutation, ShiftNorkQuery } from '#/features/shifts/ShiftOperations';
import * as Timesheets from '#/features/timesheets/TimesheetOperations';
import { TimesheetsNorkQuery } from '#/features/timesheets/TimesheetsListQuery';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { UsersNorkQuery } from '#/graphql/SharedOperations';
import { colleague } from '#/testing/colleague';
import { mount } from '#/testing/mount';
import type { Database } from '#server/core';
import { Clock } from '#server/core/clock';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';
import { randomFrom } from '#server/testing/randomFrom';

/**
 * Hides TypeScript's own Record in this module. The lists are compared by these two fields alone,
 * so a difference in another field goes unnoticed.
 */
type Record = { id: string; state?: string };
type Document<Variables> = GraphQLDocument<unknown, Variables>;

/**
 * The casts drop the types, so nothing checks that the variables suit the query. With 'no-cache'
 * the server's answer stays out of the cache; otherwise the comparison itself could put right the
 * lists it tests.
 */
async function ask(query: Document<never>, variables: object, fetchPolicy?: 'no-cache') {
  const { data } = await GraphqlClientSetup.client.query({
    query: query as Document<object>,
    variables,
    fetchPolicy,
  });
  // Takes the first root field whatever its name, so a list's query must have its connection
  // there. For a page the result goes unused.
  return Object.values(data as { [field: string]: { edges: { node: Record }[] } })[0]!;
}

/**
 * Keeps the order, so a list sorted differently from the server's fails too.
 */
const textOf = (records: readonly Record[]) => records.map(({ id, state }) => `${id} ${state}`);

/** A list as a screen shows it from the cache, and as the server has it. */
function list<Variables>(
  query: { use: (variables: Variables) => { items: readonly Record[] }; Query: Document<Variables> },
  filter: Variables extends { filter?: infer Filter } ? Filter : never,
) {
  const variables = { filter, first: 500 };
  return {
    show: () => textOf(query.use(variables as Variables).items),
    async askServer() {
      const { edges } = await ask(query.Query, variables, 'no-cache');
      return textOf(edges.map(({ node }) => node));
    },
  };
}

type Send<Input> = (call: { variables: { input: Input } }) => Promise<void>;

/**
 * A mutation, and the input of its next call. With the query of a page a colleague can do the same, to the record whose
 * id comes first in the input.
 */
function change<Input extends object>(
  { use, Mutation }: { use: () => readonly [Send<Input>, boolean]; Mutation?: Document<{ input: Input }> },
  getInput: () => NoInfer<Input>,
  page?: { Query: Document<never> },
) {
  // The casts give changes with different inputs one shape, so that they fit in one array. The
  // signature has checked getInput by then: NoInfer keeps Input from being inferred from getInput
  // itself.
  return {
    use: use as () => readonly [Send<object>, boolean],
    Mutation: Mutation as Document<{ input: object }> | undefined,
    getInput,
    page,
  };
}

const timezone = 'America/New_York';
/**
 * Midnight to midnight in New York, five hours behind UTC in December: from Monday the 9th to the
 * last millisecond of Sunday the 15th.
 */
const week = { fromTime: '2030-12-09T05:00:00.000Z', toTime: '2030-12-16T04:59:59.999Z' };

/**
 * Some filters go by person, some by state, some by week, so one change can add a record to one
 * list and take it out of another.
 */
const makeLists = (me: string, scheduleIds: string[]) => ({
  'a week': list(ShiftsNorkQuery, { scheduleIds, ...week }),
  'own shifts': list(ShiftsNorkQuery, { userIds: [me] }),
  'sent requests': list(ShiftRequestsNorkQuery, { creatorIds: [me] }),
  'pending requests': list(ShiftRequestsNorkQuery, { shiftRequestStates: ['PENDING'] }),
  'own leave': list(LeaveRequestsNorkQuery, { employeeIds: [me] }),
  'approved leave': list(LeaveRequestsNorkQuery, { leaveStates: ['APPROVED'], ...week }),
  'own timesheets': list(TimesheetsNorkQuery, { employeeIds: [me], ...week }),
  'pending timesheets': list(TimesheetsNorkQuery, { timesheetStates: ['SUBMITTED'], ...week }),
  members: list(UsersNorkQuery, { scheduleIds }),
  schedules: list(Schedules.SchedulesNorkQuery, {}),
  'job sites': list(JobSites.FullJobSitesNorkQuery, { scheduleIds }),
  availability: list(MyAvailabilitiesNorkQuery, { employeeIds: [me], ...week }),
});

type Pick = <Item>(some: readonly [Item, ...Item[]]) => Item;

/**
 * Inputs are functions, run at each step, so that they draw from the records the database holds at
 * that moment. The first of the people must be the signed-in user.
 */
function makeChanges(db: Database, people: [string, string, string], scheduleId: string, pick: Pick) {
  const [me] = people;
  /** Empty when there is none. */
  const idOf = (records: readonly Record[]) => pick(['', ...records.map(({ id }) => id)]);
  // Leaves out shifts with a recurrenceId and those that begin by the start of the week. The times
  // are compared as ISO strings, whose order is that of time. With three matches the empty string
  // is still one of four choices.
  const shift = (fits: object = {}) =>
    idOf(db.Shift.list(fits).filter((one) => one.startTime > week.fromTime && !one.recurrenceId));
  const sheet = () => idOf(db.Timesheet.list({ referenceObjectId: null }));
  // idOf can draw the empty string even when there are schedules; the given one then takes its
  // place.
  const schedule = () => idOf(db.Schedule.list()) || scheduleId;
  // In the week, or after it.
  const day = () => `2030-12-${pick([10, 11, 12, 13, 17, 18])}`;
  // The default is worked out anew for each call, so two periods may fall on different days. 14:00
  // to 19:00 UTC is 9:00 to 14:00 in New York.
  const period = (on = day()) => ({ from: `${on}T14:00:00.000Z`, to: `${on}T19:00:00.000Z`, timezone });
  const hours = ({ from, to } = period()) => ({ startTime: from, endTime: to, timezone, breakDuration: 0 });
  const leave = (date = `${day()}T05:00:00.000Z`) => ({
    employeeId: pick(people),
    approverId: me,
    leaveCategoryId: db.LeaveCategory.list()[0]!.id,
    paid: true,
    from: date,
    to: date,
    timezone,
    allDay: true,
    days: [{ date, minutes: 480 }],
  });
  const site = { name: 'Pier', address: 'Pier', geoLat: 43, geoLong: -70 };
  const newcomer = { firstName: 'Zed', email: '', scheduleIds: [scheduleId] };

  // The position identifies a change: sends keeps the same order, and a failure names the index.
  // Adding or moving an entry alters what the seeds draw.
  return [
    change({ use: ShiftCreationHooks.useCreateShift }, () => ({
      scheduleId,
      ...hours(),
      assigneeId: pick([undefined, ...people]),
      numOfCopies: pick([0, 2]),
    })),
    change({ use: ShiftCreationHooks.useCreateShiftBatch }, () => ({
      scheduleId,
      ...hours(),
      assignees: people.map((assigneeId) => ({ assigneeId })),
    })),
    change(
      UpdateShiftNorkMutation,
      () => ({ shiftId: shift(), ...hours(), assigneeId: pick(people) }),
      ShiftNorkQuery,
    ),
    change(DestroyShiftNorkMutation, () => ({ shiftId: shift() }), ShiftNorkQuery),
    change(Trade.OfferShiftNorkMutation, () => ({
      shiftId: shift({ assigneeId: me, state: 'CONFIRMED' }),
      receiverIds: people,
    })),
    change(Trade.SwapShiftNorkMutation, () => ({
      shiftId: shift({ assigneeId: me, state: 'CONFIRMED' }),
      targetShiftIds: [shift({ state: 'CONFIRMED' })],
    })),
    change(CancelShiftOfferNorkMutation, () => ({
      shiftOfferId: idOf(db.ShiftOffer.list({ requesterId: me })),
    })),
    change(Leave.SubmitLeaveNorkMutation, leave),
    change(
      Leave.ApproveLeavesNorkMutation,
      () => ({ leaveIds: [idOf(db.LeaveRequest.list({ state: 'SUBMITTED' }))] }),
      Leave.LeaveRequestNorkQuery,
    ),
    change(
      Leave.CancelLeaveNorkMutation,
      () => ({ leaveId: idOf(db.LeaveRequest.list({ state: 'APPROVED' })) }),
      Leave.LeaveRequestNorkQuery,
    ),
    change(Timesheets.SubmitTimesheetNorkMutation, () => ({ employeeId: pick(people), ...period() })),
    change(
      Timesheets.UpdateTimesheetNorkMutation,
      () => ({ timesheetId: sheet(), ...period() }),
      Timesheets.TimesheetNorkQuery,
    ),
    change(
      Timesheets.DestroyTimesheetNorkMutation,
      () => ({ timesheetId: sheet() }),
      Timesheets.TimesheetNorkQuery,
    ),
    change(CreateUsersNorkMutation, () => ({ usersInput: [newcomer] })),
    change(
      UpdateUserNorkMutation,
      () => ({ userId: idOf(db.User.list()), scheduleIds: [schedule()] }),
      UserProfileNorkQuery,
    ),
    change(Schedules.CreateScheduleNorkMutation, () => ({ name: `Pier ${day()}`, schedulesUsers: [] })),
    change(JobSites.CreateJobSiteNorkMutation, () => ({ ...site, scheduleIds: [schedule()] })),
    change(JobSites.UpdateJobSiteNorkMutation, () => ({
      jobSiteId: idOf(db.JobSite.list()),
      scheduleIds: pick([[], [schedule()]]),
    })),
    change({ use: AvailabilityHooks.useCreateAvailability }, () => ({
      type: 'UNAVAILABILITY' as const,
      allDay: false,
      ...period(),
    })),
  ];
}

/**
 * Filled while Screen renders and changed in place, so every try of waitFor sees the newest lists.
 * sends is replaced on each render instead.
 */
const shown: { [list: string]: string[] } = {};
let sends: Send<object>[] = [];

type Props = { lists: ReturnType<typeof makeLists>; changes: ReturnType<typeof makeChanges> };

function Screen({ lists, changes }: Props) {
  // Hooks run in loops here and below, which works only while lists and changes keep their number
  // and order for as long as the screen is mounted.
  for (const [name, { show }] of Object.entries(lists)) shown[name] = show();
  sends = changes.map(({ use }) => use()[0]);
  return null;
}

test.each([1, 2])('after any change the cached lists are as the server has them, seed %i', async (seed) => {
  const company = createServer({ clock: new Clock('2030-12-02T12:00:00Z') });
  const me = person(company.db, 'manager');
  const { db } = company.in(company.workspacesOf(me)[0]!.id);
  db.RolesUser.add({ roleId: db.Role.find({ code: 'OWNER' })!.id, userId: me.id, managingSchedules: null });
  const random = randomFrom(seed);
  // For a random number from 0 up to but not including 1: 0.7 with three items gives 2.1, so the
  // third. All draws share one sequence, so an extra draw changes every later one.
  const pick: Pick = (some) => some[Math.floor(random() * some.length)]!;
  const harbour = db.Schedule.find({ name: 'Harbour Street' })!.id;
  const people = [me.id, person(db, 'employee').id, person(db, 'owner').id] as const;
  const changes = makeChanges(db, [...people], harbour, pick);
  const lists = makeLists(me.id, [harbour]);
  await mount(<Screen lists={lists} changes={changes} />, { as: 'manager', company });

  for (let step = 0; step < 40; step++) {
    // The extra 0 makes the first change, creating a shift, twice as likely as each of the others.
    const index = pick([0, ...changes.keys()]);
    const { Mutation, getInput, page } = changes[index]!;
    const input = getInput();
    // The record's id has to be the input's first value; flat opens a list such as leaveIds. An
    // empty id means there is nothing to change, and the step is spent without a comparison.
    const [id] = Object.values(input).flat();
    if (id === '') continue;
    if (page && Mutation && pick([true, false])) {
      const openPage = () => act(() => ask(page.Query, { id }));
      await openPage();
      // A refusal is no failure here: the lists must match the server all the same.
      await colleague(company, 'owner')(Mutation, input).catch(() => 'refused');
      await openPage();
    } else await act(() => sends[index]!({ variables: { input } }));

    const stored = await Promise.all(
      Object.entries(lists).map(async ([name, { askServer }]) => [name, await askServer()]),
    );
    // Names the step, since a difference between the lists alone wouldn't tell which change led to
    // it.
    const onTimeout = ({ message }: Error) =>
      new Error(`After change ${index} with ${JSON.stringify(input)}: ${message}`);
    await waitFor(() => expect(shown).toEqual(Object.fromEntries(stored)), { onTimeout });
  }
});
