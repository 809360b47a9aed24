import { useApolloClient } from '@apollo/client/react';
import { Fragment, type PropsWithChildren, useEffect, useEffectEvent, useMemo } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { useFollowsContent } from '#/core/useFollowsContent';
import { WorkspaceQuery } from '#/graphql/SharedOperations.generated';
import { t } from '#/i18n/I18n';
import { askServer } from '#/session/askServer';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { DateSettings } from '#/session/DateSettings';
import { LogOutHooks } from '#/session/LogOutHooks';
import { AbilitiesQuery, WhoAmIQuery } from '#/session/session.generated';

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

/**
 * Around all signed-in screens. It shows them at once, with the session as it was saved, and brings the session up to
 * date with the server; a session that the server no longer knows ends here.
 */
export function Nork__WhoAmI_Provider({ children }: PropsWithChildren) {
  const client = useApolloClient();
  const dispatch = AppStore.useDispatch();
  const [logOut] = LogOutHooks.useLogOut();
  const language = AppStore.useSelector((state) => state.session.language);
  const { id: workspaceId, settings } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const { weekStartsOn } = settings;

  // Before the first drawing: screens keep the week with which they begin.
  useMemo(() => DateSettings.apply(language, weekStartsOn), [language, weekStartsOn]);

  const logOutWithNotice = useEffectEvent(async () => {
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
  useEffect(() => {
    if (!follows) return;
    return askServer(client, WhoAmIQuery, ({ whoami }) => {
      if (whoami) dispatch(AppAction.Session.SetUser(whoami));
      else logOutWithNotice();
    });
  }, [client, dispatch, follows]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: both speak of the workspace that the request names
  useEffect(() => {
    if (!follows) return;
    const leave = [
      askServer(client, WorkspaceQuery, ({ workspace }) => {
        if (workspace) dispatch(AppAction.Session.SetWorkspace(workspace));
        else logOutWithNotice();
      }),
      askServer(client, AbilitiesQuery, ({ abilities }) =>
        dispatch(AppAction.Session.SetAbilities(abilities)),
      ),
    ];
    return () => {
      for (const end of leave) end();
    };
  }, [client, dispatch, follows, workspaceId]);

  // Another first day of the week builds all screens anew.
  return <Fragment key={weekStartsOn}>{children}</Fragment>;
}
