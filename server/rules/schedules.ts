/*
 * Answers questions about schedules and job sites and carries out changes to them. Changes check
 * rights and input before they write, and the helpers above the rules keep both sides in
 * agreement: who may see a schedule, which names are free, and at which sites its people may work.
 * A site with an empty scheduleIds is open to all, so code that shortens or extends such a list
 * must not change that meaning by accident. Deleting moves a record to a Former table under its
 * old id, where anySchedule and anyJobSite still find it for past shifts.
 */
import { type Context, type Database, defineRules, page, refuse } from '#server/core';
import type { JobSite, Schedule } from '#server/records';
import type { JobSiteFilter, SchedulesUserInput } from '#server/schema.generated';
import { alternatives, hasId } from './filters';
import { isActive, isMember, nextRank, scheduleIdsOf } from './members';
import { notify } from './messages';
import { removeShift } from './shiftClock';
import { endSeries } from './shiftSeries';

declare module '#server/records' {
  interface Schedule {
    /** The zone of its new shifts, where it is not the workspace's. */
    timezone?: string | null;
  }
  interface JobSite {
    /**
     * Readers without the right to see it get null from the JobSite type below.
     */
    payRate: { rate: number; payUnit: string } | null;
    /** Empty: open to all schedules. */
    scheduleIds: string[];
    timezone?: string | null;
  }
  interface Tables {
    /** Deleted ones, under the same ids: the shifts and timesheets of the past go on naming them. */
    FormerSchedule: Schedule;
    FormerJobSite: JobSite;
  }
}

/** For what lies in the past, and names its schedule and its job site as long as it is kept. */
export const anySchedule = (db: Database, id: string | null): Schedule | undefined =>
  db.Schedule.get(id) ?? db.FormerSchedule.get(id);
export const anyJobSite = (db: Database, id: string | null): JobSite | undefined =>
  db.JobSite.get(id) ?? db.FormerJobSite.get(id);

/** Where schedules are private, people see only theirs. */
function isVisible({ db, me, may, workspace }: Context): (schedule: Schedule) => boolean {
  // Gives back a test for single schedules, so that the general right and the person's own
  // schedules are looked up once for a whole list.
  if (!workspace.settings.privateScheduling || may.general('Timesheet_Manage')) return () => true;
  const own = new Set(scheduleIdsOf(db, me.id));
  // Deleting a schedule removes its member entries, so where schedules are private, a former one
  // is seen through rights alone.
  return ({ id }) => own.has(id) || may.general('Schedule_Manage', id);
}

/** Those of some schedules that the person may see. */
export function visibleSchedules(context: Context, ids: readonly string[]): Schedule[] {
  // Ids that are neither present nor former are dropped without an error.
  const schedules = ids.flatMap((id) => anySchedule(context.db, id) ?? []);
  // Strangers get none, and have no rights to ask.
  return schedules.length > 0 ? schedules.filter(isVisible(context)) : [];
}

function changeMembers(
  context: Context,
  schedule: Schedule,
  changes: readonly SchedulesUserInput[] | null | undefined,
): void {
  const { db } = context;
  for (const { id, userId, rank, _destroy } of changes ?? []) {
    // Somebody may have been removed and added again since, under another id.
    const entry =
      db.ScheduleUser.find({ id: id ?? '', scheduleId: schedule.id }) ??
      db.ScheduleUser.find({ scheduleId: schedule.id, userId });
    if (_destroy) {
      // Their shifts stay: the grid shows them, and the managers give them to others.
      if (entry) db.ScheduleUser.remove(entry);
    } else if (entry) {
      // A rank of null is passed on as undefined, the same as one that was not sent.
      db.ScheduleUser.update(entry, { rank: rank ?? undefined });
    } else {
      // Only somebody new to the schedule is checked. Entries that exist can be changed or removed
      // without this.
      if (!isMember(context, userId)) throw refuse('record_not_found');
      db.ScheduleUser.add({ scheduleId: schedule.id, userId, rank: rank ?? nextRank(db, schedule.id) });
    }
  }
}

function checkName(db: Context['db'], name: string | null | undefined, schedule?: Schedule): void {
  // Undefined means that no name was sent, as in an update of other fields. Null and an empty text
  // are refused.
  if (name === undefined) return;
  if (!name) throw refuse('invalid', 'Name is missing', 'name');
  // Case and outer spaces make no difference: " north " is taken if there is a "North".
  const holder = db.Schedule.find((each) => each.name.toLowerCase() === name.trim().toLowerCase());
  // The schedule itself may hold the name, so that it can be sent again or change its case.
  if (holder && holder !== schedule) throw refuse('taken', `${holder.name} exists already`, 'name');
}

/** A schedule's default job site has to be one where its people may work. */
function openSite({ db }: Context, jobSiteId: string | null | undefined, scheduleId: string): void {
  if (!jobSiteId) return;
  const site = db.JobSite.get(jobSiteId);
  if (!site) throw refuse('record_not_found');
  // A site without a list is open to this schedule already, and adding an id would close it to all
  // others. A list of a that lacks b becomes a, b.
  if (site.scheduleIds.length > 0 && !site.scheduleIds.includes(scheduleId)) {
    db.JobSite.update(site, { scheduleIds: withoutFormer(db, [...site.scheduleIds, scheduleId]) });
  }
}

/** With none left the place would be open to everybody, so it goes on naming a deleted schedule until it gets another. */
function withoutFormer(db: Database, scheduleIds: readonly string[]): string[] {
  // If a is deleted, a list of a and b becomes b, but a list of a alone stays as it is.
  const present = scheduleIds.filter((id) => db.Schedule.get(id));
  return present.length > 0 ? present : [...scheduleIds];
}

function siteFits({ keyword, color, scheduleIds }: JobSiteFilter): (site: JobSite) => boolean {
  const wanted = keyword?.trim().toLowerCase();
  // The line break keeps a keyword from matching the end of a name together with the start of an
  // address. An empty list of schedules in the filter finds no site, a missing one leaves all in.
  // Sites that are open to everybody fit any list that isn't empty.
  return (site) =>
    (!wanted || `${site.name}\n${site.address}`.toLowerCase().includes(wanted)) &&
    (!color || site.color === color) &&
    (!scheduleIds ||
      (scheduleIds.length > 0 &&
        (site.scheduleIds.length === 0 || site.scheduleIds.some((id) => scheduleIds.includes(id)))));
}

/** Owners manage all places of work, others those of their schedules. */
function demandSiteRight({ may, must }: Context, scheduleIds: readonly string[]): void {
  // No schedules means open to everybody, which takes the right over all sites. Otherwise that
  // right will do, or else the right in every single schedule named.
  if (scheduleIds.length === 0) must.jobSite();
  else if (!may.jobSite()) for (const id of scheduleIds) must.general('Schedule_Manage_JobSites', id);
}

/** A text that is to be removed travels as "NULL". */
const cleared = (text: string | null | undefined) =>
  text === undefined ? undefined : text === 'NULL' ? null : text || null;

function checkPlace(site: {
  name?: string | null;
  address?: string | null;
  geoLat?: number | null;
  geoLong?: number | null;
}) {
  // Fields that weren't sent pass, so that an update can check just what it changes.
  if (site.name !== undefined && !site.name) throw refuse('invalid', 'Name is missing', 'name');
  if (site.address !== undefined && !site.address) {
    throw refuse('invalid', 'Address is missing', 'address');
  }
  // Missing coordinates count as 0 and pass. The limits themselves are allowed: 90 is a latitude,
  // 90.1 is not.
  if (Math.abs(site.geoLat ?? 0) > 90 || Math.abs(site.geoLong ?? 0) > 180) {
    throw refuse('invalid', 'There is no such place', 'address');
  }
}

export const scheduleRules = defineRules({
  types: {
    Schedule: {
      // People who are not active are left out of the answer, but their entries and ranks stay
      // stored.
      schedulesUsers: (schedule, { db }) =>
        db.ScheduleUser.list({ scheduleId: schedule.id })
          .filter(({ userId }) => isActive(db, userId))
          .sort((a, b) => a.rank - b.rank),
    },
    JobSite: {
      // The right in one of the site's schedules is enough. A site open to everybody names none,
      // so there only Timesheet_Manage shows the rate.
      payRate: ({ payRate, scheduleIds }, { may }) =>
        may.general('Timesheet_Manage') ||
        scheduleIds.some((id) => may.general('Schedule_Manage_JobSites', id))
          ? payRate
          : null,
      schedules: ({ scheduleIds }, context) => visibleSchedules(context, scheduleIds),
    },
  },
  queries: {
    schedules({ filter, ...paging }, context) {
      const { userIds, scheduleIds } = filter ?? {};
      const { db } = context;
      // One of the people is enough for a schedule to be found. An empty list of people gives an
      // empty set and so no schedules, while a missing one sets no limit.
      const ofPeople =
        userIds &&
        new Set(
          db.ScheduleUser.list((entry) => userIds.includes(entry.userId)).map((entry) => entry.scheduleId),
        );
      const visible = isVisible(context);
      const found = db.Schedule.list(
        (schedule) =>
          hasId(scheduleIds, schedule.id) && (!ofPeople || ofPeople.has(schedule.id)) && visible(schedule),
      );
      // The default schedule comes first. The others keep their order, since sorting is stable.
      return page(
        found.sort((a, b) => Number(b.default) - Number(a.default)),
        paging,
        { whole: true },
      );
    },
    schedule({ id }, context) {
      const schedule = context.db.Schedule.get(id);
      // A hidden schedule gives the same answer as one that doesn't exist.
      return schedule && isVisible(context)(schedule) ? schedule : null;
    },
    jobSites: ({ filter, ...paging }, { db }) =>
      // New ones stand on top.
      page(db.JobSite.list(alternatives(filter ?? {}, siteFits)).reverse(), paging),
  },
  mutations: {
    createSchedule({ name, schedulesUsers, defaultJobSiteId, timezone }, context) {
      const { db, must } = context;
      must.schedule();
      checkName(db, name);
      // The first schedule of a workspace becomes its default. The name has to be checked before
      // this, or the new record would be found as its own rival, and the site is opened after it,
      // because that takes the new id.
      const schedule = db.Schedule.add({
        name,
        default: db.Schedule.list().length === 0,
        defaultJobSiteId: defaultJobSiteId ?? null,
        timezone: timezone ?? null,
      });
      openSite(context, defaultJobSiteId, schedule.id);
      changeMembers(context, schedule, schedulesUsers);
      return schedule;
    },
    updateSchedule({ scheduleId, name, schedulesUsers, defaultJobSiteId, timezone }, context) {
      const { db, may, must } = context;
      const schedule = db.Schedule.get(scheduleId);
      if (!schedule) throw refuse('record_not_found');
      // To send what is stored already takes no right.
      const renamed = name !== undefined && name !== schedule.name;
      const moved = defaultJobSiteId !== undefined && defaultJobSiteId !== schedule.defaultJobSiteId;
      // Without the right over all schedules, a new name or time zone is refused. Members and the
      // default site each take their own right in this schedule, and every update takes
      // Schedule_Manage there as well.
      if (!may.schedule()) {
        if (renamed || timezone !== undefined) must.schedule();
        if (schedulesUsers?.length) must.general('Schedule_Manage_Members', scheduleId);
        if (moved) must.general('Schedule_Manage_JobSites', scheduleId);
        must.general('Schedule_Manage', scheduleId);
      }
      checkName(db, name, schedule);
      openSite(context, defaultJobSiteId, scheduleId);
      db.Schedule.update(schedule, { name, defaultJobSiteId, timezone });
      changeMembers(context, schedule, schedulesUsers);
      return schedule;
    },
    destroySchedule({ scheduleId }, context) {
      const { db, me, must, now } = context;
      must.schedule();
      const schedule = db.Schedule.get(scheduleId);
      if (!schedule) throw refuse('record_not_found');
      if (schedule.default) throw refuse('invalid_action', 'The default schedule can’t be deleted');
      // Shifts that have begun are not among these. They stay and go on naming the schedule, which
      // is then found as a former one.
      const coming = db.Shift.list((shift) => shift.scheduleId === scheduleId && shift.startTime > now());
      // Collected before the shifts are removed. Drafts are left out, so nobody hears of a shift
      // that was not yet published to them.
      const planned = coming.flatMap(({ assigneeId, state }) =>
        assigneeId && state !== 'DRAFT' ? assigneeId : [],
      );
      for (const shift of coming) {
        endSeries(context, shift);
        removeShift(context, shift);
      }
      notify(context, planned, {
        title: `The schedule ${schedule.name} was deleted`,
        text: 'Your shifts there no longer take place.',
        by: me.id,
      });
      for (const entry of db.ScheduleUser.list({ scheduleId })) db.ScheduleUser.remove(entry);
      // Roles stay with their holders and lose only this schedule from their list.
      for (const held of db.RolesUser.list(({ managingSchedules }) => Boolean(managingSchedules))) {
        db.RolesUser.update(held, {
          managingSchedules: held.managingSchedules?.filter((managed) => managed.scheduleId !== scheduleId),
        });
      }
      db.Schedule.remove(schedule);
      // The schedule must be removed before this, as withoutFormer keeps every id that is still
      // found among the present ones.
      for (const site of db.JobSite.list((each) => each.scheduleIds.includes(scheduleId))) {
        db.JobSite.update(site, { scheduleIds: withoutFormer(db, site.scheduleIds) });
      }
      // The copy names no default site: destroyJobSite clears that field in present schedules
      // only, so here it could outlive the site.
      return db.FormerSchedule.add({ ...schedule, defaultJobSiteId: null });
    },
    createJobSite(input, context) {
      demandSiteRight(context, input.scheduleIds);
      checkPlace(input);
      // A new site may name present schedules only, whereas an update also accepts former ones,
      // which a site can still carry in its list.
      if (input.scheduleIds.some((id) => !context.db.Schedule.get(id))) throw refuse('record_not_found');
      return context.db.JobSite.add({
        name: input.name,
        address: input.address,
        geoLat: input.geoLat,
        geoLong: input.geoLong,
        wifiSsid: input.wifiSsid || null,
        wifiBssid: input.wifiBssid || null,
        note: input.note || null,
        color: input.color || null,
        payRate: input.payRate ? { rate: input.payRate.rate, payUnit: 'HOUR' } : null,
        scheduleIds: [...input.scheduleIds],
        timezone: null,
      });
    },
    updateJobSite({ jobSiteId, name, address, geoLat, geoLong, scheduleIds, payRate, ...texts }, context) {
      const { db } = context;
      const site = db.JobSite.get(jobSiteId);
      if (!site) throw refuse('record_not_found');
      demandSiteRight(context, site.scheduleIds);
      // Rights are needed over the old list and the new one, so nobody can take a site from
      // schedules they don't manage or hand it to such. An empty new list opens the site to all
      // and takes the right over all sites.
      if (scheduleIds) demandSiteRight(context, scheduleIds);
      checkPlace({ name, address, geoLat, geoLong });
      if (scheduleIds?.some((id) => !anySchedule(db, id))) throw refuse('record_not_found');
      // For the texts, undefined stays undefined, while "NULL" and an empty text become null. A
      // new pay rate keeps the unit of the old one, or is by the hour if there was none.
      return db.JobSite.update(site, {
        name,
        address,
        geoLat: geoLat ?? undefined,
        geoLong: geoLong ?? undefined,
        wifiSsid: cleared(texts.wifiSsid),
        wifiBssid: cleared(texts.wifiBssid),
        note: cleared(texts.note),
        color: cleared(texts.color),
        scheduleIds: scheduleIds ? withoutFormer(db, scheduleIds) : undefined,
        payRate: payRate ? { rate: payRate.rate, payUnit: site.payRate?.payUnit ?? 'HOUR' } : undefined,
      });
    },
    destroyJobSite({ jobSiteId }, context) {
      const { db } = context;
      const site = db.JobSite.get(jobSiteId);
      if (!site) throw refuse('record_not_found');
      demandSiteRight(context, site.scheduleIds);
      // Otherwise these schedules would go on offering a default site that is gone.
      for (const schedule of db.Schedule.list({ defaultJobSiteId: jobSiteId })) {
        db.Schedule.update(schedule, { defaultJobSiteId: null });
      }
      // A shift that is still running loses its site too, since its end counts here and not its
      // start. Those that are over keep the id, which anyJobSite looks up among the former sites.
      for (const shift of db.Shift.list(
        (each) => each.jobSiteId === jobSiteId && each.endTime > context.now(),
      ))
        db.Shift.update(shift, { jobSiteId: null });
      db.JobSite.remove(site);
      return db.FormerJobSite.add({ ...site });
    },
  },
});
