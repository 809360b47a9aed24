import type { BaseContext } from './context';

/** What one domain adds to the sample company. `company.in(workspace.id)` gives the context of a workspace. */
export interface Sample {
  /** Called once for a fresh company, domain after domain in the order of `sample/index.ts`. */
  create(context: BaseContext): void;
  /** Called at a later start, or when the page opens hours later: adds what happened since the last time, up to now. */
  catchUp?(context: BaseContext, since: string): void;
}

export const defineSample = (sample: Sample): Sample => sample;
