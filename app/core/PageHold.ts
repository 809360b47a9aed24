/** What a push message or a link would cut off if it changed the page now: typed input, an open question. */
const holds = new Set<{ page?: string }>();
let waiting: (() => void) | undefined;

function runWaiting() {
  if (holds.size > 0) return;
  const action = waiting;
  waiting = undefined;
  action?.();
}

/** Keeps them waiting until the function that it gives is called. */
function take(page?: string): () => void {
  const hold = { page };
  holds.add(hold);
  return () => {
    holds.delete(hold);
    // After the render in which a form takes the input over, or another question follows.
    if (waiting) setTimeout(runWaiting);
  };
}

/** Runs the action now, or as soon as nothing holds the page. Of several that wait, the last one runs. */
function whenFree(action: () => void): void {
  waiting = action;
  runWaiting();
}

const isTaken = (page: string) => [...holds].some((hold) => hold.page === page);

export const PageHold = { take, whenFree, isTaken };
