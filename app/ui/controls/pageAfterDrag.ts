const farEnough = 0.35;
/** How long a page would go on by itself, in seconds. */
const momentum = 0.2;
/** What a finger may slip back as it stops or lifts. */
const slip = 8;

export type Drag = {
  /** From where the finger came down to where it lifted; to the right is positive. */
  distance: number;
  /** How far it has come back from the furthest point of that way. */
  retreat: number;
  seconds: number;
  /** At the end, as the system estimates it. */
  velocity: number;
};

/** Where a sideways drag from a page leads: to one of its neighbours, if it goes far or fast enough. */
export function pageAfterDrag(page: number, drag: Drag, width: number): number {
  'worklet';
  const direction = Math.sign(drag.distance);
  const length = Math.abs(drag.distance);
  const estimate = drag.velocity * direction;
  // The estimate is a curve through the last points: it points backwards after a sharp stop, and is zero when
  // a busy browser reports few of them. Unless the finger did turn back, its average speed counts then.
  const speed = estimate > 0 || drag.retreat > slip ? estimate : length / Math.max(drag.seconds, 0.1);
  return length + speed * momentum > farEnough * width ? page - direction : page;
}
