import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';

const isRecord = (data: unknown) => data == null || (typeof data === 'object' && !Array.isArray(data));

/** What is no GraphQL answer at all counts as a failed request: the client would fall over it, and never end the call. */
const make = () =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      map((answer) => {
        const { data, errors } = answer as ApolloLink.Result;
        if (isRecord(data) && (errors == null || Array.isArray(errors))) return answer;
        throw new Error('The answer cannot be read');
      }),
    ),
  );

export const ReadableAnswersLink = { make };
