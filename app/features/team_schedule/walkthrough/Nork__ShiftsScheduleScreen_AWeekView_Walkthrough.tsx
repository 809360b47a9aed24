/*
 * Runs the scheduler's first tour on a sample grid, from a blank cell over a member and the dates
 * to the row that adds people. `steps` fixes the order and the store holds the position, so each
 * move is a dispatch of the next step. Setting the fifth step hands the tour on, as no spot here
 * belongs to it.
 */
import { type ReactNode, useEffect } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { SampleGrid, type SampleGridProps } from '#/features/team_schedule/walkthrough/SampleGrid';
import { SchedulerWalkthroughSelectors } from '#/features/team_schedule/walkthrough/SchedulerWalkthroughSelectors';
import { useTour } from '#/features/team_schedule/walkthrough/useTour';
import { t } from '#/i18n/I18n';
import { Nork__UI_InfoModal } from '#/ui/overlays/Nork__UI_InfoModal';

/** The last step is shown by the schedule picker in the header. */
const steps = ['blankCell', 'employeeCell', 'dateCell', 'addEmployeeCell', 'switchSchedule'] as const;
type Step = (typeof steps)[number];
type Texts = 'blank_cell' | 'employee_cell' | 'date_cell' | 'add_employee_cell';

const setStep = (step: string) =>
  AppAction.Walkthrough.SchedulerWalkthroughAction(
    AppAction.SchedulerWalkthrough.SetSchedulerWalkthroughStep(step),
  );

function WalkthroughContent({ users, week }: SampleGridProps) {
  const dispatch = AppStore.useDispatch();
  const step = SchedulerWalkthroughSelectors.useSchedulerWalkthroughCurrentStep();
  // A missing `next` dispatches nothing, so this component never ends the tour itself.
  const { welcome, shownStep, goTo } = useTour(step, (next) => next && dispatch(setStep(next)));

  // Without members the 'employeeCell' spot isn't rendered, and the tour would stop with no
  // tooltip to press. The skip waits for an effect because a dispatch mustn't happen during
  // rendering.
  const hasNobodyToShow = step === 'employeeCell' && users.length === 0;
  useEffect(() => {
    if (hasNobodyToShow) dispatch(setStep('dateCell'));
  }, [hasNobodyToShow, dispatch]);

  // The index gives both the number and the successor: 'dateCell' at index 2 reads 3 of 5 and
  // leads to 'addEmployeeCell'.
  const spot = (one: Step, texts: Texts, place: { row?: number; day?: number }) => (
    <SampleGrid.Spot
      {...place}
      isVisible={shownStep === one}
      title={t(`walkthrough.scheduler.${texts}.title`)}
      content={t(`walkthrough.scheduler.${texts}.description`)}
      currentStep={steps.indexOf(one) + 1}
      totalStep={steps.length}
      onNext={() => goTo(steps[steps.indexOf(one) + 1])}
    />
  );

  // With three members, row 0 holds the open shifts, rows 1 to 3 the members and row 4 the icon
  // for adding people, hence `users.length + 1`. The dates lie outside these rows, so their spot
  // goes in through `overHeader`.
  return (
    <SampleGrid users={users} week={week} overHeader={spot('dateCell', 'date_cell', { day: 1 })}>
      {spot('blankCell', 'blank_cell', { row: 0, day: 0 })}
      {users.length > 0 && spot('employeeCell', 'employee_cell', { row: 1 })}
      {spot('addEmployeeCell', 'add_employee_cell', { row: users.length + 1 })}
      <Nork__UI_InfoModal
        {...welcome}
        title={t('walkthrough.scheduler.welcome.title')}
        body={t('walkthrough.scheduler.welcome.description')}
        buttonText={t('walkthrough.scheduler.welcome.button')}
      />
    </SampleGrid>
  );
}

/** The first tour of the scheduler. Its children show in its place when the schedule can't be loaded. */
function Walkthrough({ children }: { children?: ReactNode }) {
  // 0 lets a schedule without members through, since the content skips the member's step by
  // itself.
  return <SampleGrid.Loader Content={WalkthroughContent} needs={0} fallback={children} />;
}

export const Nork__ShiftsScheduleScreen_AWeekView_Walkthrough = Object.assign(Walkthrough, {
  WalkthroughContent,
});
