/*
 * Takes shifts through the three ways they change hands: an offer, a swap and a claim. `addShift`
 * puts fresh shifts into the database, told apart on screen by their minute, and the other helpers
 * drive the phones. Each test starts on the employee's phone and hands over to a colleague or
 * manager on another, while the first stays open to show whether it follows. The outcome is read
 * from the pages, and for offers and claims from the stored assignee too.
 */
import type { Page } from '@playwright/test';
import type { Company } from '#server/core/company';
import { type PersonName, person } from '#server/sample/people';
import { button, expect, openTab, type Phone, settle, test } from './fixtures';

/**
 * The first match, since a locator that finds several elements fails when it is tapped.
 */
const text = (app: Page, content: string | RegExp) => app.getByText(content).first();

/** Waits out the moment after a screen or a dialog has closed, in which touches are ignored. */
async function tap(app: Page, name: string | RegExp) {
  await settle(app);
  await button(app, name).first().tap();
}

async function answer(app: Page, name: string, confirmation = name) {
  // The second tap is confined to the dialog, because the button that opened it may have the same
  // name.
  await tap(app, name);
  await app.getByRole('alertdialog').getByRole('button', { name: confirmation }).tap();
}

/** A shift of today at Harbour Street, which its minute tells from all others. */
function addShift({ db, clock }: Company, who: PersonName | null, minute: number, fields = {}) {
  // An existing shift serves as the model; its id is dropped so that the new one gets its own.
  const { id: _, ...model } = db.Shift.find({ note: 'Please confirm by tonight.' })!;
  // Ninety minutes ahead keeps the start in the future whatever the minute becomes. For minute 17,
  // a clock at 10:00 gives 11:30 and then 11:17, and one at 10:59 gives 12:29 and then 12:17.
  const start = new Date(+clock.now() + 90 * 60_000);
  start.setUTCMinutes(minute);
  // Without `who` the shift is open and has no assignee. `fields` is spread last and so overrides
  // everything before it.
  const { id } = db.Shift.add({
    ...model,
    note: null,
    state: who ? 'CONFIRMED' : 'OPENING',
    assigneeId: who && person(db, who).id,
    startTime: start.toISOString(),
    endTime: new Date(+start + 3_600_000).toISOString(),
    ...fields,
  });
  // `time` finds 11:17 by "1:17". `assigneeId` is a function, so that each call reads the row as
  // it is then.
  return { id, time: new RegExp(`\\d:${minute}`), assigneeId: () => db.Shift.get(id)?.assigneeId };
}

async function cannotWork(app: Page, time: RegExp, way: RegExp) {
  await openTab(app, 'My Shifts');
  await text(app, time).tap();
  await tap(app, 'More options');
  await text(app, 'Cannot Work').tap();
  // The radio is tapped directly, without the helper that settles first, so the wait stands here.
  await settle(app);
  await app.getByRole('radio', { name: way }).tap();
  await tap(app, 'Next');
}

/**
 * The time is looked for inside the requests screen only, as other screens may show the same
 * shift.
 */
async function openRequest({ app, open }: Pick<Phone, 'app' | 'open'>, time: RegExp) {
  await open('SHIFT_REQUESTS_SCREEN');
  await app.getByTestId('SHIFT_REQUESTS_SCREEN').getByText(time).first().tap();
}

test('an offered shift is accepted and approved, and belongs to the colleague', async ({
  app,
  company,
  secondPhone,
  signIn,
}) => {
  // Added before the sign-in, so that the shift is there when the lists first load.
  const shift = addShift(company, 'employee', 17);
  await signIn('employee');
  await cannotWork(app, shift.time, /^Offer shift/);
  // The field may be exposed as a search box or as a plain text box, and either will do.
  await app
    .getByTestId('OFFER_SHIFT_SCREEN')
    .getByRole('searchbox')
    .or(app.getByTestId('OFFER_SHIFT_SCREEN').getByRole('textbox'))
    .fill('Leo');
  await settle(app);
  await app.getByRole('checkbox', { name: /Leo Ferrari/ }).tap();
  await tap(app, 'Select 1 employee');
  await tap(app, 'Send 1 offer');
  await expect(text(app, '1 offer sent')).toBeVisible();
  await expect(app.getByTestId('OFFER_SHIFT_CONFIRMATION_SCREEN')).toBeHidden();
  await expect(app.getByTestId('SHIFT_DETAILS_SCREEN').getByText(/offer/)).toBeVisible();

  const colleague = await secondPhone('contractor');
  await openRequest(colleague, shift.time);
  await answer(colleague.app, 'Accept');
  await expect(text(colleague.app, 'Shift offer accepted')).toBeVisible();

  const manager = await secondPhone('manager');
  await manager.open('HOME_SCREEN');
  await manager.app.getByTestId('HOME_SCREEN').getByText(shift.time).first().tap();
  await expect(manager.app.getByTestId('SHIFT_OFFER_DETAILS_SCREEN')).toBeVisible();
  await answer(manager.app, 'Approve');
  await expect(text(manager.app, 'Shift offer approved')).toBeVisible();
  // The banner above has been waited for, so the assignee is read once without polling.
  expect(shift.assigneeId()).toBe(person(company.db, 'contractor').id);

  // The page that Emma left open has followed, and tells how it came about.
  await app.getByTestId('SHIFT_DETAILS_SCREEN').getByText('Offered by Emma').tap();
  await expect(text(app, 'Approved')).toBeVisible();

  // After a restart the colleague's home screen has to show the shift as his. The filter ties
  // "Confirmed" to the button with this time.
  await colleague.restart();
  const home = colleague.app.getByTestId('HOME_SCREEN');
  await expect(home.getByRole('button', { name: shift.time }).filter({ hasText: 'Confirmed' })).toBeVisible();
});

test('a swap is accepted and approved, and its requester sees it happen', async ({
  app,
  back,
  company,
  secondPhone,
  signIn,
}) => {
  const shift = addShift(company, 'employee', 17);
  // A different minute keeps the two shifts apart: 17 is Emma's and 23 is Leo's until the swap.
  const target = addShift(company, 'contractor', 23);
  await signIn('employee');
  await cannotWork(app, shift.time, /^Trade shift/);
  await app.getByRole('checkbox', { name: target.time }).tap();
  await tap(app, 'Select 1 shift');
  await tap(app, 'Send 1 swap offer');
  await expect(app.getByTestId('SWAP_SHIFT_CONFIRMATION_SCREEN')).toBeHidden();
  await settle(app);
  await app.getByTestId('SHIFT_DETAILS_SCREEN').getByText(/swap/).tap();
  await expect(text(app, 'Waiting for Leo Ferrari to accept this swap')).toBeVisible();

  // The order matters: the colleague accepts first and the manager approves after that. Both find
  // the request by the time of Emma's shift.
  for (const [who, action, outcome] of [
    ['contractor', 'Accept', 'Leo Ferrari has accepted this swap'],
    ['manager', 'Approve', 'Marcus Reed has approved this swap'],
  ] as const) {
    const phone = await secondPhone(who);
    await openRequest(phone, shift.time);
    await answer(phone.app, action);
    await expect(text(phone.app, outcome)).toBeVisible();
  }

  // The open page follows, and offers no way back any more.
  await expect(text(app, 'Marcus Reed has approved this swap')).toBeVisible();
  await expect(button(app, 'More options')).toBeHidden();
  // The first step back leaves the swap and the second the shift. Touches are ignored just after a
  // screen closes, hence the wait between them.
  await back();
  await settle(app);
  await back();
  await expect(app.getByTestId('SHIFT_DETAILS_SCREEN')).toBeHidden();
  // The list now holds the shift at minute 23 and no longer the one at 17.
  await expect(text(app, target.time)).toBeVisible();
  await expect(text(app, shift.time)).toBeHidden();
});

test('open shifts are claimed, at once or with a manager’s approval', async ({
  app,
  back,
  company,
  open,
  secondPhone,
  signIn,
}) => {
  const free = addShift(company, null, 17, { requireClaimApproval: false });
  const guarded = addShift(company, null, 23, { requireClaimApproval: true });
  await signIn('employee');
  await openTab(app, 'My Shifts');
  // The same taps on both shifts; only `requireClaimApproval` decides whether the claim succeeds
  // at once or becomes a request.
  for (const [shift, banner] of [
    [free, 'Shift claimed'],
    [guarded, 'Shift claim requested'],
  ] as const) {
    await open('SHIFT_DETAILS_SCREEN', { id: shift.id });
    await answer(app, 'Claim');
    await expect(text(app, banner)).toBeVisible();
    await back();
  }
  await expect(text(app, free.time)).toBeVisible();
  // A requested claim assigns nobody yet, so the later check of `guarded` shows the effect of the
  // approval.
  expect(guarded.assigneeId()).toBeNull();

  const manager = await secondPhone('manager');
  await manager.open('SHIFT_DETAILS_SCREEN', { id: guarded.id });
  await answer(manager.app, 'Approve');
  await expect(text(manager.app, 'Approved')).toBeVisible();
  const emma = person(company.db, 'employee').id;
  expect([free.assigneeId(), guarded.assigneeId()]).toEqual([emma, emma]);
});
