import { useRef, useState } from 'react';
import { CurrentSession } from '#/graphql/CurrentSession';

const lastTurns = new Map<string, Promise<unknown>>();

/**
 * Sends the requests of one key, such as a record's id, one after another, so that an older answer never replaces a
 * newer one. What still waits when the session ends is dropped.
 */
function inOrder(key: string, send: () => Promise<unknown>): Promise<void> {
  const token = CurrentSession.getToken();
  const owner = CurrentSession.getOwner();
  const queue = `${token} ${owner?.workspaceId} ${key}`;
  const run = async () => {
    if (CurrentSession.getToken() === token && CurrentSession.isSame(CurrentSession.getOwner(), owner))
      await send();
  };
  const turn = (lastTurns.get(queue)?.then(run, run) ?? run()).finally(() => {
    if (lastTurns.get(queue) === turn) lastTurns.delete(queue);
  });
  lastTurns.set(queue, turn);
  return turn;
}

/**
 * For a control that saves itself. A change shows at once; when all is answered the stored value shows again, so a
 * refused change springs back. Of the changes made while a request is in flight only the last is sent.
 *
 *     const [isDone, setDone] = QuickChanges.useValue(task.done, (done) => updateTask({ variables: … }));
 */
function useValue<Value>(stored: Value, send: (value: Value) => Promise<unknown>) {
  const [early, setEarly] = useState<{ value: Value }>();
  const requests = useRef<{ isSending: boolean; next?: () => Promise<unknown> }>({ isSending: false });

  async function change(value: Value): Promise<void> {
    const { current } = requests;
    setEarly({ value });
    current.next = () => send(value);
    if (current.isSending) return;
    current.isSending = true;
    try {
      while (current.next) {
        const { next } = current;
        current.next = undefined;
        await next();
      }
    } finally {
      current.isSending = false;
      setEarly(undefined);
    }
  }
  return [early ? early.value : stored, change] as const;
}

/** Changes that are sent without a Save, and may follow one another faster than the server answers. */
export const QuickChanges = { inOrder, useValue };
