/*
 * Turns the command line into options for `startServer`, prints the address it gives back, stops
 * the server on a signal, and brings failures to one handler that prints a message and sets the
 * exit code.
 */
import { parseArgs } from 'node:util';
import { startServer } from './start';

const usage = `Starts the local server with its sample company.

  --port 4000      where it listens
  --host 0.0.0.0   lets other devices in
  --data .data     where it keeps what people did
  --fresh          begins with a fresh sample company`;

async function main(): Promise<void> {
  const { values } = parseArgs({
    options: {
      port: { type: 'string' },
      host: { type: 'string' },
      data: { type: 'string' },
      fresh: { type: 'boolean' },
      help: { type: 'boolean' },
    },
  });
  if (values.help) return console.log(usage);
  const port = values.port === undefined ? undefined : Number(values.port);
  // `Number` turns "abc" into NaN, which fails here as 80.5 does; 0 and 65535 are the ends of the
  // range.
  if (port !== undefined && !(Number.isInteger(port) && port >= 0 && port < 65_536)) {
    throw new Error(`"${values.port}" is not a port.`);
  }
  const { url, stop } = await startServer({
    port,
    host: values.host,
    dataDir: values.data,
    fresh: values.fresh,
  });
  console.log(`The server is ready: ${url}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    // A second Ctrl+C while `stop` still runs finds no listener, so Node ends the process at once.
    process.once(signal, () => void stop().then(() => process.exit(0)));
  }
}

main().catch((error: NodeJS.ErrnoException & { port?: number }) => {
  const reasons: Record<string, string> = {
    EADDRINUSE: `Port ${error.port} is taken: stop what runs there, or choose another one with --port.`,
    EACCES: `This port or folder may not be used: ${error.message}`,
  };
  console.error(reasons[error.code ?? ''] ?? error.message);
  process.exitCode = 1;
});
