import type { ViewProps } from 'react-native';

export type StepByKeys = {
  label: string;
  step: (direction: 1 | -1) => void;
  /** There are buttons inside. A phone's screen reader would no longer reach them, so it needs a view of its own. */
  hasControls?: boolean;
};

/** Leads on and back without a swipe. */
export function stepByKeys({ label, step, hasControls }: StepByKeys): ViewProps {
  if (hasControls) return {};
  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityLabel: label,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1),
  };
}
