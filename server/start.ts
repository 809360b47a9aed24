import { type AddressInfo, connect, type Socket } from 'node:net';
import { join } from 'node:path';
import { Clock } from './core/clock';
import { Company } from './core/company';
import { allRules } from './rules';
import { samples } from './sample';
import { SavedData } from './saved';

export interface StartOptions {
  /** 0 is any free port. */
  port?: number;
  /** Only this machine unless told otherwise. */
  host?: string;
  dataDir?: string;
  /** Forgets what was saved. */
  fresh?: boolean;
  clock?: Clock;
  /** Folders by the path under which they are served. */
  folders?: Record<string, string>;
  /** Where the application's bundler runs, while the application is worked on. */
  bundler?: string;
}

/** The last sample company as it was in its first minute: to copy it takes far less time than to make another. */
let prepared: { minute: string; records: string; files: [id: string, content: Buffer][] } | undefined;

/** The server inside this process, without a port: fresh, and gone with the process. */
export function createServer({ clock = new Clock() }: { clock?: Clock } = {}): Company {
  const company = new Company(allRules, samples, clock);
  const { store, files } = company;
  const minute = store.now().slice(0, 'yyyy-mm-ddThh:mm'.length);
  if (prepared?.minute === minute) {
    store.load(JSON.parse(prepared.records));
    for (const [id, content] of prepared.files) files.contents.set(id, content);
  } else {
    company.reset();
    prepared = { minute, records: JSON.stringify(store.save()), files: [...files.contents] };
  }
  return company;
}

/** Browsers take "localhost" for ::1 first: a program that listens only there would be seen in our place. */
function isAnsweredByAnother(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const probe = connect(port, '::1', () => {
      probe.destroy();
      resolve(true);
    });
    probe.on('error', () => resolve(false));
  });
}

/** The server on a port, with its data saved. */
export async function startServer({
  port = 4000,
  host = '127.0.0.1',
  dataDir = join(__dirname, '../.data'),
  fresh = false,
  clock = new Clock(),
  folders = {},
  bundler,
}: StartOptions = {}): Promise<{ url: string; company: Company; stop: () => Promise<void> }> {
  // Loaded only here: tests that need no port need no web server either.
  const { createHttpServer } = require('./transport/http') as typeof import('./transport/http');
  if (port > 0 && (await isAnsweredByAnother(port))) {
    throw Object.assign(new Error(`Port ${port} is taken`), { code: 'EADDRINUSE', port });
  }
  const company = new Company(allRules, samples, clock, join(dataDir, 'files'));
  const server = createHttpServer(company, {
    folders: {
      '/': join(__dirname, 'page'),
      '/phone': join(__dirname, 'page'),
      '/website': join(__dirname, 'website'),
      ...folders,
    },
    bundler,
  });
  const sockets = new Set<Socket>();
  server.on('connection', (socket) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, resolve);
  });
  const url = `http://localhost:${(server.address() as AddressInfo).port}`;

  // No request comes between here and the end of this block, so nobody meets an empty company.
  const saved = new SavedData(company, dataDir);
  try {
    const since = fresh ? undefined : saved.load();
    if (since) company.catchUp(since);
    else company.reset();
    saved.save();
  } catch (error) {
    server.close();
    throw error;
  }
  saved.follow();
  const ticks = setInterval(() => company.keepUp(), 15_000);

  return {
    url,
    company,
    async stop() {
      clearInterval(ticks);
      await new Promise((resolve) => {
        server.close(resolve);
        // An open page keeps its websockets, for which closing would wait.
        for (const socket of sockets) socket.destroy();
      });
      saved.save();
    },
  };
}
