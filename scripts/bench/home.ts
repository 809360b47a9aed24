import { join } from 'node:path';
import type { Row } from '../bench';
import { compareStarts, type Phone, type Timing, withPhone } from './harness';

/** Who starts on the home, and a text of its list. A payroll admin has the manager's home. */
const homes = [
  ['employee', "Today's Tasks"],
  ['payroll', 'Pending Timesheets'],
] as const;

/** Times a start until a text shows, each time in a new process, and with `keepsCode` from compiled code. */
type Start = (keepsCode: boolean) => Promise<Timing>;

function starter(opened: Phone, text: string): Start {
  let phone = opened;
  return async (keepsCode) => {
    const timing = await phone.time(phone.start, phone.page.getByText(text).first());
    // Chromium saves what it has compiled a moment after the start.
    if (keepsCode) await phone.page.waitForTimeout(1000);
    phone = await phone.reopen({ keepsCode });
    return timing;
  };
}

/** The cache is saved when the application leaves the front. */
async function saveCache({ page }: Phone) {
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await page.waitForTimeout(2000);
}

/** Runs in the page. Intercepting from outside would slow the loading of the bundle too. */
function silenceServer() {
  const send = fetch;
  globalThis.fetch = (target, options) =>
    String(target).includes('/graphql') ? new Promise(() => {}) : send(target, options);
}

async function compare(name: string, startApp: Start, startFloor: Start, keepsCode: boolean) {
  const app: Timing[] = [];
  const floor: Timing[] = [];
  // By turns, so that other work on the machine slows both alike.
  for (let run = 0; run < 5; run++) {
    app.push(await startApp(keepsCode));
    floor.push(await startFloor(keepsCode));
  }
  return compareStarts(name, app, floor);
}

function measureHome([who, text]: (typeof homes)[number], startFloor: Start): Promise<Row[]> {
  return withPhone({}, async (phone) => {
    await phone.signIn(who);
    await phone.page.getByText(text).first().waitFor();
    await saveCache(phone);
    // No answer comes from here on: without the saved cache the list would never show.
    await phone.page.context().addInitScript(silenceServer);
    const startApp = starter(await phone.reopen(), text);

    const name = `Start to the home, from the saved cache: ${who}`;
    const rows = await compare(name, startApp, startFloor, false);
    // The script is loaded at the first visit, compiled for later at the second, and so taken from the third on.
    for (const start of [startApp, startFloor, startApp, startFloor]) await start(true);
    return [...rows, ...(await compare(`${name}, compiled before`, startApp, startFloor, true))];
  });
}

export const run = (): Promise<Row[]> =>
  withPhone({ project: join(__dirname, 'floor') }, async (floor) => {
    const startFloor = starter(floor, 'Sign In');
    const rows: Row[] = [];
    for (const home of homes) rows.push(...(await measureHome(home, startFloor)));
    return rows;
  });
