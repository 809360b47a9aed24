/*
 * Lists the booking screen as a sample, opened as the owner.
 */
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [{ route: 'BOOK_DEMO_SCREEN', as: 'owner' }];
