/*
 * Registers the welcome note as a sample, opened by the new owner.
 */
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [{ route: 'NEW_BUSSINESS_CONGRATS_SCREEN', as: 'newOwner' }];
