/*
 * Lets the user choose how start times, end times or breaks are rounded, as a type and an
 * increment together. The prop "of" selects the texts, the choices and the two settings to read
 * and write. The row shows the stored choice with a worked example, and its modal lists no
 * rounding first, then a section of increments for each type. A choice closes the modal and sends
 * one update.
 */
import { ChoiceRow } from '#/features/company/ChoiceRow';
import { type RoundingChoice, RoundingChoices } from '#/features/company/settings/RoundingChoices';
import { type SectionProps, SettingRows } from '#/features/company/settings/SettingRows';
import { WorkspaceOperations } from '#/features/company/WorkspaceOperations';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { SelectRow } from '#/form/pickers/SelectRow';
import { t } from '#/i18n/I18n';
import { InnerScrollView } from '#/ui/lists/InnerScrollView';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Theme } from '#/ui/theme/Theme';

/**
 * Start and end time share their choices and examples and differ in their texts. The keys are also
 * part of the setting names built below, so renaming one breaks the link to its settings.
 */
const pickers = {
  StartTime: { texts: 'round_start_time', ...RoundingChoices.RoundStartTime },
  EndTime: { texts: 'round_end_time', ...RoundingChoices.RoundStartTime },
  Break: { texts: 'round_break', ...RoundingChoices.RoundBreak },
} as const;

/**
 * No type means no rounding, and the increment is then left out of the label.
 */
const labelOf = (type: RoundingChoice | undefined, increment: number) =>
  type
    ? `${t(RoundingChoices.words[type])} ${increment}${t('datetime.minute_unit')}`
    : t('company_management_screen.timesheets.no_rounding');

/** How one thing of a timesheet is rounded. The row shows what is stored, never what is on its way. */
export function RoundingPicker({ workspace, of }: SectionProps & { of: keyof typeof pickers }) {
  const { systemGroupedBackground } = Theme.useColors();
  const [update] = WorkspaceOperations.useUpdateWorkspaceSettings();
  const { texts, types, buildRoundingExample } = pickers[of];
  // For "Break" the keys are timesheetRoundBreakType and timesheetRoundBreakIncrement; "as const"
  // keeps them as exact names that can index the settings.
  const typeKey = `timesheetRound${of}Type` as const;
  const incrementKey = `timesheetRound${of}Increment` as const;
  const { [typeKey]: storedType, [incrementKey]: storedIncrement } = workspace.settings;

  const title = t(`company_management_screen.timesheets.${texts}.title`);
  const lines = [t(`company_management_screen.timesheets.${texts}.description`)];
  // Undefined when the stored type is NONE or the increment is not offered, such as 7; the
  // description then has no example line.
  const example = buildRoundingExample(storedType, storedIncrement);
  if (example) {
    const [original, rounded] = example;
    lines.push(t('company_management_screen.timesheets.rounding_type_description', { original, rounded }));
  }

  // An option is checked when both type and increment match. For no rounding the type alone
  // decides, so a stored NONE is checked whatever increment lies beside it.
  const renderOption = (close: () => void, type: RoundingChoice | undefined, increment: number) => (
    <SelectRow
      key={increment}
      role="radio"
      isChecked={type ? type === storedType && increment === storedIncrement : storedType === 'NONE'}
      onPress={() => {
        close();
        // Type and increment go out in one update, so a new type is not paired with an old
        // increment. No rounding is sent as NONE with 5, the first increment.
        update({
          input: { workspaceId: workspace.id, [typeKey]: type ?? 'NONE', [incrementKey]: increment },
        });
      }}
    >
      <Nork__UI_Text.Body>{labelOf(type, increment)}</Nork__UI_Text.Body>
    </SelectRow>
  );
  // A stored type that is not offered here, NONE among them, gives undefined, and the row reads as
  // no rounding. The increment is not checked, so Closer with 7 still shows as "Closer 7m".
  const knownType = types.find((type) => type === storedType);
  return (
    <Nork__Form_Modal
      title={title}
      containerStyle={{ backgroundColor: systemGroupedBackground }}
      renderInputRow={(open) => (
        <ChoiceRow
          label={title}
          value={labelOf(knownType, storedIncrement)}
          description={lines.join('\n')}
          onPress={open}
        />
      )}
      renderBody={(close) => (
        <InnerScrollView>
          <Nork__UI_TableView.Section showFooterSeparator={false}>
            {renderOption(close, undefined, RoundingChoices.increments[0])}
          </Nork__UI_TableView.Section>
          {types.map((type) => (
            <SettingRows.Section key={type} title={t(RoundingChoices.words[type])}>
              {RoundingChoices.increments.map((increment) => renderOption(close, type, increment))}
            </SettingRows.Section>
          ))}
        </InnerScrollView>
      )}
    />
  );
}
