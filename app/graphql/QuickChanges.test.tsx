/*
 * Mounts two text fields that save themselves on each change, and checks the order of their
 * requests, the value shown and the banner of a refusal. A change goes from the field through
 * `useValue` to the mutation, and on to a company in memory that holds its answer until the test
 * calls `answer`. The stored value changes only in `onCompleted`, so a refused change leaves it as
 * it was.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { QuickChanges } from '#/graphql/QuickChanges';
import { CreateGroupsNorkMutation } from '#/graphql/SharedOperations';
import { mount } from '#/testing/mount';
import { createServer } from '#server/start';

function Field({ record }: { record: string }) {
  const [stored, setStored] = useState('stored');
  // Both fields run the same mutation. The key alone decides which changes wait for each other.
  const [save, saving] = CreateGroupsNorkMutation.use({ context: { serializationKey: record } });
  const [value, change] = QuickChanges.useValue(stored, (name) =>
    save({ variables: { input: { groupsInput: [{ name }] } }, onCompleted: () => setStored(name) }),
  );
  return <TextInput aria-label={record} aria-busy={saving} value={value} onChangeText={change} />;
}

/** Two fields over a server that answers when the test says so. */
async function open() {
  const company = createServer();
  const { execute } = company;
  const sent: string[] = [];
  const waiting: (() => void)[] = [];
  // Holds back this one mutation; whatever else the app asks is answered without waiting. The
  // request is carried out after the wait, by the company's own `execute`.
  company.execute = async (request, context) => {
    if (request.operationName === 'CreateGroupsMutation') {
      // Noted before the wait, so `sent` tells what has arrived and not what was answered. Names
      // must be one word, or the match fails and this throws.
      sent.push(JSON.stringify(request.variables).match(/"name":"(\w+)"/)![1]!);
      await new Promise<void>((resolve) => waiting.push(resolve));
    }
    return execute.call(company, request, context);
  };
  await mount(
    <>
      <Field record="one" />
      <Field record="other" />
    </>,
    { as: 'owner', company },
  );
  return {
    sent,
    refuseNext: () =>
      company.faults.add({ operation: 'CreateGroupsMutation', kind: 'refuse', type: 'invalid_code' }),
    async answer() {
      // A change that waited for its turn arrives only some time after the answer before it.
      await waitFor(() => expect(waiting).not.toHaveLength(0));
      await act(async () => waiting.shift()?.());
    },
  };
}

const field = (record = 'one') => screen.getByLabelText(record);
const untilAnswered = () => waitFor(() => expect(field()).not.toBeBusy());
const refusal = 'Your code is invalid';

test('changes of one record wait for each other, and none goes out in the next session', async () => {
  const { sent, answer } = await open();
  for (const value of ['first', 'second', 'third']) fireEvent.changeText(field(), value);
  fireEvent.changeText(field('other'), 'beside');
  await waitFor(() => expect(sent).toEqual(['first', 'beside']));
  await answer();
  await waitFor(() => expect(sent).toEqual(['first', 'beside', 'second']));
  // The last change shows although only the second has gone out.
  expect(field()).toHaveDisplayValue('third');

  const next = AppAction.Session.SetUserToken({ jwtToken: 'next', expiredAt: new Date(8e12) });
  act(() => void AppStoreSetup.store.dispatch(next));
  // Two requests are still held, 'beside' and 'second'. Answering both would give 'third' its
  // turn, if the session were still the same.
  await answer();
  await answer();
  await untilAnswered();
  expect(sent).not.toContain('third');
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a refused change springs back, and its banner outlasts a waiting change but not a retry', async () => {
  const { answer, refuseNext } = await open();
  refuseNext();
  fireEvent.changeText(field(), 'refused');
  await answer();
  await untilAnswered();
  expect(field()).toHaveDisplayValue('stored');

  refuseNext();
  // 'waiting' is made before the refusal is known, so its success must not take the banner away.
  // 'retry' below is made after it, and does.
  for (const value of ['refused', 'waiting']) fireEvent.changeText(field(), value);
  await answer();
  await answer();
  await untilAnswered();
  expect(field()).toHaveDisplayValue('waiting');
  expect(screen.getByText(refusal)).toBeOnTheScreen();

  fireEvent.changeText(field(), 'retry');
  await answer();
  await untilAnswered();
  expect(screen.queryByText(refusal)).not.toBeOnTheScreen();
});
