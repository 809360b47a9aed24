import type { GestureResponderEvent } from 'react-native';

/** On the phone a touch stays with the view on which it began. */
export function ignoreTapAfterHold(_longPress: GestureResponderEvent) {}
