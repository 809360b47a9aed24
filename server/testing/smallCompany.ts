/*
 * Sets up one workspace with three members, a site, a schedule, a shift and its time card, as a
 * starting state for tests. Later records take the ids of earlier ones, so the order runs from the
 * workspace down to the card. Helpers such as `openMonday` name some records by their fixed ids,
 * so an id changed here must change there too.
 */
import { defineSample } from '#server/core';
import type { RoleCode, User } from '#server/records';
import { addMember, addUser } from '#server/rules/members';
import { defaultWorkspaceSettings } from '#server/rules/workspaceDefaults';

/** Where the shift of the small company takes place. */
export const cafe = { geoLat: 52.52, geoLong: 13.405 };

/** For tests of the server itself: three people, one schedule, and a shift of eight hours that begins now. */
export const smallCompany = defineSample({
  create({ db, company, now }) {
    const workspace = db.Workspace.add({
      id: 'cafe',
      name: 'Café',
      timezone: 'Europe/Berlin',
      size: 'LESS_THAN_TEN',
      industry: 'FOOD_BEVERAGES',
      logoUrl: null,
      metadata: null,
      settings: { ...defaultWorkspaceSettings, locationClockIn: true },
    });
    // People go into the company-wide `db`, while what belongs to the workspace goes through
    // `own`.
    const { db: own } = company.in(workspace.id);
    const site = own.JobSite.add({
      name: 'Café',
      address: 'Am Markt 1',
      ...cafe,
      wifiSsid: null,
      wifiBssid: null,
      note: null,
      color: null,
      payRate: null,
      scheduleIds: [],
    });
    const schedule = own.Schedule.add({
      id: 'kitchen',
      name: 'Kitchen',
      default: true,
      defaultJobSiteId: site.id,
      timezone: 'Europe/Berlin',
    });

    const addPerson = (id: string, code: RoleCode): User => {
      const user = addUser(db, {
        id,
        name: id,
        firstName: id,
        lastName: null,
        email: `${id}@example.com`,
        phoneNumber: null,
        timezone: 'Europe/Berlin',
        settings: { _24HourTime: true, personalizedData: [] },
      });
      // Emil and erna share a code: for erna the role is found, so it isn't added twice.
      if (!own.Role.find({ code })) own.Role.add({ code, name: code, description: null });
      const settings = { id: `setting${id}` };
      addMember({ db: own }, user, { roles: [code], scheduleIds: [schedule.id], settings });
      return user;
    };
    const owner = addPerson('olga', 'OWNER');
    const employee = addPerson('emil', 'EMPLOYEE');
    addPerson('erna', 'EMPLOYEE');

    // With the clock at 07:00 the shift ends at 15:00, 8 × 3,600,000 ms later. The clock is read
    // twice, so one that runs can add some milliseconds.
    const shift = own.Shift.add({
      id: 'shift',
      state: 'READY',
      startTime: now(),
      endTime: new Date(Date.parse(now()) + 8 * 3_600_000).toISOString(),
      endType: null,
      timezone: 'Europe/Berlin',
      note: null,
      systemNote: null,
      breakDuration: 30,
      color: null,
      requireClaimApproval: false,
      requesterId: owner.id,
      assigneeId: employee.id,
      groupId: null,
      scheduleId: schedule.id,
      jobSiteId: null,
      recurrenceId: null,
      clientId: null,
    });
    // Not begun yet: no times and a duration of 0. It has to be emil's, since `openMonday` sends
    // its punches as him.
    own.TimeCard.add({
      id: 'card',
      shiftId: shift.id,
      state: 'READY',
      startTime: null,
      endTime: null,
      timezone: 'Europe/Berlin',
      totalDuration: 0,
      autoDeductedUnpaidBreakDuration: 0,
      note: null,
      hasWarning: false,
      creatorId: employee.id,
      groupId: null,
      scheduleId: schedule.id,
    });
  },
});
