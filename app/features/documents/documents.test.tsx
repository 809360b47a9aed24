/*
 * Mounts the document and to-do screens as a user of a given role, and checks what they show and
 * what the sample server has stored afterwards. Most tests start from `handbook`, which makes a
 * new server and gives the Staff Handbook one file. Alerts answer themselves, so a confirmation
 * never holds a test up.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import { Nork__DocumentDetailScreen } from '#/features/documents/details/Nork__DocumentDetailScreen';
import { Nork__DocumentPreviewScreen } from '#/features/documents/preview/Nork__DocumentPreviewScreen';
import { Nork__NewTodoScreen } from '#/features/documents/todos/Nork__NewTodoScreen';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { handbookKey } from '#server/sample/files';
import { createServer } from '#server/start';

// Presses the first button that isn't "Cancel" as soon as an alert opens. Of "Cancel" and "Delete"
// it takes "Delete", so undoing and deleting go ahead without a further step.
beforeEach(() => {
  jest
    .spyOn(alert, 'show')
    .mockImplementation((_title, _message, buttons) =>
      buttons.find(({ text }) => text !== 'Cancel')?.onPress?.(),
    );
});
// Also puts back `Platform.OS`, which one test replaces. Otherwise the tests after it would run as
// Android.
afterEach(() => jest.restoreAllMocks());

/**
 * Returns `attach` as well, so that a test can change the file's address on the server while the
 * screen is open.
 */
function handbook(attachment = handbookKey) {
  const company = createServer();
  const document = company.db.Document.find({ name: 'Staff Handbook' })!;
  const attach = (key: string) =>
    company.db.Document.update(company.db.Document.get(document.id)!, {
      documentAttachments: [{ id: 'file', attachment: key }],
    });
  attach(attachment);
  return { company, attach, params: { documentId: document.id } };
}

test('a document is acknowledged after a refusal, and that is taken back', async () => {
  const { company, params } = handbook();
  await mount(<Nork__DocumentPreviewScreen />, { as: 'employee', company, params });
  await screen.findByText('Acknowledge document');
  // Refuses one call only: the second press below goes through without the fault being removed.
  company.faults.add({ operation: 'AcknowledgeDocumentMutation', kind: 'refuse', message: 'Not now' });
  await press('Acknowledge document');
  await screen.findByText('Not now');
  await press('Acknowledge document');
  await screen.findByText(/^You acknowledged this document on/);
  await press('Undo');
  await screen.findByText('Acknowledge document');
});

test('an expired address is replaced on a retry, and Android is offered to open the PDF', async () => {
  const { company, params, attach } = handbook('sample/expired.pdf');
  const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.replaceProperty(Platform, 'OS', 'android');
  await mount(<Nork__DocumentPreviewScreen />, { as: 'employee', company, params });
  await screen.findByText('The file could not be loaded.');
  // The new address must be on the server before the retry, which fetches the document again and
  // starts a new preview with what it gets.
  attach(handbookKey);
  await press('Retry');
  await screen.findByText(/can’t be shown here/);
  await press('Open file');
  expect(openUrl).toHaveBeenCalledWith(expect.stringContaining(handbookKey));
});

test('an address that is not of the web is neither shown nor opened', async () => {
  // The address begins with neither http nor https, so the screen shows its error in place of the
  // preview, and the button to open the file goes with it.
  const { company, params } = handbook('javascript://%0Aalert(1)');
  await mount(<Nork__DocumentPreviewScreen />, { as: 'employee', company, params });
  await screen.findByText('Oops!');
  expect(screen.queryByText('Open file')).not.toBeOnTheScreen();
});

test('a reader comments, and gets neither the menu nor the others’ answers', async () => {
  const { company, params } = handbook();
  await mount(<Nork__DocumentDetailScreen />, { as: 'employee', company, params });
  await screen.findByText('0 COMMENTS');
  expect(screen.queryByLabelText('More options')).not.toBeOnTheScreen();
  expect(screen.queryByText('Acknowledgements')).not.toBeOnTheScreen();
  const input = screen.getByPlaceholderText('+ Add a comment');
  fireEvent(input, 'focus');
  fireEvent.changeText(input, 'All clear');
  await press('Send');
  await screen.findByText('1 COMMENT');
  // The count on the screen doesn't prove what the server holds, so the stored comment is looked
  // up too, along with the document it belongs to.
  await waitFor(() =>
    expect(company.db.Comment.find({ content: 'All clear' })?.commentableId).toBe(params.documentId),
  );
});

test('the owner deletes a document', async () => {
  const { company, params } = handbook();
  await mount(<Nork__DocumentDetailScreen />, { as: 'owner', company, params });
  fireEvent.press(await screen.findByLabelText('More options'));
  // The detail screen names the item "message" when it asks for the delete entry, hence the
  // wording.
  fireEvent.press(await screen.findByText('Delete Message'));
  await screen.findByText('Success');
  expect(company.db.Document.get(params.documentId)).toBeUndefined();
});

test('an untouched to-do names its four missing fields', async () => {
  await mount(<Nork__NewTodoScreen />, { as: 'manager' });
  await press('Done');
  // Matches on the start of the messages, so their number counts and not the fields' names.
  expect(await screen.findAllByText(/^Please (select|enter)/)).toHaveLength(4);
});
