/*
 * Drives the sign-in flow through the auth stack against a server made by createServer, and checks
 * both what is on screen and what the app store holds. The helpers type an identifier or a code
 * and press the buttons, and the code itself is read from the server's messages. Phone publishes
 * its setter in a module variable, so restart works only after mountAuthStack has rendered it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { navigate } from '#/navigation/api/navigate';
import { AuthStack } from '#/navigation/stacks/AuthStack';
import { alert } from '#/platform/alert';
import { Rehydration, type SavedState } from '#/shell/Rehydration';
import { mount } from '#/testing/mount';
import { Clock } from '#server/core/clock';
import type { Company } from '#server/core/company';
import { createServer } from '#server/start';

const getSession = () => AppStoreSetup.getAppState().session;
/**
 * Takes the last code message listed. At least one must have been sent before this is called, or
 * reading its text throws.
 */
const getCode = ({ db }: Company) => db.Message.list({ kind: 'code' }).at(-1)!.text;
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

let setRunning: (isRunning: boolean) => void;

/**
 * Returning null unmounts the whole stack, so component state is lost as in a closed application,
 * while the store lives on outside it.
 */
function Phone() {
  const [isRunning, set] = useState(true);
  setRunning = set;
  return isRunning ? <AuthStack /> : null;
}

const mountAuthStack = (company = createServer()) => mount(<Phone />, { isNavigator: true, company });

/** Closes the application and opens it again with what it had saved. */
async function restart() {
  // The round trip through JSON drops functions and undefined fields, so only what can be written
  // as text survives the restart.
  const saved: SavedState = JSON.parse(JSON.stringify(AppStoreSetup.getAppState()));
  // Needs an act of its own: batched with the later setRunning(true), the state would end up
  // unchanged and the stack would never unmount.
  await act(async () => setRunning(false));
  await act(async () => {
    // Dispatched before the stack is shown again, so that its first render already sees the
    // restored session.
    AppStoreSetup.store.dispatch(AppAction.Rehydrate(Rehydration.merge(AppStoreSetup.defaultState, saved)));
    setRunning(true);
  });
}

/**
 * Expects the welcome screen, and returns right after pressing Next. Callers have to wait for the
 * outcome themselves.
 */
async function enter(identifier: string, by: 'email' | 'phone' = 'email') {
  await press('Sign In');
  if (by === 'phone') await press('Use phone number');
  fireEvent.changeText(await screen.findByLabelText(by === 'phone' ? 'Phone Number' : 'Email'), identifier);
  await press('Next');
}

async function enterCode(code: string) {
  fireEvent.changeText(await screen.findByLabelText('verification code'), code);
  // More than one Next can be in the tree, so the last one found is pressed.
  fireEvent.press(screen.getAllByText('Next').at(-1)!);
}

// The second row ends in a space, which must be gone from the address shown. The third is a number
// in national format that must come out as +12075550101.
test.each([
  ['email', 'helen@juniperandsalt.example', 'helen@juniperandsalt.example'],
  ['email', 'helen@juniperandsalt.example ', 'helen@juniperandsalt.example'],
  ['phone', '(207) 555-0101', '+12075550101'],
] as const)('the only workspace opens with a code by %s', async (by, identifier, sentTo) => {
  const { company } = await mountAuthStack();
  await enter(identifier, by);
  // A bare + is a quantifier in a pattern, so the one in +12075550101 is escaped first.
  await screen.findByText(new RegExp(sentTo.replace('+', '\\+')));
  // The space in front checks that a code with a stray blank is accepted too.
  await enterCode(` ${getCode(company)}`);
  await waitFor(() => expect(getSession().signedIn).toBe(true));
  expect(getSession()).toMatchObject({
    user: { name: 'Helen Marsh' },
    workspace: { name: 'Juniper & Salt' },
  });
  expect(getSession().otpState).toBeUndefined();
});

// The two unknown identifiers lead to NOT_INVITED_SCREEN, where 2075550199 is shown as (207)
// 555-0199. The other five stay on the sign-in screen: three because of the state of the account
// or request, two because the input is malformed.
test.each([
  ['nobody@mail.example', 'email', 'NOT_INVITED_SCREEN', 'nobody@mail.example'],
  ['2075550199', 'phone', 'NOT_INVITED_SCREEN', '(207) 555-0199'],
  ['paul.novak@mail.example', 'email', 'SIGN_IN_SCREEN', /Your account is deactivated/],
  ['ruth.alvarez@mail.example', 'email', 'SIGN_IN_SCREEN', /pending approval/],
  ['tom.becker@mail.example', 'email', 'SIGN_IN_SCREEN', /join request is rejected/],
  ['helen@juniperandsalt', 'email', 'SIGN_IN_SCREEN', 'Please enter a valid email'],
  ['1234', 'phone', 'SIGN_IN_SCREEN', 'Please enter a valid phone number'],
] as const)('"%s" gets no code, and is told why', async (identifier, by, route, words) => {
  const { company } = await mountAuthStack();
  await enter(identifier, by);
  await screen.findByText(words);
  expect(navigate.ref.getCurrentRoute()?.name).toBe(route);
  expect(company.db.Message.list({ kind: 'code' })).toEqual([]);
});

test('without a connection, and when the server has nothing to say, the address stays where it is', async () => {
  const { company } = await mountAuthStack();
  // The fault is used up by the first request, so the second press on Next gets through with the
  // address still in the field.
  company.faults.add({ operation: 'RequestLoginSessionMutation', kind: 'drop' });
  await enter('helen@juniperandsalt.example');
  await screen.findByText(/Check your internet connection/);
  expect(screen.getByLabelText('Email').props.value).toBe('helen@juniperandsalt.example');
  await press('Next');
  await screen.findByText('Enter verification code');
});

test('whoever goes back while the code is asked for stays there', async () => {
  const { company } = await mountAuthStack();
  company.faults.add({ operation: 'RequestLoginSessionMutation', kind: 'delay', delay: 500 });
  await enter('helen@juniperandsalt.example');
  // The list is empty once the request has met its delay. Going back after that happens while the
  // answer is still on its way.
  await waitFor(() => expect(company.faults.list()).toEqual([]));
  act(() => navigate.back());
  // Waits for the late answer to reach the store. Checked any earlier, the route would prove
  // nothing.
  await waitFor(() => expect(getSession().otpState).toBeDefined());
  expect(navigate.ref.getCurrentRoute()?.name).toBe('WELCOME_SCREEN');
});

test('a wrong and an expired code are refused until another one is typed; a new code may be asked for', async () => {
  const company = createServer({ clock: new Clock('2024-05-06T07:00:00Z') });
  await mountAuthStack(company);
  await enter('helen@juniperandsalt.example');
  await screen.findByText('Enter verification code');
  const code = getCode(company);

  await enterCode('12');
  await screen.findByText('Verification code must be 4 digits');
  // Picks a code that is certainly wrong: 1111 if the real one is 0000, otherwise 0000.
  await enterCode(code === '0000' ? '1111' : '0000');
  await screen.findByText('Verification code is invalid');
  // Pressing this cell cuts the value to its first two digits, and that change also clears the
  // error. The option is needed to find an element that is hidden from accessibility.
  fireEvent.press(screen.getByTestId('cell 2', { includeHiddenElements: true }));
  await waitFor(() => expect(screen.getByLabelText('verification code').props.value).toHaveLength(2));
  expect(screen.queryByText('Verification code is invalid')).toBeNull();

  // Far enough for the right code to expire; it is then refused with the same words as a wrong
  // one.
  company.clock.advance(31);
  await enterCode(code);
  await screen.findByText('Verification code is invalid');
  expect(getSession().signedIn).toBeFalsy();
});

test('another code may be asked for half a minute later, also when no timer ran meanwhile', async () => {
  await mountAuthStack();
  await enter('helen@juniperandsalt.example');
  await screen.findByText(/Request new code in/);
  const { now } = Date;
  // Shifts the time by 30 seconds without waiting for them. The original now was taken out
  // beforehand, so the replacement does not call itself.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 30_000);
  await screen.findByText('Resend Code');
  clock.mockRestore();
});

test('a closed application opens again where the sign-in was', async () => {
  const { company } = await mountAuthStack();
  await enter('omar.haddad@mail.example');
  await screen.findByText('Enter verification code');
  await restart();
  await enterCode(getCode(company));

  await screen.findByText('Hey Omar 👋');
  // The second restart falls between the accepted code and the choice of a workspace, so the list
  // of choices has to survive as well.
  await restart();
  await press('Old Mill Bakery');
  await screen.findByRole('radio', { name: 'Old Mill Bakery', checked: true });
  await press("Yay, let's get started!");
  await waitFor(() => expect(getSession().signedIn).toBe(true));
  expect(getSession().workspace?.name).toBe('Old Mill Bakery');
  // Those of the first workspace would open the wrong screens.
  expect(getSession().user?.roles).toEqual([]);
});

test('whoever has several workspaces can also go back to the beginning', async () => {
  const { company } = await mountAuthStack();
  await enter('omar.haddad@mail.example');
  await screen.findByText('Enter verification code');
  await enterCode(getCode(company));
  // Answers the question at once by pressing its first button, which therefore has to be the one
  // that agrees.
  const show = jest
    .spyOn(alert, 'show')
    .mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
  await press('Or sign in with another account');
  await screen.findByLabelText('Email');
  expect(show).toHaveBeenCalledWith('', 'Sign out?', [expect.anything(), expect.anything()]);
  expect(getSession()).toMatchObject({ userToken: undefined, user: undefined, workspaceChoice: undefined });
  act(() => navigate.back());
  await screen.findByText(/Shift work made/);
});
