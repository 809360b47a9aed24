import { useRef, useState } from 'react';

/**
 * For a control that saves itself. A change shows at once; when all is answered the stored value shows again, so a
 * refused change springs back. `send` runs at once for each change: its mutation needs a `serializationKey`.
 *
 *     const [isDone, setDone] = QuickChanges.useValue(task.done, (done) =>
 *       updateTask({ variables: …, context: { serializationKey: `Task:${task.id}` } }),
 *     );
 */
function useValue<Value>(stored: Value, send: (value: Value) => Promise<unknown>) {
  const [early, setEarly] = useState<{ value: Value }>();
  const unanswered = useRef(0);

  async function change(value: Value): Promise<void> {
    setEarly({ value });
    unanswered.current++;
    try {
      await send(value);
    } finally {
      if (--unanswered.current === 0) setEarly(undefined);
    }
  }
  return [early ? early.value : stored, change] as const;
}

/** Changes that are sent without a Save, and may follow one another faster than the server answers. */
export const QuickChanges = { useValue };
