/*
 * Joins an `ApprovalList` to the filter sheet of its tab. The list's filter button opens the
 * sheet, whose sections edit a working copy that begins with `filter`, or with the tab's defaults
 * while there is none. `updateFilter` hears of it only on apply, or gets undefined on reset.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import type { TeamFilter } from '#/core/store/ListFilterSlice';
import { ApprovalFilters } from '#/features/approvals/ApprovalFilters';
import { ApprovalList, type Listed } from '#/features/approvals/ApprovalList';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

type Days = Pick<TeamFilter, 'fromTime' | 'toTime'>;

type Props<Item extends Listed, States> = Pick<
  ComponentProps<typeof ApprovalList<Item>>,
  'tab' | 'query' | 'description' | 'renderRow' | 'empty'
> & {
  /** What each tab asks for without a filter, and the section of the states, which only All has. */
  filters: {
    defaults: Record<'pending' | 'all', States & Days>;
    StatusesSection: (draft: { filter: States; change: (fields: States) => void }) => ReactNode;
  };
  /**
   * `NoInfer` lets `filters` settle what `States` is, and the stored filter is then checked
   * against it.
   */
  filter: NoInfer<States & Days> | undefined;
  updateFilter: (filter: NoInfer<States & Days> | undefined) => void;
  onAdd: () => void;
};

/** A tab of one's own timesheets or leave: the list, its plus button and its filter sheet. */
export function OwnApprovalList<Item extends Listed, States extends object>({
  filters: { defaults, StatusesSection },
  filter,
  updateFilter,
  onAdd,
  ...list
}: Props<Item, States>) {
  const [isSheetOpen, setSheetOpen] = useState(false);
  const { kind } = list.tab;
  return (
    <>
      <ApprovalList
        {...list}
        onFilter={() => setSheetOpen(true)}
        headerButton={<Nork__UI_Button.PlusButton onPress={onAdd} />}
      />
      <ApprovalFilters.Sheet
        isOpen={isSheetOpen}
        close={() => setSheetOpen(false)}
        filter={filter}
        defaultFilter={defaults[kind]}
        updateFilter={updateFilter}
      >
        {({ filter: draft, change }) => {
          // The sections send only their own fields, so these are laid over the draft to give
          // `change` a whole filter. Picking new days replaces `fromTime` and `toTime` and keeps
          // the chosen states.
          const section = {
            filter: draft,
            change: (fields: States | Days) => change({ ...draft, ...fields }),
          };
          // Pending has the days alone, which can't be collapsed; All lets them collapse and adds
          // the states below.
          return (
            <>
              <ApprovalFilters.Days {...section} collapsable={kind === 'all'} />
              {kind === 'all' && <StatusesSection {...section} />}
            </>
          );
        }}
      </ApprovalFilters.Sheet>
    </>
  );
}
