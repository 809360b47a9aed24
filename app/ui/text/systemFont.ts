/** The phone's own. */
export const systemFont: { fontFamily?: string } = {};
