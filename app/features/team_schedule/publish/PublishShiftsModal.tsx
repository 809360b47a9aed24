/*
 * Runs the publishing of chosen drafts: it holds the chosen notification type and the selection,
 * sends the mutation and deals with the outcome. The dialog hides as soon as the request starts,
 * but selection and type are kept until success, so that a failed attempt can be repeated. After
 * success the type is stored as the next default, and one follow-up is chosen from review, missing
 * contact details, survey and notification permission.
 */
import { useState } from 'react';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import { ArrayEx } from '#/core/ArrayEx';
import { FlashMessage } from '#/core/FlashMessage';
import { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { formatDateHeader } from '#/core/time/formatDateHeader';
import { useTapGuard } from '#/core/useTapGuard';
import { JoinCodeModal } from '#/features/people/JoinCodeModal';
import { PublishShiftsPage } from '#/features/team_schedule/publish/PublishShiftsPage';
import { ShiftRowItem } from '#/features/team_schedule/publish/ShiftRowItem';
import { useDraftSelection } from '#/features/team_schedule/publish/useDraftSelection';
import type { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { InAppReview } from '#/session/InAppReview';
import { NotificationOccasions } from '#/session/NotificationOccasions';
import { useSurveyOffer } from '#/session/useSurveyOffer';
import { ModalLayer } from '#/ui/overlays/ModalLayer';

/**
 * Until a type has been stored by a successful publication, the one that asks for confirmation is
 * the default.
 */
const publishShiftTypeSelector = (state: AppStoreState) =>
  state.scheduling.publishShiftType ?? 'NOTIFY_AND_REQUIRE_CONFIRMATION';

/**
 * Shifts without an assignee are skipped, and an empty address counts as none. People are told
 * apart by id: three shifts of ids 1, 1 and 2 give two names, and two people who share a name are
 * both kept.
 */
function namesWithoutEmail(shifts: readonly Shift[]): string[] {
  const people = shifts.flatMap(({ assignee }) => (assignee && !assignee.email ? [assignee] : []));
  return [...new Map(people.map(({ id, name }) => [id, name])).values()];
}

/** After publishing the manager is asked at most one thing. `unreachable` are those whom no notification reaches. */
function useFollowUp() {
  const isReviewDue = InAppReview.useShouldAskForInAppReview();
  const askForReview = InAppReview.useAskForInAppReview();
  const offerSurvey = useSurveyOffer({ cancelOnUnmount: true });
  const askForNotifications = NotificationOccasions.useRequestNotificationPermissionOnEvent('publishShift');
  const [names, setNames] = useState<readonly string[]>([]);

  // The order is the priority. `offerSurvey` is called only if neither a review nor a notice
  // applies, and its result tells whether the permission should be asked for instead. A notice is
  // shown by storing the names, which renders it below.
  function followUp(unreachable: readonly string[]) {
    if (isReviewDue) void askForReview();
    else if (unreachable.length > 0) setNames(unreachable);
    else if (!offerSurvey()) askForNotifications();
  }

  const count = names.length;
  const notice = count > 0 && (
    <JoinCodeModal
      title={t('people_screen.people_tab.missing_info_modal.title', { count })}
      body={t('shifts_schedule_screen.missing_info_modal.desc', {
        count,
        employeeName: ArrayEx.toString(names, false, 'employeeWithCount', ''),
      })}
    />
  );
  // The notice has to be rendered by the caller, outside the publish dialog, which is already
  // hidden by then.
  return [followUp, notice] as const;
}

type Props = {
  draftShifts: readonly Shift[];
  visible: boolean;
  hideModal: () => void;
  publishShifts: ReturnType<typeof SchedulingHooks.usePublishShifts>[0];
};

/** Lets the manager choose which drafts are published and how staff are told. */
function Dialog({ draftShifts, visible, hideModal, publishShifts }: Props) {
  const dispatch = AppStore.useDispatch();
  // The stored type only sets the initial state. Later choices stay local until a publication
  // succeeds.
  const [publishShiftType, setType] = useState(AppStore.useSelector(publishShiftTypeSelector));
  const selection = useDraftSelection(draftShifts);
  const [followUp, notice] = useFollowUp();
  // The button can still be pressed while the dialog slides away.
  const guard = useTapGuard();

  // Leaving the dialog on purpose, by the back action or through `cancel`, discards the selection.
  // `publish` calls `hideModal` alone for that reason.
  function close() {
    hideModal();
    selection.reset();
  }

  function cancel() {
    close();
    Analytics.logEvent(AnalyticEvents.cancelPublishShifts);
  }

  async function publish() {
    // A second press while the first request is still running ends here, so the same drafts are
    // not sent twice.
    if (!guard.take()) return;
    hideModal();
    // The number sent, taken now for the success message.
    const count = selection.ids.size;
    await publishShifts({
      variables: { input: { shiftIds: [...selection.ids], publishShiftType } },
      onCompleted(published) {
        // An answer without shifts counts as a failure: the selection is kept, the type is not
        // stored and nothing is asked.
        if (!published?.length) return FlashMessage.showDefaultError();
        selection.reset();
        dispatch(AppAction.Scheduling.SetPublishShiftType(publishShiftType));
        FlashMessage.showSuccessMessage('published', count, t('shift', { count }));
        Analytics.logEventWithParams(AnalyticEvents.publishShiftsSuccess, { publishShiftType });
        // With no notification wanted, nobody counts as unreachable. Otherwise the names come from
        // the shifts in the answer, since `draftShifts` may no longer contain them.
        followUp(publishShiftType === 'NO_NOTIFY' ? [] : namesWithoutEmail(published));
      },
      onError: () => Analytics.logEvent(AnalyticEvents.publishShiftsFailed),
    });
    // Released only after the request has been awaited, which makes another attempt possible.
    guard.release();
  }

  return (
    <>
      <ModalLayer isShown={visible} animation="slide" onBack={close}>
        <PublishShiftsPage
          draftShifts={draftShifts}
          type={publishShiftType}
          onTypeChange={setType}
          selection={selection}
          onCancel={cancel}
          onPublish={publish}
        />
      </ModalLayer>
      {notice}
    </>
  );
}

/**
 * Attaches helpers and parts to the dialog, so that they can be reached through the one export.
 */
export const PublishShiftsModal = Object.assign(Dialog, {
  PublishShiftType: PublishShiftsPage.PublishShiftType,
  ShiftRowItem,
  formatDateHeader,
  publishShiftTypeSelector,
});
