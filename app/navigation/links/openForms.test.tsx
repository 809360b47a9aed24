/*
 * Mounts the creation forms and checks both sides of one rule: values that a form fills in by
 * itself are not input to protect, while typed text is. The first test asks PageHold whether a
 * waiting page could open at once over an untouched form. The second puts a form over a home
 * screen and sends Android's back through UnsavedInput, before and after the typed text is
 * deleted.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { PageHold } from '#/core/PageHold';
import { AppAction } from '#/core/store/AppAction';
import { Nork__NewLeaveScreen } from '#/features/leave_requests/form/Nork__NewLeaveScreen';
import { Nork__NewMemberScreen } from '#/features/people/new_member/Nork__NewMemberScreen';
import { Nork__NewShiftScreen } from '#/features/shift_editing/new/Nork__NewShiftScreen';
import { Nork__NewTimeCardScreen } from '#/features/time_clock/new/Nork__NewTimeCardScreen';
import { Nork__NewTimesheetScreen } from '#/features/timesheets/form/Nork__NewTimesheetScreen';
import type { Schedule } from '#/graphql/Fragments';
import { navigate } from '#/navigation/api/navigate';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { UnsavedInput } from '#/ui/overlays/UnsavedInput';
import { person } from '#server/sample/people';
import { createServer } from '#server/start';

// Each row gives the texts the form must show by itself, then the ones to press. BD is pressed
// twice, so the shift is changed and changed back and should count as untouched; the other rows
// press nothing.
test.each<[string, ComponentType, string[], string[]?]>([
  ['shift', Nork__NewShiftScreen, ['Shift Lead', 'Annex'], ['BD', 'BD']],
  ['leave request', Nork__NewLeaveScreen, ['Vacation • Paid']],
  ['timesheet', Nork__NewTimesheetScreen, ['Shift Lead']],
  ['member', Nork__NewMemberScreen, ['Harbour Street']],
])(
  'a new %s that holds only what it proposes itself keeps no push message waiting',
  async (_, Screen, proposed, changedAndBack = []) => {
    const company = createServer();
    const { id, name } = person(company.db, 'manager');
    const schedule = {
      __typename: 'Schedule',
      id: company.db.Schedule.find({ name: 'Harbour Street' })?.id,
      name: 'Harbour Street',
      defaultJobSite: { __typename: 'JobSite', id: 'site', name: 'Annex', note: null },
    } as Schedule;
    await mount(<Screen />, {
      as: 'manager',
      company,
      params: { forCurrentUser: true, employee: { __typename: 'User', id, name, avatarUrl: null } },
      before: [AppAction.Scheduling.SetSelectedSchedule(schedule)],
    });
    // Only a page over the tabs makes it wait.
    jest.spyOn(navigate.ref, 'getRootState').mockReturnValue({ index: 1 } as never);
    // The proposals may arrive late, so each is awaited; checking earlier could test a form that
    // is still empty.
    for (const text of proposed) await screen.findByText(text);
    for (const text of changedAndBack) await press(text);
    const open = jest.fn();
    // With nothing holding the page, whenFree must run its callback within this call, so the
    // expectation doesn't wait.
    PageHold.whenFree(open);
    expect(open).toHaveBeenCalled();
  },
);

const Stack = createStackNavigator();
const Nothing = () => null;

// The faked root state and the alert spy must not reach the next row, which counts its alerts from
// zero.
afterEach(() => jest.restoreAllMocks());

test.each<[string, ComponentType, string]>([
  ['member', Nork__NewMemberScreen, 'Full Name'],
  ['time card', Nork__NewTimeCardScreen, '+ Add note...'],
  ['leave request', Nork__NewLeaveScreen, 'Reason'],
])(
  'Android’s back asks before it drops a new %s, unless all that was typed is deleted',
  async (_, Screen, field) => {
    // The alert is recorded but never answered, so a question leaves FORM open.
    const ask = jest.spyOn(alert, 'show').mockImplementation(() => {});
    await mount(
      <Stack.Navigator>
        <Stack.Screen name="HOME_SCREEN" component={Nothing} />
        <Stack.Screen name="FORM" component={Screen} initialParams={{ forCurrentUser: true }} />
      </Stack.Navigator>,
      { as: 'employee', isNavigator: true },
    );
    act(() => navigate.ref.navigate('FORM'));
    const input = await screen.findByPlaceholderText(field);
    const goBack = () => act(() => UnsavedInput.byBackKey(() => navigate.ref.goBack()));
    fireEvent.changeText(input, 'Ana');
    goBack();
    expect(ask).toHaveBeenCalledWith('', 'What you have entered will be lost.', expect.anything());
    expect(navigate.ref.getCurrentRoute()?.name).toBe('FORM');
    // Empty again equals untouched: the second back adds no alert, the count stays 1, and
    // HOME_SCREEN shows.
    fireEvent.changeText(input, '');
    goBack();
    expect(ask).toHaveBeenCalledTimes(1);
    expect(navigate.ref.getCurrentRoute()?.name).toBe('HOME_SCREEN');
  },
);
