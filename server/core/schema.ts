/*
 * Builds an executable GraphQL schema from the `.graphql` files and the rules of all domains.
 * Rules are first gathered into one map by name, then each root field gets a resolver that looks
 * up a requested fault, checks the sign-in, reads the input and calls its rule. Queries report a
 * refusal as a GraphQL error, mutations as data in their payload. Fields of the other object types
 * are left to the company, and two scalars get their own conversions.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  buildASTSchema,
  GraphQLError,
  type GraphQLObjectType,
  type GraphQLResolveInfo,
  type GraphQLScalarType,
  type GraphQLSchema,
  getNullableType,
  isInputObjectType,
  isListType,
  isNonNullType,
  isObjectType,
  isScalarType,
  isUnionType,
  parse,
  valueFromASTUntyped,
} from 'graphql';
import { refuseForeignIds } from '#server/rights';
import { answeredChanges } from './answeredChanges';
import type { Company } from './company';
import type { Context, OpenContext } from './context';
import { type Fault, wait } from './faults';
import { readInput } from './input';
import { Refusal, type RefusalError, refuse } from './refusal';
import type { Rules } from './rules';
import { isoTime, isTime } from './times';

const folder = join(__dirname, '../schema');

/**
 * Only the parsed text is kept. Each call builds a new schema from it, because `createSchema`
 * writes resolvers into the one it gets.
 */
let source: ReturnType<typeof parse> | undefined;

/** The schema as its files describe it, without behaviour. */
export function readSchema(): GraphQLSchema {
  // What was built once needs no further check.
  if (source) return buildASTSchema(source, { assumeValidSDL: true });
  source = parse(
    readdirSync(folder)
      .filter((name) => name.endsWith('.graphql'))
      .sort()
      .map((name) => readFileSync(join(folder, name), 'utf8'))
      .join('\n'),
  );
  return buildASTSchema(source);
}

type Handler = (value: unknown, context: Context) => unknown;
interface Entry {
  handler: Handler;
  open: boolean;
}

/** One name leads to one rule, whatever the domain. */
function gather(rules: Rules[], closed: 'queries' | 'mutations', open: 'openQueries' | 'openMutations') {
  const entries = new Map<string, Entry>();
  for (const domain of rules) {
    for (const [part, isOpen] of [[closed, false] as const, [open, true] as const]) {
      for (const [name, handler] of Object.entries(domain[part] ?? {})) {
        // Stops the start instead of letting the later rule silently replace the earlier one. A
        // name that stands in both the closed and the open part is caught as well.
        if (entries.has(name)) throw new Error(`Two domains have rules for "${name}".`);
        entries.set(name, { handler: handler as Handler, open: isOpen });
      }
    }
  }
  return entries;
}

/** What `result` holds when a change was refused though the schema wants something there. */
function emptyResult(payload: GraphQLObjectType): unknown {
  // Null is used wherever the schema permits it. Otherwise a list gives [], `Boolean!` gives
  // false, `Int!` gives 0, and a type that isn't in the table, such as `String!`, gives ''.
  const type = payload.getFields().result?.type;
  if (!isNonNullType(type)) return null;
  if (isListType(type.ofType)) return [];
  const empty: Record<string, unknown> = { Boolean: false, Int: 0, Float: 0, Minute: 0 };
  return empty[String(type.ofType)] ?? '';
}

/** Gives the schema its behaviour. */
export function createSchema(company: Company, rules: Rules[]): GraphQLSchema {
  const schema = readSchema();
  const queries = gather(rules, 'queries', 'openQueries');
  const mutations = gather(rules, 'mutations', 'openMutations');

  /** The fault asked for an operation, looked up once for all its fields: they share their variables. */
  const faults = new WeakMap<object, Fault | null>();
  function begin({ operation, variableValues, fieldName }: GraphQLResolveInfo): Fault | null {
    let fault = faults.get(variableValues);
    // Undefined means not looked up yet, null means looked up without finding a fault. Without the
    // stored null, an operation with three fields could use up three faults and would call
    // `keepUp` three times.
    if (fault === undefined) {
      company.keepUp();
      // The other kinds are the line's own.
      const kinds = ['delay', 'error', 'refuse'] as const;
      // An operation without a name goes by its first field. Faults of other kinds stay in the
      // waiting list, since `take` passes over them.
      fault = company.faults.take(operation.name?.value ?? fieldName, kinds) ?? null;
      faults.set(variableValues, fault);
    }
    return fault;
  }
  // Without a fault the answer is given synchronously. With a delay of 2000, nothing is decided
  // until two seconds have passed; then "delay" answers as usual, while "refuse" and "error" end
  // the call without running the rule, so nothing is changed.
  const afterFault = (
    fault: Fault | null,
    answer: () => unknown,
    refused: (error: RefusalError) => unknown,
  ) => {
    if (!fault) return answer();
    const result = () => {
      if (fault.kind === 'delay') return answer();
      if (fault.kind === 'refuse') {
        return refused({ type: fault.type ?? 'invalid_action', fullMessage: fault.message });
      }
      throw new GraphQLError(fault.message ?? 'Something is wrong with the server.');
    };
    return fault.delay ? wait(fault.delay).then(result) : result();
  };

  // Both are needed: somebody known who has no workspace yet can use only the open rules.
  const signedIn = (context: OpenContext) => Boolean(context.me && context.workspace);

  const made = answeredChanges(company.store);

  for (const field of Object.values(schema.getQueryType()?.getFields() ?? {})) {
    const entry = queries.get(field.name);
    field.resolve = (_, args, context: Context, info) => {
      const refused = (error: RefusalError) => {
        throw new GraphQLError(error.fullMessage ?? error.type, { extensions: { code: error.type } });
      };
      return afterFault(
        begin(info),
        () => {
          // A field without a rule fails when it is asked for, not at the start, so the schema may
          // be ahead of the rules.
          if (!entry) throw new GraphQLError(`The server has no rules for "${field.name}" yet.`);
          if (!entry.open && !signedIn(context)) return refused({ type: 'unauthorized' });
          try {
            return entry.handler(readInput(field.args, args), context);
          } catch (error) {
            // A query has no payload to carry a list, so only the first error is told, with its
            // type as the `code`. Other errors pass through unchanged.
            if (error instanceof Refusal) return refused(error.errors[0] ?? { type: 'invalid_action' });
            throw error;
          }
        },
        refused,
      );
    };
  }

  for (const field of Object.values(schema.getMutationType()?.getFields() ?? {})) {
    const entry = mutations.get(field.name);
    const payload = getNullableType(field.type) as GraphQLObjectType;
    // Undefined for a mutation without an `input` argument; its arguments are then read directly.
    const inputType = getNullableType(field.args.find((arg) => arg.name === 'input')?.type);
    field.resolve = (_, args, context: Context, info) => {
      const refused = (...errors: RefusalError[]) => ({ result: emptyResult(payload), errors });
      return afterFault(
        begin(info),
        () => {
          if (!entry) throw new GraphQLError(`The server has no rules for "${field.name}" yet.`);
          try {
            // Thrown inside the `try`, so that it reaches the client as a payload error like any
            // other refusal.
            if (!entry.open && !signedIn(context)) throw refuse('unauthorized');
            // The input is read before the ids are checked and the rule runs, so both work with
            // cleaned values: a reference sent as "NULL" is already null. The type of `result`
            // tells `readInput` which fields can't be empty.
            const input = isInputObjectType(inputType)
              ? readInput(
                  Object.values(inputType.getFields()),
                  args.input ?? {},
                  payload.getFields().result?.type,
                )
              : readInput(field.args, args);
            if (!entry.open) refuseForeignIds(input, context);
            const { clientMutationId } = input as { clientMutationId?: string };
            const make = () => company.store.allOrNothing(() => entry.handler(input, context));
            // The key joins the field's name and the client's id, so the same id sent with two
            // different mutations doesn't mix up their answers. People who aren't signed in have
            // no id to file an answer under, so their change is simply made.
            const result = signedIn(context)
              ? made.once(context.me.id, clientMutationId && `${field.name} ${clientMutationId}`, make)
              : make();
            return { result: result ?? emptyResult(payload), errors: [] };
          } catch (error) {
            if (error instanceof Refusal) return refused(...error.errors);
            throw error;
          }
        },
        refused,
      );
    };
  }

  for (const type of Object.values(schema.getTypeMap())) {
    if (type.name.startsWith('__')) continue;
    if (isScalarType(type)) describeScalar(type);
    if (isUnionType(type)) {
      type.resolveType = (value) => value.__typename ?? company.store.find(value.id)?.type;
    }
    // The root types are left out, as this loop would otherwise replace the resolvers set above.
    const root = [schema.getQueryType(), schema.getMutationType(), schema.getSubscriptionType()];
    if (isObjectType(type) && !root.includes(type)) {
      for (const field of Object.values(type.getFields())) {
        field.resolve = (record, args, context: Context) =>
          company.fieldOf(type.name, record, field.name, context, args);
      }
    }
  }
  return schema;
}

function describeScalar(type: GraphQLScalarType): void {
  if (type.name === 'ISO8601DateTime') {
    type.serialize = (value) => isoTime(value as string);
    type.parseValue = (value) => {
      // What isn't a string becomes NaN, which fails `isTime` like an unreadable date. A time with
      // an offset is stored in UTC: "2024-05-06T09:00:00+02:00" becomes
      // "2024-05-06T07:00:00.000Z", so that times compare as texts.
      const time = typeof value === 'string' ? Date.parse(value) : Number.NaN;
      if (!isTime(time)) throw new GraphQLError('This is not a time of the years 1000 to 9999.');
      return isoTime(time);
    };
    // Values written into the query text take the same path as variables, so neither way escapes
    // the check.
    type.parseLiteral = (node, variables) => type.parseValue(valueFromASTUntyped(node, variables));
  }
  if (type.name === 'Minute') {
    // Fractions are cut toward zero: 7.9 gives 7. The permitted range is checked later, in
    // `readInput`.
    type.serialize = (value) => Math.trunc(value as number);
    type.parseValue = (value) => {
      if (typeof value !== 'number') throw new GraphQLError(`"${value}" is not a number of minutes.`);
      return Math.trunc(value);
    };
    type.parseLiteral = (node, variables) => type.parseValue(valueFromASTUntyped(node, variables));
  }
}
