import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Company } from './core/company';
import type { Row } from './records';

/** Raise it when records change so that older ones can't be used any more. */
const version = 2;
const saveAfter = 200;

interface Saved {
  version: number;
  /** Until when the company has gone on, whenever it was saved. */
  savedAt: string;
  records: Record<string, Row[]>;
}

/** Keeps the records of a company in a file, so that what people did survives a restart. */
export class SavedData {
  private readonly file: string;
  private timer: NodeJS.Timeout | undefined;

  constructor(
    private readonly company: Company,
    private readonly folder: string,
  ) {
    this.file = join(folder, 'company.json');
  }

  /** Gives the time until which the company has gone on, or nothing when there is nothing to go on with. */
  load(): string | undefined {
    let text: string;
    try {
      text = readFileSync(this.file, 'utf8');
    } catch {
      return undefined;
    }
    try {
      const saved: Saved = JSON.parse(text);
      if (saved.version !== version) throw new Error('It is of an older version.');
      this.company.store.load(saved.records);
      return saved.savedAt;
    } catch (error) {
      renameSync(this.file, `${this.file}.old`);
      console.warn(
        `The saved company can't be used (${error}). It is now ${this.file}.old, and a fresh one begins.`,
      );
      return undefined;
    }
  }

  /** From now on every change is saved, a moment later. */
  follow(): void {
    this.company.store.onChange = () => {
      this.timer ??= setTimeout(() => this.save(), saveAfter);
    };
  }

  save(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
    const { store, caughtUpAt } = this.company;
    const saved: Saved = { version, savedAt: caughtUpAt, records: store.save() };
    mkdirSync(this.folder, { recursive: true });
    // First beside it, so that a crash never leaves half a file.
    writeFileSync(`${this.file}.new`, JSON.stringify(saved));
    renameSync(`${this.file}.new`, this.file);
  }
}
