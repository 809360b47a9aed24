/*
 * Shows the chosen shift states as a form row that opens a sheet for ticking them. The choice
 * exists twice: `value` is what the parent has applied, and `ticked` is the draft in the sheet.
 * Ticking changes the draft alone, while the sheet's three buttons bring both to the same list and
 * close it.
 */
import { useState } from 'react';
import { ShiftStatesSection } from '#/features/shifts/ShiftStatesSection';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import type { ShiftState } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { useFootMargin } from '#/ui/keyboard/useFootMargin';
import { InnerScrollView } from '#/ui/lists/InnerScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const StatusesSection = ShiftStatesSection.make(
  [
    'OPENING',
    'ASSIGNED',
    'CONFIRMED',
    'REJECTED',
    'READY',
    'ON_SHIFT',
    'ON_BREAK',
    'FINISHED',
    'LATE',
    'ABSENT',
    'PROCESSED',
  ],
  { withIcons: false },
);

/**
 * Undefined means no restriction. An empty list reads as 'all_statuses' too, because its joined
 * text is empty.
 */
type States = readonly ShiftState[] | undefined;

/** The states to export, and the sheet in which they are ticked. Ticks left by the back key are there again next time. */
export function StatusRow({ value, onChange }: { value: States; onChange: (states: States) => void }) {
  // Held here rather than in the sheet's body, so the draft doesn't depend on the sheet staying
  // open.
  const [ticked, setTicked] = useState(value);
  const paddingBottom = useFootMargin();

  function renderBody(close: () => void) {
    // Say `value` is LATE and the ticks are LATE and ABSENT. Cancel sets both back to LATE, Apply
    // sets both to the two states, and Reset sets both to undefined.
    const closeWith = (states: States) => () => {
      setTicked(states);
      onChange(states);
      close();
    };
    return (
      <>
        <Nork__UI_Filters.FilterHeader
          title={t('status')}
          onCancel={closeWith(value)}
          onReset={closeWith(undefined)}
        />
        <InnerScrollView>
          <StatusesSection title="" value={ticked} onSelect={setTicked} />
        </InnerScrollView>
        <Nork__UI_Filters.ApplyButton onPress={closeWith(ticked)} />
      </>
    );
  }

  return (
    <Nork__Form_Modal
      useDefaultHeader={false}
      containerStyle={{ paddingBottom }}
      renderBody={renderBody}
      renderInputRow={(open) => (
        <Nork__Form_RowItem
          label={t('status')}
          onPress={open}
          renderValue={() => (
            <Nork__UI_Text.Body color="secondaryLabel" style={{ textAlign: 'right' }}>
              {value?.map(StatusesSection.renderOption).join(', ') || t('all_statuses')}
            </Nork__UI_Text.Body>
          )}
        />
      )}
    />
  );
}
