import { resolve } from 'node:path';
import { build } from 'esbuild';
import { chromium } from 'playwright-core';
import { findBrowser } from '../browser.mjs';

// A page that changes 500 KB of state again and again, and notes how long it was ever kept from doing anything else.
const page = `
  import { EncryptedStorage } from '#/core/EncryptedStorage';

  const shift = (id) => ({ __typename: 'Shift', id: 'shift' + id, state: 'DRAFT', startTime: new Date(id * 1e9),
    endTime: new Date(id * 1e9 + 3e7), timezone: 'Europe/Berlin', note: 'Schlüssel mitbringen', color: null, breakDuration: 30,
    assignee: { __typename: 'User', id: 'user' + (id % 40), name: 'Person ' + id, email: null, avatarUrl: null } });
  const makeShifts = () => Array.from({ length: 1700 }, (_, id) => shift(id));

  async function save(draftShifts) {
    if (!(await EncryptedStorage.setValue('state', { scheduling: { draftShifts } }))) throw new Error('not saved');
  }

  window.measure = async () => {
    let longest = 0;
    let last = performance.now();
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      const now = performance.now();
      longest = Math.max(longest, now - last);
      last = now;
      port2.postMessage(0);
    };
    port2.postMessage(0);
    const holdOf = async (draftShifts) => {
      await new Promise((done) => setTimeout(done, 20));
      longest = 0;
      await save(draftShifts);
      return longest;
    };
    const all = [];
    const one = [];
    for (let change = 0; change < 30; change++) {
      const shifts = makeShifts();
      all.push(await holdOf(shifts));
      one.push(await holdOf(shifts.with(0, shift(change))));
    }
    port1.close();
    // The first ones also measure how the browser compiles the code.
    const sort = (holds) => holds.slice(5).sort((a, b) => a - b);
    return { size: JSON.stringify(makeShifts()).length, all: sort(all), one: sort(one) };
  };`;

type Measured = { size: number; all: number[]; one: number[] };

export async function run(): Promise<{ name: string; value: string }[]> {
  const { outputFiles } = await build({
    stdin: { contents: page, resolveDir: resolve(__dirname, '../..'), loader: 'ts' },
    bundle: true,
    write: false,
    platform: 'browser',
    resolveExtensions: ['.web.ts', '.ts', '.js'],
    define: { 'process.env.EXPO_PUBLIC_STATE_PASS_PHRASE': '"forMeasuring"', 'process.env': '{}' },
  });
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const tab = await browser.newPage();
    // The browser's cipher exists only on a secure address, which localhost is.
    await tab.route('**/*', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
    await tab.goto('http://localhost/');
    await tab.addScriptTag({ content: outputFiles[0]?.text });
    const { size, all, one } = (await tab.evaluate('measure()')) as Measured;
    const format = (holds: number[]) =>
      `${holds[holds.length >> 1]?.toFixed(1)} ms, at most ${holds.at(-1)?.toFixed(1)} ms`;
    return [
      {
        name: `Saving ${Math.round(size / 1000)} KB of new state keeps the page from drawing for`,
        value: format(all),
      },
      { name: '  the same after the change of one record', value: format(one) },
    ];
  } finally {
    await browser.close();
  }
}
