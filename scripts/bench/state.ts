/*
 * Measures how long saving about half a megabyte of state keeps a browser page from drawing. The
 * script in `page` is bundled in memory, put into an empty page at localhost and run there, and
 * its numbers come back to be formatted as three rows. Each of its 30 rounds times a save of newly
 * made shifts, a second save of the same shifts, and a wait without a save. That last row is what
 * to compare the others with.
 */
import { resolve } from 'node:path';
import { chromium } from '@playwright/test';
import { build } from 'esbuild';
import type { Row } from '../bench';
import { findBrowser } from '../browser.mjs';

// A page that changes 500 KB of state again and again, and notes how long it was ever kept from doing anything else.
const page = `
  import { EncryptedStorage } from '#/core/store/EncryptedStorage';

  const shift = (id) => ({ __typename: 'Shift', id: 'shift' + id, state: 'DRAFT', startTime: new Date(id * 1e9),
    endTime: new Date(id * 1e9 + 3e7), timezone: 'Europe/Berlin', note: 'Schlüssel mitbringen', color: null, breakDuration: 30,
    assignee: { __typename: 'User', id: 'user' + (id % 40), name: 'Person ' + id, email: null, avatarUrl: null } });
  const makeShifts = () => Array.from({ length: 1700 }, (_, id) => shift(id));

  let changes = 0;
  async function save(draftShifts) {
    if (!(await EncryptedStorage.setValue('state', { session: { change: changes++ }, scheduling: { draftShifts } }))) throw new Error('not saved');
  }

  window.measure = async () => {
    // Frames come 60 times a second, and late by as long as the page is busy.
    let longest = 0;
    let last = performance.now();
    let isRunning = true;
    const draw = () => {
      const now = performance.now();
      longest = Math.max(longest, now - last - 1000 / 60);
      last = now;
      if (isRunning) requestAnimationFrame(draw);
    };
    requestAnimationFrame(draw);
    const sleep = (time) => new Promise((done) => setTimeout(done, time));
    const holdOf = async (act) => {
      await sleep(20);
      longest = 0;
      await act();
      await sleep(20);
      return longest;
    };
    const all = [];
    const one = [];
    const none = [];
    for (let change = 0; change < 30; change++) {
      const shifts = makeShifts();
      all.push(await holdOf(() => save(shifts)));
      one.push(await holdOf(() => save(shifts)));
      none.push(await holdOf(() => sleep(40)));
    }
    const saved = await EncryptedStorage.getValue('state');
    if (saved.scheduling.draftShifts.length !== 1700) throw new Error('not to be read');
    isRunning = false;
    // The first ones also measure how the browser compiles the code.
    const sort = (holds) => holds.slice(5).sort((a, b) => a - b);
    return { size: JSON.stringify(makeShifts()).length, all: sort(all), one: sort(one), none: sort(none) };
  };`;

/**
 * `size` counts characters of JSON. Each list holds milliseconds in ascending order, 25 of them:
 * 30 rounds less the first five.
 */
type Measured = { size: number; all: number[]; one: number[]; none: number[] };

export async function run(): Promise<Row[]> {
  // The bundle stays in memory as `outputFiles`. `.web.ts` comes first, so a module that has a
  // variant for the browser is taken in that one. A page has no `process`, so the pass phrase is
  // written into the code, and other variables read as undefined.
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
    // The route above answers this, so no server has to run. The script can only be added
    // afterwards, as going to an address discards what a page has loaded.
    await tab.goto('http://localhost/');
    await tab.addScriptTag({ content: outputFiles[0]?.text });
    // Waits for the promise that `measure` returns. Its error, such as "not saved", is thrown here
    // too.
    const { size, all, one, none } = (await tab.evaluate('measure()')) as Measured;
    // The lists are sorted, so the middle one is the median: of 25 values 25 >> 1 = 12, the
    // thirteenth. The last is the longest.
    const format = (holds: number[]) =>
      `${holds[holds.length >> 1]?.toFixed(1)} ms, at most ${holds.at(-1)?.toFixed(1)} ms`;
    return [
      {
        name: `Saving ${Math.round(size / 1000)} KB of new state keeps the page from drawing for`,
        value: format(all),
      },
      { name: '  the same after a change of something else', value: format(one) },
      { name: '  what other work on this machine does to a page at rest', value: format(none) },
    ];
  } finally {
    await browser.close();
  }
}
