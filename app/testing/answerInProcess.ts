import type { Company } from '#server/core/company';
import { wait } from '#server/core/faults';
import { contextForHeader } from '#server/rules/session';

/** Lets this process's own `fetch` be answered by the server, without a port. Obeys the server's faults. */
export function answerInProcess(company: Company): void {
  globalThis.fetch = (async (_address: unknown, options: RequestInit = {}) => {
    const request = JSON.parse(String(options.body));
    const { authorization } = Object.fromEntries(
      Object.entries(options.headers ?? {}).map(([name, value]) => [name.toLowerCase(), String(value)]),
    );
    const fault = company.faults.take(request.operationName, ['drop', 'cut', 'http500']);
    if (fault?.delay) await wait(fault.delay);
    if (fault?.kind === 'drop') throw new TypeError('Network request failed');

    company.keepUp();
    const answer = JSON.stringify(await company.execute(request, contextForHeader(company, authorization)));
    const status = fault?.kind === 'http500' ? 500 : 200;
    const text = fault?.kind === 'cut' ? answer.slice(0, answer.length / 2) : answer;
    return new Response(text, { status, headers: { 'content-type': 'application/json' } });
  }) as typeof fetch;
}
