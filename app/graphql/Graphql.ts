import { GraphqlCacheReads } from '#/graphql/cache/GraphqlCacheReads';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';

/** The whole GraphQL side for features that use much of it: scalars, fragments, shared operations, accessors. */
export * from '#/graphql/Fragments';
export { NorkMutation } from '#/graphql/NorkMutation';
export { NorkQuery } from '#/graphql/NorkQuery';
export * from '#/graphql/SharedOperations';

export const { ISO8601DateTime, Minute } = GraphQLScalars;
export const { readFragmentChannel, readFragmentChannelMember, readFragmentUser } = GraphqlCacheReads;
