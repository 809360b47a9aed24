import type { ApolloCache, Reference } from '@apollo/client';
import { UpdateShiftNorkMutation } from '#/features/shift_editing/UpdateShiftOperations';
import { ShiftLists } from '#/features/shifts/ShiftLists';

/** The edit form is filled from the cache: with an outdated shift of the series it would save the old note again. */
function forgetOtherRepeatingShifts(cache: ApolloCache, keptId: string) {
  cache.modify<{ shift: Reference | null }>({
    fields: {
      shift: (shift, { readField, DELETE }) =>
        shift && readField('id', shift) !== keptId && readField('recurrence', shift) ? DELETE : shift,
    },
  });
}

/** The rest of a series is not in the answer. */
function useUpdateShift() {
  const reload = ShiftLists.useReload();
  return UpdateShiftNorkMutation.use({
    update(cache, { updateShift }, { input: { shiftId, recurrenceEditType, recurrenceRule } }) {
      // A rule without a scope begins a series.
      if (recurrenceEditType ? recurrenceEditType === 'THIS' : !recurrenceRule) return;
      forgetOtherRepeatingShifts(cache, shiftId);
      void reload(updateShift?.result?.schedule.id);
    },
  });
}

export const UpdateShiftHooks = { useUpdateShift };
