export interface RefusalError {
  type: string;
  fullMessage?: string;
  attribute?: string;
}

/** A change that the rules don't allow. It travels in the `errors` of the mutation's payload. */
export class Refusal extends Error {
  readonly errors: RefusalError[];

  constructor(errors: RefusalError[]) {
    super(errors.map((error) => error.fullMessage ?? error.type).join('; '));
    this.errors = errors;
  }
}

/** `throw refuse('record_not_found')`, `throw refuse('invalid', 'Name is missing', 'name')` */
export function refuse(type: string, fullMessage?: string, attribute?: string): Refusal {
  return new Refusal([{ type, fullMessage, attribute }]);
}
