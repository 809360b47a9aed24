import {
  ChannelMemberAddedSubscription,
  ChannelMemberUpdatedSubscription,
  ChannelsMembersQuery,
  ChannelUpdatedSubscription,
} from '#/graphql/ChannelMembersOperations.generated';
import { NorkQuery } from '#/graphql/NorkQuery';

/** The signed-in person's memberships in channels, the one in their own INBOX included, and what happens to them. */
export const ChannelMembersOperations = {
  ChannelsMembersQuery,
  ChannelUpdatedSubscription,
  ChannelMemberAddedSubscription,
  ChannelMemberUpdatedSubscription,
  ChannelsMembersNorkQuery: NorkQuery.Make({ Query: ChannelsMembersQuery }),
};
