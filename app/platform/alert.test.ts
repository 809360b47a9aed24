/*
 * Checks what `alert.show` hands to Android's dialog module, using a fake that merely records its
 * calls. The first recorded argument shows where the buttons and texts went. The recorded callback
 * is then called by hand, as if the person had answered.
 */
import { TurboModuleRegistry } from 'react-native';
import { alert } from '#/platform/alert';

const constants = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3, dismissed: 'dismissed' };

test('Android has the button that goes on at the right, and each answer reaches its own button', () => {
  const showAlert = jest.fn();
  const dialogs: object = { getConstants: () => constants, showAlert };
  // Finding a module is what sends `show` down the Android path, so the platform itself needn't be
  // set.
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(dialogs);
  const pressed: string[] = [];
  const button = (text: string, style?: 'cancel' | 'destructive') => ({
    text,
    style,
    onPress: () => pressed.push(text),
  });

  alert.show('', 'Delete this shift?', [button('Delete', 'destructive'), button('Cancel', 'cancel')]);
  const [dialog, , onAction] = showAlert.mock.calls[0];
  // An absent title takes no room, an empty one does.
  expect(dialog).toEqual({
    message: 'Delete this shift?',
    buttonPositive: 'Delete',
    buttonNegative: 'Cancel',
    cancelable: true,
  });
  onAction('buttonClicked', -1);
  // Going back carries no key and has to reach the cancel button.
  onAction('dismissed');

  alert.show('Warning', '', [button('Keep', 'cancel'), button('Discard', 'destructive'), button('Save')]);
  const [question, , answer] = showAlert.mock.calls[1];
  expect(question).toMatchObject({
    title: 'Warning',
    buttonPositive: 'Save',
    buttonNegative: 'Discard',
    buttonNeutral: 'Keep',
  });
  for (const key of [-1, -2, -3]) answer('buttonClicked', key);
  expect(pressed).toEqual(['Delete', 'Cancel', 'Save', 'Discard', 'Keep']);

  // Longer than the 40 characters a title may have, so it moves into the message.
  const long = 'Copy shifts from the week Jun 8 – Jun 14 to Jun 15 – Jun 21?';
  alert.show(long, 'They are added.', [button('Copy'), button('Cancel', 'cancel')]);
  expect(showAlert.mock.calls[2][0].message).toBe(`${long}\n\nThey are added.`);
});
