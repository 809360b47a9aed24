/*
 * Walks through sign-up from the welcome screen in the real auth stack, once as a founder and once
 * as an employee, against a server made for each test. The helpers type and press by visible
 * labels, and the checks look at the screen, the route stack, the session and the server's
 * records. Faults are added just before the request they should hit, so that retries can be
 * followed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { navigate } from '#/navigation/api/navigate';
import { AuthStack } from '#/navigation/stacks/AuthStack';
import { mount } from '#/testing/mount';
import { press as pressShown } from '#/testing/press';
import type { Company } from '#server/core/company';
import { createServer } from '#server/start';

/**
 * A function, so that each call reads the state of that moment and can be used inside a wait.
 */
const getSession = () => AppStoreSetup.getAppState().session;
async function press(text: string) {
  await screen.findAllByText(text);
  await pressShown(text);
}
const type = async (label: string | RegExp, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
/**
 * Gives the whole stack from the bottom up, which shows whether the sign-up screens are gone and
 * not just covered.
 */
const routeNames = () => navigate.ref.getRootState()!.routes.map(({ name }) => name);

/**
 * Takes a server prepared by the caller or makes a new one, and returns it so that the test can
 * inspect the records.
 */
async function open(company = createServer()) {
  await mount(<AuthStack />, { isNavigator: true, company });
  await screen.findByText('Sign In');
  act(() => navigate('SIGN_UP_WELCOME_SCREEN'));
  return company;
}

/**
 * Fills in valid answers unless told otherwise, so a test names only the field it is about. An
 * empty string counts as given and blanks the field.
 */
async function fillPerson({ name = 'Nora Lind', email = 'nora@bakery.example', phone = '207 555 0188' }) {
  await type('Full Name', name);
  await type('Email', email);
  await type('Phone Number', phone);
}

describe('a founder', () => {
  // Stops on the industry step with nothing sent yet, so that faults can still be set up for the
  // sign-up request.
  async function reachLastStep(person = {}) {
    const company = await open();
    await press('Get started');
    await fillPerson(person);
    await press('Next');
    await type(/Business name/, 'Corner Bakery');
    await press('21 - 50');
    await press('Next');
    await screen.findByText('Create account');
    return company;
  }
  const bakeries = ({ db }: Company) => db.Workspace.list({ name: 'Corner Bakery' });

  test('is told what is missing', async () => {
    await open();
    await press('Get started');
    // Every field is wrong in its own way: a name of blanks only, an email without a domain, and
    // no phone number. All three messages must appear together.
    await fillPerson({ name: '  ', email: 'nora@', phone: '' });
    await press('Next');
    await screen.findByText('Please enter a name');
    screen.getByText('Please enter a valid email');
    screen.getByText('Please enter a valid phone number');
  });

  test('keeps the answers over a failure, and two presses create one business', async () => {
    const company = await reachLastStep();
    await press('Retail');
    company.faults.add({ operation: 'SignupWorkspaceMutation', kind: 'drop' });
    await press('Create account');
    await screen.findByText(/network|connection/i);
    // The button is looked up once and pressed twice within one act, so the second press comes
    // before the screen could redraw as loading. Only a guard that works at once stops a second
    // business.
    const button = await screen.findByText('Create account');
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    await waitFor(() => expect(getSession().signedIn).toBe(true));
    expect(getSession()).toMatchObject({ isPendingBusinessOnboarding: true, user: { name: 'Nora Lind' } });
    expect(bakeries(company)).toMatchObject([{ size: 'TWENTY_TO_FIFTY', industry: 'RETAIL' }]);
    // The number was typed without a country code, and is stored with it.
    expect(company.db.User.find({ email: 'nora@bakery.example' })?.phoneNumber).toBe('+12075550188');
    expect(screen.queryByText(/already an account/)).not.toBeOnTheScreen();
  });

  test('whose answer was lost is led to sign in to the account that was made', async () => {
    const company = await reachLastStep();
    // Unlike a dropped request, this one reaches the server and creates the account; only the
    // answer is lost. The retry therefore finds the email in use.
    company.faults.add({ operation: 'SignupWorkspaceMutation', kind: 'cut' });
    await press('Create account');
    await screen.findByText(/network|connection/i);
    await press('Create account');
    await screen.findByText(/already an account connected to this email/);
    await press('Sign In');
    await screen.findByDisplayValue('nora@bakery.example');
    // Sign-up must be off the stack, or going back from signing in would return to a form for an
    // account that exists.
    expect(routeNames()).toEqual(['WELCOME_SCREEN', 'SIGN_IN_SCREEN']);
    expect(bakeries(company)).toHaveLength(1);
  });

  test('changes a number that is taken', async () => {
    // This number belongs to a member in the sample data, while the email is new, so only the
    // number is refused.
    await reachLastStep({ phone: '207 555 0101' });
    await press('Create account');
    await screen.findByText('+12075550101');
    await press('Change Number');
    await waitFor(() => expect(routeNames().at(-1)).toBe('SIGN_UP_BUSINESS_OWNER_INFO_SCREEN'));
    // Going back to change the number must not lose the other fields.
    await screen.findByDisplayValue('nora@bakery.example');
  });

  test('gets the banner when both address and number are taken', async () => {
    await reachLastStep({ email: 'helen@juniperandsalt.example', phone: '207 555 0101' });
    await press('Create account');
    await screen.findByText('helen@juniperandsalt.example has an account already');
  });
});

describe('an employee', () => {
  const invalid = 'The above code is invalid';
  // Looks the code up at each call, and relies on the sample data having at least one.
  const codeOf = ({ db }: Company) => db.JoinCode.list()[0]!;

  async function openCodeEntry() {
    const company = await open();
    await press('Employee');
    await press('Get started');
    return company;
  }
  async function enterCode(code: string) {
    await type('Enter Code', code);
    await press('Request to join');
  }

  test('is told of a wrong or expired code, but a lost connection says nothing about it', async () => {
    const company = await openCodeEntry();
    await enterCode('1');
    await screen.findByText(invalid);

    // The code sent now is a valid one. The earlier message has to go, and a lost connection must
    // not bring it back.
    company.faults.add({ operation: 'VerifyJoinCodeMutation', kind: 'drop' });
    await enterCode(codeOf(company).code);
    await screen.findByText(/network|connection/i);
    expect(screen.queryByText(invalid)).not.toBeOnTheScreen();

    // Moves the end of the code into the past, so the same code that is still in the field is
    // refused on the next press.
    company.db.JoinCode.update(codeOf(company), { effectiveUntil: '2020-01-01T00:00:00.000Z' });
    await press('Request to join');
    await screen.findByText(invalid);
  });

  test('takes over a member who was entered beforehand, and can sign in at once', async () => {
    const company = await openCodeEntry();
    // Without approval the member is let in straight away, which is why signing in can follow at
    // once.
    company.db.JoinCode.update(codeOf(company), { requireApproval: false });
    const member = company.db.User.find(({ email, hasSignedIn }) => !email && !hasSignedIn)!;
    await enterCode(codeOf(company).code);
    await press(member.name);
    await press('Next');
    await screen.findByDisplayValue(member.name);
    // The leading blank is trimmed, and the name is split after its first word: one first name,
    // and the other two words as the last name.
    await fillPerson({ name: ' Ana Maria Duarte', phone: '' });
    await press('Join Now');
    await screen.findByText('Congrats, Ana Maria Duarte!');
    expect(company.db.User.get(member.id)).toMatchObject({
      firstName: 'Ana',
      lastName: 'Maria Duarte',
      email: 'nora@bakery.example',
    });
    await press('Sign in now');
    await waitFor(() => expect(routeNames()).toEqual(['WELCOME_SCREEN', 'SIGN_IN_SCREEN']));
  });

  test('who needs approval asks once, and a member is led to sign in', async () => {
    const company = await openCodeEntry();
    const before = company.db.JoinRequest.list().length;
    await enterCode(codeOf(company).code);
    // No member is selected here, so the form is for a new person.
    await press('Next');
    await fillPerson({});
    await press('Join Now');
    await screen.findByText('Your join request has been sent.');

    act(() => navigate.back());
    await press('Join Now');
    await screen.findByText("You've already requested to join this workspace");
    // Two presses on Join Now, but only one more request than before.
    expect(company.db.JoinRequest.list()).toHaveLength(before + 1);

    // This address belongs to a member already, so the answer is neither a new request nor the
    // earlier message.
    await type('Email', 'emma@juniperandsalt.example');
    await press('Join Now');
    await waitFor(() => expect(routeNames().at(-1)).toBe('ALREADY_JOINED_SCREEN'));
  });
});
