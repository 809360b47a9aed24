/*
 * Gives the restaurants workspace its task lists for the current day. Each list becomes a
 * checklist, its tasks with optional parts, and an assignment dated today. The same function
 * serves create and catchUp, so a sample used again on a later day gets a new set of lists for
 * that day.
 */
import { type BaseContext, dayStart, defineSample } from '#server/core';
import type { ChecklistAssignment } from '#server/rules/checklists';
import { person } from './people';
import { sampleSchedule, sampleWorkspace } from './workspaces';

type Item =
  string | { name: string; description?: string; done?: boolean; parts?: [done: boolean, name: string][] };

/** Today's task lists: of a schedule, a position, a job site and, once there are shifts, of one shift. */
function addLists({ db: all, company, now }: BaseContext): void {
  const { db, workspace } = company.in(sampleWorkspace(all, 'restaurants').id);
  const by = person(all, 'manager').id;
  // Keeps three fields in step: a finished task has a time and one log entry by the manager, an
  // open one has null and an empty log.
  const log = (done: boolean) => ({
    state: done ? ('DONE' as const) : ('NOT_STARTED' as const),
    lastCompletedAt: done ? now() : null,
    completedLog: done ? [{ at: now(), byId: by, type: 'FINISH' as const }] : [],
  });
  // Leaves before adding anything if the target was not found, so no checklist is stored without
  // an assignment. A plain string is short for an item with just a name.
  const assign = (
    name: string,
    assignableId: string | undefined,
    collaborationMode: ChecklistAssignment['collaborationMode'],
    items: Item[],
  ) => {
    if (!assignableId) return;
    const { id: checklistId } = db.Checklist.add({ name });
    for (const item of items) {
      const {
        name: task,
        description = '',
        done = false,
        parts = [],
      } = typeof item === 'string' ? { name: item } : item;
      const { id: parentId } = db.Task.add({
        checklistId,
        parentId: null,
        name: task,
        description,
        dueDate: null,
        ...log(done),
      });
      // Parts are tasks as well, tied to the task above by parentId. Their state is their own:
      // 'Set the tables' stays open although 'Dining room' is done.
      for (const [partDone, part] of parts) {
        db.Task.add({
          checklistId,
          parentId,
          name: part,
          description: '',
          dueDate: null,
          ...log(partDone),
        });
      }
    }
    const today = dayStart(now(), workspace.timezone);
    db.ChecklistAssignment.add({ checklistId, assignableId, collaborationMode, date: today });
  };
  const schedule = sampleSchedule(db, 'Harbour Street');
  assign('Opening', schedule?.id, 'COLLABORATIVE', [
    { name: 'Switch on the lights and the music', done: true },
    {
      name: 'Set the tables',
      description: 'White cloths inside, paper ones on the terrace.',
      parts: [
        [true, 'Dining room'],
        [false, 'Terrace'],
        [false, 'Bar'],
      ],
    },
    'Write today’s specials on the board',
    'Count the float of both tills',
  ]);
  assign('Bar', db.Group.find({ name: 'Bartender' })?.id, 'INDIVIDUAL', [
    { name: 'Cut lemons, limes and oranges', done: true },
    { name: 'Refill the ice', done: true },
  ]);
  assign('Fire safety', db.JobSite.find({ name: 'Central Kitchen' })?.id, null, [
    { name: 'Check the extinguishers', description: 'The needle has to stand in the green part.' },
    'Clear the emergency exits',
  ]);
  const employee = person(all, 'employee').id;
  const start = dayStart(now(), workspace.timezone);
  const end = dayStart(now(), workspace.timezone, 1);
  // Today runs from midnight up to, but not including, the next one in the workspace's timezone.
  // Without such a shift, the id is undefined and assign skips the list.
  const shift = db.Shift.find(
    ({ assigneeId, startTime }) => assigneeId === employee && startTime >= start && startTime < end,
  );
  assign('Closing your section', shift?.id, 'INDIVIDUAL', [
    'Wipe down tables and chairs',
    { name: 'Roll cutlery for tomorrow', description: 'Sixty sets are enough on weekdays.' },
    'Hand over to your shift lead',
  ]);
}

export const checklistSample = defineSample({
  create: addLists,
  catchUp(context, since) {
    const { timezone } = sampleWorkspace(context.db, 'restaurants');
    // Compares calendar days, not elapsed time: 23:50 to 00:10 brings new lists, while a second
    // call on the same day adds no duplicates.
    if (dayStart(since, timezone) < dayStart(context.now(), timezone)) addLists(context);
  },
});
