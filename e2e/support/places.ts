// Where texts stand: the phone's own layout must agree with the browser's, in which people look at their work.
import type { Page } from '@playwright/test';
import type { Place } from '../../scripts/phone/checks';

export type { Place };

/** The texts in view: where each begins, and the middle of its first line. */
export const readPlaces = (page: Page): Promise<Place[]> =>
  page.evaluate(() => {
    const blocks = new Set<Element>();
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      if (!texts.currentNode.nodeValue?.trim()) continue;
      let block = texts.currentNode.parentElement!;
      if (block.closest('noscript, script, style')) continue;
      // Nested text is part of the text around it.
      while (getComputedStyle(block).display === 'inline' && block.parentElement) block = block.parentElement;
      blocks.add(block);
    }
    return [...blocks].flatMap((block) => {
      if (
        block.closest('[inert]') ||
        !block.checkVisibility({ opacityProperty: true, visibilityProperty: true })
      )
        return [];
      const box = block.getBoundingClientRect();
      const [x, y] = [(box.left + box.right) / 2, (box.top + box.bottom) / 2];
      const inFront = document.elementFromPoint(x, y);
      if (!inFront || !(inFront.contains(block) || block.contains(inFront))) return [];
      // What is scrolled out of a list may lie over the list's own surroundings, unseen.
      for (let around = block.parentElement; around && around !== inFront; around = around.parentElement) {
        const { top, bottom } = around.getBoundingClientRect();
        if (getComputedStyle(around).overflowY !== 'visible' && (y < top || y > bottom)) return [];
      }
      const range = document.createRange();
      range.selectNodeContents(block);
      // Those beyond `numberOfLines` lie under the block, unseen.
      const lines = [...range.getClientRects()].filter(
        ({ width, top, bottom }) => width > 0 && (top + bottom) / 2 < box.bottom,
      );
      const [first] = lines;
      if (!first) return [];
      // A sign of another font stands a little higher or lower in its line.
      const middles = lines.map((line) => (line.top + line.bottom) / 2).sort((one, other) => one - other);
      return {
        text: block.textContent!.replace(/\s+/g, ' ').trim(),
        x: first.left,
        y: (first.top + first.bottom) / 2,
        lines: middles.filter((middle, index) => index === 0 || middle - middles[index - 1]! > 5).length,
        isCut: block.scrollWidth > block.clientWidth + 1 || block.scrollHeight > block.clientHeight + 4,
      };
    });
  });

/** What a bar at the foot leaves under its buttons at most; a phone with buttons of its own has those there instead. */
const footMargin = 16;
const footHeight = 80;

/** How the phone's texts differ from the browser's. */
export function comparePlaces(browser: Place[], phone: Place[]): string[] {
  const left = [...phone];
  return browser.flatMap((place) => {
    const same = left.filter(({ text }) => text === place.text);
    if (same.length === 0) return `Missing on the phone: "${place.text.slice(0, 60)}"`;
    const distance = (other: Place) => Math.hypot(other.x - place.x, other.y - place.y);
    const found = same.sort((one, other) => distance(one) - distance(other))[0]!;
    left.splice(left.indexOf(found), 1);
    const name = `"${place.text.slice(0, 60)}"`;
    if (found.isCut && !place.isCut) return `Cut on the phone: ${name}`;
    if (found.lines !== place.lines)
      return `On ${found.lines} lines on the phone, on ${place.lines} in the browser: ${name}`;
    const right = found.isCentred ? 0 : Math.round(found.x - place.x);
    const down = Math.round(found.y - place.y);
    const isAtFoot = place.y > 640 - footHeight && down > 0 && down < footMargin + 3;
    return Math.abs(right) > 4 || (Math.abs(down) > 6 && !isAtFoot)
      ? `${right} to the right and ${down} down on the phone: ${name}`
      : [];
  });
}
