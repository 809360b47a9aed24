// Takes the pictures of the tours and of the README from the screens themselves. `npm start` has to run.
// `npm run pictures -- chat publish` takes only those whose file names hold one of the words.
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { loadSampleScreens } from '#server/sample/screens';
import { startServer } from '#server/start';
import { startPhone, syncClock } from '../e2e/fixtures';
import { remote, settle, takeStep } from '../e2e/support/phone';
import { findBrowser } from './browser.mjs';

type Picture = {
  /** A `.png` is the plain screenshot; a `.webp` shows one end of the screen in a phone's frame. */
  file: string;
  /** The row of a `screens.sample.ts` that opens the screen. */
  row: string;
  end?: 'top' | 'bottom';
  /** SVG over the screen, in the screen's own coordinates. */
  marks?: string;
};

const root = join(__dirname, '..');
const now = '2026-06-10T10:30';
const viewport = { width: 360, height: 640 };

const ink = 'stroke="#FD6098" stroke-linecap="round" stroke-linejoin="round"';
const tap = (x: number, y: number) =>
  `<circle cx="${x}" cy="${y}" r="28" fill="#FD6098" fill-opacity=".18" stroke-width="3" ${ink}/>`;
const arrows = 'M60 250H300M84 226L60 250L84 274M276 226L300 250L276 274';
const swipe = `<path d="${arrows}" fill="none" stroke="#FFF" stroke-width="18" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="${arrows}" fill="none" stroke-width="9" ${ink}/>`;

const grid = 'week/SHIFTS_SCHEDULE_SCREEN-owner';
const clockedIn = 'time_clock/SHIFT_DETAILS_SCREEN-inTwoWorkspaces-clocked-in';
const tours = 'app/images/tours';

const pictures: Picture[] = [
  { file: `${tours}/app/scheduling.webp`, row: grid },
  { file: `${tours}/app/attendance_tracking.webp`, row: 'home/HOME_SCREEN-employee' },
  { file: `${tours}/app/timesheets.webp`, row: 'timesheets/TIMESHEETS_SCREEN-owner' },
  { file: `${tours}/shift_cell_tap.webp`, row: grid, marks: tap(208, 230) },
  { file: `${tours}/shift_week_swipe.webp`, row: grid, marks: swipe },
  { file: `${tours}/shift_people_day_view.webp`, row: grid, marks: tap(164, 76) + tap(30, 290) },
  { file: `${tours}/publish_shifts.webp`, row: grid, end: 'bottom', marks: tap(300, 546) },
  {
    file: `${tours}/shift_team_status.webp`,
    row: 'schedule_views/SHIFTS_DATE_DETAILS_SCREEN-manager-clocked-in',
  },
  { file: 'app/images/employee_time_clocks.webp', row: 'home/HOME_SCREEN-employee', marks: tap(260, 208) },
  { file: 'app/images/welcome_note_sample_data.webp', row: grid },
  { file: 'docs/images/week_grid.png', row: grid },
  { file: 'docs/images/time_clock.png', row: clockedIn },
  { file: 'docs/images/chat.png', row: 'conversation/MESSAGES_SCREEN-employee-pictures' },
];

/** The ground is transparent and the cut edge fades out, so that one picture serves both themes. */
async function inFrame(browser: Browser, screenshot: Buffer, { end = 'top', marks = '' }: Picture) {
  const page = await browser.newPage({ viewport: { width: 384, height: 420 } });
  await page.setContent(`<body style="margin:0;overflow:hidden">
    <div style="position:relative;height:420px;overflow:hidden;mask:linear-gradient(to ${end},transparent,#000 48px)">
      <div style="position:absolute;${end}:0;border:12px solid #3C3AA6;border-radius:40px;overflow:hidden">
        <img width="360" height="640" style="display:block" src="data:image/png;base64,${screenshot.toString('base64')}">
        <svg width="360" height="640" style="position:absolute;inset:0">${marks}</svg>
      </div>
    </div>`);
  // Playwright itself writes no WebP.
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setDefaultBackgroundColorOverride', { color: { r: 0, g: 0, b: 0, a: 0 } });
  const { data } = await session.send('Page.captureScreenshot', {
    format: 'webp',
    quality: 72,
    clip: { x: 0, y: 0, width: 384, height: 420, scale: 1.75 },
  });
  await page.close();
  return Buffer.from(data, 'base64');
}

async function findBundler() {
  try {
    const address = readFileSync(join(root, '.data/bundler'), 'utf8');
    await fetch(`${address}/status`);
    return address;
  } catch {
    throw new Error('The application is not running: start it with `npm start`.');
  }
}

async function main() {
  const words = process.argv.slice(2);
  const wanted = pictures.filter(
    ({ file }) => words.length === 0 || words.some((word) => file.includes(word)),
  );
  const { rows } = loadSampleScreens();
  const bundler = await findBundler();
  // A company of its own, on a fixed morning: the pictures change only when the screens do.
  const dataDir = mkdtempSync(join(tmpdir(), 'norvik-pictures-'));
  const server = await startServer({ port: 0, fresh: true, dataDir, bundler });
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const page = await browser.newPage({ viewport, deviceScaleFactor: 2, hasTouch: true, locale: 'en-GB' });
    // tsx wraps the functions that are sent to the page in a helper of its own.
    await page.addInitScript('globalThis.__name = (value) => value');
    await page.routeWebSocket(/\/(hot|message)\b/, () => {});
    await startPhone(page, server);
    for (const name of new Set(wanted.map(({ row }) => row))) {
      const row = rows.find((each) => each.name === name);
      if (!row) throw new Error(`No screens.sample.ts has the row ${name}.`);
      await remote(page, 'reset');
      await settle(page);
      server.company.clock.set(now);
      server.company.reset();
      await syncClock(page, server.company);
      await remote(page, 'openSample', name);
      await settle(page);
      for (const step of row.steps ?? []) await takeStep(page, step);
      const screenshot = await page.screenshot();
      for (const picture of wanted.filter((each) => each.row === name)) {
        const image = picture.file.endsWith('.webp')
          ? await inFrame(browser, screenshot, picture)
          : screenshot;
        mkdirSync(dirname(join(root, picture.file)), { recursive: true });
        writeFileSync(join(root, picture.file), image);
        console.log(`${picture.file}  ${Math.round(image.length / 1024)} kB`);
      }
    }
  } finally {
    await browser.close();
    await server.stop();
    rmSync(dataDir, { recursive: true, force: true });
  }
}

main().catch((error) => {
  console.error(error.message);
  process.exitCode = 1;
});
