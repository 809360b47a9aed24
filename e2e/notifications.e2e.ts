/*
 * Sends push messages and system links to the application and checks which screen they open, and
 * when they have to wait. The happen fixture delivers them with an address, and push messages also
 * with the state the application is in. The tests begin from a tab, a modal, a form or another
 * record's page, since what is already open decides whether the new screen shows at once. Where
 * something is unfinished, they first check that it survives, then end it and expect the waiting
 * screen.
 */
import { expect, openTab, settle, test } from './fixtures';

test('a tapped push message opens its screen from wherever one is', async ({
  app,
  company,
  happen,
  open,
  signIn,
}) => {
  const [one, other] = company.db.Shift.list();
  const push = (state: 'foreground' | 'background' | 'quit', id = '') =>
    happen('push', {
      title: 'Your shift has changed',
      body: 'Tomorrow',
      url: `norvik://shifts/${id}`,
      state,
    });
  const shift = app.getByTestId('SHIFT_DETAILS_SCREEN');

  await signIn('emma@juniperandsalt.example');
  await openTab(app, 'Inbox');
  await push('background', one?.id);
  await expect(shift).toBeVisible();
  await app.keyboard.press('Escape');
  await expect(app.getByTestId('INBOX_SCREEN')).toBeVisible();

  await open('USER_MENU_SCREEN');
  await push('foreground', other?.id);
  // In the foreground the message is first shown inside the application and opens nothing until it
  // is tapped.
  await app.getByText('Your shift has changed').click();
  await expect(shift).toBeVisible();
  await expect(app.getByTestId('USER_MENU_SCREEN')).toHaveCount(0);

  await push('quit', one?.id);
  await expect(app.getByTestId('WELCOME_SCREEN')).toHaveCount(0);
  // The application starts from the beginning here, so the screen gets up to a minute to appear.
  await expect(shift).toBeVisible({ timeout: 60_000 });
});

test("the system's links open their own paths and those of push messages", async ({
  app,
  company,
  happen,
  signIn,
}) => {
  await signIn('employee');
  // The tab shows that signing in has finished, so the links don't arrive before there is anything
  // to open them over.
  await app.getByRole('tab', { name: 'Inbox' }).waitFor();
  const handbook = company.db.Document.find({ name: 'Staff Handbook' });
  for (const [path, route] of [
    ['apps/shifts/open_shift', 'OPEN_SHIFTS_SCREEN'],
    [`documents/${handbook?.id}?from=mail`, 'DOCUMENT_PREVIEW_SCREEN'],
  ] as const) {
    await happen('link', { url: `norvik://${path}` });
    await expect(app.getByTestId(route)).toBeVisible();
  }
  await expect(app.getByRole('button', { name: 'Acknowledge document' })).toBeVisible();
});

test('a push message opens over a modal, and waits for a text that is being typed', async ({
  app,
  company,
  happen,
  openGallery,
  signIn,
}) => {
  const url = `norvik://users/${company.db.User.find({ name: 'Helen Marsh' })?.id}`;
  const push = () => happen('push', { title: 'Helen has joined', body: 'Today', url, state: 'background' });
  const [person, modal] = [app.getByTestId('EMPLOYEE_SCREEN'), app.getByRole('dialog')];

  await signIn('emma@juniperandsalt.example');
  await openGallery('Form kit', 'Rows');
  await app.getByRole('button', { name: 'Description' }).first().click();
  await expect(modal).toBeVisible();
  await push();
  await expect(person).toBeVisible();
  // Nothing has been typed into the modal yet, so it gives way at once. It is back after the
  // Escape below.
  await expect(modal).toHaveCount(0);

  await app.keyboard.press('Escape');
  await modal.getByRole('textbox').fill('Bring the keys');
  await expect(person).toHaveCount(0);
  await push();
  // The second message came while the text was unfinished. Done hands the text to the form, and
  // only then is the person's screen expected.
  await modal.getByRole('button', { name: 'Done' }).click();
  await expect(person).toBeVisible();
  await app.keyboard.press('Escape');
  await expect(app.getByRole('textbox', { name: 'Note' })).toHaveValue('Bring the keys');
});

test('a form over the tabs keeps what was typed when a push message is tapped', async ({
  app,
  company,
  happen,
  open,
  signIn,
}) => {
  const url = `norvik://shifts/${company.db.Shift.list()[0]?.id}`;
  await signIn('owner');
  await open('COMPANY_MANAGEMENT_NEW_SCHEDULE_SCREEN');
  const name = app.getByTestId('COMPANY_MANAGEMENT_NEW_SCHEDULE_SCREEN').getByRole('textbox').first();
  await name.fill('Night shifts');
  await happen('push', { title: 'A shift has changed', body: 'Today', url, state: 'background' });
  // The field holds its text already, so without this pause the next check could pass before the
  // message had any chance to replace the form.
  await settle(app);
  await expect(name).toHaveValue('Night shifts');
  // Closing the form frees the way for the message that was held back.
  await app.getByRole('button', { name: 'Cancel' }).tap();
  await expect(app.getByTestId('SHIFT_DETAILS_SCREEN')).toBeVisible();
});

test('each record that push messages name has a page and a menu of its own, and none once it is deleted', async ({
  app,
  back,
  company,
  happen,
  open,
  signIn,
}) => {
  const { db } = company;
  const assigneeId = db.User.find({ name: 'Emma Castillo' })?.id;
  const shifts = db.Shift.list({ assigneeId, state: 'CONFIRMED' }, 3);
  // In the same order as the three shifts above: the index passed to push also picks the day that
  // its page must show.
  const days = ['Friday, 12 June 2026', 'Saturday, 13 June 2026', 'Sunday, 14 June 2026'] as const;
  const push = (index: number) =>
    happen('push', {
      title: 'A shift has changed',
      body: 'Look',
      url: `norvik://shifts/${shifts[index]?.id}`,
      state: 'background',
    });
  // Pages further down may still be in the document, so the last visible match is the one that
  // counts.
  const shows = (day: string) => expect(app.getByText(day).filter({ visible: true }).last()).toBeInViewport();
  const openMenu = () => app.getByRole('button', { name: 'More options' }).tap();

  await signIn('owner');
  await open('SHIFT_DETAILS_SCREEN', { id: shifts[0]?.id ?? '' });
  await shows(days[0]);
  await push(1);
  await shows(days[1]);
  await openMenu();
  await app.getByText('Delete Shift').tap();
  // The question belongs to the second shift, and the third one waits for its answer.
  await push(2);
  await app.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).tap();
  await shows(days[2]);
  await expect(app.getByRole('alert')).toContainText('Shift deleted');
  // Just the middle one is gone, which shows that the deletion went to the shift whose menu was
  // opened and not to the one that was waiting.
  expect(shifts.map(({ id }) => Boolean(db.Shift.find({ id })))).toEqual([true, false, true]);
  await back();
  // Back from the third page leads straight to the first, as the deleted shift's page no longer
  // lies between them.
  await shows(days[0]);
  await openMenu();
  await expect(app.getByText('Edit Shift')).toBeVisible();
});
