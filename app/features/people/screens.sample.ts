import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [{ route: 'CONTACTS_SELECT_SCREEN', as: 'owner' }];
