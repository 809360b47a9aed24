/*
 * Tests the entries of the floating menu against the person's permissions and the workspace's
 * settings. Each case mounts the button as a sample person, opens the menu by its label and then
 * presses an entry or checks that it is there.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Nork__UI_FloatingActionButton } from '#/features/home/Nork__UI_FloatingActionButton';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { createServer } from '#server/start';

/**
 * Waits for an entry that doesn't depend on the settings, so a later check for a missing entry
 * can't pass just because the menu is still closed.
 */
async function openMenu() {
  fireEvent.press(screen.getByLabelText('Create'));
  await screen.findByText('New Timesheet');
}

// Payroll manages timesheets but not leave, the shift planner the other way round, so the flag
// flips within each pair.
test.each([
  ['payroll', 'New Timesheet', 'NEW_TIMESHEET_SCREEN', false],
  ['payroll', 'New Leave Request', 'NEW_LEAVE_SCREEN', true],
  ['shiftPlanner', 'New Timesheet', 'NEW_TIMESHEET_SCREEN', true],
  ['shiftPlanner', 'New Leave Request', 'NEW_LEAVE_SCREEN', false],
] as const)('%s: "%s" opens %s, for themselves: %s', async (as, text, name, forCurrentUser) => {
  await mount(<Nork__UI_FloatingActionButton />, { as });
  await openMenu();
  await press(text);
  expect(navigate.ref.getCurrentRoute()).toMatchObject({ name, params: { forCurrentUser } });
});

test.each([true, false])(
  'an unscheduled shift is offered as the workspace allows it: %s',
  async (unscheduledShifts) => {
    const company = createServer();
    // Changed in all workspaces before mounting, so it doesn't matter which one the employee
    // belongs to.
    for (const workspace of company.db.Workspace.list())
      company.db.Workspace.update(workspace, { settings: { ...workspace.settings, unscheduledShifts } });
    await mount(<Nork__UI_FloatingActionButton />, { as: 'employee', company });
    await openMenu();
    expect(screen.queryByText('Start Unscheduled Shift') !== null).toBe(unscheduledShifts);
  },
);
