/*
 * Records which gesture recognisers the application has made and where they sit, so that
 * `recognisers` can be searched from outside. Touches aren't interpreted here: whoever plays a
 * gesture sends its events through `tellGesture`.
 */
import { emit } from './events';
import { nothing, turboModule } from './nativeModule';

/** A recogniser of `react-native-gesture-handler`, with the view that it is attached to. */
export interface Recogniser {
  tag: number;
  name: string;
  config: Record<string, number | boolean | undefined>;
  view?: number;
}

export const recognisers = new Map<number, Recogniser>();

export const gestureModules = {
  RNGestureHandlerModule: turboModule(
    'RNGestureHandlerModule',
    {
      install: () => true,
      // Starts without a view, which comes with a later attach call. A tag used again replaces the
      // old recogniser.
      createGestureHandler: (name: string, tag: number, config: Recogniser['config']) =>
        void recognisers.set(tag, { name, tag, config }),
      // The new config replaces the old one whole, and an unknown tag is ignored.
      updateGestureHandler(tag: number, config: Recogniser['config']) {
        const recogniser = recognisers.get(tag);
        if (recogniser) recogniser.config = config;
      },
      attachGestureHandler(tag: number, view: number) {
        const recogniser = recognisers.get(tag);
        if (recogniser) recogniser.view = view;
      },
      dropGestureHandler: (tag: number) => void recognisers.delete(tag),
      handleSetJSResponder: nothing,
      handleClearJSResponder: nothing,
      flushOperations: nothing,
    },
    {
      State: { UNDETERMINED: 0, FAILED: 1, BEGAN: 2, CANCELLED: 3, ACTIVE: 4, END: 5 },
      Direction: { RIGHT: 1, LEFT: 2, UP: 4, DOWN: 8 },
    },
  ),
};

export const tellGesture = {
  // Changes of state and movements go out under separate event names.
  state: (event: object) => emit('onGestureHandlerStateChange', event),
  move: (event: object) => emit('onGestureHandlerEvent', event),
};
