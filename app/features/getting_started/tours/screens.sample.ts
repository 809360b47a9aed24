/*
 * Registers the tour screen as a sample, shown to an owner with the tour named app.
 */
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'PRODUCT_TOUR_MODAL_SCREEN', as: 'owner', params: () => ({ name: 'app' }) },
];
