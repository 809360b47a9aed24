type WheelMotion = {
  touch: () => void;
  turn: () => void;
  rest: () => void;
  report: () => void;
  leave: () => void;
};

const turning = new Set<WheelMotion>();
let waiting: (() => void)[] = [];

/** For what follows from a date once it is on the screen, such as an end that moves along with its start. */
const timeToFollow = 100;

/** How long a report may take, in milliseconds: a touch can move a wheel by a step without a word about turning. */
const patience = { touched: 1000, turning: 10_000, resting: 700 };

function afterRest(callback: () => void): void {
  if (turning.size === 0) callback();
  else waiting.push(callback);
}

function release(): void {
  if (turning.size > 0) return;
  const callbacks = waiting;
  waiting = [];
  if (callbacks.length > 0) setTimeout(() => callbacks.forEach(afterRest), timeToFollow);
}

/** A wheel says here what happens to it. */
function follow(): WheelMotion {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isTurning = false;
  let hasReported = false;
  const settle = () => {
    clearTimeout(timer);
    if (turning.delete(motion)) release();
  };
  const expectReport = (time: number) => {
    clearTimeout(timer);
    hasReported = false;
    turning.add(motion);
    timer = setTimeout(settle, time);
  };
  const motion: WheelMotion = {
    touch() {
      if (!isTurning) expectReport(patience.touched);
    },
    turn() {
      isTurning = true;
      expectReport(patience.turning);
    },
    rest() {
      isTurning = false;
      if (hasReported) settle();
      else expectReport(patience.resting);
    },
    report() {
      hasReported = true;
      if (!isTurning) settle();
    },
    leave: settle,
  };
  return motion;
}

/**
 * The date wheels that have yet to say where they stand: a phone's wheel does so only half a second after it has come
 * to rest. Whoever takes the date then waits with `afterRest`, which calls back at once when none turns.
 */
export const turningWheels = { follow, afterRest };
