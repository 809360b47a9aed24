import { print } from 'graphql';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import type { Company } from '#server/core/company';
import { type PersonName, person } from '#server/sample/people';

/** Somebody else with a phone of their own. What they change reaches the test's screens only through the server. */
export function colleague(company: Company, name: PersonName) {
  const user = person(company.db, name);
  return async function send<Data, Input>(
    mutation: GraphQLDocument<Data, { input: Input }>,
    input: NoInfer<Input>,
  ): Promise<void> {
    const answer = await company.execute(
      { query: print(mutation), variables: { input } },
      company.contextFor(user.id, company.workspacesOf(user)[0]?.id),
    );
    const [payload] = Object.values((answer.data ?? {}) as Record<string, { errors: unknown[] }>);
    if (answer.errors || !payload || payload.errors.length > 0) throw new Error(JSON.stringify(answer));
  };
}
