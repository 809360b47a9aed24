import { outside } from './outside';

/** What JavaScript itself asks of any object. */
const ownToJavaScript = ['then', 'toJSON', '$$typeof', 'constructor', 'prototype', '__esModule'];
/** By what packages tell the kinds of native modules apart. */
const kinds = ['__expo_module_name__', 'removeListeners', 'startObserving', 'stopObserving'];
const alwaysAbsent = new Set([...ownToJavaScript, ...kinds]);

/**
 * A native module with the given members. `absent` are members that this phone's module doesn't have, which a package
 * asks for to find that out. Any other one is a gap in these files, to be filled from the package's own sources: it
 * fails, and never passes for what a phone does.
 */
export function nativeModule<Members extends object>(name: string, members: Members, absent: string[] = []) {
  return new Proxy(members, {
    get(target, key, receiver) {
      const isKnown = key in target || typeof key === 'symbol' || alwaysAbsent.has(key);
      if (!isKnown && !absent.includes(key))
        outside.fail(`The stand-in for the phone has no ${name}.${key}: see scripts/phone/native.`);
      return Reflect.get(target, key, receiver);
    },
  });
}

export function nothing(): void {}
export const resolved = async () => {};

/** A module of React Native, whose events go by way of the device's. */
export const turboModule = (name: string, members: object, constants: object = {}, absent: string[] = []) =>
  nativeModule(
    name,
    { getConstants: () => constants, addListener: nothing, removeListeners: nothing, ...members },
    absent,
  );
