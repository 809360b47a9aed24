/*
 * Replaces the global `fetch` with a small router: an address of the places or files path is
 * answered directly, and any other is taken for a GraphQL request with a JSON body. Only that last
 * branch asks the company's faults, by operation name, so places and files are answered without
 * consulting them here.
 */
import type { Company } from '#server/core/company';
import { wait } from '#server/core/faults';
import { filesPath } from '#server/core/files';
import { answerGraphql } from '#server/transport/graphql';
import { answerPlaces, placesPath } from '#server/transport/places';
import { serveFile } from '#server/transport/storage';

/** Lets this process's own `fetch` be answered by the server, without a port. Obeys the server's faults. */
export function answerInProcess(company: Company): void {
  globalThis.fetch = (async (address: unknown, options: RequestInit = {}) => {
    if (String(address).includes(placesPath))
      return new Response(JSON.stringify(answerPlaces(new URL(String(address), 'http://localhost'))));
    if (String(address).includes(filesPath)) return serveFile(company, new URL(String(address)).pathname);
    const body = String(options.body);
    const { authorization } = Object.fromEntries(
      Object.entries(options.headers ?? {}).map(([name, value]) => [name.toLowerCase(), String(value)]),
    );
    const fault = company.faults.take(JSON.parse(body).operationName, ['drop', 'cut', 'http500']);
    if (fault?.delay) await wait(fault.delay);
    // A dropped request never gets to `answerGraphql`, so its mutation changes nothing. With 'cut'
    // and 'http500' the operation has already run, and just the answer is spoilt.
    if (fault?.kind === 'drop') throw new TypeError('Network request failed');

    const answer = await answerGraphql(company, body, authorization);
    const status = fault?.kind === 'http500' ? 500 : answer.status;
    const text = fault?.kind === 'cut' ? answer.text.slice(0, answer.text.length / 2) : answer.text;
    return new Response(text, { status, headers: { 'content-type': 'application/json' } });
  }) as typeof fetch;
}
