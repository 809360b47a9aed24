/*
 * Creates workspaces and changes their details and settings. A signup checks its input, adds the
 * owner's account and the workspace row, fills the workspace through setUp and then signs the
 * owner in; that order matters, as each step uses rows from the one before. The other mutations
 * act on the workspace of the context, and require Company_Manage.
 */
import { ZonedTime } from '#/core/time/ZonedTime';
import { type Database, defineRules, refuse, type WorkspaceContext } from '#server/core';
import { Refusal, type RefusalError } from '#server/core/refusal';
import type { User } from '#server/records';
import { seedGroups } from './groups';
import { addMember, addUser, readAddress } from './members';
import { addFixedChannels, joinFixedChannels } from './messages';
import { moveClocks } from './moveClocks';
import { addSampleData, removeSampleData } from './sampleData';
import { openSession } from './session';
import { addWorkspaceSteps, metadataOf } from './steps';
import { changedSettings, checkUpload } from './users';
import { addLeaveCategories, addRoles, defaultWorkspaceSettings } from './workspaceDefaults';

/** What every workspace has from its first day. */
function setUp(context: WorkspaceContext, owner: User): void {
  // The order counts: addMember needs the OWNER role and the id of the first schedule, and the
  // fixed channels have to exist before the owner joins them. Groups start without people.
  const { db, workspace } = context;
  addRoles(db);
  addLeaveCategories(db);
  addWorkspaceSteps(db);
  const { id } = db.Schedule.add({ name: workspace.name, default: true, defaultJobSiteId: null });
  for (const seed of seedGroups(workspace.industry)) db.Group.add({ ...seed, userIds: [], archived: false });
  addMember(context, owner, { roles: ['OWNER'], scheduleIds: [id] });
  addFixedChannels(context, owner.id);
  joinFixedChannels(context, owner);
}

/**
 * Gathers both errors before it throws, so somebody whose email and number are both in use learns
 * so at once. The email is compared without regard to case, the number exactly as given.
 */
function checkNewOwner(db: Database, email: string, phoneNumber: string | undefined): void {
  const errors: RefusalError[] = [];
  if (db.User.find((user) => user.email?.toLowerCase() === email.toLowerCase())) {
    errors.push({
      type: 'email_already_exists',
      fullMessage: `${email} has an account already`,
      attribute: 'email',
    });
  }
  if (phoneNumber && db.User.find({ phoneNumber })) {
    const fullMessage = `${phoneNumber} has an account already`;
    errors.push({ type: 'phone_number_already_exists', fullMessage, attribute: 'phoneNumber' });
  }
  if (errors.length > 0) throw new Refusal(errors);
}

export const workspaceRules = defineRules({
  types: {
    Workspace: {
      logoUrl: ({ logoUrl }, { company }) => logoUrl && company.files.url(logoUrl),
      metadata: (workspace, { company }) => metadataOf(company, workspace),
    },
  },
  mutations: {
    updateWorkspace({ workspaceId, metadata, logoKey, ...input }, context) {
      const { db, workspace, must, company } = context;
      // The id sent only confirms which workspace is meant. It can't reach another one, as the
      // change goes to the row of the context.
      if (workspaceId !== workspace.id) throw refuse('record_not_found');
      must.general('Company_Manage');
      // A name left out stays, while an empty one or null is refused.
      if (input.name !== undefined && !input.name) throw refuse('invalid', 'Name is missing', 'name');
      if (input.timezone && !ZonedTime.isZone(input.timezone)) {
        throw refuse('invalid', `There is no time zone ${input.timezone}`, 'timezone');
      }
      checkUpload({ company }, logoKey);
      // Runs before the update below, while the row still holds the old zone. From Europe/Berlin
      // to Europe/Lisbon, formerTimezone becomes Europe/Berlin and only then is timezone
      // overwritten. Sending the present zone again moves nothing.
      if (input.timezone && input.timezone !== workspace.timezone) {
        moveClocks(context, input.timezone);
        db.Workspace.update(workspace, { formerTimezone: workspace.timezone });
      }
      // Undefined leaves a field as it is, so null for the zone, industry, size or logo changes
      // nothing. Metadata is merged by key: {a: 1} with {b: 2} sent becomes {a: 1, b: 2}, and a
      // key sent again takes the new value.
      return db.Workspace.update(workspace, {
        name: input.name,
        timezone: input.timezone ?? undefined,
        industry: input.industry ?? undefined,
        size: input.size ?? undefined,
        logoUrl: logoKey ?? undefined,
        // Each caller sends only the keys it knows.
        metadata: metadata ? { ...workspace.metadata, ...(metadata as object) } : undefined,
      });
    },
    updateWorkspaceSettings({ workspaceId, clientMutationId: _, ...changes }, { db, workspace, must }) {
      if (workspaceId !== workspace.id) throw refuse('record_not_found');
      must.general('Company_Manage');
      // Names that aren't among the stored settings, and those sent as null, are dropped by
      // changedSettings.
      return db.Workspace.update(workspace, { settings: changedSettings(workspace.settings, changes) });
    },
    createWorkspaceSampleData(_, context) {
      context.must.general('Company_Manage');
      addSampleData(context);
      return true;
    },
    destroyWorkspaceSampleData(_, context) {
      context.must.general('Company_Manage');
      removeSampleData(context);
      return true;
    },
  },
  openMutations: {
    signupWorkspace({ owner, workspace: business }, context) {
      const { company } = context;
      const { db } = company;
      const name = owner.name.trim();
      if (!name) throw refuse('invalid', 'Name is missing', 'name');
      const email = readAddress(owner.email);
      if (!business.name) throw refuse('invalid', 'Name is missing', 'workspaceName');
      checkNewOwner(db, email, owner.phoneNumber ?? undefined);
      // The first word is the first name and the rest the last name: "A B C" gives "A" and "B C".
      // A single word leaves the last name null.
      const [firstName = name, ...rest] = name.split(/\s+/);
      // An unknown zone doesn't stop a signup, unlike in updateWorkspace; the workspace then
      // starts in UTC.
      const timezone = ZonedTime.isZone(business.timezone) ? business.timezone : 'UTC';
      const user = addUser(db, {
        name,
        firstName,
        lastName: rest.join(' ') || null,
        email,
        phoneNumber: owner.phoneNumber ?? null,
        timezone,
      });
      // The default settings are copied, so that this row doesn't share one object with other
      // workspaces.
      const workspace = db.Workspace.add({
        workspaceId: null,
        name: business.name,
        timezone,
        size: business.size ?? 'LESS_THAN_TEN',
        industry: business.industry ?? 'OTHER',
        logoUrl: null,
        metadata: (business.metadata as Record<string, unknown> | undefined) ?? null,
        settings: { ...defaultWorkspaceSettings },
      });
      // Needs a context of the new workspace, which can only be made once its row has an id.
      setUp(company.in(workspace.id), user);
      const token = openSession(company, user);
      context.signIn(user, workspace);
      return { jwtPayload: { ...token, whoami: user }, workspace };
    },
  },
});
