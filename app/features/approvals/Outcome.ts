/** The callbacks that the screens give a mutation. */
export type Outcome = { onCompleted: (saved: { id: string } | undefined) => void; onError?: () => void };
