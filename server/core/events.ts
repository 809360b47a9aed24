/*
 * Keeps the open GraphQL subscriptions and answers them when something happens. `listen` checks a
 * document once, reads its field and arguments and stores them; `publish` then goes through the
 * stored listeners, asks the domain's rule whether each may hear the record, and runs the
 * listener's document on it. The rule is asked with a fresh context each time, so a person who has
 * lost a right stops hearing without having to subscribe again.
 */
import {
  type DocumentNode,
  type ExecutionResult,
  execute,
  type GraphQLSchema,
  getOperationAST,
  Kind,
} from 'graphql';
import { getArgumentValues, getVariableValues } from 'graphql/execution/values';
import type { Context, OpenContext } from './context';
import { readInput } from './input';
import type { Rules } from './rules';

type Hears = NonNullable<Rules['subscriptions']>[keyof NonNullable<Rules['subscriptions']>];

interface Listener {
  document: DocumentNode;
  variables: Record<string, unknown> | null | undefined;
  /** Made anew for each event, since rights change. */
  context: () => OpenContext;
  field: string;
  args: Record<string, unknown>;
  onResult: (result: ExecutionResult) => void;
}

/** GraphQL subscriptions that are open at present. */
export class Events {
  private readonly listeners = new Set<Listener>();

  constructor(
    private readonly schema: GraphQLSchema,
    private readonly hears: Record<string, Hears | undefined>,
  ) {}

  /** Gives the function that ends the subscription. */
  listen({
    document,
    variables,
    operationName,
    context,
    onResult,
  }: {
    document: DocumentNode;
    variables?: Record<string, unknown> | null;
    operationName?: string | null;
    context: () => OpenContext;
    onResult: (result: ExecutionResult) => void;
  }): () => void {
    // Gives nothing when the document holds several operations and no name chooses one; that ends
    // in the error below.
    const operation = getOperationAST(document, operationName);
    // Only the first selection counts, and it must be a plain field: a fragment at the top is
    // refused.
    const node = operation?.selectionSet.selections[0];
    const field =
      node?.kind === Kind.FIELD && this.schema.getSubscriptionType()?.getFields()[node.name.value];
    if (!node || !field) throw new Error('This document has no subscription that the server knows.');
    const given = getVariableValues(this.schema, operation.variableDefinitions ?? [], variables ?? {});
    if (given.errors) throw given.errors[0];
    // Worked out once, since the variables of a subscription stay the same while it is open.
    const args = readInput(field.args, getArgumentValues(field, node, given.coerced));
    const listener: Listener = { document, variables, context, field: field.name, args, onResult };
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  publish(field: string, record: object): void {
    const hears = this.hears[field] as ((...args: unknown[]) => boolean) | undefined;
    // Thrown even when nobody listens, so an event without a rule shows at its first use.
    if (!hears) throw new Error(`No rules say who hears "${field}".`);
    // A copy, so that listeners added or ended during the loop don't change who is visited.
    for (const listener of [...this.listeners]) {
      if (listener.field !== field) continue;
      const contextValue = listener.context();
      // Somebody signed out or outside a workspace is passed over but stays registered, and hears
      // again once the context has both.
      if (!contextValue.me || !contextValue.workspace) continue;
      if (!hears(listener.args, record, contextValue as Context)) continue;
      const result = execute({
        schema: this.schema,
        document: listener.document,
        variableValues: listener.variables,
        rootValue: { [field]: record },
        contextValue,
      });
      // `execute` gives a promise only if some field does. Wrapping covers both cases, and
      // `onResult` runs only after the publishing code has finished its synchronous work.
      Promise.resolve(result).then(listener.onResult);
    }
  }
}
