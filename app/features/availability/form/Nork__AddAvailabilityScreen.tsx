/*
 * Creates an availability entry for the signed-in user or for another one. The route's date, or
 * the workspace's today, becomes the form's first input, and the form's output becomes the
 * mutation's input. Both steps use the workspace's timezone. The save button sits in the header
 * and submits the form that the view below edits.
 */
import { useState } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { AvailabilityHooks } from '#/features/availability/AvailabilityHooks';
import { AvailabilityForm } from '#/features/availability/form/AvailabilityForm';
import { AvailabilityInputs } from '#/features/availability/form/AvailabilityInputs';
import { Nork__AvailabilityFormView } from '#/features/availability/form/Nork__AvailabilityFormView';
import { useClosingForm } from '#/form/engine/useClosingForm';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { useSurveyOffer } from '#/session/useSurveyOffer';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_FeatureDisabled } from '#/ui/status/Nork__UI_FeatureDisabled';

/**
 * Kept apart from the screen, so that its hooks run only once the feature check has passed.
 */
function AddAvailabilityContent() {
  const { date, user } = useRouteParams<'ADD_AVAILABILITY_SCREEN'>();
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const today = CurrentWorkspaceHooks.useWorkspaceToday();
  const [create] = AvailabilityHooks.useCreateAvailability();
  const offerSurvey = useSurveyOffer();
  // Computed once, on the first render, so a later change of `today`, as at midnight, doesn't
  // replace what the form began with. For 5 May it gives an unavailable all-day entry from 00:00
  // to 23:59 on that day.
  const [initialInput] = useState(() =>
    AvailabilityInputs.forDay(date ? new Date(date) : today, timezone, user),
  );
  // `timezone` must be the zone that the first input was built on, because the entry is stored
  // with it and its hours are read on that clock.
  const form = useClosingForm(AvailabilityForm, initialInput, (output, close) =>
    create({
      variables: { input: AvailabilityInputs.toCreate(output, timezone) },
      onCompleted() {
        // This runs when the mutation completes. The form closes before the message and the survey
        // offer appear.
        close();
        FlashMessage.showSuccessMessage('created', 1, t('my_availability_screen.preference'));
        offerSurvey();
      },
    }),
  );

  useHeader({ right: <Nork__UI_Button.SaveButton onPress={form.submit} loading={form.submitting} /> });
  return <Nork__AvailabilityFormView form={form} />;
}

/** A new entry on the workspace's clock, for oneself or for the route's `user`. */
export function Nork__AddAvailabilityScreen() {
  const isEnabled = CurrentWorkspaceHooks.useAnyFeaturesEnabled([
    'STANDARD_SCHEDULING',
    'ADVANCED_SCHEDULING',
  ]);
  return isEnabled ? <AddAvailabilityContent /> : <Nork__UI_FeatureDisabled />;
}
