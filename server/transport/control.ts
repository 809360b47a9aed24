/*
 * Builds a table of handlers keyed by method and name, such as "POST reset", which the HTTP server
 * looks up after cutting the control path off the address. A handler is given the parsed JSON body
 * and returns a plain value that the server sends as JSON. The handlers share the one company
 * passed in and act on its database, clock and faults directly, so a change is there for the next
 * request. A ControlError thrown here reaches the caller as a 400 with its sentence.
 */
import type { Company } from '#server/core/company';
import { type Fault, faultKinds } from '#server/core/faults';
import { isTime } from '#server/core/times';
import { openSession } from '#server/rules/session';
import { type PersonName, personName } from '#server/sample/people';
import { loadSampleScreens, prepareScreen } from '#server/sample/screens';

export const controlPath = '/control/';

/** A wish that can't be granted, told in one sentence. */
export class ControlError extends Error {}

/**
 * The body is whatever JSON was posted, so a handler has to check or convert the fields it uses.
 */
type Answer = (body: Record<string, unknown>) => unknown;

/** What the test panel and the journeys steer: people, messages, faults and the time. */
export function controls(company: Company, disconnect: () => void): Record<string, Answer> {
  const { db, clock, faults } = company;
  const time = () => ({ now: clock.now().toISOString() });
  // Read once from the machine's clock and not the company's, so it stays the same through clock
  // changes and resets until a new table is built.
  const startedAt = Date.now();
  return {
    'GET start': () => ({ startedAt }),
    'GET outbox': () => db.Message.list().reverse(),
    'DELETE outbox': () => {
      for (const message of db.Message.list()) db.Message.remove(message);
      return [];
    },
    'GET people': () =>
      db.User.list().map(({ id, name, email, phoneNumber, avatarUrl, language }) => ({
        id,
        as: personName(id),
        name,
        email,
        phoneNumber,
        avatarUrl: avatarUrl && company.files.url(avatarUrl),
        language,
        workspaces: db.Membership.list({ userId: id }).map(({ workspaceId, state }) => ({
          id: workspaceId,
          name: db.Workspace.get(workspaceId)?.name,
          state,
          roles: db.RolesUser.list({ userId: id, workspaceId }).map(
            ({ roleId }) => db.Role.get(roleId)?.code,
          ),
        })),
      })),
    'GET places': () =>
      db.JobSite.list().map(({ name, geoLat, geoLong, wifiSsid, wifiBssid }) => ({
        name,
        lat: geoLat,
        long: geoLong,
        networks: wifiSsid && wifiBssid ? [{ ssid: wifiSsid, bssid: wifiBssid }] : [],
      })),
    'POST sign-in': ({ userId, email, workspaceId }) => {
      const user = db.User.find(userId ? { id: String(userId) } : { email: String(email) });
      if (!user) throw new ControlError('Nobody here has this id or address.');
      const workspaces = company.workspacesOf(user);
      // Without a workspaceId the first workspace in the list is taken. An id outside the list
      // finds nothing, just as an empty list does, and both end in the error below.
      const workspace = workspaceId ? workspaces.find(({ id }) => id === workspaceId) : workspaces[0];
      if (!workspace) throw new ControlError(`${user.name} may not enter this workspace.`);
      const token = openSession(company, user);
      return { ...token, userId: user.id, workspaceId: workspace.id };
    },
    'GET screens': () => loadSampleScreens().rows,
    'POST screen': ({ name, as }) => {
      const row = loadSampleScreens().rows.find((each) => each.name === name);
      if (!row) throw new ControlError(`No screens.sample.ts has the row ${name}.`);
      // The row is spread first so that a person named in the request replaces the row's own.
      const { user, workspaceId, params } = prepareScreen(company, {
        ...row,
        as: (as as PersonName) ?? row.as,
      });
      const session = user && { ...openSession(company, user), workspaceId };
      return { route: row.route, params, session, walkthrough: row.walkthrough, viewedTour: row.viewedTour };
    },
    'GET faults': () => faults.list(),
    'POST faults': (body) => {
      const fault = body as unknown as Fault;
      if (!fault.operation || !faultKinds.includes(fault.kind)) {
        throw new ControlError(`A fault needs an operation and a kind: ${faultKinds.join(', ')}.`);
      }
      faults.add(fault);
      return faults.list();
    },
    'DELETE faults': () => {
      faults.clear();
      return [];
    },
    'POST disconnect': () => {
      disconnect();
      return {};
    },
    'GET clock': time,
    'POST clock': ({ time: chosen, still, advance }) => {
      if (typeof advance === 'number') {
        // The unit is minutes, so 480 moves the clock by eight hours. The check comes before the
        // move, so a refused jump leaves the clock as it was.
        if (!isTime(+clock.now() + advance * 60_000)) throw new ControlError('The clock can’t go that far.');
        clock.advance(advance);
      } else if (typeof chosen === 'string') {
        if (!isTime(Date.parse(chosen))) throw new ControlError(`"${chosen}" is not a time.`);
        clock.set(chosen, { still: still === true });
      } else clock.reset();
      // Reached after moving, setting or resetting the clock, but not after a refused wish, which
      // has thrown by then.
      company.keepUp();
      return time();
    },
    'POST reset': () => {
      faults.clear();
      company.reset();
      return time();
    },
  };
}
