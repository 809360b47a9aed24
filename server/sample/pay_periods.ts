/*
 * Gives the restaurants two pay periods: a biweekly default without any listed users, and a
 * monthly one that lists the owner and the manager by id.
 */
import { defineSample } from '#server/core';
import { person } from './people';
import { sampleWorkspace } from './workspaces';

export const payPeriodSample = defineSample({
  create({ db, company }) {
    const { PayPeriod } = company.in(sampleWorkspace(db, 'restaurants').id).db;
    PayPeriod.add({ name: 'Hourly staff', period: 'BIWEEKLY', endDate: 5, isDefault: true, userIds: [] });
    PayPeriod.add({
      name: 'Management',
      period: 'MONTHLY',
      endDate: 0,
      isDefault: false,
      userIds: [person(db, 'owner').id, person(db, 'manager').id],
    });
  },
});
