// A phone, for whoever tests with it or looks at it. Its application runs in a process of its own.
import { type ChildProcess, fork } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { bundle, compileParts } from './compile';
import type { Device } from './native/device';
import type { Facts } from './native/facts';
import type { Person } from './person';
import type { Answer, ProcessOptions } from './process';

export interface PhoneOptions {
  /** Where the server is: '127.0.0.1:4000'. */
  server: string;
  facts?: Partial<Facts>;
  clockOffset?: number;
  personLanguage?: string;
  /** Another bundle than the one that `compileApplication` makes. */
  script?: string;
}

/** A small phone with a camera hole and three buttons at its foot: between its bars there are 360 × 640. */
export const smallPhone: Facts = {
  width: 360,
  height: 736,
  scale: 2,
  insets: { top: 48, bottom: 48 },
  isDark: false,
  language: 'en-US',
  timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone,
  androidVersion: 35,
};

type Remote<Methods> = {
  [Name in keyof Methods]: Methods[Name] extends (...args: infer Args) => infer Answer
    ? (...args: Args) => Promise<Awaited<Answer>>
    : never;
};

export type Phone = Remote<Person> & {
  /** As when the system needs the memory. What was stored stays, and what went wrong is still told. */
  end: () => Promise<void>;
  start: () => Promise<void>;
  /** Throws the phone away. */
  discard: () => void;
};

export async function startPhone({
  server,
  facts,
  clockOffset = 0,
  script = bundle,
  personLanguage,
}: PhoneOptions): Promise<Phone> {
  const { program, nativeSide } = compileParts();
  const home = mkdtempSync(join(tmpdir(), 'phone-'));
  const options: ProcessOptions = {
    script,
    nativeSide: readFileSync(nativeSide, 'utf8'),
    home,
    server,
    facts: { ...smallPhone, ...facts },
    clockOffset,
    personLanguage,
  };
  let child: ChildProcess | undefined;
  let ask: (name: string, ...args: unknown[]) => Promise<never>;
  /** What the phone has and is allowed stays when its application ends. */
  let device: Device | undefined;

  async function start(): Promise<void> {
    const started = fork(program, { execArgv: ['--enable-source-maps'], serialization: 'advanced' });
    const waiting = new Map<number, { resolve: (answer: never) => void; reject: (error: Error) => void }>();
    let count = 0;
    ask = (name, ...args) =>
      new Promise((resolve, reject) => {
        const id = count++;
        waiting.set(id, { resolve, reject });
        started.send({ id, name, args }, (error) => error && reject(error));
      });
    started.on('message', ({ id, answer, error, device: now }: Answer) => {
      device = now ?? device;
      if (error) waiting.get(id)!.reject(new Error(error));
      else waiting.get(id)!.resolve(answer as never);
      waiting.delete(id);
    });
    started.on('exit', () => {
      for (const { reject } of waiting.values()) reject(new Error('The application has ended.'));
    });
    child = started;
    await ask('start', { ...options, device });
  }

  function kill(): void {
    child?.kill('SIGKILL');
    child = undefined;
  }

  /** Of the processes that were ended. */
  const earlierFaults: string[] = [];
  const own = {
    start,
    async end() {
      const faults: string[] = await ask('takeFaults');
      earlierFaults.push(...faults);
      kill();
    },
    takeFaults: async (): Promise<string[]> => [
      ...earlierFaults.splice(0),
      ...(child ? await ask('takeFaults') : []),
    ],
    discard() {
      kill();
      // The process may still be writing while it ends.
      rmSync(home, { recursive: true, force: true, maxRetries: 5 });
    },
  };
  await start();
  return new Proxy(own as Phone, {
    get: (target, name: string) =>
      Reflect.get(target, name) ?? (name === 'then' ? undefined : (...args: unknown[]) => ask(name, ...args)),
  });
}
