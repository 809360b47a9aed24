/*
 * Checks that a row mounted during scrolling reports movement until the list rests, while a row
 * already there is not disturbed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { KitProviders } from '#/testing/KitProviders';
import { List } from '#/ui/lists/List';
import { ListMotion } from '#/ui/lists/ListMotion';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

function Row({ id }: { id: string }) {
  return <Nork__UI_Text.Body>{`${id} ${ListMotion.useHasRested() ? 'rests' : 'moves'}`}</Nork__UI_Text.Body>;
}
const renderRow = ({ id }: { id: string }) => <Row id={id} />;
const list = (...ids: string[]) => <List items={ids.map((id) => ({ id }))} renderItem={renderRow} />;

test('a row that comes while the list scrolls hears when it rests', async () => {
  render(list('a'), { wrapper: KitProviders });
  expect(screen.getByText('a rests')).toBeOnTheScreen();
  const nativeEvent = {
    contentOffset: { x: 0, y: 50 },
    contentSize: { width: 300, height: 900 },
    layoutMeasurement: { width: 300, height: 300 },
  };
  // One event marks the list as moving for 250 ms, so the new row has to mount right after it.
  fireEvent.scroll(screen.UNSAFE_getByType(FlatList), { nativeEvent });
  screen.rerender(list('a', 'b'));
  // Row a took its state when it mounted at rest, and scrolling never sets that back.
  expect(screen.getByText('a rests')).toBeOnTheScreen();
  expect(screen.getByText('b moves')).toBeOnTheScreen();
  // `findByText` keeps looking for a second by default, which outlasts the delay.
  expect(await screen.findByText('b rests')).toBeOnTheScreen();
});
