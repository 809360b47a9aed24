/*
 * Tests form rows the way a person uses them: each test mounts a field, presses and types by its
 * visible words or labels, then checks what was reported and what is shown. `Note`, `DateRow` and
 * `Copies` are small parents that hold the state a form would hold, so that a change comes back to
 * the field as its new value. Reports are collected in one array per test, which makes their order
 * and number part of what is checked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Nork__Form_InlineContainer } from '#/form/fields/Nork__Form_InlineContainer';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { Nork__Form_SwitchInput } from '#/form/fields/Nork__Form_SwitchInput';
import { Nork__Form_TextModalInput } from '#/form/fields/Nork__Form_TextModalInput';
import { NumberRowInput } from '#/form/fields/NumberRowInput';
import { PhoneNumberInput } from '#/form/fields/PhoneNumberInput';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

/** Buttons act in the frame after the press. */
function Note({ onChange }: { onChange: (text: string) => void }) {
  const [text, setText] = useState<string>();
  // Reports first and then keeps the text, so the row shows it and the next edit starts from it.
  const change = (next: string) => {
    onChange(next);
    setText(next);
  };
  return <Nork__Form_TextModalInput value={text} onChangeText={change} placeholder="Note" />;
}

test('a longer text changes when it is done, and not before', async () => {
  const changes: string[] = [];
  await mount(<Note onChange={(text) => changes.push(text)} />);
  const editor = () => screen.getByLabelText('Note');

  await press('Note');
  fireEvent.changeText(editor(), 'Bring keys');
  await press('Cancel');
  expect(changes).toEqual([]);
  await press('Note');
  // The draft that was cancelled must not come back when the editor opens again.
  expect(editor().props.value).toBe('');
  fireEvent.changeText(editor(), 'Lock the door');
  await press('Done');
  // The row now goes by its value, no longer by its placeholder.
  await press('Lock the door');
  await press('Clear');
  await press('Done');
  // Three openings give two changes: the cancelled one leaves none, and "Clear" followed by "Done"
  // leaves one, not two.
  expect(changes).toEqual(['Lock the door', '']);
  // Once emptied, the row falls back to its placeholder.
  expect(screen.getByText('Note')).toBeTruthy();
});

function DateRow({ onEvent }: { onEvent: (event: string) => void }) {
  // Loading is switched from outside the area, so the test can start and end it without touching
  // the row.
  const [loading, setLoading] = useState(false);
  return (
    <>
      <Nork__Form_InlineContainer
        loading={loading}
        onShow={() => onEvent('show')}
        onHide={() => onEvent('hide')}
        renderRow={(toggle) => <Nork__Form_RowItem label="Date" onPress={toggle} />}
        renderBody={() => <Nork__UI_Text.Body>Picker</Nork__UI_Text.Body>}
      />
      <Nork__UI_Text.Body onPress={() => setLoading(!loading)}>Load</Nork__UI_Text.Body>
    </>
  );
}

test('an area opens and closes in place, and closes while something loads', async () => {
  const events: string[] = [];
  await mount(<DateRow onEvent={(event) => events.push(event)} />);
  // The first 'hide' comes from mounting alone, so an `onHide` has to bear a call that no 'show'
  // went before.
  expect([events, screen.queryByText('Picker')]).toEqual([['hide'], null]);
  await press('Date');
  expect([events, screen.queryByText('Picker') !== null]).toEqual([['hide', 'show'], true]);
  // The first press starts the loading and the second ends it; the area has to stay closed
  // afterwards and report a single further 'hide'.
  await press('Load');
  await press('Load');
  expect([events, screen.queryByText('Picker')]).toEqual([['hide', 'show', 'hide'], null]);
});

test('a phone number has a country of its own', async () => {
  const changes: unknown[] = [];
  await mount(
    <PhoneNumberInput
      defaultCode="VN"
      onChangeText={(text) => changes.push(text)}
      onChangeCountry={({ cca2 }) => changes.push(cca2)}
      error="Please enter a valid phone number"
    />,
  );
  expect(screen.getByText('+84')).toBeTruthy();
  expect(screen.getByText('Please enter a valid phone number')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Phone Number'), '151');
  // The list opens a frame after the press, so that frame is awaited within `act` before its
  // search field is looked for.
  await act(async () => {
    fireEvent.press(screen.getByLabelText('Select country'));
    await new Promise(requestAnimationFrame);
  });
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'germ');
  await press('Germany');
  // Choosing a country reports the country alone: the digits are not reported again, nor is the
  // calling code put into them.
  expect(changes).toEqual(['151', 'DE']);
  expect(screen.getByText('+49')).toBeTruthy();
  expect(screen.getByLabelText('Phone Number').props.value).toBe('151');
});

test('a switch stays usable while its change is on its way', async () => {
  const turn = jest.fn();
  // `value` stays false throughout, as it would while the answer is awaited; the handler must hear
  // of the turn all the same.
  await mount(<Nork__Form_SwitchInput label="Notify" value={false} onValueChange={turn} loading />);
  fireEvent(screen.getByLabelText('Notify'), 'valueChange', true);
  expect(turn).toHaveBeenCalledWith(true);
});

function Copies() {
  // None of the cases ends at 3, so a text that never got through can't pass for a result.
  const [copies, setCopies] = useState(3);
  return <NumberRowInput label="Copies" value={copies} onChange={setCopies} />;
}

// Each case lists the field's whole text after every step, then what the row shows at the end. Two
// digits after a separator are a fraction, three are a group: "12,50" gives 12, "1,250" gives
// 1250. So "50.00" can't be settled for good while typing, as one more zero makes it 50000.
test.each([
  ['a fraction, digit by digit', ['1', '12', '12.', '12.5', '12.0'], '12'],
  ['a pasted fraction', ['12,50'], '12'],
  ['grouped digits', ['1,250'], '1250'],
  ['grouped digits, one by one', ['5', '50', '50.', '50.0', '50.00', '50.000'], '50000'],
  ['other characters', ['02x1'], '21'],
  ['nothing', [''], '0'],
])('a whole number is typed in its row: %s', async (_, typed, shown) => {
  await mount(<Copies />);
  await press('3');
  // With its text selected on focus, the first digit typed replaces the 3 instead of joining it.
  expect(screen.getByLabelText('Copies').props.selectTextOnFocus).toBe(true);
  for (const text of typed) fireEvent.changeText(screen.getByLabelText('Copies'), text);
  // Losing the focus ends the edit, and the number is text again that `getByText` can find.
  fireEvent(screen.getByLabelText('Copies'), 'blur');
  expect(screen.getByText(shown)).toBeOnTheScreen();
});
