import { GraphQLError } from 'graphql';
import type { Company, Request } from '#server/core/company';
import { contextForHeader } from '#server/rules/session';

/** Answers the body of a GraphQL request, for the port and for tests without one alike. */
export async function answerGraphql(
  company: Company,
  body: string,
  authorization: string | undefined,
): Promise<{ status: number; text: string }> {
  let request: Request | null = null;
  try {
    request = JSON.parse(body);
  } catch {}
  if (typeof request?.query !== 'string' || typeof (request.variables ?? {}) !== 'object') {
    const message = 'Post JSON with a "query" and its "variables".';
    return { status: 400, text: JSON.stringify({ errors: [{ message }] }) };
  }
  const result = await company.execute(request, contextForHeader(company, authorization));
  // What a rule threw without meaning to.
  for (const { originalError } of Array.isArray(result.errors) ? result.errors : []) {
    if (originalError && !(originalError instanceof GraphQLError)) console.error(originalError);
  }
  return { status: 200, text: JSON.stringify(result) };
}
