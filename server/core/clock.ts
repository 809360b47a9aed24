/** The server's time. Rules ask it, so that tests and the test panel can choose the day. */
export class Clock {
  private offset = 0;
  private stoppedAt: number | undefined;

  constructor(start?: Date | string) {
    if (start !== undefined) this.set(start);
  }

  now(): Date {
    return new Date(this.stoppedAt ?? Date.now() + this.offset);
  }

  /** Goes on from `time`, or stands still there. */
  set(time: Date | string, { still = false } = {}): void {
    const moment = new Date(time).getTime();
    if (Number.isNaN(moment)) throw new Error(`"${time}" is not a time.`);
    this.offset = moment - Date.now();
    this.stoppedAt = still ? moment : undefined;
  }

  advance(minutes: number): void {
    if (this.stoppedAt !== undefined) this.stoppedAt += minutes * 60_000;
    this.offset += minutes * 60_000;
  }

  /** Back to the machine's own time. */
  reset(): void {
    this.offset = 0;
    this.stoppedAt = undefined;
  }
}
