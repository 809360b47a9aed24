/*
 * Gives a view the role, state and keys of a switch; the caller keeps `isOn` and changes it in
 * `toggle`.
 */
import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';
import type { SwitchByKeys } from '#/ui/controls/switchByKeys';

export function switchByKeys({ label, isOn, isDisabled, toggle }: SwitchByKeys): ViewProps {
  const keys = {
    tabIndex: isDisabled ? -1 : 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (isDisabled || (event.key !== 'Enter' && event.key !== ' ')) return;
      // The space key would otherwise scroll the page too.
      event.preventDefault();
      toggle();
    },
  } as const;
  return { role: 'switch', 'aria-label': label, 'aria-checked': isOn, 'aria-disabled': isDisabled, ...keys };
}
