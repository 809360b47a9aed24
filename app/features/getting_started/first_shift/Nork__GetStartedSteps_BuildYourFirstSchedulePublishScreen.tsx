/*
 * Shows the drafted shift with its assignee and publishes it. The draft comes from the route's
 * parameters, but the schedule it goes into is loaded here, so publishing has to wait for that
 * query. On success a callback opens the success screen, provided the user is still within the
 * step.
 */
import { useNavigation } from '@react-navigation/native';
import { firstNameOf, firstShiftTexts } from '#/features/getting_started/first_shift/firstShift';
import { usePublishFirstShift } from '#/features/getting_started/first_shift/usePublishFirstShift';
import { StepPage } from '#/features/getting_started/steps/StepPage';
import { Assignee } from '#/features/shifts/Assignee';
import { DateAndTime } from '#/features/shifts/DateAndTime';
import { JobSiteInfo } from '#/features/shifts/JobSiteInfo';
import { isAwaited } from '#/graphql/isAwaited';
import { SchedulesNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { QueryView } from '#/ui/status/QueryView';

export function Nork__GetStartedSteps_BuildYourFirstSchedulePublishScreen() {
  const { assignee, shiftData, getStartedStepId } =
    useRouteParams<'BUILD_YOUR_FIRST_SCHEDULE_PUBLISH_SCREEN'>();
  const { startTime, endTime, breakDuration, position, jobSite } = shiftData;
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const navigation = useNavigation();
  const query = SchedulesNorkQuery.use({});
  const [publishShift, publishing] = usePublishFirstShift(getStartedStepId);
  // The first schedule listed takes the shift.
  const [schedule] = query.items;
  const scheduleId = schedule?.id ?? '';
  // A query that has failed is no longer awaited, so the failure has to be checked separately to
  // keep the button disabled.
  const isReady = !isAwaited(query) && !query.failed;

  // A job site chosen in the draft wins over the schedule's default one. The times go out as the
  // strings that came in, along with the workspace's timezone.
  const publish = () =>
    publishShift(
      {
        startTime,
        endTime,
        timezone,
        breakDuration,
        scheduleId,
        jobSiteId: (jobSite ?? schedule?.defaultJobSite)?.id,
        assigneeId: assignee.id,
        groupId: position?.id,
        addGroupToAssignee: true,
      },
      (shift) => {
        // Whoever went back meanwhile has to learn that it is published, unless they left the step altogether.
        const { routes = [] } = navigation.getState() ?? {};
        // Compares the route in front with the routes of this screen's own navigator at the moment
        // the answer arrives. After one step back, the assignee screen is still among them and the
        // success screen opens; from a route elsewhere, nothing happens.
        if (routes.some(({ key }) => key === navigate.ref.getCurrentRoute()?.key))
          navigate('BUILD_YOUR_FIRST_SCHEDULE_SUCCESS_SCREEN', { getStartedStepId, shift });
      },
    );

  // Made only for the date and time display, which takes Dates where the draft has strings. None
  // of it is sent.
  const preview = {
    startTime: new Date(startTime),
    endTime: new Date(endTime),
    endType: null,
    timezone,
    schedule: { id: scheduleId },
  };
  const assigneeName = firstNameOf(assignee.name);
  // The job site is shown only when the draft has one; the schedule's default is used for
  // publishing without being listed here.
  return (
    <StepPage
      title={t(`${firstShiftTexts}.title`)}
      subtitle={
        isReady ? t(`${firstShiftTexts}.publish_assigned_shift_subtitle`, { assigneeName }) : undefined
      }
      button={{ text: t('publish'), onPress: publish, loading: publishing, disabled: !isReady }}
    >
      <QueryView query={query} showsBar={false}>
        <Assignee assignee={assignee} />
        <DateAndTime shift={preview} />
        {jobSite && <JobSiteInfo jobSite={jobSite} />}
      </QueryView>
    </StepPage>
  );
}
