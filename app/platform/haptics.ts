import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

export type HapticsFacility = {
  /** A short, weak tap under the finger, where the device can. */
  impactLight: () => void;
};

export const haptics: HapticsFacility = {
  impactLight: () => void impactAsync(ImpactFeedbackStyle.Light).catch(() => {}),
};
