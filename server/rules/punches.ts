import { metresBetween } from '#/rules/metresBetween';
import { overtime } from '#/rules/overtime';
import { PunchTimes } from '#/rules/PunchTimes';
import type { Context, WorkspaceContext } from '#server/core';
import { addMinutes, defineRules, isoTime, minutesBetween, refuse } from '#server/core';
import type {
  Row,
  Shift,
  TimeCard,
  TimeCardPunch,
  TimeCardPunchAttachment,
  TimeCardPunchWarning,
} from '#server/records';
import { completionOf } from './checklists';
import { addSystemComment } from './comments';
import { awaitedAt } from './leave';
import { followClock, isWaiting } from './shiftClock';

/** From how many minutes on coming or going at another time than planned is worth a warning. */
const tolerance = 5;

type Move = Pick<TimeCardPunch, 'atTime' | 'punchType'>;
type NewPunch = Omit<TimeCardPunch, 'warnings' | 'automatic' | keyof Row>;

const byTime = (one: Move, other: Move) => Date.parse(one.atTime) - Date.parse(other.atTime);

/** Oldest first. */
export const punchesOf = ({ db }: WorkspaceContext, timeCardId: string): TimeCardPunch[] =>
  db.TimeCardPunch.list({ timeCardId }).sort(byTime);

type Sent = Pick<TimeCardPunch, 'atTime' | 'punchType' | 'timeCardId'>;

/** A punch that a phone has sent with this time, also where it is kept with a later one. */
const storedPunch = ({ db }: WorkspaceContext, { timeCardId, atTime, punchType }: Sent) =>
  db.TimeCardPunch.find({ timeCardId, punchType, sentTime: atTime }) ??
  db.TimeCardPunch.find({ timeCardId, punchType, atTime, automatic: false });

const attachmentOf = (
  { db }: WorkspaceContext,
  { timeCardId, atTime, sentTime }: Pick<TimeCardPunch, 'timeCardId' | 'atTime' | 'sentTime'>,
) => db.TimeCardPunchAttachment.find({ timeCardId, atTime: sentTime ?? atTime });

/** Judged once, when a punch arrives: the place and the company's rules may change later. */
function offsite(context: WorkspaceContext, { shiftId }: TimeCard, punch: NewPunch): TimeCardPunchWarning[] {
  const { db, workspace } = context;
  const { locationClockIn, locationClockInRadius: radius } = workspace.settings;
  const shift = db.Shift.get(shiftId);
  const site = db.JobSite.get(shift?.jobSiteId ?? db.Schedule.get(shift?.scheduleId)?.defaultJobSiteId);
  const { geoLat, geoLong } = attachmentOf(context, punch) ?? {};
  if (!site || !locationClockIn || radius <= 0 || geoLat == null || geoLong == null) return [];
  const value = metresBetween(site, { geoLat, geoLong });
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
  const warnings = punch.warnings.filter(({ type }) => type === 'OFFSITE');
  const late = minutesBetween(awaitedAt(context, shift), punch.atTime);
  const early = minutesBetween(punch.atTime, shift.startTime);
  if (before.length === 0 && late >= tolerance) warnings.push({ type: 'LATE_CLOCKED_IN', value: late });
  if (before.length === 0 && early >= tolerance) warnings.push({ type: 'EARLY_CLOCKED_IN', value: early });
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
  for (const [index, punch] of punches.entries()) {
    db.TimeCardPunch.update(punch, { warnings: warningsOf(context, shift, punch, punches.slice(0, index)) });
  }

  const deductible = workspace.settings.autoDeductUnpaidBreaks ? shift?.breakDuration : 0;
  const after = PunchTimes.cardOf(punches, deductible);
  const { updatedAt: before, isSettled, endTime, totalDuration } = timeCard;
  db.TimeCard.update(timeCard, {
    ...after,
    hasWarning: punches.some(({ warnings }) => warnings.length > 0),
  });
  // Also for equal times: hours that the server had finished make a timesheet once their person has finished them.
  const isSettledAsIs = isSettled && endTime === timeCard.endTime && totalDuration === timeCard.totalDuration;
  if (after.state === 'FINISHED') {
    if (!isSettledAsIs) company.timeCardFinished(timeCard, context);
    // Who seems to have missed their next shift may have worked it on this card.
    for (const missed of db.Shift.list({ assigneeId: timeCard.creatorId, state: 'ABSENT' }))
      followClock(context, missed);
  }
  if (timeCard.updatedAt === before) return;

  if (shift) {
    const shiftState = shift.state === 'PROCESSED' ? undefined : PunchTimes.shiftStateOf(after.state);
    if (shiftState && shiftState !== shift.state) db.Shift.update(shift, { state: shiftState });
    else db.Shift.touch(shift);
  }
}

function myTimeCard({ db, me }: Context, id: string): TimeCard {
  const timeCard = db.TimeCard.get(id);
  if (!timeCard) throw refuse('record_not_found');
  if (timeCard.creatorId !== me.id) throw refuse('not_authorized');
  return timeCard;
}

/** A time card as the rules of overtime see it. Its shift may have been deleted, or moved to another day, since. */
export function clockOf(context: WorkspaceContext, { id, shiftId, planned, creatorId }: TimeCard) {
  const { db, workspace } = context;
  const shift = db.Shift.get(shiftId) ?? planned;
  const { autoClockOutAfterShiftEndTimeDuration } = workspace.settings;
  return {
    punches: punchesOf(context, id),
    shift,
    others: db.Shift.list((each) => each.assigneeId === creatorId && overtime.isUnworked(each)),
    ...(shift && { limit: autoClockOutAfterShiftEndTimeDuration }),
  };
}

/**
 * The same hours would count twice. A shift that somebody forgot to finish can't be clocked out of any more: this counts
 * only what their phone knows, too, which leads them there first.
 */
export function mustBeOffWork(context: Context, next?: TimeCard): void {
  const { db, me, now } = context;
  const isAtWork = (card: TimeCard): boolean => {
    if (db.Shift.get(card.shiftId)?.state === 'UNFINISHED') return false;
    const clock = clockOf(context, card);
    return !overtime.isForgotten({ ...clock, others: clock.others.filter(isWaiting) }, now());
  };
  const running = db.TimeCard.find(
    (card) => card !== next && card.creatorId === me.id && card.state === 'CLOCKED_IN' && isAtWork(card),
  );
  if (running)
    throw refuse('invalid_action', 'Please clock out of your current shift before you start another one');
}

/** Who clocked in offline to a shift that went to somebody else or to another day, or was deleted, worked without one. */
function isForShift(
  { db }: Context,
  { shiftId, creatorId }: TimeCard,
  [first]: readonly NewPunch[],
): boolean {
  const shift = db.Shift.get(shiftId);
  return Boolean(first && shift?.assigneeId === creatorId && !overtime.wasMoved(shift, first.atTime));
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

/** What a phone whose clock has been put back made after the card's last punch. */
function datedAfter(kept: readonly Move[], punches: readonly NewPunch[]): NewPunch[] {
  let last: Move | undefined = kept.at(-1);
  return punches.map((punch) => {
    const atTime = isoTime(PunchTimes.nextTime(last, punch.atTime));
    last = { ...punch, atTime };
    return atTime === punch.atTime ? punch : { ...punch, atTime, sentTime: punch.atTime };
  });
}

/**
 * Adds punches to a card, each at its place in time, or after the last one where they can only have come after it. They
 * are judged together, since those made offline may come late. What the server had added by itself is taken back when
 * the person's own punches tell another story.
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
  const stories = [
    { kept: stored, added: punches },
    { kept: own, added: punches },
    { kept: own, added: datedAfter(own, punches) },
  ];
  const story = stories.find(({ kept, added }) => PunchTimes.isInOrder([...kept, ...added].sort(byTime)));
  if (!story) throw refuse('invalid_transition');
  for (const punch of stored) if (!story.kept.includes(punch)) db.TimeCardPunch.remove(punch);
  for (const punch of story.added)
    db.TimeCardPunch.add({ ...punch, warnings: offsite(context, timeCard, punch), automatic });
  recount(context, timeCard);
}

const isRunning = ({ state }: TimeCard): boolean => state === 'CLOCKED_IN' || state === 'CLOCKED_OUT';

/** Finishes a card in place of its person, who is at work until `time` at the latest. */
function endWork(context: WorkspaceContext, timeCard: TimeCard, time = context.now()): void {
  const end = isoTime(overtime.endOfWork(clockOf(context, timeCard), time));
  const last = punchesOf(context, timeCard.id).at(-1)?.atTime ?? '';
  const types = timeCard.state === 'CLOCKED_IN' ? (['CLOCK_OUT', 'FINISH'] as const) : (['FINISH'] as const);
  const start = end > last ? end : addMinutes(last, 1);
  const punches = types.map((punchType, index) => ({
    timeCardId: timeCard.id,
    atTime: addMinutes(start, index),
    punchType,
    note: null,
  }));
  addPunches(context, timeCard, punches, { automatic: true });
}

/** Finishes what somebody has left behind: work without a shift at once, and a shift when the workspace says so. */
function endForgotten(context: WorkspaceContext, timeCard: TimeCard): void {
  const { db, now } = context;
  const clock = clockOf(context, timeCard);
  if (!isRunning(timeCard) || !overtime.isForgotten(clock, now())) return;
  const plannedEnd = isoTime(overtime.plannedEnd(clock));
  const latest = clock.limit === undefined ? now() : addMinutes(plannedEnd, clock.limit);
  if (latest > now()) {
    if (timeCard.shiftId) db.Shift.update(timeCard.shiftId, { state: 'UNFINISHED' });
    return;
  }
  const wasClockedIn = timeCard.state === 'CLOCKED_IN';
  endWork(context, timeCard, latest);
  const timesheet = db.Timesheet.find({ referenceObjectId: timeCard.id });
  if (!timesheet || !wasClockedIn) return;
  // The next shift as well, or what they came back for after the end.
  const mayHaveStayed = timeCard.endTime !== plannedEnd && timeCard.endTime !== latest;
  const text = `Clocked out automatically${mayHaveStayed ? ', and may have worked longer' : ''}`;
  addSystemComment({ db, me: { id: timeCard.creatorId } }, 'TIMESHEET', timesheet.id, text);
}

/** Where the server has guessed how long somebody stayed, they left at the latest when they clocked in elsewhere. */
function endAtNext(context: WorkspaceContext, { id, creatorId }: TimeCard, { atTime }: Move): void {
  for (const other of context.db.TimeCard.list({ creatorId, state: 'FINISHED' })) {
    const next = punchesOf(context, other.id).find((punch) => punch.atTime > atTime);
    if (other.id === id || next?.punchType !== 'CLOCK_OUT' || !next.automatic) continue;
    context.db.TimeCardPunch.update(next, { atTime });
    recount(context, other);
  }
}

/** Ends all work of somebody who leaves: they can't clock out any more. */
export function endWorkOf(context: WorkspaceContext, creatorId: string): void {
  for (const timeCard of context.db.TimeCard.list({ creatorId }))
    if (isRunning(timeCard)) endWork(context, timeCard);
}

/** Clocking in and out. The same punch may arrive many times, late, and after its photo. */
export const punchRules = defineRules({
  types: {
    TimeCardPunch: { attachment: (punch, context) => attachmentOf(context, punch) },
    TimeCardPunchAttachment: {
      atTime: ({ timeCardId, atTime }, { db }) =>
        db.TimeCardPunch.find({ timeCardId, sentTime: atTime })?.atTime ?? atTime,
    },
  },
  mutations: {
    syncTimeCardPunches({ punches }, context) {
      const { db } = context;
      const added = new Map<TimeCard, NewPunch[]>();
      for (const { attachment, note, ...punch } of punches) {
        const timeCard = myTimeCard(context, punch.timeCardId);
        const waiting = added.get(timeCard) ?? [];
        const isDouble = waiting.some(
          (each) => each.atTime === punch.atTime && each.punchType === punch.punchType,
        );
        if (isDouble || storedPunch(context, punch)) continue;
        added.set(timeCard, [...waiting, { ...punch, note: note || null }]);
        if (attachment) {
          const { geoLat, geoLong, wifiSsid, wifiBssid, photoToken } = attachment;
          saveAttachment(context, punch, { geoLat, geoLong, wifiSsid, wifiBssid, photoToken });
        }
      }
      for (const [timeCard, fresh] of added) {
        if (!timeCard.startTime && !isForShift(context, timeCard, fresh))
          db.TimeCard.update(timeCard, { shiftId: null });
        if (fresh.some(({ punchType }) => punchType === 'FINISH')) mustHaveDoneTasks(context, timeCard);
        const isStarting = ({ punchType, atTime }: Move) =>
          punchType === 'CLOCK_IN' && PunchTimes.isFromNow(atTime, context.now());
        if (fresh.some(isStarting)) mustBeOffWork(context, timeCard);
        addPunches(context, timeCard, fresh);
        const clockIn = fresh.find(({ punchType }) => punchType === 'CLOCK_IN');
        if (clockIn) endAtNext(context, timeCard, clockIn);
        // They may only arrive when their shift should long have been finished.
        endForgotten(context, timeCard);
      }
      return punches.map((punch) => storedPunch(context, punch));
    },
    syncTimeCardPunchAttachment({ timeCardId, atTime, photoKey }, context) {
      const { files } = context.company;
      const timeCard = myTimeCard(context, timeCardId);
      const isAddress = photoKey.startsWith(`${files.origin}/`);
      if (photoKey && !isAddress && !files.find(photoKey))
        throw refuse('record_not_found', undefined, 'photoKey');
      const photo = photoKey ? files.url(photoKey) : null;
      const attachment = saveAttachment(context, { timeCardId, atTime }, { photo });
      // The phone has given its photo up. An empty token also stands when the punch only comes after this.
      if (!photoKey) context.db.TimeCardPunchAttachment.update(attachment, { photoToken: '' });
      context.db.TimeCard.touch(timeCard);
      return attachment;
    },
  },
  /** Finishes the shifts of those who forgot. */
  tick(context) {
    for (const timeCard of context.db.TimeCard.list(isRunning)) endForgotten(context, timeCard);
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
