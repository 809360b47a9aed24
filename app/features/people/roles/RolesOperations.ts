/*
 * Offers the roles query twice: as a connection hook for screens, and plain for requests made
 * outside rendering.
 */
import { RolesQuery } from '#/features/people/roles/RolesOperations.generated';
import { NorkQuery } from '#/graphql/NorkQuery';

export { RolesQuery };

export const RolesNorkQuery = NorkQuery.MakeConnection({ Query: RolesQuery });
