/*
 * Builds the three workspaces of the sample company with their job sites, schedules and groups,
 * and offers the lookups by which other samples find them again. Creation and lookup meet in
 * `sampleId`: a record is stored under the hash of a fixed key, and the same key is hashed again
 * to fetch it. Each workspace is added first, and its records then go in through the database of
 * its own context. Sites and schedules point at each other, so one side is added without its link
 * and updated afterwards. The samples for shifts and steps need this one to have run, as
 * `sampleWorkspace` throws for a workspace that isn't there. Catching up only touches the join
 * code of the restaurants.
 */
import { createHash } from 'node:crypto';
import { addMinutes, type Database, defineSample } from '#server/core';
import type { Schedule, Workspace } from '#server/records';
import { seedGroups } from '#server/rules/groups';
import { newJoinCode } from '#server/rules/joining';
import { addRoles, defaultWorkspaceSettings } from '#server/rules/workspaceDefaults';

/** The workspaces live in the time zone of the machine, so that "today" is the same for whoever tries them. */
const homeZone = Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC';
/**
 * Has to differ from the home zone, so that one site and schedule lie in another zone wherever
 * this runs: a machine in Denver gets Chicago, any other gets Denver.
 */
const otherZone = homeZone === 'America/Denver' ? 'America/Chicago' : 'America/Denver';

/**
 * Only labels: ids are made from the keys, so a label can change here without breaking a lookup,
 * but a key can't.
 */
const names = {
  restaurants: 'Juniper & Salt',
  bakery: 'Old Mill Bakery',
  catering: 'Lantern Catering',
};
export type WorkspaceName = keyof typeof names;

/**
 * Each name is the stored label and also what `sampleSchedule` hashes or searches for. 'Events' is
 * added without a fixed id, so it can only be found by its name.
 */
export type ScheduleName = 'Harbour Street' | 'Market Hall' | 'Airport Kiosk' | 'Bakehouse' | 'Events';

/** The same id in every sample company, whatever is renamed there. */
export const sampleId = (name: string): string =>
  createHash('sha256').update(name).digest('hex').slice(0, 16);

/** A workspace of the sample company: `sampleWorkspace(db, 'restaurants')`. */
export function sampleWorkspace(db: Database, name: WorkspaceName): Workspace {
  const found = db.Workspace.get(sampleId(`workspace ${name}`));
  // Callers read `.id` from the result straight away, so a missing workspace stops here with its
  // label in the message.
  if (!found) throw new Error(`The sample company has no ${names[name]}.`);
  return found;
}

/** One of its schedules, whatever somebody calls it by now. */
export const sampleSchedule = (db: Database, name: ScheduleName): Schedule | undefined =>
  // In a company that an older version has saved, schedules have other ids.
  db.Schedule.get(sampleId(`schedule ${name}`)) ?? db.Schedule.find({ name });

/**
 * A site as written by hand. `schedules` holds names, since ids exist only once the schedules are
 * added; an empty list leaves the site without a schedule.
 */
interface SampleSite {
  name: string;
  address: string;
  at: [geoLat: number, geoLong: number];
  wifi?: [ssid: string, bssid: string];
  note?: string;
  color?: string;
  rate?: number;
  schedules: ScheduleName[];
  timezone?: string;
}

/**
 * Site names must be unique, as they become the keys of `siteIds`. Two of them are repeated in the
 * `schedules` table of `create`: if only one side is renamed, that schedule silently gets no
 * default site.
 */
const sites: SampleSite[] = [
  {
    name: 'Harbour Street Restaurant',
    address: '12 Harbour Street, Portland, ME 04101',
    at: [43.6569, -70.2489],
    wifi: ['JuniperSalt-Staff', 'a4:2b:8c:11:5e:90'],
    note: 'Staff entrance is in the yard behind the building. Ring twice before 9 AM.',
    color: '#0EA5E9',
    rate: 18.5,
    schedules: ['Harbour Street'],
  },
  {
    name: 'Market Hall Counter',
    address: '28 Monument Way, Portland, ME 04101',
    at: [43.6579, -70.2588],
    wifi: ['MarketHall-Vendors', 'a4:2b:8c:11:5e:a7'],
    schedules: ['Market Hall'],
    rate: 17,
  },
  {
    name: 'Central Kitchen',
    address: '5 Anderson Street, Portland, ME 04101',
    at: [43.6662, -70.2521],
    note: 'Deliveries use the left dock. Hairnets are in the white cupboard.',
    color: '#F97316',
    schedules: ['Harbour Street', 'Market Hall'],
  },
  {
    name: 'East End Terrace',
    address: '1 Cutter Street, Portland, ME 04101',
    at: [43.6711, -70.2423],
    schedules: [],
  },
  {
    name: 'Airport Kiosk, Concourse B',
    address: '8500 Peña Boulevard, Denver, CO 80249',
    at: [39.8561, -104.6737],
    note: 'Allow twenty minutes for the security check. Bring your badge.',
    schedules: ['Airport Kiosk'],
    timezone: otherZone,
  },
];

/**
 * Split at each space, so a street name must be a single word. The 28 words give 28 shops.
 */
const shopStreets =
  'Acorn Birch Bridge Cedar Cherry Church Cliff Cove Elm Ferry Forest Garden Grove Hill Juniper Lake Lilac Maple Mason Meadow Oak Orchard Pine River School Spruce Summer Willow'.split(
    ' ',
  );

/**
 * Minutes in a day, because `addMinutes` counts in minutes: an age of 14 days becomes 20,160
 * minutes.
 */
const days = 24 * 60;

export const workspaceSample = defineSample({
  create(company) {
    const add = (
      name: WorkspaceName,
      ageInDays: number,
      {
        settings,
        ...fields
      }: Partial<Omit<Workspace, 'settings'>> & { settings?: Partial<Workspace['settings']> },
    ) => {
      // Order matters: `fields` comes after the defaults and so overrides them. `settings` is kept
      // apart to be merged over the default settings, where a plain spread would replace them with
      // a partial object.
      const { id } = company.db.Workspace.add({
        id: sampleId(`workspace ${name}`),
        workspaceId: null,
        name: names[name],
        timezone: homeZone,
        size: 'LESS_THAN_TEN',
        industry: 'FOOD_BEVERAGES',
        logoUrl: null,
        metadata: null,
        createdAt: addMinutes(company.now(), -ageInDays * days),
        ...fields,
        settings: { ...defaultWorkspaceSettings, ...settings },
      });
      const { db } = company.company.in(id);
      addRoles(db);
      return db;
    };

    const restaurants = add('restaurants', 640, {
      size: 'TWENTY_TO_FIFTY',
      logoUrl: 'sample/logo.png',
      metadata: {
        purpose: 'scheduling',
        payroll_provider: 'other',
        when_to_use: 'now',
        referrer: 'friend',
        current_workspace_get_started_step: 'TRY_WEB_APP',
      },
      settings: {
        facialClockIn: true,
        locationClockIn: true,
        locationClockInRadius: 200,
        wifiClockIn: true,
        birthdayReminder: true,
        hadDemo: true,
        hasSampleData: true,
        // Not applied by themselves: the timesheets wait for somebody to round them.
        timesheetRoundStartTimeToScheduledTimeIfEarlier: true,
        timesheetRoundStartTimeType: 'CLOSER',
        timesheetRoundStartTimeIncrement: 15,
        timesheetRoundEndTimeType: 'CLOSER',
        timesheetRoundEndTimeIncrement: 15,
        timesheetRoundBreakType: 'CLOSER',
        timesheetRoundBreakIncrement: 5,
      },
    });
    // Looks the workspace up again, so it must come after `add`. The flag is the code's
    // `requireApproval`, as the call in `catchUp` shows.
    newJoinCode(company.company.in(sampleWorkspace(company.db, 'restaurants').id), true);
    // Sites come before schedules, which need a site's id as their default. Their own
    // `scheduleIds` therefore start empty and are filled in below.
    const siteIds = new Map(
      sites.map(({ name, address, at, wifi, note, color, rate, timezone }) => [
        name,
        restaurants.JobSite.add({
          name,
          address,
          geoLat: at[0],
          geoLong: at[1],
          wifiSsid: wifi?.[0] ?? null,
          wifiBssid: wifi?.[1] ?? null,
          note: note ?? null,
          color: color ?? null,
          payRate: rate ? { rate, payUnit: 'HOUR' } : null,
          scheduleIds: [],
          timezone: timezone ?? null,
        }).id,
      ]),
    );
    // A null zone means that of the workspace when shifts are planned. Market Hall has no default
    // site, although two sites list it.
    const schedules: [ScheduleName, site: string | undefined, timezone: string | null][] = [
      ['Harbour Street', 'Harbour Street Restaurant', null],
      ['Market Hall', undefined, null],
      ['Airport Kiosk', 'Airport Kiosk, Concourse B', otherZone],
    ];
    for (const [name, site, timezone] of schedules) {
      const { id } = restaurants.Schedule.add({
        id: sampleId(`schedule ${name}`),
        name,
        default: name === 'Harbour Street',
        defaultJobSiteId: (site && siteIds.get(site)) || null,
        timezone,
      });
      for (const { name: siteName } of sites.filter((entry) => entry.schedules.includes(name))) {
        // Read afresh for every schedule, so that ids add up: Central Kitchen first gets Harbour
        // Street, then Market Hall beside it.
        const record = restaurants.JobSite.get(siteIds.get(siteName));
        if (record) restaurants.JobSite.update(record, { scheduleIds: [...record.scheduleIds, id] });
      }
    }
    // The shift sample finds 'Server', 'Bartender' and 'Line Cook' by name; after a renaming its
    // shifts would have no group.
    const positions: [name: string, color: string][] = [
      ['Server', '#007AFF'],
      ['Host', '#AF52DE'],
      ['Bartender', '#FF9500'],
      ['Barista', '#A2845E'],
      ['Line Cook', '#FF3B30'],
      ['Sous Chef', '#FF2D55'],
      ['Dishwasher', '#34C759'],
      ['Shift Lead', '#5856D6'],
    ];
    for (const [name, color] of positions)
      restaurants.Group.add({ name, color, userIds: [], archived: false });
    restaurants.Group.add({ name: 'Delivery Rider', color: '#8E8E93', userIds: [], archived: true });

    const bakery = add('bakery', 14, {
      metadata: {
        purpose: 'scheduling',
        payroll_provider: 'none',
        current_workspace_get_started_step: 'BUILD_YOUR_FIRST_SCHEDULE',
      },
      settings: {
        weekStartsOn: 0,
        typicalWorkDuration: 420,
        shiftStartTimeOffset: 240,
        shiftEndTimeOffset: 720,
        privateScheduling: true,
        unscheduledShifts: false,
        employeeAvailability: 'DISABLED',
        disabledFeatures: ['CRM'],
      },
    });
    // The other way round than above: the schedule comes first, so the site can name it at once,
    // and the default site is set by the update below.
    const { id: bakehouse } = bakery.Schedule.add({
      id: sampleId('schedule Bakehouse'),
      name: 'Bakehouse',
      default: true,
      defaultJobSiteId: null,
      timezone: null,
    });
    const { id: mill } = bakery.JobSite.add({
      name: 'Old Mill',
      address: '3 Mill Lane, Yarmouth, ME 04096',
      geoLat: 43.8006,
      geoLong: -70.1867,
      wifiSsid: null,
      wifiBssid: null,
      note: null,
      color: null,
      payRate: null,
      scheduleIds: [bakehouse],
      timezone: null,
    });
    bakery.Schedule.update(bakehouse, { defaultJobSiteId: mill });
    // The shops that it delivers to: more than one page of a list.
    for (const [index, street] of shopStreets.entries()) {
      // Shops stand in a grid, six to a column. Index 7, Cove, gets number 7 * 7 + 12 = 61,
      // latitude 43.79 + 0.004 and longitude -70.2 + 0.006.
      bakery.JobSite.add({
        name: `${street} Street Shop`,
        address: `${index * 7 + 12} ${street} Street, Yarmouth, ME 04096`,
        geoLat: 43.79 + (index % 6) * 0.004,
        geoLong: -70.2 + Math.floor(index / 6) * 0.006,
        wifiSsid: null,
        wifiBssid: null,
        note: null,
        color: null,
        payRate: null,
        scheduleIds: [],
        timezone: null,
      });
    }
    bakery.Group.add({ name: 'Baker', color: '#A2845E', userIds: [], archived: false });
    bakery.Group.add({ name: 'Cashier', color: '#007AFF', userIds: [], archived: false });

    const catering = add('catering', 0, {});
    catering.Schedule.add({ name: 'Events', default: true, defaultJobSiteId: null, timezone: null });
    // At most three of the seeded groups are taken, in their order; 'Driver' is added whatever
    // they are.
    for (const { name, color } of seedGroups('FOOD_BEVERAGES').slice(0, 3)) {
      catering.Group.add({ name, color, userIds: [], archived: false });
    }
    catering.Group.add({ name: 'Driver', color: '#34C759', userIds: [], archived: false });
  },
  /** A join code that has run out gets a successor; one that was switched off stays off. */
  catchUp({ db, company, now }) {
    const context = company.in(sampleWorkspace(db, 'restaurants').id);
    // A code that ends at this very moment counts as run out. If none has, nothing is added.
    const old = context.db.JoinCode.find(({ effectiveUntil }) => effectiveUntil <= now());
    if (old) newJoinCode(context, old.requireApproval);
  },
});
