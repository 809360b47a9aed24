import { useEffect } from 'react';

let holders = 0;
let waiting: (() => void) | undefined;

function release() {
  if (holders > 0) return;
  const action = waiting;
  waiting = undefined;
  action?.();
}

/** For the content of a modal, which unmounts when another screen opens: says that input would be lost then. */
function useHold(isUnsaved: boolean): void {
  useEffect(() => {
    if (!isUnsaved) return undefined;
    holders += 1;
    return () => {
      holders -= 1;
      // After the render in which the form takes the input over.
      if (waiting) setTimeout(release);
    };
  }, [isUnsaved]);
}

/** Runs the action now, or as soon as the input is saved or discarded. Of several that wait, the last one runs. */
function whenSettled(action: () => void): void {
  waiting = action;
  release();
}

/** Lets a push message or a link wait for what is being typed in a modal. */
export const UnsavedInput = { useHold, whenSettled };
