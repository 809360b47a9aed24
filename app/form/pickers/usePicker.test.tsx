/*
 * Runs `usePicker` and `usePickerScreen` against a real stack navigator, with a small form and a
 * small picker in place of the app's own. A press on a row opens the picker, a press there sends
 * the answer back through the form's route parameters, and the row shows what it received. The two
 * rows share one route, so the tests can tell whether an answer reaches the right one.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from '#/form/fields/TextInput';
import { usePicker } from '#/form/pickers/usePicker';
import { usePickerScreen } from '#/form/pickers/usePickerScreen';
import type { Schedule } from '#/graphql/Fragments';
import { navigate } from '#/navigation/api/navigate';
import { useLeave } from '#/navigation/api/useLeave';
import { mount } from '#/testing/mount';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const { Body } = Nork__UI_Text;
const Stack = createStackNavigator();
const kitchen = {
  __typename: 'Schedule',
  id: 'k',
  name: 'Kitchen',
  default: false,
  defaultJobSite: null,
} as const;

/**
 * Keeps its own value and shows it in its label, so a test can read from the text which row has
 * changed. An answer of `undefined` shows as "none".
 */
function Row({ label }: { label: string }) {
  const [value, setValue] = useState<Schedule | undefined>(kitchen);
  const open = usePicker('SCHEDULE_SELECT_SCREEN', setValue);
  return <Body onPress={() => open({ title: label, value })}>{`${label}: ${value?.name ?? 'none'}`}</Body>;
}

/**
 * The note stands in the form's own state: it would be lost if the answer opened a new form
 * instead of returning to this one.
 */
function FormScreen() {
  const [note, setNote] = useState('');
  return (
    <>
      <TextInput value={note} onChangeText={setNote} placeholder="Note" />
      <Row label="First" />
      <Row label="Second" />
    </>
  );
}

/**
 * Shows what it was opened with, which proves that the inputs arrived, and offers one choice and
 * "None".
 */
function PickerScreen() {
  const { inputs, select } = usePickerScreen('SCHEDULE_SELECT_SCREEN');
  return (
    <>
      <Body>{`${inputs.title}, now ${inputs.value?.name}`}</Body>
      <Body onPress={() => select({ ...kitchen, name: 'Bar' })}>Bar</Body>
      <Body onPress={() => select(undefined)}>None</Body>
    </>
  );
}

test('a choice comes to the row that asked, and the form keeps what was typed', async () => {
  // Parameters as an earlier answer might have left them, but without an `instanceId`. No row has
  // asked yet, so the effect in `usePicker` stops at once and both rows still say Kitchen.
  const stale = { fromScreenName: 'SCHEDULE_SELECT_SCREEN', selectedSchedule: null };
  await mount(
    <Stack.Navigator>
      <Stack.Screen name="NEW_SHIFT_SCREEN" component={FormScreen} initialParams={{ date: 'x', ...stale }} />
      <Stack.Screen name="SCHEDULE_SELECT_SCREEN" component={PickerScreen} />
    </Stack.Navigator>,
    { isNavigator: true },
  );
  fireEvent.changeText(screen.getByPlaceholderText('Note'), 'Bring keys');
  fireEvent.press(screen.getByText('Second: Kitchen'));
  expect(screen.getByText('Second, now Kitchen')).toBeTruthy();
  fireEvent.press(screen.getByText('Bar'));
  expect(await screen.findByText('Second: Bar')).toBeTruthy();
  // Both rows see the new parameters, but only the second had asked with that id.
  expect(screen.getByText('First: Kitchen')).toBeTruthy();
  expect(screen.getByDisplayValue('Bring keys')).toBeTruthy();
  // The form's first parameters must outlive the answer. `toMatchObject` lets those of the reply
  // stand beside them.
  expect(navigate.ref.getCurrentRoute()).toMatchObject({ name: 'NEW_SHIFT_SCREEN', params: { date: 'x' } });

  // "None" travels as `null` and becomes `undefined` again in `usePicker`. The second row has
  // already cleared its id, so it keeps Bar.
  fireEvent.press(screen.getByText('First: Kitchen'));
  fireEvent.press(screen.getByText('None'));
  expect(await screen.findByText('First: none')).toBeTruthy();
  expect(screen.getByText('Second: Bar')).toBeTruthy();
});

/**
 * Set on each render of the form, so that the test can close the form from outside, while the
 * picker lies over it.
 */
let leave = () => {};
function SavedFormScreen() {
  leave = useLeave();
  return <Row label="First" />;
}

test('a picker over a form that has closed meanwhile still closes with a choice', async () => {
  await mount(
    <Stack.Navigator>
      <Stack.Screen name="HOME_SCREEN">{() => <Body>Home</Body>}</Stack.Screen>
      <Stack.Screen name="NEW_SHIFT_SCREEN" component={SavedFormScreen} />
      <Stack.Screen name="SCHEDULE_SELECT_SCREEN" component={PickerScreen} />
    </Stack.Navigator>,
    { isNavigator: true },
  );
  await act(async () => navigate('NEW_SHIFT_SCREEN'));
  fireEvent.press(screen.getByText('First: Kitchen'));
  // Takes the form away from under the picker. The choice then finds no form to go to,
  // `navigate.answer` gives a falsy result and the picker goes back, which ends at the home
  // screen.
  await act(async () => leave());
  fireEvent.press(await screen.findByText('Bar'));
  await waitFor(() => expect(navigate.ref.getCurrentRoute()?.name).toBe('HOME_SCREEN'));
});
