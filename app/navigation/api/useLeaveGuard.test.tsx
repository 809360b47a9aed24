/*
 * Drives a stack navigator of four screens, Home, List, Form and Picker, to check when leaving
 * Form asks first and where the user ends up. Each test opens Form over List, so one step back
 * lands on List and a step too many shows as a missing List. The alert is replaced by a spy, and
 * choose presses a button of the last alert it received.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { act } from '@testing-library/react-native';
import { navigate } from '#/navigation/api/navigate';
import { useLeaveGuard } from '#/navigation/api/useLeaveGuard';
import { alert } from '#/platform/alert';
import { mount } from '#/testing/mount';
import { UnsavedInput } from '#/ui/overlays/UnsavedInput';

const Stack = createStackNavigator();
const show = jest.spyOn(alert, 'show').mockImplementation(() => {});
const Nothing = () => null;
let leave: ReturnType<typeof useLeaveGuard>;

/**
 * Overrides for the next Form, spread over its defaults: an empty object keeps the question. Form
 * reads it while rendering, so it is set before the mount.
 */
let guard: Partial<Parameters<typeof useLeaveGuard>[0]>;

let isUnsaved = false;

function Form() {
  leave = useLeaveGuard({ when: true, message: 'Save as draft?', ...guard });
  UnsavedInput.useHold(isUnsaved);
  return null;
}

async function openForm(options: typeof guard) {
  guard = options;
  show.mockClear();
  await mount(
    <Stack.Navigator>
      {['Home', 'List', 'Form', 'Picker'].map((name) => (
        <Stack.Screen key={name} name={name} component={name === 'Form' ? Form : Nothing} />
      ))}
    </Stack.Navigator>,
    { isNavigator: true },
  );
  open('List');
  open('Form');
}

const open = (name: string) => act(() => navigate.ref.navigate(name));
const goBack = () => act(() => navigate.ref.goBack());
const stack = () => navigate.ref.getRootState()?.routes.map(({ name }) => name);
const pressBackKey = () => act(() => UnsavedInput.byBackKey(navigate.ref.goBack));
/**
 * A missing button fails here, while Keep editing passes through the optional call because it has
 * no handler.
 */
const choose = (text: string) =>
  act(() => show.mock.lastCall![2].find((button) => button.text === text)!.onPress?.());

test('the screen stays until it is discarded, and a save that ends later goes back no further', async () => {
  const [onSave, onDiscard] = [jest.fn(), jest.fn()];
  await openForm({ onSave, onDiscard });
  for (const choice of ['Keep editing', 'Save']) {
    goBack();
    choose(choice);
    expect(stack()).toEqual(['Home', 'List', 'Form']);
  }
  goBack();
  choose('Discard');
  // The discard has already removed the screen, so this late leave must do nothing; otherwise List
  // would go too.
  act(() => leave());
  expect(stack()).toEqual(['Home', 'List']);
  expect([show, onSave, onDiscard].map(({ mock }) => mock.calls.length)).toEqual([3, 1, 1]);
});

test.each<[string, Parameters<typeof openForm>[0], () => void, string[]]>([
  ['after a save', {}, () => act(() => leave()), ['Home', 'List']],
  ['after a save, by a way of its own', {}, () => act(() => leave(navigate.ref.goBack)), ['Home', 'List']],
  [
    'after a save, from under another screen',
    {},
    () => {
      // leave has to take Form out from beneath Picker, not close Picker, which is on top.
      open('Picker');
      act(() => leave());
    },
    ['Home', 'List', 'Picker'],
  ],
  ['with nothing to lose', { when: () => false }, goBack, ['Home', 'List']],
  [
    'once only, when the screen navigates by itself',
    { when: false, onDiscard: () => navigate.ref.goBack() },
    goBack,
    ['Home', 'List'],
  ],
])('leaves without asking %s', async (_, options, action, expected) => {
  await openForm(options);
  action();
  expect(stack()).toEqual(expected);
  expect(show).not.toHaveBeenCalled();
});

test('without a question of its own, the back key asks before it drops input, and Cancel does not', async () => {
  isUnsaved = true;
  await openForm({ when: false });
  open('Picker');
  // Picker holds no input, so the first press just closes it; the second reaches Form, which does.
  pressBackKey();
  expect(show).not.toHaveBeenCalled();
  pressBackKey();
  choose('Keep editing');
  expect(stack()).toEqual(['Home', 'List', 'Form']);
  pressBackKey();
  choose('Discard');
  expect(stack()).toEqual(['Home', 'List']);
  open('Form');
  // A plain goBack bypasses byBackKey, so the input that Form holds raises no third alert.
  goBack();
  expect(stack()).toEqual(['Home', 'List']);
  expect(show).toHaveBeenCalledTimes(2);
  isUnsaved = false;
});
