/*
 * Decides who sees a checklist assignment and its tasks, and lets those people finish tasks or
 * undo that. An assignment holds just an id for its place, so who has to do it is found by looking
 * that id up in one table after another. Queries narrow the assignments by filter first and then
 * by concern. Mutations reach a task through the same concern check, change it and its parent, and
 * then touch the shifts of its checklist. Comments on tasks are opened to the same people when the
 * module loads.
 */
import type { CalendarDay } from '#/core/time/CalendarDay';
import { type Context, defineRules, isoTime, refuse, touches } from '#server/core';
import type { Row } from '#server/records';
import type { ChecklistAssignmentFilter } from '#server/schema.generated';
import { allowComments } from './comments';
import { alternatives } from './filters';

interface Checklist extends Row {
  name: string;
}

interface Task extends Row {
  checklistId: string;
  /** For a part of another task. */
  parentId: string | null;
  name: string;
  description: string;
  dueDate: string | null;
  state: 'DONE' | 'IN_PROGRESS' | 'NOT_STARTED';
  /**
   * Set by each finish and left in place by an undo, so a value here does not mean that the task
   * is done now.
   */
  lastCompletedAt: string | null;
  /**
   * Grows by one entry with each finish and undo; earlier entries are copied along, never
   * rewritten.
   */
  completedLog: { at: string; byId: string; type: 'FINISH' | 'UNDO_FINISH' }[];
}

export interface ChecklistAssignment extends Row {
  checklistId: string;
  collaborationMode: 'COLLABORATIVE' | 'INDIVIDUAL' | null;
  /** A shift, a schedule, a position or a job site. */
  assignableId: string;
  /**
   * Null sets no limit in time. For a shift the time filter ignores this and goes by the start of
   * the shift.
   */
  date: string | null;
}

declare module '#server/records' {
  interface Tables {
    Checklist: Checklist;
    Task: Task;
    ChecklistAssignment: ChecklistAssignment;
  }
}

/**
 * Serves twice: it translates the filter's type, and its values are the list of places that
 * hasPlace accepts. Assignments to a type that is absent here are visible to nobody.
 */
const kinds = { GROUP: 'Group', JOB_SITE: 'JobSite', SCHEDULE: 'Schedule', SHIFT: 'Shift' } as const;

const tasksOf = ({ db }: Pick<Context, 'db'>, checklistId: string): Task[] =>
  db.Task.list({ checklistId, parentId: null });

/**
 * Counts top-level tasks only: with 2 of 3 done it gives 67, and a finished part adds nothing
 * until its parent is done. An empty checklist is 100, which also avoids dividing zero by zero.
 */
export function completionOf(context: Pick<Context, 'db'>, { checklistId }: ChecklistAssignment): number {
  const tasks = tasksOf(context, checklistId);
  const done = tasks.filter(({ state }) => state === 'DONE').length;
  return tasks.length === 0 ? 100 : Math.round((done / tasks.length) * 100);
}

/** The people who are to do what is assigned. */
function assigneesOf({ db, workspace }: Context, { assignableId, date }: ChecklistAssignment): string[] {
  // The order matters, as the job site is what remains when no other table knows the id. A shift
  // without an assignee ends here with nobody rather than falling through.
  const shift = db.Shift.get(assignableId);
  if (shift) return shift.assigneeId ? [shift.assigneeId] : [];
  if (db.Schedule.get(assignableId)) {
    return db.ScheduleUser.list({ scheduleId: assignableId }).map(({ userId }) => userId);
  }
  const group = db.Group.get(assignableId);
  if (group) return group.userIds;
  // Whoever works at the job site on that day.
  return db.Shift.list(
    ({ jobSiteId, startTime, endTime }) =>
      jobSiteId === assignableId &&
      (!date ||
        touches({ start: startTime, end: endTime, timezone: workspace.timezone }, dayOf(date), dayOf(date))),
  ).flatMap(({ assigneeId }) => assigneeId ?? []);
}

/**
 * The first ten characters of an ISO time are its date, as in 2025-03-07T09:00:00.000Z, which
 * gives 2025-03-07.
 */
const dayOf = (date: string): CalendarDay => isoTime(date).slice(0, 10);

/**
 * Undefined for positions and job sites, which belong to no single schedule; the permission check
 * in isConcerned is then asked without one.
 */
function scheduleIdOf({ db }: Context, { assignableId }: ChecklistAssignment): string | undefined {
  return db.Shift.get(assignableId)?.scheduleId ?? db.Schedule.get(assignableId)?.id;
}

/** Whether the shift, schedule, position or job site is still there. */
const hasPlace = ({ company }: Context, { assignableId }: ChecklistAssignment): boolean =>
  Object.values<string | undefined>(kinds).includes(company.store.find(assignableId)?.type);

/**
 * Managers see the lists of their schedules; lists of positions and job sites concern every manager. Others see
 * what they are to do, once its shift is published.
 */
const isConcerned = (context: Context, assignment: ChecklistAssignment): boolean =>
  hasPlace(context, assignment) &&
  (context.may.general('Shift_Manage', scheduleIdOf(context, assignment)) ||
    (context.db.Shift.get(assignment.assignableId)?.state !== 'DRAFT' &&
      assigneesOf(context, assignment).includes(context.me.id)));

function fits(
  context: Context,
  filter: ChecklistAssignmentFilter,
): (assignment: ChecklistAssignment) => boolean {
  const { db, workspace, company } = context;
  const { assigneeIds, assignableType, assignableId, fromTime, toTime } = filter;
  return (assignment) => {
    const shift = db.Shift.get(assignment.assignableId);
    const { date } = assignment;
    // A shift counts by its start alone: one from 22:00 to 06:00 belongs to the evening, not to
    // the next morning. Without a shift or a date there is no period, and the time filter lets the
    // assignment pass.
    const period = shift
      ? { start: shift.startTime, end: shift.startTime, timezone: workspace.timezone }
      : date && { start: date, end: date, timezone: workspace.timezone };
    // A condition that is left out lets everything pass, but an empty assigneeIds list is a
    // condition and matches nobody.
    return (
      (!assigneeIds || assigneesOf(context, assignment).some((id) => assigneeIds.includes(id))) &&
      (!assignableType || company.store.find(assignment.assignableId)?.type === kinds[assignableType]) &&
      (!assignableId || assignment.assignableId === assignableId) &&
      (!period || touches(period, fromTime, toTime))
    );
  };
}

export const visibleAssignments = (
  context: Context,
  filter: ChecklistAssignmentFilter = {},
): ChecklistAssignment[] =>
  context.db.ChecklistAssignment.list(alternatives(filter, (each) => fits(context, each))).filter((each) =>
    isConcerned(context, each),
  );

function findTask(context: Context, id: string): Task {
  const task = context.db.Task.get(id);
  const assignments = task ? context.db.ChecklistAssignment.list({ checklistId: task.checklistId }) : [];
  // A task that does not exist and one that does not concern the caller get the same refusal, so
  // the answer does not reveal which it was. One concerning assignment of the checklist is enough.
  if (!task || !assignments.some((each) => isConcerned(context, each))) throw refuse('record_not_found');
  return task;
}

/** Shifts are drawn with the count of their tasks. */
function touchShifts({ db }: Context, checklistId: string): void {
  for (const { assignableId } of db.ChecklistAssignment.list({ checklistId })) {
    db.Shift.touch(db.Shift.get(assignableId));
  }
}

allowComments('TASK', (id, context) => {
  const checklistId = context.db.Task.get(id)?.checklistId;
  return (
    checklistId !== undefined &&
    context.db.ChecklistAssignment.list({ checklistId }).some((each) => isConcerned(context, each))
  );
});

export const checklistRules = defineRules({
  types: {
    Checklist: { tasks: (checklist, context) => tasksOf(context, checklist.id) },
    Task: { subTasks: (task, { db }) => db.Task.list({ parentId: task.id }) },
    ChecklistAssignment: {
      completionPercentage: (assignment, context) => completionOf(context, assignment),
      assignable: ({ assignableId }, { company }) => company.store.find(assignableId)?.record,
    },
    Shift: {
      checklistAssignments: (shift, { db }) => db.ChecklistAssignment.list({ assignableId: shift.id }),
    },
  },
  queries: {
    // The default of visibleAssignments replaces undefined only, so a null filter has to become an
    // empty one here.
    checklistAssignments: ({ filter }, context) => visibleAssignments(context, filter ?? {}),
  },
  mutations: {
    finishTask({ taskId }, context) {
      const { db, me, now } = context;
      const task = findTask(context, taskId);
      // Finishing twice adds no second entry to the log and keeps the first time.
      if (task.state === 'DONE') return task;
      const finish = (each: Task) =>
        db.Task.update(each, {
          state: 'DONE',
          lastCompletedAt: now(),
          completedLog: [...each.completedLog, { at: now(), byId: me.id, type: 'FINISH' }],
        });
      // Has to come before the look at the parent, which reads all parts again and must find this
      // one done.
      finish(task);
      const parent = db.Task.get(task.parentId);
      if (parent && db.Task.list({ parentId: parent.id }).every(({ state }) => state === 'DONE'))
        finish(parent);
      touchShifts(context, task.checklistId);
      return task;
    },
    undoFinishTask({ taskId }, context) {
      const { db, me, now } = context;
      const task = findTask(context, taskId);
      if (task.state !== 'DONE') return task;
      db.Task.update(task, {
        state: 'IN_PROGRESS',
        completedLog: [...task.completedLog, { at: now(), byId: me.id, type: 'UNDO_FINISH' }],
      });
      const parent = db.Task.get(task.parentId);
      // A parent cannot stay done while one of its parts is open, so it is reopened together with
      // the part.
      if (parent) db.Task.update(parent, { state: 'IN_PROGRESS' });
      touchShifts(context, task.checklistId);
      return task;
    },
  },
});
