import { defineSample } from '#server/core';
import { addWorkspaceSteps } from '#server/rules/steps';
import { sampleWorkspace } from './workspaces';

/** The restaurants are set up, the bakery lacks its first schedule, the caterer has just begun. */
export const stepSample = defineSample({
  create({ db, company }) {
    addWorkspaceSteps(company.in(sampleWorkspace(db, 'restaurants').id).db, 4);
    addWorkspaceSteps(company.in(sampleWorkspace(db, 'bakery').id).db, 2);
    addWorkspaceSteps(company.in(sampleWorkspace(db, 'catering').id).db, 0);
  },
});
