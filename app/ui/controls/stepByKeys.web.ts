import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';
import type { StepByKeys } from '#/ui/controls/stepByKeys';

const directions: Record<string, 1 | -1> = { ArrowRight: 1, ArrowLeft: -1 };

export function stepByKeys({ label, step }: StepByKeys): ViewProps {
  const keys = {
    onKeyDown: ({ key }: KeyboardEvent) => {
      const direction = directions[key];
      if (direction) step(direction);
    },
  };
  return { role: 'group', 'aria-label': label, ...keys };
}
