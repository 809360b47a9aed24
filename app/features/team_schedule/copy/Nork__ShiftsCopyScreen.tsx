/*
 * Lets a manager choose a source week and shift states, and copies the matching shifts into the
 * week given by the route. The choices live in local state until "Copy" is pressed and the dialog
 * confirmed; only then does the mutation run. Both weeks are kept as dates on the phone's clock
 * and turned into the workspace's time just before sending. Success leaves the page, while a
 * failure keeps it open with its choices for another try.
 */
import { subWeeks } from 'date-fns';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { DateFormat } from '#/core/time/DateFormat';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { ZonedTime } from '#/core/time/ZonedTime';
import { ShiftStatesSection } from '#/features/shifts/ShiftStatesSection';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { FilterPage } from '#/form/filters/FilterPage';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import type { ShiftState } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Renamed because the imported type already takes the name `Week`.
 */
const { Week: Weeks } = WeekMonth;

/**
 * The later states of a shift are not offered here. Choosing CONFIRMED brings them along when the
 * request is built.
 */
const StatusesSection = ShiftStatesSection.make(['DRAFT', 'OPENING', 'ASSIGNED', 'REJECTED', 'CONFIRMED']);

/** What a confirmed shift becomes as it is worked. */
const laterStates: readonly ShiftState[] = ['READY', 'ON_SHIFT', 'ON_BREAK', 'FINISHED', 'PROCESSED'];

/** "[Mar 03 - 09]", "[Apr 28 - May 04]". In a sentence it breaks between the dates, and not within one. */
function weekToText(week: Week): string {
  // For a week from Apr 28 the range is "Apr 28 - May 04". Splitting gives two dates, each gets a
  // no-break space inside, and the ordinary spaces around the dash stay as the places where a line
  // may break.
  const range = DateFormat.formatDayRange(week, Weeks.endOfWeek(week), 'MMM dd');
  return `[${range.split(' - ').map(DateFormat.unbroken).join(' - ')}]`;
}

/** Copies the shifts of one week of the selected schedule into the week of the route. */
function CopyScreen() {
  const toWeek = new Date(useRouteParams<'COPY_SHIFTS_SCREEN'>().toWeek);
  // The function runs on the first render only, so later renders keep the user's choice. With Jun
  // 14 as the target, the source starts as the week of Jun 07.
  const [fromWeek, setFromWeek] = useState(() => Weeks.make(subWeeks(toWeek, 1)));
  // Undefined puts no limit on the states and is sent as it is. An empty array means that none is
  // chosen, which disables the button.
  const [states, setStates] = useState<readonly ShiftState[]>();
  const scheduleId = SchedulingHooks.useSelectedScheduleId();
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const confirm = DeviceHooks.useConfirmation();
  const [copyShifts, copying] = SchedulingHooks.useCopyShifts();
  const whileInFront = useWhileInFront();
  const weeks = { fromWeek: weekToText(fromWeek), toWeek: weekToText(toWeek) };

  // The phone's own midnight can lie in the workspace's week before.
  const toWire = (week: Week) =>
    GraphQLScalars.ISO8601DateTime.serialize(ZonedTime.zonedTimeToUtc(week, timezone));

  // CONFIRMED is widened at this point: ['DRAFT', 'CONFIRMED'] goes out as seven states, ['DRAFT']
  // as one. Without this, a past week would lose the confirmed shifts that have since been worked.
  const copy = () =>
    copyShifts({
      variables: {
        input: {
          scheduleId,
          states: states && [...states, ...(states.includes('CONFIRMED') ? laterStates : [])],
          fromWeek: toWire(fromWeek),
          toWeek: toWire(toWeek),
        },
      },
      onCompleted() {
        // It may have been left while the answer was on its way.
        whileInFront(navigate.back);
        // The count of 2 only selects the plural word; it is not the number of shifts copied.
        FlashMessage.showSuccessMessage('copied', 2, t('shift', { count: 2 }));
        Analytics.logEvent(AnalyticEvents.copyShiftsSuccess);
      },
      // There is no navigation here, so the page and its choices remain and "Copy" can be pressed
      // again.
      onError: () => Analytics.logEvent(AnalyticEvents.copyShiftsFailed),
    });

  // The press, the cancelling and the outcome are logged as separate events. The request itself
  // waits for `onConfirm`.
  function askToCopy() {
    Analytics.logEvent(AnalyticEvents.pressCopyShiftsButton);
    confirm({
      title: t('shifts_schedule_screen.copy_confirmation', weeks),
      message: t('shifts_schedule_screen.copy_warning'),
      confirmText: t('copy'),
      onConfirm: copy,
      onCancel: () => Analytics.logEvent(AnalyticEvents.cancelCopyShifts),
    });
  }

  // When the week picker reports no first day, the source falls back to the current week, so
  // `fromWeek` is never empty.
  return (
    <FilterPage
      button={
        <GridLayout.Row style={styles.bar}>
          <Nork__UI_Button.PrimaryButton
            text={t('copy')}
            // The server would take no states for all.
            disabled={states?.length === 0}
            loading={copying}
            onPress={askToCopy}
          />
        </GridLayout.Row>
      }
    >
      <GridLayout.Row>
        <Nork__UI_Text.Headline style={NorkStyles.flex}>
          {t('shifts_schedule_screen.copy_select_week', weeks)}
        </Nork__UI_Text.Headline>
      </GridLayout.Row>
      <Nork__UI_Filters.DateRangeSection
        title={t('shifts_schedule_screen.copy_from_week')}
        mode="week"
        value={[fromWeek, Weeks.endOfWeek(fromWeek)]}
        onSelect={([first]) => setFromWeek(Weeks.make(first ?? new Date()))}
      />
      <StatusesSection title={t('status')} value={states} onSelect={setStates} />
    </FilterPage>
  );
}

const styles = StyleSheet.create({ bar: { marginTop: Spacing.s3 } });

/**
 * The helpers hang on the component, so one import gives access to all three; the test calls
 * `weekToText` this way.
 */
export const Nork__ShiftsCopyScreen = Object.assign(CopyScreen, { weekToText, StatusesSection });
