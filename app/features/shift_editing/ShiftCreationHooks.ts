/*
 * Creates shifts one by one, as a batch, or as a list of separate requests. Where an answer can't
 * hold everything that was created, the lists of that schedule are reloaded.
 */
import {
  CreateShiftBatchNorkMutation,
  CreateShiftNorkMutation,
} from '#/features/shift_editing/ShiftCreationOperations';
import { useEmployeeUnavailableNotes } from '#/features/shift_editing/useEmployeeUnavailableNotes';
import { ShiftLists } from '#/features/shifts/ShiftLists';

const listSuccessDelay = 250;

/** Copies and the rest of a series are not in the answer. */
function useCreateShift() {
  const reload = ShiftLists.useReload();
  return CreateShiftNorkMutation.use({
    update(_, __, { input }) {
      if (input.numOfCopies || input.recurrenceRule) void reload(input.scheduleId);
    },
  });
}

function useCreateShiftBatch() {
  const reload = ShiftLists.useReload();
  return CreateShiftBatchNorkMutation.use({
    update(_, __, { input }) {
      if (input.recurrenceRule) void reload(input.scheduleId);
    },
  });
}

type Call = Parameters<ReturnType<typeof useCreateShift>[0]>[0];
type ListCall = Pick<Call, 'onCompleted' | 'onError' | 'onFailure'> & { variables: Call['variables'][] };

/** Sends a request for each shift, all at once. Each error is reported, success once if all are created. */
function useCreateShifts() {
  const [create, loading] = useCreateShift();
  function createShifts({ variables: list, onCompleted, onError, onFailure }: ListCall) {
    // Goes down on success only. If one of three requests fails it stops at 1, and `onCompleted`
    // is never called. An empty list sends nothing and calls nothing.
    let pending = list.length;
    for (const variables of list) {
      void create({
        variables,
        onCompleted(shift) {
          pending -= 1;
          // Passes on just the shift whose answer came last, after 250 ms.
          if (pending === 0) setTimeout(() => onCompleted?.(shift), listSuccessDelay);
        },
        onError,
        onFailure,
      });
    }
  }
  return [createShifts, loading] as const;
}

export const ShiftCreationHooks = {
  useCreateShift,
  useCreateShifts,
  useCreateShiftBatch,
  useEmployeeUnavailableNotes,
};
