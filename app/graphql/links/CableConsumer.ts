import { appState } from '#/platform/appState';
import { connection } from '#/platform/connection';

/**
 * `connect`: the server has welcomed us. `keepalive`: it is still there. `disconnect`: the connection was lost
 * and is being restored. `close`: it is given up.
 */
export type CableEvent = 'connect' | 'keepalive' | 'disconnect' | 'close';

type ChannelHandlers = {
  /** The server has let us in. Comes again after each lost connection. */
  connected: () => void;
  received: (message: unknown) => void;
  rejected: () => void;
  disconnected: (willReconnect: boolean) => void;
};

type Channel = { perform: (action: string, payload: object) => void; unsubscribe: () => void };

type CableOptions = { url: string; protocols: string[]; pingInterval: number };

type ServerMessage = {
  type?: string;
  identifier?: string;
  message?: unknown;
  reconnect?: boolean;
};

const firstDelay = 1000;
const longestDelay = 30_000;

function parse(data: unknown): ServerMessage {
  try {
    const message = JSON.parse(String(data));
    return typeof message === 'object' && message !== null ? message : {};
  } catch {
    return {};
  }
}

/**
 * A connection that speaks ActionCable's protocol and joins any number of channels. While it has channels it
 * comes back by itself after each loss.
 */
export class CableConsumer {
  private socket: WebSocket | undefined;
  private welcomed = false;
  /** False once the server wants no further attempt. */
  private willReconnect = true;
  private attempts = 0;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private readonly channels = new Map<string, ChannelHandlers>();
  /** The channels that the server has let us into. */
  private readonly confirmed = new Set<string>();
  private readonly listeners = new Map<CableEvent, Set<() => void>>();
  private readonly leaveDevice: (() => void)[];

  constructor(private readonly options: CableOptions) {
    this.leaveDevice = [
      connection.subscribe((isOnline) => isOnline && this.hurry()),
      appState.subscribe((state) => state === 'active' && this.hurry()),
    ];
    this.open();
  }

  on(event: CableEvent, listener: () => void): () => void {
    const listeners = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, listeners.add(listener));
    return () => void listeners.delete(listener);
  }

  /** Also wakes a connection that was given up, and with it all its other channels. */
  join(parameters: object, handlers: ChannelHandlers): Channel {
    const identifier = JSON.stringify(parameters);
    this.channels.set(identifier, handlers);
    if (this.welcomed) this.send({ command: 'subscribe', identifier });
    if (!this.willReconnect) {
      this.willReconnect = true;
      this.hurry();
    }
    return {
      perform: (action, payload) =>
        this.send({ command: 'message', identifier, data: JSON.stringify({ ...payload, action }) }),
      unsubscribe: () => {
        this.channels.delete(identifier);
        // The server may not know the channel before it has confirmed it.
        if (this.confirmed.delete(identifier)) this.send({ command: 'unsubscribe', identifier });
      },
    };
  }

  /** For good. */
  close(reason: string): void {
    this.willReconnect = false;
    for (const leave of this.leaveDevice) leave();
    this.drop(reason);
    this.channels.clear();
  }

  private emit(event: CableEvent): void {
    for (const listener of [...(this.listeners.get(event) ?? [])]) listener();
  }

  private send(command: object): void {
    this.socket?.send(JSON.stringify(command));
  }

  private open(): void {
    const socket = new WebSocket(this.options.url, this.options.protocols);
    this.socket = socket;
    socket.onmessage = ({ data }) => this.receive(parse(data));
    socket.onclose = () => this.drop();
    socket.onerror = () => {};
    this.watch();
  }

  /** A connection that stays silent for more than two pings is dead, whatever the device thinks of it. */
  private watch(): void {
    this.wait(this.options.pingInterval * 2.5, () => this.drop());
  }

  private wait(milliseconds: number, then: () => void): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(then, milliseconds);
  }

  /** Tries at once where it would have waited: the device has just come back. */
  private hurry(): void {
    if (this.socket || !this.willReconnect) return;
    this.attempts = 0;
    this.open();
  }

  private drop(reason?: string): void {
    const { socket } = this;
    if (!socket && this.willReconnect) return;
    clearTimeout(this.timer);
    this.socket = undefined;
    if (socket) {
      // A dead connection may take minutes to say that it is closed.
      socket.onmessage = null;
      socket.onclose = null;
      socket.close(1000, reason);
    }
    const wasWelcomed = this.welcomed;
    this.welcomed = false;
    this.confirmed.clear();
    if (wasWelcomed) {
      for (const handlers of [...this.channels.values()]) handlers.disconnected(this.willReconnect);
    }
    if (!this.willReconnect) this.emit('close');
    else {
      const delay = Math.min(longestDelay, firstDelay * 2 ** this.attempts++);
      this.wait(delay * (0.75 + Math.random() / 2), () => this.open());
      this.emit('disconnect');
    }
  }

  private receive({ type, identifier = '', message, reconnect }: ServerMessage): void {
    this.watch();
    switch (type) {
      case 'welcome':
        this.welcomed = true;
        this.attempts = 0;
        for (const channel of this.channels.keys()) this.send({ command: 'subscribe', identifier: channel });
        this.emit('connect');
        return;
      case 'ping':
        this.emit('keepalive');
        return;
      case 'disconnect':
        this.willReconnect = reconnect !== false;
        this.drop();
        return;
      case 'confirm_subscription': {
        const channel = this.channels.get(identifier);
        if (channel) {
          this.confirmed.add(identifier);
          channel.connected();
        } else {
          this.send({ command: 'unsubscribe', identifier });
        }
        return;
      }
      case 'reject_subscription':
        this.channels.get(identifier)?.rejected();
        this.channels.delete(identifier);
        return;
      default:
        if (message !== undefined) this.channels.get(identifier)?.received(message);
    }
  }
}
