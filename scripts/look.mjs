// Saves a picture of a screen, or of a single component, as a phone shows it.
import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, relative, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { bundlingFailure, followRequests, remote, settle, takeStep } from '../e2e/support/phone.ts';
import { findBrowser } from './browser.mjs';

const help = `npm run look -- --route TIMESHEETS_SCREEN   a screen, with the person and parameters of its row in screens.sample.ts
npm run look -- FILE.tsx                    the component \`Look\` that the file exports
npm run look -- --phone --route …           as the phone's own build shows it, between the system's bars

  --route NAME     a route, or the name of one row: SIGN_IN_SCREEN-phone
  --as PERSON      another person, by first name, e-mail or as tests call them: owner, manager, employee
  --params JSON    other parameters
  --out FILE       where the picture goes (.look/<name>.png)
  --theme dark
  --language de
  --width 360      size of the phone
  --height 640
  --full           the whole page, not only what fits the phone
  --tap TEXT       press what has this text, label or translation key first; may be given several times
  --type TEXT      type into what has the focus, in turn with --tap
  --wait MS        wait longer before the screenshot
  --at URL         where \`npm start\` runs (http://localhost:4000)

\`npm start\` has to run. What the page reports as an error is printed.`;

/**
 * `values` collects taps and typed texts in two separate lists. `tokens` keeps the order in which
 * they were given, and the steps are taken from there.
 */
const { values, positionals, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    route: { type: 'string' },
    as: { type: 'string' },
    params: { type: 'string' },
    language: { type: 'string' },
    out: { type: 'string' },
    theme: { type: 'string', default: 'light' },
    width: { type: 'string', default: '360' },
    height: { type: 'string', default: '640' },
    full: { type: 'boolean' },
    phone: { type: 'boolean' },
    tap: { type: 'string', multiple: true },
    type: { type: 'string', multiple: true },
    wait: { type: 'string', default: '0' },
    at: { type: 'string', default: process.env.NORVIK_APP ?? 'http://localhost:4000' },
    help: { type: 'boolean' },
  },
});
const [file] = positionals;
// `--as` alone is enough: it opens the application with that person signed in.
if (values.help || !(file || values.route || values.as)) {
  console.log(help);
  process.exit(values.help ? 0 : 1);
}

const root = resolve(import.meta.dirname, '..');
/**
 * `page` is declared further down, so this and the other functions that use it may only be called
 * after that. `lookOnPhone` runs earlier and has to do without it.
 */
const pause = () => page.waitForTimeout(Number(values.wait));

/** The bundler takes only files as entries, so each look at a component gets one that mounts it. */
function writeEntry() {
  if (!/export[^;]*\bLook\b/.test(readFileSync(file, 'utf8')))
    throw new Error(`${file} has to export what is shown: export const Look = () => <MyComponent />;`);
  // The name follows from the file's full path: looking at the same file again overwrites its
  // entry, and another file gets one of its own.
  const name = createHash('sha1').update(resolve(file)).digest('hex').slice(0, 10);
  const entry = resolve(root, 'scratch/.entries', `${name}.ts`);
  // An import is relative to the entry and has no ending: `app/form/Field.tsx` becomes
  // `../../app/form/Field`.
  const from = relative(dirname(entry), resolve(file)).replace(/\.tsx?$/, '');
  mkdirSync(dirname(entry), { recursive: true });
  writeFileSync(
    entry,
    `import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Look } from '${from}';

const { AppStore, store } = AppStoreSetup;
registerRootComponent(() => createElement(AppStore.Provider, { store }, createElement(Look)));
`,
  );
  return `/scratch/.entries/${name}.bundle?platform=web&dev=true&hot=false&lazy=false&transform.engine=hermes&transform.routerRoot=app`;
}

async function openComponent() {
  const body = `<!doctype html><meta charset="utf-8"><style>html,body{height:100%;margin:0}body{overflow:hidden}#root{display:flex;height:100%;flex:1}</style><div id="root"></div><script src="${writeEntry()}"></script>`;
  // The page exists only in this answer, so the route has to be there before the page is opened.
  // Its script comes from the same address. `goto` waits for that script too, and with it for the
  // bundling, hence the three minutes.
  await page.route('**/look.html', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto(`${values.at}/look.html`, { timeout: 180_000 });
}

/**
 * Without a body this is a GET, with one a POST.
 */
const control = async (path, body) =>
  (
    await fetch(`${values.at}/control/${path}`, body && { method: 'POST', body: JSON.stringify(body) })
  ).json();

async function findPerson() {
  const people = await control('people');
  // Upper and lower case don't matter, and the first match wins: two people with the same first
  // name need an e-mail or full name to be told apart.
  const person = people.find(({ as, email, name }) =>
    [as, email, name, name.split(' ')[0]].some((each) => each?.toLowerCase() === values.as.toLowerCase()),
  );
  if (person) return person;
  const known = people.filter(({ as }) => as).map(({ as, name }) => `  ${as.padEnd(20)}${name}`);
  throw new Error(`The sample company has no ${values.as}, but these and others:\n${known.join('\n')}`);
}

/** The row of this name; or of the route's rows the person's own, and one without steps before one with them. */
async function findRow(person) {
  const rows = await control('screens');
  const named = rows.find(({ name }) => name.endsWith(`/${values.route}`));
  // A row asked for by its own name wins, whoever it belongs to. Someone whom the tests have no
  // name for has no rows of their own, so unless a row was named there is none, and `openScreen`
  // signs that person in instead.
  if (named || (person && !person.as)) return named;
  // Another person weighs more than steps: the person's own row with steps has 1, someone else's
  // without steps 2, and with steps 3. The lowest is taken.
  const distance = (row) => (person && row.as !== person.as ? 2 : 0) + (row.steps ? 1 : 0);
  const ofRoute = rows.filter((row) => (row.leadsTo ?? row.route) === values.route);
  return ofRoute.sort((one, other) => distance(one) - distance(other))[0];
}

/** Dates follow the person's own language, which must stay as it is on the shared server. */
async function pretendLanguage() {
  // Changes the answers on their way to the page: `"language":"en"` arrives as `"language":"de"`,
  // and the server keeps what it has.
  await page.route('**/graphql', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace(/"language":"\w+"/g, `"language":"${values.language}"`);
    await route.fulfill({ response, body });
  });
}

/** Without a browser: the release for a phone, compiled again if the application has changed. */
async function lookOnPhone() {
  const { lookOnPhone: look } = await import('./phone/look.ts');
  const person = values.as && (await findPerson());
  const row = await findRow(person);
  if (!row) throw new Error(`No screens.sample.ts has a row for ${values.route}.`);
  // A copy, so that the row's own steps stay as they are. Those from the command line follow, in
  // the order given.
  const steps = [...(row.steps ?? [])];
  for (const { name, value } of tokens) {
    if (name === 'tap') steps.push(value);
    else if (name === 'type') steps.push({ type: value });
  }
  const picture = await look({
    server: new URL(values.at).host,
    row: row.name,
    changes: { as: person?.as, params: values.params && JSON.parse(values.params) },
    steps,
    language: values.language,
    isDark: values.theme === 'dark',
    width: Number(values.width),
    height: Number(values.height),
    wait: Number(values.wait),
  });
  const name = ['phone', values.route, values.as, values.language].filter(Boolean).join(' ');
  save(picture, name);
}

async function openScreen() {
  const person = values.as && (await findPerson());
  const row = values.route && (await findRow(person));
  const params = values.params && JSON.parse(values.params);
  // Has to come before the page is opened, or the first answers would arrive with the person's
  // real language.
  if (values.language) await pretendLanguage();
  await page.goto(`${values.at}/app`, { timeout: 180_000 });
  // The commands below are carried out inside the application, which has to have its navigation
  // ready for them.
  await page.waitForFunction(() => globalThis.navigate?.ref.isReady(), undefined, { timeout: 60_000 });
  // A row brings its own person and parameters, and the options only replace them. Without a row
  // the person is signed in first, and then the route is opened by its name.
  if (row) {
    await remote(page, 'openSample', row.name, { as: person?.as, params });
  } else {
    if (person) await remote(page, 'signIn', await control('sign-in', { userId: person.id }));
    if (values.route) await remote(page, 'open', values.route, params);
  }
  await settle(page);
  for (const step of row?.steps ?? []) await takeStep(page, step);
  // A row may lead on to another route than the one it opens, and then that one counts. A miss is
  // only told: the picture is still taken, and shows where the application went instead.
  const open = await remote(page, 'getOpenRoutes');
  const wanted = row ? (row.leadsTo ?? row.route) : values.route;
  if (wanted && !open.includes(wanted)) {
    console.log(
      `${wanted} didn't open; ${open.at(-1)} shows.${row ? '' : ' It has no row: is --as missing?'}`,
    );
  }
}

async function takeSteps() {
  for (const { name, value } of tokens) {
    if (name === 'tap') await takeStep(page, value);
    else if (name === 'type') await takeStep(page, { type: value });
  }
}

async function takePicture() {
  if (values.full) {
    // Content that scrolls inside an element doesn't make the document higher, so the tallest
    // content of any element counts. A list of 3000 pixels gives a window of 3000, and one of
    // 20,000 is cut at 12,000. The new size lays the page out again, so it has to settle once
    // more.
    const height = await page.evaluate(() =>
      Math.max(...[...document.querySelectorAll('*')].map((element) => element.scrollHeight)),
    );
    await page.setViewportSize({ width: Number(values.width), height: Math.min(height, 12_000) });
    await settle(page);
  }
  const name = file ?? [values.route, values.as, values.language].filter(Boolean).join(' ');
  save(await page.screenshot(), name);
}

function save(picture, name) {
  // Each run of other characters becomes a hyphen: `app/form/Field.tsx` is saved as
  // `.look/app-form-Field-tsx.png`. A path from `--out` is relative to the current folder.
  const out = resolve(values.out ?? `${root}/.look/${name.replace(/[^\w]+/g, '-')}.png`);
  mkdirSync(dirname(out), { recursive: true });
  writeFileSync(out, picture);
  console.log(out);
}

function explain(error) {
  // The browser and Node's `fetch` word a refused connection differently. Only the exit code is
  // set here, so that the browser can still be closed.
  const isDown = /ERR_CONNECTION_REFUSED|fetch failed/.test(String(error));
  console.error(isDown ? `Nothing runs at ${values.at}: start it with \`npm start\`.` : error.message);
  process.exitCode = 1;
}

if (values.phone) {
  await lookOnPhone().catch(explain);
  // Ends with the code that `explain` may have set, before a browser is launched.
  process.exit();
}

const browser = await chromium.launch({
  executablePath: findBrowser(),
  // The page of a component is made up here, so the browser would take localhost for a foreign network.
  args: ['--disable-features=LocalNetworkAccessChecks'],
});
/**
 * Two pixels for each point: 360 × 640 gives a picture of 720 × 1280.
 */
const page = await browser.newPage({
  viewport: { width: Number(values.width), height: Number(values.height) },
  deviceScaleFactor: 2,
  colorScheme: values.theme === 'dark' ? 'dark' : 'light',
  hasTouch: true,
  locale: values.language ?? 'en-GB',
});
// Or the home would ask for notifications over the screen that is wanted.
await page.addInitScript(`localStorage.setItem('norvik.panel', '{"notificationPermission":"granted"}')`);
page.on('console', (message) => {
  if (message.type() === 'error') console.log('console:', message.text().slice(0, 1500));
});
page.on('pageerror', (error) => console.log('error:', String(error.stack ?? error).slice(0, 1500)));

try {
  followRequests(page);
  // Whichever settles first ends the wait, so a failure reported by `bundlingFailure` doesn't have
  // to sit out the long timeouts of opening.
  await Promise.race([file ? openComponent() : openScreen(), bundlingFailure(page)]);
  // An empty page is no reason to stop: after 30 seconds this is told, and the picture is taken
  // all the same.
  await page
    .waitForFunction(() => document.getElementById('root').childElementCount > 0, undefined, {
      timeout: 30_000,
    })
    .catch(() => console.log('Nothing was drawn.'));
  await settle(page);
  // The row's own steps were taken while the screen was opened, so taps and texts from the command
  // line start from where those led.
  await takeSteps();
  await pause();
  await takePicture();
} catch (error) {
  explain(error);
} finally {
  await browser.close();
}
