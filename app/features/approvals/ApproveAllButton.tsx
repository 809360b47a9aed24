/*
 * Approves the loaded rows with one mutation, after a confirmation that states their number. The
 * success message, `onApproved` and the success event wait until the mutation completes.
 */
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import type { Seen } from '#/features/approvals/useApprovalOfSeen';
import type { Mutation } from '#/features/approvals/useRecordChange';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

/**
 * `texts` is the prefix of the translation keys; `sent` and `succeeded` are keys of
 * `AnalyticEvents`.
 */
const subjects = {
  timesheet: {
    texts: 'timesheets_screen',
    sent: 'approveAllPendingTimesheets',
    succeeded: 'approveTimesheetSuccess',
  },
  leave_request: {
    texts: 'leaves_screen',
    sent: 'approveAllPendingLeaveRequests',
    succeeded: 'approveLeaveRequestSuccess',
  },
} as const;

type Props<Input> = {
  subject: keyof typeof subjects;
  /** The rows that are loaded: only these are counted and sent. */
  records: readonly Seen[];
  mutation: Mutation<Input>;
  /**
   * `NoInfer` leaves `mutation` to decide `Input`, so an `inputOf` that builds something else
   * doesn't compile.
   */
  inputOf: (ids: string[]) => NoInfer<Input>;
  onApproved: () => void;
};

export function ApproveAllButton<Input>({
  subject,
  records,
  mutation: [approve, loading],
  inputOf,
  onApproved,
}: Props<Input>) {
  const confirm = DeviceHooks.useConfirmation();
  const { texts, sent, succeeded } = subjects[subject];
  const count = records.length;

  // The ids and `seen` come from the same `records`, so both describe the same rows.
  function send() {
    approve({
      variables: { input: inputOf(records.map(({ id }) => id)) },
      seen: records,
      onCompleted() {
        // The subject is itself a translation key: one timesheet gives `timesheet`, three give
        // `timesheet_plural`.
        FlashMessage.showSuccessMessage('approved', count, t(count === 1 ? subject : `${subject}_plural`));
        onApproved();
        Analytics.logEvent(AnalyticEvents[succeeded]);
      },
    });
    // Doesn't wait for the answer, so this event can occur without a success event.
    Analytics.logEvent(AnalyticEvents[sent]);
  }

  const ask = () =>
    confirm({
      message: t(`${texts}.approve_all_confirmation`, { count }),
      confirmText: t('approve'),
      onConfirm: send,
    });
  return <Nork__UI_Button.FloatApproveAll text={t(`${texts}.approve_all`)} loading={loading} onPress={ask} />;
}
