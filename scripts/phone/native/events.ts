type Listener = (...values: unknown[]) => void;

/** What Expo's modules and shared objects are on the native side. */
export class EventEmitter {
  private listeners = new Map<string, Set<Listener>>();
  addListener(name: string, listener: Listener) {
    const all = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, all.add(listener));
    return { remove: () => void all.delete(listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.listeners.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.listeners.delete(name);
  }
  listenerCount(name: string) {
    return this.listeners.get(name)?.size ?? 0;
  }
  emit(name: string, ...values: unknown[]) {
    for (const listener of [...(this.listeners.get(name) ?? [])]) listener.apply(this, values);
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}

type Callable = Record<string, (...values: unknown[]) => void>;

/** The application's own modules that the native side calls. */
export const callable = new Map<string, () => Callable>();

/** To the application's `DeviceEventEmitter`. */
export function emit(name: string, body?: unknown): void {
  callable.get('RCTDeviceEventEmitter')?.().emit?.(name, body);
}
