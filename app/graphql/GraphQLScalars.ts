/** An instant. What is no date-time reads as now, so that a record always holds a date that can be written. */
const ISO8601DateTime = {
  parse(json: unknown): Date {
    // A record that was read already, as one in `setParams` is, keeps its dates.
    const date = typeof json === 'string' || json instanceof Date ? new Date(json) : new Date();
    return Number.isNaN(+date) ? new Date() : date;
  },
  /** Always UTC: a date that carries a zone of its own would write that zone's offset. */
  serialize: (date: Date): string => new Date(+date).toISOString(),
};

/** Whole minutes, within 32 bits. */
const Minute = {
  parse: (json: unknown): number => (typeof json === 'number' ? json | 0 : 0),
  serialize: (minutes: number): number => minutes,
};

export const GraphQLScalars = { ISO8601DateTime, Minute };
