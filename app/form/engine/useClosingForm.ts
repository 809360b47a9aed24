import type { FormStatus, SubmitHandler } from '#/form/engine/FormTypes';
import { useLeave } from '#/navigation/api/useLeave';

/** What every form has, whatever its fields. */
export type AnyForm = {
  status: FormStatus;
  submitting: boolean;
  hasInput: () => boolean;
  valid: () => boolean;
  submit: () => void;
  reset: () => void;
};

/** What `Form.Make` gives. */
export type FormOf<Input, Output, Handle> = {
  useForm: (initialInput: Input, onSubmit: SubmitHandler<Input, Output>) => Handle;
};

/** Gives the mutation's promise, and calls `close` once the record is saved: with `go`, to end on another screen. */
export type Save<Output> = (output: Output, close: (go?: () => void) => void) => Promise<unknown>;

/** Keeps a saved form submitting: a second tap while the screen slides away must not save again. */
export const untilClosed = <Handle extends AnyForm>(form: Handle): Handle => ({
  ...form,
  submitting: form.submitting || form.status.kind === 'Submitted',
});

/**
 * A form whose screen closes when it is saved. It keeps its input when `save` ends without `close`. "Cancel" asks
 * nothing, Android's back does where it would drop input. Who has left meanwhile is not taken anywhere.
 */
export function useClosingForm<Input, Output, Handle extends AnyForm>(
  definition: FormOf<Input, Output, Handle>,
  initialInput: NoInfer<Input>,
  save: Save<NoInfer<Output>>,
  onCancel?: () => void,
): Handle {
  const leave = useLeave(onCancel);
  return untilClosed(
    definition.useForm(initialInput, (output, { notifyOnSuccess }) =>
      save(output, (go) => {
        notifyOnSuccess();
        leave(go);
      }),
    ),
  );
}
