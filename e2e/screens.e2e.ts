// Opens every row of every `screens.sample.ts`: docs/testing.md.
import { readdirSync, readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import type { LanguageCode } from '#/i18n/Language';
import { loadSampleScreens } from '#server/sample/screens';
import { test as base, expect, type Phone, startPhone, syncClock } from './fixtures';
import { checkScreen, collectErrors } from './support/checks';
import { remote, settle, takeStep } from './support/phone';
import { ScreensOnPhone } from './support/phoneScreens';
import { type Place, readPlaces } from './support/places';

/** A Wednesday morning, so that a row finds the same records on whatever day it runs. */
const now = '2026-06-10T10:30';
const english = { language: 'en', colorScheme: 'light' } as const;
const german = { language: 'de', colorScheme: 'dark' } as const;
const chosen: string[] | undefined = process.env.LOOKS?.split(',');
const savesScreenshots = Boolean(process.env.NORVIK_BUNDLER ?? chosen);
/** `npm test` has all rows to get through, and takes only the look with the longer texts. */
const usualLooks = savesScreenshots ? [english, german] : [german];
/** `LOOKS=fr,vi-dark` takes these instead. */
const looks =
  chosen?.map((look) => {
    const [language, colorScheme = 'light'] = look.split('-') as [LanguageCode, ('light' | 'dark')?];
    return { language, colorScheme };
  }) ?? usualLooks;

/** `npm test` opens each row on a phone too. `PHONE=1` does so with `npm run e2e`. */
const checksPhone = !process.env.NORVIK_BUNDLER || Boolean(process.env.PHONE);

/** The application starts once for all rows of a worker, and again after a row has failed. */
const test = base.extend<object, { running: Phone & { errors: string[] }; onPhone: ScreensOnPhone }>({
  onPhone: [
    async ({ server }, use) => {
      const screens = new ScreensOnPhone(server);
      await use(screens);
      screens.end();
    },
    { scope: 'worker', timeout: 300_000 },
  ],
  running: [
    async ({ browser, server }, use, { project }) => {
      const { viewport, hasTouch, locale } = project.use;
      const page = await browser.newPage({ viewport, hasTouch, locale });
      const errors = collectErrors(page);
      const phone = await startPhone(page, server);
      // Otherwise the question comes up over whichever screen is open.
      await phone.device({ notificationPermission: 'granted' });
      await use({ ...phone, errors });
      await page.close();
    },
    { scope: 'worker', timeout: 180_000 },
  ],
});

test.use({ trace: 'off' });

const { rows, failures } = loadSampleScreens();

for (const { folder, error } of failures) {
  test(`${folder}/screens.sample.ts loads`, () => {
    throw error;
  });
}

for (const row of rows) {
  test(row.name, async ({ running: { app, errors, restart }, server: { company }, onPhone }) => {
    const findings = new Set<string>();
    for (const [index, look] of looks.entries()) {
      const { language, colorScheme } = look;
      await remote(app, 'reset');
      await settle(app);
      // An alert of the system outlives the screen that opened it.
      if ((await app.getByRole('alertdialog').count()) > 0) await restart();
      company.faults.clear();
      company.clock.set(now);
      company.reset();
      for (const user of company.db.User.list()) company.db.User.update(user, { language });
      // What the server does by itself from time to time, such as the day's reminders, comes before both.
      company.keepUp();
      const records = JSON.stringify(company.store.save());
      await syncClock(app, company);
      await app.emulateMedia({ colorScheme });
      await remote(app, 'setLanguage', language);
      errors.length = 0;

      await remote(app, 'openSample', row.name);
      await settle(app);
      for (const step of row.steps ?? []) await takeStep(app, step);
      const fileFor = (view: string) => {
        const name = `${row.name}.${chosen?.[index] ?? language}${view}.png`;
        return join(__dirname, '../.look/screens', name);
      };
      let places: Place[] = [];
      const seen = await checkScreen(app, {
        mayBeCovered: Boolean(row.steps),
        async onView(view) {
          if (view === 'top') places = await readPlaces(app);
          if (savesScreenshots) await app.screenshot({ path: fileFor(view === 'end' ? '.end' : '') });
        },
      });
      const open = await remote(app, 'getOpenRoutes');
      const wanted = row.leadsTo ?? row.route;
      if (!open.includes(wanted)) seen.push(`${wanted} is not in front, but ${open.at(-1)}`);
      if (checksPhone) {
        company.faults.clear();
        company.clock.set(now);
        // The same ids as in the browser: what is equal otherwise is sorted by them.
        company.store.load(JSON.parse(records));
        const picture = savesScreenshots ? fileFor('.phone') : undefined;
        seen.push(...(await onPhone.check(row, look, places, picture)));
      }
      for (const finding of [...errors, ...seen]) if (!row.allow?.test(finding)) findings.add(finding);
    }
    if (findings.size > 0) throw new Error([...findings].join('\n'));
  });
}

const features = join(__dirname, '../app/features');
const tables = readdirSync(features, { recursive: true, encoding: 'utf8' })
  .filter((file) => basename(file) === 'routes.ts' || basename(file) === 'routes.tsx')
  .map((file) => ({ folder: dirname(file), text: readFileSync(join(features, file), 'utf8') }));
const folderOf = (route: string) => tables.find(({ text }) => text.includes(` ${route}:`))?.folder ?? 'shell';

for (const folder of [...tables.map((table) => table.folder), 'shell']) {
  test(`${folder}/every screen has a row`, async ({ running: { app } }) => {
    const opened = new Set(rows.map((row) => row.leadsTo ?? row.route));
    const routes = await remote(app, 'listRoutes');
    expect(routes.filter((route) => folderOf(route) === folder && !opened.has(route))).toEqual([]);
  });
}
