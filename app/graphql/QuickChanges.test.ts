/*
 * Checks the order in which quick changes go out and the value that shows meanwhile, against a
 * small server in memory that answers only when told. Its `sent` list takes a value when its
 * request begins, so a test can compare what has gone out before and after an answer.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { QuickChanges } from '#/graphql/QuickChanges';

/** A server that answers when the test says so. */
function slowServer() {
  const sent: string[] = [];
  // The requests without an answer, oldest first. `answer` settles one of them, and does nothing
  // when none waits.
  const waiting: (() => void)[] = [];
  const send = (value: string) => {
    sent.push(value);
    return new Promise<void>((resolve) => waiting.push(resolve));
  };
  // `act` lets the updates that follow an answer finish before the test looks.
  return { sent, send, answer: () => act(async () => waiting.shift()?.()) };
}

test('requests of one key wait for each other, and none goes out in the next session', async () => {
  const { sent, send, answer } = slowServer();
  for (const value of ['first', 'second', 'third']) QuickChanges.inOrder('task', () => send(value));
  QuickChanges.inOrder('another task', () => send('other'));
  expect(sent).toEqual(['first', 'other']);
  await answer();
  expect(sent).toEqual(['first', 'other', 'second']);

  AppStoreSetup.store.dispatch(AppAction.Session.SetUserToken({ jwtToken: 'next', expiredAt: new Date() }));
  await answer();
  await answer();
  expect(sent).not.toContain('third');
});

test('the last change shows until all is answered, and those before it are skipped', async () => {
  const { sent, send, answer } = slowServer();
  const { result, rerender } = renderHook((stored: string) => QuickChanges.useValue(stored, send), {
    initialProps: 'a',
  });
  for (const value of ['b', 'c', 'd']) act(() => void result.current[1](value));
  rerender('b');
  await answer();
  expect([result.current[0], sent]).toEqual(['d', ['b', 'd']]);
  // Refused: what is stored stays.
  await answer();
  expect(result.current[0]).toBe('b');
});
