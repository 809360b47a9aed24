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
  type Answer = { result: unknown; isNew: boolean; version: string; at: number };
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
  const versionOf = (result: unknown) =>
    recordsOf(result)
      .map(({ updatedAt }) => updatedAt)
      .join();

  function once(senderId: string, key: string | undefined, make: () => unknown): unknown {
    const own = answers.get(senderId) ?? new Map<string, Answer>();
    answers.set(senderId, own);
    for (const [each, answer] of own) {
      const version = versionOf(answer.result);
      const isOutdated = answer.isNew ? version === '' : version !== answer.version;
      if (isOutdated || Date.now() - answer.at > memory) own.delete(each);
      else answer.version = version;
    }
    const before = own.get(key ?? '');
    if (before) return before.result;

    const start = store.now();
    const result = make();
    for (const [each, answer] of own) if (versionOf(answer.result) !== answer.version) own.delete(each);
    const made = recordsOf(result);
    const isNew = made.length > 0 && made.every(({ createdAt }) => createdAt >= start);
    if (key) own.set(key, { result, isNew, version: versionOf(result), at: Date.now() });
    return result;
  }
  return { once };
}
