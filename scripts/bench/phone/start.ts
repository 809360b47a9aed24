// One start of a bundle for the phone, in a process of its own. `phone.ts` runs it without a compiler: as on the phone,
// functions are interpreted. What the engine has made of the source is kept, since a phone's build holds that already.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { Script } from 'node:vm';
import { type Engine, startEngine } from '../../phone/engine';
import { isScroller, textOf } from '../../phone/layout';
import type { ViewNode } from '../../phone/native/screen';
import { smallPhone } from '../../phone/phone';

/** A screen of rows that are all of one height. Its first rows are there when a text shows. */
export type Rows = { route: string; until: string; height: number };

export type StartOptions = {
  script: string;
  nativeSide: string;
  /** Where the phone stores what outlasts the application's end. */
  home: string;
  /** The start ends when this text shows. */
  until: string;
  /** Measures this screen, opened from the one that has started, instead of the start. */
  rows?: Rows;
  /** Only to prepare a start from saved data: opens this row of a `screens.sample.ts`, and saves what it loads. */
  sample?: string;
  server?: string;
};

/** CPU time of the application's thread in ms, and how many native views it has made, texts included. */
export type Start = { cpu: number; views: number };

const { sample, server, until, rows, ...options }: StartOptions = JSON.parse(process.argv[2]!);

// Without a server none answers, and what shows comes from the phone itself.
if (!server) globalThis.fetch = () => new Promise(() => {});

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

let created = 0;
let onCommit = () => {};

const engine: Engine = startEngine(
  {
    ...options,
    nativeSide: readFileSync(options.nativeSide, 'utf8'),
    server: server ?? 'server.invalid',
    facts: smallPhone,
    clockOffset: 0,
  },
  {
    fail: (reason) => console.error(reason),
    onCommit: () => onCommit(),
    onRequest() {},
    boxOf: () => undefined,
    command() {},
  },
);

const all = (nodes: readonly ViewNode[]): ViewNode[] =>
  nodes.flatMap((node) => [node, ...all(node.children)]);
const viewsOnScreen = () => all([...engine.native.roots.values()].flat());
const shows = (text: string) => viewsOnScreen().some(({ props }) => props.text === text);

/** CPU time in µs. */
function spentSince(begin?: NodeJS.CpuUsage): number {
  const { user, system } = process.cpuUsage(begin);
  return user + system;
}

/** What it takes until a text shows. The looking itself doesn't count. */
function time(act: () => void, text: string): Promise<Start> {
  if (shows(text)) throw new Error(`"${text}" shows already.`);
  return new Promise((resolve) => {
    const before = created;
    let looking = 0;
    const spent = () => spentSince(begin);
    onCommit = () => {
      const now = spent();
      if (shows(text)) {
        onCommit = () => {};
        resolve({ cpu: (now - looking) / 1000, views: created - before });
      }
      looking += spent() - now;
    };
    const begin = process.cpuUsage();
    act();
  });
}

/** Waits until the application has nothing left to do. */
async function rest(): Promise<void> {
  for (let calm = 0; calm < 5; ) {
    const begin = process.cpuUsage();
    await pause(100);
    calm = spentSince(begin) < 3000 ? calm + 1 : 0;
  }
}

/** The longest that the thread is busy at a stretch until the application rests: a press would wait so long. */
async function timeLongestTask(): Promise<Start> {
  const before = created;
  let longest = 0;
  for (let busyAt = Date.now(); Date.now() - busyAt < 500; ) {
    const begin = process.cpuUsage();
    await pause(1);
    const spent = spentSince(begin);
    if (spent > 3000) busyAt = Date.now();
    longest = Math.max(longest, spent);
  }
  return { cpu: longest / 1000, views: created - before };
}

/** What a row takes that scrolls in, with all that follows until the list rests. */
async function timeRow({ until: text, height }: Rows): Promise<Start> {
  const list = viewsOnScreen().findLast((node) => isScroller(node) && textOf(node).includes(text))!;
  const scrollTo = (row: number) =>
    engine.native.dispatch(list.handle, 'topScroll', {
      target: list.tag,
      contentOffset: { x: 0, y: row * height },
      layoutMeasurement: { width: smallPhone.width, height: smallPhone.height },
    });
  // The first rows of a list have some beyond them already.
  const [first, count] = [20, 20];
  scrollTo(first);
  await rest();
  const before = created;
  const begin = process.cpuUsage();
  for (let row = 1; row <= count; row++) {
    await new Promise<void>((resolve) => {
      onCommit = resolve;
      scrollTo(first + row);
    });
    await pause(20);
  }
  await rest();
  return { cpu: spentSince(begin) / 1000 / count, views: (created - before) / count };
}

/** The cache is saved when the application leaves the front. */
async function prepare(row: string): Promise<void> {
  engine.run();
  while (!shows('Sign In')) await pause(100);
  await engine.globals.getRemoteControl!().openSample!(row);
  while (!shows(until)) await pause(100);
  // The rest of the page may still load.
  await pause(4000);
  engine.native.emit('appStateDidChange', { app_state: 'background' });
  await pause(2000);
}

async function measure(): Promise<Start[]> {
  const { nativeFabricUIManager } = engine.globals as unknown as Record<string, Record<string, unknown>>;
  const { createNode } = nativeFabricUIManager as { createNode: (...given: unknown[]) => unknown };
  nativeFabricUIManager!.createNode = (...given: unknown[]) => {
    created++;
    return createNode(...given);
  };
  const compiled = `${options.script}.${(rows?.until ?? until).replace(/\W/g, '')}`;
  const script = new Script(readFileSync(options.script, 'utf8'), {
    filename: options.script,
    cachedData: existsSync(compiled) ? readFileSync(compiled) : undefined,
  });
  if (script.cachedDataRejected) throw new Error('The engine refuses what it has compiled before.');
  let measured = [
    await time(() => {
      script.runInContext(engine.globals);
      engine.native.start();
    }, until),
  ];
  if (rows) {
    await rest();
    const opening = await time(() => engine.globals.getRemoteControl!().open!(rows.route), rows.until);
    measured = [opening, await timeLongestTask(), await timeRow(rows)];
  }
  // Once the functions have run, the engine knows all that they need.
  if (!existsSync(compiled)) writeFileSync(compiled, script.createCachedData());
  return measured;
}

void (sample ? prepare(sample) : measure()).then((measured) => {
  process.stdout.write(JSON.stringify(measured ?? null), () => process.exit());
});
