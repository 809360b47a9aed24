export type DrawingFacility = {
  /** Long work waits for it after every few milliseconds, so that nothing that moves on the screen halts. */
  next: () => Promise<void>;
};

/** A phone draws on a thread of its own. */
export const drawing: DrawingFacility = { next: async () => {} };
