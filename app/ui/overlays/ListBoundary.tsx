import { Fragment } from 'react';

/** Parts a modal from the list in which it stands. The phone's modal does that by itself. */
export const ListBoundary = Fragment;
