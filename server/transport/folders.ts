import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import { extname, join, normalize, sep } from 'node:path';
import { Readable } from 'node:stream';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

async function find(folder: string, path: string): Promise<Response | undefined> {
  const file = normalize(join(folder, path.endsWith('/') ? `${path}index.html` : path));
  if (!file.startsWith(normalize(folder) + sep)) return undefined;
  const facts = await stat(file).catch(() => undefined);
  if (!facts?.isFile()) return undefined;
  const type = types[extname(file)] ?? 'application/octet-stream';
  // Built files carry a digest in their names; pages must be asked for again.
  const cache = extname(file) === '.html' ? 'no-cache' : 'max-age=60';
  return new Response(Readable.toWeb(createReadStream(file)) as ReadableStream, {
    headers: { 'Content-Type': type, 'Cache-Control': cache, 'Content-Length': String(facts.size) },
  });
}

/**
 * Looks through folders by the beginning of the path, the longest first. An address without a file of its own
 * is the folder's page, so that an application can be opened at any of its addresses.
 */
export async function serveFolders(
  folders: Record<string, string>,
  path: string,
): Promise<Response | undefined> {
  const prefix = Object.keys(folders)
    .filter((each) => path === each || path.startsWith(each.endsWith('/') ? each : `${each}/`))
    .sort((one, other) => other.length - one.length)[0];
  const folder = prefix === undefined ? undefined : folders[prefix];
  if (prefix === undefined || !folder) return undefined;
  const inside = decodeURIComponent(path.slice(prefix.length));
  const found = await find(
    folder,
    inside.startsWith('/') || prefix.endsWith('/') ? inside || '/' : `/${inside}`,
  );
  return found ?? (extname(inside) ? undefined : find(folder, '/'));
}
