/*
 * Tests that the lists on show keep up with records that change elsewhere. The first test compares
 * `allRecords` with the schema. The others mount small components that draw nothing and write
 * their latest query results into the module's `shown`, `openPage` and `publish`; `holding` then
 * tells which lists have a record. In those tests a colleague changes the server's data, the
 * mounted client gets an occasion to notice, by a refetch or a mutation of its own, and the lists
 * have to follow.
 */
import { act, waitFor } from '@testing-library/react-native';
import { type GraphQLOutputType, getNamedType, isObjectType } from 'graphql';
import { MyAvailabilitiesNorkQuery } from '#/features/availability/AvailabilityOperations';
import { DestroyAvailabilityMutation } from '#/features/availability/AvailabilityOperations.generated';
import { SchedulesNorkQuery } from '#/features/company/ScheduleOperations';
import { DestroyScheduleMutation } from '#/features/company/ScheduleOperations.generated';
import { LeaveRequestNorkQuery } from '#/features/leave_requests/LeaveRequestOperations';
import { ApproveLeavesMutation } from '#/features/leave_requests/LeaveRequestOperations.generated';
import { LeaveRequestsNorkQuery } from '#/features/leave_requests/LeaveRequestsListQuery';
import { ArchiveMemberMutation } from '#/features/people/ArchiveMemberOperations.generated';
import { UserProfileNorkQuery } from '#/features/people/UserProfileNorkQuery';
import {
  ShiftRequestsNorkQuery,
  ShiftRequestVariables,
} from '#/features/shift_requests/ShiftRequestsListQuery';
import { ConfirmShiftMutation } from '#/features/shifts/MyShiftsOperations.generated';
import { ShiftsNorkQuery } from '#/features/shifts/ShiftListOperations';
import { ShiftNorkQuery } from '#/features/shifts/ShiftOperations';
import { DestroyShiftMutation } from '#/features/shifts/ShiftOperations.generated';
import { PublishShiftsNorkMutation, ScheduleNorkQuery } from '#/features/team_schedule/SchedulingOperations';
import { TimesheetsNorkQuery } from '#/features/timesheets/TimesheetsListQuery';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import type { QueryStatus } from '#/graphql/NorkQuery';
import { SchedulesNorkQuery as SharedSchedulesNorkQuery, UsersNorkQuery } from '#/graphql/SharedOperations';
import type { LeaveFilter, ShiftFilter, TimesheetFilter } from '#/graphql/schema.generated';
import { allRecords } from '#/navigation/stacks/allRecords';
import { colleague } from '#/testing/colleague';
import { mount } from '#/testing/mount';
import { readSchema } from '#server/core/schema';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

/** The type of the records that a field lists, in pages or as they are. */
function listedBy(type: GraphQLOutputType): string | undefined {
  // A type such as `[Shift!]!` gives "Shift" at once, while `ShiftConnection!` is followed through
  // `edges` and `node` to the same name. Anything else gives undefined and so counts as no list.
  const named = getNamedType(type);
  if (String(type).includes('[')) return named.name;
  const edges = isObjectType(named) && named.name.endsWith('Connection') && named.getFields().edges;
  const edge = edges && getNamedType(edges.type);
  return edge && isObjectType(edge) ? getNamedType(edge.getFields().node!.type).name : undefined;
}

test('every list of the schema that holds such records is known', () => {
  const fields = Object.values(readSchema().getQueryType()!.getFields());
  const known = allRecords.flatMap(({ list, otherLists = [] }) => [list, ...otherLists]);
  // A field that lists records of a known `type` fails here until that kind names it as its `list`
  // or among its `otherLists`.
  const unknown = fields.filter(
    ({ name, type }) => allRecords.some((kind) => kind.type === listedBy(type)) && !known.includes(name),
  );
  // Comparing names with an empty array makes a failure print the fields concerned.
  expect(unknown.map(({ name }) => name)).toEqual([]);
  // A field that the schema no longer has follows nothing.
  const named = allRecords.flatMap(({ pages, list }) => [...pages, list]);
  expect(named.filter((name) => !fields.some((field) => field.name === name))).toEqual([]);
});

type List = QueryStatus & { items: readonly { id: string }[] };
/**
 * The latest result of each mounted list, by its name. The components replace the entries whenever
 * they render, so read them afresh after each step instead of keeping one.
 */
const shown: Record<string, List> = {};
/**
 * Set by the page component that is mounted, so it can be used only after mounting.
 */
let openPage: QueryStatus;
let publish: ReturnType<typeof PublishShiftsNorkMutation.use>[0];

const Shifts = ({ name, filter }: { name: string; filter: ShiftFilter }) => {
  shown[name] = ShiftsNorkQuery.use({ filter, first: 500 });
  return null;
};
const Leaves = ({ name, filter }: { name: string; filter: LeaveFilter }) => {
  shown[name] = LeaveRequestsNorkQuery.use({ filter });
  return null;
};
const Timesheets = ({ name, filter }: { name: string; filter: TimesheetFilter }) => {
  shown[name] = TimesheetsNorkQuery.use({ filter });
  return null;
};
const ShiftPage = ({ id }: { id: string }) => {
  openPage = ShiftNorkQuery.use({ id });
  // Taken out of the hook, so that a test can publish from outside a component.
  [publish] = PublishShiftsNorkMutation.use();
  return null;
};
const LeavePage = ({ id }: { id: string }) => {
  openPage = LeaveRequestNorkQuery.use({ id });
  return null;
};

/**
 * Waits for the lists in `shown` only, not for `openPage`. With no list mounted it passes at once.
 */
const settled = () =>
  waitFor(() => expect(Object.values(shown).filter(({ loading }) => loading)).toHaveLength(0));

/** The names of the lists that hold the record. */
const holding = (id: string) =>
  Object.keys(shown).filter((name) => shown[name]?.items.some((item) => item.id === id));

// `shown` outlives a test: names left from the one before would still be searched by `holding` and
// waited for by `settled`.
beforeEach(() => {
  for (const name of Object.keys(shown)) delete shown[name];
});

/**
 * Mounts a shift's page beside three lists, on a server of its own. The state is written before
 * mounting, and `waiting` accepts both possible states, so the shift begins in "all" and "waiting"
 * but not in "confirmed".
 */
async function openShift(state: 'ASSIGNED' | 'DRAFT') {
  const company = createServer();
  const { db } = company;
  const shift = db.Shift.find({ note: 'Please confirm by tonight.' })!;
  db.Shift.update(shift, { state });
  await mount(
    <>
      <ShiftPage id={shift.id} />
      <Shifts name="all" filter={{ scheduleIds: [shift.scheduleId] }} />
      <Shifts name="waiting" filter={{ shiftStates: ['ASSIGNED', 'DRAFT'] }} />
      <Shifts name="confirmed" filter={{ shiftStates: ['CONFIRMED'] }} />
    </>,
    { as: 'manager', company },
  );
  await settled();
  // The names come in the order in which the lists first rendered, and the comparison includes
  // that order.
  expect(holding(shift.id)).toEqual(['all', 'waiting']);
  return { company, db, shift };
}

// The refetches are wrapped in functions because this table is built before anything is mounted,
// while `openPage` and `shown` are still unset. Each row reads a single query again, and the
// remaining lists must follow from its answer: the shift goes from "all" and "waiting" to "all"
// and "confirmed".
test.each([
  ['its page', () => openPage.refetch()],
  ['one list', () => shown.all!.refetch()],
  ['the list that it has left', () => shown.waiting!.refetch()],
])('what a colleague has confirmed moves in all lists once %s is read again', async (_, refetch) => {
  const { company, shift } = await openShift('ASSIGNED');
  await colleague(company, 'employee')(ConfirmShiftMutation, { shiftId: shift.id });
  await act(refetch);
  await waitFor(() => expect(holding(shift.id)).toEqual(['all', 'confirmed']));
});

test('a shift that a colleague has deleted leaves the lists with its page', async () => {
  const { company, shift } = await openShift('ASSIGNED');
  await colleague(company, 'owner')(DestroyShiftMutation, { shiftId: shift.id });
  // Only the page is read again. The lists must have dropped the shift by the time this is over,
  // as the next line does not wait.
  await act(openPage.refetch);
  expect(holding(shift.id)).toEqual([]);
});

test('a draft that a colleague has deleted is refused once with the others, and then no longer among them', async () => {
  const { company, db, shift } = await openShift('DRAFT');
  // Copies the draft but clears the id, so that the two do not share one.
  const rest = db.Shift.add({ ...shift, id: undefined });
  // The copy was added after the lists were read, so it has to be fetched before it can be
  // published with the other.
  await act(shown.waiting!.refetch);
  await colleague(company, 'owner')(DestroyShiftMutation, { shiftId: shift.id });
  // Takes the ids from the list at the moment of the call. The first call sends both drafts, the
  // deleted one included; the second sends the copy alone, provided that the refusal has removed
  // the other from the list.
  const publishWaiting = () => {
    const shiftIds = shown
      .waiting!.items.map(({ id }) => id)
      .filter((id) => id === shift.id || id === rest.id);
    return act(() => publish({ variables: { input: { shiftIds, publishShiftType: 'NO_NOTIFY' } } }));
  };
  await publishWaiting();
  // One missing shift holds up the whole request, so the copy is still a draft on the server.
  expect(db.Shift.get(rest.id)?.state).toBe('DRAFT');
  await settled();
  await publishWaiting();
  await waitFor(() => expect(holding(rest.id)).toEqual(['all', 'confirmed']));
  expect(holding(shift.id)).toEqual([]);
});

test('an approval that a page tells brings the timesheet of the leave', async () => {
  const company = createServer();
  const { db } = company;
  const leave = db.LeaveRequest.find({ state: 'SUBMITTED', approverId: person(db, 'owner').id })!;
  const employeeIds = [leave.employeeId];
  await mount(
    <>
      <LeavePage id={leave.id} />
      <Leaves name="waiting" filter={{ leaveStates: ['SUBMITTED'], employeeIds }} />
      <Leaves name="approved" filter={{ leaveStates: ['APPROVED'], employeeIds }} />
      <Timesheets name="timesheets" filter={{ referenceObjectTypes: ['LEAVE_REQUEST'], employeeIds }} />
    </>,
    { as: 'payroll', company },
  );
  await settled();
  // Counted rather than looked up by id, because the timesheet comes into being with the approval.
  // The test reads only the leave's page again, and still the list must grow by one.
  const count = shown.timesheets!.items.length;
  await colleague(company, 'owner')(ApproveLeavesMutation, { leaveIds: [leave.id] });
  await act(openPage.refetch);
  await waitFor(() => expect(holding(leave.id)).toEqual(['approved']));
  await waitFor(() => expect(shown.timesheets!.items).toHaveLength(count + 1));
});

/**
 * Dresses plain items as a query result, so that `holding` can search rows and menus as it does
 * lists. The rest of the status is borrowed from `openPage`, which must therefore be set first;
 * missing items become an empty list.
 */
const list = (items: readonly { id: string }[] | null | undefined): List => ({
  ...openPage,
  loading: false,
  items: items ?? [],
});

/** Lists, pickers and menus of all these records. `userId` is whose page is open. */
const Everywhere = ({ scheduleId, userId }: { scheduleId: string; userId: string }) => {
  const page = UserProfileNorkQuery.use({ id: userId });
  openPage = page;
  const schedule = ScheduleNorkQuery.use({ id: scheduleId });
  shown.week = ShiftsNorkQuery.use({ filter: { scheduleIds: [scheduleId] }, first: 500 });
  shown.availabilities = MyAvailabilitiesNorkQuery.use({
    filter: { employeeIds: [userId], original: true },
    first: 500,
  });
  shown.schedules = SchedulesNorkQuery.use({});
  shown.schedulePicker = SharedSchedulesNorkQuery.use({ filter: {} });
  shown.requests = ShiftRequestsNorkQuery.use(ShiftRequestVariables.pending());
  shown.people = UsersNorkQuery.use({ first: 500 });
  shown.peoplePicker = UsersNorkQuery.use({ filter: { scheduleIds: [scheduleId] }, first: 500 });
  shown.rows = list(schedule.item?.schedulesUsers.map(({ user }) => user));
  // The menu goes by the state, not by whether the page still has its person: anyone who is not
  // ACTIVE leaves it empty.
  shown.archiveMenu = list(page.item?.state === 'ACTIVE' ? [page.item] : []);
  return null;
};

/**
 * In the order in which `Everywhere` sets them, since `holding` returns them so.
 */
const members = ['people', 'peoplePicker', 'rows', 'archiveMenu'];

// Each row gives the record, the mutation that takes it away, the input field for the id and the
// lists that hold it at first. A request goes with its schedule, so two rows share a mutation but
// watch different records.
test.each([
  ['shift', DestroyShiftMutation, 'shiftId', ['week']],
  ['availability', DestroyAvailabilityMutation, 'availabilityId', ['availabilities']],
  ['schedule', DestroyScheduleMutation, 'scheduleId', ['schedules', 'schedulePicker']],
  // The menu counts what is asked about the shifts of a schedule.
  ['request', DestroyScheduleMutation, 'scheduleId', ['requests']],
  ['member', ArchiveMemberMutation, 'userId', members],
] as const)(
  'a %s that a colleague has taken away leaves every list and menu once one’s own change is refused',
  async (what, mutation, input, lists) => {
    const company = createServer();
    const { db } = company;
    const schedule = db.Schedule.find({ name: 'Market Hall' })!;
    const employee = person(db, 'employee');
    const roleId = db.Role.find({ code: 'OWNER' })!.id;
    // From here two people hold the owner's role: the one who is mounted, and the manager, who
    // acts as the colleague.
    db.RolesUser.add({ roleId, userId: person(db, 'manager').id, managingSchedules: null });
    const offer = db.ShiftOffer.find({ state: 'PENDING' })!;
    // Puts the shift of the pending offer into the schedule, so that deleting the schedule takes
    // the offer away too.
    const shift = db.Shift.update(db.Shift.get(offer.shiftId)!, { scheduleId: schedule.id });
    const availability = db.Availability.find({ userId: employee.id })!;
    db.Availability.update(availability, { recurrenceId: null });
    const { id } = { shift, availability, schedule, request: offer, member: employee }[what];
    await mount(<Everywhere scheduleId={schedule.id} userId={employee.id} />, { as: 'owner', company });
    await waitFor(() => expect(holding(id)).toEqual(lists));

    const change = { mutation: mutation as typeof DestroyShiftMutation };
    // The id goes under the row's own field, so the availability row sends `availabilityId`. The
    // request row sends the schedule's id, although it is the offer's id that is looked for in the
    // lists.
    const variables = { input: { [input]: what === 'request' ? schedule.id : id } as { shiftId: string } };
    await colleague(company, 'manager')(change.mutation, variables.input);
    // The colleague's change does not reach the mounted client by itself: the lists keep the
    // record until this client asks the server.
    expect(holding(id)).toEqual(lists);
    // The same change again, now for a record that is gone. Its answer has to clear the lists, as
    // the test refetches none of them.
    await act(() => GraphqlClientSetup.client.mutate({ ...change, variables }));
    await waitFor(() => expect(holding(id)).toEqual([]));
  },
);
