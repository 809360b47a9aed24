import { type Context, dayStart, defineRules, page, refuse, touches } from '#server/core';
import type { TimeCard } from '#server/records';
import type { TimeCardFilter } from '#server/schema.generated';
import { hasId, hasState, matching, scopeOf } from './filters';
import { positionId } from './groups';
import { followClock } from './shiftClock';

function visible(context: Context): (card: TimeCard) => boolean {
  const { keepsPayroll } = scopeOf(context);
  return (card) =>
    card.creatorId === context.me.id || keepsPayroll || context.may.timeCard(card, 'viewTimeline');
}

function fits({ workspace }: Context) {
  return (filter: TimeCardFilter, card: TimeCard): boolean => {
    const { startTime, endTime, createdAt } = card;
    const start = startTime ?? createdAt;
    const { timezone } = workspace;
    return (
      hasId(filter.userIds, card.creatorId) &&
      hasState(filter.timeCardStates, card.state) &&
      (typeof filter.unscheduled !== 'boolean' || filter.unscheduled === !card.shiftId) &&
      // The day that holds the moment, on the clock of the workspace.
      (!filter.date ||
        touches(
          { start, end: endTime ?? start },
          dayStart(filter.date, timezone),
          dayStart(filter.date, timezone, 1),
        ))
    );
  };
}

const newestFirst = (one: TimeCard, other: TimeCard) =>
  (other.startTime ?? other.createdAt).localeCompare(one.startTime ?? one.createdAt);

export const timeCardRules = defineRules({
  queries: {
    timeCard({ id }, context) {
      const card = context.db.TimeCard.get(id);
      return card && visible(context)(card) ? card : null;
    },
    timeCards({ filter, ...paging }, context) {
      const matches = matching(filter, fits(context));
      const isSeen = visible(context);
      // The card of a shift that nobody came to only waits for late punches.
      const isMissed = ({ shiftId, startTime }: TimeCard) =>
        !startTime && context.db.Shift.get(shiftId)?.state === 'ABSENT';
      const cards = context.db.TimeCard.list((card) => matches(card) && isSeen(card) && !isMissed(card));
      return page(cards.sort(newestFirst), paging, { whole: true });
    },
  },
  mutations: {
    createTimeCard({ timezone, groupId, scheduleId, note }, context) {
      const { db, me, workspace } = context;
      if (!workspace.settings.unscheduledShifts) {
        throw refuse('invalid_action', 'Here you can only clock in to planned shifts');
      }
      if (scheduleId && !db.Schedule.get(scheduleId))
        throw refuse('record_not_found', undefined, 'scheduleId');
      return db.TimeCard.add({
        shiftId: null,
        state: 'READY',
        startTime: null,
        endTime: null,
        timezone,
        totalDuration: 0,
        autoDeductedUnpaidBreakDuration: 0,
        note: note || null,
        hasWarning: false,
        creatorId: me.id,
        groupId: positionId(context, groupId ?? null),
        scheduleId: scheduleId ?? null,
      });
    },
    destroyTimeCard({ timeCardId }, context) {
      const { db, must } = context;
      const card = db.TimeCard.get(timeCardId);
      if (!card) throw refuse('record_not_found');
      must.timeCard(card, 'destroy');
      for (const punch of db.TimeCardPunch.list({ timeCardId })) db.TimeCardPunch.remove(punch);
      for (const proof of db.TimeCardPunchAttachment.list({ timeCardId }))
        db.TimeCardPunchAttachment.remove(proof);
      db.TimeCard.remove(card);
      const shift = db.Shift.get(card.shiftId);
      // Its shift waits for the assignee again.
      if (shift) followClock(context, db.Shift.update(shift, { state: 'CONFIRMED' }));
      return card;
    },
  },
});
