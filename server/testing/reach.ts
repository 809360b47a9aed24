import { type GraphQLOutputType, getNamedType, isNonNullType, isObjectType, isUnionType } from 'graphql';
import type { Context, OpenContext } from '#server/core';
import { Refusal } from '#server/core/refusal';
import { allRules } from '#server/rules';

// biome-ignore lint/suspicious/noExplicitAny: records and answers have the shapes of the schema
type Any = any;

export interface Reached {
  /** The records of a type of the schema, each with the values that its fields gave. */
  of(type: string): { record: Any; shown: Any }[];
  /** The ids of everything reached. */
  ids: Set<string>;
  /** Required fields without a value: they would spoil every query that selects them. */
  missing: Set<string>;
}

/** Everything that some query could reach from these answers, however deeply it is nested. */
export function reachFrom(caller: OpenContext, answers: [type: GraphQLOutputType, value: Any][]): Reached {
  const { company } = caller;
  const found = new Map<string, Map<unknown, { record: Any; shown: Any }>>();
  const [ids, missing] = [new Set<string>(), new Set<string>()];
  const waiting = [...answers];
  for (const [wrapped, value] of waiting) {
    for (const record of [value ?? []].flat()) {
      const named = getNamedType(wrapped);
      const type = isUnionType(named)
        ? company.schema.getType(record.__typename ?? company.store.find(record.id)?.type)
        : named;
      if (!isObjectType(type)) continue;
      const known = found.get(type.name) ?? new Map();
      found.set(type.name, known);
      if (known.has(record.id ?? record)) continue;
      const shown: Any = {};
      known.set(record.id ?? record, { record, shown });
      if (record.id) ids.add(record.id);
      for (const { name, type: inner } of Object.values(type.getFields())) {
        shown[name] = company.fieldOf(type.name, record, name, caller as Context) ?? null;
        if (shown[name] === null && isNonNullType(inner)) missing.add(`${type.name}.${name}`);
        waiting.push([inner, shown[name]]);
      }
    }
  }
  return { of: (type) => [...(found.get(type)?.values() ?? [])], ids, missing };
}

/** The same from all queries: whole lists, and each single record of all workspaces by its id. */
export function reach(caller: OpenContext): Reached {
  const { schema, store } = caller.company;
  const rules = Object.assign(
    {},
    ...allRules.flatMap(({ queries, openQueries }) => [caller.workspace && queries, openQueries]),
  );
  const idsOf = (...types: string[]) => types.flatMap((type) => [...store.table(type).keys()]);
  const each = (name: string, ...types: string[]) => idsOf(...types).map((id) => ({ [name]: id }));
  const commentables = { LeaveRequest: 'LEAVE_REQUEST', Timesheet: 'TIMESHEET', Document: 'DOCUMENT' };
  const questions: Record<string, object[]> = {
    calendarEvents: [{ filter: { states: ['ACTIVE', 'DRAFT'] } }],
    channel: each('id', 'ChatChannel'),
    channelsInvitableUsers: each('channelId', 'ChatChannel'),
    comments: Object.entries(commentables).flatMap(([type, commentableType]) =>
      idsOf(type).map((commentableId) => ({ commentableType, commentableId })),
    ),
    directChannel: each('recipientId', 'User'),
    messageBoardPosts: [{ filter: { postStates: ['PUBLISHED', 'DRAFT', 'ARCHIVED'] } }],
    messageReadReceipts: each('id', 'ChatMessage'),
    messages: each('channelId', 'ChatChannel'),
    timesheetByReferenceObject: each('referenceObjectId', 'TimeCard', 'LeaveRequest'),
  };
  const answers: [GraphQLOutputType, Any][] = [];
  for (const { name, type, args } of Object.values(schema.getQueryType()?.getFields() ?? {})) {
    const byId = args.some((arg) => arg.name === 'id');
    for (const asked of questions[name] ?? (byId ? each('id', getNamedType(type).name) : [{}])) {
      try {
        answers.push([type, rules[name]?.({ first: 10_000, ...asked }, caller)]);
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
      }
    }
  }
  return reachFrom(caller, answers);
}
