import { createContext, useContext, useEffect, useState } from 'react';

/** After so many milliseconds without a scroll event the list is at rest. Some ask for an event only each 200. */
const restDelay = 250;
/** A tap is over by then. */
const touchDelay = 500;

type Motion = {
  isMoving: () => boolean;
  /** Calls back when the list is at rest, one row with each frame. Gives the function that cancels it. */
  whenAtRest: (act: () => void) => () => void;
};

const Context = createContext<Motion>({ isMoving: () => false, whenAtRest: () => () => {} });

function make() {
  const waiting = new Set<() => void>();
  let isMoving = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let frame = 0;
  let touchedAt = 0;

  function serveNext() {
    const [next] = waiting;
    if (!next) return;
    // A row that changes under a finger would lose the tap.
    if (Date.now() - touchedAt > touchDelay) {
      waiting.delete(next);
      next();
    }
    frame = requestAnimationFrame(serveNext);
  }
  function stop() {
    clearTimeout(timer);
    cancelAnimationFrame(frame);
  }
  const motion: Motion = {
    isMoving: () => isMoving,
    whenAtRest(act) {
      waiting.add(act);
      // The list may have come to rest since the row rendered.
      if (!isMoving) {
        cancelAnimationFrame(frame);
        frame = requestAnimationFrame(serveNext);
      }
      return () => waiting.delete(act);
    },
  };
  return {
    motion,
    stop,
    onScroll() {
      isMoving = true;
      stop();
      timer = setTimeout(() => {
        isMoving = false;
        serveNext();
      }, restDelay);
    },
    onTouch() {
      touchedAt = Date.now();
    },
  };
}

/** For a list: what tells its rows, through the context, about scrolling. */
function useSource() {
  const [source] = useState(make);
  useEffect(() => source.stop, [source]);
  return source;
}

/** False for a row that mounts while its list is scrolling, until that rests: for what only a resting row needs. */
function useHasRested(): boolean {
  const motion = useContext(Context);
  const [hasRested, setRested] = useState(() => !motion.isMoving());
  useEffect(() => (hasRested ? undefined : motion.whenAtRest(() => setRested(true))), [hasRested, motion]);
  return hasRested;
}

export const ListMotion = { Context, useSource, useHasRested };
