import { metresBetween } from '#/core/metresBetween';
import type { Context, WorkspaceContext } from '#server/core';
import { addMinutes, defineRules, minutesBetween, refuse } from '#server/core';
import type {
  JobSite,
  Shift,
  ShiftState,
  TimeCard,
  TimeCardPunch,
  TimeCardPunchAttachment,
  TimeCardPunchWarning,
} from '#server/records';
import { completionOf } from './checklists';

/** From how many minutes on coming or going at another time than planned is worth a warning. */
const tolerance = 5;
/** From how many minutes after the end of a shift on its assignee has forgotten to finish it, rather than stayed on. */
const longestOvertime = 6 * 60;
/** Unpaid breaks are only deducted from longer days. */
const longestWorkWithoutBreak = 4 * 60;

type Move = Pick<TimeCardPunch, 'atTime' | 'punchType'>;

const nextState: Record<TimeCard['state'], Partial<Record<TimeCardPunch['punchType'], TimeCard['state']>>> = {
  READY: { CLOCK_IN: 'CLOCKED_IN' },
  CLOCKED_IN: { CLOCK_OUT: 'CLOCKED_OUT' },
  CLOCKED_OUT: { CLOCK_IN: 'CLOCKED_IN', FINISH: 'FINISHED' },
  FINISHED: {},
};

const shiftStates: Partial<Record<TimeCard['state'], ShiftState>> = {
  CLOCKED_IN: 'ON_SHIFT',
  CLOCKED_OUT: 'ON_BREAK',
  FINISHED: 'FINISHED',
};

/** The state to which these punches lead, or none when they don't follow from each other. */
function stateAfter(punches: readonly Move[]): TimeCard['state'] | undefined {
  let state: TimeCard['state'] | undefined = 'READY';
  for (const { punchType } of punches) {
    state = nextState[state][punchType];
    if (!state) return undefined;
  }
  return state;
}

const byTime = (one: Move, other: Move) => Date.parse(one.atTime) - Date.parse(other.atTime);

/** Oldest first. */
export const punchesOf = ({ db }: WorkspaceContext, timeCardId: string): TimeCardPunch[] =>
  db.TimeCardPunch.list({ timeCardId }).sort(byTime);

const attachmentOf = (
  { db }: WorkspaceContext,
  { timeCardId, atTime }: Pick<TimeCardPunch, 'timeCardId' | 'atTime'>,
) => db.TimeCardPunchAttachment.find({ timeCardId, atTime });

function offsite(
  { workspace }: WorkspaceContext,
  site: JobSite | undefined,
  attachment: TimeCardPunchAttachment | undefined,
): TimeCardPunchWarning[] {
  const { locationClockIn, locationClockInRadius: radius } = workspace.settings;
  if (!site || !locationClockIn || radius <= 0 || attachment?.geoLat == null || attachment.geoLong == null)
    return [];
  const value = metresBetween(site, { geoLat: attachment.geoLat, geoLong: attachment.geoLong });
  return value > radius ? [{ type: 'OFFSITE', value }] : [];
}

/** Only planned work can be early, late or somewhere else. */
function warningsOf(
  context: WorkspaceContext,
  shift: Shift | undefined,
  punch: TimeCardPunch,
  before: readonly TimeCardPunch[],
): TimeCardPunchWarning[] {
  if (!shift || punch.automatic) return [];
  const site = context.db.JobSite.get(
    shift.jobSiteId ?? context.db.Schedule.get(shift.scheduleId)?.defaultJobSiteId,
  );
  const warnings = offsite(context, site, attachmentOf(context, punch));
  const late = minutesBetween(shift.startTime, punch.atTime);
  if (before.length === 0 && late >= tolerance) warnings.push({ type: 'LATE_CLOCKED_IN', value: late });
  if (before.length === 0 && -late >= tolerance) warnings.push({ type: 'EARLY_CLOCKED_IN', value: -late });
  const lastOut = before.at(-1);
  if (punch.punchType === 'FINISH' && !shift.endType && lastOut) {
    const early = minutesBetween(lastOut.atTime, shift.endTime);
    if (early >= tolerance) warnings.push({ type: 'EARLY_FINISHED', value: early });
  }
  return warnings;
}

/** Works out everything that follows from a card's punches: its state, times and warnings, and its shift. */
function recount(context: WorkspaceContext, timeCard: TimeCard): void {
  const { db, workspace, company } = context;
  const punches = punchesOf(context, timeCard.id);
  const shift = db.Shift.get(timeCard.shiftId);
  const state = stateAfter(punches) ?? timeCard.state;
  for (const [index, punch] of punches.entries()) {
    db.TimeCardPunch.update(punch, { warnings: warningsOf(context, shift, punch, punches.slice(0, index)) });
  }

  // An open card counts whole minutes of each stretch of work. At the finish their seconds are added up, too.
  let worked = 0;
  let seconds = 0;
  for (const [index, { atTime, punchType }] of punches.entries()) {
    const start = punches[index - 1];
    if (punchType !== 'CLOCK_OUT' || !start) continue;
    worked += minutesBetween(start.atTime, atTime);
    seconds += Math.trunc((Date.parse(atTime) - Date.parse(start.atTime)) / 1000);
  }
  const finished = state === 'FINISHED';
  if (finished) worked = Math.trunc(seconds / 60);
  const tookBreak = punches.filter(({ punchType }) => punchType === 'CLOCK_IN').length > 1;
  const deducts =
    finished &&
    workspace.settings.autoDeductUnpaidBreaks &&
    !tookBreak &&
    seconds > longestWorkWithoutBreak * 60;
  const deducted = deducts ? Math.min(shift?.breakDuration ?? 0, worked) : 0;

  const before = timeCard.updatedAt;
  db.TimeCard.update(timeCard, {
    state,
    startTime: punches[0]?.atTime ?? timeCard.startTime,
    // Work ends with the last clock-out, however long the person takes to finish.
    endTime: finished ? (punches.at(-2)?.atTime ?? null) : null,
    totalDuration: worked - deducted,
    autoDeductedUnpaidBreakDuration: deducted,
    hasWarning: punches.some(({ warnings }) => warnings.length > 0),
  });
  if (timeCard.updatedAt === before) return;

  if (shift) {
    const shiftState = shift.state === 'PROCESSED' ? undefined : shiftStates[state];
    if (shiftState && shiftState !== shift.state) db.Shift.update(shift, { state: shiftState });
    else db.Shift.touch(shift);
  }
  if (finished) company.timeCardFinished(timeCard, context);
}

function myTimeCard({ db, me }: Context, id: string): TimeCard {
  const timeCard = db.TimeCard.get(id);
  if (!timeCard) throw refuse('record_not_found');
  if (timeCard.creatorId !== me.id) throw refuse('not_authorized');
  return timeCard;
}

/** Some workspaces let nobody finish a shift before its tasks are done. */
function mustHaveDoneTasks(context: Context, { shiftId }: TimeCard): void {
  const { db, workspace } = context;
  if (!shiftId || !workspace.settings.preventFinishShiftsWhenHavingIncompleteTasks) return;
  const lists = db.ChecklistAssignment.list({ assignableId: shiftId });
  if (lists.some((list) => completionOf(context, list) < 100)) {
    throw refuse('invalid_action', 'Please complete all tasks of this shift before you finish it');
  }
}

type NewPunch = Omit<TimeCardPunch, 'warnings' | 'automatic' | keyof import('#server/records').Row>;

/**
 * Adds punches to a card, each at its place in time. They are judged together, since those made offline may come
 * late. What the server had added by itself is taken back when the person's own punches tell another story.
 */
export function addPunches(
  context: WorkspaceContext,
  timeCard: TimeCard,
  punches: readonly NewPunch[],
  { automatic = false } = {},
): void {
  const { db } = context;
  const stored = punchesOf(context, timeCard.id);
  const own = stored.filter((punch) => !punch.automatic);
  const fits = (kept: readonly Move[]) => stateAfter([...kept, ...punches].sort(byTime)) !== undefined;
  if (!fits(stored)) {
    if (own.length === stored.length || !fits(own)) throw refuse('invalid_transition');
    for (const punch of stored) if (punch.automatic) db.TimeCardPunch.remove(punch);
  }
  for (const punch of punches) db.TimeCardPunch.add({ ...punch, warnings: [], automatic });
  recount(context, timeCard);
}

/** Clocking in and out. The same punch may arrive many times, late, and after its photo. */
export const punchRules = defineRules({
  types: {
    TimeCardPunch: { attachment: (punch, context) => attachmentOf(context, punch) },
  },
  mutations: {
    syncTimeCardPunches({ punches }, context) {
      const { db } = context;
      const isStored = ({ timeCardId, atTime, punchType }: NewPunch) =>
        db.TimeCardPunch.find({ timeCardId, atTime, punchType });
      const added = new Map<TimeCard, NewPunch[]>();
      for (const { attachment, note, ...punch } of punches) {
        const timeCard = myTimeCard(context, punch.timeCardId);
        const waiting = added.get(timeCard) ?? [];
        const isDouble = waiting.some(
          (each) => each.atTime === punch.atTime && each.punchType === punch.punchType,
        );
        if (isDouble || isStored({ ...punch, note: null })) continue;
        added.set(timeCard, [...waiting, { ...punch, note: note || null }]);
        if (attachment) {
          const { geoLat, geoLong, wifiSsid, wifiBssid, photoToken } = attachment;
          saveAttachment(context, punch, { geoLat, geoLong, wifiSsid, wifiBssid, photoToken });
        }
      }
      for (const [timeCard, fresh] of added) {
        // Who clocked in offline to a shift that went to somebody else, or was deleted, has worked without one.
        const isTheirs = db.Shift.get(timeCard.shiftId)?.assigneeId === timeCard.creatorId;
        if (!timeCard.startTime && !isTheirs) db.TimeCard.update(timeCard, { shiftId: null });
        if (fresh.some(({ punchType }) => punchType === 'FINISH')) mustHaveDoneTasks(context, timeCard);
        addPunches(context, timeCard, fresh);
      }
      return punches.map((punch) => isStored({ ...punch, note: null }));
    },
    syncTimeCardPunchAttachment({ timeCardId, atTime, photoKey }, context) {
      const { files } = context.company;
      const timeCard = myTimeCard(context, timeCardId);
      const isAddress = photoKey.startsWith(`${files.origin}/`);
      if (!isAddress && !files.find(photoKey)) throw refuse('record_not_found', undefined, 'photoKey');
      const attachment = saveAttachment(context, { timeCardId, atTime }, { photo: files.url(photoKey) });
      context.db.TimeCard.touch(timeCard);
      return attachment;
    },
  },
  /** Finishes the shifts of those who forgot. */
  tick(context) {
    const { db, now, workspace } = context;
    const limit = workspace.settings.autoClockOutAfterShiftEndTimeDuration;
    for (const timeCard of db.TimeCard.list(
      ({ state }) => state === 'CLOCKED_IN' || state === 'CLOCKED_OUT',
    )) {
      const shift = db.Shift.get(timeCard.shiftId);
      if (!shift) continue;
      if (addMinutes(shift.endTime, limit) > now()) {
        const isForgotten = addMinutes(shift.endTime, longestOvertime) <= now();
        if (isForgotten) db.Shift.update(shift, { state: 'UNFINISHED' });
        continue;
      }
      const last = punchesOf(context, timeCard.id).at(-1)?.atTime ?? shift.startTime;
      const end = shift.endTime > last ? shift.endTime : addMinutes(last, 1);
      const punch = { timeCardId: timeCard.id, note: null };
      const finish = { ...punch, atTime: timeCard.state === 'CLOCKED_IN' ? addMinutes(end, 1) : end };
      addPunches(
        context,
        timeCard,
        [
          ...(timeCard.state === 'CLOCKED_IN'
            ? [{ ...punch, atTime: end, punchType: 'CLOCK_OUT' as const }]
            : []),
          { ...finish, punchType: 'FINISH' as const },
        ],
        { automatic: true },
      );
    }
  },
});

/** Fills in what is still missing. What is stored is evidence, and stays. */
function saveAttachment(
  context: Context,
  { timeCardId, atTime }: Pick<TimeCardPunch, 'timeCardId' | 'atTime'>,
  fields: { [F in keyof TimeCardPunchAttachment]?: TimeCardPunchAttachment[F] | undefined },
): TimeCardPunchAttachment {
  const { db } = context;
  const attachment =
    attachmentOf(context, { timeCardId, atTime }) ??
    db.TimeCardPunchAttachment.add({
      timeCardId,
      atTime,
      geoLat: null,
      geoLong: null,
      wifiSsid: null,
      wifiBssid: null,
      photoToken: null,
      photo: null,
    });
  const missing = Object.entries(fields).filter(([key]) => attachment[key as keyof typeof fields] === null);
  return db.TimeCardPunchAttachment.update(attachment, Object.fromEntries(missing));
}
