/*
 * Manages the positions of a workspace and recommends some that fit its industry. A recommendation
 * has no record, only an id derived from its name; `positionId` turns it into a record once
 * somebody chooses it. Deleting a position archives it and takes its holders away, and creating or
 * choosing one of the same name brings the archived record back. Names are compared through
 * `sameName`, so two active positions can't be created with names that differ merely in case or
 * outer spaces.
 */
import { createHash } from 'node:crypto';
import { type Context, defineRules, refuse } from '#server/core';
import type { Row } from '#server/records';
import { activeAmong, isActive, isMember } from './members';

/** A position. */
export interface Group extends Row {
  name: string;
  color: string;
  /** Who holds it. */
  userIds: string[];
  archived: boolean;
}

interface Client extends Row {
  name: string;
}

declare module '#server/records' {
  interface Tables {
    Group: Group;
    Client: Client;
  }
}

/**
 * Handed out in turn and started again after the last, for recommendations as well as for new
 * positions without a colour.
 */
const colors = ['#007AFF', '#34C759', '#FF9500', '#AF52DE', '#FF3B30', '#5856D6', '#A2845E', '#FF2D55'];

/**
 * The names also make the ids of the recommendations: renaming one here changes its id, and an id
 * that a client still holds is then refused.
 */
const usual: Record<string, string[]> = {
  FOOD_BEVERAGES: ['Server', 'Cook', 'Bartender', 'Barista', 'Host', 'Dishwasher', 'Manager'],
  HOSPITALITY: ['Receptionist', 'Housekeeper', 'Concierge', 'Porter', 'Manager'],
  RETAIL: ['Sales Assistant', 'Cashier', 'Stock Keeper', 'Store Manager'],
  HEALTHCARE: ['Nurse', 'Care Assistant', 'Receptionist', 'Physician'],
  CLEANING: ['Cleaner', 'Team Lead', 'Driver'],
  CONSTRUCTION: ['Carpenter', 'Electrician', 'Labourer', 'Foreman'],
  LOGISTICS: ['Driver', 'Picker', 'Dispatcher', 'Warehouse Manager'],
  ENTERTAINMENT: ['Usher', 'Technician', 'Box Office', 'Security'],
  FIELD_SERVICES: ['Technician', 'Dispatcher', 'Supervisor'],
};

/** Positions that businesses of an industry usually have. */
export const seedGroups = (industry: string): { name: string; color: string }[] =>
  (usual[industry] ?? ['Employee', 'Team Lead', 'Manager']).map((name, index) => ({
    name,
    color: colors[index % colors.length] as string,
  }));

/** Recommended positions are no records yet, but the application tells them apart by an id as well. */
const seedId = (name: string) => createHash('sha256').update(name).digest('hex').slice(0, 16);

const sameName = (a: string, b: string) => a.trim().toLowerCase() === b.trim().toLowerCase();

/**
 * The position that somebody has chosen, by its id. One that was only recommended is the workspace's own from then on,
 * and has an id of its own.
 */
export function positionId<Id extends string | null | undefined>(
  { db, workspace }: Pick<Context, 'db' | 'workspace'>,
  id: Id,
): Id | string {
  // An empty id means no position and goes back as it came; the id of an existing record needs no
  // translation, even if that record is archived.
  if (!id || db.Group.get(id)) return id;
  // A hash can't be turned back into its name, so the recommendations of this industry are hashed
  // again until one matches.
  const seed = seedGroups(workspace.industry).find(({ name }) => seedId(name) === id);
  if (!seed) throw refuse('record_not_found', undefined, 'groupId');
  // The workspace may have this position under the same name already, perhaps archived. Reusing it
  // avoids a second record.
  const present = db.Group.find((group) => sameName(group.name, seed.name));
  const group = present
    ? db.Group.update(present, { archived: false })
    : db.Group.add({ ...seed, userIds: [], archived: false });
  return group.id;
}

export const groupRules = defineRules({
  types: {
    Group: {
      users: ({ userIds }, { db }) => activeAmong(db, userIds),
    },
  },
  queries: {
    groups({ filter }, { db, workspace }) {
      const state = filter?.state ?? 'ACTIVE';
      // For ACTIVE the right side is false, so unarchived positions pass; for ARCHIVED it is true.
      const groups = db.Group.list(({ archived }) => state === 'ALL' || archived === (state === 'ARCHIVED'));
      const { userId } = filter ?? {};
      // Recommendations are compared with the positions listed above. With the usual ACTIVE state,
      // an archived name is therefore recommended again, and choosing it restores the old record.
      return {
        userGroups: userId ? groups.filter((group) => group.userIds.includes(userId)) : null,
        workspaceGroups: groups,
        seedGroups: filter?.seed
          ? seedGroups(workspace.industry)
              .filter((seed) => !groups.some((group) => sameName(group.name, seed.name)))
              .map((seed) => ({ id: seedId(seed.name), userIds: [], ...seed }))
          : null,
      };
    },
  },
  mutations: {
    createGroups({ groupsInput }, { db, must }) {
      must.group();
      return groupsInput.map(({ name, color }) => {
        if (!name) throw refuse('invalid', 'Name is missing', 'name');
        const present = db.Group.find((group) => sameName(group.name, name));
        if (present && !present.archived) throw refuse('taken', `${present.name} exists already`, 'name');
        if (present) return db.Group.update(present, { archived: false, color: color ?? undefined });
        // Archived positions count too. With nine records the next colour is the one at index 9 %
        // 8 = 1, and several positions created in one request get successive colours.
        const next = colors[db.Group.list().length % colors.length] as string;
        return db.Group.add({ name, color: color || next, userIds: [], archived: false });
      });
    },
    updateGroup({ groupId, name, color, userIds }, { db, must }) {
      must.group();
      const group = db.Group.get(groupId);
      if (!group || group.archived) throw refuse('record_not_found', 'This position was deleted');
      if (!name) throw refuse('invalid', 'Name is missing', 'name');
      // The position itself is left out, so `cook` may become `Cook`. An archived position doesn't
      // block its name.
      if (db.Group.find((other) => other !== group && !other.archived && sameName(other.name, name))) {
        throw refuse('taken', `${name.trim()} exists already`, 'name');
      }
      if (userIds.some((id) => !isMember({ db }, id))) throw refuse('record_not_found');
      // Shifts are drawn with their position's colour and name.
      if (group.color !== color || group.name !== name) {
        for (const shift of db.Shift.list({ groupId })) db.Shift.touch(shift);
      }
      // Those who have left aren't shown, but may come back.
      const former = group.userIds.filter((id) => !isActive(db, id));
      // The set stores somebody who is named twice only once.
      return db.Group.update(group, { name, color, userIds: [...new Set([...userIds, ...former])] });
    },
    destroyGroup({ groupId }, { db, must }) {
      must.group();
      const group = db.Group.get(groupId);
      if (!group || group.archived) throw refuse('record_not_found');
      // Shifts and timesheets of the past go on naming it.
      return db.Group.update(group, { archived: true, userIds: [] });
    },
    updateWorkspaceGroups({ groupIds }, context) {
      const { db, must } = context;
      must.general('Company_Manage');
      // Recommendations become records here, before anything is archived. An unknown id is refused
      // at this point, while the old positions are still in place.
      const kept = groupIds.flatMap((id) => db.Group.get(positionId(context, id)) ?? []);
      for (const group of kept) db.Group.update(group, { archived: false });
      for (const group of db.Group.list({ archived: false })) {
        // Compares objects, not ids, and so relies on the table handing out the same object for
        // the same record.
        if (!kept.includes(group)) db.Group.update(group, { archived: true, userIds: [] });
      }
      return db.Group.list({ archived: false });
    },
  },
});
