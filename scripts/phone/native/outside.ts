import type { Facts } from './facts';

type Bytes = Uint8Array;

/** What only the process around the application's context can do for the native side. */
export interface Outside {
  facts: Facts;
  /** A fault of the application, or a gap of the native side. */
  fail: (reason: string) => void;
  /** What is shown has changed, or a step of an animation has moved it. */
  onCommit: (isMotion?: boolean) => void;
  /** Where a view stands on the screen: x, y, width, height. */
  boxOf: (tag: number) => [number, number, number, number] | undefined;
  command: (tag: number, name: string, args: unknown[]) => void;
  /** The folder in which the application keeps its files. */
  home: string;
  readStore: () => string;
  writeStore: (text: string) => void;
  files: {
    exists: (path: string) => boolean;
    remove: (path: string) => void;
    copy: (from: string, to: string) => void;
    size: (path: string) => number;
    modified: (path: string) => number;
    read: (path: string) => Bytes;
    write: (path: string, content: string | Bytes) => void;
    makeFolder: (path: string) => void;
    list: (path: string) => string[];
    isFolder: (path: string) => boolean;
  };
  request: (
    url: string,
    method: string,
    headers: [string, string][],
    body: Bytes | undefined,
    signal: { cancel?: () => void },
  ) => Promise<{
    status: number;
    statusText: string;
    url: string;
    headers: [string, string][];
    bytes: Bytes;
  }>;
  openSocket: (
    url: string,
    protocols: string[],
    headers: object,
    tell: (name: 'open' | 'message' | 'closed' | 'failed', body: object) => void,
  ) => { send: (text: string) => void; close: () => void };
  /** Makes a picture smaller, as `expo-image-manipulator` does. */
  resize: (path: string, to: string, width: number, height: number) => Promise<void>;
  sizeOf: (path: string) => Promise<{ width: number; height: number }>;
  /** Milliseconds that only go forward. */
  now: () => number;
  nitroVersion: string;
  random: (length: number) => Bytes;
  hash: (algorithm: string, bytes: Bytes) => Bytes;
  cipher: (
    isDeciphering: boolean,
    type: string,
    key: Bytes,
    iv: Bytes,
  ) => { update: (bytes: Bytes) => Bytes; final: () => Bytes };
  toBase64: (bytes: Bytes) => string;
  fromBase64: (text: string) => Bytes;
}

export const outside: Outside = Reflect.get(globalThis, 'outside');
