/*
 * Tries drags from page 2 at a width of 360, where length plus momentum must exceed 0.35 * 360 =
 * 126 to turn the page.
 */
import { pageAfterDrag } from '#/ui/controls/pageAfterDrag';

test.each([
  ['slowly, a little', { distance: -100 }, 2],
  ['slowly, far', { distance: -144 }, 3],
  ['fast, a little, to the page before', { distance: 72, velocity: 600 }, 1],
  ['far, and flicked back', { distance: -144, retreat: 40, velocity: 600 }, 2],
  ['a little, and flicked back hard', { distance: -36, retreat: 60, velocity: 2000 }, 2],
  ['far, and stopped so sharply that it seems to go back', { distance: -154, retreat: 2, velocity: 600 }, 3],
  ['fast, a little, with too few points for a velocity', { distance: -80, seconds: 0.15 }, 3],
  ['of a tap that slipped', { distance: -20, seconds: 0 }, 2],
])('a drag %s', (_, drag, page) => {
  // A row overrides these defaults: -100 in 2 seconds makes 100 + 50 * 0.2 = 110, so the page
  // stays.
  expect(pageAfterDrag(2, { retreat: 0, seconds: 2, velocity: 0, ...drag }, 360)).toBe(page);
});
