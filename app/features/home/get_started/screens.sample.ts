/*
 * Builds three sample home screens for a contractor whose first zero, one or three getting-started
 * steps are already finished in the sample database.
 */
import { employeeStepsOf } from '#server/rules/steps';
import type { SampleScreen } from '#server/sample/screens';

const newcomer = (state: string, finished: number): SampleScreen => ({
  route: 'HOME_SCREEN',
  as: 'contractor',
  state,
  prepare({ db, me }) {
    for (const step of employeeStepsOf(db, me).slice(0, finished))
      db.EmployeeGetStartedStep.update(step, { state: 'FINISHED' });
  },
});

export const screens = [newcomer('first step', 0), newcomer('second step', 1), newcomer('product guide', 3)];
