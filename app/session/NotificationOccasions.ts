import { addDays } from 'date-fns/addDays';
import { useEffect, useRef } from 'react';
import { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import type { NotificationPermissionEvent } from '#/core/store/NotificationPermissionSlice';
import { DateFormat } from '#/core/time/DateFormat';
import { useLatest } from '#/core/useLatest';
import { UsersNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { buildSettings } from '#/platform/buildSettings';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

const notificationPermissionStateSelector = (state: AppStoreState) => state.notificationPermission;

const staffDomain = buildSettings.STAFF_EMAIL_DOMAIN;

/** Somebody whose name people know. */
function useFirstEmployee() {
  const { id } = CurrentUserHooks.useCurrentUser();
  const { items } = UsersNorkQuery.use({}, { fetchPolicy: 'cache-first' });
  return items.find((user) => user.id !== id && !(staffDomain && user.email?.includes(staffDomain)));
}

const samples = {
  publishShift: ['shift_request', 3],
  visitShiftRequest: ['shift_request', 3],
  visitLeaveRequest: ['leave_request', 3],
  visitTimesheet: ['timesheet', -3],
  firstOpen: ['timesheet', -3],
} as const satisfies Record<NotificationPermissionEvent, unknown>;

/** A notification of the kind that the event would bring later on. */
function useNotificationInfo(event: NotificationPermissionEvent): readonly [title: string, body: string] {
  const employeeName = useFirstEmployee()?.name ?? t('employee');
  const [kind, days] = samples[event] ?? samples.firstOpen;
  const time = DateFormat.format(addDays(new Date(), days), 'iii, dd MMM');
  const texts = `request_notifications_permission_screen.content.manager.${kind}` as const;
  return [t(`${texts}.title`), t(`${texts}.body`, { employeeName, time })];
}

type State = AppStoreState['notificationPermission'];

/** Prepares the question, once for each event. Whether and when it is asked is the application's matter. */
function usePrepare(event: NotificationPermissionEvent) {
  const [title, body] = useNotificationInfo(event);
  const dispatch = AppStore.useDispatch();
  return ({ requested, requestedEvents }: State) => {
    if (requested || requestedEvents?.includes(event)) return;
    dispatch(AppAction.NotificationPermission.SetData({ title, body }));
    dispatch(AppAction.NotificationPermission.AddRequestedEvent(event));
  };
}

/** Gives the call that says: here a notification would have helped. */
function useRequestNotificationPermissionOnEvent(event: NotificationPermissionEvent): () => void {
  const prepare = usePrepare(event);
  const state = AppStore.useSelector(notificationPermissionStateSelector);
  return () => prepare(state);
}

/** Says it when the caller closes, unless the question was settled when it opened. */
function useRequestNotificationPermissionOnEventOnUnmounted(event: NotificationPermissionEvent): void {
  // The colleague's name comes with the first answer, after the opening.
  const prepare = useLatest(usePrepare(event));
  const atOpening = useRef(AppStore.useSelector(notificationPermissionStateSelector));
  useEffect(() => () => prepare(atOpening.current), []);
}

/** The occasions on which people see what notifications are good for. */
export const NotificationOccasions = {
  useFirstEmployee,
  useNotificationInfo,
  notificationPermissionStateSelector,
  useRequestNotificationPermissionOnEvent,
  useRequestNotificationPermissionOnEventOnUnmounted,
};
