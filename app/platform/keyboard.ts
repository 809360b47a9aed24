import { Keyboard, TextInput } from 'react-native';
import { KeyboardController, KeyboardEvents } from 'react-native-keyboard-controller';

export type KeyboardListeners = {
  /** The keyboard begins to come up, where it takes a while. */
  onRise?: () => void;
  /** With the height that the keyboard covers, in points. */
  onShow: (height: number) => void;
  onHide: () => void;
};

export type KeyboardFacility = {
  subscribe: (listeners: KeyboardListeners) => () => void;
  dismiss: () => void;
  /** Gives a field the focus, and brings the keyboard also when the field has had it before. */
  openFor: (field: Pick<TextInput, 'focus' | 'blur'> | null) => void;
  /** The field that is typed into, where the keyboard leaves less room for it. */
  getField: () => Pick<TextInput, 'measureLayout'> | undefined;
};

export const keyboard: KeyboardFacility = {
  subscribe({ onRise, onShow, onHide }) {
    // Android gives a modal a window of its own, and React Native's own events know only the keyboard of the first one.
    const subscriptions = [
      KeyboardEvents.addListener('keyboardWillShow', () => onRise?.()),
      KeyboardEvents.addListener('keyboardDidShow', ({ height }) => onShow(height)),
      KeyboardEvents.addListener('keyboardDidHide', onHide),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  dismiss: () => Keyboard.dismiss(),
  openFor(field) {
    // Android's back hides the keyboard and leaves the focus, and a field that has it doesn't bring the keyboard again.
    if (!KeyboardController.isVisible()) field?.blur();
    field?.focus();
  },
  getField: () => TextInput.State.currentlyFocusedInput() ?? undefined,
};
