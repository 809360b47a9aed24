/*
 * Tests the swipeable row and the delete row built for confirmations, through what a user can find
 * on the screen. Rows are opened with the control labelled "Actions" instead of a swipe. The
 * system's dialog is replaced by a mock, whose last call gives the texts and the buttons to press.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import Animated, { getAnimatedStyle } from 'react-native-reanimated';
import { KitProviders } from '#/testing/KitProviders';
import { Nork__UI_SwipeableDeleteRow } from '#/ui/lists/Nork__UI_SwipeableDeleteRow';
import { Nork__UI_SwipeableRow, type RenderBody } from '#/ui/lists/Nork__UI_SwipeableRow';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const show = (element: React.ReactElement) => render(element, { wrapper: KitProviders });

/**
 * The row passes its height in through `style`, so the body must apply it for the heights to be
 * seen here.
 */
const renderBody: RenderBody = (style) => (
  <Animated.View testID="body" style={style}>
    <Nork__UI_Text.Body>Waiter</Nork__UI_Text.Body>
  </Animated.View>
);
/**
 * Waits, since the height is animated and gets there only after some frames.
 */
const expectHeight = (height: number) =>
  waitFor(() => expect(getAnimatedStyle(screen.getByTestId('body') as never)).toMatchObject({ height }));

/** What the system's dialog would show last. */
const lastAlert = () => jest.mocked(Alert.alert).mock.lastCall!;
/**
 * Runs the handler of the dialog's button with this text, in `act` because it may change state. A
 * text that no button has does nothing, and the expectations after it have to notice.
 */
const press = (text: string) =>
  act(() =>
    lastAlert()[2]
      ?.find((button) => button.text === text)
      ?.onPress?.(),
  );

// Cleared for each test, because the deletion test counts the calls from 0.
beforeEach(() => jest.spyOn(Alert, 'alert').mockClear().mockImplementation());

test('a row without actions, or not to be swiped, is its body alone', () => {
  const renderRightActions = () => <Nork__UI_Text.Body>Approve</Nork__UI_Text.Body>;
  for (const props of [
    {},
    { renderRightActions, swipeable: false },
    { renderRightActions, rightActionsWidth: 0 },
  ]) {
    show(<Nork__UI_SwipeableRow renderBody={renderBody} height={84} {...props} />);
    expect(screen.getByTestId('body')).toHaveStyle({ height: 84 });
    // Hidden elements are included, or actions that are rendered but out of reach would pass as
    // absent.
    expect(screen.queryByText('Approve', { includeHiddenElements: true })).toBeNull();
    expect(screen.queryByLabelText('Actions')).toBeNull();
    // Otherwise the queries of the next round would meet this row as well.
    screen.unmount();
  }
});

test('the actions are out of reach until the row is open', async () => {
  show(
    <Nork__UI_SwipeableRow
      renderBody={renderBody}
      renderRightActions={() => <Nork__UI_Text.Body>Approve</Nork__UI_Text.Body>}
    />,
  );
  expect(screen.queryByText('Approve')).toBeNull();
  fireEvent.press(screen.getByLabelText('Actions'));
  expect(await screen.findByText('Approve')).toBeOnTheScreen();
});

test('a deletion is asked for, collapses the row, and brings it back when it fails', async () => {
  const onConfirm = jest.fn();
  show(
    <Nork__UI_SwipeableDeleteRow
      renderBody={renderBody}
      confirmationMessage="Delete this position?"
      onConfirm={onConfirm}
    />,
  );
  fireEvent.press(screen.getByLabelText('Actions'));
  // The title is empty, and the question is the message.
  await waitFor(() => expect(lastAlert().slice(0, 2)).toEqual(['', 'Delete this position?']));
  press('Cancel');
  expect(onConfirm).not.toHaveBeenCalled();

  fireEvent.press(await screen.findByLabelText('Actions'));
  // The count tells the second dialog from the first, whose texts are the same.
  await waitFor(() => expect(Alert.alert).toHaveBeenCalledTimes(2));
  press('Delete');
  expect(onConfirm).toHaveBeenCalledTimes(1);
  await expectHeight(0);

  // `onConfirm` gets a function as its first argument, to be called when the deletion failed. This
  // row was given no `height`, and returns to 74.
  const [bringBack] = onConfirm.mock.lastCall;
  act(bringBack);
  await expectHeight(74);
});
