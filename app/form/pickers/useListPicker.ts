import { useRef } from 'react';
import { Edits } from '#/form/engine/Edits';
import type { Pickers } from '#/form/pickers/Pickers';
import { usePicker } from '#/form/pickers/usePicker';

type ListPickers = Pick<
  Pickers,
  'EMPLOYEES_SELECT_SCREEN' | 'SCHEDULES_SELECT_SCREEN' | 'GROUPS_SELECT_SCREEN'
>;
type Entry<Name extends keyof ListPickers> = NonNullable<ListPickers[Name]['answer']>[number];

/**
 * As `usePicker`, for several choices. What the person ticks and unticks is applied to `value` as it is by then: the
 * form may have learnt of somebody else's change while the picker was open.
 */
export function useListPicker<Name extends keyof ListPickers>(
  name: Name,
  value: readonly Entry<Name>[] | undefined,
  onSelect: (chosen: readonly Entry<Name>[]) => void,
): (inputs: Omit<Pickers[Name]['inputs'], 'value'>) => void {
  const offered = useRef(value);
  const isWhole = useRef(false);
  const open = usePicker(name, (chosen) => {
    if (!chosen) return;
    const merged = Edits.mergeList<Entry<Name>>(offered.current ?? [], chosen, value ?? [], Edits.byId);
    onSelect(isWhole.current ? chosen : merged);
  });
  return (inputs) => {
    offered.current = value;
    // Where "none" means all, two who each untick one must not open it to everybody.
    isWhole.current = 'allowNone' in inputs && inputs.allowNone === true;
    open({ ...inputs, value });
  };
}
