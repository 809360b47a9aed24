// Saves a picture of a screen, or of a single component, as a phone shows it.
import { createHash } from 'node:crypto';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, relative, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { findBrowser } from './browser.mjs';

const help = `npm run look -- --route TIMESHEETS_SCREEN --as marcus   a screen, as a person of the sample company sees it
npm run look -- FILE.tsx                                the component \`Look\` that the file exports

  --as PERSON      by first name, e-mail or as tests call them: owner, manager, employee
  --params JSON    what the screen is opened with
  --out FILE       where the picture goes (.look/<name>.png)
  --theme dark
  --width 390      size of the phone
  --height 844
  --full           the whole page, not only what fits the phone
  --tap TEXT       press what has this text or label first; may be given several times
  --type TEXT      type into what has the focus, in turn with --tap
  --wait MS        wait before each step and the picture (400)
  --at URL         where \`npm start\` runs (http://localhost:4000)

\`npm start\` has to run. What the page reports as an error is printed.`;

const { values, positionals, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    route: { type: 'string' },
    as: { type: 'string' },
    params: { type: 'string', default: '{}' },
    out: { type: 'string' },
    theme: { type: 'string', default: 'light' },
    width: { type: 'string', default: '390' },
    height: { type: 'string', default: '844' },
    full: { type: 'boolean' },
    tap: { type: 'string', multiple: true },
    type: { type: 'string', multiple: true },
    wait: { type: 'string', default: '400' },
    at: { type: 'string', default: process.env.NORVIK_APP ?? 'http://localhost:4000' },
    help: { type: 'boolean' },
  },
});
const [file] = positionals;
if (values.help || !(file || values.route || values.as)) {
  console.log(help);
  process.exit(values.help ? 0 : 1);
}

const root = resolve(import.meta.dirname, '..');
const pause = () => page.waitForTimeout(Number(values.wait));

/** The bundler takes only files as entries, so each look at a component gets one that mounts it. */
function writeEntry() {
  const name = createHash('sha1').update(resolve(file)).digest('hex').slice(0, 10);
  const entry = resolve(root, 'scratch/.entries', `${name}.ts`);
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
  await page.route('**/look.html', (route) => route.fulfill({ contentType: 'text/html', body }));
  const bundle = page.waitForResponse((response) => response.url().includes('.bundle'), { timeout: 180_000 });
  await page.goto(`${values.at}/look.html`);
  const answer = await bundle;
  if (!answer.ok()) throw await failureOf(answer);
}

/** Why the bundler could not build the page. */
async function failureOf(answer) {
  // The browser throws the body away, as it is no script.
  const text = await (await fetch(answer.url())).text();
  const message = text.startsWith('{') ? JSON.parse(text).message : text;
  return new Error(message.replace(/\nReason: Missing field "imports".*/s, '').slice(0, 3000));
}

async function openScreen() {
  const failure = new Promise((_, reject) => {
    page.on('response', (answer) => {
      if (answer.url().includes('.bundle') && !answer.ok()) failureOf(answer).then(reject, reject);
    });
  });
  await Promise.race([page.goto(`${values.at}/app`, { timeout: 180_000 }), failure]);
  await Promise.race([
    page.waitForFunction(() => globalThis.navigate?.ref.isReady(), undefined, { timeout: 60_000 }),
    failure,
  ]);
  if (values.as) {
    const people = await (await fetch(`${values.at}/control/people`)).json();
    const person = people.find(({ as, email, name }) =>
      [as, email, name, name.split(' ')[0]].some((each) => each?.toLowerCase() === values.as.toLowerCase()),
    );
    if (!person) {
      const known = people.filter(({ as }) => as).map(({ as, name }) => `  ${as.padEnd(20)}${name}`);
      throw new Error(`The sample company has no ${values.as}, but these and others:\n${known.join('\n')}`);
    }
    const answer = await fetch(`${values.at}/control/sign-in`, {
      method: 'POST',
      body: JSON.stringify({ userId: person.id }),
    });
    await page.evaluate(
      (event) => new BroadcastChannel('norvik.panel').postMessage({ name: 'signIn', event }),
      await answer.json(),
    );
    await page.waitForFunction(() =>
      globalThis.navigate.ref.getRootState()?.routeNames.includes('MAIN_STACK'),
    );
  }
  if (values.route) {
    await page.evaluate(
      ([route, params]) => globalThis.navigate(route, params),
      [values.route, JSON.parse(values.params)],
    );
  }
  await page.waitForLoadState('networkidle').catch(() => {});
  const open = await page.evaluate(() => {
    const names = [];
    for (
      let state = globalThis.navigate.ref.getRootState();
      state;
      state = state.routes[state.index ?? 0].state
    ) {
      names.push(state.routes[state.index ?? 0].name);
    }
    return names;
  });
  if (values.route && !open.includes(values.route)) {
    console.log(
      `${values.route} didn't open; ${open.at(-1)} shows. A screen within another stack is reached through it:`,
    );
    console.log(`--route USER_MENU_STACK --params '{"screen":"LANGUAGE_SCREEN"}'`);
  }
}

async function takeSteps() {
  for (const { kind, name, value } of tokens) {
    if (kind !== 'option') continue;
    if (name === 'tap') {
      const target = page.getByLabel(value, { exact: true }).or(page.getByText(value, { exact: true }));
      await target.filter({ visible: true }).last().click({ timeout: 5000 });
      await pause();
    } else if (name === 'type') {
      await page.keyboard.type(value);
    }
  }
}

async function takePicture() {
  if (values.full) {
    const height = await page.evaluate(() =>
      Math.max(...[...document.querySelectorAll('*')].map((element) => element.scrollHeight)),
    );
    await page.setViewportSize({ width: Number(values.width), height: Math.min(height, 12_000) });
    await pause();
  }
  const name = file ?? [values.route, values.as].filter(Boolean).join(' ');
  const out = resolve(values.out ?? `${root}/.look/${name.replace(/[^\w]+/g, '-')}.png`);
  mkdirSync(dirname(out), { recursive: true });
  await page.screenshot({ path: out });
  console.log(out);
}

const browser = await chromium.launch({
  executablePath: findBrowser(),
  // The page of a component is made up here, so the browser would take localhost for a foreign network.
  args: ['--disable-features=LocalNetworkAccessChecks'],
});
const page = await browser.newPage({
  viewport: { width: Number(values.width), height: Number(values.height) },
  deviceScaleFactor: 2,
  colorScheme: values.theme === 'dark' ? 'dark' : 'light',
  hasTouch: true,
  locale: 'en-GB',
});
page.on('console', (message) => {
  if (message.type() === 'error') console.log('console:', message.text().slice(0, 1500));
});
page.on('pageerror', (error) => console.log('error:', String(error.stack ?? error).slice(0, 1500)));

try {
  await (file ? openComponent() : openScreen());
  await page
    .waitForFunction(() => document.getElementById('root').childElementCount > 0, undefined, {
      timeout: 30_000,
    })
    .catch(() => console.log('Nothing was drawn.'));
  await pause();
  await takeSteps();
  await takePicture();
} catch (error) {
  const isDown = /ERR_CONNECTION_REFUSED|fetch failed/.test(String(error));
  console.error(isDown ? `Nothing runs at ${values.at}: start it with \`npm start\`.` : error.message);
  process.exitCode = 1;
} finally {
  await browser.close();
}
