/*
 * Tests the composer from the outside, through its input, its buttons and the saved session state.
 * Uploads, the photo picker and the connection are replaced by mocks, so each test decides when an
 * upload ends and how. The cases cover sending with attachments, returning after a failure, drafts
 * that outlive their screen, and the size limit.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__UI_MessageComposer } from '#/features/messaging/composer/Nork__UI_MessageComposer';
import { S3Upload } from '#/graphql/upload/S3Upload';
import { connection } from '#/platform/connection';
import { photos } from '#/platform/photos';
import { SessionDefaults } from '#/session/SessionDefaults';
import { KitProviders } from '#/testing/KitProviders';
import { press } from '#/testing/press';

/**
 * The default size is the largest that is still accepted; the last test adds one byte and is
 * refused.
 */
const file = (path: string, mime = 'image/png', size = 50_000_000) => ({
  path,
  mime,
  size,
  width: 1,
  height: 1,
});
/**
 * Throws when two composers are on screen, which is why the test with two of them picks by index.
 */
const input = () => screen.getByPlaceholderText('Send a message...');
/**
 * Gives an empty list when there are none, so a length of 0 can be expected.
 */
const thumbnails = () => screen.queryAllByLabelText('Remove attachment');

/**
 * Renders a composer, picks the given files and returns once each has its thumbnail. The uploads
 * are then still open, unless a file was refused before it got that far.
 */
async function pick(...files: ReturnType<typeof file>[]) {
  // Holds the function that ends each upload, by path. A second upload of the same path replaces
  // the first one's entry.
  const uploads = new Map<string, (result: { key: string } | { error: string }) => void>();
  jest.spyOn(S3Upload, 'upload').mockImplementation((path) => new Promise((end) => uploads.set(path, end)));
  jest.spyOn(photos, 'pick').mockResolvedValue(files);
  const onSend = jest.fn();
  render(<Nork__UI_MessageComposer uploader="CHAT_ATTACHMENT" onSendingMessage={onSend} />, {
    wrapper: KitProviders,
  });
  // The attach button is drawn only while somebody writes, so the focus has to come first.
  fireEvent(input(), 'focus');
  fireEvent.press(screen.getByLabelText('Attach photos or videos'));
  await waitFor(() => expect(thumbnails()).toHaveLength(files.length));
  return { uploads, onSend };
}

test('files upload side by side, the good ones are sent, and a failed send puts everything back', async () => {
  const { uploads, onSend } = await pick(file('a.png'), file('b.mp4', 'video/mp4'), file('c.png'));
  fireEvent.changeText(input(), ' Look\nhere ');
  await act(async () => {
    // Ended out of order on purpose: `c.png` fails and `b.mp4` succeeds while `a.png` is still on
    // its way.
    uploads.get('c.png')?.({ error: 'File too small' });
    uploads.get('b.mp4')?.({ key: 'B' });
  });
  expect(screen.getByText('File too small')).toBeOnTheScreen();
  await press('Send');
  // The upload of `a.png` is still running, which disables the button.
  expect(onSend).not.toHaveBeenCalled();

  await act(async () => uploads.get('a.png')?.({ key: 'A' }));
  await press('Send');
  // A second press must not send the same message again.
  await press('Send');
  expect(onSend).toHaveBeenCalledTimes(1);
  // The skipped third argument is the callback for success; this test only reports failure.
  const [text, attachments, , onNotSent] = onSend.mock.calls[0];
  expect(text).toBe('Look\nhere');
  // The order is that of picking, not of finishing: B was ready before A. The failed `c.png` is
  // left out.
  expect(attachments).toMatchObject([
    { s3Key: 'A', type_: 'PHOTO' },
    { s3Key: 'B', type_: 'VIDEO' },
  ]);
  expect(thumbnails()).toHaveLength(0);

  fireEvent.changeText(input(), 'And');
  // The failure arrives after new text was typed. The old text goes in front of it on a line of
  // its own, and all three files return, the failed one included.
  await act(async () => onNotSent());
  expect(input()).toHaveDisplayValue('Look\nhere\nAnd');
  expect(thumbnails()).toHaveLength(3);
});

test('a file that a lost connection kept from uploading follows when the connection is back', async () => {
  // Replaced by the composer's own listener once something subscribes, which lets the test
  // announce the change. Both mocks must be in place before `pick` renders.
  let change = (_isOnline: boolean) => {};
  const isOnline = jest.spyOn(connection, 'isOnline').mockReturnValue(false);
  jest.spyOn(connection, 'subscribe').mockImplementation((listener) => {
    change = listener;
    return () => {};
  });
  const { uploads, onSend } = await pick(file('a.png'));
  await act(async () => uploads.get('a.png')?.({ error: 'Failed to generateUploadUrl' }));
  expect(screen.getByText(/Check your internet connection/)).toBeOnTheScreen();
  isOnline.mockReturnValue(true);
  act(() => change(true));
  // By now the map holds the retry's function; the first upload has already ended and can't be
  // ended twice.
  await act(async () => uploads.get('a.png')?.({ key: 'A' }));
  await press('Send');
  expect(onSend.mock.calls[0][1]).toMatchObject([{ s3Key: 'A' }]);
});

test('what was begun is still there when the same person comes back to the same place', () => {
  const open = (draftKey: string) =>
    render(<Nork__UI_MessageComposer draftKey={draftKey} onSendingMessage={jest.fn()} />, {
      wrapper: KitProviders,
    });
  const first = open('emma/kitchen');
  fireEvent.changeText(input(), 'Could we');
  first.unmount();
  // Another place is opened in between, to show that drafts are kept apart by key.
  open('emma/bar').unmount();
  open('emma/kitchen');
  expect(input()).toHaveDisplayValue('Could we');
  // An emptied input must count as well, or the old draft would come back.
  fireEvent.changeText(input(), '');
  screen.unmount();
  open('emma/kitchen');
  expect(input()).toHaveDisplayValue('');
});

test('of a conversation that is open twice, both drafts last, and the one above goes to the one below', () => {
  const composers = (...ids: string[]) => (
    <View>
      {ids.map((id) => (
        <Nork__UI_MessageComposer key={id} draftKey="emma/attic" onSendingMessage={jest.fn()} />
      ))}
    </View>
  );
  // The React keys differ while the `draftKey` is shared, so "below" stays mounted as "above"
  // comes and goes.
  const { rerender } = render(composers('below'), { wrapper: KitProviders });
  fireEvent.changeText(input(), 'Lamp?');
  rerender(composers('below', 'above'));
  const saved = () => AppStoreSetup.getAppState().session.unsentMessages?.['emma/attic'];
  expect(saved()).toMatchObject([{ text: 'Lamp?' }]);
  fireEvent.changeText(screen.getAllByPlaceholderText('Send a message...')[1]!, 'Key?');
  // Closing the upper composer hands its text down: "Key?" is put before "Lamp?", on a line of its
  // own, in the input and in the saved state alike.
  rerender(composers('below'));
  expect(input()).toHaveDisplayValue('Key?\nLamp?');
  expect(saved()).toMatchObject([{ text: 'Key?\nLamp?' }]);
});

test('what has no answer when the application ends is kept for the next start, and goes with the sign-out', async () => {
  const open = () =>
    render(<Nork__UI_MessageComposer draftKey="emma/terrace" onSendingMessage={jest.fn()} />, {
      wrapper: KitProviders,
    });
  // `onSendingMessage` is a mock that never calls back, so the message stays without an answer.
  open();
  fireEvent(input(), 'focus');
  fireEvent.changeText(input(), 'On my way');
  await press('Send');
  fireEvent.changeText(input(), 'Two min');
  // Copied before unmounting, because an application that is ended doesn't unmount its screens
  // first. The trip through JSON also shows that the state survives being written out.
  const saved = JSON.parse(JSON.stringify(AppStoreSetup.getAppState()));
  screen.unmount();
  expect(saved.session.unsentMessages['emma/terrace']).toMatchObject([
    { text: 'On my way', sendId: expect.any(String) },
    { text: 'Two min' },
  ]);
  const user = { ...SessionDefaults.defaultUser, id: 'emma' };
  AppStoreSetup.store.dispatch(AppAction.Session.SetUser(user));
  expect(AppStoreSetup.getAppState().session.unsentMessages).toBeUndefined();
});

test('a file over the limit is never uploaded, and makes no message with a blank text', async () => {
  const { uploads, onSend } = await pick(file('big.png', 'image/png', 50_000_001));
  // One byte over the limit. The file still gets a thumbnail, but no upload is started for it.
  fireEvent.changeText(input(), '  ');
  await press('Send');
  expect(uploads.size).toBe(0);
  expect(onSend).not.toHaveBeenCalled();
  expect(screen.getByText('Attachment size exceeds 50MB limit')).toBeOnTheScreen();

  fireEvent.press(thumbnails()[0]!);
  await waitFor(() => expect(thumbnails()).toHaveLength(0));
});
