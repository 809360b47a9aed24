import type { Message, User } from '#server/records';
import type { Database } from './database';
import type { Files } from './files';
import { refuse } from './refusal';

/** Everything that would leave the server ends in the table `Message`, which the test panel shows. */
export interface Send {
  /** A one-time code, to an address or a phone number. */
  code(user: User, to: string, code: string): void;
  /** Nothing happens for somebody without an address. */
  email(user: User, subject: string, text: string): void;
  /** `url` is a path inside the application: "norvik://shifts/…". */
  push(user: User, title: string, text: string, url?: string): void;
  /** A finished table, as spreadsheets open it. */
  export(user: User, name: string, content: string): void;
}

export function openOutbox(db: Database, files: Files): Send {
  const add = (kind: Message['kind'], user: User, to: string, subject: string, text: string, url?: string) =>
    db.Message.add({ kind, userId: user.id, to, subject, text, url: url ?? null });
  return {
    code(user, to, code) {
      add('code', user, to, 'Your sign-in code', code);
    },
    email(user, subject, text) {
      if (user.email) add('email', user, user.email, subject, text);
    },
    push(user, title, text, url) {
      add('push', user, user.name, title, text, url);
    },
    export(user, name, content) {
      if (!user.email)
        throw refuse('invalid', 'Add an e-mail address to your profile: the file is sent there');
      const { url } = files.save(`exports/${name}`, Buffer.from(content), 'text/csv');
      add('export', user, user.email, name, url, url);
    },
  };
}
