import { Alert } from 'react-native';

export type AlertButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type AlertFacility = {
  /** Shows the platform's alert, its buttons in the given order. Going back presses the button of the style "cancel". */
  show: (title: string, message: string, buttons: AlertButton[]) => void;
};

export const alert: AlertFacility = {
  show(title, message, buttons) {
    const cancel = buttons.find((button) => button.style === 'cancel');
    Alert.alert(title, message, buttons, cancel && { cancelable: true, onDismiss: () => cancel.onPress?.() });
  },
};
