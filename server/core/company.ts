import { type ExecutionResult, execute, type GraphQLSchema } from 'graphql';
import type { Row, TimeCard, User, Workspace } from '#server/records';
import { demandsOf, rightsOf } from '#server/rights';
import { Clock } from './clock';
import type { BaseContext, Context, OpenContext, WorkspaceContext } from './context';
import { type Database, openDatabase, Store } from './database';
import { readDocument } from './documents';
import { Events } from './events';
import { Faults } from './faults';
import { Files } from './files';
import { openOutbox, type Send } from './outbox';
import type { MadeFile, Rules } from './rules';
import type { Sample } from './sample';
import { createSchema } from './schema';
import { addMinutes } from './times';

export interface Request {
  query: string;
  variables?: Record<string, unknown> | null;
  operationName?: string | null;
}

// biome-ignore lint/suspicious/noExplicitAny: the fields of a schema's type, whatever its record
type FieldRule = (record: any, context: Context, args: unknown) => unknown;

/** The whole server but for its doors: data, rules, events, files. */
export class Company {
  readonly store: Store;
  /** All workspaces. */
  readonly db: Database;
  readonly files: Files;
  readonly send: Send;
  readonly faults = new Faults();
  readonly events: Events;
  readonly schema: GraphQLSchema;
  private readonly fieldRules = new Map<string, FieldRule>();
  private keptUpAt = 0;
  /** Until when the sample company has gone on. */
  caughtUpAt: string;

  constructor(
    private readonly rules: Rules[],
    private readonly samples: Sample[],
    readonly clock = new Clock(),
    filesFolder?: string,
  ) {
    this.store = new Store(clock);
    this.caughtUpAt = this.store.now();
    this.db = openDatabase(this.store);
    this.files = new Files(this.db, this.store, filesFolder);
    this.send = openOutbox(this.db, this.files);
    for (const { types } of rules) {
      for (const [type, fields] of Object.entries(types ?? {})) {
        for (const [field, rule] of Object.entries(fields)) {
          const name = `${type}.${field}`;
          if (this.fieldRules.has(name)) throw new Error(`Two domains have rules for "${name}".`);
          this.fieldRules.set(name, rule as FieldRule);
        }
      }
    }
    this.schema = createSchema(this, rules);
    this.events = new Events(this.schema, Object.assign({}, ...rules.map((domain) => domain.subscriptions)));
  }

  /** Everything that a context has without a person. */
  private base(workspaceId?: string): BaseContext {
    return {
      db: workspaceId ? openDatabase(this.store, workspaceId) : this.db,
      now: () => this.store.now(),
      publish: (name, record) => this.store.whenDone(() => this.events.publish(name, record)),
      send: this.send,
      company: this,
    };
  }

  /** A workspace, without a person. */
  in(workspaceId: string): WorkspaceContext {
    const workspace = this.db.Workspace.get(workspaceId);
    if (!workspace) throw new Error(`There is no workspace ${workspaceId}.`);
    return { ...this.base(workspaceId), workspace };
  }

  /** A request of a person in a workspace: without ids, of somebody who isn't signed in. */
  contextFor(userId?: string, workspaceId?: string): OpenContext {
    // Outside a workspace one sees what belongs to none, also through the fields of an answer.
    const outside = 'no workspace';
    const context = { ...this.base(outside), me: undefined, workspace: undefined } as OpenContext &
      Partial<Context>;
    context.signIn = (user: User, workspace: Workspace | undefined) => {
      Object.assign(context, this.base(workspace?.id ?? outside), { me: user, workspace });
      if (workspace) {
        const may = rightsOf(context as Context);
        Object.assign(context, { may, must: demandsOf(may) });
      }
    };
    const me = this.db.User.get(userId);
    if (me)
      context.signIn(
        me,
        this.workspacesOf(me).find((workspace) => workspace.id === workspaceId),
      );
    return context;
  }

  /** The workspaces that a person may enter, in the order in which they joined. */
  workspacesOf(user: User): Workspace[] {
    return this.db.Membership.list({ userId: user.id, state: 'ACTIVE' }).flatMap(
      (membership) => this.db.Workspace.get(membership.workspaceId) ?? [],
    );
  }

  /** A field as the schema shows it: a domain's own rule, else the record's value, else the record it names. */
  fieldOf(type: string, record: object, field: string, context: Context, args: unknown = {}): unknown {
    const rule = this.fieldRules.get(`${type}.${field}`);
    if (rule) return rule(record, context, args);
    const values = record as Record<string, unknown>;
    if (field in values) return values[field];
    const id = values[`${field}Id`];
    if (id !== undefined) return this.store.find(id as string | null)?.record ?? null;
    const ids = values[`${field.replace(/ies$/, 'y').replace(/s$/, '')}Ids`];
    if (Array.isArray(ids)) return ids.flatMap((each) => this.store.find(each)?.record ?? []);
    return undefined;
  }

  /** A record with all its fields as the schema shows them to this person. */
  seenBy(context: Context, record: Row): Record<string, unknown> {
    const type = this.store.find(record.id)?.type ?? '';
    const show = (value: unknown): unknown => {
      if (Array.isArray(value)) return value.map(show);
      return value && typeof value === 'object' && 'id' in value ? this.seenBy(context, value as Row) : value;
    };
    return new Proxy(record as unknown as Record<string, unknown>, {
      get: (_, field) =>
        field === '__typename' ? type : show(this.fieldOf(type, record, String(field), context)),
    });
  }

  /** A file that isn't stored, but drawn up for whoever asks. */
  makeFile(key: string): MadeFile | undefined {
    for (const { file } of this.rules) {
      const made = file?.(key, this.base());
      if (made) return made;
    }
    return undefined;
  }

  timeCardFinished(timeCard: TimeCard, context: WorkspaceContext): void {
    for (const domain of this.rules) domain.timeCardFinished?.(timeCard, context);
  }

  /** What changes by itself with the clock. Cheap, so every operation may call it. */
  keepUp(): void {
    const now = +this.clock.now();
    if (Math.abs(now - this.keptUpAt) < 1000) return;
    this.keptUpAt = now;
    for (const workspace of this.db.Workspace.list()) {
      for (const { tick } of this.rules) if (tick) this.store.allOrNothing(() => tick(this.in(workspace.id)));
    }
  }

  /** Forgets everything and builds the sample company anew. */
  reset(): void {
    this.store.clear();
    this.files.clear();
    this.store.allOrNothing(() => {
      for (const sample of this.samples) sample.create(this.base());
    });
    this.keptUpAt = 0;
    this.caughtUpAt = this.store.now();
    this.store.onChange();
  }

  /** Adds what happened since the last run. */
  catchUp(since: string): void {
    for (const sample of this.samples) this.store.allOrNothing(() => sample.catchUp?.(this.base(), since));
    this.keptUpAt = 0;
    this.caughtUpAt = this.store.now();
  }

  /** The same for a server that runs on, once some hours have passed. */
  catchUpLater(): void {
    if (this.caughtUpAt < addMinutes(this.store.now(), -6 * 60)) this.catchUp(this.caughtUpAt);
  }

  /** Every query and mutation comes through here, whatever its way in. */
  async execute(
    { query, variables, operationName }: Request,
    contextValue: OpenContext,
  ): Promise<ExecutionResult> {
    const read = readDocument(this.schema, query);
    if (read.errors) return read;
    return execute({ ...read, schema: this.schema, variableValues: variables, operationName, contextValue });
  }
}
