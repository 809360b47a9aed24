// What the benches in a browser share: the release build, a server with the sample company, a phone.
import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join, resolve } from 'node:path';
import { chromium, type Locator, type Page } from '@playwright/test';
import type { PanelEvents } from '#/platform/panel.web';
import type { Company } from '#server/core/company';
import { type PersonName, person } from '#server/sample/people';
import { startServer } from '#server/start';
import type { Row } from '../bench';
import { featuresOff, findBrowser } from '../browser.mjs';

export const root = resolve(__dirname, '../..');

/** With `--reuse`, what the last run has built will do. */
export const reusesBuilds = process.argv.includes('--reuse');

/** A run has its own copy of each build, so that several can run side by side. */
const temporary = mkdtempSync(join(tmpdir(), 'norvik-bench-'));
process.on('exit', () => rmSync(temporary, { recursive: true, force: true }));

/** The folder with a project's release build for the browser. It is made once in a run. */
function build(project: string): string {
  const name = project === root ? 'app' : basename(project);
  const [own, kept] = [join(temporary, name), join(root, 'dist/bench', name)];
  if (existsSync(own)) return own;
  if (reusesBuilds && existsSync(kept)) {
    cpSync(kept, own, { recursive: true });
    return own;
  }
  const cli = join(root, 'node_modules/expo/bin/cli');
  execFileSync(process.execPath, [cli, 'export', '-p', 'web', '--output-dir', own], {
    cwd: project,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'ignore', 'pipe'],
  });
  rmSync(kept, { recursive: true, force: true });
  cpSync(own, kept, { recursive: true });
  return own;
}

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1] ?? 0;

export type Timing = { elapsed: number; cpu: number };

/** The medians of some starts, beside those of the floor application. */
export function compareStarts(name: string, app: Timing[], floor: Timing[]): Row[] {
  const compare = (kind: keyof Timing) => {
    const [ours = 0, least = 0] = [app, floor].map((starts) => median(starts.map((each) => each[kind])));
    return `${Math.round(ours)} ms, ${(ours / least).toFixed(2)} × the floor application's ${Math.round(least)} ms`;
  };
  return [
    { name, value: compare('elapsed') },
    { name: '  CPU time of the page', value: compare('cpu') },
  ];
}

export type Phone = {
  page: Page;
  /** Starts the application, or starts it again with what it has saved. Doesn't wait for a screen. */
  start: () => Promise<unknown>;
  /**
   * Ends the page's process, and gives a new page. What the application has saved is there, and with `keepsCode`
   * also what the browser has downloaded and compiled.
   */
  reopen: (options?: { keepsCode?: boolean }) => Promise<Phone>;
  /** Starts the application, signs somebody of the sample company in, and waits for the tabs. */
  signIn: (name: PersonName) => Promise<void>;
  /** Something that happens to the phone: a link, a push message. */
  happen: <Name extends keyof PanelEvents>(name: Name, event: PanelEvents[Name]) => Promise<void>;
  /** Milliseconds from the beginning of an action until something shows, and those of CPU time the page has used. */
  time: (act: () => Promise<unknown>, until: Locator) => Promise<Timing>;
  /** Moves a list by finger at 1,500 px/s (negative: back up). Gives the share of frames over 25 ms, and the CPU time. */
  scroll: (list: Locator, distance: number) => Promise<string>;
};

type Options = {
  /** Adds to the fresh sample company, through its `db`. */
  prepare?: (company: Company) => void;
  /** Another Expo project than the application. */
  project?: string;
};

/** Runs `use` with a fresh server and a fresh browser of a phone's size, and ends both afterwards. */
export async function withPhone<Result>(
  { prepare, project = root }: Options,
  use: (phone: Phone) => Promise<Result>,
): Promise<Result> {
  const app = build(project);
  const { url, company, stop } = await startServer({
    port: 0,
    fresh: true,
    dataDir: mkdtempSync(join(temporary, 'data-')),
    folders: { '/app': app, '/_expo': join(app, '_expo'), '/assets': join(app, 'assets') },
  });

  // Only a browser with a profile keeps compiled code.
  const context = await chromium.launchPersistentContext(mkdtempSync(join(temporary, 'profile-')), {
    executablePath: findBrowser(),
    args: [featuresOff],
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
  });

  async function openPhone(): Promise<Phone> {
    const page = await context.newPage();
    page.setDefaultTimeout(60_000);
    // tsx names the functions that it compiles with this helper, also those that are sent to the page.
    await page.addInitScript('globalThis.__name = (value) => value');
    // Or the home would ask for notifications.
    await page.addInitScript(`localStorage.setItem('norvik.panel', '{"notificationPermission":"granted"}')`);
    // The page's process is there before anything is measured.
    await page.goto(`${url}/control/clock`);
    const devTools = await page.context().newCDPSession(page);

    await devTools.send('Performance.enable');
    async function cpuTime() {
      const { metrics } = await devTools.send('Performance.getMetrics');
      return (metrics.find(({ name }) => name === 'ThreadTime')?.value ?? 0) * 1000;
    }

    const phone: Phone = {
      page,
      start: () => page.goto(`${url}/app`, { waitUntil: 'commit' }),
      async reopen({ keepsCode = false } = {}) {
        if (!keepsCode) await devTools.send('Network.clearBrowserCache');
        await page.close();
        return openPhone();
      },
      async signIn(name) {
        await phone.start();
        await page.getByTestId('WELCOME_SCREEN').waitFor();
        const body = JSON.stringify({ userId: person(company.db, name).id });
        const answer = await fetch(`${url}/control/sign-in`, { method: 'POST', body });
        await phone.happen('signIn', await answer.json());
        await page.getByRole('tab').first().waitFor();
      },
      happen: (name, event) =>
        page.evaluate((message) => new BroadcastChannel('norvik.panel').postMessage(message), {
          name,
          event,
        }),
      async time(act, until) {
        const cpuBefore = await cpuTime();
        const start = performance.now();
        await act();
        // `waitFor` looks ever more seldom, at last twice a second.
        while (!(await until.isVisible())) {
          if (performance.now() - start > 60_000) throw new Error(`${until} doesn't show.`);
          await new Promise((resolve) => setTimeout(resolve, 10));
        }
        return { elapsed: performance.now() - start, cpu: (await cpuTime()) - cpuBefore };
      },
      async scroll(list, distance) {
        const box = await list.boundingBox();
        if (!box) throw new Error(`${list} doesn't show.`);
        const recording = await page.evaluateHandle(recordFrames);
        const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
        const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...at: number[]) =>
          devTools.send('Input.dispatchTouchEvent', { type, touchPoints: at.map((y) => ({ x, y })) });
        const cpuBefore = await cpuTime();
        await touch('touchStart', y);
        const start = performance.now();
        for (let moved = 0; moved < Math.abs(distance); ) {
          await new Promise((resolve) => setTimeout(resolve, 8));
          moved = Math.min((performance.now() - start) * 1.5, Math.abs(distance));
          // A busy page answers late: the finger doesn't wait for it.
          void touch('touchMove', y - moved * Math.sign(distance));
        }
        await touch('touchEnd');
        const cpu = (await cpuTime()) - cpuBefore;
        const frames = await recording.evaluate((stopRecording) => stopRecording());
        if (frames.length === 0) throw new Error(`${list} didn't scroll.`);
        const slow = frames.filter((length) => length > 25).length / frames.length;
        // A finger takes 0.67 ms for a pixel.
        return `${(100 * slow).toFixed(1)} %, ${Math.round((cpu / Math.abs(distance)) * 150)} % of the main thread's time`;
      },
    };
    return phone;
  }

  try {
    company.store.allOrNothing(() => prepare?.(company));
    return await use(await openPhone());
  } finally {
    await context.close();
    await stop();
  }
}

/** Runs in the page. Gives a function that stops, and tells the frames' lengths from the first scroll event to the last. */
function recordFrames() {
  const frames: number[] = [];
  let [first, last] = [-1, -1];
  let before = performance.now();
  let request = requestAnimationFrame(function note(now) {
    frames.push(now - before);
    before = now;
    request = requestAnimationFrame(note);
  });
  const onScroll = () => {
    if (first < 0) first = frames.length;
    last = frames.length;
  };
  document.addEventListener('scroll', onScroll, true);
  return () => {
    cancelAnimationFrame(request);
    document.removeEventListener('scroll', onScroll, true);
    return first < 0 ? [] : frames.slice(first, last + 1);
  };
}
