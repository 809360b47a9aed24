import { ApolloClient, ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { GraphqlCache } from '#/graphql/cache/GraphqlCache';
import { AuthContextLink } from '#/graphql/links/AuthContextLink';
import { HeldAnswersLink } from '#/graphql/links/HeldAnswersLink';
import { HttpLink } from '#/graphql/links/HttpLink';
import { QueryErrorsLink } from '#/graphql/links/QueryErrorsLink';
import { ReadableAnswersLink } from '#/graphql/links/ReadableAnswersLink';
import { SentOnceLink } from '#/graphql/links/SentOnceLink';
import { SerialLink } from '#/graphql/links/SerialLink';
import { SessionAnswersLink } from '#/graphql/links/SessionAnswersLink';
import { WebsocketLink } from '#/graphql/links/WebsocketLink';
import { LateAnswers } from '#/graphql/offline/LateAnswers';
import { LocalQueueLink } from '#/graphql/offline/LocalQueueLink';
import { OfflineQueue } from '#/graphql/offline/OfflineQueue';
import { PunchRecords } from '#/graphql/offline/PunchRecords';
import { UploadLink } from '#/graphql/upload/UploadLink';

// The client wants to know its defaults by their types too.
declare module '@apollo/client' {
  export namespace ApolloClient {
    export namespace DeclareDefaultOptions {
      interface Query {
        errorPolicy: 'all';
      }
      interface Mutate {
        errorPolicy: 'all';
      }
    }
  }
}

// Without them the client gives addresses in place of its messages.
if (__DEV__) {
  const { loadDevMessages, loadErrorMessages } = require('@apollo/client/dev');
  loadDevMessages();
  loadErrorMessages();
}

const { cache } = GraphqlCache;

const norkUploadLink = UploadLink.make();
const contextLink = AuthContextLink.make();
const terminatingLink = HttpLink.make();
const websocketLink = WebsocketLink.use();

/** The way to the server, for queued changes too. */
const sendingLink = ApolloLink.from([norkUploadLink, contextLink, terminatingLink]);

const offlineQueue = OfflineQueue.create({
  cache,
  saveCache: GraphqlCache.createCachePersistor().save,
  send: (request) => ApolloLink.execute(sendingLink, request, { client }),
  readAgain: (id) => PunchRecords.readAgain(client, id),
});
const norkLocalQueueLink = LocalQueueLink.make(offlineQueue);

const mainLink = ApolloLink.from([
  QueryErrorsLink.make(),
  SerialLink.make(),
  norkLocalQueueLink,
  SentOnceLink.make(),
  sendingLink,
]);

/** An answer changes what lies under the queued punches, as soon as the client has written it. */
const answersLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(tap(() => setTimeout(offlineQueue.refresh))),
);

const link = ApolloLink.from([
  LateAnswers.link,
  ReadableAnswersLink.make(),
  SessionAnswersLink.make(),
  answersLink,
  HeldAnswersLink.link,
  ApolloLink.split(({ operationType }) => operationType === 'subscription', websocketLink, mainLink),
]);

const client = new ApolloClient({
  link,
  cache,
  devtools: { enabled: false },
  defaultOptions: {
    // The error policy stays at "none": with any other a lost connection would take cached data off the screen.
    watchQuery: { fetchPolicy: 'cache-and-network' },
    query: { fetchPolicy: 'network-only', errorPolicy: 'all', context: { keepErrors: true } },
    mutate: { errorPolicy: 'all' },
  },
});

/** The one client, and the links between it and the server. */
export const GraphqlClientSetup = {
  client,
  cache,
  link,
  mainLink,
  norkLocalQueueLink,
  norkUploadLink,
  contextLink,
  terminatingLink,
  websocketLink,
  offlineQueue,
};
