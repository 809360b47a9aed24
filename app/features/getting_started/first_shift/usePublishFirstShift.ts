import { useState } from 'react';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { FlashMessage } from '#/core/FlashMessage';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import type { FirstShift } from '#/core/store/SchedulingSlice';
import { useTapGuard } from '#/core/useTapGuard';
import { FinishWorkspaceGetStartedStepNorkMutation } from '#/features/getting_started/GetStartedStepOperations';
import { ShiftCreationHooks } from '#/features/shift_editing/ShiftCreationHooks';
import { ShiftHooks } from '#/features/shifts/ShiftHooks';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import type { Shift } from '#/graphql/fragments/shifts.generated';

type Input = FirstShift['input'];

/**
 * Creates a shift, publishes it and finishes the step. It is remembered from the first attempt on: whatever fails, and
 * whoever comes back with other hours or for somebody else, one shift is left.
 */
export function usePublishFirstShift(getStartedStepId: string) {
  const store = AppStore.useStore();
  const [createShift] = ShiftCreationHooks.useCreateShift();
  const [destroyShift] = ShiftHooks.useDestroyShift();
  const [publishShifts] = SchedulingHooks.usePublishShifts();
  const [finishStep] = FinishWorkspaceGetStartedStepNorkMutation.use();
  const [loading, setLoading] = useState(false);
  const guard = useTapGuard();
  const remember = (shift: FirstShift | undefined) =>
    store.dispatch(AppAction.Scheduling.SetFirstShift(shift));
  const forget = () => remember(undefined);

  /** Gives its id. What was sent before, and never answered, is not made again. */
  async function create(input: Input): Promise<string | undefined> {
    remember({ input });
    await createShift({
      variables: { input },
      onCompleted(created) {
        if (!created) return void FlashMessage.showDefaultError();
        remember({ input, id: created.id });
        Analytics.logEvent(AnalyticEvents.finishGetStartedStep_CreateShift);
      },
      // Nothing was made, and the next attempt may be for somebody else.
      onError: forget,
    });
    return store.getState().scheduling.firstShift?.id;
  }

  /** Deletes the draft of an attempt with other values. Tells whether nothing of it is left to be published. */
  async function discard({ input, id, isPublished }: FirstShift): Promise<boolean> {
    if (isPublished) return true;
    const shiftId = id ?? (await create(input));
    if (shiftId)
      await destroyShift({
        variables: { input: { shiftId } },
        onCompleted: forget,
        // Somebody else has deleted it, or it was published after all, and is worked and paid.
        showErrors: false,
        onError: forget,
      });
    return !store.getState().scheduling.firstShift;
  }

  async function findOrCreate(input: Input): Promise<string | undefined> {
    const last = store.getState().scheduling.firstShift;
    const isSame = JSON.stringify(last?.input) === JSON.stringify(input);
    if (last && !isSame && !(await discard(last))) return undefined;
    return (isSame && last?.id) || create(input);
  }

  async function publish(input: Input, onPublished: (shift: Shift) => void) {
    if (!guard.take()) return;
    setLoading(true);
    const id = await findOrCreate(input);
    if (id) {
      await publishShifts({
        variables: { input: { shiftIds: [id], publishShiftType: 'NOTIFY_AND_REQUIRE_CONFIRMATION' } },
        onError(errors) {
          // Somebody else has deleted it. The next attempt makes another.
          if (errors.some(({ type }) => type === 'record_not_found')) forget();
        },
        onCompleted(published) {
          remember({ input, id, isPublished: true });
          // The owner may never reach "Done", which sends this again and reports a failure.
          void finishStep({
            variables: { input: { getStartedStepId } },
            showErrors: false,
            showFlashMessageOnError: false,
          });
          if (published?.[0]) onPublished(published[0]);
        },
      });
    }
    guard.release();
    setLoading(false);
  }
  return [publish, loading] as const;
}
