import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RRule } from 'rrule';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { RecurrenceRule } from '#/form/time/RecurrenceRule';
import { RepeatEndPage } from '#/form/time/RepeatEndPage';
import { RepeatPage } from '#/form/time/RepeatPage';
import { useRecordZone } from '#/form/time/useRecordZone';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

type Props = {
  /** The record's start, on the clock of the record's zone. */
  date: Date;
  value?: RRule;
  updateValue: (rule: RRule | undefined) => void;
  disabled?: boolean;
  noneText?: string;
  bottomNote?: string;
};

/**
 * The rule for where the record stands now. One that is chosen here moves along with its record's start, and a stored one
 * is kept for sending: the server moves it, once it knows which of the series are meant.
 */
function useMovedRule({ date, value, updateValue }: Props): RRule | undefined {
  const [chosen, setChosen] = useState({ value, date });
  // A rule that is hidden for a moment comes back as the same.
  if (value && chosen.value !== value) setChosen({ value, date });
  const rule = value && RecurrenceRule.moved(value, chosen.date, date);
  useEffect(() => {
    if (rule && rule !== value && !RecurrenceRule.isStored(value)) updateValue(rule);
  });
  return rule;
}

/** A form's row that says how a record repeats, and opens the pages on which that is chosen. */
function RecurrenceInput(props: Props) {
  const { date, updateValue, disabled = false, bottomNote } = props;
  const { noneText = t('form.recurrence_input.not_repeat') } = props;
  const zone = useRecordZone(date);
  const rule = useMovedRule(props);
  return (
    <View>
      <Nork__Form_Modal
        useDefaultHeader={false}
        renderInputRow={(open) => (
          <Nork__Form_RowItem
            label={t('repeat')}
            touchable={!disabled}
            onPress={open}
            renderValue={() => (
              <Nork__UI_Text.Body color="secondaryLabel" style={styles.value}>
                {rule ? RecurrenceRule.toWords(rule, zone) : noneText}
              </Nork__UI_Text.Body>
            )}
          />
        )}
        renderBody={(close) => (
          <RepeatPage onClose={close} value={rule} updateValue={updateValue} date={date} />
        )}
      />
      {bottomNote !== undefined && (
        <GridLayout.Row style={styles.note}>
          <Nork__UI_Text.Footnote color="secondaryLabel">{bottomNote}</Nork__UI_Text.Footnote>
        </GridLayout.Row>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  value: { textAlign: 'right' },
  note: { paddingBottom: Spacing.s3 },
});

export const Nork__Form_RecurrenceInput = Object.assign(RecurrenceInput, {
  RepeatModalContent: RepeatPage,
  EndOnModalContent: RepeatEndPage,
});
