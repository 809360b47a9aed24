/*
 * Checks what people are told when a change is refused, and what becomes of leave requests once
 * their approver is archived. Both tests open a café at a fixed Monday and act under a person's
 * name: `change` carries out steps that should succeed, while `refusal` returns the words of one
 * that shouldn't. The order of the steps matters, since each leaves the state that the next one
 * meets.
 */
import { openCafe } from '#server/testing/cafe';

const monday = '2024-10-21T07:00:00.000Z';
const timezone = 'Europe/Berlin';
/**
 * Wednesday of the same week, 10:00 to 18:00 in Berlin, which is still on summer time then.
 */
const hours = { startTime: '2024-10-23T08:00:00.000Z', endTime: '2024-10-23T16:00:00.000Z', timezone };

function openWithRequests() {
  const cafe = openCafe(monday);
  const { change, db } = cafe;
  const category = db.LeaveCategory.add({
    name: 'Holiday',
    paidLeave: true,
    unpaidLeave: true,
    enabled: true,
  });
  const leave = {
    employeeId: 'emil',
    leaveCategoryId: category.id,
    from: hours.startTime,
    to: hours.endTime,
    allDay: true,
    days: [],
    timezone,
    paid: true,
  };
  const askForLeave = async (approverId: string) =>
    (await change('emil', 'submitLeave', { ...leave, approverId })).id as string;
  /** What a refused change says. */
  async function refusal(person: string, name: string, input: object) {
    // Builds the input type from the mutation's name: `rejectLeave` takes a `RejectLeaveInput`.
    const type = `${name[0]?.toUpperCase()}${name.slice(1)}Input`;
    const mutation = `mutation M($input: ${type}!) { ${name}(input: $input) { errors { type fullMessage } } }`;
    const [error] = (await cafe.ask(person, mutation, { input })).errors;
    // A refusal without a message gives its type, such as `not_authorized`; a change that went
    // through gives undefined.
    return error?.fullMessage ?? error?.type;
  }
  return { ...cafe, askForLeave, refusal };
}

test('whoever comes too late is told what has happened, and who has no right learns nothing', async () => {
  const { askForLeave, change, refusal } = openWithRequests();
  const times = { employeeId: 'emil', from: hours.startTime, to: hours.endTime, timezone };
  const { id } = await change('emil', 'submitTimesheet', times);
  // The timesheet still waits for an answer, so it is the missing right that refuses Emil, and he
  // gets the bare type without a word about its state.
  expect(await refusal('emil', 'approveTimesheets', { timesheetIds: [id] })).toBe('not_authorized');
  await change('olga', 'approveTimesheets', { timesheetIds: [id] });
  // Approving and rejecting must both name what happened first. Only the shape of their inputs
  // differs: a list of ids or a single one.
  for (const name of ['approveTimesheets', 'rejectTimesheet'])
    expect(
      await refusal('olga', name, name === 'rejectTimesheet' ? { timesheetId: id } : { timesheetIds: [id] }),
    ).toBe('This timesheet was already approved');

  const leaveId = await askForLeave('olga');
  await change('emil', 'withdrawLeave', { leaveId });
  expect(await refusal('olga', 'rejectLeave', { leaveId })).toBe('This leave request was withdrawn');

  const shift = { ...hours, breakDuration: 0, scheduleId: 'kitchen', assigneeId: 'emil' };
  const { id: shiftId } = await change('olga', 'createShift', shift);
  // Asks Emil for an answer, which he gives by rejecting the shift below.
  await change('olga', 'publishShifts', {
    shiftIds: [shiftId],
    publishShiftType: 'NOTIFY_AND_REQUIRE_CONFIRMATION',
  });
  await change('emil', 'rejectShift', { shiftId });
  expect(await refusal('emil', 'confirmShift', { shiftId })).toBe('This shift was already rejected');
  // Erna never had this shift, so she isn't told that it was rejected.
  expect(await refusal('erna', 'confirmShift', { shiftId })).toBe('This shift isn’t yours any more');
});

test('a leave outlasts its approver', async () => {
  const { askForLeave, change, company, db, refusal } = openWithRequests();
  const manager = db.Role.find({ code: 'OWNER' })!;
  // Written straight into the table: with this role Erna can be named as approver and decide about
  // leave.
  db.RolesUser.add({ roleId: manager.id, userId: 'erna', managingSchedules: null });
  // Three equal requests, one for each state in which the archiving may find them: unanswered,
  // approved and rejected.
  const [waiting, approved, rejected] = [
    await askForLeave('erna'),
    await askForLeave('erna'),
    await askForLeave('erna'),
  ];
  await change('erna', 'rejectLeave', { leaveId: rejected });
  await change('erna', 'approveLeaves', { leaveIds: [approved] });

  await change('olga', 'archiveMember', { userId: 'erna' }, '');
  expect(await refusal('olga', 'archiveMember', { userId: 'erna' })).toBe('erna was already archived');
  // The unanswered request goes back to Emil as a draft, while the approved one keeps its state.
  expect(db.LeaveRequest.get(waiting)).toMatchObject({ state: 'DRAFT', requesterId: 'emil' });
  expect(db.LeaveRequest.get(approved)?.state).toBe('APPROVED');
  // A function, because the newest push message is read again after later steps.
  const pushed = () => company.db.Message.list({ kind: 'push', userId: 'emil' }).at(-1);
  expect(pushed()).toMatchObject({ url: `norvik://leaves/${waiting}` });
  // The draft still names Erna, so it can't be submitted until Emil chooses Olga.
  expect(await refusal('emil', 'submitDraftLeave', { leaveId: waiting })).toMatch(/erna can’t approve leave/);
  await change('emil', 'updateLeave', { leaveId: waiting, approverId: 'olga' });
  expect(await change('emil', 'submitDraftLeave', { leaveId: waiting })).toMatchObject({
    state: 'SUBMITTED',
  });

  await change('olga', 'resubmitLeave', { leaveId: rejected, employeeId: 'emil' });
  // Resubmitting also puts Olga in Erna's place as approver.
  expect(db.LeaveRequest.get(rejected)).toMatchObject({ state: 'SUBMITTED', approverId: 'olga' });

  // Undefined means that no error came back: an approved leave can still be changed after its
  // approver has gone.
  expect(await refusal('olga', 'updateLeave', { leaveId: approved, allDay: false })).toBeUndefined();
  await change('olga', 'cancelLeave', { leaveId: approved });
  expect(pushed()).toMatchObject({ url: `norvik://leaves/${approved}` });
});
