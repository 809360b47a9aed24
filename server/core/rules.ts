import type { Tables, TimeCard } from '#server/records';
import type {
  MutationInputs,
  ObjectTypes,
  QueryArguments,
  SubscriptionArguments,
} from '#server/schema.generated';
import type { BaseContext, Context, OpenContext, WorkspaceContext } from './context';

export interface MadeFile {
  type: string;
  content: string;
}

/** The rules of one domain. Everything is synchronous: a change is made whole or not at all. */
export interface Rules {
  /** Fields that the record doesn't hold by itself. */
  types?: {
    [T in keyof ObjectTypes]?: {
      [F in keyof ObjectTypes[T]]?: (
        // biome-ignore lint/suspicious/noExplicitAny: records of a type without a table have any shape
        record: T extends keyof Tables ? Tables[T] : any,
        context: Context,
        // biome-ignore lint/suspicious/noExplicitAny: few fields have arguments; the schema checks them
        args: any,
      ) => unknown;
    };
  };
  queries?: { [Q in keyof QueryArguments]?: (args: QueryArguments[Q], context: Context) => unknown };
  /** Each gives the `result` of its payload, or throws `refuse(…)`. */
  mutations?: { [M in keyof MutationInputs]?: (input: MutationInputs[M], context: Context) => unknown };
  /** The same for people who are not signed in, too. */
  openQueries?: { [Q in keyof QueryArguments]?: (args: QueryArguments[Q], context: OpenContext) => unknown };
  openMutations?: {
    [M in keyof MutationInputs]?: (input: MutationInputs[M], context: OpenContext) => unknown;
  };
  /** Who hears an event: asked for each listener, with what they asked for and the published record. */
  subscriptions?: {
    [S in keyof SubscriptionArguments]?: (
      args: SubscriptionArguments[S],
      // biome-ignore lint/suspicious/noExplicitAny: the record that the same domain publishes
      record: any,
      context: Context,
    ) => boolean;
  };
  /**
   * Called when a time card was finished, and again whenever its times change afterwards: a punch that was made
   * offline may come late.
   */
  timeCardFinished?: (timeCard: TimeCard, context: WorkspaceContext) => void;
  /** Files that are drawn up whenever somebody asks for them, by their key. */
  file?: (key: string, context: BaseContext) => MadeFile | undefined;
  /** What changes with the clock. Called for each workspace before operations and now and then between them. */
  tick?: (context: WorkspaceContext) => void;
}

/** Only checks the names and types. */
export const defineRules = (rules: Rules): Rules => rules;
