/*
 * Gathers facts about the device and the installed application. They are read once, when the
 * module loads, and only the memory is asked for by a call. Texts that the device doesn't tell
 * become empty, so callers needn't check for null.
 */
import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { modelName, osVersion, totalMemory } from 'expo-device';
import { Platform } from 'react-native';

export type DeviceFacts = {
  os: 'android' | 'ios';
  /** "14" */
  osVersion: string;
  /** Android's API level, iOS's main version. */
  osLevel: number;
  /** Whether pressed elements can show the platform's own ripple. */
  hasTouchRipple: boolean;
  model: string;
  appVersion: string;
  buildVersion: string;
  getTotalMemory: () => Promise<number>;
};

export const deviceFacts: DeviceFacts = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  osVersion: osVersion ?? '',
  osLevel: Number.parseInt(String(Platform.Version), 10),
  hasTouchRipple: Platform.OS === 'android',
  model: modelName ?? '',
  appVersion: nativeApplicationVersion ?? '',
  buildVersion: nativeBuildVersion ?? '',
  // Unknown memory rejects instead of giving 0, which a caller could take for a very small device.
  async getTotalMemory() {
    if (totalMemory === null) throw new Error('The device does not tell its memory');
    return totalMemory;
  },
};
