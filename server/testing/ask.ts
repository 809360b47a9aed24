import type { OpenContext } from '#server/core';

/** Asks as the person of a context, and gives the answer's one field. */
export async function ask(context: OpenContext, query: string, variables?: Record<string, unknown>) {
  const { data, errors } = await context.company.execute({ query, variables }, context);
  if (errors) throw errors[0];
  // biome-ignore lint/suspicious/noExplicitAny: the answer's shape is the query's
  return Object.values(data ?? {})[0] as any;
}
