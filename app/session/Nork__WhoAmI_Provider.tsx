import { useApolloClient } from '@apollo/client/react';
import type { NavigationState, PartialState } from '@react-navigation/native';
import { Fragment, type PropsWithChildren, useEffect, useMemo, useRef, useState } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { useFollowsContent } from '#/core/useFollowsContent';
import { useLatest } from '#/core/useLatest';
import { SessionAnswersLink } from '#/graphql/links/SessionAnswersLink';
import { WorkspaceQuery } from '#/graphql/SharedOperations.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { appState } from '#/platform/appState';
import { connection } from '#/platform/connection';
import { askServer } from '#/session/askServer';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { DateSettings } from '#/session/DateSettings';
import { LogOutHooks } from '#/session/LogOutHooks';
import { AbilitiesQuery, WhoAmIQuery } from '#/session/session.generated';

type AnyState = NavigationState | PartialState<NavigationState>;

/** Gives the function that brings one's own roles and rights up to date, after a change to them. */
export function useRefreshRights(): () => void {
  const client = useApolloClient();
  const dispatch = AppStore.useDispatch();
  return () => {
    askServer(client, WhoAmIQuery, ({ whoami }) => {
      if (whoami) dispatch(AppAction.Session.SetUser(whoami));
    });
    askServer(client, AbilitiesQuery, ({ abilities }) => {
      dispatch(AppAction.Session.SetAbilities(abilities));
    });
  };
}

/** Whether something lies over the first screen of a tab: a record, a conversation, a form. */
function isAway(): boolean {
  let state: AnyState | undefined = navigate.ref.isReady() ? navigate.ref.getRootState() : undefined;
  while (state) {
    const { index = 0 }: AnyState = state;
    if (state.type === 'stack' && index > 0) return true;
    state = state.routes[index]?.state;
  }
  return false;
}

/** Others change roles and settings, and a phone's application runs for weeks. */
const staleAfter = 5 * 60_000;
/** A refusal says that something has changed, but can come with each of many requests. */
const refusalPause = 10_000;

/**
 * A number that rises when the session is to be read again: on the way to another screen, on the return to the
 * application or of the connection, and when the server refuses something. Nothing may change under somebody who is
 * typing, so that waits until they are back on the first screen of a tab. `take` makes a change that was read, unless
 * they have left that again; then it will be read once more.
 */
function useRounds() {
  const [round, setRound] = useState(0);
  const isDue = useRef(false);
  useEffect(() => {
    let readAt = Date.now();
    function readIfDue() {
      if (!isDue.current || isAway()) return;
      isDue.current = false;
      readAt = Date.now();
      setRound((before) => before + 1);
    }
    function readAfter(pause: number) {
      if (Date.now() - readAt >= pause) isDue.current = true;
      readIfDue();
    }
    const leave = [
      appState.subscribe((state) => state === 'active' && readAfter(staleAfter)),
      connection.subscribe((isOnline) => isOnline && readAfter(staleAfter)),
      SessionAnswersLink.onRefusal(() => readAfter(refusalPause)),
      // Also on a phone that stays in front all day: its new shifts take the company's zone.
      navigate.ref.addListener('state', () => readAfter(staleAfter)),
    ];
    return () => {
      for (const end of leave) end();
    };
  }, []);

  function take(change: () => void) {
    if (round > 0 && isAway()) isDue.current = true;
    else change();
  }
  return [round, take] as const;
}

/**
 * Around all signed-in screens. It shows them at once, with the session as it was saved, and brings the session up to
 * date with the server; a session that the server no longer knows ends here.
 */
export function Nork__WhoAmI_Provider({ children }: PropsWithChildren) {
  const client = useApolloClient();
  const dispatch = AppStore.useDispatch();
  const [logOut] = LogOutHooks.useLogOut();
  const language = AppStore.useSelector((state) => state.session.language);
  const userId = AppStore.useSelector((state) => state.session.user?.id);
  const { id: workspaceId, settings } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const { weekStartsOn } = settings;
  const [round, take] = useRounds();

  // Before the first drawing: screens keep the week with which they begin.
  useMemo(() => DateSettings.apply(language, weekStartsOn), [language, weekStartsOn]);

  const logOutWithNotice = useLatest(async () => {
    // Leaving takes all banners along.
    await logOut();
    FlashMessage.showCustomMessage({
      type: 'warning',
      message: t('session_expired'),
      description: t('session_expired_message'),
    });
  });

  // The first request loads and prepares much.
  const follows = useFollowsContent();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each round asks again
  useEffect(() => {
    if (!follows) return undefined;
    return askServer(client, WhoAmIQuery, ({ whoami }) => {
      if (whoami) take(() => dispatch(AppAction.Session.SetUser(whoami)));
      else logOutWithNotice();
    });
  }, [client, dispatch, follows, round]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: both speak of one account in the workspace that is named
  useEffect(() => {
    if (!follows) return undefined;
    const leave = [
      askServer(client, WorkspaceQuery, ({ workspace }) => {
        if (workspace) take(() => dispatch(AppAction.Session.SetWorkspace(workspace)));
        else logOutWithNotice();
      }),
      askServer(client, AbilitiesQuery, ({ abilities }) =>
        take(() => dispatch(AppAction.Session.SetAbilities(abilities))),
      ),
    ];
    return () => {
      for (const end of leave) end();
    };
  }, [client, dispatch, follows, workspaceId, userId, round]);

  // Another first day of the week builds all screens anew.
  return <Fragment key={weekStartsOn}>{children}</Fragment>;
}
