import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { GraphqlCache } from '#/graphql/cache/GraphqlCache';
import { ChannelMember, ChatChannelDetail } from '#/graphql/fragments/chat.generated';
import { User } from '#/graphql/fragments/users.generated';

/** What the cache already holds under an id; the server isn't asked. */
const readFragmentChannel = (id: string, includeOptimistic = false) =>
  CacheRecords.readFragment(GraphqlCache.cache, ChatChannelDetail, id, { optimistic: includeOptimistic });

const readFragmentChannelMember = (id: string) =>
  CacheRecords.readFragment(GraphqlCache.cache, ChannelMember, id, { optimistic: false });

const readFragmentUser = (id: string) =>
  CacheRecords.readFragment(GraphqlCache.cache, User, id, { optimistic: false });

/** Only `Graphql` imports it, which nothing does yet. */
export const GraphqlCacheReads = { readFragmentChannel, readFragmentChannelMember, readFragmentUser };
