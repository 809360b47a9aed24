/*
 * Keeps the pay calendars of a workspace so that each member belongs to exactly one and one
 * calendar is the default. Only the others need a full list of people, because the default one is
 * computed as everybody who is left. Each mutation checks the permission and the input before it
 * writes, then takes people and the default mark from the other calendars before it saves its own.
 */
import { type Database, defineRules, refuse } from '#server/core';
import type { Row } from '#server/records';
import { activeAmong, isMember } from './members';

interface PayPeriod extends Row {
  name: string;
  period: 'WEEKLY' | 'BIWEEKLY' | 'MONTHLY';
  endDate: number;
  isDefault: boolean;
  /** Who was put into it. The default calendar also holds everybody who is in no other. */
  userIds: string[];
}

declare module '#server/records' {
  interface Tables {
    PayPeriod: PayPeriod;
  }
}

type Fields = Omit<PayPeriod, keyof Row>;

function memberIdsOf(db: Database, calendar: PayPeriod): string[] {
  if (!calendar.isDefault) return calendar.userIds;
  // With members a, b and c, and b listed in another calendar, the default one holds a and c,
  // whatever its own userIds say.
  const elsewhere = new Set(db.PayPeriod.list({ isDefault: false }).flatMap(({ userIds }) => userIds));
  return db.Membership.list()
    .map(({ userId }) => userId)
    .filter((id) => !elsewhere.has(id));
}

function check(db: Database, { name, period, endDate, userIds }: Fields): void {
  if (!name) throw refuse('invalid', 'Name is missing', 'name');
  // Both ends are allowed: 0 to 28 for a monthly period, 0 to 6 for the other two.
  if (endDate < 0 || endDate > (period === 'MONTHLY' ? 28 : 6)) {
    throw refuse('invalid', 'There is no such pay day', 'endDate');
  }
  if (userIds.some((id) => !isMember({ db }, id))) throw refuse('record_not_found');
}

/** Takes the people and the default mark that a calendar gets away from the others. */
function takeFromOthers(db: Database, { isDefault, userIds }: Fields, ownId?: string): void {
  // Members are worked out before the first update. For the old default this writes down people
  // who were in it only because they were nowhere else; without that they would slip into the new
  // default.
  const others = db.PayPeriod.list(({ id }) => id !== ownId).map(
    (one) => [one, memberIdsOf(db, one)] as const,
  );
  for (const [other, members] of others) {
    db.PayPeriod.update(other, {
      isDefault: other.isDefault && !isDefault,
      userIds: members.filter((id) => !userIds.includes(id)),
    });
  }
}

function found(db: Database, id: string): PayPeriod {
  const calendar = db.PayPeriod.get(id);
  if (!calendar) throw refuse('record_not_found');
  return calendar;
}

const refuseWithoutDefault = () =>
  refuse('invalid', 'Make another pay period the default one first', 'isDefault');

export const payPeriodRules = defineRules({
  types: {
    PayPeriod: { users: (calendar, { db }) => activeAmong(db, memberIdsOf(db, calendar)) },
  },
  queries: {
    payPeriods(_, { db, must }) {
      must.general('Company_Manage');
      return db.PayPeriod.list();
    },
  },
  mutations: {
    createPayPeriod({ clientMutationId: _, ...fields }, { db, must }) {
      must.general('Company_Manage');
      check(db, fields);
      // Has to come before the search for a default: if the new calendar asks for the mark, the
      // others have lost it by then and none is found.
      takeFromOthers(db, fields);
      // The first calendar is the default one: everybody has to be somewhere.
      const isDefault = !db.PayPeriod.find({ isDefault: true });
      return db.PayPeriod.add({ ...fields, isDefault, userIds: [...new Set(fields.userIds)] });
    },
    updatePayPeriod({ id, clientMutationId: _, ...fields }, { db, must }) {
      must.general('Company_Manage');
      const calendar = found(db, id);
      check(db, fields);
      if (calendar.isDefault && !fields.isDefault) throw refuseWithoutDefault();
      takeFromOthers(db, fields, id);
      // An update only adds people: with a and b stored, sending b and c gives a, b and c.
      // Somebody leaves by being put into another calendar.
      const userIds = [...new Set([...calendar.userIds, ...fields.userIds])];
      return db.PayPeriod.update(calendar, { ...fields, userIds });
    },
    destroyPayPeriod({ id }, { db, must }) {
      must.general('Company_Manage');
      const calendar = found(db, id);
      if (calendar.isDefault) throw refuseWithoutDefault();
      // Its people need no move: listed nowhere now, they count as members of the default
      // calendar.
      db.PayPeriod.remove(calendar);
      return calendar;
    },
  },
});
