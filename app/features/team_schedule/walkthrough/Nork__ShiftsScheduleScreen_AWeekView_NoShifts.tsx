/*
 * Fills the place of a week without shifts: a manager gets a picture, a text and two choices,
 * others the employees' empty screen. Adding by hand records the week in the shared scheduler
 * context, while copying refetches first and navigates afterwards. A tour of two steps explains
 * the choices in turn. Its step is kept in the store, and both choices stay rendered while the
 * step decides whose tooltip is visible.
 */
import { type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import type { Week } from '#/core/time/WeekMonth';
import { Nork__EmployeeShiftsScreen_Empty } from '#/features/shifts/Nork__EmployeeShiftsScreen_Empty';
import { SchedulerWeekContext } from '#/features/team_schedule/SchedulerWeekContext';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { SchedulerWalkthroughSelectors } from '#/features/team_schedule/walkthrough/SchedulerWalkthroughSelectors';
import { useHasWaited } from '#/features/team_schedule/walkthrough/useHasWaited';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_TopMenu } from '#/ui/overlays/Nork__UI_TopMenu';
import { Nork__UI_WalkthroughTooltipContent } from '#/ui/overlays/Nork__UI_WalkthroughTooltipContent';
import { WalkthroughTooltip } from '#/ui/overlays/WalkthroughTooltip';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { SchedulerWalkthroughAction } = AppAction.Walkthrough;
const { SetBlankSchedulerWalkthroughStep, EndBlankSchedulerWalkthrough } = AppAction.SchedulerWalkthrough;

type ChoiceProps = {
  /**
   * Part of the translation keys for the row as well as its tooltip, so another choice needs texts
   * under both `shifts_schedule_screen.empty` and `walkthrough.blank_scheduler`.
   */
  name: 'add_new_shift' | 'copy_shifts';
  icon: ReactNode;
  onPress: () => void;
  isExplained: boolean;
  /**
   * Counts from 1, against the total of 2 that is fixed in `Choice`. A third step would need that
   * total raised too.
   */
  currentStep: number;
  onNext: () => void;
  /**
   * Left out on the last step, where `onNext` already ends the tour.
   */
  onSkip?: () => void;
};

/**
 * `tour` gathers what is left, `currentStep`, `onNext` and `onSkip`, and passes it to the tooltip
 * unchanged.
 */
function Choice({ name, icon, onPress, isExplained, ...tour }: ChoiceProps) {
  const tile = Nork__UI_TopMenu.MenuItem.Styles.icon(Theme.useColors());
  return (
    <WalkthroughTooltip
      isVisible={isExplained}
      placement="top"
      content={
        <Nork__UI_WalkthroughTooltipContent
          {...tour}
          totalStep={2}
          title={t(`walkthrough.blank_scheduler.${name}.title`)}
          content={t(`walkthrough.blank_scheduler.${name}.description`)}
        />
      }
    >
      <Nork__UI_TableView.Row
        size="M"
        imageView={<View style={[tile, styles.tile]}>{icon}</View>}
        title={t(`shifts_schedule_screen.empty.${name}`)}
        content={{ subTitle: t(`shifts_schedule_screen.empty.${name}_description`) }}
        wraps
        onPress={onPress}
      />
    </WalkthroughTooltip>
  );
}

type ManagerProps = {
  week: Week;
  isFocused: boolean;
  /** Reads the week again. */
  refetch: () => Promise<unknown>;
};

/** Goes on to copying only if the week is still empty after another look: a colleague may have filled it meanwhile. */
function useCopyIfEmpty(week: Week, refetch: () => Promise<unknown>) {
  const whileInFront = useWhileInFront();
  // Moves the decision out of the promise's callback and into an effect, which runs only if this
  // component is still mounted.
  const [isRead, setRead] = useState(false);
  // With shifts the grid shows in place of this component, and its effect no longer runs.
  useEffect(() => {
    if (!isRead) return;
    // Lowered before navigating, so that the run which this change sets off stops at the check
    // above, and a later press can raise the flag again.
    setRead(false);
    whileInFront(() =>
      navigate('COPY_SHIFTS_SCREEN', { toWeek: GraphQLScalars.ISO8601DateTime.serialize(week) }),
    );
  }, [isRead, week, whileInFront]);
  // The flag is raised only when the refetch resolves. If it rejects, the copy screen doesn't open
  // and the rejection goes on to the caller.
  return () => refetch().then(() => setRead(true));
}

function ManagerEmptyShifts({ week, isFocused, refetch }: ManagerProps) {
  const copy = useCopyIfEmpty(week, refetch);
  const { systemBackground, separator } = Theme.useColors();
  const { setWeekAsManuallyAddShift } = useContext(SchedulerWeekContext.context);
  const filter = AppStore.useSelector(SchedulingHooks.shiftFilterSelector);
  // Any one of these three filter fields is enough to choose the texts about filtering. With no
  // filter, or with none of the three set, the plain ones show. Both groups of texts need a
  // `headline` and a `body`, and the two choices are offered either way.
  const texts = filter?.group || filter?.shiftStates || filter?.timeRange ? 'filter_empty' : 'empty';

  const dispatch = AppStore.useDispatch();
  const step = SchedulerWalkthroughSelectors.useBlankSchedulerWalkthroughCurrentStep();
  // What is passed is the step itself while the week is focused, and false when it isn't. The
  // value therefore changes between the two steps as well, and not just when the focus does.
  const isExplaining = useHasWaited(isFocused && step, 750);
  // Serves both ways out of the tour: skipping it on the first step and finishing it on the
  // second.
  const endTour = () => dispatch(SchedulerWalkthroughAction(EndBlankSchedulerWalkthrough()));

  return (
    <View style={styles.container}>
      <View style={[styles.picture, { borderColor: separator }]}>
        <Illustrations.ScheduleIllustration width={182} height={112} />
      </View>
      <Nork__UI_Text.Title2 accessibilityRole="header" style={[NorkStyles.textCenter, styles.headline]}>
        {t(`shifts_schedule_screen.${texts}.headline`)}
      </Nork__UI_Text.Title2>
      <Nork__UI_Text.Footnote color="secondaryLabel" style={[NorkStyles.textCenter, styles.body]}>
        {t(`shifts_schedule_screen.${texts}.body`)}
      </Nork__UI_Text.Footnote>
      <Nork__UI_TableView.Section
        style={styles.choices}
        containerStyle={{ backgroundColor: systemBackground }}
        showHeaderSeparator={false}
        showFooterSeparator={false}
        showItemSeparator={false}
      >
        <Choice
          name="add_new_shift"
          icon={<Nork__UI_Icon.CalendarAddIcon width={21} height={17.5} fill="indigo" stroke="none" />}
          onPress={() => setWeekAsManuallyAddShift(week)}
          isExplained={isExplaining && step === 'manuallyAddShift'}
          currentStep={1}
          onNext={() => dispatch(SchedulerWalkthroughAction(SetBlankSchedulerWalkthroughStep('copyShifts')))}
          onSkip={endTour}
        />
        <Choice
          name="copy_shifts"
          icon={<Nork__UI_Icon.CopyIcon width={21} height={21} fill="indigo" stroke="none" />}
          onPress={copy}
          isExplained={isExplaining && step === 'copyShifts'}
          currentStep={2}
          onNext={endTour}
        />
      </Nork__UI_TableView.Section>
    </View>
  );
}

/** The empty state of a week. A manager is offered the two ways to fill it, with their tour. */
function NoShifts({ canManageShifts, ...props }: ManagerProps & { canManageShifts: boolean }) {
  // The store, context and tour hooks sit in the manager's component, so they don't run at all for
  // somebody who can't manage shifts.
  return canManageShifts ? <ManagerEmptyShifts {...props} /> : <Nork__EmployeeShiftsScreen_Empty />;
}

/**
 * `overflow: 'hidden'` on `picture` clips the illustration to the rounded border.
 */
const styles = StyleSheet.create({
  container: { flexGrow: 1, ...NorkStyles.center, paddingHorizontal: GridMetrics.paddingSize },
  picture: { borderRadius: 6, borderWidth: StyleSheet.hairlineWidth, overflow: 'hidden' },
  headline: { marginTop: Spacing.s6 },
  body: { marginTop: Spacing.s2 },
  choices: { width: '90%', marginTop: Spacing.s5 },
  tile: { marginRight: Spacing.s3 },
});

/**
 * Both variants are attached so that either can be rendered directly, without `canManageShifts`.
 * The employees' one is the shared screen itself.
 */
export const Nork__ShiftsScheduleScreen_AWeekView_NoShifts = Object.assign(NoShifts, {
  ManagerEmptyShifts,
  EmployeeEmptyShifts: Nork__EmployeeShiftsScreen_Empty,
});
