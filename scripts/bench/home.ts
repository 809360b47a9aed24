import { join } from 'node:path';
import type { Row } from '../bench';
import { compareStarts, type Phone, type Timing, withPhone } from './harness';

/** Who starts on the home, and a text of its list. A payroll admin has the manager's home. */
const homes = [
  ['employee', "Today's Tasks"],
  ['payroll', 'Pending Timesheets'],
] as const;

/** Gives the function that times a start until a text shows, each time in a new process. */
function starter(opened: Phone, text: string): () => Promise<Timing> {
  let phone = opened;
  return async () => {
    const timing = await phone.time(phone.start, phone.page.getByText(text).first());
    phone = await phone.reopen();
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

function measureHome([who, text]: (typeof homes)[number], startFloor: () => Promise<Timing>): Promise<Row[]> {
  return withPhone({ slowdown: 1 }, async (phone) => {
    await phone.signIn(who);
    await phone.page.getByText(text).first().waitFor();
    await saveCache(phone);
    // No answer comes from here on: without the saved cache the list would never show.
    await phone.page.context().addInitScript(silenceServer);
    const startApp = starter(await phone.reopen(), text);

    const app: Timing[] = [];
    const floor: Timing[] = [];
    // By turns, so that other work on the machine slows both alike.
    for (let run = 0; run < 5; run++) {
      app.push(await startApp());
      floor.push(await startFloor());
    }
    return compareStarts(`Start to the home, from the saved cache: ${who}`, app, floor);
  });
}

export const run = (): Promise<Row[]> =>
  withPhone({ project: join(__dirname, 'floor'), slowdown: 1 }, async (floor) => {
    const startFloor = starter(floor, 'Sign In');
    const rows: Row[] = [];
    for (const home of homes) rows.push(...(await measureHome(home, startFloor)));
    return rows;
  });
