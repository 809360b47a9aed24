/*
 * Opens a member's page as different people of a sample company and checks what each may see and
 * do there. Every test gets a server of its own, so changes to a member do not reach the next
 * test.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Nork__EmployeeScreen } from '#/features/people/employee/Nork__EmployeeScreen';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { type PersonName, person } from '#server/sample/people';
import { createServer } from '#server/start';

/**
 * The change is stored before the page is mounted, so the first load already has it. The positions
 * heading is awaited as the sign that the profile is there.
 */
async function open(as: PersonName, member: PersonName, change: object = {}) {
  const company = createServer();
  const user = company.db.User.update(person(company.db, member), change);
  await mount(<Nork__EmployeeScreen />, { as, company, params: { employeeId: user.id } });
  await screen.findByText('Positions');
  return { company, user };
}

async function openMenu() {
  fireEvent.press(screen.getByRole('button', { name: 'More options' }));
  await screen.findByText('Edit employee profile');
}

// The expected names must stand in the order in which the test collects them, with Archive last.
test.each<[PersonName, PersonName, string[]]>([
  ['owner', 'employee', ['PIN', 'menu', 'Archive']],
  ['owner', 'owner', ['PIN', 'menu']],
  ['owner', 'sample', ['PIN', 'sample note']],
  ['manager', 'withoutEmail', ['PIN', 'address note', 'menu']],
  ['shiftPlanner', 'employee', ['PIN']],
  ['kioskManager', 'employee', []],
  ['employee', 'employee', ['PIN', 'pencil']],
  ['employee', 'withoutEmail', []],
])('the %s on the page of the %s gets %j', async (as, member, expected) => {
  await open(as, member);
  const found = {
    PIN: screen.queryByText(/^\d{4}$/),
    'sample note': screen.queryByText(/^This is a sample employee/),
    'address note': screen.queryByText(/^Kindly update/),
    pencil: screen.queryByLabelText('Edit'),
    menu: screen.queryByLabelText('More options'),
  };
  if (found.menu) await openMenu();
  // Archive is looked up only now because it is an entry of the menu, which has just been opened
  // if there is one.
  const shown = Object.entries({ ...found, Archive: screen.queryByText('Archive') });
  expect(shown.filter(([, element]) => element).map(([name]) => name)).toEqual(expected);
});

// Two stored forms of one number: both show with a leading 0 and are dialled with +84.
test.each(['+84912345678', 'VN__84__912345678'])(
  '%s shows as at home, and is dialled in full',
  async (phoneNumber) => {
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    await open('owner', 'employee', { phoneNumber });
    expect(screen.getByText('17 May, 1998')).toBeTruthy();
    await press('0912 345 678');
    await press('Call this number');
    expect(openURL).toHaveBeenLastCalledWith('tel:+84912345678');
  },
);

// A country without digits, and digits without a country, both count as not added.
test.each(['VN__84', '0912345678'])('%s is no number', async (phoneNumber) => {
  await open('owner', 'employee', { phoneNumber });
  expect(screen.getByText('Not Added')).toBeTruthy();
});

test('a refused archiving leaves the menu open for another try, and the member can be brought back', async () => {
  // Answers each confirmation at once with its first button.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [agree]) => agree?.onPress?.());
  const { company, user } = await open('owner', 'employee');
  const state = () => company.db.Membership.find({ userId: user.id })?.state;
  company.faults.add({ operation: 'ArchiveMemberMutation', kind: 'refuse' });
  await openMenu();
  await press('Archive');
  await screen.findByText('Error');
  expect(state()).toBe('ACTIVE');

  // Pressed without opening the menu again, which works only if the refusal left it open.
  await press('Archive');
  await screen.findByText('Member archived');
  expect(state()).toBe('DEACTIVATED');

  // After a success the menu has to be opened anew.
  await openMenu();
  await press('Unarchive');
  await waitFor(() => expect(state()).toBe('ACTIVE'));
  await screen.findByText('Member unarchived');
});
