/*
 * Drives the contact picker as an owner against a test workspace, with the device's address book
 * replaced by a short fixed list. The inviting tests pick people by their checkbox, press Invite,
 * and then compare what the screen says with the users the workspace has stored. Network trouble
 * is queued as a fault for a named operation before the press that should meet it, so the order of
 * those lines matters.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Contact, requestPermissionsAsync } from 'expo-contacts';
import { Nork__ContactsSelectScreen } from '#/features/people/Nork__ContactsSelectScreen';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';

const entry = (id: string, givenName: string | null, familyName: string | null, addresses = '') => {
  // Splitting an empty string gives one empty piece. Unless it is dropped, a contact without
  // addresses would get a phone with an empty number.
  const each = addresses.split(' ').filter((address) => address !== '');
  return {
    id,
    givenName,
    familyName,
    emails: each.filter((address) => address.includes('@')).map((address) => ({ address })),
    phones: each.filter((address) => !address.includes('@')).map((number) => ({ number })),
    thumbnail: null,
    dates: [{ label: 'birthday', date: { year: 1990, month: 3, day: 5 } }],
  };
};

/**
 * With the 30 at the end there are 34 entries, more than the 25 the screen draws at first.
 */
const book = [
  // Copied into the address book with marks for the direction.
  entry('1', 'Ana', 'Duarte', '\u200eana@example.com'),
  entry('2', 'Ben', null, '\u202a(207)555-0162\u202c'),
  // A second address is as good as the first.
  entry('3', 'Em', 'C.', 'em@example.com +12075550106'),
  entry('4', ' ', null, 'nobody@example.com'),
  ...Array.from({ length: 30 }, (_, index) => entry(`more${index}`, 'Zoe', `No. ${index}`)),
];

test('who is picked joins, also while a search hides them', async () => {
  jest.mocked(Contact.getAllDetails).mockResolvedValue(book as never);
  const { company } = await mount(<Nork__ContactsSelectScreen />, {
    as: 'owner',
    name: 'CONTACTS_SELECT_SCREEN',
  });
  // Picked before any search, so that the later searches have a choice to hide.
  fireEvent.press(await screen.findByRole('checkbox', { name: /Ana Duarte/ }));
  const member = screen.getByRole('checkbox', { name: 'Em C.' });
  expect(member).toBeDisabled();
  expect(within(member).getByText('Sent')).toBeTruthy();
  expect(screen.getByRole('checkbox', { name: /nobody/ })).toBeDisabled();
  // Beyond the first 25, so it can't be found until a search narrows the list.
  expect(screen.queryByText('Zoe No. 29')).toBeNull();

  // The spaces and capitals check that the keyword is trimmed and compared in lower case.
  fireEvent.changeText(screen.getByPlaceholderText('Search'), ' BEN ');
  await waitFor(() => expect(screen.queryByText('Ana Duarte')).toBeNull());
  fireEvent.press(screen.getByRole('checkbox', { name: /Ben/ }));
  await screen.findByRole('checkbox', { name: /Ben/, checked: true });

  // Neither Ana nor Ben matches this search, yet both have to be in the invitation that follows.
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'No. 29');
  fireEvent.press(await screen.findByRole('checkbox', { name: /Zoe No. 29/ }));
  await screen.findByRole('checkbox', { name: /Zoe No. 29/, checked: true });

  // Nothing is lost when it fails.
  company.faults.add({ operation: 'CreateUsersMutation', kind: 'drop' });
  fireEvent.press(screen.getByText('Invite'));
  await screen.findByText(/Check your internet connection/);
  // Enabled again means that the failure has ended the sending, and the next press counts.
  await waitFor(() => expect(screen.getByText('Invite')).toBeEnabled());
  // Nobody is added twice when only the answer is lost.
  company.faults.add({ operation: 'CreateUsersMutation', kind: 'cut' });
  fireEvent.press(screen.getByText('Invite'));
  // The users are stored although the screen never got the answer. That is the state in which
  // sending the same people again would double them.
  await waitFor(() => expect(company.db.User.find({ name: 'Ben' })).toBeDefined());
  await waitFor(() => expect(screen.getByText('Invite')).toBeEnabled());
  // This press has to find everybody in the workspace already, and report success without creating
  // anyone.
  fireEvent.press(screen.getByText('Invite'));
  expect(await screen.findByText(/Invitation emails will be sent/)).toBeTruthy();
  for (const name of ['Ben', 'Zoe No. 29']) expect(company.db.User.list({ name })).toHaveLength(1);
  // Months count from one in the address book, so month 3 is March. The date is kept as midnight
  // UTC.
  const birthday = '1990-03-05T00:00:00.000Z';
  expect(company.db.User.find({ name: 'Ana Duarte' })).toMatchObject({ email: 'ana@example.com', birthday });
  // The direction marks and the brackets are gone, and the ten digits have got their country code.
  expect(company.db.User.find({ name: 'Ben' })).toMatchObject({ email: null, phoneNumber: '+12075550162' });
});

test('after a lost answer nobody is added twice, also while the list can’t be read again', async () => {
  jest.mocked(Contact.getAllDetails).mockResolvedValue([book[1], entry('9', 'Ida', null)] as never);
  const { company } = await mount(<Nork__ContactsSelectScreen />, {
    as: 'owner',
    name: 'CONTACTS_SELECT_SCREEN',
  });
  const pick = async (name: RegExp) => {
    fireEvent.press(await screen.findByRole('checkbox', { name }));
    await screen.findByRole('checkbox', { name, checked: true });
    // The second tap of a double tap comes before the button is disabled.
    for (const invite of Array(2).fill(screen.getByText('Invite'))) fireEvent.press(invite);
  };
  // The second tap comes while the first is on its way.
  company.faults.add({ operation: 'CreateUsersMutation', kind: 'cut', delay: 100 });
  company.faults.add({ operation: 'UsersQuery', kind: 'drop' });
  await pick(/Ben/);
  // Both faults must be used up before the next pick, or one that is left could hit Ida's
  // invitation instead.
  await waitFor(() => expect(company.faults.list()).toHaveLength(0));
  await waitFor(() => expect(screen.getByText('Invite')).toBeEnabled());
  // Ben is still chosen, because a failure keeps the choice. This invitation is for both, and only
  // Ida may be created.
  await pick(/Ida/);
  await screen.findByText('Success');
  for (const name of ['Ben', 'Ida']) expect(company.db.User.list({ name })).toHaveLength(1);
});

test('an address in other capitals is a member; an invalid or repeated one is named, and the others join', async () => {
  jest
    .mocked(Contact.getAllDetails)
    .mockResolvedValue([
      entry('1', 'Ana', 'Duarte', 'ana@home ana@example.com'),
      entry('2', 'Ben', 'Ode', 'ben@home'),
      entry('3', 'Cleo', 'Duarte', 'ANA@example.com'),
      entry('4', 'Em', 'C.', 'Emma@JuniperAndSalt.example'),
    ] as never);
  const { company } = await mount(<Nork__ContactsSelectScreen />, {
    as: 'owner',
    name: 'CONTACTS_SELECT_SCREEN',
  });
  expect(await screen.findByRole('checkbox', { name: /Em C/ })).toBeDisabled();
  // Ana and Cleo share an address apart from its capitals, so only one of them can join: Ana, who
  // is picked first. Her own first address is invalid, and the second one has to serve.
  for (const name of [/Ana/, /Ben/, /Cleo/]) {
    fireEvent.press(screen.getByRole('checkbox', { name }));
    await screen.findByRole('checkbox', { name, checked: true });
  }
  fireEvent.press(screen.getByText('Invite'));
  // The pattern is tied to the end of the text, so a further name after Cleo's would fail it.
  await screen.findByText(/^Not invited.*: Ben Ode, Cleo Duarte$/);
  expect(company.db.User.find({ name: 'Ana Duarte' })?.email).toBe('ana@example.com');
});

test('without the permission there is nobody, and a way to give it', async () => {
  // Refused for one call only, so the answer does not carry over to another request.
  jest.mocked(requestPermissionsAsync).mockResolvedValueOnce({ granted: false } as never);
  await mount(<Nork__ContactsSelectScreen />, { as: 'owner', name: 'CONTACTS_SELECT_SCREEN' });
  expect(await screen.findByText('No Contacts Found')).toBeTruthy();
  expect(screen.getByText('Open settings')).toBeTruthy();
  expect(navigate.ref.getCurrentRoute()?.name).toBe('CONTACTS_SELECT_SCREEN');
});
