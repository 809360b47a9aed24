/*
 * Tests the week labels of the copy screen, then runs a whole copy as a manager: choose a status,
 * be refused once, press again, and read the new shifts from the test database.
 */
import { screen } from '@testing-library/react-native';
import { addWeeks } from 'date-fns';
import { Nork__ShiftsCopyScreen } from '#/features/team_schedule/copy/Nork__ShiftsCopyScreen';
import { alert } from '#/platform/alert';
import { emptyWeek } from '#/testing/emptyWeek';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';

test('a week is named with its month, or with both', () => {
  expect([new Date(2025, 2, 3), new Date(2025, 3, 28)].map(Nork__ShiftsCopyScreen.weekToText)).toEqual([
    '[Mar\u00a003 - 09]',
    '[Apr\u00a028 - May\u00a004]',
  ]);
});

test.each(['Pacific/Honolulu', 'Pacific/Auckland'])(
  '"Confirmed" copies worked shifts too, into the chosen week of a workspace in %s, also after a refusal',
  async (timezone) => {
    // Presses the first button of the confirmation at once, so that "Copy" leads straight to the
    // request.
    jest.spyOn(alert, 'show').mockImplementation((_title, _message, [copy]) => copy?.onPress?.());
    const plan = emptyWeek();
    const { company, db, at } = plan;
    company.db.Workspace.update(plan.workspace, { timezone });
    plan.addShift('employee', 33, 'DRAFT');
    plan.addShift('employee', 57, 'PROCESSED');
    plan.addShift('employee', 81, 'FINISHED');
    const params = { toWeek: addWeeks(plan.week, 1).toISOString() };
    await mount(<Nork__ShiftsCopyScreen />, { ...plan, as: 'manager', params });
    await screen.findByText(/from the week \[Jun 07 - 13\] to the week \[Jun 14 - 20\]/);
    await press('Confirmed');

    company.faults.add({ operation: 'CopyShiftsMutation', kind: 'refuse', message: 'Not today' });
    await press('Copy');
    await screen.findByText('Not today');
    await press('Copy');
    await screen.findByText('Shifts copied');
    // A week is 7 * 24 = 168 hours, so the shifts at 57 and 81 must appear at 225 and 249. The
    // draft at 33 would land at 201 and has to be absent. Exactly two copies also show that the
    // refused try left none behind.
    const copies = db.Shift.list(({ startTime }) => startTime > at(168) && startTime < at(500));
    expect(copies.map(({ startTime }) => startTime)).toEqual([at(168 + 57), at(168 + 81)]);
  },
);
