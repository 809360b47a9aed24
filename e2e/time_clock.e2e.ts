/*
 * Drives the employee's time clock through the app and compares what the screens show with what
 * the server's database holds afterwards. `nextShift` picks the shift and hands back readers of
 * the database, `seeMyShifts` and `openShift` go through the schedule tab, and `punch` makes one
 * punch by way of the check-in slide. The tests sign in first, then set the device, the clock or
 * the network, and punch in working order, since one punch brings up the button for the next.
 */
import type { Page } from '@playwright/test';
import type { Company } from '#server/core/company';
import { person } from '#server/sample/people';
import { button, expect, openTab, settle, swipe, test } from './fixtures';
import { slide } from './support/timeClock';

/** The employee's shift that starts in half an hour, with a break of 30 minutes. */
function nextShift({ db }: Company) {
  // The card is looked up by its READY state, so call this at the start of a test, before a punch
  // can change that. `punches` and `proofs` are functions so that they can be polled while the
  // phone is still sending.
  const card = db.TimeCard.find({ creatorId: person(db, 'employee').id, state: 'READY' })!;
  const shift = db.Shift.get(card.shiftId)!;
  const punches = () => db.TimeCardPunch.list({ timeCardId: card.id });
  const proofs = () => db.TimeCardPunchAttachment.list({ timeCardId: card.id });
  return { card, shift, site: db.JobSite.get(shift.jobSiteId)!, punches, proofs };
}

/** From the schedule tab, by the times on the shift's card. */
async function openShift(app: Page, times: RegExp) {
  await openTab(app, 'My Shifts');
  await app.getByText(times).first().tap();
  await expect(app.getByTestId('SHIFT_DETAILS_SCREEN')).toBeVisible();
}

/**
 * Call this while there is a connection: the offline tests later open the shift from what was
 * loaded here. `settle` lets requests finish before the connection is cut.
 */
async function seeMyShifts(app: Page) {
  await openTab(app, 'My Shifts');
  await expect(app.getByText('Open Shifts').first()).toBeVisible();
  await settle(app);
}

/**
 * `slide` waits until the switch is enabled before it drags. `slideName` also decides the
 * direction: 'Slide to clock out' goes left, other names go right. Waiting for the screen to go
 * keeps the next step from tapping into it.
 */
async function punch(app: Page, name: string, slideName: string) {
  await button(app, name).tap();
  await slide(app, slideName);
  await expect(app.getByTestId('CHECK_IN_SCREEN')).toBeHidden();
}

test('a whole shift without a connection reaches the manager with its selfies', async ({
  app,
  company,
  device,
  restart,
  secondPhone,
  setClock,
  signIn,
}) => {
  test.slow();
  const { card, shift, punches, proofs } = nextShift(company);
  const times = /^11:00.* 0?7:00/;
  // The clock moves before the restart, so the app has to work out the time passed from what the
  // phone has stored.
  const comeBackAfter = async (minutes: number) => {
    await setClock({ minutes });
    await restart();
    await openShift(app, times);
  };

  await signIn('employee');
  await seeMyShifts(app);
  await device({ connection: false });
  // The shift starts in 30 minutes, so this clocks in about two minutes early.
  await setClock({ minutes: 28 });
  await openShift(app, times);
  await punch(app, 'Clock In', 'Slide to clock in');

  await comeBackAfter(240);
  await expect(app.getByText(/^04:0\d:\d\d$/)).toBeVisible();
  await punch(app, 'Start Break', 'Slide to clock out');

  // A break of 30 minutes that lasts 32 is overdrawn by about two, hence the minus sign.
  await comeBackAfter(32);
  await expect(app.getByText(/^-00:0\d:\d\d ☕/)).toBeVisible();
  await punch(app, 'End Break', 'Slide to clock in');

  await comeBackAfter(210);
  await punch(app, 'Finish', 'Slide to finish');
  await expect(app.getByText('Shift Summary')).toBeVisible();

  // No time passes: the restart alone must not lose a finish that is still to be confirmed. The
  // button now leads to the summary without another slide.
  await comeBackAfter(0);
  await button(app, 'Finish').tap();
  const summary = app.getByTestId('FINISH_TIME_CARD_SCREEN');
  // Read off the screen, as seconds go by while the test works: 240 and 210 minutes of work make
  // about 7h 30m. The same figure must come back after the restart and in the timesheet.
  const [, minutes] = /^7h (\d+)m/.exec(await summary.getByText(/^7h \d+m/).innerText()) ?? [];
  await summary.getByRole('button', { name: 'Finish' }).tap();
  await app.getByRole('alertdialog').getByRole('button', { name: 'Finish' }).tap();
  await expect(summary).toBeHidden();

  await comeBackAfter(60);
  await expect(app.getByText(`7h ${minutes}m`, { exact: true }).last()).toBeVisible();
  await expect(button(app, 'Clock In')).toBeHidden();
  expect(punches()).toEqual([]);

  await device({ connection: true });
  await expect(app.getByText('Timesheet (')).toBeVisible();
  // Four slides give four photos; the fifth punch, FINISH, comes from confirming the summary.
  await expect.poll(() => proofs().filter(({ photo }) => photo).length).toBe(4);
  expect(punches().map(({ punchType }) => punchType)).toEqual([
    'CLOCK_IN',
    'CLOCK_OUT',
    'CLOCK_IN',
    'CLOCK_OUT',
    'FINISH',
  ]);
  // The punch must keep the time it was made, about two minutes before the start. Stamped on
  // arrival, it would be some nine hours late.
  expect(Math.abs(Date.parse(punches()[0]!.atTime) - Date.parse(shift.startTime))).toBeLessThan(5 * 60_000);
  expect(company.db.Timesheet.find({ referenceObjectId: card.id })?.totalDuration).toBe(
    7 * 60 + Number(minutes),
  );

  const manager = await secondPhone('manager');
  await manager.happen('link', { url: `norvik://shifts/${shift.id}` });
  const page = manager.app.getByTestId('SHIFT_DETAILS_SCREEN');
  for (let count = 0; count < 4; count += 1) await swipe(page, 'up');
  await page.getByText(/^4h/).tap();
  await expect(manager.app.getByText('Punch Details')).toBeVisible();
  const photo = manager.app.getByRole('img', { name: 'Photo' }).first().locator('img');
  await expect(photo).toHaveAttribute('src', new RegExp(`${new URL(proofs()[0]!.photo!).pathname}$`));
  // An image that failed to load has a natural width of 0, so this proves that the manager's phone
  // really got the file.
  await expect(photo).toHaveJSProperty('naturalWidth', 640);
});

test.describe('with the phone in another zone', () => {
  test.use({ now: '2026-10-23T10:30', timezoneId: 'America/New_York' });

  test('a night shift, last seen the day before, opens offline and counts the hour that the clocks go back', async ({
    app,
    company,
    device,
    restart,
    setClock,
    signIn,
  }) => {
    test.slow();
    const { db } = company;
    const { shift } = nextShift(company);
    // Leaves the employee a single shift, so that `openShift` can't land on another. Shifts are
    // told apart by object identity.
    for (const other of db.Shift.list({ assigneeId: shift.assigneeId }))
      if (other !== shift) db.Shift.remove(other);
    for (const card of db.TimeCard.list({ shiftId: shift.id })) db.TimeCard.remove(card);
    // In Berlin this runs from 22:00 summer time to 06:00 winter time: eight hours by the clock on
    // the wall, nine in fact.
    db.Shift.update(shift, {
      state: 'CONFIRMED',
      timezone: 'Europe/Berlin',
      startTime: '2026-10-24T20:00:00.000Z',
      endTime: '2026-10-25T05:00:00.000Z',
    });
    const times = /^10:00.* 0?6:00/;

    await signIn('employee');
    await seeMyShifts(app);
    await device({ connection: false });
    await setClock('2026-10-24T18:50:00Z');
    await restart();
    await openShift(app, times);
    // At 18:50 UTC the start is 70 minutes off, too early to clock in. The button must then appear
    // without a restart.
    await expect(button(app, 'Clock In')).toBeHidden();
    await setClock('2026-10-24T20:00:00Z');
    await expect(button(app, 'Clock In')).toBeVisible();
    await punch(app, 'Clock In', 'Slide to clock in');

    // No tick has counted these hours, as after a stay in the background.
    await setClock('2026-10-25T02:30:00Z');
    // From 20:00 to 02:30 UTC is 6:30, where Berlin's wall clock would give 5:30. 06:29 is allowed
    // because the punch came some seconds after 20:00.
    await expect(app.getByText(/^06:(29|30):\d\d$/)).toBeVisible();

    // The 50 seconds make up for the time that clocking in took; without them the total could fall
    // to 8h 59m.
    await setClock('2026-10-25T05:00:50Z');
    await restart();
    await openShift(app, times);
    await punch(app, 'Finish', 'Slide to finish');
    const summary = app.getByTestId('FINISH_TIME_CARD_SCREEN');
    await expect(summary).toContainText(/10:00 PM.*06:0\d AM.*Saturday, 24 October/);
    // A total of whole hours may stand without minutes, which then count as 0.
    const [, minutes = 0] = /^9h(?: (\d+)m)?/.exec(await summary.getByText(/^9h/).innerText()) ?? [];
    await summary.getByRole('button', { name: 'Finish' }).tap();
    await app.getByRole('alertdialog').getByRole('button', { name: 'Finish' }).tap();
    await expect(summary).toBeHidden();

    await device({ connection: true });
    // The card from `nextShift` was removed above, so it is looked up anew by its shift.
    const referenceObjectId = db.TimeCard.find({ shiftId: shift.id })!.id;
    await expect
      .poll(() => db.Timesheet.find({ referenceObjectId })?.totalDuration)
      .toBe(9 * 60 + Number(minutes));
    expect(shift.state).toMatch(/FINISHED|PROCESSED/);
  });
});

test('each proof holds the slide back until it is there', async ({ app, company, device, open, signIn }) => {
  const { shift, site, proofs } = nextShift(company);
  const workspace = company.workspacesOf(person(company.db, 'employee'))[0]!;
  // The other settings are spread in first, so that just the distance rule changes.
  company.db.Workspace.update(workspace, {
    settings: { ...workspace.settings, locationClockInPreventIfExceeded: true },
  });
  const expectHeldBack = async (reason: string) => {
    await expect(app.getByText(reason)).toBeVisible();
    await expect(app.getByRole('switch')).toBeDisabled();
  };
  const atSite = { lat: site.geoLat, long: site.geoLong };
  const network = { ssid: site.wifiSsid!, bssid: site.wifiBssid! };

  await signIn('employee');
  await device({ camera: 'denied', position: 'denied' });
  await open('SHIFT_DETAILS_SCREEN', { id: shift.id });
  await button(app, 'Clock In').tap();
  await expectHeldBack('Enable camera access');
  await app.getByText('Location', { exact: true }).tap();
  await expectHeldBack('Enable location access');
  await device({ position: 'unavailable' });
  await expectHeldBack("Couldn't get current location");
  // 0.002 degrees of latitude are about 222 m, just over the limit of 200 m.
  await device({ position: { ...atSite, lat: site.geoLat + 0.002 } });
  await expectHeldBack('more than 200m away from your work location (222m)');
  await device({ position: atSite });
  await slide(app, 'Slide to clock in');

  await button(app, 'Start Break').tap();
  await app.getByText('Wifi', { exact: true }).tap();
  await expectHeldBack("Couldn't get current network information");
  // The network's name is right and its `bssid` is not: the name alone must not be enough.
  await device({ wifi: { ...network, bssid: '3c:84:6a:10:22:9f' } });
  await expectHeldBack('Your current Wifi network does not match');
  // Even on the right network, a denied position holds the slide back.
  await device({ wifi: network, position: 'denied' });
  await expectHeldBack('Enable location access, turn on');
  await device({ position: atSite });
  await slide(app, 'Slide to clock out');

  await expect(button(app, 'End Break')).toBeVisible();
  // Each proof holds just what was chosen for it: the second has no position, although the phone
  // had one by then.
  await expect.poll(proofs).toMatchObject([
    { geoLat: site.geoLat, geoLong: site.geoLong, wifiSsid: null },
    { geoLat: null, wifiSsid: network.ssid, wifiBssid: network.bssid },
  ]);
});

test('a camera that fails keeps nobody from work', async ({ app, company, device, open, signIn }) => {
  const { shift, proofs, punches } = nextShift(company);
  await signIn('employee');
  await open('SHIFT_DETAILS_SCREEN', { id: shift.id });
  // The order matters: 'Start Break' can be tapped only after the first round has clocked in.
  for (const [camera, action, name] of [
    ['broken', 'Clock In', 'Slide to clock in'],
    ['missing', 'Start Break', 'Slide to clock out'],
  ] as const) {
    await device({ camera });
    await button(app, action).tap();
    await slide(app, name);
    await expect(app.getByText('The photo could not be taken. Your punch is sent without it.')).toBeVisible();
    await expect(app.getByTestId('CHECK_IN_SCREEN')).toBeHidden();
  }
  expect(punches()).toHaveLength(2);
  // A proof is still recorded for each punch, with no photo in it.
  expect(proofs()).toMatchObject([{ photo: null }, { photo: null }]);
});

test('a silent server keeps nobody waiting, and Retry delivers the punch once', async ({
  app,
  company,
  open,
  signIn,
}) => {
  const { shift, punches, proofs } = nextShift(company);
  await signIn('employee');
  await open('SHIFT_DETAILS_SCREEN', { id: shift.id });
  let isSilent = true;
  // A route that is neither continued nor answered leaves its request hanging, which is how the
  // server falls silent. `isSilent` is read anew for each request.
  await app.route('**/graphql', (route) => (isSilent ? undefined : route.continue()));

  await button(app, 'Clock In').tap();
  await slide(app, 'Slide to clock in');
  await button(app, 'Continue').tap();
  await expect(button(app, 'Start Break')).toBeVisible();
  await expect(app.getByText('There are some punches that failed to sync')).toBeVisible({ timeout: 20_000 });

  // The queue's own attempts go on failing, so that it is Retry that gets through.
  await app.route('**/graphql', async (route) => {
    // Playwright asks the route added last first, and `fallback` hands the request on to the one
    // above. A busy Retry button thus ends the silence before that route reads `isSilent`.
    const isRetrying = (await button(app, 'Retry').and(app.locator('[aria-busy=true]')).count()) > 0;
    if (isRetrying) isSilent = false;
    return route.fallback();
  });
  await button(app, 'Retry').click();
  await expect(app.getByText('Punches are successfully synced')).toBeVisible();
  await expect(app.getByText('There are some punches that failed to sync')).toBeHidden();
  await expect.poll(() => proofs()[0]?.photo).toBeTruthy();
  // Counted after the photo has arrived, so that a punch delivered twice by the repeated attempts
  // would show.
  expect([punches().length, proofs().length]).toEqual([1, 1]);
});
