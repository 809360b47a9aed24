import type { FormStatus, SubmitHandler } from '#/form/engine/FormTypes';

/** What the new, edit and resubmit screens need of a form. */
export type ApprovalForm = {
  status: FormStatus;
  submitting: boolean;
  dirty: () => boolean;
  valid: () => boolean;
  submit: () => void;
  reset: () => void;
};

/** What `Form.Make` gives. */
export type FormOf<Input, Output, Handle> = {
  useForm: (initialInput: Input, onSubmit: SubmitHandler<Input, Output>) => Handle;
};

/** The callbacks that the screens give a mutation. */
export type Outcome = { onCompleted: (saved: { id: string } | undefined) => void; onError?: () => void };

/** Keeps a saved form submitting: a second tap while the screen slides away must not save again. */
export const untilClosed = <Handle extends ApprovalForm>(form: Handle): Handle => ({
  ...form,
  submitting: form.submitting || form.status.kind === 'Submitted',
});
