/*
 * Drives a menu, a sheet, a notice, a photo viewer and tabs through presses, the back key and an
 * accessibility action, each rendered inside `KitProviders`. Some callbacks come only after a
 * closing has run its course, so the tests wait for a call or for content to vanish before they
 * check what follows. Several hold a prop fixed while the component asks for a change, which shows
 * what it does by itself and what it leaves to its caller.
 */
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { Modal } from 'react-native';
import { KitProviders } from '#/testing/KitProviders';
import { type TabNavigationState, TabViewBinding } from '#/ui/controls/TabViewBinding';
import { Nork__PhotosViewer } from '#/ui/images/Nork__PhotosViewer';
import { Nork__UI_BottomSheet } from '#/ui/overlays/Nork__UI_BottomSheet';
import { Nork__UI_InfoModal } from '#/ui/overlays/Nork__UI_InfoModal';
import { Nork__UI_TopMenu } from '#/ui/overlays/Nork__UI_TopMenu';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const show = (element: ReactElement) => render(element, { wrapper: KitProviders });
/**
 * Calls the modal's `onRequestClose` directly, as Android's back key would. The query throws
 * unless exactly one `Modal` is rendered; a modal without a handler makes this do nothing.
 */
const pressBack = () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose?.());

test('a menu closes before its item acts, unless the item closes it', async () => {
  // Both callbacks write to one list, so comparing it checks their order as well as their number.
  const calls: string[] = [];
  const menu = (closes?: boolean) => (
    <Nork__UI_TopMenu
      visible
      toggleVisible={() => calls.push('toggle')}
      toggleVisibleOnItemPressed={closes}
      data={Nork__UI_TopMenu.separate([
        { icon: null, title: 'Edit' },
        false,
        { icon: null, title: 'Delete', description: 'For good', onPress: () => calls.push('delete') },
      ])}
    />
  );
  show(menu());
  fireEvent.press(screen.getByText('For good'));
  await waitFor(() => expect(calls).toEqual(['toggle', 'delete']));

  // `visible` never changes, so the menu can be pressed again. With `false` the item adds only its
  // own "delete", and no second "toggle" comes before it.
  screen.rerender(menu(false));
  fireEvent.press(screen.getByText('Delete'));
  await waitFor(() => expect(calls).toEqual(['toggle', 'delete', 'delete']));

  calls.length = 0;
  pressBack();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(calls).toEqual(['toggle', 'toggle']);
});

describe('a sheet', () => {
  const close = jest.fn();
  // The text repeats the height that the sheet hands to `renderContent`, so "200 high" proves both
  // that the content shows and how much room it got.
  const sheet = (isOpen: boolean, contentHeight = 200) => (
    <Nork__UI_BottomSheet
      isOpen={isOpen}
      close={close}
      snapPoints={[contentHeight]}
      contentHeight={contentHeight}
      renderContent={(height) => <Nork__UI_Text.Body>{`${height} high`}</Nork__UI_Text.Body>}
    />
  );
  /** Also while it slides away, when nobody can reach it any more. */
  const findContent = () => screen.queryByText('200 high', { includeHiddenElements: true });
  // The tests of this block share the mock, so without this the counts would carry over from one
  // to the next.
  beforeEach(() => close.mockClear());

  test('shows while it is open, and tells of every closing', async () => {
    show(sheet(false));
    expect(screen.queryByText('200 high')).toBeNull();
    screen.rerender(sheet(true));
    expect(screen.getByText('200 high')).toBeOnTheScreen();

    // Closing through the prop reports nothing at first; the single call has come by the time the
    // content is gone.
    screen.rerender(sheet(false));
    expect(close).not.toHaveBeenCalled();
    await waitForElementToBeRemoved(findContent);
    expect(close).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['a tap beside it', () => fireEvent.press(screen.getByLabelText('Close'))],
    ['the back key', pressBack],
  ])('closes by %s', async (_, dismiss) => {
    show(sheet(true));
    dismiss();
    expect(close).toHaveBeenCalledTimes(1);
    await waitForElementToBeRemoved(findContent);
    // One call comes at the dismissal and another by the end of the closing, although the mock
    // leaves `isOpen` true. A real `close` must therefore bear being called twice.
    expect(close).toHaveBeenCalledTimes(2);
  });

  test('gives its content no more room than the phone has', () => {
    show(sheet(true, 5000));
    // The child is one string, such as "640 high", so its first word is the height granted out of
    // the 5000 asked for.
    const [height] = screen.getByText(/high/).props.children.split(' ');
    expect(Number(height)).toBeLessThan(2000);
  });
});

test('only its buttons close a notice, and the back key where it can be cancelled', async () => {
  const onButtonPressed = jest.fn();
  const props = { isVisible: true, title: 'Welcome', body: 'Hello', buttonText: 'Got it', onButtonPressed };
  show(<Nork__UI_InfoModal {...props} />);
  expect(screen.queryByText('Cancel')).toBeNull();
  pressBack();
  expect(onButtonPressed).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Got it'));
  await waitFor(() => expect(onButtonPressed).toHaveBeenCalled());

  const onCancelPressed = jest.fn();
  screen.rerender(<Nork__UI_InfoModal {...props} onCancelPressed={onCancelPressed} />);
  fireEvent.press(screen.getByText('Cancel'));
  await waitFor(() => expect(onCancelPressed).toHaveBeenCalledTimes(1));
  // The back key takes the same path as "Cancel", which brings the count from 1 to 2.
  pressBack();
  expect(onCancelPressed).toHaveBeenCalledTimes(2);
});

/**
 * Gets the caller's index at each render, so the last entry is what the caller holds now.
 */
const shownIndexes: (number | undefined)[] = [];

function Photos() {
  const [index, setIndex] = useState<number | undefined>(2);
  shownIndexes.push(index);
  return (
    <Nork__PhotosViewer
      photoUrls={['a', 'b', 'c', 'd', 'e']}
      activeIndex={index}
      setActiveIndex={setIndex}
      headerRight={(url) => <Nork__UI_Text.Body>{`Delete ${url}`}</Nork__UI_Text.Body>}
    />
  );
}

test('the photo viewer opens on a photo, follows to the others, and closes', async () => {
  show(<Photos />);
  expect(screen.getByText('3/5')).toBeOnTheScreen();
  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  expect(screen.getByText('4/5')).toBeOnTheScreen();
  expect(screen.getByText('Delete d')).toBeOnTheScreen();
  // The viewer went from index 2 to 3 by itself, showing "4/5" and photo "d", while the caller's
  // index stayed at 2. Only closing changes it, to undefined.
  expect(shownIndexes.at(-1)).toBe(2);

  fireEvent.press(screen.getByLabelText('Close'));
  await waitForElementToBeRemoved(() => screen.queryByText('4/5'));
  expect(shownIndexes.at(-1)).toBeUndefined();
});

test('tabs show one page, build it late when they are lazy, and leave a held index to the caller', async () => {
  const routes = [
    { key: 'mine', title: 'Mine' },
    { key: 'open', title: 'Open' },
  ];
  const onTabIndexChange = jest.fn();
  const tabs = (navigationState?: TabNavigationState) => (
    <TabViewBinding.NorkTabView
      routes={routes}
      lazy_
      navigationState={navigationState}
      onTabIndexChange={onTabIndexChange}
      renderScene={({ route }) => <Nork__UI_Text.Body>{`Page ${route.key}`}</Nork__UI_Text.Body>}
    />
  );
  show(tabs());
  // Hidden elements count here, so finding none means the page isn't built yet, not merely out of
  // sight.
  expect(screen.queryByText('Page open', { includeHiddenElements: true })).toBeNull();
  fireEvent.press(screen.getByRole('tab', { name: 'Open' }));
  expect(await screen.findByText('Page open')).toBeOnTheScreen();
  expect(screen.queryByText('Page mine')).toBeNull();
  expect(onTabIndexChange).toHaveBeenLastCalledWith(1);

  // Now the caller holds index 0. The press is still reported, as the second call, but "Page mine"
  // stays because the state passed in hasn't changed.
  screen.rerender(tabs({ index: 0, routes }));
  fireEvent.press(screen.getByRole('tab', { name: 'Open' }));
  await waitFor(() => expect(onTabIndexChange).toHaveBeenCalledTimes(2));
  expect(screen.getByText('Page mine')).toBeOnTheScreen();
});
