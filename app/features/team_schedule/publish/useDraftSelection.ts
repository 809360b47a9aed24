import { useMemo, useState } from 'react';

export type DraftSelection = ReturnType<typeof useDraftSelection>;

/**
 * Which drafts are to be published: all but those that the manager has unticked. Only these choices are kept, so a
 * refetch in the background can't tick a shift again.
 */
export function useDraftSelection(drafts: readonly { id: string }[]) {
  const [choices, setChoices] = useState<ReadonlyMap<string, boolean>>(new Map());
  /** What was ticked again comes last. */
  const ids = useMemo(() => {
    const all = new Set(drafts.map(({ id }) => id));
    const untouched = [...all].filter((id) => !choices.has(id));
    return new Set([...untouched, ...[...choices.keys()].filter((id) => choices.get(id) && all.has(id))]);
  }, [drafts, choices]);
  const isComplete = ids.size === drafts.length;
  const reset = () => setChoices(new Map());

  return {
    ids,
    isComplete,
    reset,
    toggle: (id: string) =>
      setChoices((before) => {
        const others = [...before].filter(([other]) => other !== id);
        return new Map([...others, [id, before.get(id) === false]]);
      }),
    toggleAll: () => (isComplete ? setChoices(new Map(drafts.map(({ id }) => [id, false]))) : reset()),
  };
}
