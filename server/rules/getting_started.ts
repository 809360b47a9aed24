/*
 * Lists the first steps of the workspace and of the person who asks, and marks single steps as
 * finished. Workspace steps need a manager's right, while personal ones need to belong to the
 * asker.
 */
import { defineRules, refuse } from '#server/core';
import { employeeStepsOf, workspaceStepsOf } from './steps';

export const gettingStartedRules = defineRules({
  queries: {
    workspaceGetStartedSteps: (_, { db }) => workspaceStepsOf(db),
    employeeGetStartedSteps: (_, { db, me }) => employeeStepsOf(db, me),
  },
  mutations: {
    finishWorkspaceGetStartedStep({ getStartedStepId }, { db, may }) {
      const step = db.WorkspaceGetStartedStep.get(getStartedStepId);
      // Checked before the rights, because those depend on the step's name.
      if (!step) throw refuse('record_not_found');
      // Every manager's home offers the guide.
      const allowed =
        may.general('Company_Manage') ||
        (step.name === 'VIEW_PRODUCT_GUIDE' && may.general('Timesheet_Oversee'));
      if (!allowed) throw refuse('not_authorized');
      return db.WorkspaceGetStartedStep.update(step, { state: 'FINISHED' });
    },
    finishEmployeeGetStartedStep({ getStartedStepId }, { db, me }) {
      const step = db.EmployeeGetStartedStep.get(getStartedStepId);
      // A missing step gives undefined here, which differs from the asker's id too, so both cases
      // get the same refusal.
      if (step?.userId !== me.id) throw refuse('record_not_found');
      return db.EmployeeGetStartedStep.update(step, { state: 'FINISHED' });
    },
  },
});
