import { act, screen } from '@testing-library/react-native';
import { createContext, type PropsWithChildren, useContext } from 'react';
import { Text } from 'react-native';
import { navigate } from '#/navigation/api/navigate';
import { AppStack } from '#/navigation/stacks/AppStack';
import { allRoutes } from '#/navigation/stacks/allRoutes';
import { joinTables } from '#/navigation/stacks/joinTables';
import { mount } from '#/testing/mount';

let mockIsLoaded = false;
// The factory runs when the module is first required, which makes the flag tell whether that has
// happened.
jest.mock('#/features/user_settings/Nork__AboutScreen', () => {
  mockIsLoaded = true;
  return { Nork__AboutScreen: () => mockAbout() };
});

const Week = createContext('no week');
const mockAbout = () => <Shown />;
const Shown = () => <Text>{useContext(Week)}</Text>;
const Provider = ({ children }: PropsWithChildren) => <Week value="this week">{children}</Week>;

test('a name that two tables hold is refused', () => {
  expect(() => joinTables([allRoutes, { ABOUT_SCREEN: { stacks: ['main'], screen: () => Shown } }])).toThrow(
    'ABOUT_SCREEN',
  );
});

test("a screen's module loads when it opens, inside the provider of its tab", async () => {
  // Changes the shared table in place, so it must come before the stacks are mounted.
  Object.assign(allRoutes.WORKSPACE_SCREEN!, { tabProvider: () => Provider });
  await mount(<AppStack />, { as: 'employee', isNavigator: true });
  await act(async () => navigate('WORKSPACE_TAB'));
  expect(mockIsLoaded).toBe(false);

  await act(async () => navigate('ABOUT_SCREEN'));
  // Without the provider around it the page would read "no week".
  screen.getByText('this week');
});
