import { type AppStateName, appState } from '#/platform/appState';

const minute = 60_000;
const listeners = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;
let leaveDevice = () => {};

/** Tells everybody that the clock has moved on. */
function run(): void {
  clearTimeout(timer);
  timer = setTimeout(run, minute - (Date.now() % minute));
  for (const listener of [...listeners]) listener();
}

function follow(state: AppStateName): void {
  if (state === 'active') run();
  else clearTimeout(timer);
}

function subscribe(listener: () => void): () => void {
  if (listeners.size === 0) {
    leaveDevice = appState.subscribe(follow);
    follow(appState.current());
  }
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearTimeout(timer);
    leaveDevice();
  };
}

/** The one timer for all that goes by the clock: at each full minute, and when the application comes back to the front. */
export const MinuteTick = { subscribe, run };
