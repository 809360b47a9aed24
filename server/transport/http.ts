/*
 * Receives Node's requests, works with web Response objects inside and writes them back to Node.
 * `handle` checks the origin, passes foreign paths to the bundler if there is one, reads the body
 * and takes a planned fault; `answer` then chooses by path, `withAddress` puts in the address the
 * client used, and `write` sends the result. Whatever is thrown on the way ends in one catch that
 * answers 400 or 500. WebSocket upgrades bypass all this and go to the cable or the bundler.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { pipeline } from 'node:stream/promises';
import { getOperationAST, parse } from 'graphql';
import type { Company } from '#server/core/company';
import { wait } from '#server/core/faults';
import { filesPath, uploadPath } from '#server/core/files';
import { passSocketToBundler, passToBundler } from './bundler';
import { cablePath, serveCable } from './cable';
import { ControlError, controlPath, controls } from './control';
import { serveFolders } from './folders';
import { answerGraphql } from './graphql';
import { answerPlaces, placesPath } from './places';
import { receiveFile, serveFile } from './storage';

const graphqlPath = '/graphql';
const largestBody = 60_000_000;

/**
 * Keeps the whole body in memory. The size is checked before a part is added, so the parts
 * collected never exceed the limit.
 */
async function readBody(request: IncomingMessage): Promise<Buffer> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request) {
    size += part.length;
    if (size > largestBody) throw new ControlError('This is more than the server takes.');
    parts.push(part);
  }
  return Buffer.concat(parts);
}

const ownNames = ['localhost', '127.0.0.1', '[::1]'];

/** Other sites must not steer the server or read from it; applications on a phone send no origin. */
function isOwnOrigin({ headers }: IncomingMessage): boolean {
  if (!headers.origin) return true;
  try {
    const { hostname } = new URL(headers.origin);
    // The name the server was reached by counts as its own, so a page opened through the machine's
    // network address may call back. Only names are compared, so a page on localhost:8081 may call
    // another port.
    const own = new URL(`http://${headers.host}`).hostname;
    return [...ownNames, own].includes(hostname);
  } catch {
    // An origin that can't be parsed, such as the "null" a browser sends for a sandboxed page,
    // counts as foreign.
    return false;
  }
}

/** A foreign page can point its name at this machine (DNS rebinding), so the name counts as well as the sender. */
const isFromThisMachine = ({ socket, headers }: IncomingMessage): boolean =>
  /^(::1|(::ffff:)?127\.[\d.]+)$/.test(socket.remoteAddress ?? '') &&
  ownNames.includes((headers.host ?? '').replace(/:\d+$/, ''));

/** The operation's name; some requests give it only in the document. */
function nameOf(body: Buffer): string {
  try {
    const { operationName, query } = JSON.parse(String(body));
    // A document with several operations and no operationName has no single operation to name, so
    // it gives an empty string.
    return operationName ?? getOperationAST(parse(query))?.name?.value ?? '';
  } catch {
    // A broken body has no name and therefore meets no fault; `answerGraphql` reports it later.
    return '';
  }
}

/** The address under which the server was reached. */
const reachedAt = ({ headers }: IncomingMessage): string => `http://${headers.host ?? 'localhost'}`;

const json = (value: unknown, status = 200) => Response.json(value, { status });

/** The page with the phone has these addresses; all that the server doesn't know is the application's. */
const isPage = (path: string) => path === '/' || path.startsWith('/phone/') || path.startsWith('/website/');
const isOurs = (path: string) =>
  isPage(path) ||
  [graphqlPath, cablePath, uploadPath].includes(path) ||
  [filesPath, controlPath, placesPath].some((start) => path.startsWith(start));

interface HttpOptions {
  /** Folders by the path under which they are served. */
  folders: Record<string, string>;
  /** Where the application's bundler runs, while the application is worked on. */
  bundler?: string;
}

export function createHttpServer(company: Company, { folders, bundler }: HttpOptions): Server {
  async function answer(request: IncomingMessage, url: URL, body: Buffer): Promise<Response> {
    const path = url.pathname;
    const { method = 'GET', headers } = request;
    if (path === graphqlPath) {
      const { status, text } = await answerGraphql(company, String(body), headers.authorization);
      return new Response(text, { status, headers: { 'Content-Type': 'application/json; charset=utf-8' } });
    }
    if (path === uploadPath && method === 'POST') {
      return receiveFile(company, headers['content-type'] ?? '', body);
    }
    if (path.startsWith(filesPath)) return serveFile(company, path);
    if (path.startsWith(controlPath)) {
      if (!isFromThisMachine(request)) {
        const error =
          'This is shown only on the server’s own machine, at localhost. A container has to share its network (--network host).';
        return json({ error }, 403);
      }
      // "POST /control/sign-in" becomes the key "POST sign-in". The table is assigned further
      // down, but before the server can receive a request.
      const control = controller[`${method} ${path.slice(controlPath.length)}`];
      if (!control) return json({ error: 'There is no such control.' }, 404);
      // An empty body counts as {}. A handler that returns undefined gives null, because
      // Response.json throws on undefined.
      return json(control(body.length > 0 ? JSON.parse(String(body)) : {}) ?? null);
    }
    if (path.startsWith(placesPath)) {
      return json(answerPlaces(url) ?? { status: 'INVALID_REQUEST' });
    }
    // Before the phone on this page asks for anything.
    if (path === '/') company.catchUpLater();
    return (await serveFolders(folders, path)) ?? json({ error: 'There is nothing at this address.' }, 404);
  }

  async function handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (!request.url?.startsWith('/')) throw new ControlError('This is not a path.');
    // The path is appended and not resolved against a base, since "//" would then be read as the
    // start of a host name.
    const url = new URL(`http://localhost${request.url}`);
    if (!isOwnOrigin(request)) return void response.writeHead(403).end();
    if (bundler && !isOurs(url.pathname)) {
      // The page with the phone occupies "/", so the application's root is opened at /app:
      // "/app?x=1" is passed on as "/?x=1".
      const path = url.pathname === '/app' ? `/${url.search}` : request.url;
      return passToBundler(bundler, path, request, response);
    }
    // Set on Node's response and not on the result, so that answers written by the catch below
    // carry these headers too.
    response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
    response.setHeader('Vary', 'Origin');
    response.setHeader('Access-Control-Expose-Headers', 'Location');
    if (request.method === 'OPTIONS') {
      response.setHeader('Access-Control-Allow-Methods', 'GET, POST, DELETE');
      response.setHeader(
        'Access-Control-Allow-Headers',
        request.headers['access-control-request-headers'] ?? '*',
      );
      response.setHeader('Access-Control-Max-Age', '600');
      return void response.writeHead(204).end();
    }

    const { origin } = company.files;
    // Must come after the bundler's branch, which hands on the request with its body still unread.
    const sent = await readBody(request);
    // Clients send back file addresses as they were given them, so these are turned into the
    // company's own origin here; `withAddress` does the reverse on the way out.
    const body = url.pathname === graphqlPath ? replaceIn(sent, reachedAt(request), origin) : sent;
    const operation =
      url.pathname === graphqlPath ? nameOf(body) : url.pathname === uploadPath ? 'upload' : '';
    // Asks only for the kinds that can be played at this level; "error" and "refuse" show in the
    // GraphQL result instead.
    const fault = operation ? company.faults.take(operation, ['drop', 'cut', 'http500']) : undefined;
    if (fault?.delay) await wait(fault.delay);
    if (fault?.kind === 'drop') return void request.socket.destroy();
    // A "drop" has returned already and an "http500" skips `answer`, so in both cases the
    // operation isn't carried out. With "cut" it is, and only the reply is lost.
    const result =
      fault?.kind === 'http500'
        ? new Response('Something is wrong with the server.', { status: 500 })
        : await answer(request, url, body);
    await write(response, await withAddress(result, origin, reachedAt(request)), fault?.kind === 'cut');
  }

  const server = createServer((request, response) =>
    handle(request, response).catch((error) => {
      // Unreadable JSON and undecodable paths throw SyntaxError and URIError. Like a ControlError
      // they are the caller's mistake: a 400, with nothing logged.
      const isWish =
        error instanceof ControlError || error instanceof SyntaxError || error instanceof URIError;
      if (!isWish) console.error(error);
      const message = error instanceof Error ? error.message : String(error);
      // If the headers are already out, writing an error fails as well, and ending the connection
      // is all that remains.
      return write(response, json({ error: message }, isWish ? 400 : 500), false).catch(() =>
        response.destroy(),
      );
    }),
  );
  server.on('upgrade', (request, socket, head) => {
    // The cable listens on the same server and takes this socket itself. Other sockets need an end
    // here, because Node leaves an upgraded socket to the listeners.
    if (request.url?.split('?')[0] === cablePath) return;
    if (bundler && isOwnOrigin(request)) passSocketToBundler(bundler, request, socket, head);
    else socket.destroy();
  });
  const cable = serveCable(server, company);
  const controller = controls(company, cable.disconnect);
  server.on('close', cable.close);
  return server;
}

/**
 * Content without the address is returned as it came, so it isn't decoded and encoded again.
 */
const replaceIn = (content: Buffer, from: string, to: string) =>
  content.includes(from) ? Buffer.from(String(content).replaceAll(from, to)) : content;

/** Names files as this client can reach them. */
async function withAddress(result: Response, origin: string, reached: string): Promise<Response> {
  const headers = new Headers(result.headers);
  const location = headers.get('Location');
  if (location) headers.set('Location', location.replace(origin, reached));
  // Only JSON is searched for addresses; other bodies, such as files, pass on as streams without
  // being read.
  if (!headers.get('Content-Type')?.includes('json')) {
    return new Response(result.body, { status: result.status, headers });
  }
  const text = (await result.text()).replaceAll(origin, reached);
  // The new address can differ in length from the old one, so `write` has to measure the text
  // again.
  headers.delete('Content-Length');
  return new Response(text, { status: result.status, headers });
}

async function write(response: ServerResponse, result: Response, cut: boolean): Promise<void> {
  for (const [name, value] of result.headers) response.setHeader(name, value);
  // A length known beforehand marks a body that can be streamed; anything else is collected first
  // so that its length can be set.
  if (result.body && result.headers.has('Content-Length')) {
    response.writeHead(result.status);
    // A file is sent while it is read. Whoever goes away meanwhile needs no answer.
    return pipeline(result.body, response).catch(() => {});
  }
  const content = Buffer.from(await result.arrayBuffer());
  response.setHeader('Content-Length', content.length);
  response.writeHead(result.status);
  if (!cut) return void response.end(content);
  // The full length has been announced, so the client can tell that the rest is missing: of 101
  // bytes it gets 50. The connection is ended in the callback, once that half has been written.
  response.write(content.subarray(0, content.length / 2), () => response.destroy());
}
