import { join } from 'node:path';
import { test as base, expect, type Page } from '@playwright/test';
import { startServer } from '#server/start';

type Server = Awaited<ReturnType<typeof startServer>>;

/** The built application and its server on one address, as `npm start` has them. */
const build = join(__dirname, '../dist/web');

interface Fixtures {
  /** The application as a phone shows it, on a fresh sample company, with nobody signed in. */
  app: Page;
  /** Signs a sample person in with one press of the panel. */
  signIn: (email: string) => Promise<void>;
  /** Sets what the browser lacks: position, Wi-Fi, connection, notification permission, contacts. */
  device: (values: Record<string, unknown>) => Promise<void>;
  /** Something that happens to the phone: a push message, a link. */
  happen: (name: 'push' | 'link' | 'developerMenu', event: Record<string, unknown>) => Promise<void>;
}

export const test = base.extend<Fixtures, { server: Server }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from the pattern.
    async ({}, use, { workerIndex }) => {
      const server = await startServer({
        port: 0,
        fresh: true,
        dataDir: join(__dirname, `../test-results/.data-${workerIndex}`),
        folders: { '/app': build, '/_expo': join(build, '_expo'), '/assets': join(build, 'assets') },
      });
      await use(server);
      await server.stop();
    },
    { scope: 'worker' },
  ],

  app: async ({ page, server }, use) => {
    server.company.faults.clear();
    server.company.reset();
    await page.goto(`${server.url}/app`);
    await use(page);
  },

  device: async ({ page }, use) => {
    // The storage event reaches only other pages, so it is sent by hand.
    await use((values) =>
      page.evaluate((next) => {
        const key = 'norvik.panel';
        const newValue = JSON.stringify({ ...JSON.parse(localStorage.getItem(key) ?? '{}'), ...next });
        localStorage.setItem(key, newValue);
        window.dispatchEvent(new StorageEvent('storage', { key, newValue }));
      }, values),
    );
  },

  happen: async ({ page }, use) => {
    await use((name, event) =>
      page.evaluate(
        (message) => {
          const channel = new BroadcastChannel('norvik.panel');
          channel.postMessage(message);
          channel.close();
        },
        { name, event },
      ),
    );
  },

  signIn: async ({ page, server }, use) => {
    await use(async (email) => {
      const answer = await fetch(`${server.url}/control/sign-in`, { method: 'POST', body: JSON.stringify({ email }) });
      const event = await answer.json();
      await page.evaluate((message) => {
        const channel = new BroadcastChannel('norvik.panel');
        channel.postMessage(message);
        channel.close();
      }, { name: 'signIn', event });
    });
  },
});

export { expect };
