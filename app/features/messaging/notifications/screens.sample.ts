/*
 * Registers the notifications route as a sample screen, opened as the owner.
 */
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [{ route: 'NOTIFICATION_SCREEN', as: 'owner' }];
