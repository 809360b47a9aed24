import { FlashMessage } from '#/core/FlashMessage';
import { useLeaveGuard } from '#/navigation/api/useLeaveGuard';

/** Makes the `onCompleted` of a form's mutation: with a record it says so and closes the screen, without one it stays. */
export function useCloseWhenSaved(verb: 'created' | 'updated', noun: string) {
  const leave = useLeaveGuard({ when: false, message: '' });
  return (notifyOnSuccess: () => void) => (saved: object | undefined) => {
    if (!saved) return FlashMessage.showDefaultError();
    notifyOnSuccess();
    FlashMessage.showSuccessMessage(verb, 1, noun);
    leave();
  };
}

/** Also while the screen slides away: a second tap must not save again. */
export const isSaving = (form: { submitting: boolean; status: { kind: string } }) =>
  form.submitting || form.status.kind === 'Submitted';
