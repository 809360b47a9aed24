/*
 * Drives the screen for adding members against a test company, and checks both what is shown and
 * what its database holds. Each test first waits for a schedule's name, because the form requires
 * a schedule and fills one in when the list has loaded.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Nork__NewMemberScreen } from '#/features/people/new_member/Nork__NewMemberScreen';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { pick } from '#/testing/pick';
import { press } from '#/testing/press';

const type = (field: string, text: string) => fireEvent.changeText(screen.getByPlaceholderText(field), text);

test('a member joins the schedule that their manager may fill, and nothing typed is lost to a refusal', async () => {
  const { company } = await mount(<Nork__NewMemberScreen />, {
    as: 'kioskManager',
    name: 'NEW_MEMBER_SCREEN',
  });
  await screen.findByText('Airport Kiosk');
  // Fails as an address while the name is still empty, so both errors must appear from one press.
  type('Email', 'ana@home');
  await press('Add Member + Invite');
  await screen.findByText('Please enter a name');
  expect(screen.getByText('Please enter a valid email')).toBeTruthy();

  type('Full Name', 'Ana de Sousa');
  // Well formed but already taken. The name is not typed again after this refusal, so finding Ana
  // later proves that it was kept.
  type('Email', 'emma@juniperandsalt.example');
  await press('Add Member + Invite');
  await screen.findByText(/belongs to Emma Castillo already/);

  // The blanks around the address must be gone from what is stored.
  type('Email', ' ana@home.example ');
  await pick('Positions', [
    { __typename: 'Group', id: company.db.Group.find({ name: 'Barista' })!.id, name: 'Barista' },
  ]);
  await screen.findByText('Barista');
  await press('Add Member + Invite');
  await screen.findByText('Newly Added / 1');
  const ana = company.db.User.find({ email: 'ana@home.example' })!;
  // The first word becomes the first name and the rest the last name.
  expect(ana).toMatchObject({ firstName: 'Ana', lastName: 'de Sousa' });
  const { scheduleId } = company.db.ScheduleUser.find({ userId: ana.id })!;
  expect(company.db.Schedule.get(scheduleId)?.name).toBe('Airport Kiosk');
  expect(screen.getByText('Add Another')).toBeTruthy();
  expect(screen.getByPlaceholderText('Full Name')).toHaveDisplayValue('');

  await press('Ana de Sousa');
  expect(navigate.ref.getCurrentRoute()?.params).toMatchObject({ employeeId: ana.id, fromAddingNew: true });
  // Brings a new name through the route; the list must take it without a change to the database.
  await act(async () => navigate('NEW_MEMBER_SCREEN', { updatedUser: { id: ana.id, name: 'Anna Sousa' } }));
  await screen.findByText('Anna Sousa');
  // The next member begins without what was picked for the last one.
  expect(screen.queryByText('Barista')).toBeNull();
});

test('a name of blanks is a name', async () => {
  const { company } = await mount(<Nork__NewMemberScreen />, { as: 'owner', name: 'NEW_MEMBER_SCREEN' });
  await screen.findByText('Harbour Street');
  // A single blank passes the check for an empty name and is stored as an empty first name.
  type('Full Name', ' ');
  await press('Add Member');
  await screen.findByText('Newly Added / 1');
  expect(company.db.User.list({ firstName: '' })).toHaveLength(1);
});

test('a member whose answer was lost is not added twice', async () => {
  const { company } = await mount(<Nork__NewMemberScreen />, { as: 'owner', name: 'NEW_MEMBER_SCREEN' });
  await screen.findByText('Harbour Street');
  // The first press ends in a connection message and the second in success, yet the database must
  // hold one Ana.
  company.faults.add({ operation: 'CreateUsersMutation', kind: 'cut' });
  type('Full Name', 'Ana de Sousa');
  await press('Add Member');
  await screen.findByText(/Check your internet connection/);
  await press('Add Member');
  await screen.findByText('Newly Added / 1');
  expect(company.db.User.list({ name: 'Ana de Sousa' })).toHaveLength(1);
});
