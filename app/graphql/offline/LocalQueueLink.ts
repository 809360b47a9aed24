import { ApolloLink } from '@apollo/client';
import type { Observable } from 'rxjs';
import type { NorkContext } from '#/graphql/NorkMutation';

type Add = (id: string, operation: ApolloLink.Operation) => Observable<ApolloLink.Result>;

/** Hands each mutation that has an operation id to the offline queue, which sends it and brings the answer. */
const make = (add: Add) =>
  new ApolloLink((operation, forward) => {
    const norkContext: NorkContext | undefined = operation.getContext().norkContext;
    return norkContext?.operationId ? add(norkContext.operationId, operation) : forward(operation);
  });

export const LocalQueueLink = { make };
