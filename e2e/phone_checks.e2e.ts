// The checks that every screen passes on the phone are worth something only if they can fail.
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from '@playwright/test';
import { findFaults, findPlaces, type Place } from '../scripts/phone/checks';
import { layOut } from '../scripts/phone/layout';
import type { ViewNode } from '../scripts/phone/native/screen';
import { smallPhone, startPhone } from '../scripts/phone/phone';
import { prepareYoga } from '../scripts/phone/yoga';
import { comparePlaces } from './support/places';

/**
 * Counts on through all tests, so that no two nodes share a tag.
 */
let tag = 1;
/**
 * Builds by hand the kind of node that layOut reads, without an application behind it.
 */
const view = (props: object, ...children: ViewNode[]): ViewNode => ({
  tag: tag++,
  name: 'RCTView',
  props: { ...props },
  handle: undefined,
  children,
});
/**
 * Words sit in a raw text node inside a text node, so a plain view is made for each and then
 * renamed.
 */
const text = (words: string, props: object = {}): ViewNode => ({
  ...view(props, { ...view({ text: words }), name: 'RCTRawText' }),
  name: 'RCTText',
});
/**
 * Forty rows of 30 make 1200 in height, more than fits on the small phone.
 */
const rows = () => Array.from({ length: 40 }, (_, index) => text(`Row ${index}`, { lineHeight: 30 }));
/**
 * The props go to the content inside the scroll view, not to its frame, so a paddingBottom
 * lengthens what can be scrolled.
 */
const list = (props: object) => ({
  ...view({ flex: 1, overflow: 'scroll' }, view({ ...props }, ...rows())),
  name: 'RCTScrollView',
});
/**
 * The 48 at the top keep what is inside clear of the status bar, so that a case shows only the
 * fault it is about.
 */
const between = { flex: 1, paddingTop: 48 };

/**
 * Lays the tree out once, unscrolled and with nothing typed or animated; each look returns that
 * same screen.
 */
const show = (root: ViewNode) => {
  const screen = layOut({
    ...smallPhone,
    roots: [root],
    animatedProps: () => undefined,
    typed: () => '',
    scrolled: () => ({ x: 0, y: 0 }),
  });
  return { look: () => screen };
};
const check = (root: ViewNode) => findFaults(show(root), smallPhone);

test('words that break and texts under the bars are found', async () => {
  await prepareYoga(smallPhone.scale);
  // The 48 below the last row let it be scrolled clear of the phone's buttons. The same list
  // without them is at fault further down.
  expect(check(view(between, text('Skip'), list({ paddingBottom: 48 })))).toEqual([]);
  expect(check(view(between, view({ width: 50 }, text('Überspringen'))))).toEqual([
    'Broken inside a word: "Überspringen" in "Überspringen"',
  ]);
  expect(check(view(between, list({})))).toContainEqual(`Under the phone's buttons, for good: "Row 39"`);
  expect(check(view({ flex: 1 }, text('Title')))).toEqual(['Under the status bar, for good: "Title"']);
  expect(check(view({ flex: 1, justifyContent: 'flex-end' }, text('Save')))).toEqual([
    `Under the phone's buttons, for good: "Save"`,
  ]);
});

test('a text is in sight unless something is painted over it', async () => {
  await prepareYoga(smallPhone.scale);
  // Sixty of its 100 reach up over the title, in opaque black.
  const cover = view({ height: 100, marginTop: -60, backgroundColor: 0xff000000 });
  const seen = (around: ViewNode) =>
    findPlaces(show(view(between, text('Title'), around)), smallPhone).map(({ text: words }) => words);
  expect(seen(view({}, view({}, cover)))).toEqual([]);
  // The clipping box is only 40 high (100 less the margin of 60), so it cuts off just the part
  // that lay over the title.
  expect(seen(view({ overflow: 'hidden' }, view({}, cover)))).toEqual(['Title']);
});

test('texts that differ from the browser are found', () => {
  const place: Place = { text: 'Save', x: 16, y: 100, lines: 1, isCut: false };
  // Each argument is one place on the phone, given as its difference from the browser's. No
  // argument means that the phone shows nothing.
  const compare = (...phone: Partial<Place>[]) =>
    comparePlaces(
      [place],
      phone.map((change) => ({ ...place, ...change })),
    );
  // One to the right and two down is within tolerance, and a second "Save" further down does no
  // harm.
  expect(compare({ x: 17, y: 102 }, { y: 300 })).toEqual([]);
  expect(compare()).toEqual(['Missing on the phone: "Save"']);
  expect(compare({ isCut: true })).toEqual(['Cut on the phone: "Save"']);
  expect(compare({ lines: 2 })).toEqual(['On 2 lines on the phone, on 1 in the browser: "Save"']);
  expect(compare({ y: 120 })).toEqual(['0 to the right and 20 down on the phone: "Save"']);
});

/** An application that does nothing right. */
const broken = `RN$registerCallableModule('AppRegistry', () => ({
  runApplication() {
    setTimeout(() => { throw new Error('Thrown'); });
    Promise.reject(new Error('Rejected'));
    expo.modules.ExpoHaptics.shakeAsync;
  },
}));`;

test('errors, rejections and gaps of the stand-in are found', async () => {
  const script = join(mkdtempSync(join(tmpdir(), 'broken-')), 'index.js');
  writeFileSync(script, broken);
  // An empty source map beside the script, for a phone that expects to find one there.
  writeFileSync(`${script}.map`, '{ "sources": [] }');
  const phone = await startPhone({ server: 'server.invalid', script });
  // They outlive the application.
  await phone.end();
  // Read after the end and before discard, since the faults are still wanted when the application
  // is gone.
  const faults = await phone.takeFaults();
  phone.discard();
  for (const fault of [/Thrown/, /Rejected/, /has no ExpoHaptics.shakeAsync/])
    expect(faults).toContainEqual(expect.stringMatching(fault));
});
