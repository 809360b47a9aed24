/**
 * Ends the wait for a queued change when nobody is there to be told any more: somebody else has signed in, or
 * the change has reached the server on another way. It is no failure.
 */
export class LeftToQueue extends Error {
  override name = 'LeftToQueue';
}
