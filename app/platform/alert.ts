import { Alert, type TurboModule, TurboModuleRegistry } from 'react-native';
import { cancelFirst } from '#/platform/cancelFirst';
import { crashReports } from '#/platform/crashReports';

export type AlertButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type AlertFacility = {
  /**
   * Shows the platform's alert with at most three buttons, each in the place that the platform has for it. Going back
   * presses the one of the style "cancel". Title and message may be empty.
   */
  show: (title: string, message: string, buttons: AlertButton[]) => void;
};

type Constants = Record<'buttonPositive' | 'buttonNegative' | 'buttonNeutral', number> & {
  dismissed: string;
};

type Dialogs = {
  getConstants: () => Constants;
  showAlert: (
    dialog: { [part: string]: string | boolean },
    onError: (message: string) => void,
    onAction: (action: string, key?: number) => void,
  ) => void;
};

/** Android cuts a title off after its second line. */
const longestTitle = 40;

/** React Native's own `Alert` leaves room for an empty title, and takes the last button for the one that goes on. */
function showOnAndroid(dialogs: Dialogs, title: string, message: string, buttons: AlertButton[]) {
  const constants = dialogs.getConstants();
  const places = ['buttonPositive', 'buttonNegative', 'buttonNeutral'] as const;
  const placed = cancelFirst(buttons)
    .reverse()
    .slice(0, places.length)
    .map((button, index) => ({ ...button, place: places[index]! }));
  const cancel = buttons.find(({ style }) => style === 'cancel');
  const hasTitle = title !== '' && title.length <= longestTitle;
  const text = (hasTitle ? [message] : [title, message]).filter(Boolean).join('\n\n');
  dialogs.showAlert(
    {
      ...(hasTitle && { title }),
      ...(text && { message: text }),
      ...Object.fromEntries(placed.map((button) => [button.place, button.text])),
      cancelable: cancel !== undefined,
    },
    (error) => crashReports.report(new Error(error)),
    (action, key) => {
      const pressed =
        action === constants.dismissed ? cancel : placed.find(({ place }) => constants[place] === key);
      pressed?.onPress?.();
    },
  );
}

export const alert: AlertFacility = {
  show(title, message, buttons) {
    const dialogs = TurboModuleRegistry.get<TurboModule & Dialogs>('DialogManagerAndroid');
    if (dialogs) return showOnAndroid(dialogs, title, message, buttons);
    const cancel = buttons.find((button) => button.style === 'cancel');
    Alert.alert(title, message, buttons, cancel && { cancelable: true, onDismiss: () => cancel.onPress?.() });
  },
};
