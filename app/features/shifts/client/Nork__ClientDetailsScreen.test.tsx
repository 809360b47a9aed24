/*
 * Sends one note through a failing server and then again, to prove that a failure loses no text
 * and that the repeat leaves no double. The kinds of failure share one course: write, fail, check,
 * send again, check both the server's records and the screen.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Nork__ClientDetailsScreen } from '#/features/shifts/client/Nork__ClientDetailsScreen';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

test.each([
  ['refuse', 1],
  ['drop', 3],
  ['cut', 3],
] as const)('a note keeps its text after "%s" (%d times), and then stands once', async (kind, times) => {
  const company = createServer();
  const { db } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const clientId = db.Client.add({ name: 'Bayside Rowing' }).id;
  await mount(<Nork__ClientDetailsScreen />, { as: 'employee', company, params: { clientId } });
  await screen.findByText('No Notes Available');

  const input = screen.getByPlaceholderText('+ Add a note ...');
  fireEvent(input, 'focus');
  fireEvent.changeText(input, 'Ring twice');
  // The first press has to use up all `times` faults, or the second would fail too.
  company.faults.add({ operation: 'CreateCommentMutation', kind, times });
  await press('Send');
  await waitFor(() => expect(input).toHaveDisplayValue('Ring twice'));
  await screen.findByText('No Notes Available');

  await press('Send');
  await waitFor(() =>
    expect(db.Comment.list({ commentableId: clientId })).toMatchObject([{ content: 'Ring twice' }]),
  );
  // Exactly one: a leftover of the failed attempt would show as a second copy.
  expect(await screen.findAllByText('Ring twice')).toHaveLength(1);
  expect(input).toHaveDisplayValue('');
});
