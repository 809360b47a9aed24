/*
 * Turns each subscribed GraphQL operation into a channel on a websocket that every link instance
 * shares. A subscription reads the session token, takes or builds the consumer for that token, and
 * feeds the channel's messages to its observer. The consumers live in the module, so disposing of
 * them ends the connection for all links. Whoever follows the connection is told of changes and
 * then asks for the current consumer.
 */
import { ApolloLink } from '@apollo/client';
import { print } from '@apollo/client/utilities';
import { Observable } from 'rxjs';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { CurrentSession } from '#/graphql/CurrentSession';
import { CableConsumer } from '#/graphql/links/CableConsumer';
import { RandomId } from '#/graphql/RandomId';

type ConnectionParameters = Record<string, unknown>;

type AnyCableOptions = {
  uri: string;
  channelName?: string;
  actionName?: string;
  /**
   * A function is called anew for each subscription, with its operation.
   */
  connectionParams?: ConnectionParameters | ((operation: ApolloLink.Operation) => ConnectionParameters);
};

export type SubscriptionContext = {
  /** The server tells events from now on. Comes again after each lost connection. */
  onStart?: () => void;
};

/**
 * Unless `more` is exactly true, the message is the last one.
 */
type ServerMessage = { result?: { data?: object | null; errors?: unknown }; more?: boolean };

/** One connection for a session token, whoever subscribes. */
const consumers = new Map<string, CableConsumer>();
const consumerListeners = new Set<() => void>();

function tellConsumerListeners() {
  // The copy keeps a listener that is added during the round from being called in it.
  for (const listener of [...consumerListeners]) listener();
}

/** Carries subscriptions over ActionCable: one channel for each, on the connection of the current session. */
export class AnyCableLink extends ApolloLink {
  private readonly uri: string;
  private readonly channelName: string;
  private readonly actionName: string;
  private readonly connectionParams: NonNullable<AnyCableOptions['connectionParams']>;

  constructor({ uri, channelName, actionName, connectionParams }: AnyCableOptions) {
    super();
    this.uri = uri;
    this.channelName = channelName ?? 'GraphqlChannel';
    this.actionName = actionName ?? 'execute';
    this.connectionParams = connectionParams ?? {};
  }

  static make(options: AnyCableOptions): AnyCableLink {
    return new AnyCableLink(options);
  }

  static getCurrentConsumer(): CableConsumer | undefined {
    return consumers.get(CurrentSession.getToken() ?? '');
  }

  /** Calls the listener whenever a connection is made or given up. */
  static onConsumerChange(listener: () => void): () => void {
    consumerListeners.add(listener);
    return () => void consumerListeners.delete(listener);
  }

  static disposeConsumers(): void {
    for (const [token, consumer] of [...consumers]) {
      // Removed first, because `close` emits its event synchronously: a listener that asks for the
      // current consumer then no longer finds this one.
      consumers.delete(token);
      consumer.close('changedJWTToken');
    }
    tellConsumerListeners();
  }

  private getConsumer(token: string): CableConsumer {
    const current = consumers.get(token);
    if (current) return current;
    // The token is part of the handshake, so a new one needs a new socket, and the old one goes
    // first. Listeners therefore run twice: once with no connection, once with the new one.
    AnyCableLink.disposeConsumers();
    // With pings expected every 5000 ms, the consumer drops a connection after 12,500 ms of
    // silence.
    const consumer = new CableConsumer({
      url: this.uri,
      protocols: ['actioncable-v1-json', token],
      pingInterval: 5000,
    });
    consumers.set(token, consumer);
    tellConsumerListeners();
    return consumer;
  }

  override request(operation: ApolloLink.Operation): Observable<ApolloLink.Result> {
    // All of this runs on subscribing, so the token is the one of that moment and not of the call
    // to `request`.
    return new Observable((observer) => {
      const token = CurrentSession.getToken();
      // Without a session there is nothing to hear.
      if (!token) return observer.complete();

      const { connectionParams } = this;
      const { onStart } = operation.getContext() as SubscriptionContext;
      let isStarted = false;
      // The consumer keys channels by the JSON of their parameters. Without an id of its own, a
      // second equal subscription would replace the handlers of the first.
      const channelId = RandomId.make();
      const parameters = {
        channel: this.channelName,
        channelId,
        workspace_id: AppStoreSetup.getAppState().session.workspace?.id,
        ...(typeof connectionParams === 'function' ? connectionParams(operation) : connectionParams),
      };
      const channel = this.getConsumer(token).join(parameters, {
        // Runs after each reconnection too, so the query is sent again and `onStart` is due again.
        // `join` never calls it synchronously, so `channel` is assigned by then.
        connected: () => {
          isStarted = false;
          channel.perform(this.actionName, {
            query: print(operation.query),
            variables: operation.variables,
            operationName: operation.operationName,
          });
        },
        received: (message) => {
          const { result, more } = (message ?? {}) as ServerMessage;
          // A subscription begins with `{data: {}}`. The client would fill that from its cache, with the last event.
          const isEvent = Object.keys(result?.data ?? {}).length > 0;
          if (isEvent || result?.errors) observer.next(result as ApolloLink.Result);
          // An event that comes with the last message has been delivered by now. Completing also
          // runs the teardown below, which leaves the channel.
          if (more !== true) return observer.complete();
          if (!isStarted) onStart?.();
          isStarted = true;
        },
        rejected: () => console.log('Rejected subscription channel:', channelId),
        disconnected: (willReconnect) =>
          console.log('Disconnected subscription: ', channelId, ' - Reconnect:', willReconnect),
      });
      return () => channel.unsubscribe();
    });
  }
}
