import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { startServer } from '#server/start';
import type { Row } from '../bench';
import { findBrowser } from '../browser.mjs';

const root = resolve(__dirname, '../..');

function build(project: string, out: string): void {
  const cli = join(root, 'node_modules/expo/bin/cli');
  execFileSync(process.execPath, [cli, 'export', '-p', 'web', '--output-dir', out], {
    cwd: project,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'ignore', 'pipe'],
  });
}

/** Milliseconds until a fresh browser shows this text. */
async function open(browser: Browser, url: string, text: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
  const page = await context.newPage();
  const start = performance.now();
  await page.goto(url, { waitUntil: 'commit' });
  await page.getByText(text, { exact: true }).waitFor();
  const time = performance.now() - start;
  await context.close();
  return time;
}

const middle = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1] ?? 0;

/** From the address to the first screen, beside an application that shows one word. */
export async function run(): Promise<Row[]> {
  const folder = mkdtempSync(join(tmpdir(), 'norvik-bench-'));
  const projects = [
    { name: 'blank', path: join(__dirname, 'blank'), text: 'Hello', times: [] as number[] },
    { name: 'app', path: root, text: 'Sign In', times: [] as number[] },
  ];
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    for (const { name, path } of projects) build(path, join(folder, name));
    for (let run = 0; run < 3; run++) {
      for (const { name, text, times } of projects) {
        const out = join(folder, name);
        const folders = { '/app': out, '/_expo': join(out, '_expo'), '/assets': join(out, 'assets') };
        const server = await startServer({ port: 0, dataDir: join(folder, 'data'), folders });
        times.push(await open(browser, `${server.url}/app`, text));
        await server.stop();
      }
    }
  } finally {
    await browser.close();
    rmSync(folder, { recursive: true });
  }
  const [blank = 0, app = 0] = projects.map(({ times }) => middle(times));
  return [
    { name: 'Start in a browser, to the first screen', value: `${Math.round(app)} ms` },
    {
      name: '  the same for an empty Expo application',
      value: `${Math.round(blank)} ms, so ours takes ${(app / blank).toFixed(1)} times as long`,
    },
  ];
}
