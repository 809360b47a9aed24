import { panel } from '#/platform/panel.web';

/**
 * Cuts this page off as a phone without signal is: what is under way breaks, what is new fails. The bundler's own
 * connections stay, or a change in the code would not arrive.
 */
const isBundlers = (address: string) => /\/(hot|message|symbolicate|logs)\b/.test(address);
/** What lies on the phone itself, like a photo just taken. */
const isLocal = (address: string) => /^(blob|data):/.test(address);
const isSpared = (address: string) => isBundlers(address) || isLocal(address);
const isOff = (address: string) => !panel.get('connection') && !isSpared(address);

const breakers = new Set<() => void>();
panel.subscribe('connection', () => {
  if (panel.get('connection')) return;
  for (const breakOff of breakers) breakOff();
  breakers.clear();
});

const plainFetch = window.fetch;
window.fetch = async (input, init) => {
  const address = String(input instanceof Request ? input.url : input);
  if (isOff(address)) throw new TypeError('Failed to fetch');
  if (isSpared(address)) return plainFetch(input, init);
  const cut = new AbortController();
  const breakOff = () => cut.abort(new TypeError('Failed to fetch'));
  breakers.add(breakOff);
  const signal = init?.signal ? AbortSignal.any([init.signal, cut.signal]) : cut.signal;
  try {
    const response = await plainFetch(input, { ...init, signal });
    const body = await response.arrayBuffer();
    const isEmpty = [204, 205, 304].includes(response.status);
    const whole = new Response(isEmpty ? null : body, response);
    Object.defineProperty(whole, 'url', { value: response.url });
    return whole;
  } finally {
    breakers.delete(breakOff);
  }
};

const PlainWebSocket = window.WebSocket;
window.WebSocket = class extends PlainWebSocket {
  constructor(address: string | URL, protocols?: string | string[]) {
    // A port that nothing listens on ends as a lost connection does.
    super(isOff(String(address)) ? 'ws://127.0.0.1:9/' : address, protocols);
    if (isBundlers(String(address))) return;
    const breakOff = () => this.close();
    breakers.add(breakOff);
    this.addEventListener('close', () => breakers.delete(breakOff));
  }
};
