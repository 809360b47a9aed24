import { AvailabilityForm, type AvailabilityFormInput } from '#/features/availability/form/AvailabilityForm';
import { useLeaveGuard } from '#/navigation/api/useLeaveGuard';

/** Gives the mutation's promise, and calls `close` once the entry is saved. */
type Save = (output: AvailabilityFormInput, close: () => void) => Promise<void>;

/** The form of a screen. It keeps its input when the mutation ends without `close`. Leaving asks nothing. */
export function useAvailabilityForm(initialInput: AvailabilityFormInput, save: Save) {
  const leave = useLeaveGuard({ when: false, message: '' });
  const form = AvailabilityForm.useForm(initialInput, (output, { notifyOnSuccess }) =>
    save(output, () => {
      notifyOnSuccess();
      leave();
    }),
  );
  // A second tap while the screen slides away must not save again.
  return { ...form, submitting: form.submitting || form.status.kind === 'Submitted' };
}
