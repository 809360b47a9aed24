import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';
import type { StepByKeys } from '#/ui/controls/stepByKeys';

const directions: Record<string, 1 | -1> = { ArrowRight: 1, ArrowLeft: -1 };

export function stepByKeys({ label, step, hasControls }: StepByKeys): ViewProps {
  const keys = {
    onKeyDown: ({ key, target, currentTarget }: KeyboardEvent<HTMLElement>) => {
      const direction = directions[key];
      // React also hands on the keys of a modal that was opened from inside.
      if (!direction || !currentTarget.contains(target as Node)) return;
      // What has the focus is about to go out of sight.
      if (hasControls) currentTarget.focus({ preventScroll: true });
      step(direction);
    },
    ...(hasControls && { tabIndex: 0 as const }),
  };
  return { role: 'group', 'aria-label': label, ...keys };
}
