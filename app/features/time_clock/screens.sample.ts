/*
 * Lists the sample states in which the time clock and shift screens are shown, each with a route,
 * a kind of user and the params to open it with. The helpers above the list look up records in the
 * sample database and turn them into params. Where a state needs other data than the samples hold,
 * a prepare function changes the database.
 */
import { FullShift, FullTimeCard } from '#/graphql/Fragments';
import type { Database } from '#server/core/database';
import type { WorkspaceSetting } from '#server/records';
import type { SampleScreen } from '#server/sample/screens';

type Data = Parameters<NonNullable<SampleScreen['prepare']>>[0];

/**
 * The first unfinished card that the current user created, or undefined where there is none; the
 * helpers below build on this lookup.
 */
const openCard = ({ db, me }: Data) =>
  db.TimeCard.find((card) => card.creatorId === me.id && card.state !== 'FINISHED');

/**
 * CHECK_IN_SCREEN takes whole records, not ids, so both are read here in the shape of their
 * fragments.
 */
const checkIn = (data: Data) => {
  const card = openCard(data);
  return {
    timeCard: data.read(FullTimeCard, card),
    shift: data.read(FullShift, data.db.Shift.get(card?.shiftId)),
  };
};

const shiftOfCard = (data: Data) => ({ id: openCard(data)?.shiftId ?? '' });
const ownCard = (data: Data) => ({ id: data.idOf(openCard(data)) });
const plumbersCard = (db: Database) => db.TimeCard.find({ note: 'Opened for the plumber' });

/**
 * Takes the settings first and gives back the prepare function, so that an entry of the list can
 * name just what differs.
 */
const withSettings =
  (settings: Partial<WorkspaceSetting>) =>
  ({ company, me }: Data) => {
    // Changes each workspace of the user, as a user may be in more than one. The old settings are
    // spread first, so those not named keep their values.
    for (const workspace of company.workspacesOf(me)) {
      company.db.Workspace.update(workspace, { settings: { ...workspace.settings, ...settings } });
    }
  };

/**
 * Leaves the creator and the state alone, so openCard still finds the same card afterwards and
 * ownCard can give its id.
 */
function withoutShift(data: Data) {
  const card = openCard(data);
  if (card)
    data.db.TimeCard.update(card, { shiftId: null, note: 'Stocktaking, see https://example.com/list' });
}

export const screens: SampleScreen[] = [
  { route: 'CHECK_IN_SCREEN', as: 'employee', state: 'selfie', params: checkIn },
  {
    route: 'CHECK_IN_SCREEN',
    as: 'inTwoWorkspaces',
    state: 'location',
    params: checkIn,
    steps: ['timeclock.location'],
  },
  {
    route: 'CHECK_IN_SCREEN',
    as: 'inTwoWorkspaces',
    state: 'finish by wifi',
    params: (data) => ({ ...checkIn(data), finish: true }),
    steps: ['timeclock.wifi'],
  },
  {
    route: 'CHECK_IN_SCREEN',
    as: 'employee',
    state: 'no proof',
    prepare: withSettings({ facialClockIn: false, locationClockIn: false, wifiClockIn: false }),
    params: checkIn,
  },
  {
    route: 'CHECK_IN_SCREEN',
    as: 'employee',
    state: 'switched off',
    prepare: withSettings({ disabledFeatures: ['TIME_ATTENDANCE'] }),
    params: checkIn,
  },
  { route: 'SHIFT_DETAILS_SCREEN', as: 'inTwoWorkspaces', state: 'clocked in', params: shiftOfCard },
  {
    route: 'SHIFT_DETAILS_SCREEN',
    as: 'inTwoWorkspaces',
    state: 'punch details',
    params: shiftOfCard,
    steps: ['--'],
  },
  { route: 'SHIFT_DETAILS_SCREEN', as: 'contractor', state: 'clocked out', params: shiftOfCard },
  { route: 'FINISH_TIME_CARD_SCREEN', as: 'contractor', params: ownCard },
  {
    route: 'FINISH_TIME_CARD_SCREEN',
    as: 'contractor',
    state: 'unscheduled',
    prepare: withoutShift,
    params: ownCard,
  },
  { route: 'TIMECARD_DETAILS_SCREEN', as: 'inTwoWorkspaces', prepare: withoutShift, params: ownCard },
  {
    route: 'TIMECARD_DETAILS_SCREEN',
    as: 'owner',
    state: 'finished',
    // This card is found by its exact note, whoever created it, so the note in the sample data and
    // the one in plumbersCard have to stay the same.
    params: ({ db, idOf }) => ({ id: idOf(plumbersCard(db)) }),
  },
  { route: 'NEW_TIMECARD_SCREEN', as: 'employee' },
  { route: 'NEW_TIMECARD_SCREEN', as: 'owner' },
];
