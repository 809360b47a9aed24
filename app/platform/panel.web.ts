import type { Contact } from '#/platform/contacts';
import type { Permission } from '#/platform/permissions';
import type { Position } from '#/platform/position';
import type { WifiNetwork } from '#/platform/wifi';

/**
 * A browser has no Wi-Fi network to name, no address book and no push messages, and its position is seldom the one
 * that is wanted. The panel beside the phone (server/page) gives all that. It and the application are of one origin:
 * what the panel is set to lies in the browser's storage, what happens once comes as a message.
 */
export type PanelValues = {
  position: Position | 'denied' | 'unavailable';
  wifi: WifiNetwork | undefined;
  /** A drawn stand-in, a picture of one's choice as a data address, the machine's own camera, or one of three faults. */
  camera: 'drawn' | { picture: string } | 'machine' | 'denied' | 'missing' | 'broken';
  connection: boolean;
  notificationPermission: Permission;
  contacts: PanelContact[] | 'denied';
  remoteConfig: Record<string, string>;
};

export type PanelContact = Pick<Contact, 'emails' | 'phoneNumbers' | 'birthday'> & { name: string };

export type PanelEvents = {
  push: { title: string; body: string; url?: string; state: 'foreground' | 'background' | 'quit' };
  link: { url: string };
  developerMenu: { title: string };
  signIn: { jwtToken: string; expiredAt: string; userId: string; workspaceId: string };
};

const key = 'norvik.panel';

const defaults: PanelValues = {
  position: { lat: 43.6591, long: -70.2568 },
  wifi: undefined,
  camera: 'drawn',
  connection: true,
  notificationPermission: 'denied',
  contacts: [
    {
      name: 'Ana Duarte',
      emails: ['ana.duarte@example.com'],
      phoneNumbers: ['+1 207 555 0161'],
      birthday: { day: 29, month: 2, year: 1996 },
    },
    { name: 'Ben Okafor', emails: [], phoneNumbers: ['+1 207 555 0162'] },
    { name: 'Carla "CJ" Jones & Sons', emails: ['cj@example.com'], phoneNumbers: [] },
    { name: 'Duy Trần', emails: ['duy.tran@example.com'], phoneNumbers: ['+84 90 123 4567'] },
    // A colleague already.
    { name: 'Emma Castillo', emails: [], phoneNumbers: ['+1 (207) 555-0106'] },
    { name: '', emails: ['bookings@example.com'], phoneNumbers: [] },
  ],
  remoteConfig: {},
};

function read(): Partial<PanelValues> {
  try {
    return JSON.parse(localStorage.getItem(key) ?? '{}');
  } catch {
    return {};
  }
}

let values = { ...defaults, ...read() };
const listeners = new Map<string, Set<() => void>>();
const eventListeners = new Map<string, Set<(event: never) => void>>();

function takeValues() {
  const before = values;
  values = { ...defaults, ...read() };
  for (const name of Object.keys(defaults) as (keyof PanelValues)[]) {
    if (JSON.stringify(before[name]) === JSON.stringify(values[name])) continue;
    for (const listener of listeners.get(name) ?? []) listener();
  }
}

// The storage event comes only to other windows: the panel's own page and this one.
window.addEventListener('storage', (event) => event.key === key && takeValues());
new BroadcastChannel(key).addEventListener('message', ({ data }) => happen(data.name, data.event));

function happen<Name extends keyof PanelEvents>(name: Name, event: PanelEvents[Name]) {
  for (const listener of eventListeners.get(name) ?? []) listener(event as never);
}

function addTo<Value>(sets: Map<string, Set<Value>>, name: string, value: Value) {
  const set = sets.get(name) ?? new Set();
  sets.set(name, set.add(value));
  return () => {
    set.delete(value);
  };
}

export const panel = {
  get: <Name extends keyof PanelValues>(name: Name): PanelValues[Name] => values[name],
  /** What the person has answered a question of the system with. */
  set<Name extends keyof PanelValues>(name: Name, value: PanelValues[Name]) {
    localStorage.setItem(key, JSON.stringify({ ...read(), [name]: value }));
    takeValues();
  },
  subscribe: (name: keyof PanelValues, listener: () => void) => addTo(listeners, name, listener),
  happen,
  /** Things that happen once. */
  on: <Name extends keyof PanelEvents>(name: Name, listener: (event: PanelEvents[Name]) => void) =>
    addTo(eventListeners, name, listener as (event: never) => void),
};
