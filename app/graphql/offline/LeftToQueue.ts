/**
 * Ends the wait for a change when there is nothing left to tell: somebody else has signed in, the change has reached the
 * server on another way, or its sender knows why it isn't sent again. It is no failure.
 */
export class LeftToQueue extends Error {
  override name = 'LeftToQueue';
}
