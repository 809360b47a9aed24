import { FlashMessage } from '#/core/FlashMessage';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { GraphQLRecords, type Wire } from '#/graphql/GraphQLRecords';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { AuthorizationHeader } from '#/graphql/links/AuthorizationHeader';
import { WorkspaceQuery } from '#/graphql/SharedOperations.generated';
import { t } from '#/i18n/I18n';
import { type HandedSession, handedSession } from '#/platform/handedSession';
import { SessionSwitch } from '#/session/SessionSwitch';
import { WhoAmIQuery } from '#/session/session.generated';

let takes = 0;

/** Signs whoever holds the phone out, and the other person in as if they had entered a code. */
async function takeOver({ jwtToken, expiredAt, workspaceId }: HandedSession): Promise<void> {
  const take = ++takes;
  if (AppStoreSetup.getAppState().session.signedIn) SessionSwitch.leave();
  // Emptying the former person's cache comes first: it ends every query on its way.
  await new Promise((resolve) => setTimeout(resolve));

  const headers = { Authorization: AuthorizationHeader.write(jwtToken, workspaceId) };
  // The same question is on its way for somebody else, perhaps.
  const context = { headers, queryDeduplication: false };
  async function ask<Data>(query: GraphQLDocument<Data, Record<string, never>>) {
    const answer = await GraphqlClientSetup.client.query({
      query,
      context,
      fetchPolicy: 'no-cache',
    });
    return GraphQLRecords.read(answer.data as Wire<Data> | undefined);
  }
  const [me, place] = await Promise.all([ask(WhoAmIQuery), ask(WorkspaceQuery)]);
  // Several in a row: the last one counts.
  if (take !== takes) return;
  if (!me?.whoami || !place?.workspace) return void FlashMessage.showErrorMessage(t('network_error'));
  SessionSwitch.enter({
    jwtToken,
    expiredAt: new Date(expiredAt),
    whoami: me.whoami,
    workspaces: [place.workspace],
  });
}

/** Waits for sign-ins from outside the application. Gives the way to end that. */
const listen = () => handedSession.subscribe(takeOver);

export const HandedSessions = { listen, takeOver };
