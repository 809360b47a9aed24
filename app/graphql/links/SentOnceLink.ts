import { ApolloLink } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { tap } from 'rxjs';
import { CurrentSession } from '#/graphql/CurrentSession';
import { MutationPayload } from '#/graphql/MutationPayload';
import { RandomId } from '#/graphql/RandomId';

/** Later, the same input is a new wish: what was made may have been used, or cancelled, since. */
const retryTime = 5 * 60_000;

/**
 * How the names of the mutations begin that can happen only once: a second time they would make another record, or be
 * refused. Any other may be repeated as it is, and has to be: a colleague may have changed the record back.
 */
const singleWords =
  /^(accept|answer|approve|cancel|claim|confirm|copy|create|destroy|draft|invite|offer|publish|reassign|reject|request|resubmit|signup|submit|swap|upload|withdraw)[A-Z]/;
const happensOnce = (mutation: string) => singleWords.test(mutation);

function getMutation({ query, operationType }: ApolloLink.Operation): string | undefined {
  const [field] = operationType === 'mutation' ? getMainDefinition(query).selectionSet.selections : [];
  return field?.kind === 'Field' ? field.name.value : undefined;
}

/**
 * Nothing is made twice, whoever sends it: each mutation that can happen only once gets a key. When its answer was lost,
 * the same input goes out under the same key, and the server answers with what it has done already. An input that
 * brings a key keeps it.
 */
function make() {
  /** Inputs of which nobody knows whether they arrived. The retry may come from a screen that was opened again. */
  let lost: { wish: string; key: string; at: number }[] = [];

  return new ApolloLink((operation, forward) => {
    const { input } = operation.variables as { input?: { clientMutationId?: string } };
    const mutation = getMutation(operation);
    if (!mutation || !happensOnce(mutation) || !input || input.clientMutationId) return forward(operation);

    const wish = JSON.stringify([CurrentSession.getOwner(), mutation, input]);
    lost = lost.filter(({ at }) => Date.now() - at < retryTime);
    const earlier = lost.find((each) => each.wish === wish);
    // Each is taken up once: two equal shifts may have been sent side by side.
    lost = lost.filter((each) => each !== earlier);
    const key = earlier?.key ?? RandomId.make();
    operation.variables = { ...operation.variables, input: { ...input, clientMutationId: key } };

    const remember = () => void lost.push({ wish, key, at: Date.now() });
    return forward(operation).pipe(
      tap({ next: ({ data }) => void (MutationPayload.get(data) ?? remember()), error: remember }),
    );
  });
}

export const SentOnceLink = { make, happensOnce };
