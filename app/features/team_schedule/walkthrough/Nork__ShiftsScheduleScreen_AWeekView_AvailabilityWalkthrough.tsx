/*
 * Runs the tour that explains the marks for leave, unavailability and preferred times on a sample
 * grid. The current step lives in the store: `useTour` gets it from a selector, and each move
 * dispatches either the next step or the end. The order of `marks` decides everything else, since
 * a mark's index gives its day, its step number and its successor.
 */
import type { ReactNode } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { AwayFace, PreferredPlus } from '#/features/team_schedule/grid/Nork__ShiftsScheduleScreen_ShiftCell';
import { SampleGrid, type SampleGridProps } from '#/features/team_schedule/walkthrough/SampleGrid';
import { SchedulerWalkthroughSelectors } from '#/features/team_schedule/walkthrough/SchedulerWalkthroughSelectors';
import { useTour } from '#/features/team_schedule/walkthrough/useTour';
import { t } from '#/i18n/I18n';
import { Nork__UI_InfoModal } from '#/ui/overlays/Nork__UI_InfoModal';

const { SetSchedulerAvailabilityWalkthroughStep, EndSchedulerAvailabilityWalkthrough } =
  AppAction.SchedulerWalkthrough;

/**
 * `step` is the value kept in the store and `texts` a part of the translation keys. They are
 * separate because they can differ, as 'unavailability' and 'unavailable' do.
 */
const marks = [
  { step: 'leave', texts: 'leave', face: <AwayFace isOff isUnavailable={false} isPreferred={false} /> },
  {
    step: 'unavailability',
    texts: 'unavailable',
    face: <AwayFace isOff={false} isUnavailable isPreferred={false} />,
  },
  { step: 'preferred', texts: 'preferred', face: <PreferredPlus /> },
] as const;

function WalkthroughContent({ users, week }: SampleGridProps) {
  const dispatch = AppStore.useDispatch();
  // The last mark has no successor, so its `goTo` gets undefined, and a missing `next` is what
  // ends the tour here.
  const { welcome, shownStep, goTo } = useTour(
    SchedulerWalkthroughSelectors.useSchedulerAvailabilityWalkthroughCurrentStep(),
    (next) =>
      dispatch(
        AppAction.Walkthrough.SchedulerWalkthroughAction(
          next ? SetSchedulerAvailabilityWalkthroughStep(next) : EndSchedulerAvailabilityWalkthrough(),
        ),
      ),
  );

  return (
    <SampleGrid users={users} week={week}>
      {marks.map(({ step, texts, face }, index) => {
        // On a diagonal from the second member on, as far as there are members.
        const member = Math.min(index + 1, users.length - 1);
        // Row 0 holds the open shifts, so the member at index n is in row n + 1. With five members
        // the marks land in rows 2, 3 and 4 on days 1, 2 and 3. With two members, `member` stops
        // at 1 and all the marks share row 2, still on separate days.
        return (
          <SampleGrid.Spot
            key={step}
            row={member + 1}
            day={index + 1}
            isVisible={shownStep === step}
            title={t(`walkthrough.scheduler_availability.${texts}.title`)}
            content={t(`walkthrough.scheduler_availability.${texts}.desc`, {
              employeeName: users[member]?.name ?? '',
            })}
            currentStep={index + 1}
            totalStep={marks.length}
            onNext={() => goTo(marks[index + 1]?.step)}
          >
            {face}
          </SampleGrid.Spot>
        );
      })}
      <Nork__UI_InfoModal
        {...welcome}
        title={t('walkthrough.scheduler_availability.welcome.title')}
        body={t('walkthrough.scheduler_availability.welcome.body')}
        buttonText={t('walkthrough.scheduler_availability.welcome.button')}
      />
    </SampleGrid>
  );
}

/** Explains the marks of leave and availability. It waits for a schedule with members, and shows its children until then. */
function AvailabilityWalkthrough({ children }: { children?: ReactNode }) {
  // One member is the least that works: with none, `member` would be -1 and the mark would land on
  // the row of open shifts.
  return <SampleGrid.Loader Content={WalkthroughContent} needs={1} fallback={children} />;
}

/**
 * The content is attached so that it can also be rendered with given users and a given week,
 * without the loader.
 */
export const Nork__ShiftsScheduleScreen_AWeekView_AvailabilityWalkthrough = Object.assign(
  AvailabilityWalkthrough,
  { WalkthroughContent },
);
