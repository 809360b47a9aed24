/*
 * Loads one timesheet by the id in the route and shows it as the header of its own comment thread.
 * The screen holds the timesheet's query and hands the record to the menu in the navigation
 * header, to the info table and to the button for the next step. The comments come from a second
 * query, which starts once there is a timesheet to render.
 */
import { CommentThread } from '#/features/messaging/comments/CommentThread';
import { Nork__TimesheetDetailsScreen_ActionButtons } from '#/features/timesheets/details/Nork__TimesheetDetailsScreen_ActionButtons';
import { Nork__TimesheetDetailsScreen_HeaderRightButton } from '#/features/timesheets/details/Nork__TimesheetDetailsScreen_HeaderRightButton';
import { Nork__TimesheetDetailsScreen_TimesheetInfo } from '#/features/timesheets/details/Nork__TimesheetDetailsScreen_TimesheetInfo';
import { TimesheetReference } from '#/features/timesheets/details/TimesheetReference';
import { TimesheetCommentsNorkQuery, TimesheetNorkQuery } from '#/features/timesheets/TimesheetOperations';
import type { FullTimesheet } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { QueryView } from '#/ui/status/QueryView';

function TimesheetDetails({
  timesheet,
  refetch,
}: {
  timesheet: FullTimesheet;
  refetch: () => Promise<unknown>;
}) {
  // The title of the notes appears for a reference object even without comments, because the
  // reference is shown under it.
  const { id, referenceObject } = timesheet;
  const comments = TimesheetCommentsNorkQuery.use({ id });
  return (
    <CommentThread
      commentableType="TIMESHEET"
      commentableId={id}
      query={comments}
      onRefresh={refetch}
      header={
        <>
          <Nork__TimesheetDetailsScreen_TimesheetInfo timesheet={timesheet} />
          {(comments.items.length > 0 || referenceObject) && (
            <CommentThread.Title>{t('note_plural')}</CommentThread.Title>
          )}
          <TimesheetReference reference={referenceObject} />
        </>
      }
      placeholder={t('note_placeholder')}
      action={<Nork__TimesheetDetailsScreen_ActionButtons timesheet={timesheet} />}
    />
  );
}

export function Nork__TimesheetDetailsScreen() {
  const { id } = useRouteParams<'TIMESHEET_DETAILS_SCREEN'>();
  const query = TimesheetNorkQuery.use({ id });
  // Until the timesheet has arrived there is nothing to act on, so the header's right side stays
  // empty.
  useHeader({
    right: query.item ? <Nork__TimesheetDetailsScreen_HeaderRightButton timesheet={query.item} /> : null,
  });
  return (
    <QueryView query={query}>
      {(timesheet) => <TimesheetDetails timesheet={timesheet} refetch={query.refetch} />}
    </QueryView>
  );
}
