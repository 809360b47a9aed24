import type { Shift, TimeCardPunch, WorkspaceSetting } from '#server/records';
import { addPunches } from '#server/rules/addPunches';
import { newTimeCard } from '#server/rules/newTimeCard';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

type Options = {
  /** Clock-ins and clock-outs in turn, each so many seconds ago or at an ISO 8601 time. */
  punches?: (number | string)[];
  shift?: Partial<Shift>;
  settings?: Partial<WorkspaceSetting>;
  unscheduled?: boolean;
};

/** A company in which the employee has a shift with a break of 30 minutes, which ends in two hours, and its time card. */
export function clockedShift({ punches = [], shift: fields, settings, unscheduled }: Options = {}) {
  const company = createServer();
  const workspace = sampleWorkspace(company.db, 'restaurants');
  company.db.Workspace.update(workspace, { settings: { ...workspace.settings, ...settings } });
  const context = company.in(workspace.id);
  const { db } = context;
  const now = Date.now();
  const ago = (seconds: number) => new Date(now - seconds * 1000).toISOString();
  const creatorId = person(db, 'employee').id;
  const { id: _, ...model } = db.Shift.find({ assigneeId: creatorId, state: 'READY' })!;
  const shift = db.Shift.add({ ...model, startTime: ago(0), endTime: ago(-7200), ...fields });
  const { timezone, groupId, scheduleId } = shift;
  const card = newTimeCard(db, {
    shiftId: unscheduled ? null : shift.id,
    creatorId,
    timezone,
    groupId,
    scheduleId,
  });
  const made = punches.map((time, index) => ({
    timeCardId: card.id,
    atTime: typeof time === 'string' ? time : ago(time),
    punchType: (index % 2 === 0 ? 'CLOCK_IN' : 'CLOCK_OUT') as TimeCardPunch['punchType'],
    note: null,
  }));
  if (made.length > 0) addPunches(context, card, made);
  return { company, db, shift, card };
}
