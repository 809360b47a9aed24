import { useState } from 'react';
import { SharedUtils } from '#/core/SharedUtils';
import { ChoiceSheet } from '#/features/shifts/ChoiceSheet';
import type { RecurrenceEditType } from '#/graphql/schema.generated';
import { inSentence, type PlainTextKey, t } from '#/i18n/I18n';

type Singular<Key> = Key extends `${infer Name extends PlainTextKey}_plural` ? Name : never;

type Props = {
  action?: 'delete' | 'update';
  isOpen: boolean;
  /** The sheet stays open and its rows stay enabled: ignore a choice while the last one still runs. */
  performAction: (scope: RecurrenceEditType) => void;
  /** Runs on every dismissal, also after the caller has closed the sheet. */
  onCancel: () => void;
  note?: string;
  /** The key of the record's name, of which there is a `_plural`. */
  recordI18n: Singular<PlainTextKey>;
  showTHISOption?: boolean;
  performingAction?: boolean;
};

const bottomSheetContentHeight = 256;
const rowHeight = 48;

/** Asks to which part of a series a change applies. */
function RecurrenceActionBottomSheet({
  action,
  isOpen,
  performAction,
  onCancel,
  note,
  recordI18n,
  showTHISOption = true,
  performingAction = false,
}: Props) {
  const [lastScope, setLastScope] = useState<RecurrenceEditType>();
  const one = { recordName: inSentence(t(recordI18n)) };
  const many = { recordName: inSentence(t(`${recordI18n}_plural`)) };
  const choice = (value: RecurrenceEditType, title: string) => ({
    value,
    title: SharedUtils.StringEx.capitalize(title),
  });
  return (
    <ChoiceSheet
      isOpen={isOpen}
      close={onCancel}
      contentHeight={bottomSheetContentHeight - (showTHISOption ? 0 : rowHeight)}
      headline={t(`recurrence_edit_type.title.${action === 'update' ? 'update' : 'delete'}`, one)}
      note={note}
      choices={[
        ...(showTHISOption ? [choice('THIS', t('recurrence_edit_type.this', one))] : []),
        choice('THIS_AND_FOLLOWING', t('recurrence_edit_type.this_and_following', many)),
        choice('ALL', t('recurrence_edit_type.all', many)),
      ]}
      running={performingAction ? lastScope : undefined}
      onChoose={(scope) => {
        // The spinner stays with the choice that is being carried out.
        if (!performingAction) setLastScope(scope);
        performAction(scope);
      }}
    />
  );
}

export const Nork__UI_RecurrenceActionBottomSheet = Object.assign(RecurrenceActionBottomSheet, {
  bottomSheetContentHeight,
});
