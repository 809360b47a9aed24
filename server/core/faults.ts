export const faultKinds = ['delay', 'drop', 'cut', 'http500', 'error', 'refuse'] as const;

/** What goes wrong: nothing but a delay, no connection, half an answer, or one of three kinds of error. */
type FaultKind = (typeof faultKinds)[number];

export interface Fault {
  /** The operation's name in the application, "SyncTimeCardPunchesMutation"; "*" is any. */
  operation: string;
  kind: FaultKind;
  /** For how many calls; 1 unless given. */
  times?: number;
  /** Milliseconds before anything else happens. */
  delay?: number;
  /** The payload error's `type` and `fullMessage`. */
  type?: string;
  message?: string;
}

/** Faults that tests and the test panel ask for. */
export class Faults {
  private waiting: (Fault & { times: number })[] = [];

  add(fault: Fault): void {
    this.waiting.push({ ...fault, times: fault.times ?? 1 });
  }

  clear(): void {
    this.waiting = [];
  }

  list(): readonly Fault[] {
    return this.waiting;
  }

  take(operation: string, kinds: readonly FaultKind[] = faultKinds): Fault | undefined {
    const fault = this.waiting.find(
      (entry) => (entry.operation === operation || entry.operation === '*') && kinds.includes(entry.kind),
    );
    if (fault && --fault.times <= 0) this.waiting = this.waiting.filter((entry) => entry !== fault);
    return fault;
  }
}

export const wait = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));
