/*
 * Keeps the get-started steps of a workspace and of its people as rows with an order and a state.
 * The workspace's rows are written up front and finished by name, while a person's rows are made
 * when they are first read. Reading a person's steps can therefore write to the database, both to
 * add a row and to finish one.
 */
import type { Database, WorkspaceContext } from '#server/core';
import type { Row, User, Workspace } from '#server/records';

type State = 'FINISHED' | 'PENDING';

interface WorkspaceGetStartedStep extends Row {
  name: (typeof workspaceSteps)[number];
  order: number;
  state: State;
}

interface EmployeeGetStartedStep extends Row {
  userId: string;
  name: (typeof employeeSteps)[number];
  order: number;
  state: State;
}

/**
 * Merges both row types into the shared `Tables`, which is what lets `db` offer them as typed
 * tables.
 */
declare module '#server/records' {
  interface Tables {
    WorkspaceGetStartedStep: WorkspaceGetStartedStep;
    EmployeeGetStartedStep: EmployeeGetStartedStep;
  }
}

/**
 * The position here gives `order`, counted from 1, and `as const` turns the entries into the type
 * of `name`.
 */
const workspaceSteps = [
  'WORKSPACE_DETAILS',
  'ADD_YOUR_TEAM',
  'BUILD_YOUR_FIRST_SCHEDULE',
  'VIEW_PRODUCT_GUIDE',
  'TRY_WEB_APP',
] as const;

const employeeSteps = [
  'UPDATE_PROFILE_PICTURE',
  'UPDATE_AVAILABILITY',
  'CLOCK_IN',
  'VIEW_PRODUCT_GUIDE',
  'TRY_WEB_APP',
] as const;

/** Made with the workspace; for the sample company some are finished already. */
export function addWorkspaceSteps(db: Database, finished = 0): void {
  // With `finished` at 2, the steps of order 1 and 2 start as finished and the other three as
  // pending.
  workspaceSteps.forEach((name, index) => {
    db.WorkspaceGetStartedStep.add({
      name,
      order: index + 1,
      state: index < finished ? 'FINISHED' : 'PENDING',
    });
  });
}

export const workspaceStepsOf = (db: Database): WorkspaceGetStartedStep[] =>
  db.WorkspaceGetStartedStep.list().sort((a, b) => a.order - b.order);

export function finishWorkspaceStep(db: Database, name: WorkspaceGetStartedStep['name']): void {
  // A step without a row is passed over silently.
  const step = db.WorkspaceGetStartedStep.find({ name });
  if (step) db.WorkspaceGetStartedStep.update(step, { state: 'FINISHED' });
}

/** The workspace's free data with the step its owner is on. Null until the first questions are answered. */
export function metadataOf({ db }: Pick<WorkspaceContext, 'db'>, workspace: Workspace): object | null {
  if (!workspace.metadata) return null;
  // What an application has sent back may name an earlier one.
  const { current_workspace_get_started_step: _, ...metadata } = workspace.metadata;
  const steps = db.WorkspaceGetStartedStep.list({ workspaceId: workspace.id });
  // The first pending step wins even if later ones are finished: with 1 and 3 done, it is 2. With
  // none pending, the key is left out altogether.
  const current = steps.sort((a, b) => a.order - b.order).find(({ state }) => state === 'PENDING');
  return { ...metadata, ...(current && { current_workspace_get_started_step: current.name }) };
}

/** A person's own steps. What they have done anywhere in the application counts. */
export function employeeStepsOf(db: Database, user: User): EmployeeGetStartedStep[] {
  // These are functions so that a check runs only while its step is pending. Steps without an
  // entry here stay as their row says.
  const done: Partial<Record<EmployeeGetStartedStep['name'], () => boolean>> = {
    UPDATE_PROFILE_PICTURE: () => Boolean(user.avatarUrl),
    // A card that was made but not yet clocked in to has no start time and doesn't count.
    CLOCK_IN: () => db.TimeCard.list({ creatorId: user.id }).some(({ startTime }) => startTime !== null),
  };
  return employeeSteps.map((name, index) => {
    const step =
      db.EmployeeGetStartedStep.find({ userId: user.id, name }) ??
      db.EmployeeGetStartedStep.add({ userId: user.id, name, order: index + 1, state: 'PENDING' });
    // A finished step isn't checked again, so it stays finished if the picture is removed later.
    return step.state === 'PENDING' && done[name]?.()
      ? db.EmployeeGetStartedStep.update(step, { state: 'FINISHED' })
      : step;
  });
}
