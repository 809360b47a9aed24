/*
 * Tests the board page and the post page against an in-process server whose records can be read
 * and changed directly and whose operations can be made to fail. A test usually mounts a screen as
 * some person, acts through the visible texts, then compares the screen with the server's records.
 * Small helper components mounted beside a screen print what the cached queries hold, which shows
 * whether lists and counters follow along. Faults are added after the initial loading when the
 * test is about a later request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { buildSectionData } from '#/features/message_boards/board/buildSectionData';
import { Nork__MessageBoardScreen } from '#/features/message_boards/board/Nork__MessageBoardScreen';
import { MessageBoardOperations } from '#/features/message_boards/MessageBoardOperations';
import { MessageBoardQuery } from '#/features/message_boards/MessageBoardOperations.generated';
import { Nork__MessageBoardPostDetailScreen } from '#/features/message_boards/post/Nork__MessageBoardPostDetailScreen';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { navigate } from '#/navigation/api/navigate';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { type PersonName, person } from '#server/sample/people';
import { createServer } from '#server/start';

const allergens = 'New allergen cards: please confirm';
const textsOf = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ props }) => props.children);
/**
 * Answers a question at once by pressing its first button, so a test that calls this never sees
 * the alert itself.
 */
const agree = () =>
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [yes]) => yes?.onPress?.());

/**
 * Returns the menu's items in the order they are rendered, or an empty list when there is no menu
 * button. Tests can therefore compare a person's rights with a plain array, including those of
 * someone who may do nothing.
 */
async function openMenu() {
  const more = screen.queryByLabelText('More options');
  if (!more) return [];
  fireEvent.press(more);
  const items = /^(Create New|Edit|Delete) Message/;
  await screen.findAllByText(items);
  return textsOf(items);
}

/**
 * The default company is created anew on each call, so changes made by one test do not reach
 * another. A test that needs to prepare records or faults first passes its own.
 */
function openBoard(as: PersonName, company = createServer()) {
  const params = {
    messageBoardId: company.db.MessageBoard.find({ name: 'News' })!.id,
    messageBoardName: 'News',
  };
  return mount(<Nork__MessageBoardScreen />, { as, company, params });
}

describe('a board', () => {
  test('its days part at midnight, the latest first, and keep their order inside', () => {
    // Months count from zero in `Date`, so 4 is May. The times are local, as midnight is for the
    // reader.
    const at = (day: number, hour: number, minute: number) => ({
      createdAt: new Date(2024, 4, day, hour, minute),
    });
    // `late` and `early` are two minutes apart but on either side of midnight, so they must not
    // share a section. `early` still precedes `noon` in the result: the days are turned round, the
    // posts within a day are not.
    const [late, early, noon] = [at(6, 23, 59), at(7, 0, 1), at(7, 12, 0)];
    expect(buildSectionData([late, early, noon]).map(({ data }) => data)).toEqual([[early, noon], [late]]);
  });

  test.each<[PersonName, RegExp, string[]]>([
    ['employee', /Acknowledgement required/, []],
    ['shiftPlanner', /Acknowledgement required|^Acknowledged$/, ['Create New Message']],
    [
      'manager',
      /^\d+\/\d+ acknowledged$/,
      ['Create New Message', 'Edit Message Board', 'Delete Message Board'],
    ],
  ])('the %s sees %s and may: %j', async (as, summary, items) => {
    // The summary is awaited before the menu is opened, because the rights behind the menu are not
    // there until the data has loaded.
    await openBoard(as);
    await screen.findByText(summary);
    expect(await openMenu()).toEqual(items);
  });

  test('a broken post breaks nothing around it', async () => {
    const company = createServer();
    const { MessageBoardPost } = company.db;
    // Three defects in one post: a title of blanks, a body that is cut-off JSON, and no category.
    MessageBoardPost.update(MessageBoardPost.find({ title: allergens })!, {
      title: '  ',
      blocks: '{"type":',
      categoryId: null,
    });
    await openBoard('employee', company);
    await screen.findByText('No title');
    // The broken post's byline is a bare 'By', since there is no category to put before it; the
    // other two posts keep theirs.
    expect(textsOf(/^(By|\w+ by)$/)).toEqual(['By', 'Events by', 'Policies by']);
    expect(screen.getByText(/^Tips are pooled/)).toBeOnTheScreen();
  });

  test('posts that could not be loaded are no empty board', async () => {
    const company = createServer();
    company.faults.add({ operation: 'MessageBoardPostsQuery', kind: 'error' });
    await openBoard('employee', company);
    // Waiting for 'Retry' first gives the next check its meaning: before loading has ended, the
    // text about an empty board would be absent anyway.
    await screen.findByText('Retry');
    expect(screen.queryByText(/does not have any messages/)).toBeNull();
  });

  test("shows on return what became of its posts and of one's role", async () => {
    const { company } = await openBoard('shiftPlanner');
    const { MessageBoardPost, MessageBoardsMember } = company.db;
    await screen.findByText(allergens);
    await press(allergens);
    const post = MessageBoardPost.find({ title: allergens })!;
    const userId = person(company.db, 'shiftPlanner').id;
    // Both changes go straight to the server's records while the post is open, so the app can
    // learn of them only by asking again.
    MessageBoardsMember.update(MessageBoardsMember.find({ boardId: post.boardId, userId })!, {
      role: 'READ',
    });
    MessageBoardPost.remove(post);
    act(() => navigate.back());
    await screen.findByText('The terrace opens!');
    // The board may still show its cached posts right after the return, hence the waiting for the
    // post and the menu button to vanish.
    await waitFor(() => expect(screen.queryByText(allergens)).not.toBeOnTheScreen());
    await waitFor(() => expect(screen.queryByLabelText('More options')).not.toBeOnTheScreen());
  });

  test('is deleted after a question, also at the second attempt', async () => {
    agree();
    const { company } = await openBoard('manager');
    await screen.findByText(allergens);
    // The first deletion is lost on the way. The item is then pressed again without reopening the
    // menu, and this time the request gets through.
    company.faults.add({ operation: 'DestroyMessageBoardMutation', kind: 'drop' });
    await openMenu();
    await press('Delete Message Board');
    await screen.findByText(/internet connection/);
    await press('Delete Message Board');
    await screen.findByText('Message board deleted');
    expect(company.db.MessageBoard.find({ name: 'News' })).toBeUndefined();
  });
});

/** Counts the board's cached posts, loads the next page and opens the route's post. */
function Reader({ boardId }: { boardId: string }) {
  // Reads the post list through the same query helper as the app, so its count shows what happens
  // to the cached pages. The second text changes from 'Open' to 'Refetched' once the first post
  // bears the title 'Corrected', which gives tests a visible sign that the list was read again.
  const { MessageBoardPostsNorkQuery, postsOf } = MessageBoardOperations;
  const { items, fetchMore } = MessageBoardPostsNorkQuery.use(postsOf(boardId));
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Text onPress={() => fetchMore()}>{`${items.length} posts`}</Text>
      <Text onPress={() => setOpen(true)}>{items[0]?.title === 'Corrected' ? 'Refetched' : 'Open'}</Text>
      {isOpen ? <Nork__MessageBoardPostDetailScreen /> : null}
    </>
  );
}

test('a long board keeps its pages when a far post is read, and loses that post when it is deleted', async () => {
  agree();
  const company = createServer();
  // The id is dropped so that the copies below do not share the original's.
  const { id: _, ...oldest } = company.db.MessageBoardPost.find({ title: 'How we share tips' })!;
  const add = (title: string, year: number) =>
    company.db.MessageBoardPost.add({
      ...oldest,
      title,
      readers: {},
      createdAt: `${year}-01-01T00:00:00.000Z`,
    });
  // Thirty fillers and the far post join the three posts already on the board, 34 in all. With 25
  // to a page, the post from 1970 is on the second page.
  for (let year = 1971; year <= 2000; year++) add('Filler', year);
  const far = add('Far down', 1970);
  await mount(
    <>
      <Nork__MessageBoardScreen />
      <Reader boardId={far.boardId} />
    </>,
    { as: 'owner', company, params: { messageBoardId: far.boardId, messageBoardPostId: far.id } },
  );
  // Pressing the count loads the next page: the remaining 9 posts bring it from 25 to 34.
  fireEvent.press(await screen.findByText('25 posts'));
  await screen.findByText('34 posts');
  // Changed on the server only, so the new title can reach the screen by no other way than a
  // refetch.
  company.db.MessageBoardPost.update(company.db.MessageBoardPost.find({ title: allergens })!, {
    title: 'Corrected',
  });
  await press('Open');
  await screen.findByText('Refetched');
  // The refetch must not cut the list back to its first 25 posts.
  expect(screen.getByText('34 posts')).toBeOnTheScreen();

  await openMenu();
  await press('Delete Message');
  // One less than 34: the deleted post leaves the cached list, and the rest of both pages stays.
  await screen.findByText('33 posts');
});

test('without a connection a post shows what its card knows, and is not read yet', async () => {
  const company = createServer();
  const { id, boardId } = company.db.MessageBoardPost.find({ title: allergens })!;
  // The member list is empty, so the route supplies no rights, just the board's identity.
  const messageBoard = { __typename: 'MessageBoard', id: boardId, name: 'News', messageBoardsMembers: [] };
  const params = { messageBoardId: boardId, messageBoardPostId: id, messageBoard };
  await mount(<Reader boardId={boardId} />, { as: 'employee', company, params });
  // The pattern refuses '0 posts', so the list is certain to hold something before the connection
  // goes.
  await screen.findByText(/^[1-9]\d* posts/);
  // From here on every operation is dropped, and whatever the post page shows must come from what
  // the list has loaded.
  company.faults.add({ operation: '*', kind: 'drop', times: 99 });
  await press('Open');
  await screen.findByText('Cards hang beside the pass');
  // The button is still offered and no connection error appears, although the page's own requests
  // are failing.
  expect(screen.getByText('Acknowledge message')).toBeOnTheScreen();
  expect(screen.queryByText(/Check your internet connection/)).toBeNull();
});

/** What the inbox shows. */
function Unread() {
  // Prints 'Unread: undefined' until the boards have loaded, so tests have to wait for a number.
  const { item } = MessageBoardOperations.MessageBoardsNorkQuery.use({});
  return <Text>{`Unread: ${item?.find(({ name }) => name === 'News')?.unreadMessagesCount}`}</Text>;
}

describe('a post', () => {
  // Mounts the unread counter beside the post, so one test can watch both. `stored` is a function
  // because the server's record changes during a test and has to be looked up again each time;
  // extra `params` are added to the post's id.
  async function openPost(as: PersonName, params: object = {}) {
    const company = createServer();
    const { id } = company.db.MessageBoardPost.find({ title: allergens })!;
    await mount(
      <>
        <Unread />
        <Nork__MessageBoardPostDetailScreen />
      </>,
      { as, company, params: { messageBoardPostId: id, ...params } },
    );
    await screen.findByText(allergens);
    return { company, stored: () => company.db.MessageBoardPost.get(id)!, myId: person(company.db, as).id };
  }

  test('is read, acknowledged and taken back for the reader alone', async () => {
    // Spying twice on the same method gives back the existing spy with its earlier calls, so the
    // count is cleared before it is checked below.
    const asked = agree().mockClear();
    const { company, stored, myId } = await openPost('employee');
    const before = stored().acknowledgements;
    await screen.findByText('Unread: 1');
    // Opening the post is enough to enter the reader beside the author.
    expect(Object.keys(stored().readers)).toEqual([stored().authorId, myId]);
    expect([screen.queryByText('Acknowledgements'), await openMenu()]).toEqual([null, []]);

    // The first attempt is refused by the server. Its message is shown and the button stays, so
    // the same press can be repeated.
    company.faults.add({
      operation: 'ConfirmMessageBoardPostMutation',
      kind: 'refuse',
      message: 'Not now',
    });
    await press('Acknowledge message');
    await screen.findByText('Not now');
    await press('Acknowledge message');
    await screen.findByText(/^You acknowledged this message on/);
    // Entries are paired by position with those from before. Exactly one may differ, the reader's
    // own, which shows that nobody else was acknowledged along with them.
    const changed = stored().acknowledgements.filter(
      (entry, at) => entry.acknowledgedAt !== before[at]!.acknowledgedAt,
    );
    expect(changed.map(({ userId }) => userId)).toEqual([myId]);
    // Acknowledging asks nothing, whereas taking it back asks once, as the count after 'Undo'
    // shows.
    expect(asked).not.toHaveBeenCalled();

    await press('Undo');
    await screen.findByText('Acknowledge message');
    expect(asked).toHaveBeenCalledTimes(1);
    expect(stored().acknowledgements).toEqual(before);
  });

  test("is not shown under another board's rights", async () => {
    // A board the post does not belong to, with no members. The manager may still edit and delete
    // the post, so its rights do not come from the board in the route.
    const messageBoard = { __typename: 'MessageBoard', id: 'other', name: 'Other', messageBoardsMembers: [] };
    await openPost('manager', { messageBoard });
    expect(await openMenu()).toEqual(['Edit Message', 'Delete Message']);
  });

  test('counts a comment once, and a refused one not at all', async () => {
    const { company } = await openPost('owner');
    company.faults.add({ operation: 'CreateCommentMutation', kind: 'refuse', message: 'Not now' });
    // The field is also looked for among elements hidden from accessibility, where the default
    // query could miss it.
    const input = screen.getByPlaceholderText('+ Add a comment', { includeHiddenElements: true });
    fireEvent(input, 'focus');
    fireEvent.changeText(input, 'Thank you all');
    await press('Send');
    await screen.findByText('Not now');
    // Back to zero after the refusal: a comment that was not saved must leave no trace in the
    // count.
    await screen.findByText('0 COMMENTS');

    // The refused text is back in the field, so the second attempt sends it without typing.
    await screen.findByDisplayValue('Thank you all');
    await press('Send');
    await waitFor(() => expect(company.db.Comment.find({ content: 'Thank you all' })).toBeDefined());
    // The whole list of matches is compared, so a comment counted twice, or a second heading,
    // would fail here.
    await waitFor(() => expect(textsOf(/COMMENT/)).toEqual(['1 COMMENT']));
  });
});

/**
 * Set on each render of `BoardAndList`, so that the test can refetch the list from outside React.
 */
let readList: () => Promise<void>;

function BoardAndList({ id }: { id: string }) {
  const { MessageBoardNorkQuery, MessageBoardsNorkQuery } = MessageBoardOperations;
  readList = MessageBoardsNorkQuery.use({}).refetch;
  return <Text>{MessageBoardNorkQuery.use({ id }).item?.name}</Text>;
}

test('a board that was just read also opens without a connection, whatever its list has told since', async () => {
  const company = createServer();
  const { id, name } = company.db.MessageBoard.get(company.db.MessageBoardsMember.list()[0]!.boardId)!;
  await mount(<BoardAndList id={id} />, { as: 'owner', company });
  // Once the name is on the screen, the single board's query has been answered and is in the
  // cache.
  await screen.findByText(name);
  const { cache } = GraphqlClientSetup;
  // The single board can no longer be fetched, so the last check cannot be rescued by a new
  // request.
  company.faults.add({ operation: 'MessageBoardQuery', kind: 'drop', times: 9 });
  // The list's answer covers the same board and is written to the cache over it. The board's own
  // query must still be answerable afterwards; otherwise its name would be undefined below.
  await act(readList);
  expect(CacheRecords.readQuery(cache, MessageBoardQuery, { id })?.messageBoard?.name).toBe(name);
});
