import type { User, Workspace } from '#server/records';
import type { Rights } from '#server/rights';
import type { Company } from './company';
import type { Database } from './database';
import type { Send } from './outbox';

/** What every rule is given. */
export interface BaseContext {
  /** Only what the workspace sees; for a request without one, only what belongs to none. */
  db: Database;
  /** The server's time, as records hold it. */
  now(): string;
  /** Sends the event `name` of the schema's Subscription type to those who listen. */
  publish(name: string, record: object): void;
  /** E-mails, push messages, exports: they end in the outbox. */
  send: Send;
  /** The whole server: other workspaces, files, the clock. */
  company: Company;
}

/** Time-driven rules and the sample company work for a workspace without a person. */
export interface WorkspaceContext extends BaseContext {
  workspace: Workspace;
}

/** A signed-in member of a workspace. */
export interface Context extends WorkspaceContext {
  me: User;
  /** From here on the answer is drawn up for this person. */
  signIn(user: User, workspace: Workspace | undefined): void;
  /** `may.shift(shift, 'update')`: whether I may. */
  may: Rights;
  /** The same questions; a no refuses the change. */
  must: Rights<void>;
}

/** Somebody who may not be signed in. */
export interface OpenContext extends BaseContext {
  me: User | undefined;
  workspace: Workspace | undefined;
  /** From here on the answer is drawn up for this person. */
  signIn(user: User, workspace: Workspace | undefined): void;
}
