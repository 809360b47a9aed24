/*
 * Draws a column of values that turns by drag, mouse wheel, key or press. Places are counted in
 * rows and may be fractions: the state draws them, while refs give animation frames and listeners
 * the newest ones. Each kind of input ends in `turnTo`, which limits the value, starts the run and
 * tells the parent. The parent's `index` has the last word, and the column runs back to it if the
 * two differ.
 */
import { type KeyboardEvent, type PointerEvent, useCallback, useEffect, useRef, useState } from 'react';

export type WheelColumnProps = {
  label: string;
  index: number;
  /** After so many the values begin again. */
  size?: number;
  min?: number;
  max?: number;
  text: (index: number) => string;
  width: number;
  dividerColor?: string;
  /** The column has been turned to another value. */
  onTurn: (index: number) => void;
};

const height = 180;
const rowHeight = 60;
/** What a mouse wheel sends for one notch is at least this. */
const notch = 50;
const keys: Record<string, number> = { ArrowUp: 1, ArrowDown: -1, PageUp: 5, PageDown: -5 };

/**
 * One press, until it is let go. `from` and `y` are the place and the height where it began, `at`
 * and `time` belong to the latest movement, and `speed` is in pixels per millisecond, positive
 * upwards.
 */
type Grip = { from: number; y: number; at: number; speed: number; time: number };

/** One column of a wheel: a drag turns it, and it comes to rest on a value. */
export function WheelColumn({
  label,
  index,
  size,
  min = Number.NEGATIVE_INFINITY,
  max = Number.POSITIVE_INFINITY,
  text,
  width,
  dividerColor,
  onTurn,
}: WheelColumnProps) {
  const element = useRef<HTMLDivElement>(null);
  // Counts on where the values begin again, so that the column runs the short way.
  const [position, setPosition] = useState(index);
  const current = useRef(position);
  const target = useRef(position);
  const frame = useRef(0);
  const grip = useRef<Grip>(undefined);

  // The remainder of a negative number is negative in JavaScript, hence the second round: with a
  // size of 12, -1 becomes 11.
  const inRange = useCallback((value: number) => (size ? ((value % size) + size) % size : value), [size]);
  const move = useCallback((to: number) => {
    current.current = to;
    setPosition(to);
  }, []);
  const runTo = useCallback(
    (to: number) => {
      target.current = to;
      cancelAnimationFrame(frame.current);
      // Each frame covers 22% of what is left, so the run slows down: from 0 to 10 it passes 2.2
      // and then 3.9. Below a hundredth of a row it lands exactly, or it would go on for long.
      const step = () => {
        const rest = to - current.current;
        if (Math.abs(rest) < 0.01) return move(to);
        move(current.current + rest * 0.22);
        frame.current = requestAnimationFrame(step);
      };
      step();
    },
    [move],
  );
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  /** The place nearest to where the column stands that shows the value. */
  const placeOf = useCallback(
    (value: number) => (size ? value + Math.round((current.current - value) / size) * size : value),
    [size],
  );
  // Leaves a held column alone, and compares with the target because a run may still be under way.
  // With a size of 60, a column at 59 that gets the index 0 runs on to 60, not back over 59 rows.
  const followIndex = useCallback(() => {
    if (!grip.current && inRange(target.current) !== index) runTo(placeOf(index));
  }, [index, inRange, placeOf, runTo]);
  useEffect(followIndex, [followIndex]);

  // The wheel listener is added once and the timeout fires after a render, so both reach the
  // newest functions through this ref.
  const latest = useRef({ followIndex, turnBy: (_: number) => {} });
  const turnTo = (wanted: number) => {
    const allowed = Math.min(Math.max(Math.round(wanted), min), max);
    runTo(allowed);
    // The run has already started, so a short drag that ends on the same value still settles in
    // the middle.
    if (inRange(allowed) === index) return;
    onTurn(inRange(allowed));
    // Back again, if the value was not allowed.
    setTimeout(() => latest.current.followIndex());
  };
  useEffect(() => {
    latest.current = { followIndex, turnBy: (steps) => turnTo(target.current + steps) };
  });
  useEffect(() => {
    const node = element.current;
    let turned = 0;
    // React's own listener couldn't keep the page from scrolling along.
    const onWheel = (event: WheelEvent) => {
      event.preventDefault();
      // Small movements add up: three of 20 make 60, which is one step with 10 left over. A single
      // event counts for one notch at most.
      turned += Math.min(Math.max(event.deltaY, -notch), notch);
      const steps = Math.trunc(turned / notch);
      if (steps === 0) return;
      turned -= steps * notch;
      latest.current.turnBy(steps);
    };
    node?.addEventListener('wheel', onWheel, { passive: false });
    return () => node?.removeEventListener('wheel', onWheel);
  }, []);

  const onPointerDown = (event: PointerEvent) => {
    // Keeps the movements coming when the pointer leaves the column.
    event.currentTarget.setPointerCapture(event.pointerId);
    cancelAnimationFrame(frame.current);
    const { clientY: y, timeStamp: time } = event;
    grip.current = { from: current.current, y, at: y, speed: 0, time };
  };
  const onPointerMove = ({ clientY, timeStamp }: PointerEvent) => {
    const held = grip.current;
    if (!held) return;
    const passed = Math.max(timeStamp - held.time, 1);
    // Half old and half new, so that one uneven movement doesn't decide the throw.
    held.speed = held.speed * 0.5 + ((held.at - clientY) / passed) * 0.5;
    held.at = clientY;
    held.time = timeStamp;
    const wanted = held.from + (held.y - clientY) / rowHeight;
    // An end gives way by 0.4 of a row, less than half, so the last value stays the middle one.
    move(Math.min(Math.max(wanted, min - 0.4), max + 0.4));
  };
  const onPointerUp = ({ clientY, timeStamp }: PointerEvent) => {
    const held = grip.current;
    // Also cleared on a cancelled press; while it is set, `followIndex` does nothing.
    grip.current = undefined;
    if (!held) return;
    if (Math.abs(clientY - held.y) < 4) {
      // A press on a neighbour brings it into the middle.
      const { top = 0 } = element.current?.getBoundingClientRect() ?? {};
      // A press 160 pixels below the top is 70 below the middle, which rounds to one row further.
      turnTo(Math.round(held.from) + Math.round((clientY - top - height / 2) / rowHeight));
      return;
    }
    // A pointer that rested for 60 milliseconds before it was let go throws nothing. Otherwise 0.6
    // pixels per millisecond carry the column 2.5 rows on.
    const isThrown = timeStamp - held.time < 60;
    turnTo(current.current + (isThrown ? (held.speed * 250) / rowHeight : 0));
  };
  const onKeyDown = (event: KeyboardEvent) => {
    const steps = keys[event.key];
    if (!steps) return;
    event.preventDefault();
    latest.current.turnBy(steps);
  };

  const middle = Math.round(position);
  // Three rows fill the height; the outer two slide in while the column turns.
  const rows = [-2, -1, 0, 1, 2].map((offset) => middle + offset).filter((row) => row >= min && row <= max);
  return (
    <div
      ref={element}
      role="spinbutton"
      tabIndex={0}
      aria-label={label}
      aria-valuenow={index}
      aria-valuetext={text(index)}
      onKeyDown={onKeyDown}
      onPointerDown={onPointerDown}
      onPointerMove={onPointerMove}
      onPointerUp={onPointerUp}
      onPointerCancel={onPointerUp}
      style={{
        position: 'relative',
        width,
        height,
        overflow: 'hidden',
        cursor: 'grab',
        touchAction: 'none',
        userSelect: 'none',
        font: '17px/24px Roboto, system-ui, sans-serif',
        textAlign: 'center',
        whiteSpace: 'nowrap',
      }}
    >
      <div
        aria-hidden
        style={{
          position: 'absolute',
          inset: 0,
          maskImage: 'linear-gradient(transparent 5%, #000 40%, #000 60%, transparent 95%)',
        }}
      >
        {rows.map((row) => (
          <div
            key={row}
            style={{
              position: 'absolute',
              width: '100%',
              top: height / 2 - 12,
              transform: `translateY(${(row - position) * rowHeight}px)`,
            }}
          >
            {text(inRange(row))}
          </div>
        ))}
      </div>
      {[-25, 23].map((top) => (
        <div
          key={top}
          style={{
            position: 'absolute',
            left: 0,
            right: 0,
            top: height / 2 + top,
            height: 2,
            backgroundColor: dividerColor,
          }}
        />
      ))}
    </div>
  );
}
