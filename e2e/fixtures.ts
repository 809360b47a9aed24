import { join } from 'node:path';
import { test as base, expect, type Page } from '@playwright/test';
import type { PanelEvents, PanelValues } from '#/platform/panel.web';
import type { Company } from '#server/core/company';
import { startServer } from '#server/start';

/** The built application and its server on one address, as `npm start` has them. */
const build = join(__dirname, '../dist/web');
const panelKey = 'norvik.panel';

interface Fixtures {
  /** A fresh sample company. What happens there is seen and done through its `db`. */
  company: Company;
  /** The application as a phone shows it, with nobody signed in. */
  app: Page;
  /** Signs one of the sample people in, as the panel beside the phone does. */
  signIn: (email: string) => Promise<void>;
  /** Ends the application and starts it again, signed in as it was. */
  restart: () => Promise<void>;
  /** Sets what the browser lacks: position, Wi-Fi, connection, notification permission, contacts. */
  device: (values: Partial<PanelValues>) => Promise<void>;
  /** Something that happens to the phone: a push message, a link. */
  happen: <Name extends keyof PanelEvents>(name: Name, event: PanelEvents[Name]) => Promise<void>;
  /** Opens a page of the gallery, and in it what has these texts. */
  openGallery: (...texts: string[]) => Promise<void>;
}

export const test = base.extend<Fixtures, { server: Awaited<ReturnType<typeof startServer>> }>({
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

  company: async ({ server: { company } }, use) => {
    company.faults.clear();
    company.reset();
    await use(company);
  },

  app: async ({ page, server, company: _ }, use) => {
    await page.goto(`${server.url}/app`);
    await expect(page.getByTestId('WELCOME_SCREEN')).toBeVisible();
    await use(page);
  },

  device: async ({ page }, use) => {
    // The storage event reaches only other pages, so it is sent by hand.
    await use((values) =>
      page.evaluate(
        ([key, next]) => {
          const newValue = JSON.stringify({ ...JSON.parse(localStorage.getItem(key) ?? '{}'), ...next });
          localStorage.setItem(key, newValue);
          window.dispatchEvent(new StorageEvent('storage', { key, newValue }));
        },
        [panelKey, values] as const,
      ),
    );
  },

  happen: async ({ page }, use) => {
    await use((name, event) =>
      page.evaluate(
        ([key, message]) => {
          const channel = new BroadcastChannel(key);
          channel.postMessage(message);
          channel.close();
        },
        [panelKey, { name, event }] as const,
      ),
    );
  },

  signIn: async ({ page, server, happen }, use) => {
    await use(async (email) => {
      const answer = await fetch(`${server.url}/control/sign-in`, {
        method: 'POST',
        body: JSON.stringify({ email }),
      });
      await happen('signIn', await answer.json());
      await expect(page.getByRole('tab').first()).toBeVisible();
    });
  },

  restart: async ({ page }, use) => {
    await use(async () => {
      await page.reload();
      await expect(page.getByRole('tab').first()).toBeVisible();
    });
  },

  openGallery: async ({ page, happen }, use) => {
    await use(async (...texts) => {
      await happen('developerMenu', { title: 'Gallery' });
      const gallery = page.getByTestId('GALLERY_SCREEN').last();
      for (const text of texts) await gallery.getByText(text, { exact: true }).click();
    });
  },
});

export { expect };
