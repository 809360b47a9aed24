/** A page is new each time it is loaded. */
export const updates = { fetch: async () => {} };
