import type { ViewProps } from 'react-native';

/** A press would take the focus from the field, and end the edit before the row hears of the press. */
export const keepFocus = {
  onMouseDown(event: MouseEvent) {
    if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
  },
} as ViewProps;
