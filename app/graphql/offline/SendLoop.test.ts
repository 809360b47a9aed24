/*
 * Drives the send loop by hand: the queue is an array in memory, and `send` only notes the ids and
 * hands out a subject. `setUp` runs the loop once, then a test pushes an answer or a failure into
 * the newest subject and looks at what goes out next. Order keys and waiting come from the real
 * `QueuedMutations`, so the names and times of the sample changes matter.
 */
import type { ApolloLink } from '@apollo/client';
import { Subject } from 'rxjs';
import type { QueuedOperation } from '#/core/store/ApolloQueueSlice';
import { SendLoop } from '#/graphql/offline/SendLoop';

const longAgo = '2026-01-01T08:00:00.000Z';

const change = (id: string, name: string, input: object): QueuedOperation => ({
  id,
  name,
  variables: { input },
  operationType: 'mutation',
  createdAt: longAgo,
  userId: 'emil',
  workspaceId: 'cafe',
});
const punch = (id: string, timeCardId: string, atTime = longAgo) =>
  change(id, 'SyncTimeCardPunchesMutation', { punches: [{ timeCardId, atTime, punchType: 'CLOCK_IN' }] });
/**
 * Made now, so it is held back once a punch of another time card stands before it in the queue.
 */
const newPunch = (id: string, timeCardId: string) => punch(id, timeCardId, new Date().toISOString());
const photo = (id: string) => change(id, 'SyncTimeCardPunchAttachmentMutation', { timeCardId: 'a' });

function setUp(queue: QueuedOperation[]) {
  /** The ids of what went out together. */
  const sent: string[] = [];
  const answers: Subject<ApolloLink.Result>[] = [];
  let operations = queue;
  const loop = SendLoop.create({
    getOperations: () => operations,
    isKept: ({ id }) => id !== 'unkept',
    send(some) {
      sent.push(some.map(({ id }) => id).join(' + '));
      const answer = new Subject<ApolloLink.Result>();
      answers.push(answer);
      return answer;
    },
    // The change has to leave the queue before `run`, which frees the order key only when none of
    // the attempt's changes is queued any more.
    onAnswer(answered) {
      operations = operations.filter((operation) => operation !== answered);
      loop.run();
    },
    onRefusedPhoto() {},
  });
  loop.run();
  const answer = (...errors: { type: string }[]) =>
    answers.at(-1)?.next({ data: { syncTimeCardPunches: { errors } } });
  return { sent, answer, fail: () => answers.at(-1)?.error(new Error('No connection')) };
}

test.each<[string, QueuedOperation[], string[]]>([
  ['those of one time card together', [punch('1', 'a'), punch('2', 'b'), punch('3', 'a')], ['1 + 3', '2']],
  ['a new one after those of other time cards', [punch('1', 'a'), newPunch('2', 'b')], ['1']],
  ['none before an earlier one is on the device', [punch('unkept', 'a'), punch('2', 'a')], []],
  ['a photo whatever waits', [punch('unkept', 'a'), photo('2'), photo('3')], ['2', '3']],
])('punches go out in order: %s', (_, queue, expected) => {
  expect(setUp(queue).sent).toEqual(expected);
});

// The refusal of 1 + 2 sends 1 alone. Its acceptance takes it out of the queue, so 2 follows.
// Refused alone, 2 leaves the queue as well, and nothing more goes out.
test('what the server refuses together goes out again without the last one', () => {
  const { sent, answer } = setUp([punch('1', 'a'), punch('2', 'a')]);
  answer({ type: 'invalid_transition' });
  answer();
  answer({ type: 'invalid_transition' });
  expect(sent).toEqual(['1 + 2', '1', '2']);
});

// Each attempt fails the moment it starts, so the whole interval is left as the pause: 1 second
// doubled per failure, with the sixth cut from 32 to 20. Seven retries and the first attempt make
// eight.
test('the pauses after failures grow to 20 seconds', () => {
  jest.useFakeTimers();
  const { sent, fail } = setUp([punch('1', 'a')]);
  const pauses = Array.from({ length: 7 }, () => {
    fail();
    const failedAt = Date.now();
    jest.advanceTimersToNextTimer();
    return (Date.now() - failedAt) / 1000;
  });
  jest.useRealTimers();
  expect(pauses).toEqual([1, 2, 4, 8, 16, 20, 20]);
  expect(sent).toHaveLength(8);
});
