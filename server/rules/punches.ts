import { overtime } from '#/rules/overtime';
import { PunchTimes } from '#/rules/PunchTimes';
import { type Context, defineRules, refuse, type WorkspaceContext } from '#server/core';
import type { TimeCard, TimeCardPunch, TimeCardPunchAttachment } from '#server/records';
import { addPunches, attachmentOf, type NewPunch } from './addPunches';
import { completionOf } from './checklists';
import { clockOf, isWaiting } from './shiftClock';
import { stopBefore, stopForgotten } from './stopClocks';

type Sent = Pick<TimeCardPunch, 'atTime' | 'punchType' | 'timeCardId'>;

/** A punch that a phone has sent with this time, also where it is kept with a later one. */
const storedPunch = ({ db }: WorkspaceContext, { timeCardId, atTime, punchType }: Sent) =>
  db.TimeCardPunch.find({ timeCardId, punchType, sentTime: atTime }) ??
  db.TimeCardPunch.find({ timeCardId, punchType, atTime, automatic: false });

function myTimeCard({ db, me }: Context, id: string): TimeCard {
  const timeCard = db.TimeCard.get(id);
  if (!timeCard) throw refuse('record_not_found');
  if (timeCard.creatorId !== me.id) throw refuse('not_authorized');
  return timeCard;
}

/**
 * A shift that somebody forgot to finish can't be clocked out of any more. Of the next ones only those count that their
 * phone knows, too, which leads them to the clock that runs.
 */
export function mustBeOffWork(context: Context, next?: TimeCard): void {
  const { db, me, now } = context;
  const others = db.Shift.list({ assigneeId: me.id }).filter(isWaiting);
  const running = db.TimeCard.find(
    (card) =>
      card !== next &&
      card.creatorId === me.id &&
      card.state === 'CLOCKED_IN' &&
      db.Shift.get(card.shiftId)?.state !== 'UNFINISHED' &&
      overtime.isAtWork({ ...clockOf(context, card), others }, now()),
  );
  if (running)
    throw refuse('invalid_action', 'Please clock out of your current shift before you start another one');
}

/**
 * Somebody has come: what counts is the plan as they knew it then. Who clocked in offline to a shift that went to
 * somebody else or to another day meanwhile, or was deleted, worked without one.
 */
function come({ db }: Context, timeCard: TimeCard, { atTime }: NewPunch): void {
  const { shiftId, creatorId, planned, plans = [] } = timeCard;
  const shift = db.Shift.get(shiftId);
  const isForShift = shift?.assigneeId === creatorId && !overtime.wasMoved(shift, atTime);
  const [firstPlan, ...later] = plans.filter((plan) => !overtime.wasMoved(plan, atTime));
  const known = later.filter(({ since }) => since <= atTime).at(-1) ?? firstPlan ?? planned;
  db.TimeCard.update(timeCard, { planned: known, shiftId: isForShift ? shiftId : null });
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
        const [first] = fresh;
        if (first && !timeCard.startTime) come(context, timeCard, first);
        if (fresh.some(({ punchType }) => punchType === 'FINISH')) mustHaveDoneTasks(context, timeCard);
        const isStarting = ({ punchType, atTime }: NewPunch) =>
          punchType === 'CLOCK_IN' && PunchTimes.isFromNow(atTime, context.now());
        if (fresh.some(isStarting)) mustBeOffWork(context, timeCard);
        addPunches(context, timeCard, fresh);
        const clockIn = fresh.find(({ punchType }) => punchType === 'CLOCK_IN');
        if (clockIn) stopBefore(context, clockIn);
      }
      // They may only arrive when their shift should long have been finished.
      stopForgotten(context, [...added.keys()]);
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
  tick: stopForgotten,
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
