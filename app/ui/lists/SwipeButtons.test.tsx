/*
 * Drags the thumbs of both swipe buttons by emitting the events that the native gesture handler
 * would send, and checks the switch's state, the callback and the haptics. A drag is a press, some
 * moves and a release, in this order. The events need the tag of the button's gesture, which is
 * found through a spy on `Gesture.Pan`, so the spy has to be in place before anything renders.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { Gesture, type PanGesture, State } from 'react-native-gesture-handler';
import { haptics } from '#/platform/haptics';
import { KitProviders } from '#/testing/KitProviders';
import { SwipeButtons } from '#/ui/lists/SwipeButtons';

const { SwipeButton, RevertedSwipeButton } = SwipeButtons;

const send = (event: 'StateChange' | 'Event', fields: object) =>
  act(async () => {
    // The button makes a new gesture with each render, so the last one made is looked up anew for
    // each event.
    const pan: PanGesture = jest.mocked(Gesture.Pan).mock.results.at(-1)?.value;
    DeviceEventEmitter.emit(`onGestureHandler${event}`, { handlerTag: pan.handlerTag, ...fields });
  });

/**
 * The change to ACTIVE is what runs the gesture's `onStart`, from where the moves are counted.
 */
async function press() {
  await send('StateChange', { state: State.BEGAN, oldState: State.UNDETERMINED });
  await send('StateChange', { state: State.ACTIVE, oldState: State.BEGAN });
}
/** From where the finger came down. */
const moveBy = (translationX: number) => send('Event', { state: State.ACTIVE, translationX });
const release = () => send('StateChange', { state: State.END, oldState: State.ACTIVE });

async function drag(...distances: number[]) {
  await press();
  for (const distance of distances) await moveBy(distance);
  await release();
}

const show = (element: React.ReactElement) => render(element, { wrapper: KitProviders });
const expectCompleted = (checked: boolean) =>
  waitFor(() => expect(screen.getByRole('switch', { name: 'Go', checked })).toBeOnTheScreen());

beforeEach(() => {
  jest.spyOn(Gesture, 'Pan');
  jest.spyOn(haptics, 'impactLight').mockReset();
});

test.each([
  ['to the right', SwipeButton, 1],
  ['to the left', RevertedSwipeButton, -1],
])('a swipe %s past the middle completes, and each completion is told once', async (_, Button, direction) => {
  const onToggle = jest.fn();
  show(<Button text="Go" onToggle={onToggle} />);

  // Just too short either way: the thumb gets to 95 from the left or to 206 - 95 = 111 from the
  // right, and the threshold is 110.
  await drag(direction * 95);
  await expectCompleted(false);
  expect(onToggle).not.toHaveBeenCalled();

  // What lies beyond the end is ignored: the thumb stays where it last was inside.
  await drag(direction * 150, direction * 400);
  await expectCompleted(true);
  expect(onToggle).toHaveBeenCalledTimes(1);

  // Dragging back switches it off, but only completions are told, so the count stays at 1.
  await drag(direction * -150);
  await expectCompleted(false);
  expect(onToggle).toHaveBeenCalledTimes(1);

  await drag(direction * 150);
  await expectCompleted(true);
  expect(onToggle).toHaveBeenCalledTimes(2);
  expect(haptics.impactLight).toHaveBeenCalledTimes(2);
});

test('a button that is disabled during a drag completes nothing', async () => {
  const onToggle = jest.fn();
  show(<SwipeButton text="Go" onToggle={onToggle} />);
  await press();
  await moveBy(150);
  // The thumb is already past the threshold here, so only the check on release can stop the
  // completion.
  screen.rerender(<SwipeButton text="Go" onToggle={onToggle} disabled />);
  await release();
  // A drag that begins while disabled has no effect either.
  await drag(150);
  await expectCompleted(false);
  expect(onToggle).not.toHaveBeenCalled();
});
