/*
 * Lists sample screens, each with a route, the role that views it and, where needed, parameters
 * built from sample data.
 */
import { Availability, User } from '#/graphql/Fragments';
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'MY_AVAILABILITY_SCREEN', as: 'employee' },
  {
    route: 'MY_AVAILABILITY_SCREEN',
    as: 'owner',
    params: ({ person, read }) => ({ employee: read(User, person('contractor')) }),
  },
  { route: 'ADD_AVAILABILITY_SCREEN', as: 'employee' },
  {
    route: 'AVAILABILITY_DETAILS_SCREEN',
    as: 'employee',
    // The entry is looked up by its note, so this text has to match the sample data.
    params: ({ db, idOf }) => ({ id: idOf(db.Availability.find({ note: 'Evenings are best for me' })) }),
  },
  {
    route: 'EDIT_AVAILABILITY_SCREEN',
    as: 'employee',
    state: 'scope',
    params: ({ db, read }) => ({
      availability: read(Availability, db.Availability.find({ note: 'Portuguese class' })),
    }),
    steps: ['save'],
  },
];
