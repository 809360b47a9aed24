/*
 * Offers the timesheet mutations as hooks and writes the system comments that belong to them into
 * the cached comments, without a refetch. Changes of state go through `useMove`, which needs only
 * the answer. Changes of content go through `useEdit`, which also needs the timesheet as it was,
 * to list the differences. Both append in the mutation's `update`, once the answer is there. The
 * texts have to equal the server's, or a comment would change its wording at the next refetch.
 */
import { useApolloClient } from '@apollo/client/react';
import {
  type SystemCommentEntry,
  useAppendSystemComments,
} from '#/features/approvals/useAppendSystemComments';
import { useApprovalOfSeen } from '#/features/approvals/useApprovalOfSeen';
import {
  ApproveTimesheetsNorkMutation,
  DestroyTimesheetNorkMutation,
  DraftTimesheetNorkMutation,
  RejectTimesheetNorkMutation,
  ResubmitTimesheetNorkMutation,
  RoundTimesheetNorkMutation,
  SubmitDraftTimesheetNorkMutation,
  SubmitTimesheetNorkMutation,
  TimesheetNorkQuery,
  UpdateTimesheetNorkMutation,
  WithdrawTimesheetNorkMutation,
} from '#/features/timesheets/TimesheetOperations';
import { TimesheetCommentsQuery } from '#/features/timesheets/TimesheetOperations.generated';
import { timesheetChanges } from '#/features/timesheets/timesheetChanges';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { FullTimesheet, type Timesheet } from '#/graphql/Fragments';
import type { MutateArguments } from '#/graphql/NorkMutation';

/**
 * Serves both as the comment of an approval and as the second comment of a submission that is
 * approved at once.
 */
const approved = 'Approved the timesheet';

const useAppendSystemCommentToTimesheet = () => useAppendSystemComments('TIMESHEET', TimesheetCommentsQuery);

/** What is submitted may come back approved. */
const withApproval = ({ state }: Timesheet, entry: SystemCommentEntry) =>
  state === 'APPROVED' ? [entry, { content: approved }] : [entry];

/** For a change of nothing but the state, which was `before`. */
function useMove(before: Timesheet['state'], content: string) {
  // The check for `DRAFT` keeps approvals from being noted twice: their answer is `APPROVED` too,
  // so `withApproval` would add the same text again.
  const append = useAppendSystemCommentToTimesheet();
  return (result: Timesheet | readonly Timesheet[] | null | undefined) => {
    // Brings all answers into one form: nothing becomes `[]`, a single timesheet `[one]`, and a
    // list stays as it is.
    const timesheets = [result ?? []].flat();
    for (const one of timesheets)
      append(one.id, before === 'DRAFT' ? withApproval(one, { content }) : [{ content }]);
  };
}

function useSubmitDraftTimesheet() {
  const move = useMove('DRAFT', 'Submitted the timesheet');
  return SubmitDraftTimesheetNorkMutation.use({
    update: (_, data) => move(data.submitDraftTimesheet?.result),
  });
}

function useApproveTimesheets() {
  // The answer is a list here, and each timesheet in it gets its own comment.
  const move = useMove('SUBMITTED', approved);
  const approval = ApproveTimesheetsNorkMutation.use({
    update: (_, data) => move(data.approveTimesheets?.result),
  });
  return useApprovalOfSeen(approval, TimesheetNorkQuery.Query);
}

function useRejectTimesheet() {
  const move = useMove('SUBMITTED', 'Rejected the timesheet');
  return RejectTimesheetNorkMutation.use({ update: (_, data) => move(data.rejectTimesheet?.result) });
}

function useWithdrawTimesheet() {
  const move = useMove('SUBMITTED', 'Withdrew the timesheet');
  return WithdrawTimesheetNorkMutation.use({ update: (_, data) => move(data.withdrawTimesheet?.result) });
}

type Edit<Data, Variables> = (call: MutateArguments<Data, Variables, FullTimesheet>) => Promise<void>;

/** For a change of the times. The answer overwrites the cached timesheet, so that is read before the change leaves. */
function useEdit<Data, Variables extends { input: { timesheetId: string } }>(
  [mutate, loading]: readonly [Edit<Data, Variables>, boolean],
  resultOf: (data: Data) => FullTimesheet | null | undefined,
  content: string,
  { submits = false } = {},
) {
  const { cache } = useApolloClient();
  const append = useAppendSystemCommentToTimesheet();

  const edit: Edit<Data, Variables> = (call) => {
    const id = call.variables.input.timesheetId;
    // `optimistic: false` skips changes that are only assumed so far, so the differences are taken
    // from confirmed data. If the full timesheet isn't cached, the comment is still added, but
    // without a list of changes.
    const full = CacheRecords.readFragment(cache, FullTimesheet, id, { optimistic: false });
    return mutate({
      ...call,
      // Stands after `...call`, so it would replace an `update` given by the caller.
      update(_, data) {
        const after = resultOf(data);
        // An answer without a timesheet gives nothing to compare, so no comment is added.
        if (!after) return;
        const entry = { content, data: full && timesheetChanges(full, after) };
        append(id, submits ? withApproval(after, entry) : [entry]);
      },
    });
  };
  // Has the same shape as the pair it was given, so callers use it like the plain mutation.
  return [edit, loading] as const;
}

const useRoundTimesheet = () =>
  useEdit(RoundTimesheetNorkMutation.use(), (data) => data.roundTimesheet?.result, 'Rounded the timesheet');

const useUpdateTimesheet = () =>
  useEdit(UpdateTimesheetNorkMutation.use(), (data) => data.updateTimesheet?.result, 'Updated the timesheet');

/**
 * Resubmitting is the one edit that may come back approved, and then adds two comments:
 * "Resubmitted the timesheet" and "Approved the timesheet".
 */
const useResubmitTimesheet = () =>
  useEdit(
    ResubmitTimesheetNorkMutation.use(),
    (data) => data.resubmitTimesheet?.result,
    'Resubmitted the timesheet',
    { submits: true },
  );

/**
 * Every change of a timesheet, called like any mutation. Those of an existing one add to the comments. Questions,
 * success banners and navigation are the caller's.
 */
export const TimesheetHooks = {
  useSubmitTimesheet: SubmitTimesheetNorkMutation.use,
  useDraftTimesheet: DraftTimesheetNorkMutation.use,
  useSubmitDraftTimesheet,
  useApproveTimesheets,
  useRejectTimesheet,
  useWithdrawTimesheet,
  useDestroyTimesheet: DestroyTimesheetNorkMutation.use,
  useRoundTimesheet,
  useUpdateTimesheet,
  useResubmitTimesheet,
  useAppendSystemCommentToTimesheet,
};
