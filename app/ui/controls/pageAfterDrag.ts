const farEnough = 0.35;
/** How long a page would go on by itself, in seconds. */
const momentum = 0.2;

/** Where a sideways drag from a page leads: to one of its neighbours, if it goes far or fast enough. */
export function pageAfterDrag(page: number, position: number, velocityX: number, width: number): number {
  'worklet';
  const moved = position - page;
  const thrown = moved - (velocityX * momentum) / width;
  return thrown * moved > 0 && Math.abs(thrown) > farEnough ? page + Math.sign(moved) : page;
}
