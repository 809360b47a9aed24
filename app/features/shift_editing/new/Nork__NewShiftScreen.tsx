/*
 * Creates one or more shifts from a form that may open with a day and a person. The route's
 * parameters and the defaults from the app store make up the initial input, and submitting leads
 * to `save`, which picks the single or the batch mutation by the number of assignees. Both share
 * `finish` for success and `failures` for the rest. Success closes the form and hands the first
 * shift to `ShiftDefaults`.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { FlashMessage } from '#/core/FlashMessage';
import { AppStore } from '#/core/store/AppStore';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__ShiftFormView } from '#/features/shift_editing/form/Nork__ShiftFormView';
import type { ShiftFormInput } from '#/features/shift_editing/form/ShiftForm';
import { ShiftInputs } from '#/features/shift_editing/form/ShiftInputs';
import { useShiftForm } from '#/features/shift_editing/form/useShiftForm';
import { ShiftCreationHooks } from '#/features/shift_editing/ShiftCreationHooks';
import { ShiftDefaults } from '#/features/shift_editing/ShiftDefaults';
import { CachedList } from '#/graphql/cache/CachedList';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

type Props = { date?: Date; assignee?: User };

const logCancel = () => Analytics.logEvent(AnalyticEvents.cancelCreateShift);
const logFailure = () => Analytics.logEvent(AnalyticEvents.createShiftFailed);

function useInitialInput({ date, assignee }: Props): ShiftFormInput {
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const offsets = ShiftDefaults.useOffsets();
  const breakDuration = AppStore.useSelector((state) => state.scheduling.breakDuration ?? 0);
  const requireClaimApproval = AppStore.useSelector(
    (state) => state.scheduling.requireClaimApproval ?? false,
  );
  // The initialiser runs on the first render alone, so later changes to the stored defaults leave
  // the initial input as it was. Without an employee the one entry has no user, which makes an
  // open shift.
  return useState(() => ({
    ...ShiftDefaults.timesOn(date, offsets, timezone),
    timezone,
    assignees: [{ user: assignee, addGroupToAssignee: false }],
    note: '',
    breakDuration,
    requireClaimApproval,
    numOfCopies: 0,
  }))[0];
}

/** A new shift shows in the schedule and says so by that, unless the schedule's filter hides it. */
function isHidden({ group, state }: FullShift): boolean {
  // Read from the store at the time of the call, as this runs once the server has answered. With a
  // filter on group A, a shift of group B or of no group is hidden; an empty list of states hides
  // nothing.
  const { filter } = AppStoreSetup.getAppState().scheduling;
  return (
    (filter?.group !== undefined && filter.group.id !== group?.id) ||
    (!!filter?.shiftStates?.length && !filter.shiftStates.includes(state))
  );
}

function NewShiftForm(props: Props) {
  const selected = AppStore.useSelector((state) => state.scheduling.selectedSchedule);
  // The shift is meant for the schedule from which the form was opened.
  const [opened] = useState(selected);
  // If no schedule was selected when the form opened, the current selection stands in, so one that
  // is selected later can still be used.
  const schedule = opened ?? selected;
  const client = useApolloClient();
  const [createShift] = ShiftCreationHooks.useCreateShift();
  const [createShiftBatch] = ShiftCreationHooks.useCreateShiftBatch();

  function save(output: ShiftFormInput, close: () => void) {
    const scheduleId = schedule?.id ?? '';
    // Shared by both mutations, so that a failed batch is logged in the same way as a failed
    // single shift.
    const failures = {
      onError() {
        logFailure();
        // The selected schedule may be gone.
        void CachedList.reload(client, 'schedules');
      },
      onFailure: logFailure,
    };
    // Takes a list so that a single shift and a batch end alike. One hidden shift among several is
    // enough for the message.
    function finish(shifts: readonly FullShift[]) {
      const [first] = shifts;
      close();
      if (shifts.some(isHidden)) FlashMessage.showSuccessMessage('created', 1, t('shift'));
      Analytics.logEvent(AnalyticEvents.createShiftSuccess);
      // An empty list has no first shift, hence the check.
      if (first) ShiftDefaults.setCommonShiftTimeOffsetAndBreakDuration(first);
    }
    // Two or more assignees make a batch with a row for each. A single entry, whether a person or
    // an open shift, goes to `createShift`, the one of the two that can carry copies.
    return output.assignees.length > 1
      ? createShiftBatch({
          variables: { input: ShiftInputs.toCreateBatch(output, scheduleId) },
          // An empty result skips `finish`, so the form isn't closed and no success is logged.
          onCompleted: (batch) => batch && finish(batch.shifts ?? []),
          ...failures,
        })
      : createShift({
          variables: { input: ShiftInputs.toCreate(output, scheduleId) },
          onCompleted: (shift) => shift && finish([shift]),
          ...failures,
        });
  }

  // `logCancel` is passed as the form's `onCancel`, so the cancel button needs to do no more than
  // navigate back.
  const form = useShiftForm(useInitialInput(props), save, logCancel);
  useHeader({
    left: <Nork__UI_Button.CancelButton onPress={navigate.back} />,
    right: <Nork__UI_Button.DoneButton buttonType="add" onPress={form.submit} loading={form.submitting} />,
  });
  return <Nork__ShiftFormView form={form} schedule={schedule} />;
}

/** Creates a shift, with copies or a repetition, or one for each of several people. */
export function Nork__NewShiftScreen() {
  const { date, employee } = useRouteParams<'NEW_SHIFT_SCREEN'>();
  // The route carries the day as a string. An absent one stays undefined and leaves the choice of
  // day to `ShiftDefaults.timesOn`.
  const day = date === undefined ? undefined : GraphQLScalars.ISO8601DateTime.parse(date);
  return <NewShiftForm date={day} assignee={employee} />;
}
