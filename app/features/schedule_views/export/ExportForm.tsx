/*
 * Lays out a scrolling page with a date range, a schedule choice, extra rows, a note and an export
 * button. It keeps no state of its own: values come from `form.input`, edits go back through the
 * form's update functions, and the button calls `form.submit`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Nork__Form_ScheduleSelect } from '#/form/pickers/Nork__Form_ScheduleSelect';
import { Nork__Form_TimeRangeInput } from '#/form/time/Nork__Form_TimeRangeInput';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import type { ScheduleKind } from '#/session/CurrentUserHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = {
  /** What `useForm` gives, of a form with at least these fields. */
  form: {
    /**
     * An undefined `schedule` means all schedules, which is how the select labels it.
     */
    input: { fromTime: Date; toTime: Date; schedule?: Schedule };
    /**
     * Reaches the range input, the schedule select and the button. Rows passed as `children`
     * aren't covered and must be disabled by the caller.
     */
    submitting: boolean;
    submit: () => void;
    updateFromTime: (date: Date) => void;
    updateToTime: (date: Date) => void;
    /**
     * Must accept undefined, because the select offers an entry for no particular schedule.
     */
    updateSchedule: (schedule: Schedule | undefined) => void;
  };
  /**
   * Handed to the schedule select as its `type_`; 'manager' when left out.
   */
  scheduleKind?: ScheduleKind;
  /** More rows, below the schedule. */
  children?: ReactNode;
  /** Between the rows and the button. */
  note?: ReactNode;
  buttonText: string;
  /**
   * Applied after the `pill` style, so it can override the margins and the radius, but not the
   * height or colour of the button inside.
   */
  buttonStyle?: StyleProp<ViewStyle>;
};

/** What every export asks: a range of days and a schedule. */
export function ExportForm({
  form,
  scheduleKind = 'manager',
  children,
  note,
  buttonText,
  buttonStyle,
}: Props) {
  // White serves the loading sign as it does the label, since both lie on indigo.
  const { systemBackground, indigo, white } = Theme.useColors();
  const { input, submitting } = form;
  return (
    <PageScrollView>
      <Nork__UI_TableView.Section
        showHeaderSeparator={false}
        containerStyle={{ backgroundColor: systemBackground }}
      >
        <Nork__Form_TimeRangeInput
          mode="date"
          submitting={submitting}
          fromLabel={t('from')}
          toLabel={t('to')}
          fromTime={input.fromTime}
          toTime={input.toTime}
          updateFromTime={form.updateFromTime}
          updateToTime={form.updateToTime}
        />
        <Nork__Form_ScheduleSelect
          type_={scheduleKind}
          allowNone
          noneLabel={t('all_schedules')}
          value={input.schedule}
          onSelect={form.updateSchedule}
          disabled={submitting}
        />
        {children}
      </Nork__UI_TableView.Section>
      {note}
      <Nork__UI_Button.RectButton
        containerStyle={[styles.pill, buttonStyle]}
        style={[styles.button, { backgroundColor: indigo }]}
        loading={submitting}
        loadingColor={white}
        onPress={form.submit}
      >
        <View style={styles.label}>
          <Nork__UI_Icon.Export width={20} height={20} fill="white" stroke="none" />
          <Nork__UI_Text.Headline color="white">{buttonText}</Nork__UI_Text.Headline>
        </View>
      </Nork__UI_Button.RectButton>
    </PageScrollView>
  );
}

/**
 * A radius of 30 is more than half of the button's height of 56, so its ends are fully round.
 */
const styles = StyleSheet.create({
  pill: { borderRadius: 30, marginHorizontal: GridMetrics.marginSize, marginVertical: Spacing.s8 },
  button: { height: 56, paddingHorizontal: Spacing.s5 },
  label: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2 },
});
