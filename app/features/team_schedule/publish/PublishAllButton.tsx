/*
 * Shows a floating button with the number of drafts in a week, and connects it to the publish
 * dialog. The mutation is held here and passed down, so the button can show a loading state after
 * the dialog has slid away. A one-step tooltip explains the button until it has been acknowledged,
 * which is recorded in the store.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { PublishShiftsModal } from '#/features/team_schedule/publish/PublishShiftsModal';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { useHasWaited } from '#/features/team_schedule/walkthrough/useHasWaited';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_WalkthroughTooltipContent } from '#/ui/overlays/Nork__UI_WalkthroughTooltipContent';
import { WalkthroughTooltip } from '#/ui/overlays/WalkthroughTooltip';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

const viewedPublishShiftsButtonSelector = (state: AppStoreState) =>
  state.walkthrough.viewedPublishShiftsButton;

type Props = {
  /**
   * The number of these is the number on the button. The dialog receives the same list to choose
   * from.
   */
  draftShifts: readonly Shift[];
  week: Week;
};

/** Floats over a week that has drafts, and opens the publish dialog. */
function Pill({ draftShifts, week }: Props) {
  const dispatch = AppStore.useDispatch();
  // `publishing` is true while the request runs. The dialog starts the request but hides itself
  // first, so progress is shown on the button.
  const [publishShifts, publishing] = SchedulingHooks.usePublishShifts();
  const [visible, showModal, hideModal] = Nork__Form_Modal.useVisible();
  const wasExplained = AppStore.useSelector(viewedPublishShiftsButtonSelector);
  // The pager also renders the weeks beside the one in view, whose tooltips would point at nothing.
  const isFocused = WeekMonth.Week.isSameWeek(week, useContext(SchedulerWeekContext.context).focusedWeek);
  // Due once the week has been in focus for 1000 ms without the tooltip having been acknowledged.
  const isTooltipDue = useHasWaited(isFocused && !wasExplained, 1000);

  function open() {
    showModal();
    Analytics.logEventWithParams(AnalyticEvents.openPublishShiftsScreen, { source: 'fromFloatButton' });
  }

  // Only the button depends on there being drafts. The dialog stays mounted even at zero, because
  // publishing the last draft empties the list while the dialog may still have a follow-up
  // question or notice to show. Inside the condition it would be unmounted, and its selection,
  // chosen type and notice would go with it. The tooltip is also held back while the dialog is
  // open.
  return (
    <>
      {draftShifts.length > 0 && (
        <WalkthroughTooltip
          isVisible={isTooltipDue && !visible}
          placement="top"
          style={styles.place}
          content={
            <Nork__UI_WalkthroughTooltipContent
              title={t('schedule_tour.share_shifts.title')}
              content={t('schedule_tour.share_shifts.description')}
              currentStep={1}
              totalStep={1}
              onNext={() => dispatch(AppAction.Walkthrough.MarkPublishShiftsButtonViewed())}
            />
          }
        >
          <Nork__UI_Button.FloatApproveAll
            text={t('shifts_schedule_screen.publish_shift_desc', { count: draftShifts.length })}
            stickyBottom={false}
            loading={publishing}
            onPress={open}
            style={styles.pill}
          />
        </WalkthroughTooltip>
      )}
      <PublishShiftsModal
        draftShifts={draftShifts}
        visible={visible}
        hideModal={hideModal}
        publishShifts={publishShifts}
      />
    </>
  );
}

/**
 * The button floats above the bottom of its parent and is centred. Its width is capped at the
 * screen width less both margins, so a long translation cannot run off the screen.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: Spacing.s4, alignSelf: 'center' },
  pill: { maxWidth: GridMetrics.currentScreenWidth - 2 * GridMetrics.marginSize },
});

export const PublishAllButton = Object.assign(Pill, { viewedPublishShiftsButtonSelector });
