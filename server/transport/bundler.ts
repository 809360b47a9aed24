import { type IncomingMessage, type ServerResponse, request as send } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';

/**
 * While the application is worked on, its bundler runs on a port of its own. Everything that isn't the server's is
 * passed on to it, so that one address serves all and the application finds its server beside itself.
 */
export function passToBundler(origin: string, path: string, from: IncomingMessage, to: ServerResponse): void {
  const { hostname, port, host } = new URL(origin);
  const passed = send(
    { hostname, port, path, method: from.method, headers: { ...from.headers, host, origin } },
    (answer) => {
      to.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.pipe(to);
    },
  );
  passed.on('error', () => {
    // Whoever opens the page before the bundler has started sees the application come by itself.
    if (!to.headersSent) to.writeHead(503, { 'Content-Type': 'text/plain; charset=utf-8', Refresh: '1' });
    to.end('The application is starting…');
  });
  from.pipe(passed);
}

/** The bundler's own websockets, which bring changes into the running application. */
export function passSocketToBundler(
  origin: string,
  request: IncomingMessage,
  socket: Duplex,
  head: Buffer,
): void {
  const { hostname, port, host } = new URL(origin);
  const passed = connect(Number(port), hostname, () => {
    const headers = { ...request.headers, host, origin };
    const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}`);
    passed.write(`${request.method} ${request.url} HTTP/1.1\r\n${lines.join('\r\n')}\r\n\r\n`);
    passed.write(head);
    passed.pipe(socket);
    socket.pipe(passed);
  });
  for (const end of [passed, socket]) {
    end.on('error', () => {
      passed.destroy();
      socket.destroy();
    });
  }
}
