/*
 * Renders comments through the kit's public entry and checks the shown name and text, the relative
 * time and the two forms that recorded changes take. `show` fills a whole comment from defaults,
 * so that a test names only what it is about. The clock is faked for each test, and `press` moves
 * it on by a second after the press, before anything is looked up.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '#/testing/KitProviders';
import { Nork__UI } from '#/ui/Nork__UI';
import type { Nork__UI_Comment } from '#/ui/text/Nork__UI_Comment';
import { Theme } from '#/ui/theme/Theme';

type Comment = Parameters<typeof Nork__UI_Comment>[0]['comment'];

const person: Comment['author'] = {
  __typename: 'User',
  id: 'a',
  name: 'Ana Duarte',
  email: null,
  avatarUrl: null,
  phoneNumber: null,
  birthday: null,
  dataState: null,
};

const show = (comment: Partial<Comment>) =>
  render(
    <Nork__UI.CommentComponent
      comment={{
        author: person,
        content: 'x',
        createdAt: new Date(2024, 2, 13, 17, 5),
        systemGenerated: false,
        data: null,
        ...comment,
      }}
    />,
    { wrapper: KitProviders },
  );

function press(label: string) {
  fireEvent.press(screen.getByLabelText(label));
  act(() => jest.advanceTimersByTime(1000));
}

// Two minutes after the default `createdAt`, which is where "2 mins ago" comes from.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 13, 17, 7) }));
afterEach(() => jest.useRealTimers());

// A name of 24 letters stays whole, while 25 become 21 and three dots, again 24. The `é` lies
// outside a to z and keeps its case.
test.each([
  ['a'.repeat(24), 'changed', 'a'.repeat(24), 'Changed'],
  ['a'.repeat(25), 'élan', `${'a'.repeat(21)}...`, 'élan'],
])('the name %s and the text %s show as they should', (name, content, shownName, shownContent) => {
  show({ author: { ...person, name }, content });
  screen.getByText(shownName);
  screen.getByText(shownContent);
});

test('the time tells more when it is pressed', () => {
  show({});
  fireEvent.press(screen.getByText('2 mins ago'));
  act(() => jest.advanceTimersByTime(1000));
  screen.getByText('Wed, 13 Mar 2024\n05:05 PM');
});

test('the recorded changes open as a table, and an empty list says so', () => {
  show({});
  // `data` is null here, which draws no button, unlike the empty list at the end.
  expect(screen.queryByLabelText('Details')).toBeNull();

  show({ data: [{ __typename: 'CommentDataEntry', field: 'Start', before: '8:00', after: '8:30' }] });
  expect(screen.queryByText('8:30')).toBeNull();
  press('Details');
  for (const text of ['BEFORE', 'AFTER', 'Start', '8:00', '8:30']) screen.getByText(text);
  press('Close');
  expect(screen.queryByText('8:30')).toBeNull();

  show({ data: [], systemGenerated: true });
  press('No changes');
  // The label found before belongs to the trigger; this text is the popover's content.
  expect(screen.getByText('No changes')).toHaveStyle({ color: Theme.privateColors.white });
});
