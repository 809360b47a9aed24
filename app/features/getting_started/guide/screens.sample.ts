/*
 * Sets up home screen samples for a new owner, with the get-started steps up to order 3 or 4
 * finished.
 */
import type { SampleScreen } from '#server/sample/screens';

const newOwner = (state: string, finished: number): SampleScreen => ({
  route: 'HOME_SCREEN',
  as: 'newOwner',
  state,
  prepare({ db }) {
    for (const step of db.WorkspaceGetStartedStep.list())
      if (step.order <= finished) db.WorkspaceGetStartedStep.update(step, { state: 'FINISHED' });
  },
});

export const screens = [newOwner('product guide', 3), newOwner('banners', 4)];
