import { useState } from 'react';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { FlashMessage } from '#/core/FlashMessage';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import type { FirstShiftAttempt } from '#/core/store/SchedulingSlice';
import { useTapGuard } from '#/core/useTapGuard';
import { FinishWorkspaceGetStartedStepNorkMutation } from '#/features/getting_started/FinishWorkspaceGetStartedStepNorkMutation';
import { FirstShiftCandidatesQuery } from '#/features/getting_started/first_shift/FirstShiftOperations.generated';
import { ShiftCreationHooks } from '#/features/shift_editing/ShiftCreationHooks';
import { ShiftHooks } from '#/features/shifts/ShiftHooks';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { useServerCheck } from '#/graphql/useServerCheck';

type Input = FirstShiftAttempt['input'];

function isMadeBy({ input, earlierIds, shiftId }: FirstShiftAttempt, shift: FullShift): boolean {
  if (shiftId) return shift.id === shiftId;
  return (
    !earlierIds.includes(shift.id) &&
    +shift.startTime === Date.parse(input.startTime) &&
    +shift.endTime === Date.parse(input.endTime) &&
    shift.group?.id === input.groupId
  );
}

/**
 * Creates a shift, publishes it and finishes the step. What was already sent may have come further than this phone
 * knows (an answer was lost, the application was ended): then the server is asked for it, and only the rest repeated.
 */
export function usePublishFirstShift(getStartedStepId: string) {
  const store = AppStore.useStore();
  const check = useServerCheck();
  const [createShift] = ShiftCreationHooks.useCreateShift();
  const [destroyShift] = ShiftHooks.useDestroyShift();
  const [publishShifts] = SchedulingHooks.usePublishShifts();
  const [finishStep] = FinishWorkspaceGetStartedStepNorkMutation.use();
  const [loading, setLoading] = useState(false);
  const guard = useTapGuard();
  const remember = (attempt: FirstShiftAttempt) =>
    store.dispatch(AppAction.Scheduling.SetFirstShiftAttempt(attempt));

  /** The employee's shifts of these hours. Gives nothing when the server could not be asked. */
  async function load(input: Input): Promise<FullShift[] | undefined> {
    const filter = { userIds: [input.assigneeId], fromTime: input.startTime, toTime: input.endTime };
    const found = await check(FirstShiftCandidatesQuery, { filter });
    return found && (found.shifts?.edges?.flatMap((edge) => edge?.node ?? []) ?? []);
  }

  /** Deletes the draft that an attempt with other values left behind. Tells whether it is gone. */
  async function discard({ id, state }: FullShift): Promise<boolean> {
    let isGone = state !== 'DRAFT';
    if (!isGone)
      await destroyShift({
        variables: { input: { shiftId: id } },
        onCompleted() {
          isGone = true;
        },
      });
    return isGone;
  }

  async function findOrCreate(input: Input): Promise<FullShift | undefined> {
    const last = store.getState().scheduling.firstShiftAttempt;
    if (last) {
      const found = await load(last.input);
      const earlier = found?.find((each) => isMadeBy(last, each));
      if (earlier && JSON.stringify(last.input) === JSON.stringify(input)) return earlier;
      if (!found || (earlier && !(await discard(earlier)))) return undefined;
    }
    const present = await load(input);
    if (!present) return undefined;
    const attempt = { input, earlierIds: present.map(({ id }) => id) };
    remember(attempt);
    let shift: FullShift | undefined;
    await createShift({
      variables: { input },
      onCompleted(created) {
        if (!created) return void FlashMessage.showDefaultError();
        shift = created;
        remember({ ...attempt, shiftId: created.id });
        Analytics.logEvent(AnalyticEvents.finishGetStartedStep_CreateShift);
      },
    });
    return shift;
  }

  async function publish(input: Input, onPublished: (shift: FullShift) => void) {
    if (!guard.take()) return;
    setLoading(true);
    const shift = await findOrCreate(input);
    if (shift) {
      await publishShifts({
        variables: { input: { shiftIds: [shift.id], publishShiftType: 'NOTIFY_AND_REQUIRE_CONFIRMATION' } },
        onCompleted() {
          // The owner may never reach "Done", which sends this again and reports a failure.
          void finishStep({
            variables: { input: { getStartedStepId } },
            showErrors: false,
            showFlashMessageOnError: false,
          });
          onPublished(shift);
        },
      });
    }
    guard.release();
    setLoading(false);
  }
  return [publish, loading] as const;
}
