import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';

/** An error that leaves a whole field of the answer empty: the null says nothing about what exists. */
function emptiesAnswer({ data, errors }: ApolloLink.Result): boolean {
  if (!data) return true;
  return (errors ?? []).some(({ path }) => path === undefined || data[String(path[0])] == null);
}

/**
 * Takes the errors out of a query's answer that is good apart from them, so that the screen shows what came.
 * Otherwise the query has failed, and keeps what it had.
 */
const make = () =>
  new ApolloLink((operation, forward) => {
    if (operation.operationType !== 'query' || operation.getContext().keepErrors) return forward(operation);
    return forward(operation).pipe(
      map((answer) => {
        const result = answer as ApolloLink.Result;
        if (!result.errors?.length || emptiesAnswer(result)) return answer;
        const { errors, ...good } = result;
        return good;
      }),
    );
  });

export const QueryErrorsLink = { make };
