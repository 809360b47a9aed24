// Runs the release bundle as the phone's engine does, over the stand-in for the native side.
import { createCipheriv, createDecipheriv, createHash, randomBytes } from 'node:crypto';
import * as fs from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { constants, createContext, runInContext } from 'node:vm';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { WebSocket } from 'ws';
import { followModules, type Modules } from './modules';
import type { NativeSide } from './native';
import type { Facts } from './native/facts';
import type { Outside } from './native/outside';

export interface EngineOptions {
  /** The bundle, with its source map and assets beside it. */
  script: string;
  /** The native side, compiled. */
  nativeSide: string;
  /** What the phone keeps when the application ends. */
  home: string;
  /** Where the server is that the bundle knows as `server.invalid`. */
  server: string;
  facts: Facts;
  /** How far the phone's clock is ahead of this machine's, in ms. */
  clockOffset: number;
  /** Everybody's own language, whatever the server says. */
  personLanguage?: string;
}

interface Hooks extends Pick<Outside, 'fail' | 'onCommit' | 'boxOf' | 'command'> {
  /** A request begins or ends. */
  onRequest: (change: 1 | -1) => void;
}

/** Node.js has more than the phone's engine. */
const withoutForeign = `
  Error.stackTraceLimit = 30;
  for (const name of ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly', 'console']) delete globalThis[name];
  for (const name of Object.getOwnPropertyNames(Intl))
    if (!['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'].includes(name)) delete Intl[name];`;

/** Lets the phone's clock run ahead of the machine's. */
const shiftClock = `(offset) => {
  const now = Date.now;
  globalThis.Date = new Proxy(Date, {
    construct: (real, args, made) => Reflect.construct(real, args.length > 0 ? args : [real.now()], made),
  });
  globalThis.clockOffset = offset;
  Date.now = () => now() + clockOffset;
}`;

export const redirect = (url: string, server: string) => url.replace('//server.invalid', `//${server}`);

function createOutside(
  { home, server, facts, personLanguage }: EngineOptions,
  { onRequest, ...hooks }: Hooks,
): Outside {
  const store = join(home, 'store.json');
  fs.mkdirSync(home, { recursive: true });
  return {
    ...hooks,
    facts,
    home,
    readStore: () => (fs.existsSync(store) ? fs.readFileSync(store, 'utf8') : '{}'),
    // In one step, as a database does: the process may end in the middle.
    writeStore(text) {
      fs.writeFileSync(`${store}.new`, text);
      fs.renameSync(`${store}.new`, store);
    },
    files: {
      exists: fs.existsSync,
      remove: (path) => fs.rmSync(path, { recursive: true }),
      copy: fs.copyFileSync,
      size: (path) => fs.statSync(path).size,
      modified: (path) => fs.statSync(path).mtimeMs,
      read: (path) => fs.readFileSync(path),
      write: (path, content) => fs.writeFileSync(path, content),
      makeFolder: (path) => void fs.mkdirSync(path, { recursive: true }),
      list: (path) => fs.readdirSync(path),
      isFolder: (path) => fs.statSync(path).isDirectory(),
    },
    async request(url, method, headers, body, signal) {
      const abort = new AbortController();
      signal.cancel = () => abort.abort(new Error('The request has been canceled'));
      onRequest(1);
      try {
        const answer = await fetch(redirect(url, server), {
          method,
          headers,
          body: body && Buffer.from(body),
          signal: abort.signal,
        });
        const bytes = personLanguage
          ? new TextEncoder().encode(
              (await answer.text()).replace(/"language":"\w+"/g, `"language":"${personLanguage}"`),
            )
          : new Uint8Array(await answer.arrayBuffer());
        const { status, statusText } = answer;
        return { status, statusText, url, headers: [...answer.headers], bytes };
      } finally {
        onRequest(-1);
      }
    },
    openSocket(url, protocols, headers, tell) {
      const socket = new WebSocket(redirect(url, server), protocols, { headers: { ...headers } });
      socket.on('open', () => tell('open', { protocol: socket.protocol }));
      socket.on('message', (data) => tell('message', { type: 'text', data: String(data) }));
      socket.on('close', (code, reason) => tell('closed', { code, reason: String(reason) }));
      socket.on('error', ({ message }) => tell('failed', { message }));
      return { send: (text) => socket.send(text), close: () => socket.terminate() };
    },
    async sizeOf(path) {
      const { width, height } = await loadImage(path);
      return { width, height };
    },
    async resize(path, to, width, height) {
      const canvas = createCanvas(width, height);
      canvas.getContext('2d').drawImage(await loadImage(path), 0, 0, width, height);
      fs.writeFileSync(to, to.endsWith('png') ? canvas.toBuffer('image/png') : canvas.toBuffer('image/jpeg'));
    },
    now: () => performance.now(),
    nitroVersion: createRequire(__filename)('react-native-nitro-modules/package.json').version,
    random: (length) => randomBytes(length),
    hash: (algorithm, bytes) => createHash(algorithm).update(bytes).digest(),
    cipher: (isDeciphering, type, key, iv) =>
      (isDeciphering ? createDecipheriv : createCipheriv)(type, key, iv) as ReturnType<Outside['cipher']>,
    toBase64: (bytes) => Buffer.from(bytes).toString('base64'),
    fromBase64: (text) => Buffer.from(text, 'base64'),
  };
}

export interface Engine {
  run: () => void;
  modules: Modules;
  native: NativeSide;
  /** The application's own globals. */
  globals: Record<string, never> & {
    getRemoteControl?: () => Record<string, (...args: unknown[]) => unknown>;
  };
}

export function startEngine(options: EngineOptions, hooks: Hooks): Engine {
  // An ordinary global object: the one that Node.js gives otherwise asks for each global name outside of the engine.
  const context = createContext(constants.DONT_CONTEXTIFY as never);
  Object.assign(context, {
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    setImmediate,
    clearImmediate,
    TextEncoder,
    atob,
    btoa,
    queueMicrotask,
    requestAnimationFrame: (draw: (time: number) => void) =>
      setTimeout(() => {
        // Also where an animation moves something out of sight.
        hooks.onCommit(true);
        draw(performance.now());
      }, 16),
    cancelAnimationFrame: clearTimeout,
    requestIdleCallback: (work: (deadline: object) => void) =>
      setTimeout(() => work({ didTimeout: false, timeRemaining: () => 10 })),
    cancelIdleCallback: clearTimeout,
    outside: createOutside(options, hooks),
  });
  runInContext(withoutForeign, context);
  if (options.clockOffset) runInContext(shiftClock, context)(options.clockOffset);
  runInContext(options.nativeSide, context, { filename: 'nativeSide.js' });
  const { nativeSide: native } = context.nativeSide as { nativeSide: NativeSide };
  const modules = followModules(context, options.script, native.replacements);
  const run = () => {
    runInContext(fs.readFileSync(options.script, 'utf8'), context, { filename: options.script });
    native.start();
  };
  return { run, native, modules, globals: context as Engine['globals'] };
}
