/*
 * Mounts the screens that add, edit and list pay periods on a test server, and checks both the
 * visible text and the stored records. mount hands back a company, or takes one that the test has
 * prepared beforehand. The payday cases at the end need no screen and call the calculation
 * directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { format } from 'date-fns';
import { Alert } from 'react-native';
import { Nork__EditPayPeriodScreen } from '#/features/company/pay_periods/Nork__EditPayPeriodScreen';
import { Nork__NewPayPeriodScreen } from '#/features/company/pay_periods/Nork__NewPayPeriodScreen';
import { Nork__PayPeriod_PaydaysPreview } from '#/features/company/pay_periods/Nork__PayPeriod_PaydaysPreview';
import { Nork__PayrollSetupScreen } from '#/features/company/pay_periods/Nork__PayrollSetupScreen';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { createServer } from '#server/start';

const save = () => press('Save');

test('a new calendar needs a name, and another frequency resets its pay day', async () => {
  const { company } = await mount(<Nork__NewPayPeriodScreen />, { as: 'owner' });
  await save();
  await screen.findByText('Please enter a name');
  fireEvent.changeText(screen.getByPlaceholderText('Pay Period Name'), 'Weekend crew');
  await press('Monthly');
  await press('Weekly');
  // Sunday can be pressed here because the change from Monthly to Weekly has reset the pay day to
  // it.
  await press('Sunday');
  await press('Friday');
  // Choosing Weekly while it is already chosen must keep the day: Friday is still expected below,
  // as endDate 5.
  await press('Pay Period');
  await press('Weekly');

  // The fault refuses one save, and the next one succeeds with the same input.
  company.faults.add({ operation: 'CreatePayPeriodMutation', kind: 'refuse', message: 'Not now' });
  await save();
  await screen.findByText('Not now');
  await save();
  await screen.findByText('Pay Period created');
  // A second tap, while the screen slides away.
  expect(screen.getByRole('button', { name: 'Save' })).toBeBusy();
  // toMatchObject also compares the length of arrays, so a record left behind by the refused save
  // would fail here.
  expect(company.db.PayPeriod.list({ name: 'Weekend crew' })).toMatchObject([
    { period: 'WEEKLY', endDate: 5, isDefault: false },
  ]);
});

test('an edited calendar keeps its pay day and its people', async () => {
  const company = createServer();
  const stored = company.db.PayPeriod.find({ name: 'Management' })!;
  // The spread takes a copy, so the comparison at the end does not follow later changes to the
  // stored object.
  const before = { ...company.db.PayPeriod.update(stored, { period: 'BIWEEKLY', endDate: 3 }) };
  // The form is given no people although the record has some, so a save that sent this list back
  // would be noticed.
  const payPeriod = { ...before, users: [] };
  await mount(<Nork__EditPayPeriodScreen />, { as: 'owner', company, params: { payPeriod } });
  // Days count from Sunday as 0, which makes endDate 3 Wednesday.
  await screen.findByText('Wednesday');
  await save();
  await screen.findByText('Pay Period updated');
  expect(company.db.PayPeriod.get(before.id)).toMatchObject({ endDate: 3, userIds: before.userIds });
});

test('the people of a deleted calendar join the default one, which cannot be deleted', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  await mount(<Nork__PayrollSetupScreen />, { as: 'owner' });
  await screen.findByText('Monthly, 2 employees');
  // Takes the first digits of the row's text, so "Bi-weekly, Default, 7 employees" would give 7.
  // The two people of the monthly calendar are added to it below.
  const count = Number(String(screen.getByText(/^Bi-weekly, Default, /).props.children).match(/\d+/));
  // getByLabelText throws on several matches, so this also proves that a single calendar offers
  // actions and the default one has none.
  fireEvent.press(screen.getByLabelText('Actions'));
  await waitFor(() => expect(alert).toHaveBeenCalled());
  // The mocked alert shows nothing, so the test itself calls the first button of the last alert to
  // confirm.
  act(() => alert.mock.lastCall![2]![0]!.onPress!());
  await screen.findByText(`Bi-weekly, Default, ${count + 2} employees`);
  expect(screen.queryByText('Management')).toBeNull();
});

// 29 January 2024 is a Monday, so WEEKLY on day 1 begins on the start date itself, and BIWEEKLY on
// day 5 begins on Friday 2 February and goes on in steps of 14 days. MONTHLY with 0 gives the last
// day of each month, and with 28 it skips January, where that day has passed.
test.each([
  ['MONTHLY', 0, '01-31 02-29 03-31'],
  ['MONTHLY', 28, '02-28 03-28 04-28'],
  ['WEEKLY', 1, '01-29 02-05 02-12'],
  ['BIWEEKLY', 5, '02-02 02-16 03-01'],
] as const)('paydays of %s, %i from 29 January 2024', (period, endDateNumber, expected) => {
  // Date counts months from 0, so 0 is January.
  const days = Nork__PayPeriod_PaydaysPreview.upcomingPaydays(new Date(2024, 0, 29), {
    period,
    endDateNumber,
  });
  expect(days.map((day) => format(day, 'MM-dd')).join(' ')).toBe(expected);
});
