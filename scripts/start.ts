// Starts the local server and the application, and opens the page with the phone.
import { exec, spawn } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { followFiles, isWatchLimit, startChangingServer, tellOfWatchLimit } from './changes';

const usage = `npm start -- [options]

  --port 4000      the one address under which everything is found
  --host 0.0.0.0   lets other devices in
  --fresh          begins with a fresh sample company
  --no-open        doesn't open a browser`;

const data = join(__dirname, '../.data');

/** The address of an `npm start` that already runs in this folder. */
async function findRunning(): Promise<string | undefined> {
  try {
    const [bundler, url] = ['bundler', 'url'].map((name) => readFileSync(join(data, name), 'utf8'));
    await Promise.all([fetch(`${bundler}/status`), fetch(`${url}/control/start`)]);
    return url;
  } catch {
    return undefined;
  }
}

function freePort(): Promise<number> {
  return new Promise((resolve, reject) => {
    const probe = createServer();
    probe.on('error', reject);
    probe.listen(0, '127.0.0.1', () => {
      const address = probe.address();
      probe.close(() => resolve(typeof address === 'object' && address ? address.port : 0));
    });
  });
}

/** Starts the bundler and resolves when it answers. What it says is shown only when something is wrong. */
async function startBundler(port: number, isWatching = true): Promise<() => void> {
  const bundler = spawn(
    process.execPath,
    // A page that asks for a file that isn't there must not end the bundler for all others.
    [
      '--unhandled-rejections=warn',
      'node_modules/expo/bin/cli',
      'start',
      '--offline',
      '--port',
      String(port),
    ],
    {
      env: {
        ...process.env,
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        BROWSER: 'none',
        CI: isWatching ? '' : '1',
      },
      stdio: ['ignore', 'pipe', 'pipe'],
    },
  );
  let said = '';
  const listen = (chunk: Buffer) => {
    said = (said + chunk).slice(-4000);
    const text = String(chunk);
    // A name that begins with `#/` is taken for one that package.json has to explain, which is not what is wrong.
    if (/ERROR|Bundling failed|could not be|Unable to resolve|SyntaxError/.test(text))
      process.stderr.write(text.replace(/Reason: Missing field "imports".*\n/, ''));
  };
  bundler.stdout.on('data', listen);
  bundler.stderr.on('data', listen);
  let ended = false;
  bundler.on('close', () => {
    ended = true;
  });
  for (;;) {
    if (isWatching && isWatchLimit(said)) {
      // It doesn't always end by itself.
      bundler.kill();
      tellOfWatchLimit();
      return startBundler(port, false);
    }
    if (ended) throw new Error(`The application's bundler ended:\n${said}`);
    try {
      if ((await fetch(`http://127.0.0.1:${port}/status`)).ok) break;
    } catch {}
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  return () => bundler.kill();
}

/** Asks for the application once, so that it is built when the browser wants it. False when that fails. */
async function buildApplication(bundler: string): Promise<boolean> {
  const page = await (await fetch(`${bundler}/`)).text();
  const script = /<script src="([^"]+)"/.exec(page)?.[1]?.replaceAll('&amp;', '&');
  if (!script) return false;
  const answer = await fetch(new URL(script, bundler));
  await answer.arrayBuffer();
  return answer.ok;
}

/** Writes the types that the application is built from; silent unless something is wrong. */
function generate(): Promise<void> {
  return new Promise((resolve, reject) => {
    exec('npm run -s codegen', (error, out, errors) => (error ? reject(new Error(out + errors)) : resolve()));
  });
}

function openBrowser(url: string): void {
  const [command, args] =
    process.platform === 'darwin'
      ? ['open', [url]]
      : process.platform === 'win32'
        ? ['cmd', ['/c', 'start', '', url]]
        : ['xdg-open', [url]];
  // Without a desktop there is nothing to open: the address has been printed.
  spawn(command as string, args as string[], { stdio: 'ignore', detached: true })
    .on('error', () => {})
    .unref();
}

async function main(): Promise<void> {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '4000' },
      host: { type: 'string' },
      fresh: { type: 'boolean' },
      'no-open': { type: 'boolean' },
      help: { type: 'boolean' },
    },
  });
  if (values.help) return console.log(usage);
  const port = Number(values.port);
  if (!(Number.isInteger(port) && port > 0 && port < 65_536))
    throw new Error(`"${values.port}" is not a port.`);
  const running = await findRunning();
  // Both would save the sample company into the same file.
  if (running)
    throw new Error(`Norvik already runs at ${running}. To restart it, first press Ctrl-C in its terminal.`);
  const bundlerPort = await freePort();
  const bundler = `http://127.0.0.1:${bundlerPort}`;
  const server = await startChangingServer({ port, host: values.host, fresh: values.fresh, bundler });
  console.log('Starting the application…');
  // What is written while the bundler looks through the folders stays unknown to it.
  await generate();
  const stopBundler = await startBundler(bundlerPort);
  // For `npm run e2e`, whose servers take the application from this bundler.
  writeFileSync(join(data, 'bundler'), bundler);
  writeFileSync(join(data, 'url'), server.url);
  followFiles(['server/schema', 'app'], /\.graphql$/, () =>
    generate().then(
      () => console.log('The types are up to date again.'),
      (error) => console.error(error.message),
    ),
  );
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => {
      stopBundler();
      void server.stop().then(() => process.exit(0));
    });
  }
  if (!(await buildApplication(bundler))) {
    console.log('\nThe application can’t be built yet, as said above. Mend it and reload the page.');
  }
  console.log(
    `\n  Norvik runs at ${server.url}\n\n  The application alone: ${server.url}/app   Stop with Ctrl-C.\n`,
  );
  if (!values['no-open'] && process.env.CI !== 'true') openBrowser(server.url);
}

main().catch((error: NodeJS.ErrnoException & { port?: number }) => {
  const isTaken = error.code === 'EADDRINUSE';
  console.error(
    isTaken
      ? `Port ${error.port} is taken: stop what runs there, or choose another one with \`npm start -- --port 4001\`.`
      : error.message,
  );
  process.exit(1);
});
