/*
 * Runs both role screens against the sample server. The helper walks from the list into a role,
 * then gives back the database and a function that answers the people picker in its place. The
 * tests compare what is stored with what is shown when a save is slow, refused or loses its
 * answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Nork__AccessManagementScreen } from '#/features/people/roles/Nork__AccessManagementScreen';
import { Nork__EditAccessRoleScreen } from '#/features/people/roles/Nork__EditAccessRoleScreen';
import { answerParams, type RoundTrip } from '#/form/pickers/Pickers';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { pick } from '#/testing/pick';
import { press } from '#/testing/press';
import { holdersOf, managersOf } from '#server/rules/members';
import { type PersonName, person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';

const name = 'COMPANY_MANAGEMENT_EDIT_ACCESS_ROLE_SCREEN';

async function open(title: string) {
  const { company, unmount } = await mount(<Nork__AccessManagementScreen />, { as: 'owner' });
  await screen.findByText(title);
  await press(title);
  // The params come from a real tap on the row, so the edit screen gets exactly what the list
  // would pass. It is then mounted by itself on the same company, which keeps the data.
  const { params } = navigate.ref.getCurrentRoute()!;
  unmount();
  await mount(<Nork__EditAccessRoleScreen />, { as: 'owner', company, name, params });
  const { db } = company.in(sampleWorkspace(company.db, 'restaurants').id);

  // Takes everyone who is to hold the role, as the picker answers, not just the additions. Without
  // names it empties the role.
  async function choose(...people: PersonName[]) {
    await act(async () => {
      fireEvent.press(screen.getByLabelText('Edit'));
      await new Promise(requestAnimationFrame);
    });
    // Read after the press, when the picker is the current route. The answer has to carry the id
    // of the picker that was opened.
    const { instanceId } = navigate.ref.getCurrentRoute()!.params as RoundTrip;
    const users = people.map((one) => ({ id: person(db, one).id, name: person(db, one).name }));
    const answer: object = {
      fromScreenName: 'EMPLOYEES_SELECT_SCREEN',
      instanceId,
      [answerParams.EMPLOYEES_SELECT_SCREEN]: users,
    };
    await act(async () => navigate.answer(name, answer));
  }
  return { company, db, choose };
}

test('a schedule chosen during a save follows it, and the other managers keep theirs', async () => {
  const { company, db, choose } = await open('Schedule Manager');
  const kiosk = db.Schedule.find({ name: 'Airport Kiosk' })!;
  // Holds the first save for 500 ms, so that the schedule is picked while it is still under way.
  company.faults.add({ operation: 'UpdateRoleMutation', kind: 'delay', delay: 500 });
  await choose('kioskManager', 'employee');
  await pick('Emma Castillo', [{ id: kiosk.id, name: kiosk.name }]);
  // Daniel's schedule was never touched here. It has to survive both saves, although each one
  // sends the full list of holders.
  await waitFor(() =>
    expect(managersOf(db, kiosk.id).map((user) => user.name)).toEqual(['Daniel Okafor', 'Emma Castillo']),
  );
  // The kiosk then stands on two rows, one for each manager, and Marcus, who was left out of the
  // choice, has no row.
  await screen.findByText(/updated$/);
  expect(screen.getAllByText('Airport Kiosk')).toHaveLength(2);
  expect(screen.queryByText('Marcus Reed')).toBeNull();
});

test('the last owner stays, and one who hands over loses the rights at once', async () => {
  const { db, choose } = await open('Owner');
  // Asks for a role without holders. The server refuses, and Helen has to come back into the list.
  await choose();
  await screen.findByText('A workspace needs at least one owner');
  await screen.findByText('Helen Marsh');

  // The signed-in owner is replaced, so the save refreshes the rights and the screen leaves by
  // itself.
  await choose('manager');
  await waitFor(() => expect(navigate.ref.getCurrentRoute()?.name).toBe('WORKSPACE_SCREEN'));
  expect(holdersOf(db, 'OWNER').map((user) => user.name)).toEqual(['Marcus Reed']);
});

test('after a lost answer the stored holders show, and a refusal for want of rights says so', async () => {
  const { company, db, choose } = await open('Payroll Admin');
  // The server carries out the change but its answer is lost, so the app can't know the outcome
  // until it asks again.
  company.faults.add({ operation: 'UpdateRoleMutation', kind: 'cut' });
  await choose('payroll', 'employee');
  await screen.findByText(/Check your internet connection/);
  // Emma shows because the roles were read anew after the failure.
  await screen.findByText('Emma Castillo');

  const role = db.Role.find({ code: 'OWNER' })!;
  // Takes the right away in the database only. The screen still believes it may edit, which leaves
  // the refusal to the server.
  db.RolesUser.remove(db.RolesUser.find({ roleId: role.id, userId: person(db, 'owner').id })!);
  await choose('payroll');
  await screen.findByText("You don't have the needed permissions to perform this action");
  // The refused choice would have dropped Emma, so seeing her proves that the list went back.
  await screen.findByText('Emma Castillo');
});
