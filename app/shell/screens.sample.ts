/*
 * Lists the shell's sample screens, each with the person who opens it and, where needed, its
 * parameters.
 */
import { videoKey } from '#server/sample/files';
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'REQUEST_NOTIFICATION_SCREEN', as: 'employee' },
  { route: 'VIDEO_SCREEN', as: 'employee', params: ({ company }) => ({ uri: company.files.url(videoKey) }) },
  {
    route: 'WEB_VIEW_SCREEN',
    as: 'employee',
    // A function, because the address depends on the company's file origin.
    params: ({ company }) => ({ title: 'Norvik', uri: `${company.files.origin}/website/` }),
  },
  { route: 'GALLERY_SCREEN', as: 'owner' },
];
