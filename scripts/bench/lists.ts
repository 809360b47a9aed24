// 1,000 pending timesheets: read to the end while some are approved away, then one change with all of them loaded.
import { replaceTimesheets } from '#/testing/replaceTimesheets';
import type { Row } from '../bench';
import { withPhone } from './harness';

const count = 1000;

type Fiber = {
  memoizedProps?: { timesheet?: { id: string }; title?: string } | null;
  child: Fiber | null;
  sibling: Fiber | null;
};
type Watched = { rowRenders?: { seen: WeakSet<object>; mounted: Set<string>; again: string[] } };

/** Runs in the page. While there is a `rowRenders`, it notes each row that React renders anew. */
function watchRenders() {
  function onCommitFiberRoot(_: number, root: { current: Fiber }) {
    const renders = (globalThis as Watched).rowRenders;
    const open = renders ? [root.current] : [];
    for (let fiber = open.pop(); fiber && renders; fiber = open.pop()) {
      if (fiber.sibling) open.push(fiber.sibling);
      const props = fiber.memoizedProps;
      if (!props?.timesheet || !props.title) {
        if (fiber.child) open.push(fiber.child);
      } else if (!renders.seen.has(props)) {
        renders.seen.add(props);
        if (renders.mounted.has(props.timesheet.id)) renders.again.push(props.timesheet.id);
        renders.mounted.add(props.timesheet.id);
      }
    }
  }
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { supportsFiber: true, inject: () => 1, onCommitFiberRoot },
  });
}

/** Runs in the page. Gives the totals of the rows that are mounted, in minutes, and scrolls on. */
function readAndScroll(list: Element): number[] {
  const texts = [...list.querySelectorAll('div[dir]')].map(({ textContent }) => textContent);
  const totals = [...texts.join('\n').matchAll(/^(\d+)h (\d+)m$/gm)];
  list.scrollTop += 900;
  return totals.map(([, hours, minutes]) => Number(hours) * 60 + Number(minutes));
}

function scrollerOf(row: Element): Element {
  let element = row;
  while (element.parentElement && getComputedStyle(element).overflowY !== 'auto')
    element = element.parentElement;
  return element;
}

export const run = (): Promise<Row[]> =>
  withPhone(
    // Each is known by its total.
    {
      prepare: (company) => void replaceTimesheets(company, count, (index) => ({ totalDuration: index + 1 })),
    },
    async ({ page, signIn, happen, time, scroll }) => {
      await page.addInitScript(watchRenders);
      await signIn('payroll');
      const inReach = page.locator(':not([inert] *)');
      const total = (minutes: number) =>
        page.getByText(`${Math.floor(minutes / 60)}h ${minutes % 60}m`, { exact: true }).and(inReach);
      const approve = page.getByRole('button', { name: 'Approve', exact: true }).and(inReach);
      const banner = page.getByText('Timesheet approved');

      /** Up to the question. */
      async function beginApproving(minutes: number) {
        await banner.waitFor({ state: 'hidden' });
        await total(minutes).evaluate((row) => row.scrollIntoView({ block: 'center' }));
        await total(minutes)
          .locator('xpath=ancestor::div[div/*[@aria-label="Actions"]][1]')
          .getByLabel('Actions')
          .press('Enter');
        await approve.press('Enter');
        await page.getByText('Approve this timesheet?').waitFor();
      }

      const opening = await time(
        () => happen('push', { title: '', body: '', url: 'norvik://timesheets', state: 'background' }),
        total(1),
      );
      const list = await total(1).evaluateHandle(scrollerOf);
      // The first row opens by itself.
      await approve.click();
      await page.getByText('Approve this timesheet?').waitFor();
      await approve.last().click();
      await banner.waitFor();

      const seen = new Set([1]);
      let [doubles, approved, last, lastNews] = [0, 1, 1, performance.now()];
      while (last < count && performance.now() - lastNews < 20_000) {
        const totals = await list.evaluate(readAndScroll);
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
      const before = await page.evaluate(() => (globalThis as Watched).rowRenders?.again.length);
      await approve.last().click();
      await banner.waitFor();
      const renders = await page.evaluate(() => {
        const { again = [], mounted } = (globalThis as Watched).rowRenders ?? {};
        (globalThis as Watched).rowRenders = undefined;
        return { again: again.length, mounted: mounted?.size ?? 0 };
      });
      if (renders.mounted === 0) throw new Error('No row was watched.');
      const slow = await scroll(page.locator('body'), -3000);

      return [
        { name: `The first of ${count} pending timesheets show`, value: `${Math.round(opening.elapsed)} ms` },
        { name: `  read to the end, ${approved} approved on the way`, value: 'no doubles, no gaps' },
        { name: '  approving one with all of them loaded', value: `${Math.round(change.elapsed)} ms` },
        {
          name: '  other rows that it renders',
          value: `${renders.again - (before ?? 0)} of ${renders.mounted}`,
        },
        { name: '  frames over 25 ms while scrolling', value: `${Math.round(slow * 100)} %` },
      ];
    },
  );
