import { Keyboard } from 'react-native';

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
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', (event) => onShow(event.endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', onHide),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  dismiss: () => Keyboard.dismiss(),
};
