import { ClientCommentsQuery } from '#/features/shifts/ClientCommentsOperations.generated';
import { NorkQuery } from '#/graphql/NorkQuery';

/** The notes on a client, which all of the client's shifts share. */
export const ClientCommentsNorkQuery = NorkQuery.MakeConnection({ Query: ClientCommentsQuery });
