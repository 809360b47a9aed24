import { ApolloLink } from '@apollo/client';
import { HttpLink as ApolloHttpLink } from '@apollo/client/link/http';
import { takeLast, throwError, timeout } from 'rxjs';
import { GraphQLDocument } from '#/graphql/GraphQLDocument';
import { buildSettings } from '#/platform/buildSettings';

/** A server that takes a request and never answers would otherwise keep a screen waiting for good. */
const longestWait = 60_000;

const make = () =>
  ApolloLink.from([
    new ApolloLink((operation, forward) =>
      forward(operation).pipe(
        timeout({
          first: longestWait,
          with: () => throwError(() => new Error('The server did not answer')),
        }),
        // A request ends a few microtasks after its answer, and until then the client gives that answer to every equal
        // query. Delivered with the end, it can't be replayed to a refetch that it has set off itself.
        takeLast(1),
      ),
    ),
    new ApolloHttpLink({
      uri: () => buildSettings.API_ENDPOINT_ANDROID ?? '',
      print: GraphQLDocument.print,
      // Those that only a fragment uses would be left out.
      includeUnusedVariables: true,
    }),
  ]);

export const HttpLink = { make };
