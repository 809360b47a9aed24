/*
 * Turns the set-up steps into rows that can be pressed. Each step is matched by name with an entry
 * of kinds, which holds its texts, its analytics event and its screen, while the current step
 * decides which rows are enabled. A press logs the event and opens the screen with the step's id
 * as a parameter.
 */
import { Fragment } from 'react';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { isSetUpStep } from '#/features/getting_started/currentStep';
import { Step, StepSeparator } from '#/features/getting_started/guide/Step';
import type { WorkspaceGetStartedStep } from '#/graphql/fragments/profiles.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';

/**
 * `text` ends a translation key, and the description uses the same key with `_desc` added. A new
 * set-up step needs an entry here to get a row.
 */
const kinds = [
  {
    name: 'WORKSPACE_DETAILS',
    text: 'workspace_details',
    event: AnalyticEvents.viewGetStartedStep_CustomizeWorkspaceScreen,
    screen: 'ADD_POSITIONS_SCREEN',
  },
  {
    name: 'ADD_YOUR_TEAM',
    text: 'add_your_team',
    event: AnalyticEvents.viewGetStartedStep_AddMemberScreen,
    screen: 'ADD_YOUR_FIRST_MEMBERS_SCREEN',
  },
  {
    name: 'BUILD_YOUR_FIRST_SCHEDULE',
    text: 'build_your_first_schedule',
    event: AnalyticEvents.viewGetStartedStep_BuildScheduleScreen,
    screen: 'BUILD_YOUR_FIRST_SCHEDULE_SCREEN',
  },
] as const;

type Props = {
  steps: readonly WorkspaceGetStartedStep[];
  currentStep?: WorkspaceGetStartedStep;
  showDesc?: boolean;
};

/** The numbered rows of a workspace's set-up. A finished step can be opened again. */
export function GetStartedSteps({ steps, currentStep, showDesc = false }: Props) {
  // Once the guide or the web-app step is current, even the finished rows are gone.
  if (!currentStep || !isSetUpStep(currentStep)) return null;
  return steps.map(({ id, name, order, state }) => {
    const kind = kinds.find((one) => one.name === name);
    // A step whose name has no entry is left out, and the others keep their own order numbers.
    if (!kind) return null;
    const isFinished = state === 'FINISHED';
    const isCurrent = id === currentStep.id;
    // With step 1 finished and step 2 current, rows 1 and 2 can be pressed and row 3 is disabled.
    return (
      <Fragment key={id}>
        <StepSeparator height={showDesc ? 40 : undefined} />
        <Step
          name={t(`home_screen.get_started_steps.steps.${kind.text}`)}
          desc={showDesc ? t(`home_screen.get_started_steps.steps.${kind.text}_desc`) : undefined}
          order={order}
          isFinished={isFinished}
          isCurrent={isCurrent}
          disabled={!isFinished && !isCurrent}
          onPress={() => {
            Analytics.logEvent(kind.event);
            navigate('GET_STARTED_STEPS_STACK', { screen: kind.screen, params: { getStartedStepId: id } });
          }}
        />
      </Fragment>
    );
  });
}
