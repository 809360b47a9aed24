/*
 * Answers the queries and mutations about time cards and decides how much of a card each person
 * gets to see. One visibility check, built from the context, serves the confidential fields, the
 * single card and the list, so all three agree. The list combines it with the filter, then sorts
 * and pages what is left. Creating a card runs through its checks before a row is made; destroying
 * one also clears its punches and their attachments, and hands its shift back.
 */
import { CalendarDay } from '#/core/time/CalendarDay';
import { type Context, defineRules, page, refuse, touches } from '#server/core';
import type { TimeCard } from '#server/records';
import type { TimeCardFilter } from '#server/schema.generated';
import { hasId, hasState, matching } from './filters';
import { positionId } from './groups';
import { newTimeCard } from './newTimeCard';
import { mustBeOffWork } from './punches';
import { followClock, isSetAside, punchesOf } from './shiftClock';

/** Whose cards somebody may look into. Of others they see, through a shift, only how they stand. */
export function seesTimeCard({ db, me, may }: Context): (card: TimeCard) => boolean {
  // Asked once when the check is built, not again for each card of a list.
  const keepsPayroll = may.general('Timesheet_Manage');
  return (card) => {
    if (card.creatorId === me.id || keepsPayroll || may.timeCard(card, 'viewTimeline')) return true;
    // Its shift may have moved to another schedule since.
    const shift = db.Shift.get(card.shiftId);
    // A card without a shift ends here as false: only the three grounds above open it.
    return Boolean(shift && may.general('Shift_Manage', shift.scheduleId));
  };
}

/**
 * Hidden fields come back as null, not as an error, so the rest of the card can still be shown. A
 * caller can't tell a hidden value from one that isn't set.
 */
const confidential = (field: 'endTime' | 'note' | 'startTime') => (card: TimeCard, context: Context) =>
  seesTimeCard(context)(card) ? card[field] : null;

export function fitsTimeCard({ workspace, now }: Context) {
  return (filter: TimeCardFilter, card: TimeCard): boolean => {
    const { startTime, endTime, createdAt } = card;
    // A card without a start counts as a single moment: start and end are both its creation.
    const start = startTime ?? createdAt;
    // Whoever clocked in last night and is still at work is here today, too.
    const end = endTime ?? (startTime ? now() : start);
    const { timezone } = workspace;
    // The day that holds the moment, on the clock of the workspace.
    const day = filter.date && CalendarDay.inZone(new Date(filter.date), timezone);
    // An unscheduled filter of true keeps cards without a shift, false those with one, and null or
    // undefined keeps both.
    return (
      hasId(filter.userIds, card.creatorId) &&
      hasState(filter.timeCardStates, card.state) &&
      (typeof filter.unscheduled !== 'boolean' || filter.unscheduled === !card.shiftId) &&
      touches({ start, end, timezone }, day, day)
    );
  };
}

const newestFirst = (one: TimeCard, other: TimeCard) =>
  (other.startTime ?? other.createdAt).localeCompare(one.startTime ?? one.createdAt);

export const timeCardRules = defineRules({
  types: {
    TimeCard: {
      punches: (card, context) => (seesTimeCard(context)(card) ? punchesOf(context, card.id) : []),
      startTime: confidential('startTime'),
      endTime: confidential('endTime'),
      note: confidential('note'),
    },
  },
  queries: {
    timeCard({ id }, context) {
      const card = context.db.TimeCard.get(id);
      return card && seesTimeCard(context)(card) ? card : null;
    },
    timeCards({ filter, ...paging }, context) {
      const matches = matching(filter, fitsTimeCard(context));
      const isSeen = seesTimeCard(context);
      const cards = context.db.TimeCard.list(
        (card) => matches(card) && isSeen(card) && !isSetAside(context, card),
      );
      return page(cards.sort(newestFirst), paging, { whole: true });
    },
  },
  mutations: {
    createTimeCard({ timezone, groupId, scheduleId, note }, context) {
      const { db, me, workspace } = context;
      if (!workspace.settings.unscheduledShifts) {
        throw refuse('invalid_action', 'Here you can only clock in to planned shifts');
      }
      mustBeOffWork(context);
      if (scheduleId && !db.Schedule.get(scheduleId))
        throw refuse('record_not_found', undefined, 'scheduleId');
      // The place is put together after the checks, so a refusal stores no card.
      const place = {
        shiftId: null,
        timezone,
        creatorId: me.id,
        groupId: positionId(context, groupId ?? null),
        scheduleId: scheduleId ?? null,
      };
      return newTimeCard(db, place, note || null);
    },
    destroyTimeCard({ timeCardId }, context) {
      const { db, must } = context;
      const card = db.TimeCard.get(timeCardId);
      if (!card) throw refuse('record_not_found');
      must.timeCard(card, 'destroy');
      // Punches and attachments know the card only by its id, so they go before it does.
      for (const punch of db.TimeCardPunch.list({ timeCardId })) db.TimeCardPunch.remove(punch);
      for (const proof of db.TimeCardPunchAttachment.list({ timeCardId }))
        db.TimeCardPunchAttachment.remove(proof);
      db.TimeCard.remove(card);
      // The card is gone by now, so followClock works on the shift without it. An unscheduled card
      // has no shift to reset.
      const shift = db.Shift.get(card.shiftId);
      // Its shift waits for the assignee again.
      if (shift) followClock(context, db.Shift.update(shift, { state: 'CONFIRMED' }));
      return card;
    },
  },
});
