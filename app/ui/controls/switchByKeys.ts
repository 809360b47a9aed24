import type { ViewProps } from 'react-native';

export type SwitchByKeys = { label: string; isOn: boolean; isDisabled: boolean; toggle: () => void };

/** Makes a view a switch for those who can't drag it. */
export function switchByKeys({ label, isOn, isDisabled, toggle }: SwitchByKeys): ViewProps {
  return {
    accessible: true,
    accessibilityRole: 'switch',
    accessibilityLabel: label,
    accessibilityState: { checked: isOn, disabled: isDisabled },
    accessibilityActions: [{ name: 'activate' }],
    onAccessibilityAction: () => {
      if (!isDisabled) toggle();
    },
  };
}
