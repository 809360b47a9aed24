/*
 * Gives the browser a phone's fixed facts; only the application's versions come from the Expo
 * configuration.
 */
import Constants from 'expo-constants';
import type { DeviceFacts } from '#/platform/deviceFacts';

/** A current Android phone of the middle class. */
export const deviceFacts: DeviceFacts = {
  os: 'android',
  osVersion: '15',
  osLevel: 35,
  hasTouchRipple: false,
  model: 'Browser',
  appVersion: Constants.expoConfig?.version ?? '1.0.0',
  buildVersion: String(Constants.expoConfig?.android?.versionCode ?? 1),
  // In bytes: 8 × 1,073,741,824 = 8,589,934,592.
  getTotalMemory: async () => 8 * 1024 ** 3,
};
