// The checks that every screen passes are worth something only if they can fail.
import { expect, test } from '@playwright/test';
import { checkScreen, collectErrors } from './support/checks';

/**
 * Forty lines, so that the text is taller than the window.
 */
const lines = '<p>A line</p>'.repeat(40);
/**
 * A box that scrolls by itself. The tabindex lets the keyboard reach it, so that the accessibility
 * check has nothing to say about it.
 */
const scrolling = (style: string, content = lines) =>
  `<div tabindex="0" style="overflow: hidden auto; ${style}">${content}</div>`;

/**
 * Each page has one fault, next to the start of the one finding it must give.
 */
const faults: [html: string, finding: RegExp][] = [
  ['<script>throw new Error("Broken")</script>', /^Page error: .*Broken/],
  ['<script>console.error("Caught")</script>', /^Console error: Caught/],
  ['<script>fetch("http://app.test/graphql")</script>', /^Server error .*Refused/],
  ['<p>See about_screen.title.</p>', /^Raw translation key/],
  ['<input aria-label="Name" placeholder="first_name">', /^Raw translation key/],
  ['<p>Hello undefined</p>', /^Broken value/],
  ['<button aria-label="NaNh 0m"></button>', /^Broken value/],
  ['<input aria-label="Day" value="Invalid Date">', /^Broken value/],
  [`<div>${lines}</div>`, /^Out of reach: "A line"/],
  [scrolling('height: 800px'), /^Out of reach: "A line"/],
  [`${scrolling('height: 640px')}<div style="position: fixed; inset: 0"></div>`, /^Out of reach: the wheel/],
  ['<p style="width: 500px">Arbeitszeitnachweis</p>', /^Cut off at the side/],
  ['<button></button>', /^Accessibility, button-name/],
  ['<div role="progressbar" aria-label="Loading" style="height: 20px"></div>', /^Still loading/],
];

/**
 * Near misses: an address and a file name with underscores, a broken value in an inert part, lines
 * folded away to no height, and a scroller turned upside down. None of them may be reported, nor
 * may the pale text.
 */
const sound = `<p style="color: #ddd">Write to first_last@mail.example, see norvik.com or staff_list.csv.</p>
  <div inert>Hello undefined</div>
  <div style="height: 0; overflow: hidden">${lines}</div>
  ${scrolling('height: 200px')}
  ${scrolling('height: 200px; transform: scaleY(-1)')}`;

test('each check finds its fault, and none finds one on a sound page', async ({ page }) => {
  const errors = collectErrors(page);
  let body = '';
  // The handler reads body at each request, so check only has to change it before loading the page
  // again.
  await page.route('http://app.test/', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.route('**/graphql', (route) => route.fulfill({ json: { errors: [{ message: 'Refused' }] } }));
  async function check(html: string) {
    // Emptied in place, because collectErrors goes on filling this same array.
    errors.length = 0;
    body = `<!doctype html><body style="margin: 0; height: 100vh; overflow: hidden">${html}`;
    await page.goto('http://app.test/');
    // The errors are spread after checkScreen has finished, so those that came up meanwhile count
    // too.
    return [...(await checkScreen(page)), ...errors];
  }

  expect(await check(sound)).toEqual([]);
  // Exactly one finding for each page: a second check that reports the same fault fails the row.
  // As the expectation is soft, the other rows still run.
  for (const [html, finding] of faults)
    expect.soft(await check(html), html).toEqual([expect.stringMatching(finding)]);
});
