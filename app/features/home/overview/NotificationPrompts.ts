import { addHours, addMinutes, differenceInMinutes, startOfHour } from 'date-fns';
import { useEffect, useRef } from 'react';
import { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { DateFormat } from '#/core/time/DateFormat';
import { GroupsNorkQuery, UsersNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { NotificationOccasions } from '#/session/NotificationOccasions';

const notificationPermissionRequestedEventsSelector = (state: AppStoreState) =>
  state.notificationPermission.requestedEvents;

/** The reminder of a shift that starts at the next full or half hour. */
function sampleReminder(now: Date, position?: string) {
  const nextHour = startOfHour(addHours(now, 1));
  const start = differenceInMinutes(nextHour, now) > 30 ? addMinutes(nextHour, -30) : nextHour;
  const distance = differenceInMinutes(start, now);
  return {
    title: t('request_notifications_permission_screen.content.employee.title', { distance }),
    body: [`${DateFormat.format(start, 'h:mm')} ${DateFormat.formatAP(start)}`, position]
      .filter(Boolean)
      .join(' | '),
  };
}

/** Calls once, as soon as what the sample names has been loaded. */
function useOnceLoaded(isLoading: boolean, prepare: () => void) {
  const isDone = useRef(false);
  useEffect(() => {
    if (isLoading || isDone.current) return;
    isDone.current = true;
    prepare();
  });
}

function useEmployeeRequestNotificationPermissionPrompt(): void {
  const { id: userId } = CurrentUserHooks.useCurrentUser();
  const groups = GroupsNorkQuery.use({ filter: { seed: true, userId } }, { fetchPolicy: 'cache-first' });
  const requestedEvents = AppStore.useSelector(notificationPermissionRequestedEventsSelector);
  const dispatch = AppStore.useDispatch();
  useOnceLoaded(groups.initialLoading, () => {
    if (requestedEvents?.length) return;
    const position = groups.item?.userGroups?.[0] ?? groups.item?.workspaceGroups?.[0];
    dispatch(AppAction.NotificationPermission.SetData(sampleReminder(new Date(), position?.name)));
  });
}

function Employee() {
  useEmployeeRequestNotificationPermissionPrompt();
  return null;
}

function Manager() {
  const { initialLoading } = UsersNorkQuery.use({}, { fetchPolicy: 'cache-first' });
  useOnceLoaded(initialLoading, NotificationOccasions.useRequestNotificationPermissionOnEvent('firstOpen'));
  return null;
}

/**
 * Each home prepares the sample that the question about notifications shows. These are components, which can follow its
 * content: they watch lists whose every page would render the whole home again.
 */
export const NotificationPrompts = { sampleReminder, Employee, Manager };
