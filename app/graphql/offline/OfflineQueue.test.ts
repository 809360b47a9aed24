/*
 * Runs the application on a simulated phone against a real server, behind a line that can be cut,
 * to see that punches and selfies arrive once and in order whatever happens between. The tests
 * send through the Apollo client or the hooks of a screen, then compare three places: the card in
 * the phone's cache, the queue, and the server's database. `device` outlasts a kill, as storage
 * does, while `app` is replaced by each start, so the helpers read it when they are called. Single
 * mishaps come first; at the end random steps mix them, repeatable by their seed.
 */
import type { AddressInfo } from 'node:net';
import type { DocumentNode } from '@apollo/client';
import type * as TestingLibrary from '@testing-library/react-native';
import { parse } from 'graphql';
import type * as React from 'react';
import type * as SyncHooks from '#/graphql/offline/TimeCardSyncHooks';
import { type RunningApp, SimulatedPhone } from '#/testing/SimulatedPhone';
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
 * Counts from six hours before the tests were loaded, so `at(300)` is still an hour in the past.
 * The 123 milliseconds would show any rounding to whole seconds on the way.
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

async function setUp() {
  SimulatedPhone.reset();
  company = new Company(allRules, [smallCompany]);
  company.reset();
  server = createHttpServer(company, { folders: {} });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  line = await unreliableLine((server.address() as AddressInfo).port);
  // Everything is given the line's address and not the server's own, otherwise a cut would not be
  // felt. The settings are filled in before the application starts.
  const address = `http://127.0.0.1:${line.port}`;
  company.files.origin = address;
  device.buildSettings.API_ENDPOINT = `${address}/graphql`;
  device.buildSettings.API_ENDPOINT_ANDROID = `${address}/graphql`;
  app = await SimulatedPhone.startApp();
  await signIn('emil');
}

async function tearDown() {
  // The application goes first, so that it sends nothing more into a line that is closing.
  app.kill();
  await line.close();
  server.closeAllConnections();
  await new Promise((resolve) => server.close(resolve));
}

beforeEach(setUp);
afterEach(tearDown);

async function signIn(userId: string) {
  await app.signIn(company, userId, 'cafe');
  // Brings the card into the cache, where `shownCard` looks for it.
  await app.GraphqlClientSetup.client.query({
    query: app.TimeCardOperations.TimeCardQuery,
    variables: { id: 'card' },
  });
}

async function signOut() {
  const { AppAction, AppStoreSetup } = app;
  const { dispatch } = AppStoreSetup.store;
  dispatch(AppAction.Session.SignOut());
  dispatch(AppAction.Session.SetWorkspace(undefined));
  dispatch(AppAction.Session.SetUser(undefined));
  dispatch(AppAction.Session.SetUserToken(undefined));
  // Nobody signs in at the same moment.
  await pause(20);
}

async function restart() {
  // Waits for pending writes, so this is the gentle end. The tests about sudden death call
  // `app.kill` themselves, without this wait.
  await app.StorePersistence.whenSaved();
  app.kill();
  app = await SimulatedPhone.startApp();
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/**
 * Gives up after 500 looks with 10 ms between them, some five seconds. The error quotes the source
 * of the condition unless a text is given. It can't be used under fake timers, where its pause
 * would not end by itself.
 */
async function until(isSo: () => boolean, what = String(isSo)) {
  for (let attempt = 0; attempt < 500; attempt++) {
    if (isSo()) return;
    await pause(10);
  }
  throw new Error(`Never: ${what}`);
}

/**
 * The operation id is what makes `LocalQueueLink` hand the mutation to the queue. Its random end
 * makes two equal calls two operations. With `no-cache` the client doesn't write the answer
 * itself, so what `shownCard` finds was written by other code.
 */
const send = (mutation: keyof typeof app.TimeCardOperations, input: object, atTime: string) =>
  app.GraphqlClientSetup.client.mutate({
    mutation: app.TimeCardOperations[mutation] as DocumentNode,
    variables: { input },
    fetchPolicy: 'no-cache',
    context: { norkContext: { operationId: `${mutation}_card_${atTime}__${Math.random()}` } },
  });

const punch = (punchType: PunchType, atTime: string) =>
  send('SyncTimeCardPunchesMutation', { punches: [{ timeCardId: 'card', atTime, punchType }] }, atTime);

/**
 * The file has to lie on the device before the mutation names it. The time ties the photo to the
 * punch made at the same `atTime`.
 */
function takeSelfie(atTime: string) {
  const photoKey = `file:///photos/${atTime}.jpg`;
  device.files.set(photoKey, new Blob(['a face'], { type: 'image/jpeg' }));
  return send('SyncTimeCardPunchAttachmentMutation', { timeCardId: 'card', atTime, photoKey }, atTime);
}

const shownCard = () => app.CacheRecords.readFragment(app.GraphqlCache.cache, app.FullTimeCard, 'card');
/**
 * In the order of the database, so that comparing with a list checks the order of arrival and
 * finds duplicates too.
 */
const arrived = () => company.db.TimeCardPunch.list().map(({ punchType, atTime }) => [punchType, atTime]);
const photos = () => company.db.TimeCardPunchAttachment.list().map(({ atTime, photo }) => [atTime, photo]);

test('a punch made offline is saved before it shows, outlasts a restart and arrives with its own time', async () => {
  line.cut();
  setOnline(false);
  punch('CLOCK_IN', at(0));
  // Still unchanged right after the call: the punch may show only once it is saved. That is why
  // the storage is read as soon as the state changes, without any further wait.
  expect(shownCard()?.state).toBe('READY');
  await until(() => shownCard()?.state === 'CLOCKED_IN');
  const saved = (await app.LocalStorage.AppState.get()) as { apolloQueue: { queue: object[] } };
  expect(saved.apolloQueue.queue).toMatchObject([
    { name: 'SyncTimeCardPunchesMutation', userId: 'emil', workspaceId: 'cafe' },
  ]);

  await app.persistor.save();
  await restart();
  expect(shownCard()).toMatchObject({ state: 'CLOCKED_IN', startTime: new Date(at(0)) });
  // The phone's own id shows that no answer has come yet. At the end there must be exactly one
  // punch, under the server's id: the answer replaces the first one and doesn't join it.
  expect(shownCard()?.punches[0]?.id).toContain('optimistic@');

  line.restore();
  setOnline(true);
  await until(() => app.getQueue().length === 0);
  expect(arrived()).toEqual([['CLOCK_IN', at(0)]]);
  expect(shownCard()?.punches.map(({ id }) => id)).toEqual([company.db.TimeCardPunch.list()[0]?.id]);
});

/** The calls that a screen of the running application has. */
function getScreenCalls() {
  // Required at the time of the call, while the imports above bring types alone, so that React and
  // the hooks belong to the modules of the application that runs now.
  const { renderHook } = require('@testing-library/react-native/pure') as typeof TestingLibrary;
  const { createElement } = require('react') as typeof React;
  const { ApolloProvider } = require('@apollo/client/react');
  const { TimeCardSyncHooks: hooks } = require('#/graphql/offline/TimeCardSyncHooks') as typeof SyncHooks;
  const { client } = app.GraphqlClientSetup;
  const { result, unmount } = renderHook(
    () => ({
      syncPunches: hooks.useSyncTimeCardPunches()[0],
      retryPunches: hooks.useSyncTimeCardPunches(true)[0],
      retryPhoto: hooks.useSyncTimeCardPunchAttachment()[0],
    }),
    {
      wrapper: ({ children }: React.PropsWithChildren) => createElement(ApolloProvider, { client }, children),
    },
  );
  // The screen is gone before its calls are used, so they have to work without it.
  unmount();
  return result.current;
}

const clockIn = {
  input: { punches: [{ timeCardId: 'card', atTime: at(0), punchType: 'CLOCK_IN' as const }] },
};

test.each(['the queue', 'a retry'])(
  'killed after any write, the phone has a punch with its selfie or neither (sent by %s)',
  async (way) => {
    // Each round allows one write more, until the whole way fits. If it takes seven writes, rounds
    // 0 to 7 use up what they have and count as killed, and round 8 ends with one left, which
    // stops the loop.
    for (let writes = 0, isKilled = true; isKilled; writes++) {
      if (writes > 0) await tearDown().then(setUp);
      // What signing in still has to write must not be counted among the writes of the punch.
      await app.StorePersistence.whenSaved();
      const { syncPunches, retryPunches, retryPhoto } = getScreenCalls();
      // The hooks make their ids without a random end, so the id can be put together here.
      const remove = (name: string) => () =>
        app.AppStoreSetup.store.dispatch(app.AppAction.ApolloQueue.RemoveOperation(`${name}_card_${at(0)}`));
      if (way === 'a retry') {
        setOnline(false);
        // The queue's own attempt uses up this fault and hangs for three seconds. Waiting below
        // until the list of faults is empty makes sure that the retry doesn't meet it instead.
        company.faults.add({ operation: 'SyncTimeCardPunchesMutation', kind: 'drop', delay: 3000 });
      }
      device.writesLeft = writes;
      let isKept = false;
      const onKept = () => {
        isKept = true;
      };
      syncPunches({ variables: clockIn, photoKey: 'file:///camera/me.jpg', onKept });
      // Without the second condition a round with writes to spare would wait in vain for its
      // death.
      await until(() => device.writesLeft === 0 || isKept);
      if (way === 'a retry' && device.writesLeft > 0) {
        await until(() => company.faults.list().length === 0);
        const input = { timeCardId: 'card', atTime: at(0), photoKey: [...device.files.keys()][0] ?? '' };
        await retryPunches({ variables: clockIn, onCompleted: remove('SyncTimeCardPunchesMutation') });
        await retryPhoto({
          variables: { input },
          onCompleted: remove('SyncTimeCardPunchAttachmentMutation'),
        });
      }
      await until(() => device.writesLeft === 0 || app.getQueue().length + device.files.size === 0);
      // Has to be read before the budget is lifted again for the next start.
      isKilled = device.writesLeft === 0;
      app.kill();

      device.writesLeft = Number.POSITIVE_INFINITY;
      company.faults.clear();
      // With no way to the server, the state checked next comes from the phone's own storage.
      line.cut();
      setOnline(false);
      app = await SimulatedPhone.startApp();
      // The punch counts as made if the person was told so, if it is in the queue, or if the
      // server has it. It must then show, and arrive with its photo; otherwise neither may turn
      // up.
      const isMade = isKept || app.getQueue().length + arrived().length > 0;
      // The number of writes stands on both sides so that a failure names its round.
      if (isMade) expect([writes, shownCard()?.state]).toEqual([writes, 'CLOCKED_IN']);

      line.restore();
      setOnline(true);
      await until(() => app.getQueue().length + device.files.size === 0, `tidy after ${writes} writes`);
      expect({ writes, punches: arrived(), photos: photos(), banners: app.banners }).toEqual({
        writes,
        punches: isMade ? [['CLOCK_IN', at(0)]] : [],
        photos: isMade ? [[at(0), expect.stringMatching(/^http/)]] : [],
        banners: [],
      });
    }
  },
  120_000,
);

test('a punch outlasts damage to the saved state, and arrives once its person has signed in again', async () => {
  line.cut();
  punch('CLOCK_IN', at(0));
  await until(() => shownCard()?.state === 'CLOCKED_IN');
  await app.StorePersistence.whenSaved();
  app.kill();
  // Keeps the first 300 characters, which is no whole JSON text any more. The session is lost with
  // it, as the check below shows, so the punch must come back from elsewhere.
  device.values.set('@appState', device.values.get('@appState')?.slice(0, 300) ?? '');
  app = await SimulatedPhone.startApp();
  expect(app.AppStoreSetup.getAppState().session.signedIn).toBeFalsy();

  line.restore();
  await signIn('emil');
  await until(() => app.getQueue().length === 0);
  expect(arrived()).toEqual([['CLOCK_IN', at(0)]]);
});

test('a punch waits for its own person, whoever signs in meanwhile', async () => {
  line.cut();
  punch('CLOCK_IN', at(0));
  await until(() => shownCard()?.state === 'CLOCKED_IN');
  await app.persistor.save();
  await signOut();
  expect(shownCard()).toBeUndefined();
  // The next person must not find the card of the one before in the stored cache.
  await until(() => !device.values.has('@graphqlCache'));

  line.restore();
  await signIn('erna');
  // Coming to the front and starting anew are both occasions to send. Neither may send Emil's
  // punch while Erna is signed in, so it stays in the queue.
  SimulatedPhone.setAppState('active');
  await restart();
  await pause(100);
  expect([app.getQueue().length, arrived()]).toEqual([1, []]);

  await signOut();
  await signIn('emil');
  await until(() => app.getQueue().length === 0);
  expect(arrived()).toEqual([['CLOCK_IN', at(0)]]);
  expect(app.banners).toEqual([]);
});

test.each<Fault['kind']>(['drop', 'cut', 'http500', 'error'])(
  'punches and a photo arrive once and in order from a server that fails (%s)',
  async (kind) => {
    // Two attempts at the punches fail, and one each at the attachment and the upload. The three
    // mutations are made without waiting for one another, so the queue itself has to keep their
    // order.
    company.faults.add({ operation: 'SyncTimeCardPunchesMutation', kind, times: 2 });
    company.faults.add({ operation: 'SyncTimeCardPunchAttachmentMutation', kind });
    company.faults.add({ operation: 'upload', kind });
    const answers = [punch('CLOCK_IN', at(0)), takeSelfie(at(0)), punch('CLOCK_OUT', at(95))];
    await until(() => shownCard()?.state === 'CLOCKED_OUT');
    // Worked out on the phone, before the answers: in at minute 0 and out at minute 95 make 95.
    expect(shownCard()).toMatchObject({ totalDuration: 95 });
    expect(shownCard()?.punches[0]?.attachment?.photo).toBe(`file:///photos/${at(0)}.jpg`);

    // The senders' promises outlast the failed attempts and bring no error.
    for (const { error } of await Promise.all(answers)) expect(error).toBeUndefined();
    expect(app.getQueue()).toEqual([]);
    expect(arrived()).toEqual([
      ['CLOCK_IN', at(0)],
      ['CLOCK_OUT', at(95)],
    ]);
    expect(photos()).toEqual([[at(0), expect.stringMatching(/^http/)]]);
    expect(shownCard()).toMatchObject({ state: 'CLOCKED_OUT', totalDuration: 95 });
    expect(shownCard()?.punches[0]?.attachment?.photo).toMatch(/^http/);
    await until(() => device.files.size === 0);
  },
);

test('a refused punch is taken back alone, and the person is told even after a restart', async () => {
  line.cut();
  punch('CLOCK_IN', at(0));
  // Clocking in twice running is what the server refuses. The phone still shows both until the
  // answer comes.
  punch('CLOCK_IN', at(5));
  await until(() => shownCard()?.punches.length === 2);
  await app.persistor.save();
  await restart();
  line.restore();
  // Going offline and back is a change that the phone notices, so the queue doesn't sit out its
  // waiting time.
  setOnline(false);
  setOnline(true);
  await until(() => app.getQueue().length === 0);
  expect(arrived()).toEqual([['CLOCK_IN', at(0)]]);
  expect(shownCard()?.punches.map(({ id }) => id)).toEqual([company.db.TimeCardPunch.list()[0]?.id]);
  const timeZone = 'Europe/Berlin';
  // The banner gives the hour in Berlin, whatever the zone of the machine that runs the test.
  const time = new Date(at(5)).toLocaleTimeString('en-GB', { timeZone, hour: '2-digit', minute: '2-digit' });
  expect(app.banners).toEqual([
    expect.stringMatching(`^Your punch was not accepted: Clock In, .+, ${time}\\.$`),
  ]);
});

test('a punch that meets an expired session goes out after the next sign-in', async () => {
  // Expired on the server alone: the phone still believes in its session and sends with it.
  for (const session of company.db.Session.list()) company.db.Session.update(session, { expiredAt: at(0) });
  punch('CLOCK_IN', at(0));
  await pause(300);
  await signOut();
  await signIn('emil');
  await until(() => app.getQueue().length === 0);
  expect(arrived()).toEqual([['CLOCK_IN', at(0)]]);
  expect(app.banners).toEqual([]);
});

test('a punch that the device cannot keep is sent at once, or not made at all', async () => {
  device.isFull = true;
  line.cut();
  // With neither storage nor line the sender gets an error, and the card stays as it was. Once the
  // line is back, the same full device gets its punch through, since it is sent directly.
  await expect(punch('CLOCK_IN', at(0))).resolves.toMatchObject({ error: expect.anything() });
  expect([app.getQueue(), shownCard()?.state]).toEqual([[], 'READY']);
  line.restore();
  await punch('CLOCK_IN', at(1));
  expect(arrived()).toEqual([['CLOCK_IN', at(1)]]);
  expect(shownCard()?.state).toBe('CLOCKED_IN');
});

test('a selfie goes out with a punch that the device cannot keep, and nobody is told that they are kept', async () => {
  device.isFull = true;
  const told: string[] = [];
  await getScreenCalls().syncPunches({
    variables: clockIn,
    photoKey: 'file:///camera/me.jpg',
    onKept: () => told.push('kept'),
    onCompleted: () => told.push('answered'),
  });
  await until(() => photos().some(([, photo]) => photo));
  // `onKept` promises that the punch outlasts a kill, which a full device can't do. The answer is
  // still reported.
  expect([told, app.getQueue(), app.banners]).toEqual([['answered'], [], []]);
});

test('two quick taps with a selfie are one punch, which is kept long before it is answered', async () => {
  line.cut();
  const told: string[] = [];
  const { syncPunches } = getScreenCalls();
  const tap = () =>
    syncPunches({
      variables: clockIn,
      photoKey: 'file:///camera/me.jpg',
      onKept: () => told.push(`kept, ${shownCard()?.state}`),
      onCompleted: () => told.push('answered'),
    });
  const taps = [tap(), tap()];
  await until(() => told.length > 0);
  // The two entries are the punch and its selfie, not two punches. The card already shows the new
  // state when `onKept` is called, and the second tap causes no calls of its own.
  expect([told, app.getQueue().length]).toEqual([['kept, CLOCKED_IN'], 2]);
  line.restore();
  await Promise.all(taps);
  expect(told).toEqual(['kept, CLOCKED_IN', 'answered']);
});

test('a punch made before the queue has started is kept and answered as any other', async () => {
  const told: string[] = [];
  // The first change in the store, made by the punch itself, starts the queue. The listener leaves
  // before that, as the start may change the store again and would call it once more.
  const end = app.AppStoreSetup.store.subscribe(() => {
    end();
    app.GraphqlClientSetup.offlineQueue.start();
  });
  await getScreenCalls().syncPunches({
    variables: clockIn,
    onKept: () => told.push('kept'),
    onCompleted: () => told.push('answered'),
  });
  expect([told, arrived()]).toEqual([['kept', 'answered'], [['CLOCK_IN', at(0)]]]);
});

test('work has its end, though the clock was put back meanwhile and the same was clocked again later', async () => {
  line.cut();
  setOnline(false);
  const { syncPunches } = getScreenCalls();
  const clock = async (punchType: PunchType, minutes: number, queued: number) => {
    const input = { punches: [{ timeCardId: 'card', atTime: at(minutes), punchType }] };
    syncPunches({ variables: { input } });
    // Both waits are needed before the next punch: being queued and being shown are separate
    // steps, and the order of the punches matters here.
    await until(() => app.getQueue().length === queued);
    await until(() => shownCard()?.punches.length === queued);
  };
  const later = (seconds: number) => {
    const now = Date.now();
    // Freezes the clock at the later moment, until `mockRestore` lets it run again.
    jest.spyOn(Date, 'now').mockReturnValue(now + seconds * 1000);
  };
  await clock('CLOCK_IN', 60, 1);
  // Forty minutes before the clock-in, as if the clock had been put back. The server's records
  // keep the order by moving each such punch to one second after the one before: minute 20 becomes
  // minute 60 and one second, and the finish follows at two seconds.
  await clock('CLOCK_OUT', 20, 2);
  await clock('FINISH', 21, 3);
  expect(shownCard()?.state).toBe('FINISHED');
  later(10);
  // The card is finished already, so this one is queued as the fourth, refused, and reported in
  // the single banner.
  await clock('FINISH', 22, 4);
  jest.mocked(Date.now).mockRestore();

  line.restore();
  setOnline(true);
  await until(() => app.getQueue().length === 0);
  const after = (seconds: number) => new Date(Date.parse(at(60)) + seconds * 1000).toISOString();
  expect(arrived()).toEqual([
    ['CLOCK_IN', at(60)],
    ['CLOCK_OUT', after(1)],
    ['FINISH', after(2)],
  ]);
  expect(app.banners).toEqual([expect.stringMatching(/^Your punch was not accepted: Finish, /)]);
});

test('what was asked before a punch, and is answered after it, does not take it away', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const { client } = app.GraphqlClientSetup;
  // Nobody has come to it, as far as the server knows: then a shift has no time card any more.
  const shift = company.db.Shift.get('shift');
  if (shift) company.db.Shift.update(shift, { state: 'ABSENT', startTime: at(0), endTime: at(300) });
  const shown = parse('{ shift(id: "shift") { __typename id state timeCard { __typename id state } } }');
  // Holds an answer back for 300 ms. The pause of 100 ms lets the questions reach the server
  // before the punch is made, so what they bring is older than the punch.
  line.delayNextAnswer(300);
  const variables = { id: 'card' };
  const asked = [
    client.query({ query: app.TimeCardOperations.TimeCardQuery, variables }),
    client.query({ query: shown }),
  ];
  await pause(100);
  await punch('CLOCK_IN', at(0));
  await Promise.all(asked);
  // The late answers know nothing of the punch. It stays because `LateAnswers` writes a change
  // again over the answers to earlier questions.
  expect(shownCard()).toMatchObject({ state: 'CLOCKED_IN', punches: [{ punchType: 'CLOCK_IN' }] });
  expect(client.readQuery({ query: shown })).toMatchObject({
    shift: { state: 'ON_SHIFT', timeCard: { id: 'card', state: 'CLOCKED_IN' } },
  });
});

test('a start removes the files that nothing refers to', async () => {
  line.cut();
  // The line is cut, so this selfie stays queued and its file is still needed. The other file
  // belongs to no operation.
  takeSelfie(at(0));
  await app.StorePersistence.whenSaved();
  device.files.set('file:///photos/left.jpg', new Blob(['a face']));
  await restart();
  await until(() => !device.files.has('file:///photos/left.jpg'));
  expect([...device.files.keys()]).toEqual([`file:///photos/${at(0)}.jpg`]);
});

test('what the server can never deal with keeps no other time card waiting', async () => {
  // The time is no date, so no attempt can succeed. It stays in the queue, as the last check
  // shows, but holds up its own time card alone.
  const punches = [{ timeCardId: 'other', atTime: 'some day', punchType: 'CLOCK_IN' }];
  send('SyncTimeCardPunchesMutation', { punches }, 'some day');
  await punch('CLOCK_IN', at(0));
  expect(arrived()).toEqual([['CLOCK_IN', at(0)]]);
  expect(app.getQueue()).toHaveLength(1);
});

test('who goes from one shift to the next is taken at both, though the clock-out has to be sent again', async () => {
  // The second card is a copy of the first without its id, so that the database gives it a new
  // one, and without a shift.
  const { id: _, ...model } = company.db.TimeCard.get('card')!;
  const { id: timeCardId } = company.db.TimeCard.add({ ...model, shiftId: null });
  await punch('CLOCK_IN', at(0));
  company.faults.add({ operation: 'SyncTimeCardPunchesMutation', kind: 'drop' });
  punch('CLOCK_OUT', at(95));
  const atTime = new Date().toISOString();
  // Belongs to another card, yet must not overtake the clock-out that is being repeated: the
  // server would see the person at work in two places.
  await send(
    'SyncTimeCardPunchesMutation',
    { punches: [{ timeCardId, atTime, punchType: 'CLOCK_IN' }] },
    atTime,
  );
  expect(arrived()).toEqual([
    ['CLOCK_IN', at(0)],
    ['CLOCK_OUT', at(95)],
    ['CLOCK_IN', atTime],
  ]);
});

test('a break that was made offline finds its place, though another phone has finished the card', async () => {
  await punch('CLOCK_IN', at(0));
  line.cut();
  punch('CLOCK_OUT', at(60));
  punch('CLOCK_IN', at(90));
  // This one comes too late, and takes no other with it.
  const late = punch('CLOCK_OUT', at(200));
  // Four so far: in at 0, out at 60, in at 90 and out at 200, of which the server knows the first.
  await until(() => shownCard()?.punches.length === 4);
  const punches = [
    { timeCardId: 'card', atTime: at(150), punchType: 'CLOCK_OUT' },
    { timeCardId: 'card', atTime: at(151), punchType: 'FINISH' },
  ];
  const query = `mutation M($input: SyncTimeCardPunchesInput!) { syncTimeCardPunches(input: $input) { errors { type } } }`;
  // Goes past the cut line, as the other phone has a connection of its own.
  await company.execute({ query, variables: { input: { punches } } }, company.contextFor('emil', 'cafe'));

  line.restore();
  SimulatedPhone.setAppState('active');
  expect((await late).data).toMatchObject({
    syncTimeCardPunches: { errors: [{ type: 'invalid_transition' }] },
  });
  // From 0 to 60 and from 90 to 150 are 60 minutes each, 120 together. The five punches are those
  // at 0, 60, 90, 150 and 151; the one at 200 comes after the finish and is refused.
  expect(company.db.TimeCard.get('card')).toMatchObject({ state: 'FINISHED', totalDuration: 120 });
  // What the other phone has done shows, too.
  expect([shownCard()?.state, shownCard()?.punches.length]).toEqual(['FINISHED', 5]);
});

test('who has just clocked out can start work without a shift, though the clock-out has to be sent again', async () => {
  await punch('CLOCK_IN', at(0));
  company.faults.add({ operation: 'SyncTimeCardPunchesMutation', kind: 'drop' });
  punch('CLOCK_OUT', new Date().toISOString());
  const { CreateTimeCardMutation } = require('#/features/time_clock/new/CreateTimeCardMutation.generated');
  const { data } = await app.GraphqlClientSetup.client.mutate({
    mutation: CreateTimeCardMutation,
    variables: { input: { timezone: 'Europe/Berlin' } },
    context: { norkContext: { waitsForPunches: true } },
  });
  expect(data).toMatchObject({ createTimeCard: { errors: [], result: { state: 'READY' } } });
});

test.each([
  ['is gone', undefined],
  ['the storage refuses', new Blob([])],
])('a photo that %s is given up, the hours arrive, and the person is told', async (_, file) => {
  line.cut();
  const attachment = { photoToken: at(0) };
  const punches = [{ timeCardId: 'card', atTime: at(0), punchType: 'CLOCK_IN', attachment }];
  send('SyncTimeCardPunchesMutation', { punches }, at(0));
  const sent = takeSelfie(at(0));
  const [photoKey = ''] = device.files.keys();
  // Done while the line is still cut, so the upload can't have read the good file before.
  if (file) device.files.set(photoKey, file);
  else device.files.delete(photoKey);
  punch('CLOCK_OUT', at(95));
  line.restore();
  // Giving the photo up settles its promise too; the clock-out behind it must not be kept waiting.
  await sent;
  await until(() => app.getQueue().length === 0);
  expect(arrived()).toEqual([
    ['CLOCK_IN', at(0)],
    ['CLOCK_OUT', at(95)],
  ]);
  // Nobody is told any more that it is on its way.
  expect(company.db.TimeCardPunchAttachment.list()).toMatchObject([{ photo: null, photoToken: '' }]);
  expect(shownCard()?.punches[0]?.attachment).toMatchObject({ photo: null, photoToken: '' });
  const text = /^The photo was not accepted\. Your punch is sent without it: Clock In, /;
  expect(app.banners).toEqual([expect.stringMatching(text)]);
});

describe('with a clock of our own', () => {
  // Taken before the timers are replaced, since `pass` needs a timer that really runs.
  const realTimeout = setTimeout;
  // `Date` stays real, so moving the timers on doesn't move `Date.now`.
  beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'Date'] }));
  afterEach(() => jest.useRealTimers());

  // Moves the fake timers step by step and leaves 5 real milliseconds after each, in which the
  // network can do its work. An hour in steps of 20 seconds is 180 rounds, about one real second.
  async function pass(seconds: number, step = 1) {
    for (let second = 0; second < seconds; second += step) {
      jest.advanceTimersByTime(step * 1000);
      await new Promise((resolve) => realTimeout(resolve, 5));
    }
  }

  test('half a minute after an hour without a connection the punch is there, though the phone noticed nothing', async () => {
    line.cut();
    punch('CLOCK_IN', at(0));
    await pass(3600, 20);
    line.restore();
    // `setOnline` is never called, so no event wakes the queue. Its longest wait between two
    // attempts has to fit into these 30 seconds.
    await pass(30);
    expect(arrived()).toEqual([['CLOCK_IN', at(0)]]);
  });

  test('an attempt that is never answered ends, and the next one gets through', async () => {
    company.faults.add({ operation: 'SyncTimeCardPunchesMutation', kind: 'drop', delay: 3_600_000 });
    punch('CLOCK_IN', at(0));
    // The server would hold the request for an hour, so the phone must end the attempt itself and
    // repeat it within this time.
    await pass(30);
    expect(arrived()).toEqual([['CLOCK_IN', at(0)]]);
  });

  test('a clock that is set back does not put off the next attempt', async () => {
    company.faults.add({ operation: 'SyncTimeCardPunchesMutation', kind: 'drop', delay: 2000 });
    punch('CLOCK_IN', at(0));
    await pass(1);
    const yesterday = Date.now() - 24 * 3_600_000;
    // Set back by a day while the first attempt is still under way. A next attempt planned by
    // `Date.now` would then be a day off.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(yesterday);
    await pass(30);
    clock.mockRestore();
    expect(arrived()).toEqual([['CLOCK_IN', at(0)]]);
  });
});

/** Repeat a run with `SEED=… npx jest app/graphql/offline/OfflineQueue.test.ts`. */
const seed = Number(process.env.SEED ?? Date.now() % 1_000_000);

/**
 * Gives whole numbers from 0 up to but not including `below`, the same row for the same start.
 * `Math.imul` keeps 32 bits and `>>> 0` makes them unsigned; the lowest eight are dropped because
 * they repeat too soon. From start 1 the state becomes 382,258,060, and `random(60)` gives 35.
 */
function makeRandom(start: number) {
  let state = start * 7919;
  return (below: number) => {
    state = (Math.imul(state, 48_271) + 11) >>> 0;
    return (state >>> 8) % below;
  };
}

test(`whatever happens on the way, every punch and photo arrives once (seed ${seed})`, async () => {
  const random = makeRandom(seed);
  const made: [PunchType, string][] = [];
  const taken: string[] = [];
  let person = 'emil';

  const makePunch = async () => {
    if (person !== 'emil') return;
    // Each punch has ten minutes to itself and falls in the first nine, so the times keep rising:
    // the third lies between 20 and 28.
    const time = at(made.length * 10 + random(9));
    const punchType = made.length % 2 === 0 ? 'CLOCK_IN' : 'CLOCK_OUT';
    punch(punchType, time);
    made.push([punchType, time]);
    if (random(2)) {
      takeSelfie(time);
      taken.push(time);
    }
    // From here on the screen says so.
    await app.StorePersistence.whenSaved();
  };
  const changePerson = async () => {
    await signOut();
    person = person === 'emil' ? 'erna' : 'emil';
    await signIn(person);
  };
  const kinds: Fault['kind'][] = ['drop', 'cut', 'http500', 'error'];
  const operations = ['SyncTimeCardPunchesMutation', 'SyncTimeCardPunchAttachmentMutation', 'upload'];
  // `makePunch` stands here three times, so a quarter of the twelve choices make a punch.
  const steps = [
    makePunch,
    makePunch,
    makePunch,
    () => pause(random(60)),
    () => line.cut(),
    () => line.restore(),
    () => setOnline(random(2) === 0),
    () => line.cutNextAnswerAfter(random(800)),
    () => company.faults.add({ operation: operations[random(3)] ?? '', kind: kinds[random(4)] ?? 'drop' }),
    () => app.persistor.save(),
    restart,
    changePerson,
  ];
  for (let count = 0; count < 60; count++) await steps[random(steps.length)]?.();

  // Punches wait for their own person, so the queue could not empty while Erna is signed in.
  if (person !== 'emil') await changePerson();
  company.faults.clear();
  line.restore();
  setOnline(false);
  setOnline(true);
  await until(() => app.getQueue().length === 0, 'an empty queue');
  // Equal lists mean that nothing was lost, doubled or put in another order.
  expect(arrived()).toEqual(made);
  expect(photos().filter(([, photo]) => String(photo).startsWith('http'))).toHaveLength(taken.length);
  expect(app.banners).toEqual([]);
}, 60_000);

/** As many as time allows: `ROUNDS=500 SEED=… npx jest app/graphql/offline/OfflineQueue.test.ts -t killed`. */
const rounds = Number(process.env.ROUNDS ?? 15);

// Fifteen rounds from seed 500 use 500 to 514. The title names the round's own seed, which can be
// given as `SEED` to begin with that round.
test.each(Array.from({ length: rounds }, (_, round) => seed + round))(
  'killed at any write, a phone still has every punch that it has shown (seed %i)',
  async (roundSeed) => {
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    const random = makeRandom(roundSeed);
    await app.StorePersistence.whenSaved();
    const happened: string[] = [];
    const shown = new Set<string>();
    const timesOf = () => (shownCard()?.punches ?? []).map(({ atTime }) => atTime.toISOString());
    let made = 0;
    const steps = {
      punch() {
        const time = at(made * 10);
        punch(made++ % 2 === 0 ? 'CLOCK_IN' : 'CLOCK_OUT', time);
        if (random(3) === 0) takeSelfie(time);
      },
      wait: () => pause(random(60)),
      // Not waited for, so an answer may come after a later punch and must not wipe it out.
      ask: () =>
        void app.GraphqlClientSetup.client
          .query({ query: app.TimeCardOperations.TimeCardQuery, variables: { id: 'card' } })
          .catch(() => {}),
      delay: () => line.delayNextAnswer(random(80)),
      save: () => void app.persistor.save(),
    };
    // Once, the device is busy for a moment.
    const busyAt = random(60);
    // Between 1 and 60 writes until the phone dies. The loop ends there, or after 60 steps.
    device.writesLeft = 1 + random(60);
    for (let count = 0; count < 60 && device.writesLeft > 0; count++) {
      if (count === busyAt) device.failuresLeft = 3;
      const name = (Object.keys(steps) as (keyof typeof steps)[])[random(5)] ?? 'wait';
      happened.push(name);
      await steps[name]();
      await pause(1);
      // Collected after each step, because a punch counts as promised once it has shown, even if
      // it was gone again before the kill.
      for (const time of timesOf()) shown.add(time);
    }
    app.kill();

    Object.assign(device, { writesLeft: Number.POSITIVE_INFINITY, failuresLeft: 0 });
    // No server can help out here: what shows after the start must come from the phone.
    line.cut();
    setOnline(false);
    app = await SimulatedPhone.startApp();
    const lost = [...shown].filter((time) => !timesOf().includes(time));
    // `happened` is compared with itself and can't fail; it is there so that a failure prints the
    // steps that led to it.
    expect([lost, happened]).toEqual([[], happened]);
  },
);
