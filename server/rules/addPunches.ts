import { metresBetween } from '#/rules/metresBetween';
import { PunchTimes } from '#/rules/PunchTimes';
import type { WorkspaceContext } from '#server/core';
import { isoTime, minutesBetween, refuse } from '#server/core';
import type { Row, Shift, TimeCard, TimeCardPunch, TimeCardPunchWarning } from '#server/records';
import { followWork, lateFrom, punchesOf } from './shiftClock';

/** From how many minutes on coming or going at another time than planned is worth a warning. */
const tolerance = 5;

type Move = Pick<TimeCardPunch, 'atTime' | 'punchType'>;
export type NewPunch = Omit<TimeCardPunch, 'warnings' | 'automatic' | keyof Row>;

const byTime = (one: Move, other: Move) => Date.parse(one.atTime) - Date.parse(other.atTime);

export const attachmentOf = (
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
  const late = minutesBetween(lateFrom(context, shift, punch.atTime), punch.atTime);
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
export function recount(context: WorkspaceContext, timeCard: TimeCard): void {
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
  if (after.state === 'FINISHED' && !isSettledAsIs) company.timeCardFinished(timeCard, context);
  followWork(context, timeCard);
  if (timeCard.updatedAt === before) return;

  if (shift) {
    const shiftState = shift.state === 'PROCESSED' ? undefined : PunchTimes.shiftStateOf(after.state);
    if (shiftState && shiftState !== shift.state) db.Shift.update(shift, { state: shiftState });
    else db.Shift.touch(shift);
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
