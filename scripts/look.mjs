// Saves a picture of a screen, or of a single component, as a phone shows it.
import { createHash } from 'node:crypto';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, relative, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { findBrowser } from './browser.mjs';

const help = `npm run look -- FILE.tsx [options]      the component \`Look\` that the file exports
npm run look -- --route ROUTE --as PERSON  a screen of the running application

  --out FILE       where the picture goes (.look/<name>.png)
  --theme light    light or dark
  --width 390      size of the phone
  --height 844
  --full           the whole page, not only what fits the phone
  --tap TEXT       press what has this text or label first; may be given several times
  --type TEXT      type into what has the focus, in turn with --tap
  --wait MS        wait before the picture (400)
  --app URL        the bundler (http://localhost:8081)
  --server URL     the local server (http://localhost:4000)

What the page writes to its console as an error is printed.`;

const { values, positionals, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    out: { type: 'string' },
    theme: { type: 'string', default: 'light' },
    width: { type: 'string', default: '390' },
    height: { type: 'string', default: '844' },
    full: { type: 'boolean' },
    tap: { type: 'string', multiple: true },
    type: { type: 'string', multiple: true },
    wait: { type: 'string', default: '400' },
    app: { type: 'string', default: process.env.NORVIK_APP ?? 'http://localhost:8081' },
    server: { type: 'string', default: process.env.NORVIK_SERVER ?? 'http://localhost:4000' },
    route: { type: 'string' },
    as: { type: 'string' },
    help: { type: 'boolean' },
  },
});
if (values.help || positionals.length !== 1) {
  console.log(help);
  process.exit(values.help ? 0 : 1);
}

const root = resolve(import.meta.dirname, '..');
const file = resolve(positionals[0]);
const name = createHash('sha1').update(file).digest('hex').slice(0, 10);
// The bundler takes only files as entries, so each look gets one that mounts it.
const entry = resolve(root, 'scratch/.entries', `${name}.ts`);
mkdirSync(dirname(entry), { recursive: true });
const from = relative(dirname(entry), file).replace(/\.tsx?$/, '');
writeFileSync(
  entry,
  `import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { AppStoreSetup } from '#/core/AppStoreSetup';
import { Look } from '${from}';

const { AppStore, store } = AppStoreSetup;
registerRootComponent(() => createElement(AppStore.Provider, { store }, createElement(Look)));
`,
);
const out = resolve(values.out ?? `${root}/.look/${positionals[0].replace(/[^\w]+/g, '-')}.png`);
mkdirSync(dirname(out), { recursive: true });

const browser = await chromium.launch({
  executablePath: findBrowser(),
  // The page is made up here, so the browser would take localhost for a foreign network.
  args: ['--disable-features=LocalNetworkAccessChecks'],
});
const page = await browser.newPage({
  viewport: { width: Number(values.width), height: Number(values.height) },
  deviceScaleFactor: 2,
  colorScheme: values.theme === 'dark' ? 'dark' : 'light',
  hasTouch: true,
  locale: 'en-GB',
});
page.on(
  'console',
  (message) => message.type() === 'error' && console.log('console:', message.text().slice(0, 1500)),
);
page.on('pageerror', (error) => console.log('error:', String(error.stack ?? error).slice(0, 1500)));
const html = `<!doctype html><meta charset="utf-8"><style>html,body{height:100%;margin:0}body{overflow:hidden}#root{display:flex;height:100%;flex:1}</style><div id="root"></div>
<script src="/scratch/.entries/${name}.bundle?platform=web&dev=true&hot=false&lazy=false&transform.engine=hermes&transform.routerRoot=app"></script>`;
await page.route('**/look.html', (route) => route.fulfill({ contentType: 'text/html', body: html }));
const bundle = page.waitForResponse((response) => response.url().includes('.bundle'), { timeout: 180_000 });
await page.goto(`${values.app}/look.html`, { timeout: 180_000 });
const answer = await bundle;
if (!answer.ok()) {
  const text = await answer.text();
  let message = text;
  try {
    message = JSON.parse(text).message;
  } catch {}
  console.log(message.slice(0, 3000));
  await browser.close();
  process.exit(1);
}
await page
  .waitForFunction(() => document.getElementById('root').childElementCount > 0, { timeout: 30_000 })
  .catch(() => console.log('nothing was drawn'));
await page.waitForTimeout(Number(values.wait));
for (const { kind, name: option, value } of tokens) {
  if (kind !== 'option') continue;
  if (option === 'tap') {
    const target = page.getByLabel(value, { exact: true }).or(page.getByText(value, { exact: true }));
    await target.last().click({ timeout: 5000 });
    await page.waitForTimeout(Number(values.wait));
  } else if (option === 'type') {
    await page.keyboard.type(value);
  }
}
if (values.full) {
  const height = await page.evaluate(() =>
    Math.max(...[...document.querySelectorAll('*')].map((element) => element.scrollHeight)),
  );
  await page.setViewportSize({ width: Number(values.width), height: Math.min(height, 12_000) });
  await page.waitForTimeout(300);
}
await page.screenshot({ path: out });
await browser.close();
console.log(out);
