import { ApolloLink } from '@apollo/client';
import { type Observable, switchMap } from 'rxjs';
import type { NorkContext } from '#/graphql/NorkMutation';

type Queue = {
  add: (id: string, operation: ApolloLink.Operation) => Observable<ApolloLink.Result>;
  whenHeard: () => Observable<unknown>;
};

/** Hands each mutation that has an operation id to the offline queue, which sends it and brings the answer. */
const make = ({ add, whenHeard }: Queue) =>
  new ApolloLink((operation, forward) => {
    const { operationId, waitsForPunches }: NorkContext = operation.getContext().norkContext ?? {};
    if (operationId) return add(operationId, operation);
    return waitsForPunches ? whenHeard().pipe(switchMap(() => forward(operation))) : forward(operation);
  });

export const LocalQueueLink = { make };
