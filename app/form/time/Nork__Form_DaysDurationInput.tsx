/*
 * Lets the minutes of several days be edited together on a page behind a single form row. The page
 * works on a draft that starts as the caller's list: each typed duration replaces one day in it,
 * and the total below is computed from it. Done hands the whole draft to the caller and closes,
 * while Cancel just closes. The caller's list stays untouched meanwhile and serves as the baseline
 * for telling what has changed.
 */
import { isWeekend } from 'date-fns';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { DateFormat } from '#/core/time/DateFormat';
import { Duration } from '#/core/time/Duration';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { type DayDuration, DaysDuration } from '#/form/time/DaysDuration';
import { Nork__Form_DurationInput } from '#/form/time/Nork__Form_DurationInput';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { UnsavedInput } from '#/ui/overlays/UnsavedInput';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Footnote, Headline } = Nork__UI_Text;

type Days = readonly DayDuration[];

type Texts = {
  modalTitle: string;
  /** Above the list of days. */
  modalHeading: string;
  /** Before the total. */
  conclusionText: string;
  /** Under the total. */
  noteComponent?: ReactNode;
  /**
   * Passed on to the row of each day, which then strikes through its first duration beside a
   * changed one. Left out, it counts as false there.
   */
  showDiff?: boolean;
};

/**
 * The row prints `value` as it is and computes nothing from `daysDuration`, so the caller has to
 * keep the two in step.
 */
type Props = Texts & {
  label?: string;
  daysDuration: Days;
  updateDaysDuration: (days: Days) => void;
  /** What the row shows. */
  value: string;
};

/** A form's row with a total, which opens a page with the hours of each day. */
function DaysDurationInput({ label = t('total'), daysDuration, updateDaysDuration, value, ...texts }: Props) {
  // The default header is turned off because the page draws its own, whose Done button needs the
  // draft that is kept inside the page.
  return (
    <Nork__Form_Modal
      useDefaultHeader={false}
      containerStyle={styles.page}
      topColor="systemBackground"
      renderInputRow={(open) => (
        <Nork__Form_RowItem
          label={label}
          renderValue={() => <Body color="secondaryLabel">{value}</Body>}
          onPress={open}
        />
      )}
      renderBody={(close) => (
        <DaysDurationModalContent
          {...texts}
          onClose={close}
          value={daysDuration}
          updateValue={updateDaysDuration}
        />
      )}
    />
  );
}

function renderNoteComponent(note: ReactNode) {
  return <View style={styles.note}>{note}</View>;
}

type ContentProps = Texts & { onClose: () => void; value: Days; updateValue: (days: Days) => void };

function DaysDurationModalContent({
  onClose,
  value,
  updateValue,
  modalTitle,
  modalHeading,
  conclusionText,
  noteComponent,
  showDiff,
}: ContentProps) {
  const { gray6, systemBackground } = Theme.useColors();
  // Reads `value` at mounting alone: a list that arrives while the page is open doesn't replace
  // the draft.
  const [days, setDays] = useState(value);
  // Compared by identity. The draft begins as the very array in `value`, so this is false until an
  // edit stores another one.
  UnsavedInput.useHold(days !== value);
  // A duration reported as undefined becomes 0 minutes through the default. The update builds on
  // the latest draft, so two changes before a render are both kept.
  const setMinutes = (index: number, minutes = 0) =>
    setDays((before) => {
      // Taken from the caller's list and not from the draft, so that an edit is measured against
      // the original. With 480 minutes given, typing 450 stores a `manuallySet` day, and typing
      // 480 again puts the given object back with its former `type_`. This relies on a day having
      // the same index in both lists.
      const given = value[index] as DayDuration;
      const day: DayDuration = { ...given, minutes, type_: 'manuallySet' };
      // Typed as it was, it still is what it was.
      return SharedUtils.ArrayEx.replaceAt(before, index, minutes === given.minutes ? given : day);
    });
  // Rows are keyed by their day's timestamp, which an edit leaves alone. So a row keeps its state
  // while its minutes change, including the first duration that `showDiff` needs. Two entries with
  // the same timestamp would clash.
  return (
    <>
      <Nork__Form_Modal.ModalHeader
        title={modalTitle}
        headerLeft={<Nork__UI_Button.CancelButton onPress={onClose} />}
        headerRight={
          <Nork__UI_Button.DoneButton
            onPress={() => {
              // The one place where the draft leaves the page. An unedited draft is passed too, as
              // the same array that came in.
              updateValue(days);
              onClose();
            }}
          />
        }
        headerStyle={{ backgroundColor: systemBackground }}
      />
      <KeyboardScrollView
        style={{ backgroundColor: systemBackground }}
        contentContainerStyle={styles.list}
        keyboardShouldPersistTaps="handled"
      >
        <GridLayout.Row height={44} style={[styles.heading, { backgroundColor: gray6 }]}>
          <Footnote color="secondaryLabel" style={NorkStyles.textUppercase}>
            {modalHeading}
          </Footnote>
        </GridLayout.Row>
        {days.map(({ date, minutes }, index) => (
          <View key={+date}>
            {index > 0 && <Nork__UI_SeparatorLine marginLeft={0} />}
            <Nork__Form_DurationInput.DurationRowInput
              label={DateFormat.formatShortDate(date)}
              renderLabel={(label) => <Body color={isWeekend(date) ? 'pink' : 'label'}>{label}</Body>}
              duration={minutes}
              onDurationChange={(next) => setMinutes(index, next)}
              showDiff={showDiff}
            />
          </View>
        ))}
        <Nork__UI_SeparatorLine marginLeft={0} />
        <GridLayout.Row height={48} style={styles.total}>
          <Footnote color="secondaryLabel" style={NorkStyles.textUppercase}>
            {conclusionText}
          </Footnote>
          <Headline>{Duration.minutesToShortString(DaysDuration.sum(days))}</Headline>
        </GridLayout.Row>
        {noteComponent && renderNoteComponent(noteComponent)}
      </KeyboardScrollView>
    </>
  );
}

/**
 * The 50 at the end of `list` belongs to the scrolled content, so the last line can be moved up
 * from the bottom edge.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 0 },
  list: { paddingBottom: 50 },
  heading: { alignItems: 'flex-end', paddingBottom: Spacing.s1 },
  total: { marginTop: Spacing.s6, alignItems: 'center', justifyContent: 'space-between' },
  note: {
    flexDirection: 'row',
    height: 34,
    marginTop: Spacing.s4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/**
 * Adds the parts to the component function itself, so it still renders as the row while the page's
 * content and the totals are reached through the same name.
 */
export const Nork__Form_DaysDurationInput = Object.assign(DaysDurationInput, {
  DaysDurationModalContent,
  renderNoteComponent,
  totalDurationShortText: DaysDuration.totalDurationShortText,
  totalDurationFullText: DaysDuration.totalDurationFullText,
  calculateTotalDuration: DaysDuration.calculateTotalDuration,
});
