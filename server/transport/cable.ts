/*
 * Carries GraphQL subscriptions over websockets. An upgrade request on the cable path gives a
 * token and becomes a connection, which turns away unknown people before it takes commands. A
 * client must subscribe to a channel before it can execute a query on it; from then on the
 * company's events reach the client as results. The map of channels holds what ends each
 * subscription, and closing the socket ends them all.
 */
import type { Server as HttpServer } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import type { Company, Request } from '#server/core/company';
import { readDocument } from '#server/core/documents';
import { contextForHeader } from '#server/rules/session';

export const cablePath = '/cable';
const subProtocol = 'actioncable-v1-json';
const pingEvery = 3000;
const largestMessage = 1_000_000;

/**
 * `identifier` and `data` are JSON texts inside the JSON message. The identifier's exact text is
 * the key of its channel, so the same content written differently is another channel.
 */
interface Command {
  command: 'subscribe' | 'unsubscribe' | 'message';
  identifier: string;
  data?: string;
}

/** One GraphQL subscription lives on each channel subscription. */
class Connection {
  /** The open channels by identifier, with what ends their subscription. */
  private readonly channels = new Map<string, () => void>();

  constructor(
    private readonly socket: WebSocket,
    private readonly company: Company,
    private readonly token: string,
    /** The address under which the server was reached. */
    private readonly reachedAt: string,
  ) {}

  /**
   * Results can still come while the socket closes, and are dropped then. Links with the company's
   * own origin are turned to the address that this client used.
   */
  private send(message: object): void {
    if (this.socket.readyState !== this.socket.OPEN) return;
    this.socket.send(JSON.stringify(message).replaceAll(this.company.files.origin, this.reachedAt));
  }

  private context(identifier: string) {
    const { workspace_id: workspaceId = '' } = JSON.parse(identifier);
    return contextForHeader(this.company, `Bearer ${this.token}@${workspaceId}`);
  }

  open(): void {
    // A broken frame closes its connection; without a listener it would end the process.
    this.socket.on('error', () => {});
    // Turned away before the timer and the other listeners exist, so nothing is left to clean up.
    if (!contextForHeader(this.company, `Bearer ${this.token}@`).me) {
      this.send({ type: 'disconnect', reason: 'unauthorized', reconnect: false });
      this.socket.close();
      return;
    }
    this.send({ type: 'welcome' });
    const pings = setInterval(
      () => this.send({ type: 'ping', message: Math.floor(Date.now() / 1000) }),
      pingEvery,
    );
    this.socket.on('message', (data) => {
      // Broken JSON, also inside `identifier` or `data`, ends the whole connection; a query that
      // fails is only answered with its errors.
      try {
        this.obey(JSON.parse(String(data)));
      } catch {
        this.send({ type: 'disconnect', reason: 'invalid_request', reconnect: false });
        this.socket.close();
      }
    });
    this.socket.on('close', () => {
      clearInterval(pings);
      for (const end of this.channels.values()) end();
    });
  }

  private obey({ command, identifier, data }: Command): void {
    if (command === 'subscribe') {
      const isGood =
        JSON.parse(identifier).channel === 'GraphqlChannel' && this.context(identifier).workspace;
      // The empty function marks the channel as open before any query runs. Subscribing again
      // keeps the query that runs there.
      if (isGood && !this.channels.has(identifier)) this.channels.set(identifier, () => {});
      this.send({ identifier, type: isGood ? 'confirm_subscription' : 'reject_subscription' });
    }
    if (command === 'unsubscribe') this.end(identifier);
    if (command === 'message' && this.channels.has(identifier)) {
      const { action, ...request } = JSON.parse(data ?? '{}');
      if (action === 'execute') this.execute(identifier, request);
    }
  }

  private end(identifier: string): void {
    this.channels.get(identifier)?.();
    this.channels.delete(identifier);
  }

  private execute(identifier: string, { query, variables, operationName }: Request): void {
    const answer = (result: object, more: boolean) => this.send({ identifier, message: { result, more } });
    try {
      const read = readDocument(this.company.schema, query);
      if (read.errors) {
        answer(read, false);
        return;
      }
      // The former query on this channel ends first, or both would send results under one
      // identifier. A document with errors returns above and leaves the former one running.
      this.channels.get(identifier)?.();
      const end = this.company.events.listen({
        document: read.document,
        variables,
        operationName,
        context: () => this.context(identifier),
        onResult: (result) => answer(result, true),
      });
      this.channels.set(identifier, end);
      // As real servers say that a subscription has begun.
      answer({ data: {} }, true);
    } catch (error) {
      answer({ errors: [{ message: error instanceof Error ? error.message : String(error) }] }, false);
    }
  }
}

/** Events over the websocket, spoken as ActionCable does. */
export function serveCable(server: HttpServer, company: Company): { disconnect(): void; close(): void } {
  const sockets = new WebSocketServer({
    noServer: true,
    maxPayload: largestMessage,
    // Only the protocol's name is agreed to, so the token isn't sent back as the chosen protocol.
    handleProtocols: (offered) => (offered.has(subProtocol) ? subProtocol : false),
  });
  server.on('upgrade', (request, socket, head) => {
    if (request.url?.split('?')[0] !== cablePath) return;
    const offered = (request.headers['sec-websocket-protocol'] ?? '').split(',').map((each) => each.trim());
    // Browsers can't set headers on a websocket, so the token comes among the protocols:
    // `actioncable-v1-json, abc` gives `abc`, in either order.
    const token = offered.find((each) => !each.startsWith('actioncable-')) ?? '';
    sockets.handleUpgrade(request, socket, head, (webSocket) =>
      new Connection(webSocket, company, token, `http://${request.headers.host}`).open(),
    );
  });
  const disconnect = () => {
    for (const socket of sockets.clients) socket.terminate();
  };
  return {
    disconnect,
    close() {
      disconnect();
      sockets.close();
    },
  };
}
