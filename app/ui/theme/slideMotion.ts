import { Easing } from 'react-native-reanimated';

/** How pages and sheets go on by themselves once the finger has left them. */
export const slideMotion = { duration: 250, easing: Easing.out(Easing.cubic) };
