/*
 * Measures how soon the week grid shows its rows, and how smoothly it scrolls, with a generated
 * schedule of 30 or 200 people. `measure` opens a phone on such data. `untilRows` puts `watch`
 * into the page before each action, so that the moments come from the page's own clock, then waits
 * for them, subtracts and lets the page rest. The grid is met first through the server's answer,
 * and again from the cache after going three weeks back.
 */
import type { Page } from '@playwright/test';
import { addDays, addHours, startOfWeek } from 'date-fns';
import type { Company } from '#server/core/company';
import { addMember, addUser } from '#server/rules/members';
import { sampleWorkspace } from '#server/sample/workspaces';
import type { Row } from '../bench';
import { type Phone, withPhone } from './harness';

const states = ['CONFIRMED', 'CONFIRMED', 'ASSIGNED', 'CONFIRMED', 'REJECTED'] as const;

/** A default schedule in which each of so many people has a shift a day, in four weeks around today. */
export const generate = (people: number) => (company: Company) => {
  const { db, workspace } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const { timezone } = workspace;
  // Takes the mark from the other schedules first, which leaves the new one as the single default.
  for (const schedule of db.Schedule.list()) db.Schedule.update(schedule, { default: false });
  const { id: scheduleId } = db.Schedule.add({
    name: 'Factory',
    default: true,
    defaultJobSiteId: null,
    timezone,
  });
  // A confirmed sample shift without recurrence lends its remaining fields; its id is dropped, so
  // the copies don't carry it.
  const { id: _, ...pattern } = db.Shift.find({ state: 'CONFIRMED', recurrenceId: null })!;
  const groups = db.Group.list();
  const monday = startOfWeek(new Date(), { weekStartsOn: 1 });
  for (let number = 0; number < people; number++) {
    const names = { firstName: 'Worker', lastName: `${number}`, name: `Worker ${number}` };
    const user = addUser(db, {
      ...names,
      email: `worker${number}@factory.example`,
      phoneNumber: null,
      timezone,
    });
    addMember({ db }, user, { scheduleIds: [scheduleId] });
    for (let day = -14; day < 14; day++) {
      // Starts spread from 6:00 to 13:00: person 0 on this week's Monday gets 6 + 14 % 8 = 12, and
      // works until 20:00.
      const start = addHours(addDays(monday, day), 6 + ((number + day + 14) % 8));
      db.Shift.add({
        ...pattern,
        scheduleId,
        timezone,
        assigneeId: user.id,
        groupId: groups[number % groups.length]?.id ?? null,
        state: states[(number + day + 14) % states.length] ?? 'CONFIRMED',
        startTime: start.toISOString(),
        endTime: addHours(start, 8).toISOString(),
      });
    }
  }
};

type Moments = { answer?: number; press?: number; rows?: number };

/** Runs in the page. Notes when the next week's shifts arrive, the next press, and the frame after the next rows. */
function watch(): Moments {
  const moments: Moments = {};
  const { fetch: realFetch } = window;
  window.fetch = async (address, request) => {
    const response = await realFetch(address, request);
    if (!String(request?.body).includes('"operationName":"ShiftsQuery"')) return response;
    // Reads a clone to its end, so the moment is that of the complete answer and the application
    // can still read the body itself.
    await response.clone().arrayBuffer();
    moments.answer ??= performance.now();
    return response;
  };
  addEventListener('click', () => Object.assign(moments, { press: performance.now() }), true);
  const observer = new MutationObserver(() => {
    const chips = document.querySelectorAll('[aria-label^="Worker 0, "]');
    // Chips in an inert part of the page don't count as shown.
    if (![...chips].some((chip) => !chip.closest('[inert]'))) return;
    observer.disconnect();
    // The frame callback runs before the browser paints; a message sent from it is handled later,
    // so the time takes in the rendering.
    const painted = new MessageChannel();
    painted.port1.onmessage = () => Object.assign(moments, { rows: performance.now() });
    requestAnimationFrame(() => painted.port2.postMessage(null));
  });
  observer.observe(document.body, { childList: true, subtree: true });
  return moments;
}

/** Until no request is on its way and the thread has nothing to do. */
async function rest(page: Page) {
  await page.waitForFunction(() => document.querySelectorAll('[role=progressbar]').length === 0);
  await page.waitForTimeout(3000);
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
}

async function untilRows({ page, time }: Phone, from: 'answer' | 'press', act: () => Promise<unknown>) {
  const moments = await page.evaluateHandle(watch);
  // `time` waits for a locator, so an attribute on the body tells it that the rows were noted.
  const done = page.locator('body[data-measured]');
  await time(async () => {
    await act();
    // Asking five times a second, instead of in each frame, leaves more of the page's thread to
    // the grid.
    await page.waitForFunction((noted) => noted.rows, moments, { polling: 200 });
    await page.evaluate(() => document.body.setAttribute('data-measured', ''));
  }, done);
  // Rows at 1,500 and the answer at 1,200 give 300 ms; a moment that wasn't noted gives NaN.
  const noted = await moments.jsonValue();
  await rest(page);
  return `${Math.round((noted.rows ?? Number.NaN) - (noted[from] ?? Number.NaN))} ms`;
}

const measure = (people: number) =>
  withPhone({ prepare: generate(people) }, async (phone) => {
    const { page } = phone;
    await phone.signIn('owner');
    const tab = page.getByRole('tab', { name: 'Scheduler' });
    // An owner starts there.
    await page.getByRole('dialog').getByRole('button').last().click();
    for (let step = 0; step < 4; step++) {
      // Keeps hold of this very button and waits until it is gone, or the next round could press
      // it again.
      const next = await page.getByRole('button', { name: 'Next' }).elementHandle();
      await next?.click();
      await next?.waitForElementState('hidden');
    }
    const endTour = page.getByRole('button', { name: 'Got it' });
    await endTour.waitFor();
    const fromAnswer = await untilRows(phone, 'answer', () => endTour.click());

    // Three weeks back, this week's page is gone and its data is still in the cache.
    const screen = page.getByTestId('SHIFTS_SCHEDULE_SCREEN');
    for (let step = 0; step < 3; step++) {
      await screen.locator('[role=group][tabindex="0"]').press('ArrowLeft');
      await rest(page);
    }
    const fromData = await untilRows(phone, 'press', () => tab.click());
    // 30 people give an empty text, which `run` doesn't show. For 200 the finger moves 9,000 px,
    // which takes 6 seconds.
    return { fromAnswer, fromData, scrolling: people > 30 ? await phone.scroll(screen, 9000) : '' };
  });

export async function run(): Promise<Row[]> {
  const small = await measure(30);
  const large = await measure(200);
  return [
    { name: 'The week grid: from the answer to rows, 30 people', value: small.fromAnswer },
    { name: '  200 people, 1,400 shifts a week', value: large.fromAnswer },
    { name: '  from cached data to the first rows', value: large.fromData },
    { name: '  frames over 25 ms while scrolling', value: large.scrolling },
  ];
}
