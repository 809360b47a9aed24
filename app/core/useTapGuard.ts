import { useState } from 'react';

function makeGuard() {
  let isTaken = false;
  return {
    /** False when an earlier tap has it. */
    take(): boolean {
      if (isTaken) return false;
      isTaken = true;
      return true;
    },
    release(): void {
      isTaken = false;
    },
  };
}

/**
 * Against a second tap that comes before the render that disables the button: `if (!guard.take()) return`. Whoever closes
 * a screen or a sheet after a success doesn't release it, since the button can still be tapped while that slides away.
 */
export const useTapGuard = () => useState(makeGuard)[0];
