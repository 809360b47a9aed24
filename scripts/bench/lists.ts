// 1,000 pending timesheets, then as many leave requests: read to the end while some are approved away, then one change
// with all of them loaded. Each is known by its total.
import { replaceTimesheets } from '#/testing/replaceTimesheets';
import type { Company } from '#server/core/company';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import type { Row } from '../bench';
import { withPhone } from './harness';

const count = 1000;

/** Of one day each, waiting for the owner, the newest first. */
function replaceLeave(company: Company) {
  const { db } = company.in(sampleWorkspace(company.db, 'restaurants').id);
  const pending = db.LeaveRequest.list({ state: 'SUBMITTED' });
  const [model] = pending;
  if (!model) throw new Error('The sample company has no pending leave.');
  for (const leave of pending) db.LeaveRequest.remove(leave);
  for (let index = 0; index < count; index++) {
    // Days below 1 roll back into earlier months: index 0 is 8 March 2024, index 8 is 29 February,
    // and index 999 is 13 June 2021.
    const at = (hour: number) => new Date(Date.UTC(2024, 2, 8 - index, hour)).toISOString();
    // The pattern's own id is cleared, or a thousand requests would carry the same one. The
    // minutes tell them apart: the newest has 1, the oldest 1000, which shows as 16h 40m.
    db.LeaveRequest.add({
      ...model,
      id: undefined,
      approverId: person(db, 'owner').id,
      timezone: 'UTC',
      allDay: true,
      from: at(0),
      to: at(23),
      days: [{ date: at(0), minutes: index + 1 }],
      submittedAt: at(0),
      createdAt: at(0),
    });
  }
}

const subjects = [
  {
    name: 'timesheets',
    as: 'payroll',
    prepare: (company: Company) =>
      void replaceTimesheets(company, count, (index) => ({ totalDuration: index + 1 })),
    wayIn: /^Timesheets/,
    model: 'Timesheet',
    hasHint: true,
  },
  {
    name: 'leave requests',
    as: 'owner',
    prepare: replaceLeave,
    wayIn: /^Leaves/,
    model: 'Leave request',
    hasHint: false,
  },
] as const;

type Fiber = {
  memoizedProps?: { timesheet?: { id: string }; leave?: { id: string }; inActiveTab?: boolean } | null;
  child: Fiber | null;
  sibling: Fiber | null;
};
/**
 * `seen` holds the props objects already met, `mounted` the ids of the rows in the latest commit,
 * and `again` one id for each repeated render, so a row can be in it twice.
 */
type Watched = { rowRenders?: { seen: WeakSet<object>; mounted: Set<string>; again: string[] } };

/** Runs in the page. While there is a `rowRenders`, it notes each row that React renders anew. */
function watchRenders() {
  function onCommitFiberRoot(_: number, root: { current: Fiber }) {
    const renders = (globalThis as Watched).rowRenders;
    if (!renders) return;
    // A row that scrolls back into the list's window is a new one.
    const before = renders.mounted;
    renders.mounted = new Set();
    // A stack of fibers still to visit. Siblings are put on it even beside a row, children only
    // above the rows, so the walk never goes inside one.
    const open = [root.current];
    for (let fiber = open.pop(); fiber; fiber = open.pop()) {
      if (fiber.sibling) open.push(fiber.sibling);
      const props = fiber.memoizedProps;
      const id = (props?.timesheet ?? props?.leave)?.id;
      // The body of a row, not the memo around it.
      if (!props || !id || 'inActiveTab' in props) {
        if (fiber.child) open.push(fiber.child);
      } else {
        // React keeps the props object of a component that it skips, so a new object under an id
        // from the last commit means another render. In the first commit watched, `before` is
        // empty and nothing is counted.
        if (before.has(id) && !renders.seen.has(props)) renders.again.push(id);
        renders.seen.add(props);
        renders.mounted.add(id);
      }
    }
  }
  // React looks for this hook as it loads and calls `onCommitFiberRoot` after each commit, so it
  // has to be there before the application's scripts run.
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { supportsFiber: true, inject: () => 1, onCommitFiberRoot },
  });
}

/** Runs in the page. Gives the totals of the rows that are mounted, in minutes, and scrolls on to the last of them. */
function readAndScroll(list: Element): { totals: number[]; elements: number } {
  const rows = [...list.querySelectorAll('[dir=auto]')].flatMap((text) => {
    // "2h 5m • Monday" gives 125. In "0h 1m" the hours are the string "0", which is truthy, so the
    // row is kept; a text that doesn't match yields nothing.
    const [, hours, minutes] = text.textContent?.match(/^(\d+)h (\d+)m( •|$)/) ?? [];
    return hours ? { text, total: Number(hours) * 60 + Number(minutes) } : [];
  });
  const last = rows.at(-1)?.text;
  // Brings the last mounted row to the top of the list, so that rows after it can mount for the
  // next reading.
  if (last) list.scrollTop += last.getBoundingClientRect().top - list.getBoundingClientRect().top;
  return { totals: rows.map(({ total }) => total), elements: list.querySelectorAll('*').length };
}

function scrollerOf(row: Element): Element {
  let element = row;
  while (element.parentElement && getComputedStyle(element).overflowY !== 'auto')
    element = element.parentElement;
  return element;
}

const measure = ({ name, as, prepare, wayIn, model, hasHint }: (typeof subjects)[number]): Promise<Row[]> =>
  withPhone({ prepare }, async ({ page, signIn, time, scroll }) => {
    await page.addInitScript(watchRenders);
    await signIn(as);
    const inReach = page.locator(':not([inert] *)');
    const total = (minutes: number) =>
      page.getByText(new RegExp(`^${Math.floor(minutes / 60)}h ${minutes % 60}m( •|$)`)).and(inReach);
    const approve = page.getByRole('button', { name: 'Approve', exact: true }).and(inReach);
    const banner = page.getByText(`${model} approved`);
    const question = page.getByText(`Approve this ${model}?`);

    /** Up to the question. */
    async function beginApproving(minutes: number) {
      // The banner of the approval before must be gone, or waiting for the next one would end at
      // once.
      await banner.waitFor({ state: 'hidden' });
      await total(minutes).evaluate((row) => row.scrollIntoView({ block: 'center' }));
      // Of the divs around the total, the nearest that has an "Actions" element two levels down is
      // taken as the row.
      await total(minutes)
        .locator('xpath=ancestor::div[div/*[@aria-label="Actions"]][1]')
        .getByLabel('Actions')
        .press('Enter');
      await approve.press('Enter');
      await question.waitFor();
    }

    // The tour of the week may lie over it by now.
    await page.getByRole('tab', { name: 'Menu' }).dispatchEvent('click');
    const entry = page.getByRole('button', { name: wayIn }).and(inReach);
    await entry.waitFor();
    const opening = await time(() => entry.click(), total(1));
    // A handle to the scrolling element itself, since row 1 is about to be approved and may not
    // lead to it later.
    const list = await total(1).evaluateHandle(scrollerOf);
    // The first row opens by itself.
    if (hasHint) await approve.click();
    else await beginApproving(1);
    await question.waitFor();
    await approve.last().click();
    await banner.waitFor();

    // Total 1 is approved already and may not be read any more, so it counts as seen from the
    // start.
    const seen = new Set([1]);
    let [doubles, approved, last, lastNews] = [0, 1, 1, performance.now()];
    const most = { rows: 0, elements: 0 };
    // Gives up once 20 seconds pass without a higher total; the check after the loop then reports
    // what is missing.
    while (last < count && performance.now() - lastNews < 20_000) {
      const { totals, elements } = await list.evaluate(readAndScroll);
      if (totals.length > most.rows) Object.assign(most, { rows: totals.length, elements });
      doubles += totals.length - new Set(totals).size;
      for (const minutes of totals) seen.add(minutes);
      if (Math.max(...totals) > last) [last, lastNews] = [Math.max(...totals), performance.now()];
      // The last one that is loaded: the next page is asked for with its cursor.
      if (last >= approved * 150 && totals.includes(last)) {
        await beginApproving(last);
        await approve.last().click();
        await banner.waitFor();
        approved++;
      }
      await page.waitForTimeout(50);
    }
    // Approved rows were read before they went, so they are in `seen` and don't count as gaps.
    if (doubles > 0 || seen.size < count)
      throw new Error(`${doubles} doubles, and ${count - seen.size} rows are missing.`);

    await beginApproving(count - 2);
    // Finding a button among all the rows takes longer than what is measured.
    const agree = await approve.last().elementHandle();
    const change = await time(async () => agree?.dispatchEvent('click'), banner);

    await page.evaluate(() => {
      (globalThis as Watched).rowRenders = { seen: new WeakSet(), mounted: new Set(), again: [] };
    });
    await beginApproving(count - 3);
    // Opening the menu and the question may render rows as well. What they add is taken off below:
    // 2 before and 2 after leave 0.
    const before = await page.evaluate(() => (globalThis as Watched).rowRenders?.again.length);
    await approve.last().click();
    await banner.waitFor();
    const renders = await page.evaluate(() => {
      const { again = [], mounted } = (globalThis as Watched).rowRenders ?? {};
      (globalThis as Watched).rowRenders = undefined;
      return { again: again.length, mounted: mounted?.size ?? 0 };
    });
    // Without this, a walk that recognizes no rows would pass for one that found no extra renders.
    if (renders.mounted === 0) throw new Error('No row was watched.');
    const others = renders.again - (before ?? 0);
    if (others > 0) throw new Error(`An approval rendered ${others} other rows.`);
    const scrolling = await scroll(page.locator('body'), -3000);

    return [
      { name: `The first of ${count} pending ${name} show`, value: `${Math.round(opening.elapsed)} ms` },
      { name: `  read to the end, ${approved} approved on the way`, value: 'no doubles, no gaps' },
      { name: '  mounted at most', value: `${most.rows} rows, ${most.elements} elements` },
      { name: '  approving one with all of them loaded', value: `${Math.round(change.elapsed)} ms` },
      {
        name: '  other rows that it renders',
        value: `${others} of ${renders.mounted}`,
      },
      { name: '  frames over 25 ms while scrolling', value: scrolling },
    ];
  });

export async function run(): Promise<Row[]> {
  const rows: Row[] = [];
  for (const subject of subjects) rows.push(...(await measure(subject)));
  return rows;
}
