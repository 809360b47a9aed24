// Starts the application as it was compiled for the phone, without one: in a context that has only what the phone's
// engine has, over a stand-in for the native side. It fails on the first error, and ends when the first screen shows.
import { createCipheriv, createHash, randomBytes } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { createContext, runInContext } from 'node:vm';
import { followModules } from './modules.mjs';

const patience = 60_000;

function fail(reason) {
  console.error(reason);
  process.exit(1);
}

/** The modules that had run when the first screen was rendered. */
let firstModules;
function onCommit() {
  if (!firstModules && phone.texts().includes('Sign In')) firstModules = listModules();
}

/** See docs/speed.md before raising it. */
const mostModules = 1200;
const onDemand = /\/Translation(De|Es|Fr|Vi)\.|richTextPage|tentap-editor/;

function checkFirstModules() {
  const list = join(dirname(script), 'modules.txt');
  writeFileSync(list, firstModules.join('\n'));
  const early = firstModules.find((file) => onDemand.test(file));
  if (early) fail(`${early} runs before the first screen: ${list} shows what has loaded it.`);
  if (firstModules.length > mostModules)
    fail(`${firstModules.length} modules run before the first screen, ${mostModules} may: see ${list}.`);
}

const timers = { setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, clearImmediate };
const context = createContext({
  ...timers,
  TextEncoder,
  atob,
  btoa,
  queueMicrotask,
  requestAnimationFrame: (draw) => setTimeout(() => draw(Date.now()), 16),
  cancelAnimationFrame: clearTimeout,
  requestIdleCallback: (work) => setTimeout(() => work({ didTimeout: false, timeRemaining: () => 10 })),
  cancelIdleCallback: clearTimeout,
  outside: {
    fail,
    onCommit,
    nitroVersion: createRequire(import.meta.url)('react-native-nitro-modules/package.json').version,
    random: (length) => randomBytes(length),
    md5: (bytes) => createHash('md5').update(Buffer.from(bytes)).digest(),
    cipher: createCipheriv,
    toBase64: (bytes) => Buffer.from(bytes).toString('base64'),
  },
});
// Node.js has more than the phone's engine.
runInContext(
  `for (const name of ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly', 'console'])
    delete globalThis[name];
  for (const name of Object.getOwnPropertyNames(Intl))
    if (!['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'].includes(name)) delete Intl[name];`,
  context,
);

process.on('uncaughtException', (error) => fail(error.stack ?? error));
process.on('unhandledRejection', (error) => fail(error?.stack ?? error));

const phone = runInContext(readFileSync(join(import.meta.dirname, 'nativeSide.js'), 'utf8'), context);
const [script] = process.argv.slice(2);
const listModules = followModules(context, script);
runInContext(readFileSync(script, 'utf8'), context, { filename: script });
phone.start();

const isEnciphered = (text) => Buffer.from(text, 'base64').subarray(0, 8).equals(Buffer.from('Salted__'));
const start = Date.now();
setInterval(() => {
  const texts = phone.texts();
  const saved = Object.values(phone.saved);
  if (firstModules && saved.length > 0) {
    if (!saved.every(isEnciphered)) fail('What is saved on the phone can be read by others.');
    checkFirstModules();
    process.exit(0);
  }
  if (Date.now() - start > patience)
    fail(`The first screen doesn't come. There is: ${texts.join(', ') || 'nothing'}`);
}, 200);
