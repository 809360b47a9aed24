/*
 * Runs the app on a simulated phone against an HTTP server on the same machine, over a line that a
 * test can cut and restore. Before each test the company, server, line and app are made anew, in
 * that order since each builds on the one before, and a user signs in. The helpers share these
 * variables, so after a restart they act on the new app. The test follows one punch from the cache
 * through the saved queue to the company's records.
 */
import type { AddressInfo } from 'node:net';
import { type RunningApp, SimulatedPhone } from '#/testing/simulatedPhone';
import { unreliableLine } from '#/testing/unreliableLine';
import { Company } from '#server/core/company';
import type { Fault } from '#server/core/faults';
import { allRules } from '#server/rules';
import { smallCompany } from '#server/testing/smallCompany';
import { createHttpServer } from '#server/transport/http';

type PunchType = 'CLOCK_IN' | 'CLOCK_OUT' | 'FINISH';

const { device, setOnline } = SimulatedPhone;
const dayStart = Date.now() - 6 * 3_600_000;
/**
 * Minutes count from six hours before the run, so at(60) lies about five hours back. The odd 123
 * milliseconds would expose a time that was rounded to seconds on its way.
 */
const at = (minutes: number) => new Date(dayStart + minutes * 60_000 + 123).toISOString();

let company: Company;
let server: ReturnType<typeof createHttpServer>;
let line: Awaited<ReturnType<typeof unreliableLine>>;
let app: RunningApp;

beforeAll(() => {
  SimulatedPhone.mockPlatform();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

beforeEach(async () => {
  SimulatedPhone.reset();
  company = new Company(allRules, [smallCompany]);
  company.reset();
  server = createHttpServer(company, { folders: {} });
  // Port 0 lets the system pick a free port, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  line = await unreliableLine((server.address() as AddressInfo).port);
  // The app gets the address of the line and not of the server, or cutting the line would change
  // nothing.
  const address = `http://127.0.0.1:${line.port}`;
  company.files.origin = address;
  device.buildSettings.API_ENDPOINT = `${address}/graphql`;
  device.buildSettings.API_ENDPOINT_ANDROID = `${address}/graphql`;
  app = await SimulatedPhone.startApp();
  await signIn('emil');
});

afterEach(async () => {
  app.kill();
  await line.close();
  // `close` waits for open connections, so kept-alive ones have to end first.
  server.closeAllConnections();
  await new Promise((resolve) => server.close(resolve));
});

async function signIn(userId: string) {
  await app.signIn(company, userId, 'cafe');
  // Brings the card into the cache, where `shownCard` looks without asking the server.
  await app.GraphqlClientSetup.client.query({
    query: app.TimeCardOperations.TimeCardQuery,
    variables: { id: 'card' },
  });
}

function signOut() {
  const { AppAction, AppStoreSetup } = app;
  const { dispatch } = AppStoreSetup.store;
  dispatch(AppAction.Session.SignOut());
  dispatch(AppAction.Session.SetWorkspace(undefined));
  dispatch(AppAction.Session.SetUser(undefined));
  dispatch(AppAction.Session.SetUserToken(undefined));
}

async function restart() {
  // The next app knows only what has reached the storage, so the kill waits for that.
  await app.StorePersistence.whenSaved();
  app.kill();
  app = await SimulatedPhone.startApp();
}

async function until(isSo: () => boolean, what = String(isSo)) {
  // Gives up after 500 looks 10 ms apart, about five seconds.
  for (let attempt = 0; attempt < 500; attempt++) {
    if (isSo()) return;
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
  throw new Error(`Never: ${what}`);
}

const send = (
  mutation: 'SyncTimeCardPunchesMutation' | 'SyncTimeCardPunchAttachmentMutation',
  input: object,
  key: string,
) =>
  app.GraphqlClientSetup.client.mutate({
    mutation: app.TimeCardOperations[mutation],
    variables: { input } as never,
    fetchPolicy: 'no-cache',
    context: { norkContext: { operationId: `${mutation}_card_${key}__${Math.random()}` } },
  });

const punch = (punchType: PunchType, atTime: string) =>
  send('SyncTimeCardPunchesMutation', { punches: [{ timeCardId: 'card', atTime, punchType }] }, atTime);

function takeSelfie(atTime: string) {
  const photoKey = `file:///photos/${atTime}.jpg`;
  device.files.set(photoKey, new Blob(['a face'], { type: 'image/jpeg' }));
  return send('SyncTimeCardPunchAttachmentMutation', { timeCardId: 'card', atTime, photoKey }, atTime);
}

const shownCard = () => app.CacheRecords.readFragment(app.GraphqlCache.cache, app.FullTimeCard, 'card');
const arrived = () => company.db.TimeCardPunch.list().map(({ punchType, atTime }) => [punchType, atTime]);

test('a punch made offline is saved before it shows, outlasts a restart and arrives with its own time', async () => {
  line.cut();
  setOnline(false);
  // Not awaited, so that the next line sees the card before the punch is saved.
  punch('CLOCK_IN', at(0));
  expect(shownCard()?.state).toBe('READY');
  await until(() => shownCard()?.state === 'CLOCKED_IN');
  // Read as soon as the card has changed: the queue must be in the storage by then.
  const saved = (await app.LocalStorage.AppState.get()) as { apolloQueue: { queue: object[] } };
  expect(saved.apolloQueue.queue).toMatchObject([
    { name: 'SyncTimeCardPunchesMutation', userId: 'emil', workspaceId: 'cafe' },
  ]);

  SimulatedPhone.setAppState('background');
  await app.persistor.save();
  await restart();
  expect(shownCard()).toMatchObject({ state: 'CLOCKED_IN', startTime: new Date(at(0)) });
  expect(shownCard()?.punches[0]?.id).toContain('optimistic@');

  line.restore();
  setOnline(true);
  await until(() => app.getQueue().length === 0);
  expect(arrived()).toEqual([['CLOCK_IN', at(0)]]);
  expect(shownCard()?.punches).toHaveLength(1);
  // The server's id has taken the place of the optimistic one, and the single punch above shows
  // that it didn't join it as a second.
  expect(shownCard()?.punches[0]?.id).toBe(company.db.TimeCardPunch.list()[0]?.id);
});
