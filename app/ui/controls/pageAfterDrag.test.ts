import { pageAfterDrag } from '#/ui/controls/pageAfterDrag';

test.each([
  ['slowly, a little', 2.3, 0, 2],
  ['slowly, far', 2.4, 0, 3],
  ['fast, a little, to the page before', 1.8, 600, 1],
  ['far, and flicked back', 2.4, 600, 2],
  ['a little, and flicked back hard', 2.1, 2000, 2],
])('a drag %s', (_, position, velocityX, page) => {
  expect(pageAfterDrag(2, position, velocityX, 360)).toBe(page);
});
