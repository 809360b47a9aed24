import { Keyboard } from 'react-native';
import { KeyboardEvents } from 'react-native-keyboard-controller';

export type KeyboardListeners = {
  /** With the height that the keyboard covers, in points. */
  onShow: (height: number) => void;
  onHide: () => void;
};

export type KeyboardFacility = {
  subscribe: (listeners: KeyboardListeners) => () => void;
  dismiss: () => void;
};

export const keyboard: KeyboardFacility = {
  subscribe({ onShow, onHide }) {
    // Android gives a modal a window of its own, and React Native's own events know only the keyboard of the first one.
    const subscriptions = [
      KeyboardEvents.addListener('keyboardDidShow', ({ height }) => onShow(height)),
      KeyboardEvents.addListener('keyboardDidHide', onHide),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  dismiss: () => Keyboard.dismiss(),
};
