/*
 * Runs moves through the application's stacks and compares the names of what is then in front.
 * Moves go in as calls of navigate, as links through UrlNavigator or as functions, and
 * describeStack turns the resulting root state into one line of text. The later tests look at what
 * such a line cannot show: that an answer reaches the same route, that a reset works during
 * mounting, and that a record comes back from its wire form as the same object. Every test mounts
 * with the same server and reads the state through the ref that navigate holds.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { User } from '#/graphql/Fragments';
import { navigate } from '#/navigation/api/navigate';
import type { RouteName } from '#/navigation/api/Routes';
import { UrlNavigator } from '#/navigation/api/UrlNavigator';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { AppStack } from '#/navigation/stacks/AppStack';
import { mount } from '#/testing/mount';
import { createServer } from '#server/start';

// Only the movements matter here, so the screens are empty and their parameters need not be whole records.
jest.mock('#/navigation/stacks/allRoutes', () => {
  // Only screen is exchanged, in the same shape of a function that returns a component; each entry
  // keeps its name and its other fields, so the navigators are still built from the real table.
  const { allRoutes } = jest.requireActual<{ allRoutes: object }>('#/navigation/stacks/allRoutes');
  const Empty = () => null;
  const entries = Object.entries(allRoutes).map(([name, entry]) => [name, { ...entry, screen: () => Empty }]);
  return { allRoutes: Object.fromEntries(entries) };
});

type State = NavigationState | PartialState<NavigationState>;

/** What is in front with what lies under it, navigator by navigator. Tabs show only the one in front. */
function describeStack(state: State = navigate.ref.getRootState()!): string {
  // A stack lists its routes from the bottom up to the index, a tab navigator only the route at
  // the index. A partial state may lack an index: it then counts as 0, and the first route alone
  // is listed.
  const shown = state.routes.slice(state.type === 'tab' ? state.index : 0, (state.index ?? 0) + 1);
  // Only the front route is followed further down, so a covered navigator appears without its own
  // screens: 'MAIN_STACK, NEW_SHIFT_SCREEN' says nothing of the tabs under the form.
  const nested = shown.at(-1)?.state;
  return shown.map(({ name }) => name).join(', ') + (nested ? ` > ${describeStack(nested)}` : '');
}

const company = createServer();
const start = () => mount(<AppStack />, { as: 'employee', isNavigator: true, company });

/**
 * A list holds the arguments of navigate, a string is an address for UrlNavigator, and a function
 * is called as it is, for back, reset, replace and popToTop.
 */
type Move = [name: RouteName, params?: object] | string | (() => void);

const tabs = 'MAIN_STACK > MAIN_BOTTOM_TAB';
/**
 * The form opens beside MAIN_STACK in the root navigator and not inside it, so it covers the tabs
 * and whatever lies over them.
 */
const form: Move = ['NEW_SHIFT_SCREEN', { date: '2026-03-02T00:00:00.000Z' }];

/**
 * The optional last item is compared with the params of the route in front, for names alone cannot
 * tell record a from record b. In the long case of links, leaves/c removes shifts/b, which follow
 * opened just before; employee d was opened by navigate, so it stays, and shifts/e lies over it
 * until users/f takes its place. That leaves shift a, leave c and the employees d and f.
 */
const movements: [what: string, moves: Move[], expected: string, params?: object][] = [
  [
    'a list opens inside the tab in front, not in the one opened last',
    [['INBOX_TAB'], ['HOME_TAB'], ['PEOPLE_SCREEN']],
    `${tabs} > HOME_TAB > HOME_SCREEN, PEOPLE_SCREEN`,
  ],
  [
    'a tab is found as it was left',
    [['WORKSPACE_TAB'], ['PEOPLE_SCREEN'], ['HOME_TAB'], ['WORKSPACE_TAB']],
    `${tabs} > WORKSPACE_TAB > WORKSPACE_SCREEN, PEOPLE_SCREEN`,
  ],
  [
    'a record opens over the tabs, and a list behind it closes it',
    [['SHIFT_DETAILS_SCREEN', { id: 'a' }], ['TIMESHEETS_SCREEN']],
    `${tabs} > HOME_TAB > HOME_SCREEN, TIMESHEETS_SCREEN`,
  ],
  [
    'another record has a page of its own, which knows nothing of the first',
    [['EMPLOYEE_SCREEN', { employeeId: 'a', transitionId: 'a' }], 'norvik://users/b'],
    'MAIN_STACK > MAIN_BOTTOM_TAB, EMPLOYEE_SCREEN, EMPLOYEE_SCREEN',
    { employeeId: 'b' },
  ],
  [
    'back from the second record is the first, as it was',
    [['EMPLOYEE_SCREEN', { employeeId: 'a', transitionId: 'a' }], 'norvik://users/b', () => navigate.back()],
    'MAIN_STACK > MAIN_BOTTOM_TAB, EMPLOYEE_SCREEN',
    { employeeId: 'a', transitionId: 'a' },
  ],
  [
    'the page of a link gives way to the next, and what was opened otherwise stays',
    [
      ['SHIFT_DETAILS_SCREEN', { id: 'a' }],
      'norvik://shifts/b',
      'norvik://leaves/c',
      ['EMPLOYEE_SCREEN', { employeeId: 'd' }],
      'norvik://shifts/e',
      'norvik://users/f',
    ],
    'MAIN_STACK > MAIN_BOTTOM_TAB, SHIFT_DETAILS_SCREEN, LEAVE_DETAILS_SCREEN, EMPLOYEE_SCREEN, EMPLOYEE_SCREEN',
    { employeeId: 'f' },
  ],
  [
    'the same record comes back with all it knew',
    [
      ['EMPLOYEE_SCREEN', { employeeId: 'a', transitionId: 'a' }],
      ['MESSAGES_SCREEN', { channelMember: { id: 'm' } }],
      'norvik://users/a',
    ],
    'MAIN_STACK > MAIN_BOTTOM_TAB, EMPLOYEE_SCREEN',
    { employeeId: 'a', transitionId: 'a' },
  ],
  [
    'a person opened from a form lies over it',
    [form, ['EMPLOYEE_SCREEN', { employeeId: 'a' }]],
    'MAIN_STACK, NEW_SHIFT_SCREEN, EMPLOYEE_SCREEN',
  ],
  [
    'a link from a form and its picker closes both',
    [['INBOX_TAB'], form, ['EMPLOYEE_SELECT_SCREEN'], 'norvik://notifications'],
    `${tabs} > NOTIFICATION_TAB > NOTIFICATION_SCREEN`,
  ],
  [
    'a link to the first screen of a tab that was never opened arrives',
    [form, ['WORKSPACE_SCREEN']],
    `${tabs} > WORKSPACE_TAB > WORKSPACE_SCREEN`,
  ],
  [
    'a step of the set-up opens on its own first screen',
    [['GET_STARTED_STEPS_STACK', { screen: 'ADD_ADDRESS_SCREEN', params: { getStartedStepId: 's' } }]],
    'MAIN_STACK, GET_STARTED_STEPS_STACK > ADD_ADDRESS_SCREEN',
    { getStartedStepId: 's' },
  ],
  [
    'leaving the set-up closes all of it',
    [['GET_STARTED_STEPS_STACK'], ['ADD_ADDRESS_SCREEN'], ['MAIN_STACK']],
    `${tabs} > HOME_TAB > HOME_SCREEN`,
  ],
  [
    'the user menu has its own list of preferences',
    [['USER_MENU_STACK'], ['MY_AVAILABILITY_SCREEN']],
    'MAIN_STACK, USER_MENU_STACK > USER_MENU_SCREEN, MY_AVAILABILITY_SCREEN',
  ],
  [
    'a reset from inside a tab leaves no way back to the tabs',
    [['PEOPLE_SCREEN'], () => navigate.reset({ name: 'NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN' })],
    'MAIN_STACK > NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN',
  ],
  [
    'a reset to the tabs opens the one that it names',
    [
      ['SHARE_JOIN_CODE_SCREEN'],
      () => navigate.reset({ name: 'MAIN_BOTTOM_TAB', params: { initialRouteName: 'INBOX_TAB' } }),
    ],
    `${tabs} > INBOX_TAB > INBOX_SCREEN`,
  ],
  [
    'popping to the top empties only the stack in front',
    [['PEOPLE_SCREEN'], ['MY_SHIFTS_SCREEN'], ['SHIFT_DETAILS_SCREEN', { id: 'a' }], navigate.popToTop],
    `${tabs} > HOME_TAB > HOME_SCREEN, PEOPLE_SCREEN`,
  ],
  [
    'a screen that is replaced is gone',
    [['TIMESHEETS_EXPORT_SCREEN'], () => navigate.replace('TIMESHEETS_EXPORT_MESSAGE_SCREEN')],
    'MAIN_STACK > MAIN_BOTTOM_TAB, TIMESHEETS_EXPORT_MESSAGE_SCREEN',
  ],
  [
    'a name that no navigator holds changes nothing',
    [['WELCOME_SCREEN']],
    `${tabs} > HOME_TAB > HOME_SCREEN`,
  ],
];

// Jest would spread a bare tuple over the arguments of the test and could not fill in $what, so
// each movement is wrapped in an object.
test.each(movements.map((movement) => ({ movement, what: movement[0] })))('$what', async ({ movement }) => {
  const [, moves, expected, params] = movement;
  await start();
  for (const move of moves) {
    // Each move needs an act of its own: navigate picks its navigator from the current root state,
    // so the move before has to be rendered first, with the navigators that it created.
    await act(async () => {
      if (typeof move === 'function') move();
      else if (typeof move === 'string') UrlNavigator.navigate(move);
      else navigate(...move);
    });
  }
  expect(describeStack()).toBe(expected);
  // A full comparison, so that a param left over from another record fails: the page of users/b
  // may have its employeeId but not the transitionId of a.
  if (params) expect(navigate.ref.getCurrentRoute()?.params).toEqual(params);
});

// The three askers lie in different places: in the root beside MAIN_STACK, inside a tab, and over
// the tabs within MAIN_STACK.
test.each<[asker: RouteName, path: Move[], expected: string]>([
  ['NEW_SHIFT_SCREEN', [form], 'MAIN_STACK, NEW_SHIFT_SCREEN'],
  ['SHIFTS_SCHEDULE_SCREEN', [['SCHEDULE_TAB']], `${tabs} > SCHEDULE_TAB > SHIFTS_SCHEDULE_SCREEN`],
  // The stack of the picker holds this name too.
  [
    'EMPLOYEE_SCREEN',
    [['EMPLOYEE_SCREEN', { employeeId: 'a' }]],
    'MAIN_STACK > MAIN_BOTTOM_TAB, EMPLOYEE_SCREEN',
  ],
])('a picker answers %s, which is still the same screen', async (asker, path, expected) => {
  await start();
  // The cast is for the compiler alone; at run time the spread still hands over the params, such
  // as the form's date.
  for (const move of path) await act(async () => navigate(...(move as [RouteName])));
  const before = navigate.ref.getCurrentRoute();
  await act(async () => navigate('GROUP_SELECT_SCREEN'));
  // answer looks for an open route of this name, where navigate would take the nearest navigator
  // that merely can hold it.
  await act(async () => navigate.answer(asker, { selectedGroup: null } as object));

  expect(describeStack()).toBe(expected);
  // The same key shows that no second screen was opened, and the old params must still be there
  // next to the answer, whose null has to arrive as well.
  expect(navigate.ref.getCurrentRoute()).toMatchObject({
    key: before?.key,
    params: { ...before?.params, selectedGroup: null },
  });
});

function Leaving() {
  // Effects of a child run before those of its parents, so the first attempt of reset finds no
  // ready navigator and a second one follows in a microtask.
  useEffect(() => navigate.reset({ name: 'WELCOME_SCREEN' }, { name: 'SIGN_IN_SCREEN' }), []);
  return null;
}

test('a first screen can reset its stack as soon as it mounts', async () => {
  await mount(<Leaving />, { company });
  // Awaiting this act lets the queued attempt run and render before the state is read.
  await act(async () => {});
  expect(describeStack()).toBe('WELCOME_SCREEN, SIGN_IN_SCREEN');
});

/**
 * Gets one entry per render of Form, so the last item is what the screen received most recently.
 */
const seen: (User | undefined)[] = [];
function Form() {
  seen.push(useRouteParams<'NEW_SHIFT_SCREEN'>().employee);
  return null;
}

test('records lie in the navigation state in wire form, and screens get the same record on each render', async () => {
  const birthday = '1990-05-04T00:00:00.000Z';
  const employee = { __typename: 'User', id: 'a', birthday: new Date(birthday) } as User;
  await mount(<Form />, { company, name: 'NEW_SHIFT_SCREEN' });
  await act(async () => navigate.answer('NEW_SHIFT_SCREEN', { employee }));
  const first = seen.at(-1);
  // toEqual tells a Date from a string, so the birthday must have been turned back on its way to
  // the screen.
  expect(first).toEqual(employee);

  // Emptied so that the next check needs a new render: without one, at(-1) would be undefined and
  // not the first record.
  seen.length = 0;
  await act(async () => navigate('NEW_SHIFT_SCREEN', { date: birthday }));
  expect(seen.at(-1)).toBe(first);

  await act(async () => navigate('USER_MENU_STACK', { screen: 'PROFILE_SCREEN', params: { employee } }));
  // The record sits one level deeper here, in the params for the screen inside, and must be in
  // wire form there too: its birthday is the string and not the Date.
  expect(navigate.ref.getCurrentRoute()?.params).toMatchObject({ params: { employee: { birthday } } });
});

// Never called: the type check fails when one of these compiles.
void (() => {
  // @ts-expect-error missing
  navigate('SHIFT_DETAILS_SCREEN');
  // @ts-expect-error of another type
  navigate('SHIFT_DETAILS_SCREEN', { id: 1 });
  // @ts-expect-error unknown
  navigate('MY_SHIFTS_SCREEN', { id: 'a' });
  // @ts-expect-error missing, for the screen inside
  navigate('GET_STARTED_STEPS_STACK', { screen: 'ADD_ADDRESS_SCREEN' });
  // @ts-expect-error missing
  navigate.reset({ name: 'SHIFT_DETAILS_SCREEN' });
  // @ts-expect-error unknown
  navigate.answer('NEW_MEMBER_SCREEN', { user: undefined });
});
