import { expect, test } from './fixtures';

const photo = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

const countKeptFiles = () =>
  new Promise<number>((resolve) => {
    const opening = indexedDB.open('norvik-files');
    opening.onsuccess = () => {
      const counting = opening.result.transaction('files').objectStore('files').count();
      counting.onsuccess = () => resolve(counting.result);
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
  await expect(app.getByText('Marcus Reed')).toBeVisible();
  const marcus = company.db.User.find({ name: 'Marcus Reed' });
  if (marcus) company.db.User.update(marcus, { name: 'Marcus Reed-Hill' });

  await device({ connection: false });
  await restart();
  await openGallery('Form kit', 'Pickers', 'Employee');
  await expect(app.getByText('Marcus Reed', { exact: true })).toBeVisible();
  await app.keyboard.press('Escape');
  await app.getByText('Schedule', { exact: true }).first().click();
  await expect(app.getByText('Make sure that Wifi or mobile data is turned on')).toBeVisible();

  await device({ connection: true });
  await expect(app.getByText('Harbour Street', { exact: true })).toBeVisible();
  await app.keyboard.press('Escape');
  await app.getByText('Employee', { exact: true }).click();
  await expect(app.getByText('Marcus Reed-Hill')).toBeVisible();
});

test('a punch made offline survives a restart and arrives with its photo', async ({
  app,
  company,
  device,
  openGallery,
  restart,
  signIn,
}) => {
  const { db } = company;
  const creatorId = db.User.find({ name: 'Emma Castillo' })?.id;
  const card = db.TimeCard.find({ creatorId, state: 'READY' });
  const openCard = async () => {
    await openGallery('Time clock');
    await app.getByPlaceholder('Id of a time card').fill(card?.id ?? '');
  };

  await signIn('emma@juniperandsalt.example');
  await openCard();
  await expect(app.getByText('READY, 0 photos')).toBeVisible();
  await device({ connection: false });
  const choosing = app.waitForEvent('filechooser');
  await app.getByRole('button', { name: 'Clock in with a photo' }).click();
  await (await choosing).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: photo });
  await expect(app.getByText('Kept on this phone')).toBeVisible();
  await expect(app.getByText('CLOCKED_IN, 1 photos')).toBeVisible();

  await restart();
  await openCard();
  await expect(app.getByText('CLOCKED_IN, 1 photos')).toBeVisible();
  expect(db.TimeCardPunch.list({ timeCardId: card?.id })).toEqual([]);

  await device({ connection: true });
  await expect.poll(() => db.TimeCardPunchAttachment.find({ timeCardId: card?.id })?.photo).toBeTruthy();
  expect(db.TimeCardPunch.list({ timeCardId: card?.id })).toHaveLength(1);
  await expect.poll(() => app.evaluate(countKeptFiles)).toBe(0);

  // A kill, unlike a reload, doesn't let the application save anything.
  await device({ connection: false });
  await app.evaluate(() => {
    IDBObjectStore.prototype.put = () => {
      throw new Error('Killed');
    };
  });
  await restart();
  await openCard();
  await expect(app.getByText('CLOCKED_IN, 1 photos')).toBeVisible();
});
