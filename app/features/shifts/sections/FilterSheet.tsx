/*
 * Lays out a filter form as a modal page: a header to cancel or reset, the fields passed as
 * children, and a button to apply. It holds no filter value itself, so the caller keeps the draft
 * and decides what reset and apply do to it.
 */
import type { ReactNode } from 'react';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { FilterPage } from '#/form/filters/FilterPage';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';

export type FilterSheetProps<Filter> = {
  isOpen: boolean;
  close: () => void;
  /** The one that is applied. */
  filter: Filter | undefined;
  updateFilter: (filter: Filter | undefined) => void;
};

type Props = {
  isOpen: boolean;
  close: () => void;
  onReset: () => void;
  onApply: () => void;
  children: ReactNode;
};

/** A filter that slides up over its list. "Cancel", "Reset" and "Apply" all close it. */
export function FilterSheet({ isOpen, close, onReset, onApply, children }: Props) {
  // The action comes first, so one that throws leaves the sheet open. A promise it returns isn't
  // awaited.
  const closingAfter = (action: () => void) => () => {
    action();
    close();
  };
  return (
    <Nork__Form_Modal.Page isVisible={isOpen} close={close} containerStyle={{ paddingBottom: 0 }}>
      <Nork__UI_Filters.FilterHeader onCancel={close} onReset={closingAfter(onReset)} />
      <FilterPage button={<Nork__UI_Filters.ApplyButton onPress={closingAfter(onApply)} />}>
        {children}
      </FilterPage>
    </Nork__Form_Modal.Page>
  );
}
