/*
 * Checks that a payroll user can pick an employee for the timesheet filter, with the filter and
 * the picker mounted together in one navigator.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { Nork__TimesheetsFilterScreen } from '#/features/timesheets/filter/Nork__TimesheetsFilterScreen';
import { Nork__EmployeeSelectScreen } from '#/form/pickers/Nork__EmployeeSelectScreen';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';

const Stack = createStackNavigator();

// Both screens are real and registered under their route names, so the choice has to travel from
// the picker back to the filter.
test('a payroll admin, who manages no schedule, can look for the hours of anybody', async () => {
  await mount(
    <Stack.Navigator>
      <Stack.Screen name="TIMESHEETS_FILTER_SCREEN" component={Nork__TimesheetsFilterScreen} />
      <Stack.Screen name="EMPLOYEE_SELECT_SCREEN" component={Nork__EmployeeSelectScreen} />
    </Stack.Navigator>,
    { isNavigator: true, as: 'payroll' },
  );
  await press('All Employees');
  fireEvent.press(await screen.findByRole('radio', { name: 'Emma Castillo' }));
  // The chosen name must be shown along with the button that applies the filter.
  await screen.findByText('Apply');
  await screen.findByText('Emma Castillo');
});
