/*
 * Builds the form for a new record of either kind and sends it through one of two mutations,
 * `submit` or `draft`. The header button and the leave guard both go through `send`, which notes
 * the choice in a ref before `form.submit()`, and the form's callback reads that ref to pick the
 * mutation. On success the callback notifies the form, and `close` then leaves and shows the list,
 * the saved record or both. A refusal is only logged here, and nothing closes.
 */
import { useRef } from 'react';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { FlashMessage } from '#/core/FlashMessage';
import type { Outcome } from '#/features/approvals/Outcome';
import { type AnyForm, type FormOf, untilClosed } from '#/form/engine/useClosingForm';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHeader } from '#/navigation/api/useHeader';
import { useLeaveGuard } from '#/navigation/api/useLeaveGuard';
import { useSurveyOffer } from '#/session/useSurveyOffer';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

/**
 * `canceled` covers drafts too: a draft logs it with `draft: true` and its `success`, discarded
 * input with `draft: false`.
 */
const kinds = {
  timesheet: {
    question: 'new_timesheet_screen.save_as_draft_message',
    details: 'TIMESHEET_DETAILS_SCREEN',
    canceled: AnalyticEvents.cancelCreatingTimesheet,
    succeeded: AnalyticEvents.createTimesheetSuccess,
    refused: AnalyticEvents.createTimesheetFailed,
  },
  leave_request: {
    question: 'new_leave_screen.save_as_draft_message',
    details: 'LEAVE_DETAILS_SCREEN',
    canceled: AnalyticEvents.cancelCreatingLeaveRequest,
    succeeded: AnalyticEvents.createLeaveRequestSuccess,
    refused: AnalyticEvents.createLeaveRequestFailed,
  },
} as const;

type ListRoute = 'LEAVES_SCREEN' | 'MY_LEAVES_SCREEN' | 'MY_TIMESHEETS_SCREEN' | 'TIMESHEETS_SCREEN';

type Mutate<Input> = (call: Outcome & { variables: { input: Input } }) => Promise<void>;

type Options<Output, Sent> = {
  kind: keyof typeof kinds;
  /**
   * Decides only the header button's text: "submit" for one's own record, "create" for somebody
   * else's.
   */
  forCurrentUser: boolean;
  /** The list that opened the form, and to which it returns. */
  list: ListRoute | undefined;
  toInput: (output: Output) => Sent;
  submit: Mutate<Sent>;
  draft: Mutate<Sent>;
};

/**
 * Discarding returns to "pending", the tab at index 0, and saving or submitting to "all", at index
 * 1.
 */
const showTab = (list: ListRoute, tab: 'pending' | 'all') =>
  navigate(list, { tabIndex: tab === 'all' ? 1 : 0 });

/**
 * The form of a new timesheet or leave request, with its header buttons. Leaving a valid form, also by Android's back,
 * offers to save a draft, and leaving another asks before its input is lost. The screen stays, with its input, until the
 * server has taken it.
 */
export function useNewApprovalForm<Input, Output, Handle extends AnyForm, Sent>(
  Form: FormOf<Input, Output, Handle>,
  initialInput: NoInfer<Input>,
  { kind, forCurrentUser, list, toInput, submit, draft }: Options<NoInfer<Output>, Sent>,
): Handle {
  const { question, details, canceled, succeeded, refused } = kinds[kind];
  const offerSurvey = useSurveyOffer({ orReview: true });
  // A ref, because `form.submit()` takes no argument and the callback must see the new choice
  // without waiting for a render.
  const isDraft = useRef(false);

  const form = untilClosed(
    Form.useForm(initialInput, (output, { notifyOnSuccess }) => {
      const variables = { input: toInput(output) };
      if (isDraft.current) {
        const log = (success: boolean) => Analytics.logEventWithParams(canceled, { draft: true, success });
        return draft({
          variables,
          onCompleted() {
            notifyOnSuccess();
            close();
            log(true);
          },
          onError: () => log(false),
        });
      }
      return submit({
        variables,
        onCompleted(saved) {
          notifyOnSuccess();
          FlashMessage.showSuccessMessage('submitted', 1, t(kind));
          close(saved?.id);
          offerSurvey();
          Analytics.logEvent(succeeded);
        },
        onError: () => Analytics.logEvent(refused),
      });
    }),
  );

  function send(asDraft: boolean) {
    // A press during a running submission is dropped before it can overwrite `isDraft`.
    if (form.submitting) return;
    isDraft.current = asDraft;
    form.submit();
  }

  const isComplete = form.valid();
  const leave = useLeaveGuard({
    // Asked again at the moment of leaving. An invalid form without input leaves without a
    // question, while a valid one asks even if nothing was typed.
    when: () => !form.submitting && (form.valid() || form.hasInput()),
    message: t(isComplete ? question : 'discard_input'),
    onSave: isComplete ? () => send(true) : undefined,
    onDiscard() {
      if (form.submitting) return;
      Analytics.logEventWithParams(canceled, { draft: false });
      // Once the form has closed, and unless a notification has led somewhere else.
      void Promise.resolve().then(() => {
        if (list && navigate.ref.getCurrentRoute()?.name === list) showTab(list, 'pending');
      });
    },
  });

  // Hoisted, so that the form's callbacks above can call it; `leave` is set by the time an answer
  // arrives. A draft passes no id and ends at the list. With both a list and an id, the tab is set
  // first and the details open after it.
  function close(id?: string) {
    if (!list && !id) return leave();
    leave(() => {
      if (list) showTab(list, 'all');
      if (id) navigate(details, { id });
    });
  }

  useHeader({
    left: <Nork__UI_Button.CancelButton onPress={navigate.back} />,
    right: (
      <Nork__UI_Button.DoneButton
        buttonText={t(forCurrentUser ? 'submit' : 'create')}
        loading={form.submitting}
        onPress={() => send(false)}
      />
    ),
  });
  return form;
}
