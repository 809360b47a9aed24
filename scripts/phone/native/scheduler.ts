// Gives React's work its turn, as RuntimeScheduler_Modern.cpp does: what has to be done soonest comes first.
import { nativeModule, nothing } from './nativeModule';
import { outside } from './outside';

interface Task {
  /** Gives what is left to do, if anything. A task that has run or was canceled has none any more. */
  work?: (isLate: boolean) => unknown;
  priority: number;
  dueAt: number;
}

/** How long a task may wait, in ms, by its priority. */
const patience = [0, 0, 250, 5000, 10_000, 300_000];
/** How long React may work on end: whether a timer or a finger waits can't be seen from here. */
const longestTurn = 5;
// React Native puts another one in its place, after which no timer has a turn.
const nextTurn = setImmediate;

let tasks: Task[] = [];
let isPlanned = false;
let current: Task | undefined;
let startedAt = 0;

function plan(): void {
  if (!isPlanned) nextTurn(takeTurn);
  isPlanned = true;
}

function takeTurn(): void {
  isPlanned = false;
  tasks = tasks.filter(({ work }) => work).sort((one, other) => one.dueAt - other.dueAt);
  const task = tasks[0];
  if (!task) return;
  // Before the work, which may throw.
  plan();
  current = task;
  const work = task.work!;
  task.work = undefined;
  startedAt = outside.now();
  const rest = work(task.dueAt <= startedAt);
  if (typeof rest === 'function') task.work = rest as Task['work'];
}

export const nativeRuntimeScheduler = nativeModule('nativeRuntimeScheduler', {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_scheduleCallback(priority: number, work: Task['work']): Task {
    const task = { work, priority, dueAt: outside.now() + patience[priority]! };
    tasks.push(task);
    plan();
    return task;
  },
  unstable_cancelCallback(task: Task) {
    task.work = undefined;
  },
  unstable_shouldYield: () =>
    outside.now() - startedAt > longestTurn || tasks.some(({ dueAt }) => dueAt < current!.dueAt),
  unstable_getCurrentPriorityLevel: () => current?.priority ?? 3,
  unstable_requestPaint: nothing,
  unstable_now: outside.now,
});
