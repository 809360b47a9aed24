/*
 * Edits a stored availability entry with the same fields as adding one. The record from the route
 * becomes form input, and on saving, the changes are joined by the repetition rule and the scope.
 * A single entry is submitted straight from the header button. For one of a series, the button
 * opens a sheet first, and the chosen scope is written into the form before it is submitted.
 */
import { useState } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { AvailabilityHooks } from '#/features/availability/AvailabilityHooks';
import { AvailabilityNorkQuery } from '#/features/availability/AvailabilityOperations';
import { AvailabilityForm } from '#/features/availability/form/AvailabilityForm';
import { AvailabilityInputs } from '#/features/availability/form/AvailabilityInputs';
import { Nork__AvailabilityFormView } from '#/features/availability/form/Nork__AvailabilityFormView';
import { Nork__UI_RecurrenceActionBottomSheet } from '#/features/shifts/Nork__UI_RecurrenceActionBottomSheet';
import { useEditForm } from '#/form/engine/useEditForm';
import { useNewestRecord } from '#/form/engine/useNewestRecord';
import { Availability } from '#/graphql/fragments/availability.generated';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_FeatureDisabled } from '#/ui/status/Nork__UI_FeatureDisabled';

function EditAvailabilityContent() {
  // The route's record is the starting point. The id, the form and the series check all use what
  // this hook returns, so they agree on one version.
  const entry = useNewestRecord(Availability, useRouteParams<'EDIT_AVAILABILITY_SCREEN'>().availability);
  const { id: availabilityId, recurrence } = entry;
  const [update] = AvailabilityHooks.useUpdateAvailability();
  const [isSheetOpen, setSheetOpen] = useState(false);
  // `together` names the form's fields and also `from` and `to`, which `toSent` derives from them.
  // They depend on each other: with 09:00 to 17:00, turning on "All Day" alone moves the sent
  // period to 00:00 until the end of the day.
  const form = useEditForm(AvailabilityForm, entry, {
    toInput: AvailabilityInputs.fromEntry,
    toSent: AvailabilityInputs.toSent,
    together: [['allDay', 'date', 'fromTime', 'toTime', 'from', 'to']],
    // The rule of a series goes along with every change: a scope without a rule ends the repetition.
    readNewest: recurrence
      ? (read) => read(AvailabilityNorkQuery.Query, { id: availabilityId }, (data) => data.availability)
      : undefined,
    save(changes, close, { stored, input }) {
      const { recurrenceEditType } = input;
      // The stored entry is converted too, because `ruleText` compares two form inputs. A stored
      // series from 22:00 to 06:00 keeps its rule. One from 09:00 to 17:00 that is moved to those
      // hours sends none.
      const recurrenceRule = AvailabilityInputs.ruleText(input, AvailabilityInputs.fromEntry(stored));
      return update({
        variables: { input: { availabilityId, ...changes, recurrenceRule, recurrenceEditType } },
        onCompleted(saved) {
          // A completed mutation may still bring no record. The form then stays open with its
          // input.
          if (!saved) return FlashMessage.showDefaultError();
          FlashMessage.showSuccessMessage('updated', 1, t('my_availability_screen.preference'));
          close();
        },
      });
    },
  });
  // A single entry has no scope to choose, even when it is being given its first rule.
  const save = recurrence ? () => setSheetOpen(true) : form.submit;
  useHeader({ right: <Nork__UI_Button.SaveButton onPress={save} loading={form.submitting} /> });
  // The sheet's option for one occurrence compares the rules as text, since `fromEntry` parses a
  // new object on each call. Two absent rules also count as equal.
  return (
    <>
      <Nork__AvailabilityFormView form={form} />
      <Nork__UI_RecurrenceActionBottomSheet
        isOpen={isSheetOpen}
        action="update"
        recordI18n="my_availability_screen.preference"
        // One occurrence can't have a rule of its own. It may last longer than what repeats.
        showTHISOption={String(form.input.rRule) === String(AvailabilityInputs.fromEntry(entry).rRule)}
        performAction={(scope) => {
          setSheetOpen(false);
          // A second tap on the sheet while the first save is running must not submit again.
          if (form.submitting) return;
          // This has to come before `submit`, because `save` takes the scope from the form's
          // input.
          form.updateRecurrenceEditType(scope);
          form.submit();
        }}
        onCancel={() => setSheetOpen(false)}
      />
    </>
  );
}

/** Changes an entry on its own clock, and in a series those others that the person chooses. */
export function Nork__EditAvailabilityScreen() {
  // The hook gives a status and not a boolean, so a plain truth test would let other statuses
  // through.
  const isEnabled = CurrentWorkspaceHooks.useFeatureEnabled('PAID_TIME_OFF') === 'ENABLED';
  return isEnabled ? <EditAvailabilityContent /> : <Nork__UI_FeatureDisabled />;
}
