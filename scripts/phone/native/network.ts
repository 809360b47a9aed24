import { device, onChange } from './device';
import { emit, SharedObject } from './events';
import { nativeModule, nothing, turboModule } from './nativeModule';
import { outside } from './outside';
import { isGranted } from './permissions';

// ---- @react-native-community/netinfo
function networkState() {
  if (!device.isOnline)
    return { type: 'none', isConnected: false, isInternetReachable: false, details: null };
  const connected = { isConnected: true, isInternetReachable: true };
  if (!device.wifi) {
    const details = { cellularGeneration: '4g', carrier: 'Carrier', isConnectionExpensive: true };
    return { type: 'cellular', ...connected, details };
  }
  // Without the position's permission Android names no network.
  const network = isGranted('ACCESS_FINE_LOCATION')
    ? device.wifi
    : { ssid: null, bssid: '02:00:00:00:00:00' };
  const details = { isConnectionExpensive: false, strength: 90, ipAddress: '192.168.1.7', ...network };
  return { type: 'wifi', isWifiEnabled: true, ...connected, details };
}

// ---- React Native's WebSocket
const sockets = new Map<number, ReturnType<typeof outside.openSocket>>();
function fail(id: number, message: string): void {
  sockets.get(id)?.close();
  sockets.delete(id);
  emit('websocketFailed', { id, message });
}

function connect(url: string, protocols: string[] | null, options: { headers?: object }, id: number): void {
  if (!device.isOnline) {
    setTimeout(() => fail(id, `Unable to resolve host "${new URL(url).hostname}"`), 5);
    return;
  }
  const names = {
    open: 'websocketOpen',
    message: 'websocketMessage',
    closed: 'websocketClosed',
    failed: 'websocketFailed',
  };
  const socket = outside.openSocket(url, [...(protocols ?? [])], { ...options.headers }, (name, body) => {
    if (sockets.get(id) === socket) emit(names[name], { id, ...body });
  });
  sockets.set(id, socket);
}

onChange((changed) => {
  if (!changed.includes('isOnline') && !changed.includes('wifi')) return;
  if (!device.isOnline) for (const id of [...sockets.keys()]) fail(id, 'Software caused connection abort');
  emit('netInfo.networkStatusDidChange', networkState());
});

export const networkModules = {
  RNCNetInfo: turboModule('RNCNetInfo', { getCurrentState: async () => networkState(), configure: nothing }),
  WebSocketModule: turboModule('WebSocketModule', {
    connect,
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    ping: nothing,
    close(code: number, reason: string, id: number) {
      const socket = sockets.get(id);
      if (!socket) return;
      sockets.delete(id);
      socket.close();
      emit('websocketClosed', { id, code, reason });
    },
  }),
};

// ---- `fetch`, which is Expo's
type Answer = Awaited<ReturnType<typeof outside.request>>;

class NativeResponse extends SharedObject {
  answer!: Answer;
  bodyUsed = false;
  redirected = false;
  get _rawHeaders() {
    return this.answer.headers;
  }
  get status() {
    return this.answer.status;
  }
  get statusText() {
    return this.answer.statusText;
  }
  get url() {
    return this.answer.url;
  }
  /** The application's own kind of bytes: those from outside are no `Uint8Array` to it. */
  private read() {
    this.bodyUsed = true;
    return new Uint8Array(this.answer.bytes);
  }
  async startStreaming() {
    return this.read();
  }
  cancelStreaming() {}
  async arrayBuffer() {
    return this.read().buffer;
  }
  async text() {
    return new TextDecoder().decode(this.read());
  }
}

class NativeRequest extends SharedObject {
  private signal: { cancel?: () => void } = {};
  constructor(private response: NativeResponse) {
    super();
  }
  async start(url: string, init: { method: string; headers: [string, string][] }, body: Uint8Array | null) {
    if (!device.isOnline) {
      await new Promise((resolve) => setTimeout(resolve, 20));
      const message = `Unable to resolve host "${url.split('/')[2]}": No address associated with hostname`;
      throw Object.assign(new Error(message), { code: 'ERR_UNKNOWN_HOST' });
    }
    this.response.answer = await outside.request(
      url,
      init.method,
      init.headers,
      body ?? undefined,
      this.signal,
    );
    // The connection went while the answer was on its way.
    if (!device.isOnline) throw new Error('unexpected end of stream');
  }
  cancel() {
    this.signal.cancel?.();
  }
}

export const fetchModules = {
  ExpoFetchModule: nativeModule('ExpoFetchModule', { NativeRequest, NativeResponse }),
};
