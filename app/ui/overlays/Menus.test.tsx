/*
 * Mounts the two menus and works them by their texts and labels, so that what is checked is what a
 * user finds on the screen. The callback and the spied clipboard count or answer the presses.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { clipboard } from '#/platform/clipboard';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { MoreMenu } from '#/ui/overlays/MoreMenu';
import { PopoverMenu } from '#/ui/overlays/PopoverMenu';

test('an item of the more menu closes it unless it keeps it open; without items there is no button', async () => {
  const onPress = jest.fn();
  // The leading `false` shows that a left-out item neither breaks the list nor draws anything.
  const items = [false as const, { icon: null, title: 'Edit', onPress }];
  await mount(<MoreMenu items={[...items, { icon: null, title: 'Delete', onPress, keepsOpen: true }]} />);
  fireEvent.press(screen.getByLabelText('More options'));
  await screen.findByText('Delete');
  // Has to come before "Edit", whose press closes the menu.
  await press('Delete');
  await press('Edit');
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('Edit')).toBeNull();

  await mount(<MoreMenu items={[{ icon: null, title: 'Delete', onPress, loading: true }]} />);
  fireEvent.press(screen.getByLabelText('More options'));
  await screen.findByText('Delete');
  await press('Delete');
  // Still 2 from before: the press on the loading item didn't get through.
  expect(onPress).toHaveBeenCalledTimes(2);

  await mount(<MoreMenu items={[false, undefined]} />);
  expect(screen.queryByLabelText('More options')).toBeNull();
});

test('a screen reader opens a long-press menu, and "Copied" is only said of a text that was copied', async () => {
  // The first copy fails and each later one succeeds, so both answers are seen in one opening.
  const copy = jest.spyOn(clipboard, 'copy').mockResolvedValueOnce(false).mockResolvedValue(true);
  await mount(
    <PopoverMenu.Trigger opensOn="longPress" menu={<PopoverMenu.CopyItem text="4711" closeAfter={300} />}>
      <Text>PIN</Text>
    </PopoverMenu.Trigger>,
  );
  await press('PIN');
  expect(screen.queryByText('Copy')).toBeNull();
  fireEvent(screen.getByText('PIN'), 'accessibilityAction', { nativeEvent: { actionName: 'longpress' } });
  await press('Copy');
  await screen.findByText(/Please try again later/);
  await press('Copy');
  expect(screen.getByText('Copied')).toBeTruthy();
  expect(copy).toHaveBeenLastCalledWith('4711');
  // The pattern matches "Copy" and "Copied", so it waits until the whole menu is gone.
  await waitFor(() => expect(screen.queryByText(/^Cop/)).toBeNull());
});
