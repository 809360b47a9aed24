import type { FieldPolicy, Reference } from '@apollo/client';
import { PagedList } from '#/graphql/cache/PagedList';
import { TrackedCache } from '#/graphql/cache/TrackedCache';
import { GraphQLDocument } from '#/graphql/GraphQLDocument';

/** Every field of the schema that is read in pages. */
const pagedLists = [
  'apps',
  'availabilities',
  'channels',
  'channelsInvitableUsers',
  'comments',
  'jobSites',
  'leaveCategories',
  'leaveRequestApprovers',
  'leaveRequests',
  'messageBoardPosts',
  'messages',
  'roles',
  'schedulePhotos',
  'schedules',
  'shiftRequests',
  'shifts',
  'timeCards',
  'timesheets',
  'unavailabilities',
  'users',
];

/** Lists of boards tell less of a member than an open board does: what is known of somebody stays. */
const boardMembers: FieldPolicy<Reference[]> = {
  merge(existing = [], incoming, { mergeObjects, readField }) {
    const userOf = (member: Reference) => readField<Reference>('user', member)?.__ref;
    const known = new Map(existing.map((member) => [userOf(member), member]));
    return incoming.map((member) => {
      const before = known.get(userOf(member));
      return before ? mergeObjects(before, member) : member;
    });
  },
};

/** A shorter list is the whole list. Without this the client warns of lost data. */
const wholeList = { merge: false };

const makeCache = () =>
  new TrackedCache({
    fragments: GraphQLDocument.registry,
    // The unions of the schema.
    possibleTypes: {
      ChecklistAssignable: ['Group', 'JobSite', 'Schedule', 'Shift'],
      TimesheetBreak: ['TimesheetManualBreak', 'TimesheetPunchBreak', 'TimesheetAutoDeductBreak'],
      TimesheetReferenceObject: ['LeaveRequest', 'Shift', 'TimeCard'],
    },
    typePolicies: {
      Query: {
        fields: {
          ...Object.fromEntries(pagedLists.map((name) => [name, PagedList.policy])),
          // One list, whatever the arguments.
          apps: { ...PagedList.policy, keyArgs: false },
          channelsMembers: { merge: false },
          // Two queries ask it for more and for less, and it has no id.
          groups: { merge: true },
        },
      },
      // The short form of its reference comes without an id and would take the place of the full one.
      Timesheet: { fields: { referenceObject: { merge: true }, unpaidBreaks: { merge: false } } },
      ChecklistAssignment: { fields: { checklist: { merge: true } } },
      // The log's entries have no ids, and an optimistic answer can hold fewer than have arrived since.
      Task: { fields: { completedLog: { merge: false } } },
      MessageBoard: { fields: { messageBoardsMembers: boardMembers } },
      ChatChannel: { fields: { members: wholeList } },
      Schedule: { fields: { schedulesUsers: wholeList } },
      Group: { fields: { users: wholeList } },
      User: { fields: { groups: wholeList, schedules: wholeList } },
      // Two messages on their way may hold attachments of one made-up id.
      ChatAttachment: { keyFields: false },
    },
  });

export const CachePolicies = { makeCache, pagedLists };
