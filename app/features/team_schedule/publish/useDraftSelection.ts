import { useMemo, useState } from 'react';

export type DraftSelection = ReturnType<typeof useDraftSelection>;

type Choices = { others: boolean; named: ReadonlyMap<string, boolean> };
const everything: Choices = { others: true, named: new Map() };

/**
 * Which drafts are to be published: all but those that the manager has unticked, or after "Deselect all" only those
 * that they ticked. Only these choices are kept, so a refetch in the background can't tick a shift.
 */
export function useDraftSelection(drafts: readonly { id: string }[]) {
  const [{ others, named }, setChoices] = useState(everything);
  /** What was ticked again comes last. */
  const ids = useMemo(() => {
    const all = new Set(drafts.map(({ id }) => id));
    const untouched = [...all].filter((id) => others && !named.has(id));
    return new Set([...untouched, ...[...named.keys()].filter((id) => named.get(id) && all.has(id))]);
  }, [drafts, others, named]);
  const isComplete = ids.size === drafts.length;
  const reset = () => setChoices(everything);

  return {
    ids,
    isComplete,
    reset,
    toggle: (id: string) =>
      setChoices((before) => {
        const rest = [...before.named].filter(([other]) => other !== id);
        return { ...before, named: new Map([...rest, [id, !(before.named.get(id) ?? before.others)]]) };
      }),
    toggleAll: () => (isComplete ? setChoices({ others: false, named: new Map() }) : reset()),
  };
}
