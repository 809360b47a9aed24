import { RecordKind } from '#/graphql/cache/RecordKind';
import type { FullGroup } from '#/graphql/fragments/groups.generated';
import type { UserProfile } from '#/graphql/fragments/profiles.generated';
import type { UserFilter } from '#/graphql/schema.generated';

/** The week grid's rows, positions, roles, pickers with a query of their own, and what was asked of people. */
const otherLists = [
  'schedule',
  'schedules',
  'groups',
  'roles',
  'leaveRequestApprovers',
  'channelsInvitableUsers',
  'messageReadReceipts',
  'shiftRequests',
];

const membershipOf = (member: UserProfile | undefined) =>
  JSON.stringify([member?.state, member?.schedules, member?.groups]);

export const memberRecords = RecordKind.make<UserProfile, UserFilter>({
  type: 'User',
  pages: ['user'],
  list: 'users',
  otherLists,
  hasNotifications: true,
  inputs: ['userId'],
  filter: {
    keyword: RecordKind.untold('name'),
    userStates: {
      reads: ['state'],
      passes: (wanted, { state }) => (wanted.length > 0 ? wanted : ['ACTIVE']).includes(state),
    },
    userDataStates: {
      reads: ['dataState'],
      passes: (wanted, { dataState }) => wanted.length === 0 || wanted.some((state) => state === dataState),
    },
    scheduleIds: RecordKind.ids('schedules'),
    groupIds: RecordKind.ids('groups'),
    workingOnDate: RecordKind.untold('state'),
    offOnDate: RecordKind.untold('state'),
  },
  // Somebody who has left only shows up when asked for.
  defaults: { userStates: [] },
  isLatestLast: true,
  affects: (after, before) => (membershipOf(after) === membershipOf(before) ? [] : otherLists),
});

/** Their lists come without pages, and with those of one person beside them. */
export const positionRecords = RecordKind.make<FullGroup, object>({
  type: 'Group',
  pages: [],
  list: 'groups',
  otherLists: ['users', 'user'],
  inputs: ['groupId'],
  reads: ['users'],
  // Who holds a position shows in every list of positions, on profiles, and where people are chosen by it.
  affects: () => ['groups', 'users', 'user'],
});
