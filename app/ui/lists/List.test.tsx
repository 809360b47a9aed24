/*
 * Drives `List` through a users query in pages of three, and once through fixed sections without a
 * query. The small components put the role `listitem` on what is to be counted, so that a test can
 * follow the number of rows through failures, further pages and pulls. A fault has to be added
 * before the request that it should meet.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList, RefreshControl, Text } from 'react-native';
import { UsersNorkQuery } from '#/graphql/SharedOperations';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { List } from '#/ui/lists/List';
import { createServer } from '#server/start';

/**
 * `shows` gets an item's place among all that is loaded so far, not within its page, so a page can
 * load and add no row.
 */
function People({ shows = () => true }: { shows?: (index: number) => boolean }) {
  const query = UsersNorkQuery.use({ first: 3 });
  return (
    <List
      query={query}
      items={query.items.filter((_, index) => shows(index))}
      renderItem={({ name }) => <Text role="listitem">{name}</Text>}
      header={<Text>Header</Text>}
      empty={<Text>Nobody</Text>}
      footer={<Text>Footer</Text>}
    />
  );
}

/**
 * Waits, since rows come with an answer of the server. `getAllByRole` throws when it finds none,
 * so this can't check for zero rows.
 */
const expectRows = (count: number) =>
  waitFor(() => expect(screen.getAllByRole('listitem').length).toBe(count));
/**
 * The event climbs from the header's text to the nearest `onEndReached`, so it needs a list that
 * renders that header.
 */
const reachEnd = () => fireEvent(screen.getByText('Header'), 'endReached');

beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => {}));

test('a failed load and a failed page each wait for a retry, and a pull starts the list afresh', async () => {
  const company = createServer();
  // One fault meets one request: the retries below succeed without removing it.
  const failOnce = () => company.faults.add({ operation: 'UsersQuery', kind: 'http500' });
  failOnce();
  await mount(<People />, { as: 'owner', company });
  // Nothing has been answered yet, and the empty state must not show before that.
  expect(screen.queryByText('Nobody')).toBeNull();
  await screen.findByText('Retry');
  expect(screen.getByText('Header')).toBeTruthy();
  expect(screen.queryByText(/Nobody|Footer/)).toBeNull();
  await press('Retry');
  await expectRows(3);

  failOnce();
  reachEnd();
  await screen.findByText('Could not load more.');
  // The failed page leaves the three loaded rows in place, and the retry then asks for the next
  // page instead of starting again.
  await expectRows(3);
  await press('Retry');
  await expectRows(6);
  expect(screen.queryByText('Retry')).toBeNull();
  reachEnd();
  await expectRows(9);

  // A function, because each render gives the control new props and an object kept from before
  // would still hold the old `refreshing`.
  const pull = () => screen.UNSAFE_getByType(RefreshControl).props;
  act(() => pull().onRefresh());
  expect(pull().refreshing).toBe(true);
  // Nine rows shrink to the first page of three.
  await expectRows(3);
  await waitFor(() => expect(pull().refreshing).toBe(false));
});

test('pages of which nothing shows are passed, and the list is empty only after the last', async () => {
  // With pages of three, index 7 is on the third page and 16 on the sixth. The first row must come
  // without any scrolling, and a single arrival at the end must pass the fourth and fifth pages.
  await mount(<People shows={(index) => index === 7 || index === 16} />, { as: 'owner' });
  await expectRows(1);
  reachEnd();
  await expectRows(2);

  let seen = 0;
  // The filter runs over everything loaded at each render, so `seen` ends as the number of items
  // loaded by the last one.
  const none = (index: number) => {
    seen = index + 1;
    return false;
  };
  await mount(<People shows={none} />, { as: 'owner' });
  // Every page has to load before the empty state may show, hence the long timeout.
  await screen.findByText('Nobody', {}, { timeout: 20_000 });
  expect(seen).toBeGreaterThan(16);
  expect(screen.getByText('Footer')).toBeTruthy();
});

test('sections have sticky headers, footers also without items, and separators only between items', async () => {
  await mount(
    <List
      sections={[
        { key: 'a', title: 'A', data: ['1', '2'] },
        { key: 'b', title: 'B', data: [] },
        { key: 'c', title: 'C', data: ['3'] },
      ]}
      renderItem={(item) => <Text role="listitem">{item.trim()}</Text>}
      renderSectionHeader={({ title }) => <Text role="listitem">{title}</Text>}
      renderSectionFooter={() => <Text role="listitem">.</Text>}
      separator={<Text role="listitem">-</Text>}
    />,
  );
  // Section B has no items but keeps its header and footer, and the one separator stands between 1
  // and 2.
  const texts = screen.getAllByRole('listitem').map(({ props }) => props.children);
  expect(texts.join('')).toBe('A1-2.B.C3.');
  // The rows are A, 1, 2, footer, B, footer, C, 3, footer. Headers are at 0, 4 and 6, and the
  // list's own header moves each up by one.
  expect(screen.UNSAFE_getByType(FlatList).props.stickyHeaderIndices).toEqual([1, 5, 7]);
});

function Recycled() {
  const query = UsersNorkQuery.use({ first: 3 });
  return (
    <List
      query={query}
      items={query.items}
      renderItem={({ name }) => <Text role="listitem">{name}</Text>}
      recycledHeight={100}
    />
  );
}

test('a list that reuses its views retries, loads a page at its end, and starts afresh on a pull', async () => {
  const company = createServer();
  company.faults.add({ operation: 'UsersQuery', kind: 'http500' });
  await mount(<Recycled />, { as: 'owner', company });
  await screen.findByText('Retry');
  await press('Retry');
  await expectRows(3);

  // `count` is the number of rows before the scroll. At 3, the offset and the content's height are
  // both 300 and the viewport is 0, so no distance to the end remains and the next page brings 6.
  for (const count of [3, 6]) {
    fireEvent.scroll(screen.getAllByRole('listitem')[0]!, {
      nativeEvent: {
        contentOffset: { y: 100 * count },
        contentSize: { height: 100 * count },
        layoutMeasurement: { height: 0 },
      },
    });
    await expectRows(count + 3);
  }
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await expectRows(3);
});
