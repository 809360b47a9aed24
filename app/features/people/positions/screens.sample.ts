/*
 * Lists the position screens with the role and the route params to open them with, for the sample
 * server.
 */
import { FullGroup } from '#/graphql/fragments/groups.generated';
import type { Group } from '#server/rules/groups';
import type { SampleScreen } from '#server/sample/screens';

/**
 * Asks for at least two members: a position with a single one does not pass, as 1 > 1 is false.
 */
const hasMembers = ({ userIds }: Group) => userIds.length > 1;

export const screens: SampleScreen[] = [
  { route: 'COMPANY_MANAGEMENT_GROUPS_SCREEN', as: 'owner' },
  {
    route: 'COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN',
    as: 'owner',
    params: ({ db, read }) => ({ group: read(FullGroup, db.Group.find(hasMembers)) }),
  },
  {
    route: 'COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN',
    as: 'owner',
    params: ({ db, read }) => ({ group: read(FullGroup, db.Group.find(hasMembers)) }),
  },
  { route: 'COMPANY_MANAGEMENT_NEW_GROUP_SCREEN', as: 'owner' },
];
