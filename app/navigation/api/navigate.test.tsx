import type { NavigationState, PartialState } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { navigate } from '#/navigation/api/navigate';
import type { RouteName } from '#/navigation/api/Routes';
import { UrlNavigator } from '#/navigation/api/UrlNavigator';
import { AppStack } from '#/navigation/stacks/AppStack';
import { mount } from '#/testing/mount';
import { createServer } from '#server/start';

type State = NavigationState | PartialState<NavigationState>;

/** What is in front with what lies under it, navigator by navigator. Tabs show only the one in front. */
function describeStack(state: State = navigate.ref.getRootState()!): string {
  const shown = state.routes.slice(state.type === 'tab' ? state.index : 0, (state.index ?? 0) + 1);
  const nested = shown.at(-1)?.state;
  return shown.map(({ name }) => name).join(', ') + (nested ? ` > ${describeStack(nested)}` : '');
}

const company = createServer();
const start = () => mount(<AppStack />, { as: 'employee', isNavigator: true, company });

type Move = [name: RouteName, params?: object] | string;

const tabs = 'MAIN_STACK > MAIN_BOTTOM_TAB';
const form: Move = ['NEW_SHIFT_SCREEN', { date: '2026-03-02T00:00:00.000Z' }];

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
    'another record takes the place of the first, with nothing left of it',
    [
      ['EMPLOYEE_SCREEN', { employeeId: 'a', transitionId: 'a' }],
      ['LEAVES_SCREEN'],
      'norvik://users/b',
      'norvik://users/c',
    ],
    'MAIN_STACK > MAIN_BOTTOM_TAB, EMPLOYEE_SCREEN',
    { employeeId: 'c' },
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
    'a name that no navigator holds changes nothing',
    [['WELCOME_SCREEN']],
    `${tabs} > HOME_TAB > HOME_SCREEN`,
  ],
];

test.each(movements.map((movement) => ({ movement, what: movement[0] })))('$what', async ({ movement }) => {
  const [, moves, expected, params] = movement;
  await start();
  for (const move of moves) {
    await act(async () => (typeof move === 'string' ? UrlNavigator.navigate(move) : navigate(...move)));
  }
  expect(describeStack()).toBe(expected);
  if (params) expect(navigate.ref.getCurrentRoute()?.params).toEqual(params);
});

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
  for (const move of path) await act(async () => navigate(...(move as [RouteName])));
  const before = navigate.ref.getCurrentRoute();
  await act(async () => navigate('GROUP_SELECT_SCREEN'));
  await act(async () => navigate.answer(asker, { selectedGroup: null }));

  expect(describeStack()).toBe(expected);
  expect(navigate.ref.getCurrentRoute()).toMatchObject({
    key: before?.key,
    params: { ...before?.params, selectedGroup: null },
  });
});
