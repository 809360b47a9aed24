import { useState } from 'react';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { FlashMessage } from '#/core/FlashMessage';
import { useTapGuard } from '#/core/useTapGuard';
import { FinishWorkspaceGetStartedStepNorkMutation } from '#/features/getting_started/FinishWorkspaceGetStartedStepNorkMutation';
import { FirstShiftCandidatesQuery } from '#/features/getting_started/first_shift/FirstShiftOperations.generated';
import { ShiftCreationHooks } from '#/features/shift_editing/ShiftCreationHooks';
import { ShiftHooks } from '#/features/shifts/ShiftHooks';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import type { CreateShiftInput } from '#/graphql/schema.generated';
import { useServerCheck } from '#/graphql/useServerCheck';
import { storage } from '#/platform/storage';

type Input = CreateShiftInput & { assigneeId: string };

const isMadeFrom = (input: Input, shift: FullShift) =>
  +shift.startTime === Date.parse(input.startTime) &&
  +shift.endTime === Date.parse(input.endTime) &&
  shift.breakDuration === input.breakDuration &&
  shift.group?.id === input.groupId &&
  (!input.jobSiteId || shift.jobSite?.id === input.jobSiteId);

/** The values last sent, kept over a restart until they are published. Failing storage must not stop the shift. */
function lastAttemptOf(stepId: string) {
  const key = `firstShift.${stepId}`;
  const ignore = () => undefined;
  return {
    read: () => storage.get(key).catch(ignore),
    write: (attempt: string) => storage.set(key, attempt).catch(ignore),
    forget: () => storage.remove(key).catch(ignore),
  };
}

/**
 * Creates a shift, publishes it and finishes the step. An earlier attempt may have come further than this phone knows
 * (an answer was lost, the application was ended), so the server is first asked for it, and only the rest is repeated.
 */
export function usePublishFirstShift(getStartedStepId: string) {
  const check = useServerCheck();
  const [createShift] = ShiftCreationHooks.useCreateShift();
  const [destroyShift] = ShiftHooks.useDestroyShift();
  const [publishShifts] = SchedulingHooks.usePublishShifts();
  const [finishStep] = FinishWorkspaceGetStartedStepNorkMutation.use();
  const [loading, setLoading] = useState(false);
  const guard = useTapGuard();
  const lastAttempt = lastAttemptOf(getStartedStepId);

  /** Gives nothing when the server could not be asked. */
  async function lookUp(input: Input): Promise<{ shift?: FullShift } | undefined> {
    const filter = { userIds: [input.assigneeId], fromTime: input.startTime, toTime: input.endTime };
    const found = await check(FirstShiftCandidatesQuery, { filter });
    const shifts = found?.shifts?.edges?.flatMap((edge) => edge?.node ?? []);
    return found && { shift: shifts?.find((each) => isMadeFrom(input, each)) };
  }

  /** Deletes the draft that an attempt with other values left behind. Tells whether it is gone. */
  async function discard(earlier: Input): Promise<boolean> {
    const found = await lookUp(earlier);
    if (found?.shift?.state !== 'DRAFT') return found !== undefined;
    let isGone = false;
    await destroyShift({
      variables: { input: { shiftId: found.shift.id } },
      onCompleted() {
        isGone = true;
      },
    });
    return isGone;
  }

  async function findOrCreate(input: Input): Promise<FullShift | undefined> {
    const attempt = JSON.stringify(input);
    const earlier = await lastAttempt.read();
    if (earlier && earlier !== attempt && !(await discard(JSON.parse(earlier)))) return undefined;
    const found = await lookUp(input);
    if (!found) return undefined;
    await lastAttempt.write(attempt);
    let { shift } = found;
    if (shift) return shift;
    await createShift({
      variables: { input },
      onCompleted(created) {
        shift = created;
        if (created) Analytics.logEvent(AnalyticEvents.finishGetStartedStep_CreateShift);
        else FlashMessage.showDefaultError();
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
          void lastAttempt.forget();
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
