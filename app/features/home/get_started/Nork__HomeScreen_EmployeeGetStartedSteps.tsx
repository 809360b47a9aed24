/*
 * Shows the getting-started guide on the home screen. The root component loads the steps and picks
 * the current one, and the components below receive that same step as a prop, so the instructions
 * and the highlighted row agree. Pressing a row opens the screen where its step is done. Nothing
 * here edits the steps locally: two of them are finished by a mutation, and progress made
 * elsewhere comes in through a refetch when the home screen regains focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Fragment, memo, useCallback } from 'react';
import { currentStepOf } from '#/features/getting_started/currentStep';
import { FinishEmployeeGetStartedStepNorkMutation } from '#/features/getting_started/GetStartedStepOperations';
import { TryWebAppBanner } from '#/features/getting_started/guide/Banners';
import { GuideCard } from '#/features/getting_started/guide/GuideCard';
import { Step, StepSeparator } from '#/features/getting_started/guide/Step';
import { openFirstClockIn } from '#/features/home/get_started/clockInStep';
import { useEmployeeSteps } from '#/features/home/get_started/useEmployeeSteps';
import type { EmployeeGetStartedStep } from '#/graphql/fragments/profiles.generated';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Spacing } from '#/ui/theme/Spacing';

type Props = { myShifts: readonly Shift[] };
type OfStep = { currentStep: EmployeeGetStartedStep };

const texts = 'home_screen.employee_get_started_steps';
/**
 * Each name is part of the translation keys, so a page added here needs both a heading and a
 * content text.
 */
const pages = ['update_profile', 'update_availability', 'clock_in'] as const;

const Instructions = memo(function Instructions({ currentStep }: OfStep) {
  const instructions = pages.map((page) => ({
    heading: t(`${texts}.instruction.${page}.heading`),
    content: t(`${texts}.instruction.${page}.content`),
  }));
  return <GuideCard.Instructions instructions={instructions} order={currentStep.order} />;
});

const ViewProductGuide = memo(function ViewProductGuide({ stepId }: { stepId: string }) {
  const [finishStep] = FinishEmployeeGetStartedStepNorkMutation.use();
  // Showing the guide and putting it off both finish the step, since nothing else here would move
  // the employee past it.
  const finishThisStep = () => finishStep({ variables: { input: { getStartedStepId: stepId } } });
  return <GuideCard.ProductGuide onShow={finishThisStep} onLater={finishThisStep} />;
});

function GuideInstruction({ currentStep }: OfStep) {
  if (currentStep.name === 'VIEW_PRODUCT_GUIDE') return <ViewProductGuide stepId={currentStep.id} />;
  return <Instructions currentStep={currentStep} />;
}

type StepsProps = Props & OfStep & { steps: readonly EmployeeGetStartedStep[] };

function GetStartedSteps({ myShifts, steps, currentStep }: StepsProps) {
  const user = CurrentUserHooks.useCurrentUser();
  const { settings } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const [finishStep] = FinishEmployeeGetStartedStepNorkMutation.use();

  // The server finishes the photo and the clock-in by itself; for the availability a look is enough.
  const rowOf = ({ id, name }: EmployeeGetStartedStep) => {
    switch (name) {
      case 'UPDATE_PROFILE_PICTURE':
        return {
          text: 'update_profile',
          open: () => navigate('EDIT_USER_PROFILE_SCREEN', { employeeId: user.id, employeeName: user.name }),
        } as const;
      case 'UPDATE_AVAILABILITY':
        return {
          text: 'update_availability',
          open() {
            // Leaves first and sends the mutation without waiting for it, so a slow server doesn't
            // hold up the screen.
            navigate('MY_AVAILABILITY_SCREEN');
            finishStep({ variables: { input: { getStartedStepId: id } }, showErrors: false });
          },
        } as const;
      case 'CLOCK_IN':
        return {
          text: 'clock_in',
          open: () => openFirstClockIn(myShifts, settings.unscheduledShifts),
        } as const;
      // `TRY_WEB_APP` and `VIEW_PRODUCT_GUIDE` end here and get no row; the banner and the guide
      // card stand for them.
      default:
        return undefined;
    }
  };

  return steps.map((step) => {
    const row = rowOf(step);
    if (!row) return null;
    return (
      <Fragment key={step.id}>
        <StepSeparator height={Spacing.s10} />
        <Step
          name={t(`${texts}.steps.${row.text}`)}
          desc={t(`${texts}.steps.${row.text}_desc`)}
          order={step.order}
          isFinished={step.state === 'FINISHED'}
          isCurrent={step.id === currentStep.id}
          onPress={row.open}
        />
      </Fragment>
    );
  });
}

export const Nork__HomeScreen_EmployeeGetStartedSteps = memo(function EmployeeGetStartedSteps({
  myShifts,
}: Props) {
  const { item: steps, refetch } = useEmployeeSteps();
  const currentStep = currentStepOf(steps);
  // With the web app as the current step there is no card. The banner doesn't depend on this: it
  // shows while that step is `PENDING`, also above the card of another step.
  const shownStep = currentStep?.name === 'TRY_WEB_APP' ? undefined : currentStep;
  const shownStepId = shownStep?.id;
  // `useCallback` keeps this from running on each render; it runs on focus, and again when the
  // shown step or `refetch` changes. `void` drops the promise, as an effect may return nothing but
  // a cleanup function.
  useFocusEffect(
    useCallback(() => {
      if (shownStepId) void refetch();
    }, [shownStepId, refetch]),
  );
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!steps) return null;

  return (
    <>
      {steps.some(({ name, state }) => name === 'TRY_WEB_APP' && state === 'PENDING') && <TryWebAppBanner />}
      {shownStep && (
        <GuideCard.Block>
          <GuideInstruction currentStep={shownStep} />
          {shownStep.name !== 'VIEW_PRODUCT_GUIDE' && (
            <GetStartedSteps myShifts={myShifts} steps={steps} currentStep={shownStep} />
          )}
        </GuideCard.Block>
      )}
    </>
  );
});
