/*
 * Picks what the manager home shows for the workspace's step: the product guide card while that
 * step is current, otherwise the demo banner, joined by the web-app banner on the web-app step.
 * The checklist screen draws GuideInstruction too, which is why it also covers the set-up steps.
 */
import { memo } from 'react';
import { isSetUpStep } from '#/features/getting_started/currentStep';
import { BookADemo, TryWebAppBanner } from '#/features/getting_started/guide/Banners';
import { GuideCard } from '#/features/getting_started/guide/GuideCard';
import { useFinishProductGuide } from '#/features/getting_started/useFinishProductGuide';
import { useProductGuideStep } from '#/features/getting_started/useProductGuideStep';
import type { WorkspaceGetStartedStep } from '#/graphql/fragments/profiles.generated';
import { t } from '#/i18n/I18n';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

type OfStep = { currentStep?: WorkspaceGetStartedStep };

/**
 * Parts of translation keys; their order is the order of the instructions.
 */
const pages = ['workspace_details', 'add_your_team', 'build_your_first_schedule'] as const;

const Instructions = memo(function Instructions({ currentStep }: OfStep) {
  const instructions = pages.map((page) => ({
    heading: t(`home_screen.get_started_steps.instruction.${page}.heading`),
    content: t(`home_screen.get_started_steps.instruction.${page}.content`),
  }));
  return <GuideCard.Instructions instructions={instructions} order={currentStep?.order} />;
});

/**
 * A component of its own, so that its hooks run only when there is a step to finish.
 */
function ViewProductGuide({ stepId }: { stepId: string }) {
  const { id: workspaceId } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const finish = useFinishProductGuide();
  return (
    <GuideCard.ProductGuide viewProductGuideStepId={stepId} onLater={() => finish(stepId, workspaceId)} />
  );
}

/** What the guide says about the workspace's current step. */
export function GuideInstruction({ currentStep }: OfStep) {
  if (currentStep?.name === 'VIEW_PRODUCT_GUIDE') return <ViewProductGuide stepId={currentStep.id} />;
  // The set-up steps share the same three instructions and differ only in the order passed along.
  // No step, or TRY_WEB_APP, draws nothing.
  return currentStep && isSetUpStep(currentStep) ? <Instructions currentStep={currentStep} /> : null;
}

function ViewProductGuideWrapper() {
  const { step } = useProductGuideStep();
  // The step's name and the step itself come from two hooks, so the name can be known while the
  // step is not.
  if (!step) return null;
  return (
    <GuideCard.Block>
      <GuideInstruction currentStep={step} />
    </GuideCard.Block>
  );
}

/** The manager home's block. */
export const Nork__HomeScreen_GetStartedSteps = memo(function GetStartedSteps() {
  const stepName = CurrentWorkspaceHooks.useWorkspaceStepName();
  if (stepName === 'VIEW_PRODUCT_GUIDE') return <ViewProductGuideWrapper />;
  return (
    <>
      <BookADemo />
      {stepName === 'TRY_WEB_APP' && <TryWebAppBanner />}
    </>
  );
});
