import { GraphqlCacheReads } from '#/graphql/cache/GraphqlCacheReads';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';

/** The whole GraphQL side under one name: scalars, fragments, shared operations, accessors. Nothing imports it yet. */
export * from '#/graphql/Fragments';
export { NorkMutation } from '#/graphql/NorkMutation';
export { NorkQuery } from '#/graphql/NorkQuery';
export * from '#/graphql/SharedOperations';

export const { ISO8601DateTime, Minute } = GraphQLScalars;
export const { readFragmentChannel, readFragmentChannelMember, readFragmentUser } = GraphqlCacheReads;
