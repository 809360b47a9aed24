import type { ViewProps } from 'react-native';

export type StepByKeys = { label: string; step: (direction: 1 | -1) => void };

/** Leads on and back without a swipe. */
export function stepByKeys({ label, step }: StepByKeys): ViewProps {
  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityLabel: label,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1),
  };
}
