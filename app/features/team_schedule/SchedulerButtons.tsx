/*
 * Provides the header controls that the managers' and the members' schedule screens share. Picking
 * a schedule happens in two steps through the store: the pick is stored at once and shown on the
 * button, and the selection follows after a delay. The filter button only reflects the stored
 * filter and opens the screen that edits it.
 */
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { SchedulerWalkthroughSelectors } from '#/features/team_schedule/walkthrough/SchedulerWalkthroughSelectors';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { Nork__Form_ScheduleSelect } from '#/form/pickers/Nork__Form_ScheduleSelect';
import type { Schedule } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_WalkthroughTooltipContent } from '#/ui/overlays/Nork__UI_WalkthroughTooltipContent';
import { WalkthroughTooltip } from '#/ui/overlays/WalkthroughTooltip';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

/** Which of the person's schedules a screen offers: those they manage, or those they belong to. */
export type SchedulerKind = 'manager' | 'member';

/** Lets the picker close before another schedule's weeks are built. */
const switchDelay = 2000;

/**
 * `type_` is only passed on to the picker. The picked and the selected schedule come from the
 * store, so both kinds of screen show the same choice.
 */
export function ScheduleSelectButton({ type_ }: { type_: SchedulerKind }) {
  // The store itself is needed beside the selectors, because the timer below must read the state
  // of its own moment, not that of the render which started it.
  const store = AppStore.useStore();
  const { dispatch } = store;
  const selected = AppStore.useSelector(SchedulingHooks.selectedScheduleSelector);
  const picked = AppStore.useSelector((state) => state.scheduling.pickedSchedule);
  // A fresh pick wins over the selection, so the button shows the new name while the weeks still
  // belong to the old schedule.
  const shown = picked ?? selected;
  const isInTour = SchedulerWalkthroughSelectors.useSchedulerWalkthroughCurrentStep() === 'switchSchedule';

  // Picking A and then B one second later starts two timers. A's fires at 2 seconds, finds B in
  // the store and stops; B's fires at 3 seconds and selects B. The timer isn't tied to the
  // component, so a pick is still carried out after the button unmounts.
  function select(schedule: Schedule | undefined) {
    if (!schedule) return;
    dispatch(AppAction.Scheduling.SetPickedSchedule(schedule));
    setTimeout(() => {
      // Another one was picked since, or somebody else has signed in.
      if (store.getState().scheduling.pickedSchedule !== schedule) return;
      dispatch(AppAction.Scheduling.SetSelectedSchedule(schedule));
    }, switchDelay);
  }
  const endTour = () =>
    dispatch(
      AppAction.Walkthrough.SchedulerWalkthroughAction(
        AppAction.SchedulerWalkthrough.EndSchedulerWalkthrough(),
      ),
    );

  // The picker calls this to draw its trigger. Without any schedule it reads as "all", and the
  // spinner replaces the chevron for as long as a pick is in the store.
  const display = (open: () => void) => (
    <Nork__UI_Button.RectButton onPress={open} style={styles.button}>
      <Nork__UI_Text.Title3 numberOfLines={1} style={styles.shrinking}>
        {shown ? SharedUtils.StringEx.truncate(shown.name, 12) : t('all')}
      </Nork__UI_Text.Title3>
      <View>
        {picked ? (
          <Nork__UI_LoadingSpinner />
        ) : (
          <Nork__UI_Icon.ChevronDown width={12} height={8} fill="label" stroke="none" />
        )}
      </View>
    </Nork__UI_Button.RectButton>
  );
  // This tooltip is step 5 of 5, so its next button ends the tour instead of moving on.
  return (
    <WalkthroughTooltip
      isVisible={isInTour}
      style={styles.shrinking}
      content={
        <Nork__UI_WalkthroughTooltipContent
          title={t('walkthrough.scheduler.switch_schedule.title')}
          content={t('walkthrough.scheduler.switch_schedule.description')}
          currentStep={5}
          totalStep={5}
          onNext={endTour}
        />
      }
    >
      <Nork__Form_ScheduleSelect value={shown} type_={type_} onSelect={select} display={display} />
    </WalkthroughTooltip>
  );
}

export function FilterButton() {
  // Selecting a boolean instead of the filter means that the button renders again only when
  // filtering starts or stops, not on each change of the filter.
  const isFiltering = AppStore.useSelector(
    (state) => SchedulingHooks.shiftFilterSelector(state) !== undefined,
  );
  return (
    <Nork__UI_Filters.FilterButton
      isFiltering={isFiltering}
      onPress={() => navigate('SCHEDULING_SHIFTS_FILTER_SCREEN')}
    />
  );
}

/**
 * Both the tooltip's wrapper and the name may shrink; otherwise a long name would not give way
 * inside a narrow title.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', gap: Spacing.s1, height: Nork__UI_Button.buttonSize },
  shrinking: { flexShrink: 1 },
});
