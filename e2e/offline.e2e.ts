/*
 * Plays out losing the connection and restarting, and compares what the screen shows with the
 * records in company.db, which the tests read directly. Data goes two ways: what was read earlier
 * has to come back from the device's own storage, and punches made offline have to wait there
 * until they can be sent. The tests cut the connection with device, act or restart, and then
 * connect again. That order matters, because a restart with a connection could fetch everything
 * anew and prove nothing about storage.
 */
import { person } from '#server/sample/people';
import { expect, test } from './fixtures';
import { slide } from './support/timeClock';

/**
 * Runs inside the page through app.evaluate, so it can use only what the page itself offers and
 * nothing from this module's scope.
 */
const countKeptFiles = () =>
  new Promise<number>((resolve) => {
    const opening = indexedDB.open('norvik-files');
    opening.onsuccess = () => {
      const counting = opening.result.transaction('files').objectStore('files').count();
      counting.onsuccess = () => resolve(counting.result);
      // Closing right after the request is fine: IndexedDB lets a transaction that has begun
      // finish first, so the count is still answered.
      opening.result.close();
    };
  });

test('started without a connection, the application shows what was seen before', async ({
  app,
  company,
  device,
  openGallery,
  restart,
  signIn,
}) => {
  await signIn('emma@juniperandsalt.example');
  await openGallery('Form kit', 'Pickers', 'Employee');
  await expect(app.getByRole('radio', { name: 'Marcus Reed' })).toBeVisible();
  const marcus = company.db.User.find({ name: 'Marcus Reed' });
  // The name changes on the server after the picker has loaded it. From here on the old name can
  // only come from the device, and the new one only from a fresh answer.
  if (marcus) company.db.User.update(marcus, { name: 'Marcus Reed-Hill' });

  await device({ connection: false });
  await restart();
  await openGallery('Form kit', 'Pickers', 'Employee');
  // Without exact, "Marcus Reed" would also match "Marcus Reed-Hill", and the test couldn't tell
  // old data from new.
  await expect(app.getByText('Marcus Reed', { exact: true })).toBeVisible();
  await app.keyboard.press('Escape');
  await app.getByText('Schedule', { exact: true }).first().click();
  await expect(app.getByText('Make sure that Wifi or mobile data is turned on')).toBeVisible();

  await device({ connection: true });
  // Nothing is pressed between connecting and this line, so the screen has to recover from its
  // error by itself.
  await expect(app.getByText('Harbour Street', { exact: true })).toBeVisible();
  await app.keyboard.press('Escape');
  await app.getByText('Employee', { exact: true }).click();
  await expect(app.getByRole('radio', { name: 'Marcus Reed-Hill' })).toBeVisible();
});

test('a punch made offline survives a restart and arrives with its photo', async ({
  app,
  company,
  device,
  open,
  restart,
  signIn,
}) => {
  const { db } = company;
  const creatorId = db.User.find({ name: 'Emma Castillo' })?.id;
  const card = db.TimeCard.find({ creatorId, state: 'READY' });
  const openShift = () => open('SHIFT_DETAILS_SCREEN', { id: card?.shiftId ?? '' });
  const expectClockedInWithPhoto = async () => {
    await expect(app.getByRole('button', { name: 'Start Break' })).toBeVisible();
    await app.getByText('--').first().click();
    await expect(app.getByRole('img', { name: 'Photo' })).toBeVisible();
  };

  await signIn('emma@juniperandsalt.example');
  await openShift();
  await device({ connection: false });
  await app.getByRole('button', { name: 'Clock In' }).tap();
  await slide(app, 'Slide to clock in');
  await expect(app.getByTestId('CHECK_IN_SCREEN')).toBeHidden();

  await restart();
  await openShift();
  await expectClockedInWithPhoto();
  await expect(app.getByText('The photo is captured and being uploaded')).toBeVisible();
  // Still empty on the server, so the photo and the running shift seen above come from the phone
  // alone.
  expect(db.TimeCardPunch.list({ timeCardId: card?.id })).toEqual([]);

  await device({ connection: true });
  // The photo is the last thing waited for. Exactly one punch afterwards shows that sending it
  // after a restart didn't record it twice.
  await expect.poll(() => db.TimeCardPunchAttachment.find({ timeCardId: card?.id })?.photo).toBeTruthy();
  expect(db.TimeCardPunch.list({ timeCardId: card?.id })).toHaveLength(1);
  // Once delivered, the photo's file has to leave the device's storage, or the store would grow
  // with each punch.
  await expect.poll(() => app.evaluate(countKeptFiles)).toBe(0);

  // A kill, unlike a reload, doesn't let the application save anything.
  await device({ connection: false });
  // With put throwing, whatever the restart finds must have been stored before this point.
  await app.evaluate(() => {
    IDBObjectStore.prototype.put = () => {
      throw new Error('Killed');
    };
  });
  await restart();
  await openShift();
  await expectClockedInWithPhoto();
  // The notice stays away only if the delivery itself was stored, not just the punch.
  await expect(app.getByText('The photo is captured and being uploaded')).toBeHidden();
});

test('work has its end, though the phone’s clock was put back and the first answer was lost', async ({
  app,
  company,
  device,
  open,
  restart,
  signIn,
}) => {
  const { db } = company;
  const card = db.TimeCard.find({ creatorId: person(db, 'employee').id, state: 'READY' });
  const punch = async (button: string, slideName: string) => {
    await app.getByRole('button', { name: button, exact: true }).tap();
    await slide(app, slideName);
    await expect(app.getByTestId('CHECK_IN_SCREEN')).toBeHidden();
  };

  await signIn('employee');
  await open('SHIFT_DETAILS_SCREEN', { id: card?.shiftId ?? '' });
  await device({ connection: false });
  await punch('Clock In', 'Slide to clock in');
  // Takes an hour (3,600,000 ms) off the offset between clocking in and finishing. By the shifted
  // clock alone, the end would lie before the start.
  await app.evaluate(() =>
    Object.assign(globalThis, { clockOffset: Reflect.get(globalThis, 'clockOffset') - 3_600_000 }),
  );
  await punch('Finish', 'Slide to finish');
  const summary = app.getByTestId('FINISH_TIME_CARD_SCREEN');
  await summary.getByRole('button', { name: 'Finish' }).tap();
  await app.getByRole('alertdialog').getByRole('button', { name: 'Finish' }).tap();
  await expect(summary).toBeHidden();

  await restart();
  let isLost = false;
  // Set up while still offline, so that the first sync after connecting runs into it. The server
  // handles that request, but its answer is thrown away, so the application has to send the same
  // punches again.
  await app.route('**/graphql', async (route) => {
    if (isLost || !route.request().postData()?.includes('SyncTimeCardPunchesMutation'))
      return route.fallback();
    // Set before the first await, so that a repeated request arriving in the meantime goes
    // through.
    isLost = true;
    await route.fetch();
    await route.abort();
  });
  await device({ connection: true });
  await expect.poll(() => card?.state).toBe('FINISHED');
  // Without this the test would also pass if no answer had been lost.
  expect(isLost).toBe(true);
  const punches = db.TimeCardPunch.list({ timeCardId: card?.id });
  expect(punches.map(({ punchType }) => punchType)).toEqual(['CLOCK_IN', 'CLOCK_OUT', 'FINISH']);
  const [start = 0, ...later] = punches.map(({ atTime }) => Date.parse(atTime));
  // Measured from the first punch: clocking out comes 1000 ms after it and finishing 2000 ms,
  // although the clock went back an hour. Three punches, not six, show that the second sending
  // added nothing.
  expect(later.map((time) => time - start)).toEqual([1000, 2000]);
});
