import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import type { Seen } from '#/features/approvals/useApprovalOfSeen';
import { type PlainTextKey, t } from '#/i18n/I18n';

const verbs = {
  destroy: 'deleted',
  submit: 'submitted',
  withdraw: 'withdrawn',
  cancel: 'canceled',
  reject: 'rejected',
  approve: 'approved',
} as const;

/** By the names that the policies have for them. */
export type ChangeAction = keyof typeof verbs | 'round';

export type Owned = Seen & { __typename: 'Timesheet' | 'LeaveRequest'; employee: { id: string } };

/** What the `use` of a mutation gives. */
export type Mutation<Input> = readonly [
  (call: {
    variables: { input: Input };
    /** What stands on the screen. An approval is about nothing else (`useApprovalOfSeen`). */
    seen?: readonly Seen[];
    context?: { mayRepeat: () => Promise<boolean> };
    onCompleted?: () => void;
    onError?: () => void;
    onFailure?: () => void;
  }) => unknown,
  boolean,
];

export type ChangeOptions = {
  /** Without it the change is sent at once. */
  question?: PlainTextKey;
  /** Stands below the question. */
  warning?: PlainTextKey;
  /** Whether the confirming answer is marked as dangerous. Deleting and cancelling always are. */
  isDestructive?: boolean;
  /** After the success banner. */
  onSuccess?: () => void;
};

/** `run` takes what closes the menu or the swiped row that it was started from. */
export type RecordChange = { action: ChangeAction; loading: boolean; run: (close?: () => void) => void };

function showSuccess(action: ChangeAction, { __typename }: Owned) {
  if (action === 'round')
    return FlashMessage.showCustomMessage({ description: t('timesheets_screen.round_success_message') });
  const model = t(__typename === 'Timesheet' ? 'timesheet' : 'leave_request');
  FlashMessage.showSuccessMessage(verbs[action], 1, model);
}

/** One change of a timesheet or a leave request, from its question to its success banner. */
export function useRecordChange<Input>(
  action: ChangeAction,
  record: Owned,
  [mutate, loading]: Mutation<Input>,
  input: NoInfer<Input>,
  { question, warning, isDestructive = false, onSuccess }: ChangeOptions = {},
): RecordChange {
  const confirm = DeviceHooks.useConfirmation();
  const isFinal = action === 'destroy' || action === 'cancel';

  function run(close = () => {}) {
    if (loading) return;
    const send = () =>
      mutate({
        variables: { input },
        seen: [record],
        onCompleted() {
          close();
          showSuccess(action, record);
          onSuccess?.();
        },
        onError: close,
        // Without an answer the others stay in reach for another try.
        onFailure: action === 'round' ? close : undefined,
      });

    if (!question) return void send();
    confirm({
      ...(warning ? { title: t(question), message: t(warning) } : { message: t(question) }),
      // "Cancel" can't be both answers.
      ...(action === 'cancel'
        ? { cancelText: t('discard') }
        : { confirmText: t(action === 'destroy' ? 'delete' : action) }),
      ...((isFinal || isDestructive) && { confirmStyle: 'destructive' }),
      ...(isFinal && { onCancel: close }),
      onConfirm: send,
    });
  }
  return { action, loading, run };
}
