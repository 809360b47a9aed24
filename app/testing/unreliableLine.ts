import type { AddressInfo } from 'node:net';
import { connect, createServer, type Socket } from 'node:net';

/** A line between an application and its server that can be cut, also in the middle of an answer. */
export async function unreliableLine(serverPort: number, ownPort = 0) {
  const sockets = new Set<Socket>();
  let isUp = true;
  /** So many bytes of answers still come through, and then the line is cut once. */
  let cutAfter = Number.POSITIVE_INFINITY;
  /** How long the next answer lies on the line, in milliseconds, while others pass it. */
  let delay = 0;

  const hangUp = () => {
    for (const socket of sockets) socket.destroy();
    sockets.clear();
  };
  const line = createServer((phone) => {
    if (!isUp) return void phone.destroy();
    const server = connect(serverPort, '127.0.0.1');
    for (const [socket, other] of [
      [phone, server],
      [server, phone],
    ] as const) {
      sockets.add(socket);
      socket.on('error', () => other.destroy());
      socket.on('close', () => {
        sockets.delete(socket);
        other.destroy();
      });
    }
    phone.pipe(server);
    server.on('data', (data) => {
      if (delay > 0) {
        const late = () => void (phone.writable && phone.write(data));
        setTimeout(late, delay);
        delay = 0;
        return;
      }
      if (data.length < cutAfter) {
        cutAfter -= data.length;
        return void phone.write(data);
      }
      phone.write(data.subarray(0, cutAfter), hangUp);
      cutAfter = Number.POSITIVE_INFINITY;
    });
  });
  await new Promise<void>((resolve) => line.listen(ownPort, '127.0.0.1', resolve));

  return {
    port: (line.address() as AddressInfo).port,
    cut() {
      isUp = false;
      hangUp();
    },
    restore() {
      isUp = true;
    },
    cutNextAnswerAfter(bytes: number) {
      cutAfter = bytes;
    },
    delayNextAnswer(milliseconds: number) {
      delay = milliseconds;
    },
    async close() {
      hangUp();
      await new Promise((resolve) => line.close(resolve));
    },
  };
}
