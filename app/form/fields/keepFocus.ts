import type { ViewProps } from 'react-native';

/** For the view around a field and what is pressed beside it: on a phone a press takes no focus. */
export const keepFocus: ViewProps = {};
