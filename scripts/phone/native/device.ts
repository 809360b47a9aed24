import { emit } from './events';

/** 'ask': never asked. 'refused': may be asked once more. 'never': refused for good. */
export type Permission = 'ask' | 'granted' | 'refused' | 'never';

type PickedFile = { uri: string; name?: string; mimeType?: string; width?: number; height?: number };

/** What the phone has and is allowed, and what has happened to it. Only plain data: a test reads and sets it from outside. */
export interface Device {
  isOnline: boolean;
  /** Without one the connection is a mobile one. */
  wifi?: { ssid: string; bssid: string };
  position?: { latitude: number; longitude: number };
  hasCamera: boolean;
  /** By Android's names, without `android.permission.` */
  permissions: Record<string, Permission>;
  /** What the person answers when asked; otherwise they agree. */
  answers: Record<string, 'granted' | 'refused'>;
  /** What is chosen in the gallery or among the documents, or taken with the system's camera. */
  picked: PickedFile[];
  /** What the application's own camera sees. */
  view: string;
  contacts: { name: string; phone?: string; email?: string }[];
  firstLink?: string;
  /** The push message by which the application was opened. */
  firstMessage?: object;
  hasFirebase: boolean;

  /** Permissions that the person was asked for. */
  asked: string[];
  /** Addresses and pages of the system that were opened. */
  opened: string[];
  shared: string[];
  clipboard: string;
  badge: number;
  /** Notifications that the application will show by itself. */
  scheduled: { id: string; content: object; trigger: unknown }[];
  channels: string[];
  vibrations: number;
  /** The clock and the battery are white. */
  hasLightStatusBar: boolean;
  isInFront: boolean;
  /** Android's back has left the application. */
  hasLeft: boolean;
}

export const device: Device = {
  isOnline: true,
  wifi: { ssid: 'Juniper', bssid: 'aa:bb:cc:dd:ee:ff' },
  hasCamera: true,
  permissions: {},
  answers: {},
  picked: [],
  view: '',
  contacts: [],
  hasFirebase: false,
  asked: [],
  opened: [],
  shared: [],
  clipboard: '',
  badge: 0,
  scheduled: [],
  channels: [],
  vibrations: 0,
  hasLightStatusBar: false,
  isInFront: true,
  hasLeft: false,
};

type Change = (changed: (keyof Device)[]) => void;
const followers: Change[] = [];

/** Calls back when a test changes the phone. */
export const onChange = (follow: Change) => void followers.push(follow);

export function setDevice(change: Partial<Device>): void {
  Object.assign(device, change);
  for (const follow of followers) follow(Object.keys(change) as (keyof Device)[]);
}

/** Whatever covers the application pauses its activity. */
export async function inFront<Answer>(work: () => Answer | Promise<Answer>): Promise<Answer> {
  const tell = (state: 'active' | 'background') => {
    device.isInFront = state === 'active';
    emit('appStateDidChange', { app_state: state });
  };
  tell('background');
  await new Promise((resolve) => setTimeout(resolve, 60));
  try {
    return await work();
  } finally {
    tell('active');
  }
}
