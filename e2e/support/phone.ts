// What a person does with a phone, for the tests and for `npm run look`.
import type { Locator, Page, Request } from '@playwright/test';
import type { RemoteControl } from '#/shell/RemoteControl';
import type { Step } from '#server/sample/screens';

type Remote = typeof RemoteControl;
type Point = { x: number; y: number };

/** Calls a function of `RemoteControl` inside the page. */
export function remote<Name extends keyof Remote>(page: Page, name: Name, ...args: Parameters<Remote[Name]>) {
  return page.evaluate(([called, given]) => Reflect.get(getRemoteControl(), called)(...given), [
    name,
    args,
  ] as [string, unknown[]]) as Promise<Awaited<ReturnType<Remote[Name]>>>;
}

/** Rejects with the bundler's message when it can't build what the page asks for. */
export function bundlingFailure(page: Page): Promise<never> {
  return new Promise((_, reject) => {
    page.on('response', async (response) => {
      if (response.ok() || !response.url().includes('.bundle')) return;
      // The browser throws the body away, as it is no script.
      const text = await fetch(response.url()).then((again) => again.text(), String);
      const message = text.startsWith('{')
        ? JSON.parse(text).message
        : 'The bundle was broken just now: try again.';
      reject(new Error(message.replace(/\nReason: Missing field "imports".*/s, '').slice(0, 3000)));
    });
  });
}

const inFlight = new WeakMap<Page, Set<Request>>();

/** Lets `settle` know which requests of the page are on their way. */
export function followRequests(page: Page): void {
  const requests = new Set<Request>();
  inFlight.set(page, requests);
  page.on('request', (request) => request.resourceType() !== 'media' && requests.add(request));
  page.on('requestfinished', (request) => requests.delete(request));
  page.on('requestfailed', (request) => requests.delete(request));
  page.on('framenavigated', (frame) => frame === page.mainFrame() && requests.clear());
}

/** Waits until nothing loads and nothing moves. What moves for ever is given two seconds. */
export async function settle(page: Page): Promise<void> {
  const start = Date.now();
  let loadedAt = start;
  // The first look has nothing of this wait to be compared with.
  for (let calm = -1; calm < 3 && Date.now() - loadedAt < 2000 && Date.now() - start < 20_000; ) {
    const isStill = await page.evaluate(async () => {
      await new Promise((resolve) => setTimeout(() => requestAnimationFrame(resolve), 40));
      const offsets = [...document.querySelectorAll('div')].map((each) => each.scrollTop + each.scrollLeft);
      // Compared in the page: sending it out takes longer than making it.
      const before = Reflect.get(globalThis, 'lastLook');
      const lastLook = document.body.innerHTML + offsets.join();
      Object.assign(globalThis, { lastLook });
      return lastLook === before;
    });
    const isLoading = Boolean(inFlight.get(page)?.size);
    if (isLoading) loadedAt = Date.now();
    calm = isStill && !isLoading ? calm + 1 : 0;
  }
}

async function centreOf(target: Locator): Promise<Point> {
  await target.waitFor();
  await settle(target.page());
  const box = (await target.boundingBox())!;
  const { width, height } = target.page().viewportSize()!;
  const [left, right] = [Math.max(box.x, 0), Math.min(box.x + box.width, width)];
  const [top, bottom] = [Math.max(box.y, 0), Math.min(box.y + box.height, height)];
  if (left >= right || top >= bottom) throw new Error(`No finger reaches ${target}: it is off the screen.`);
  return { x: (left + right) / 2, y: (top + bottom) / 2 };
}

/** Puts a finger down, moves it along a path, a point each frame, and lifts it after `hold` ms. */
async function touch(page: Page, [first, ...path]: Point[], hold: number): Promise<void> {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [first!] });
  for (const point of path) {
    await browser.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [point] });
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  // On the page's own timers, one after the other as those of a long press are, so that a busy page has seen all of it.
  await page.evaluate(async (ms) => {
    for (let held = 0; held <= ms; held += 100) await new Promise((done) => setTimeout(done, held && 100));
  }, hold);
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await browser.detach();
  await settle(page);
}

const directions = { up: [0, -1], down: [0, 1], left: [-1, 0], right: [1, 0] } as const;

/** Moves a finger from the middle of an element, at most to the screen's edge. 'up' shows what lies further down. */
export async function swipe(target: Locator, direction: keyof typeof directions, distance = 250) {
  const { x, y } = await centreOf(target);
  const { width, height } = target.page().viewportSize()!;
  const [right, down] = directions[direction];
  const path = Array.from({ length: 11 }, (_, step) => ({
    x: Math.min(Math.max(x + (right * distance * step) / 10, 1), width - 1),
    y: Math.min(Math.max(y + (down * distance * step) / 10, 1), height - 1),
  }));
  await touch(target.page(), path, 0);
}

export async function longPress(target: Locator): Promise<void> {
  await touch(target.page(), [await centreOf(target)], 800);
}

/**
 * Lets the page's own `getBy…` find only what can be reached. What is covered, folded or on its way out stays in the page
 * for a while, often with the same texts. A locator by test id or within another one still finds it.
 */
export function findWhatIsInReach(page: Page): void {
  const inReach = page.locator(':not([inert], [inert] *)');
  for (const name of ['getByLabel', 'getByPlaceholder', 'getByRole', 'getByText'] as const) {
    const find = page[name].bind(page) as (...args: unknown[]) => Locator;
    Object.assign(page, {
      [name]: (...args: unknown[]) =>
        find(...args)
          .and(inReach)
          .filter({ visible: true }),
    });
  }
}

/** A button by its whole name. */
export const button = (app: Page, name: string | RegExp) => app.getByRole('button', { name, exact: true });

/** Android's back button. In a text field the first press only puts the keyboard away. */
export const back = (page: Page) => page.keyboard.press('Escape');

const tabs = {
  Home: 'HOME_TAB',
  'My Shifts': 'SCHEDULE_TAB',
  Scheduler: 'SCHEDULE_TAB',
  Inbox: 'INBOX_TAB',
  Notifications: 'NOTIFICATION_TAB',
  Menu: 'WORKSPACE_TAB',
};

/** Opens one of the tabs at the foot of the screen. The one before stays in reach for a moment, often with the same texts. */
export async function openTab(page: Page, name: keyof typeof tabs): Promise<void> {
  await page.getByRole('tab', { name }).last().tap();
  await page.waitForFunction((wanted) => {
    const all = document.querySelectorAll<HTMLElement>('[data-testid=MAIN_BOTTOM_TAB] [data-testid$=_TAB]');
    const inReach = [...all].filter((tab) => !tab.closest('[inert]'));
    return inReach.map((tab) => tab.dataset.testid).join() === wanted;
  }, tabs[name]);
}

/** What has this text, label or placeholder, on the screen in front or in what lies over it. */
async function find(page: Page, keyOrText: string, count?: number): Promise<Locator> {
  const text = await remote(page, 'translate', keyOrText, count).catch(() => keyOrText);
  const exact = { exact: true };
  return page
    .getByLabel(text, exact)
    .or(page.getByText(text, exact))
    .or(page.getByPlaceholder(text, exact))
    .and(page.locator(':not([inert] *)'))
    .filter({ visible: true })
    .last();
}

export async function takeStep(page: Page, step: Step): Promise<void> {
  const patience = { timeout: 30_000 };
  if (typeof step === 'string') {
    await (await find(page, step)).click(patience);
  } else if ('tap' in step) {
    await (await find(page, step.tap, step.count)).click(patience);
  } else if ('longPress' in step) {
    const target = await find(page, step.longPress);
    await target.scrollIntoViewIfNeeded(patience);
    await longPress(target);
  } else {
    if (step.into) await (await find(page, step.into)).click(patience);
    await page.keyboard.type(step.type);
  }
  await settle(page);
}
