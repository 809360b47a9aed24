/*
 * Checks which buttons a person gets on a row of their own timesheets, by role, state and whether
 * it came from leave. Each case puts a single timesheet in a fresh company, opens its row and
 * compares the labels in their order on screen.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Nork__MyTimesheetsScreen } from '#/features/timesheets/my_list/Nork__MyTimesheetsScreen';
import { mount } from '#/testing/mount';
import { replaceTimesheets } from '#/testing/replaceTimesheets';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

/**
 * Anchored at both ends, so that longer texts containing one of these words don't count as
 * buttons.
 */
const buttons = /^(Delete|Edit|Submit|Withdraw|Resubmit|Approve|Reject|Round)$/;

test.each([
  ['employee', 'DRAFT', false, 'Delete Edit Submit'],
  ['employee', 'SUBMITTED', false, 'Withdraw'],
  ['employee', 'APPROVED', false, ''],
  ['employee', 'REJECTED', false, 'Delete Resubmit'],
  ['payroll', 'REJECTED', false, 'Delete Edit Resubmit'],
  ['owner', 'APPROVED', false, 'Delete Edit'],
  ['owner', 'APPROVED', true, 'Delete'],
  ['owner', 'PROCESSED', false, ''],
] as const)(
  'the %s, with one that is %s (from leave: %s), gets "%s"',
  async (as, state, isFromLeave, expected) => {
    const company = createServer();
    const { id } = person(company.db, as);
    // Read only in the case from leave, where useTimesheetActions holds back editing: the owner's
    // approved one drops from "Delete Edit" to "Delete".
    const leave = company.db.LeaveRequest.find({ state: 'APPROVED' });
    replaceTimesheets(company, 1, () => ({
      employeeId: id,
      creatorId: id,
      state,
      referenceObjectId: isFromLeave ? leave!.id : null,
    }));
    await mount(<Nork__MyTimesheetsScreen />, { as, company, params: { tabIndex: 1 } });
    await screen.findByText('Fri, 08 Mar');
    const mounted = () =>
      screen.queryAllByText(buttons, { includeHiddenElements: true }).map(({ props }) => props.children);
    // The buttons must not be mounted until the row is opened, and hidden ones would be found too.
    expect(mounted()).toEqual([]);
    const opener = screen.queryByLabelText('Actions');
    // A row without any allowed action must not offer an opener either.
    expect(!!opener).toBe(!!expected);
    if (opener) fireEvent.press(opener);
    await waitFor(() => expect(mounted().join(' ')).toBe(expected));
  },
);
