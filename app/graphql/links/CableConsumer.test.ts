/*
 * Runs the consumer against a real websocket server in the same process, which knows just enough
 * of the protocol: a welcome, and a confirmation for each subscription. Commands and confirmations
 * are recorded in order for each connection, and the tests read that record.
 */
import type { AddressInfo } from 'node:net';
import { WebSocket, WebSocketServer } from 'ws';
import { CableConsumer } from '#/graphql/links/CableConsumer';

let server: WebSocketServer;
let consumer: CableConsumer;
/** What the server has been told, one list for each connection. */
let told: string[][];

beforeEach(async () => {
  // The consumer builds its socket from the global `WebSocket`, so this must come before it is
  // constructed.
  Object.assign(globalThis, { WebSocket });
  told = [];
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  server = new WebSocketServer({ port: 0 });
  await new Promise((resolve) => server.once('listening', resolve));
  server.on('connection', (socket) => {
    const commands: string[] = [];
    told.push(commands);
    socket.send('{"type":"welcome"}');
    socket.on('message', (data) => {
      const { command, identifier } = JSON.parse(String(data));
      const { channel } = JSON.parse(identifier);
      commands.push(`${command} ${channel}`);
      if (command !== 'subscribe') return;
      const confirm = () => {
        commands.push(`confirm ${channel}`);
        socket.send(JSON.stringify({ type: 'confirm_subscription', identifier }));
      };
      // The delay leaves a test time to leave a channel that is not yet confirmed.
      setTimeout(confirm, 20);
    });
  });
  const url = `ws://127.0.0.1:${(server.address() as AddressInfo).port}`;
  consumer = new CableConsumer({ url, protocols: [], pingInterval: 5000 });
});

afterEach(() => {
  consumer.close('the end');
  server.close();
});

const join = (channel: string) =>
  new Promise<void>((resolve) => {
    const ignore = () => {};
    consumer.join(
      { channel },
      { connected: resolve, received: ignore, rejected: ignore, disconnected: ignore },
    );
  });

test('a new channel wakes a connection that the server had ended for good, and the older channels with it', async () => {
  await join('older');
  // Listens before the server ends the connection, or the event could be missed.
  const ended = new Promise<void>((resolve) => consumer.on('close', resolve));
  for (const socket of server.clients) socket.send('{"type":"disconnect","reconnect":false}');
  await ended;
  await join('newer');
  // Index 1 is the second connection; its welcome subscribes the channels in the order they
  // joined.
  expect(told[1]?.filter((command) => command.startsWith('subscribe'))).toEqual([
    'subscribe older',
    'subscribe newer',
  ]);
});

test('a channel that is left before the server has confirmed it is closed there, too', async () => {
  await join('first');
  const ignore = () => {};
  const handlers = { connected: ignore, received: ignore, rejected: ignore, disconnected: ignore };
  // Nothing is sent here: the consumer unsubscribes only when the confirmation arrives for a
  // channel it no longer has.
  consumer.join({ channel: 'left' }, handlers).unsubscribe();
  await join('last');
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(told[0]?.filter((command) => command.endsWith('left'))).toEqual([
    'subscribe left',
    'confirm left',
    'unsubscribe left',
  ]);
});
