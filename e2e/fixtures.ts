import { join } from 'node:path';
import { type BrowserContext, test as base, expect, type Page } from '@playwright/test';
import type { WalkthroughState } from '#/core/store/WalkthroughSlice';
import type { LanguageCode } from '#/i18n/Language';
import type { ParamsArgument } from '#/navigation/api/RouteParams';
import type { RouteName } from '#/navigation/api/Routes';
import type { PanelEvents, PanelValues } from '#/platform/panel.web';
import type { Company } from '#server/core/company';
import { openSession } from '#server/rules/session';
import { type PersonName, person } from '#server/sample/people';
import { sampleWorkspace, type WorkspaceName } from '#server/sample/workspaces';
import { startServer } from '#server/start';
import { back, bundlingFailure, findWhatIsInReach, followRequests, remote, settle } from './support/phone';

/** The built application and its server on one address, as `npm start` has them. */
const build = join(__dirname, '../dist/web');
/** Set by `npm run e2e`: the application as it stands in the folder, from the bundler of `npm start`. */
const bundler = process.env.NORVIK_BUNDLER;
const panelKey = 'norvik.panel';

/** The tours and hints that come up by themselves after a moment, over whatever a test is about to tap. */
export const toursSeen: Partial<WalkthroughState> = {
  schedulerWalkthrough: {
    blankSchedulerWalkthroughState: {},
    schedulerWalkthroughState: {},
    schedulerAvailabilityWalkthroughState: {},
  },
  viewedCreateGroupColorButton: true,
  viewedMessageBoardInstruction: true,
  viewedPublishShiftsButton: true,
  viewedShiftItemSwipeButton: true,
  viewedTasksInstruction: true,
  viewedTimesheetItemSwipeButton: true,
};

type Server = Awaited<ReturnType<typeof startServer>>;
/** A name of `server/sample/people.ts`, or anybody's e-mail address. */
type Who = PersonName | `${string}@${string}`;

export interface Phone {
  /** The application as a phone shows it, at first with nobody signed in. */
  app: Page;
  /** Signs somebody in at once, who has seen the tours and hints, and so begins on the home. */
  signIn: (who: Who, workspace?: WorkspaceName) => Promise<void>;
  /** Signs somebody in from the welcome screen, with the code that the server sends. The tours are still to come. */
  signInWithCode: (who: Who) => Promise<void>;
  /** Ends the application and starts it again, signed in as it was. */
  restart: () => Promise<void>;
  /** Android's back button. */
  back: () => Promise<void>;
  /** Goes straight to a screen. */
  open: <Name extends RouteName>(route: Name, ...params: ParamsArgument<Name>) => Promise<void>;
  /** Of the phone and of whoever is signed in. The application begins anew on its first screen. */
  setLanguage: (language: LanguageCode) => Promise<void>;
  /** Sets what the browser lacks: position, Wi-Fi, connection, notification permission, contacts. */
  device: (values: Partial<PanelValues>) => Promise<void>;
  /** Something that happens to the phone: a push message, a link. */
  happen: <Name extends keyof PanelEvents>(name: Name, event: PanelEvents[Name]) => Promise<void>;
  /** Opens a page of the gallery, and in it what has these texts. */
  openGallery: (...texts: string[]) => Promise<void>;
}

/** Lets the page's `Date` run ahead of the machine's. Timers and animations stay real, and `TZDate` can extend it. */
function shiftDate(offset: number) {
  if (!('clockOffset' in globalThis)) {
    const machine = Date.now;
    Date.now = () => machine() + Reflect.get(globalThis, 'clockOffset');
    globalThis.Date = new Proxy(Date, {
      construct: (real, args, made) => Reflect.construct(real, args.length > 0 ? args : [Date.now()], made),
    });
  }
  Object.assign(globalThis, { clockOffset: offset });
}

/** Gives a phone the server's time, also after a restart. */
export async function syncClock(page: Page, company: Company): Promise<void> {
  const offset = +company.clock.now() - Date.now();
  await page.addInitScript(shiftDate, offset);
  await page.evaluate(shiftDate, offset);
  // Nothing is there to be told before the application has started.
  await page.evaluate(() => globalThis.getRemoteControl?.().tick());
}

/** Starts the application in a page. */
export async function startPhone(page: Page, { url, company }: Server): Promise<Phone> {
  const find = (who: Who) => {
    const user = who.includes('@')
      ? company.db.User.find({ email: who })
      : person(company.db, who as PersonName);
    if (!user) throw new Error(`Nobody has the address ${who}.`);
    return user;
  };
  const untilStarted = () =>
    page.locator('[data-testid$=_SCREEN]').filter({ visible: true }).first().waitFor({ timeout: 90_000 });
  const happen: Phone['happen'] = (name, event) =>
    page.evaluate(
      ([key, message]) => {
        const channel = new BroadcastChannel(key);
        channel.postMessage(message);
        channel.close();
      },
      [panelKey, { name, event }] as const,
    );

  followRequests(page);
  findWhatIsInReach(page);
  // A press at once after the one that has opened or closed something would be the second of a double tap.
  await page.addLocatorHandler(page.locator('#tap-catcher').first(), async () => {});
  // Or the home would ask for notifications in the middle of every test.
  await page.addInitScript((key) => {
    if (location.protocol.startsWith('http') && !localStorage.getItem(key))
      localStorage.setItem(key, JSON.stringify({ notificationPermission: 'granted' }));
  }, panelKey);
  // A file that is saved meanwhile must not reload the page under the test.
  if (bundler) await page.routeWebSocket(/\/(hot|message)\b/, () => {});
  if (Math.abs(+company.clock.now() - Date.now()) > 1000) await syncClock(page, company);
  await Promise.race([
    page.goto(`${url}/app`, { timeout: 120_000 }).then(untilStarted),
    bundlingFailure(page),
  ]);

  return {
    app: page,
    happen,
    back: () => back(page),

    async signIn(who, place) {
      const user = find(who);
      const workspace = place ? sampleWorkspace(company.db, place) : company.workspacesOf(user)[0];
      if (!workspace) throw new Error(`${user.name} may enter no workspace.`);
      await remote(page, 'setWalkthrough', toursSeen);
      await remote(page, 'signIn', {
        ...openSession(company, user),
        workspaceId: workspace.id,
      });
      // Or the home's requests and texts would come at some point of the test, depending on the machine.
      await settle(page);
    },

    async signInWithCode(who) {
      const { id, email } = find(who);
      const say = (key: string) => remote(page, 'translate', key);
      const next = page.getByRole('button', { name: await say('next') });
      await page.getByRole('button', { name: await say('login') }).click();
      await page.getByLabel(await say('email'), { exact: true }).fill(email ?? '');
      await next.click();
      const entry = page.getByTestId('SIGN_IN_VERIFICATION_SCREEN');
      await entry.waitFor();
      const code = company.db.Message.list({ kind: 'code', userId: id }).at(-1)?.text ?? '';
      await entry.getByRole('textbox').fill(code);
      await entry.locator(next).click();
      await expect(entry).toBeHidden();
    },

    async restart() {
      await page.reload();
      await untilStarted();
    },

    async open(route, ...[params]) {
      await remote(page, 'open', route, params);
      await settle(page);
    },

    async setLanguage(language) {
      const user = company.db.User.get(await remote(page, 'getUserId'));
      if (user) company.db.User.update(user, { language });
      await remote(page, 'setLanguage', language);
      await settle(page);
    },

    // The storage event reaches only other pages, so it is sent by hand.
    device: (values) =>
      page.evaluate(
        ([key, next]) => {
          const newValue = JSON.stringify({ ...JSON.parse(localStorage.getItem(key) ?? '{}'), ...next });
          localStorage.setItem(key, newValue);
          window.dispatchEvent(new StorageEvent('storage', { key, newValue }));
        },
        [panelKey, values] as const,
      ),

    async openGallery(...texts) {
      await happen('developerMenu', { title: 'Gallery' });
      const gallery = page.getByTestId('GALLERY_SCREEN').last();
      for (const text of texts) await gallery.getByText(text, { exact: true }).click();
    },
  };
}

interface Fixtures extends Phone {
  /**
   * When the test begins, for the server and the phones: on a Wednesday morning, as the sample company has other rows
   * on another day or at another hour. `test.use({ now: '2026-10-31T23:30' })` chooses.
   */
  now: string;
  /** A fresh sample company. What happens there is seen and done through its `db`. */
  company: Company;
  /** The test's first phone. Each of its parts is a fixture too. */
  phone: Phone;
  /** Another phone on the same server, with somebody signed in if one is named. */
  secondPhone: (who?: Who, workspace?: WorkspaceName) => Promise<Phone>;
  /** Moves the clock of the server and of all phones to a time, or on by some minutes. It runs on from there. */
  setClock: (to: string | Date | { minutes: number }) => Promise<void>;
}

export const test = base.extend<Fixtures, { server: Server }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from the pattern.
    async ({}, use, { workerIndex, project }) => {
      const server = await startServer({
        port: 0,
        fresh: true,
        dataDir: join(project.outputDir, `.data-${workerIndex}`),
        ...(bundler
          ? { bundler }
          : { folders: { '/app': build, '/_expo': join(build, '_expo'), '/assets': join(build, 'assets') } }),
      });
      await use(server);
      await server.stop();
    },
    { scope: 'worker' },
  ],

  now: ['2026-06-10T10:30', { option: true }],

  company: async ({ server: { company }, now }, use) => {
    company.faults.clear();
    company.clock.set(now);
    company.reset();
    await use(company);
  },

  phone: async ({ page, server, company: _ }, use) => use(await startPhone(page, server)),
  app: ({ phone }, use) => use(phone.app),
  signIn: ({ phone }, use) => use(phone.signIn),
  signInWithCode: ({ phone }, use) => use(phone.signInWithCode),
  restart: ({ phone }, use) => use(phone.restart),
  back: ({ phone }, use) => use(phone.back),
  open: ({ phone }, use) => use(phone.open),
  setLanguage: ({ phone }, use) => use(phone.setLanguage),
  device: ({ phone }, use) => use(phone.device),
  happen: ({ phone }, use) => use(phone.happen),
  openGallery: ({ phone }, use) => use(phone.openGallery),

  secondPhone: async ({ browser, server, company: _ }, use, testInfo) => {
    const contexts: BrowserContext[] = [];
    await use(async (who, workspace) => {
      // Each phone has an application to start and a part to play. Zero is no limit, as in the debugger.
      if (testInfo.timeout > 0) testInfo.setTimeout(testInfo.timeout + testInfo.project.timeout);
      const context = await browser.newContext();
      contexts.push(context);
      const phone = await startPhone(await context.newPage(), server);
      if (who) await phone.signIn(who, workspace);
      return phone;
    });
    for (const context of contexts) await context.close();
  },

  setClock: async ({ browser, company }, use) => {
    await use(async (to) => {
      if (typeof to === 'object' && 'minutes' in to) company.clock.advance(to.minutes);
      else company.clock.set(to);
      company.keepUp();
      for (const page of browser.contexts().flatMap((context) => context.pages()))
        await syncClock(page, company);
    });
  },
});

export { button, longPress, openTab, settle, swipe } from './support/phone';
export { expect };
