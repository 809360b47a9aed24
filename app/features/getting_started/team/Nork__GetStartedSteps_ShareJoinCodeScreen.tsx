/*
 * Shows the join code as part of the onboarding step and puts a done button in the header, which
 * finishes the step with the add-your-team event.
 */
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { useStep } from '#/features/getting_started/steps/useStep';
import { ShareJoinCode } from '#/features/sign_up/join_code/ShareJoinCode';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

export function Nork__GetStartedSteps_ShareJoinCodeScreen() {
  const step = useStep();
  useHeader({
    right: (
      <Nork__UI_Button.DoneButton
        onPress={() => step.finish(AnalyticEvents.finishGetStartedStep_AddYourTeam)}
      />
    ),
  });
  return <ShareJoinCode />;
}
