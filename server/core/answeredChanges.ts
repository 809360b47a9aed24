import type { Row } from '#server/records';
import type { Company } from './company';

/** As long as a phone may ask again, and a little more. */
const memory = 10 * 60_000;

/**
 * What changes have given, by their senders and their keys: one that comes again after a lost answer isn't made twice.
 * Once its sender has changed the record since, or it is gone, the same input is a new wish. So it is when a colleague
 * has changed it, unless it was created here.
 */
export function answeredChanges(store: Company['store']) {
  /** `trace` holds the records whose later changes count. */
  type Answer = { result: unknown; trace: unknown; isNew: boolean; version: string; at: number };
  const answers = new Map<string, Map<string, Answer>>();

  /** The stored records of an answer, also of one that only holds them together. */
  const recordsOf = (result: unknown): Row[] =>
    [result].flat().flatMap((each) => {
      const stored = store.find((each as { id?: string } | null)?.id);
      return stored
        ? stored.record
        : Object.values(each ?? {})
            .filter(Array.isArray)
            .flatMap(recordsOf);
    });
  const madeSince = (start: string): Row[] =>
    [...store.tables.values()].flatMap((table) =>
      [...table.values()].filter((each) => each.createdAt >= start),
    );
  const versionOf = (result: unknown) =>
    recordsOf(result)
      .map(({ updatedAt }) => updatedAt)
      .join();

  function once(senderId: string, key: string | undefined, make: () => unknown): unknown {
    const own = answers.get(senderId) ?? new Map<string, Answer>();
    answers.set(senderId, own);
    for (const [each, answer] of own) {
      const version = versionOf(answer.trace);
      const isOutdated = answer.isNew ? version === '' : version !== answer.version;
      if (isOutdated || Date.now() - answer.at > memory) own.delete(each);
      else answer.version = version;
    }
    const before = own.get(key ?? '');
    if (before) {
      before.at = Date.now();
      return before.result;
    }

    const start = store.now();
    const result = make();
    for (const [each, answer] of own) if (versionOf(answer.trace) !== answer.version) own.delete(each);
    // Some answer only "true", whatever they have made.
    const trace = typeof result === 'object' ? result : madeSince(start);
    const made = recordsOf(trace);
    const isNew = made.length > 0 && made.every(({ createdAt }) => createdAt >= start);
    if (key && (typeof result === 'object' || made.length > 0))
      own.set(key, { result, trace, isNew, version: versionOf(trace), at: Date.now() });
    return result;
  }
  return { once };
}
