// What is asked of every screen. Each check gives its findings as sentences: none means that it passes.
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import type axe from 'axe-core';
import { translate as english } from '#/i18n/TranslationEn';
import { settle } from './phone';

/** Collects exceptions, errors in the console and errors in the server's answers. Gives the growing list. */
export function collectErrors(page: Page): string[] {
  const errors: string[] = [];
  page.on('pageerror', (error) => {
    // Sizes that changed while the browser told of others: it tells of them with the next frame.
    if (error.message.startsWith('ResizeObserver loop')) return;
    errors.push(`Page error: ${(error.stack || String(error)).slice(0, 600)}`);
  });
  page.on('console', (message) => {
    // The sample company has a dead photo on purpose, and map tiles need the internet.
    if (message.type() !== 'error' || message.text().startsWith('Failed to load resource')) return;
    errors.push(`Console error: ${message.text().slice(0, 600)}`);
  });
  page.on('response', async (response) => {
    if (!response.url().endsWith('/graphql')) return;
    const answer = await response.json().catch(() => undefined);
    const operation = answer?.errors && response.request().postDataJSON()?.operationName;
    for (const { message } of answer?.errors ?? []) errors.push(`Server error in ${operation}: ${message}`);
  });
  return errors;
}

/** What a person can come to see: not a covered screen, nor what is hidden. */
const shown =
  'body *:not(script, style, noscript, [inert], [inert] *, [aria-hidden=true] *, [aria-hidden=true])';

/** Reads the elements that the browser itself finds: a locator takes many times as long over a whole page. */
async function readAll<Result>(page: Page, selector: string, read: (elements: Element[]) => Result) {
  const elements = await page.evaluateHandle((all) => [...document.querySelectorAll(all)], selector);
  const result = await elements.evaluate(read);
  await elements.dispose();
  return result;
}

function looksLikeKey(word: string): boolean {
  if (!/^[a-z]\w*(\.\w+)*$/.test(word) || /\.(pdf|png|jpe?g|csv|xlsx?|ics|webm|mp4)$/.test(word))
    return false;
  return word.includes('_') || (word.includes('.') && word.split('.')[0]! in english.translation);
}

/** Raw translation keys, and values that were never meant to be read, in texts, labels and fields. */
async function checkTexts(page: Page): Promise<string[]> {
  const texts = await readAll(page, shown, (elements) =>
    elements
      .filter((element) => element.checkVisibility())
      .flatMap((element) => [
        [...element.childNodes].map((node) => (node instanceof Text ? node.data : ' ')).join(''),
        ...['aria-label', 'placeholder', 'alt'].map((name) => element.getAttribute(name) ?? ''),
        element.matches('input, textarea') ? (element as HTMLInputElement).value : '',
      ]),
  );
  return texts.flatMap((text) => {
    if (/undefined|NaN|Invalid Date|\bnull\b|\[object |\{\{/.test(text))
      return `Broken value: "${text.trim()}"`;
    const words = text.split(/[\s,:;()"]+/).map((word) => word.replace(/[.!?]+$/, ''));
    return words.some(looksLikeKey) ? `Raw translation key: "${text.trim()}"` : [];
  });
}

/** Texts and controls that no scrolling brings into view, or that the screen's side cuts off. */
function findCutOff(elements: Element[]): string[] {
  const screen = new DOMRect(0, 0, innerWidth, innerHeight);
  return elements.flatMap((element) => {
    const hasText = [...element.childNodes].some((node) => node instanceof Text && node.data.trim());
    if (!hasText && !element.matches('input, textarea, button, [role=button]')) return [];
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return [];
    const box = element.getBoundingClientRect();
    // Nested text is part of the text around it. What lies wholly beside the screen is another page of a pager.
    if (getComputedStyle(element).display === 'inline' || box.height === 0) return [];
    if (box.left >= screen.right - 1 || box.right <= 1) return [];

    const name = (element.ariaLabel || element.textContent || element.tagName).slice(0, 60);
    // How far up its bottom, and how far down its top, can be scrolled.
    let { top, bottom, left, right } = box;
    for (let around = element.parentElement; around; around = around.parentElement) {
      const { overflowX, overflowY, transform } = getComputedStyle(around);
      const frame = around === document.body ? screen : around.getBoundingClientRect();
      if (/auto|scroll/.test(overflowX)) [left, right] = [0, 0];
      else if (overflowX !== 'visible' && frame.width < screen.width - 1) {
        [left, right] = [Math.max(left, frame.left), Math.min(right, frame.right)];
      }
      if (/auto|scroll/.test(overflowY)) {
        const room = [around.scrollTop, around.scrollHeight - around.clientHeight - around.scrollTop];
        // A list that can be pulled is turned over with its refresh control.
        const turns = [transform, getComputedStyle(around.parentElement!).transform];
        const isInverted = turns.some((turn) => new DOMMatrix(turn).d < 0);
        const [above, below] = (isInverted ? room.reverse() : room) as [number, number];
        top += above;
        bottom -= below;
      } else if (overflowY === 'visible' && frame !== screen) continue;
      // A small box hides its overflow on purpose: a collapsed section, a preview.
      else if (frame.height < screen.height / 2) {
        [top, bottom] = [Math.max(top, frame.top), Math.min(bottom, frame.bottom)];
        if (top > frame.bottom || bottom < frame.top || frame.height === 0) return [];
      }
      if (bottom > frame.bottom + 4 || top < frame.top - 4) return `Out of reach: "${name}"`;
      if (frame === screen) break;
    }
    return left < -4 || right > screen.right + 4 ? `Cut off at the side: "${name}"` : [];
  });
}

/** Turns a real wheel over everything that scrolls, to its end or through some pages of an endless list. */
async function wheelDown(page: Page, mayBeCovered: boolean): Promise<{ findings: string[]; moved: boolean }> {
  const scrollers = await page.evaluateHandle(
    (selector) =>
      [...document.querySelectorAll(selector)].filter(
        (each) =>
          each.scrollHeight > each.clientHeight + 4 && /auto|scroll/.test(getComputedStyle(each).overflowY),
      ),
    shown,
  );
  const result = { findings: [] as string[], moved: false };
  for (const scroller of (await scrollers.getProperties()).values()) {
    const measure = () =>
      scroller.evaluate((element: Element) => {
        const { left, right, top, bottom } = element.getBoundingClientRect();
        const x = (left + right) / 2;
        const y = (Math.max(top, 0) + Math.min(bottom, innerHeight)) / 2;
        const there = document.elementFromPoint(x, y);
        const rest = element.scrollHeight - element.clientHeight - element.scrollTop;
        const isCovered = !element.contains(there);
        const isUnderModal = isCovered && document.querySelector('[aria-modal=true], dialog[open]') !== null;
        return { x, y, rest, isCovered, isUnderModal, isOnScreen: Boolean(there), offset: element.scrollTop };
      });
    const start = await measure();
    if (!start.isOnScreen || start.rest < 2 || (start.isCovered && mayBeCovered)) continue;
    let now = start;
    let sign = 1;
    for (let turn = 0; turn < 3 && now.rest >= 2; turn++) {
      await page.mouse.move(now.x, now.y);
      await page.mouse.wheel(0, sign * now.rest);
      await settle(page);
      now = await measure();
      // An inverted list, as a chat's, goes the other way.
      if (now.offset <= start.offset) sign = -sign;
    }
    if (now.offset > start.offset) result.moved = true;
    else if (!now.isUnderModal)
      result.findings.push(
        `Out of reach: the wheel doesn't move the ${Math.round(start.rest)} px that follow`,
      );
  }
  return result;
}

const axeSource = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** The palette is given; and a phone's screen has no landmarks or outline as a web page has, and may have no title. */
const rulesLeftOut = [
  'color-contrast',
  'region',
  'landmark-one-main',
  'page-has-heading-one',
  'heading-order',
  'empty-heading',
];

async function checkAccessibility(page: Page): Promise<string[]> {
  if (await page.evaluate(() => !('axe' in globalThis))) await page.evaluate(axeSource);
  return page.evaluate(async (leftOut) => {
    const { violations } = await (Reflect.get(globalThis, 'axe') as typeof axe).run(document.body, {
      iframes: false,
      resultTypes: ['violations'],
      rules: Object.fromEntries(leftOut.map((rule) => [rule, { enabled: false }])),
    });
    return violations.map(({ id, help, nodes }) => {
      const element = nodes[0]?.html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200);
      return `Accessibility, ${id} (${nodes.length}×): ${help}: ${element}`;
    });
  }, rulesLeftOut);
}

/** Only what is in view: the spinner under a long list waits there for the next page. */
async function checkLoading(page: Page): Promise<string[]> {
  const isLoading = () =>
    readAll(page, `${shown}[role=progressbar]:not([aria-valuenow])`, (spinners) =>
      spinners.some((spinner) => {
        const { x, y, width, height } = spinner.getBoundingClientRect();
        const isInView = x >= 0 && x + width <= innerWidth && y >= 0 && y + height <= innerHeight;
        return isInView && spinner.checkVisibility({ opacityProperty: true, visibilityProperty: true });
      }),
    );
  for (const start = Date.now(); await isLoading(); await settle(page)) {
    if (Date.now() - start > 8000) return ['Still loading: a spinner stays'];
  }
  return [];
}

type Options = {
  /** A sheet or a menu may lie over the screen. */
  mayBeCovered?: boolean;
  /** Called at the top of the screen, and at its end if it scrolls. */
  onView?: (place: 'top' | 'end') => Promise<unknown>;
};

/** All checks of what shows, at the top of the screen and scrolled to its end. */
export async function checkScreen(page: Page, { mayBeCovered = false, onView }: Options = {}) {
  const look = async () => [...(await checkTexts(page)), ...(await readAll(page, shown, findCutOff))];
  await settle(page);
  const findings = await checkLoading(page);
  await onView?.('top');
  findings.push(...(await look()), ...(await checkAccessibility(page)));
  const wheel = await wheelDown(page, mayBeCovered);
  findings.push(...wheel.findings);
  if (wheel.moved) {
    await onView?.('end');
    findings.push(...(await look()));
  }
  return [...new Set(findings)];
}
