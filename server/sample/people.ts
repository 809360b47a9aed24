/*
 * Creates the accounts of the sample company and their memberships in the workspaces. People the
 * code refers to stand in a keyed table and get an id computed from their key, so `person` and
 * `personName` can translate between the two; the rest of the staff come from a compact list and
 * have no such key. `create` joins both into one list, adds each user and then one membership for
 * each workspace named in the entry. Workspaces, schedules and groups should exist by then,
 * because memberships look them up by name.
 */
import { format } from 'date-fns';
import { addMinutes, type Database, defineSample, zoned } from '#server/core';
import type { ManagingSchedule, Membership, RoleCode, User } from '#server/records';
import { addMember, addUser } from '#server/rules/members';
import { pictureKey } from './files';
import { type ScheduleName, sampleId, sampleWorkspace, type WorkspaceName } from './workspaces';

/**
 * What somebody is in one workspace. An omitted field reaches `addMember` as undefined, so the
 * defaults are decided there and not here.
 */
interface Place {
  roles?: RoleCode[];
  schedules?: ScheduleName[];
  /**
   * Rights are given per schedule, and the two flags are independent of each other.
   */
  manages?: { schedule: ScheduleName; members: boolean; jobSites: boolean }[];
  /**
   * Names of groups in the workspace. A name that matches no group is dropped silently, so the
   * spelling must agree.
   */
  positions?: string[];
  state?: Membership['state'];
  /** Came with the sample data of the workspace. */
  sample?: boolean;
  /** Minutes a day and a week. */
  hours?: [day: number, week: number];
}

/**
 * One account with its places in the workspaces. An empty `in` makes an account that belongs
 * nowhere, and a missing e-mail or phone is stored as null.
 */
interface SamplePerson {
  name: string;
  email?: string;
  phone?: string;
  /** A picture in `photos/`, or a key of the file storage. */
  photo?: string;
  /**
   * As yyyy-MM-dd, without a time: `create` appends midnight in UTC.
   */
  birthday?: string;
  /** How many days ago they joined. */
  since?: number;
  language?: string;
  in: { [W in WorkspaceName]?: Place };
}

const cook = ['Line Cook'];
const server = ['Server'];
/**
 * One entry with both rights for each schedule given, in the shape of `manages`.
 */
const allRights = (...schedules: ScheduleName[]) =>
  schedules.map((schedule) => ({ schedule, members: true, jobSites: true }));

/**
 * Everybody who can sign in, by e-mail or phone; the code lies in the outbox. The keys are only names for
 * the code: `person(db, 'owner')`.
 */
const people = {
  /** May do everything in the restaurants. */
  owner: {
    name: 'Helen Marsh',
    email: 'helen@juniperandsalt.example',
    phone: '+12075550101',
    photo: 'helen',
    birthday: '1979-03-14',
    in: { restaurants: { roles: ['OWNER'], schedules: ['Harbour Street'] } },
  },
  /** Manages two schedules with all rights. */
  manager: {
    name: 'Marcus Reed',
    email: 'marcus@juniperandsalt.example',
    phone: '+12075550102',
    photo: 'marcus',
    birthday: '1986-08-02',
    in: {
      restaurants: {
        roles: ['SCHEDULE_MANAGER', 'EMPLOYEE'],
        schedules: ['Harbour Street', 'Market Hall'],
        manages: allRights('Harbour Street', 'Market Hall'),
        positions: ['Shift Lead'],
        hours: [480, 2400],
      },
    },
  },
  /** Manages Harbour Street only, without rights on its members. */
  shiftPlanner: {
    name: 'Sofia Lindqvist',
    email: 'sofia@juniperandsalt.example',
    phone: '+12075550103',
    photo: 'sofia',
    birthday: '1991-11-23',
    in: {
      restaurants: {
        roles: ['SCHEDULE_MANAGER', 'EMPLOYEE'],
        schedules: ['Harbour Street'],
        manages: [{ schedule: 'Harbour Street', members: false, jobSites: false }],
        positions: ['Host', 'Shift Lead'],
      },
    },
  },
  /** Manages the schedule in the other time zone. */
  kioskManager: {
    name: 'Daniel Okafor',
    email: 'daniel@juniperandsalt.example',
    phone: '+12075550104',
    birthday: '1983-01-30',
    since: 60,
    in: {
      restaurants: {
        roles: ['SCHEDULE_MANAGER', 'EMPLOYEE'],
        schedules: ['Airport Kiosk'],
        manages: allRights('Airport Kiosk'),
        positions: ['Barista', 'Shift Lead'],
      },
    },
  },
  payroll: {
    name: 'Grace Turner',
    email: 'grace@juniperandsalt.example',
    phone: '+12075550105',
    photo: 'grace',
    birthday: '1975-06-09',
    in: { restaurants: { roles: ['PAYROLL_ADMIN', 'EMPLOYEE'] } },
  },
  /** The employee whose days are fullest: has a shift to clock in to. */
  employee: {
    name: 'Emma Castillo',
    email: 'emma@juniperandsalt.example',
    phone: '+12075550106',
    photo: 'emma',
    birthday: '1998-05-17',
    in: {
      restaurants: {
        schedules: ['Harbour Street', 'Market Hall'],
        positions: ['Server', 'Bartender'],
        hours: [480, 2400],
      },
    },
  },
  contractor: {
    name: 'Leo Ferrari',
    email: 'leo@ferrari-events.example',
    phone: '+12075550107',
    birthday: '1989-09-01',
    since: 3,
    in: { restaurants: { roles: ['CONTRACTOR'], schedules: ['Market Hall'], positions: ['Bartender'] } },
  },
  inTwoWorkspaces: {
    name: 'Nina Kowalski',
    email: 'nina.kowalski@mail.example',
    phone: '+12075550108',
    photo: 'nina',
    birthday: '1995-12-04',
    in: {
      restaurants: { schedules: ['Harbour Street'], positions: cook },
      bakery: { roles: ['SCHEDULE_MANAGER'], schedules: ['Bakehouse'], manages: allRights('Bakehouse') },
    },
  },
  inThreeWorkspaces: {
    name: 'Omar Haddad',
    email: 'omar.haddad@mail.example',
    phone: '+12075550109',
    photo: 'omar',
    birthday: '1990-02-19',
    in: {
      restaurants: { schedules: ['Market Hall'], positions: ['Barista'] },
      bakery: { schedules: ['Bakehouse'], positions: ['Baker'] },
      catering: { schedules: ['Events'], positions: ['Driver'] },
    },
  },
  /** Has an account, but belongs to no workspace. */
  withoutWorkspace: { name: 'Ivy Chen', email: 'ivy.chen@mail.example', phone: '+12075550110', in: {} },
  deactivated: {
    name: 'Paul Novak',
    email: 'paul.novak@mail.example',
    phone: '+12075550111',
    in: { restaurants: { state: 'DEACTIVATED', positions: ['Dishwasher'] } },
  },
  pending: {
    name: 'Ruth Alvarez',
    email: 'ruth.alvarez@mail.example',
    phone: '+12075550112',
    in: { restaurants: { state: 'PENDING' } },
  },
  rejected: {
    name: 'Tom Becker',
    email: 'tom.becker@mail.example',
    phone: '+12075550113',
    in: { restaurants: { state: 'REJECTED' } },
  },
  /** Their photo has gone from the storage. */
  withDeadPhoto: {
    name: 'Priya Raman',
    email: 'priya@juniperandsalt.example',
    phone: '+12075550114',
    photo: 'avatars/gone.jpg',
    birthday: '1997-07-21',
    since: 10,
    in: { restaurants: { schedules: ['Harbour Street'], positions: server } },
  },
  /** Has no address of their own yet, and clocks in at the kiosk. */
  withoutEmail: {
    name: 'Walter Quinn',
    phone: '+12075550115',
    in: { restaurants: { schedules: ['Harbour Street'], positions: ['Dishwasher'] } },
  },
  /** One of those who disappear with the sample data. */
  sample: {
    name: 'Alex Rivers',
    email: 'alex.rivers@sample.norvik.example',
    in: { restaurants: { schedules: ['Market Hall'], positions: server, sample: true } },
  },
  /** Opened a bakery two weeks ago. Her weeks start on Sunday. */
  newOwner: {
    name: 'Chloe Dubois',
    email: 'chloe@oldmillbakery.example',
    phone: '+12075550116',
    photo: 'chloe',
    birthday: '1988-10-12',
    since: 14,
    language: 'fr',
    in: { bakery: { roles: ['OWNER'], schedules: ['Bakehouse'] } },
  },
  /** Has just signed up: nothing is set up yet. */
  justSignedUp: {
    name: 'Samuel Adeyemi',
    since: 0,
    email: 'samuel@lanterncatering.example',
    phone: '+12075550117',
    in: { catering: { roles: ['OWNER'] } },
  },
} satisfies Record<string, SamplePerson>;

/** The rest of the staff: enough for lists of more than one page. */
const staff: [name: string, photo: string | undefined, schedules: ScheduleName[], positions: string[]][] = [
  ['Aisha Bello', 'aisha', ['Harbour Street'], ['Server']],
  ['Ben Whitaker', undefined, ['Harbour Street'], ['Bartender']],
  ['Camila Ortiz', 'camila', ['Harbour Street'], ['Host']],
  ['Dmitri Volkov', undefined, ['Harbour Street'], ['Sous Chef', 'Line Cook']],
  ['Elif Aydin', undefined, ['Harbour Street', 'Market Hall'], ['Server']],
  ['Felix Grant', 'felix', ['Harbour Street'], cook],
  ['Hana Suzuki', undefined, ['Harbour Street'], server],
  ['Isaac Boateng', undefined, ['Harbour Street'], cook],
  ['Jade Nguyen', 'jade', ['Market Hall'], ['Barista']],
  ['Kieran Walsh', undefined, ['Market Hall'], ['Barista', 'Shift Lead']],
  ['Lucia Romano', undefined, ['Market Hall'], server],
  ['Mateo Silva', 'mateo', ['Market Hall'], cook],
  ['Noah Fischer', undefined, ['Market Hall'], ['Dishwasher']],
  ['Olivia Grant', undefined, ['Market Hall'], ['Host']],
  ['Quentin Harris', undefined, ['Airport Kiosk'], ['Barista']],
  ['Rosa Delgado', undefined, ['Airport Kiosk'], ['Barista']],
  ['Theo Lambert', undefined, ['Airport Kiosk'], ['Barista']],
  ['Yara Haddad-Montgomery', undefined, ['Harbour Street', 'Market Hall', 'Airport Kiosk'], ['Shift Lead']],
];

/** As older versions stored them, from abroad, and not readable at all. */
const unusualPhones: Record<string, string> = {
  'Jade Nguyen': 'VN__84__912345678',
  'Theo Lambert': '+33612345678',
  'Noah Fischer': 'ask Lucia',
};

/**
 * The table is checked with `satisfies` and not given a wider type, so its keys stay literal and a
 * misspelled name in `person(db, …)` does not compile.
 */
export type PersonName = keyof typeof people;

/**
 * The way back from an id to its key, worked out when the module loads. Only the keyed table is in
 * it, so for the rest of the staff `personName` gives undefined.
 */
const namesForCode = new Map(Object.keys(people).map((name) => [sampleId(`person ${name}`), name]));

/** What the code calls somebody, if they have such a name. */
export const personName = (id: string): string | undefined => namesForCode.get(id);

/** Somebody of the sample company: `person(db, 'manager')`. */
export function person(db: Database, name: PersonName): User {
  // The id is computed again from the key, so renaming a key changes the id. This works only after
  // `peopleSample` has run on the same database; until then the error below is thrown, which lets
  // callers use `.id` without a check.
  const found = db.User.get(sampleId(`person ${name}`));
  if (!found) throw new Error(`The sample company has no ${name}.`);
  return found;
}

/**
 * Runs after the workspaces and before whatever calls `person`. Everything is dated back from the
 * company's clock, and only the birthday of one colleague depends on the current date.
 */
export const peopleSample = defineSample({
  create(company) {
    // Keyed people come first with a fixed id, the staff follow without one. The position counts
    // later for the joining date, so an entry put in the middle moves everybody after it. Staff
    // addresses use the first name alone, so two people with the same first name would share one.
    // The birthday formula stays within 28 days and is valid in every month: index 5 gives 1984 +
    // 15, month 02, day 28, that is 1999-02-28.
    const all: (SamplePerson & { id?: string })[] = [
      ...Object.entries(people).map(([name, entry]) => ({ ...entry, id: sampleId(`person ${name}`) })),
      ...staff.map(([name, photo, schedules, positions], index) => ({
        name,
        photo,
        email: `${name.split(' ')[0]?.toLowerCase()}@juniperandsalt.example`,
        phone: unusualPhones[name] ?? `+120755502${String(index + 10)}`,
        birthday: `${1984 + ((index * 7) % 20)}-${twoDigits((index * 5) % 12)}-${twoDigits((index * 11) % 28)}`,
        in: { restaurants: { schedules, positions } },
      })),
    ];
    // Somebody always has their birthday today.
    const today = zoned(company.now(), sampleWorkspace(company.db, 'restaurants').timezone);
    // Staff entries are built anew on each run, so changing this one does not touch the table
    // above. The day is taken in the time zone of the restaurants, since near midnight UTC may
    // already have another date. 1996 was a leap year, which keeps 02-29 valid.
    const birthdayChild = all.find(({ name }) => name === 'Aisha Bello');
    if (birthdayChild) birthdayChild.birthday = `1996-${format(today, 'MM-dd')}`;
    for (const [index, entry] of all.entries()) {
      // Without `since`, people joined 500 days ago, less nine for each position: index 2 gives
      // 482 days. `??` matters here, because a `since` of 0 means just now and must not fall back
      // to that formula.
      const createdAt = addMinutes(company.now(), -(entry.since ?? 500 - index * 9) * 24 * 60);
      // Only the first word is the first name; the remaining words together form the last name,
      // which is null when there are none.
      const [firstName = '', ...rest] = entry.name.split(' ');
      const user = addUser(company.db, {
        id: entry.id,
        name: entry.name,
        firstName,
        lastName: rest.join(' ') || null,
        email: entry.email ?? null,
        phoneNumber: entry.phone ?? null,
        hasSignedIn: Boolean(entry.email) && !Object.values(entry.in).some(isOnlyListed),
        avatarUrl: entry.photo ? photoKey(entry.photo) : null,
        birthday: entry.birthday ? `${entry.birthday}T00:00:00.000Z` : null,
        language: entry.language ?? 'en',
        timezone: sampleWorkspace(company.db, 'restaurants').timezone,
        createdAt,
        updatedAt: createdAt,
      });
      // `Object.entries` loses the type of the keys, hence the cast. Somebody in three workspaces
      // gets three memberships that share one user.
      for (const [name, place] of Object.entries(entry.in) as [WorkspaceName, Place][]) {
        // Schedules and groups below are looked up through this context, so an equal name in
        // another workspace is not mixed up with them.
        const context = company.company.in(sampleWorkspace(company.db, name).id);
        const { db } = context;
        // An unknown schedule gives an empty id and no error, so a wrong name shows up only later.
        const idOf = (schedule: ScheduleName) => db.Schedule.find({ name: schedule })?.id ?? '';
        // Groups are chosen by name from those of the workspace; without positions the test is
        // false for each group and the list is empty. `settings` stays undefined unless hours are
        // given, where 480 and 2400 are minutes, eight hours a day and forty a week.
        const membership = addMember(context, user, {
          state: place.state,
          sampleUser: place.sample,
          roles: place.roles,
          scheduleIds: place.schedules?.map(idOf),
          groupIds: db.Group.list((group) => Boolean(place.positions?.includes(group.name))).map(
            ({ id }) => id,
          ),
          managingSchedules: place.manages?.map(
            ({ schedule, members, jobSites }): ManagingSchedule => ({
              scheduleId: idOf(schedule),
              manageMembers: members,
              manageJobSites: jobSites,
            }),
          ),
          settings: place.hours && {
            typicalWorkDuration: place.hours[0],
            maxDurationPerWeek: place.hours[1],
          },
        });
        // The joining date is not among the values passed to `addMember`, so it is set afterwards
        // to match that of the account.
        db.Membership.update(membership, { createdAt });
      }
    }
  },
});

/** Invented, or never let in. */
const isOnlyListed = ({ sample, state }: Place) => sample || state === 'PENDING' || state === 'REJECTED';

/**
 * Takes an index that starts at zero, so 0 becomes "01" and 11 becomes "12", as months and days
 * need it.
 */
const twoDigits = (index: number) => String(index + 1).padStart(2, '0');

/**
 * The slash tells the two forms apart: a bare "name" becomes "sample/name.png", while
 * "avatars/gone.jpg" is used as it is. Nobody checks that the file exists, which is what makes a
 * dead photo possible.
 */
const photoKey = (photo: string) => (photo.includes('/') ? photo : pictureKey(photo));
