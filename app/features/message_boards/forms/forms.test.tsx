/*
 * Tests the forms that create and edit boards and posts, from typing to the records left on the
 * server. Each test builds a fresh company, mounts one form with the route parameters it needs,
 * and works through the visible labels. Several change the server's records or break a request
 * between opening and saving, because the forms have to cope with data that has moved on and with
 * attempts whose outcome is unknown.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Nork__EditMessageBoardScreen } from '#/features/message_boards/board_form/Nork__EditMessageBoardScreen';
import { Nork__NewMessageBoardScreen } from '#/features/message_boards/board_form/Nork__NewMessageBoardScreen';
import { Nork__EditMessageBoardPostScreen } from '#/features/message_boards/post_form/Nork__EditMessageBoardPostScreen';
import { Nork__NewMessageBoardPostScreen } from '#/features/message_boards/post_form/Nork__NewMessageBoardPostScreen';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { pick } from '#/testing/pick';
import { press } from '#/testing/press';
import { type PersonName, person } from '#server/sample/people';
import { createServer } from '#server/start';

/**
 * Builds the board in the shape the screens expect from the route, with users nested in the
 * members. It is a snapshot: later changes to `db` do not reach it, which is what lets a test open
 * a form with outdated data.
 */
function sample(boardName = 'Kitchen Notes') {
  const company = createServer();
  const { db } = company;
  const user = (id: string) => ({ __typename: 'User', id, name: db.User.get(id)!.name });
  const { id, name, description, shareWithNewHires } = db.MessageBoard.find({ name: boardName })!;
  const messageBoard = {
    __typename: 'MessageBoard',
    id,
    name,
    description,
    shareWithNewHires,
    categories: db.MessageBoardCategory.list({ messageBoardId: id }).map(({ id, name }) => ({ id, name })),
    messageBoardsMembers: db.MessageBoardsMember.list({ boardId: id }).map(({ id, role, userId }) => ({
      id,
      role,
      user: user(userId),
    })),
  };
  return {
    company,
    db,
    messageBoard,
    user,
    people: (...names: PersonName[]) => names.map((one) => user(person(db, one).id)),
    // Keyed by name, so that expectations need neither ids nor an order of members. The records
    // are read on each call, which allows comparing before and after.
    rolesOn: (boardId: string) =>
      Object.fromEntries(
        db.MessageBoardsMember.list({ boardId }).map(({ userId, role }) => [user(userId).name, role]),
      ),
  };
}

const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);

// A name of blanks is a name.
test.each([
  ['the picked people', undefined, { 'Helen Marsh': 'ADMIN', 'Marcus Reed': 'READ' }],
  ['its creator alone', 'Only me', { 'Helen Marsh': 'ADMIN' }],
])('a new board needs a name, and is for %s', async (_, thenChoose, roles) => {
  const { company, db, people, rolesOn } = sample();
  await mount(<Nork__NewMessageBoardScreen />, { as: 'owner', company });
  await press('Create');
  await screen.findByText('Please enter a name');
  // A single blank passes the check that the empty name failed, and is stored untrimmed, since the
  // board is found by exactly this name.
  const name = ' ';
  type('Name', name);
  await pick('Specific employees', people('manager'));
  // In the second case 'Only me' is pressed after Marcus was picked, and he must not be let in by
  // the abandoned selection.
  if (thenChoose) await press(thenChoose);
  await press('Create');
  await screen.findByText('Message board created');
  const { id } = db.MessageBoard.find({ name })!;
  expect(rolesOn(id)).toEqual(roles);
  expect(navigate.ref.getCurrentRoute()?.params).toMatchObject({
    messageBoardId: id,
    messageBoardName: name,
  });
});

test('members are added, removed, picked again and given a role in one edit', async () => {
  const { company, messageBoard, people, rolesOn } = sample();
  await mount(<Nork__EditMessageBoardScreen />, { as: 'owner', company, params: { messageBoard } });
  await pick('Add more', people('manager', 'payroll'));
  // A pick hands over the complete selection, not just additions: whoever is missing from it
  // leaves the board. Marcus is in both picks and keeps his ADMIN role, while Helen is new and
  // starts with READ.
  await pick('Add more', people('manager', 'payroll', 'owner'));
  // Pressing a member offers the roles, so Grace ends with WRITE instead of the READ a new member
  // gets.
  await press('Grace Turner');
  await press('WRITE');
  await press('Save');
  await screen.findByText('Message board updated');
  expect(rolesOn(messageBoard.id)).toEqual({
    'Marcus Reed': 'ADMIN',
    'Grace Turner': 'WRITE',
    'Helen Marsh': 'READ',
  });
});

test('who takes themselves off a board lands in the inbox', async () => {
  const { company, messageBoard } = sample();
  await mount(<Nork__EditMessageBoardScreen />, { as: 'manager', company, params: { messageBoard } });
  // Picking everybody but Marcus, who is the one editing, takes him off the board.
  const others = messageBoard.messageBoardsMembers.filter(({ user }) => user.name !== 'Marcus Reed');
  await pick(
    'Add more',
    others.map(({ user }) => user),
  );
  await press('Save');
  await screen.findByText('Message board updated');
  expect(navigate.ref.getCurrentRoute()?.name).toBe('INBOX_SCREEN');
});

test('who was taken off the board meanwhile stays off, and who was let in stays in', async () => {
  const { company, db, messageBoard, people, rolesOn } = sample();
  await mount(<Nork__EditMessageBoardScreen />, { as: 'owner', company, params: { messageBoard } });
  // Any member who is not an ADMIN will do. Their role is changed in the form first, so that the
  // save has something to say about a person who is gone by then.
  const [member] = messageBoard.messageBoardsMembers.filter(({ role }) => role !== 'ADMIN');
  await press(member!.user.name);
  await press('WRITE');
  await pick('Add more', [
    ...messageBoard.messageBoardsMembers.map(({ user }) => user),
    ...people('payroll'),
  ]);
  // Nothing has been sent yet, so these are still the roles from before the edit.
  const before = rolesOn(messageBoard.id);
  // Between opening and saving, one member is removed and Helen is let in. The form was opened
  // with neither change.
  db.MessageBoardsMember.remove(member!.id);
  db.MessageBoardsMember.add({ boardId: messageBoard.id, userId: person(db, 'owner').id, role: 'WRITE' });
  await press('Save');
  await screen.findByText('Message board updated');
  const { [member!.user.name]: _, ...others } = before;
  // The removed member does not return despite the edited role, Helen keeps the WRITE she was
  // given elsewhere, and Grace, the form's own addition, gets READ.
  expect(rolesOn(messageBoard.id)).toEqual({ ...others, 'Helen Marsh': 'WRITE', 'Grace Turner': 'READ' });
});

test('whom a lost attempt has let in is off the board again once they are unticked', async () => {
  const { company, messageBoard, people, rolesOn } = sample();
  await mount(<Nork__EditMessageBoardScreen />, { as: 'owner', company, params: { messageBoard } });
  const before = rolesOn(messageBoard.id);
  const members = messageBoard.messageBoardsMembers.map(({ user }) => user);
  // With this fault the server carries out the update but the app sees a failure, as the roles
  // checked after the error show.
  company.faults.add({ operation: 'UpdateMessageBoardMutation', kind: 'cut' });
  await pick('Add more', [...members, ...people('payroll')]);
  await press('Save');
  await screen.findByText(/^Something went wrong/);
  expect(rolesOn(messageBoard.id)).toEqual({ ...before, 'Grace Turner': 'READ' });
  // Grace is not on the board the form was opened with. Compared with that one, unticking her
  // would be no change and she would stay; the second save has to compare with what the server
  // holds now.
  await pick('Add more', members);
  await press('Save');
  await screen.findByText('Message board updated');
  expect(rolesOn(messageBoard.id)).toEqual(before);
});

test('a refused post keeps its input, and two taps then make one post', async () => {
  const { company, db, messageBoard, people } = sample();
  await mount(<Nork__NewMessageBoardPostScreen />, { as: 'manager', company, params: { messageBoard } });
  await press('Create');
  await screen.findByText('Please enter a title');
  type('Message title', 'Nuts');
  await press('Category (Optional)');
  await press('Allergens');
  await pick('Only selected employees', people('employee'));
  // The refusal comes once the form is filled in. The later attempts enter nothing again, so the
  // title, category and people found at the end prove that the input was kept.
  company.faults.add({ operation: 'CreateMessageBoardPostMutation', kind: 'refuse', message: 'Not now' });
  await press('Create');
  await screen.findByText('Not now');

  // This tap is not awaited, so the next one follows while the first may still be saving. The list
  // compared below has one entry, and a second post would fail it.
  fireEvent.press(screen.getByText('Create'));
  await press('Create');
  await screen.findByText('Message created');
  expect(db.MessageBoardPost.list({ title: 'Nuts' })).toMatchObject([
    { blocks: null, categoryId: messageBoard.categories[1]!.id, notifyUserIds: [person(db, 'employee').id] },
  ]);
});

const document = { type: 'doc', content: [{ type: 'poll', attrs: { votes: 3 } }] };

// The body may be stored as an object, as JSON text or as text that does not parse. Changing just
// the title must send none of them back altered.
test.each([
  ['a document', document],
  ['JSON text', JSON.stringify(document)],
  ['broken text', '{"type":'],
])('a new title leaves a body of %s, the subscribers and their answers', async (_, blocks) => {
  const { company, db, messageBoard, user } = sample('News');
  const found = db.MessageBoardPost.find({ acknowledgementRequired: true })!;
  const notifyUserIds = [...found.notifyUserIds];
  // Cloned because the server may alter its record in place, and the expectation would then change
  // along with it.
  const post = structuredClone(db.MessageBoardPost.update(found, { blocks, notifyUserIds }));
  const { id, title, categoryId, acknowledgements } = post;
  // Neither the category nor the acknowledgements are among the route's data, yet both must be
  // unchanged after saving.
  const messageBoardPost = {
    id,
    title,
    blocks,
    acknowledgementRequired: true,
    notifyUsers: notifyUserIds.map(user),
  };
  const params = { messageBoard, messageBoardPost };
  await mount(<Nork__EditMessageBoardPostScreen />, { as: 'owner', company, params });
  type('Message title', 'Corrected');
  await press('Save');
  await screen.findByText('Message updated');
  expect(db.MessageBoardPost.get(id)).toMatchObject({
    title: 'Corrected',
    blocks,
    categoryId,
    notifyUserIds,
    acknowledgements,
  });
});
