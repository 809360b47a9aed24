// What must hold on every screen of a phone.
import type { Application } from './application';
import { isScroller, isSideways, type Screen, textOf, type View } from './layout';
import type { Facts } from './native/facts';
import { clips } from './touch';

/** A text in sight: where its first letter begins, and the middle of its first line. */
export interface Place {
  text: string;
  x: number;
  y: number;
  /** Without empty ones. */
  lines: number;
  isCut: boolean;
  /** Several lines, each centred: where the first begins depends on how the text is spread over them. */
  isCentred?: boolean;
}

const clean = (text: string) => text.replace(/\s+/g, ' ').trim();

const isWithin = (view: View | undefined, outer: View | undefined): boolean =>
  view !== undefined && (view === outer || isWithin(view.parent, outer));

/** A veil counts too: what lies under it waits for something else to be done. */
const covers = ({ name, props }: View) =>
  typeof props.backgroundColor === 'number' ? props.backgroundColor >>> 24 > 50 : name.includes('Image');

/** Nothing is painted over its middle, but what belongs to it. */
function isUncovered({ views }: Screen, view: View): boolean {
  const [x, y] = [view.left + view.width / 2, view.top + view.height / 2];
  const isInside = ({ left, top, width, height }: View) =>
    x >= left && x < left + width && y >= top && y < top + height;
  const isCutOff = ({ parent }: View): boolean =>
    parent !== undefined && ((clips(parent) && !isInside(parent)) || isCutOff(parent));
  return !views
    .slice(views.indexOf(view) + 1)
    .some(
      (other) =>
        !other.isHidden && covers(other) && isInside(other) && !isCutOff(other) && !isWithin(other, view),
    );
}

const shownTexts = ({ views }: Screen) =>
  views.filter((view) => view.name === 'RCTText' && !view.isHidden && clean(textOf(view.node)) !== '');

export function findPlaces(
  application: Pick<Application, 'look'>,
  { width, height, insets }: Facts,
): Place[] {
  const isBetweenBars = ({ left, top, width: wide, height: high }: View) =>
    left + wide / 2 > 0 &&
    left + wide / 2 < width &&
    top + high / 2 > insets.top &&
    top + high / 2 < height - insets.bottom;
  return shownTexts(application.look())
    .filter((view) => isBetweenBars(view) && isUncovered(application.look(), view))
    .map((view) => {
      const [first] = view.text!.lines;
      const room = view.box.width - view.padding.left - view.padding.right;
      const align = first!.pieces[0]?.style.textAlign;
      const shift =
        align === 'center' ? (room - first!.width) / 2 : align === 'right' ? room - first!.width : 0;
      return {
        text: clean(textOf(view.node)),
        x: view.left + view.padding.left + shift,
        y: view.top - insets.top + view.padding.top + first!.height / 2,
        lines: view.text!.lines.filter(({ width: wide }) => wide > 0).length,
        isCut: view.text!.isCut,
        isCentred: align === 'center' && view.text!.lines.length > 1,
      };
    });
}

export const scrollerAround = (view: View): View | undefined => {
  for (let around = view.parent; around; around = around.parent)
    if (isScroller(around) && !isSideways(around)) return around;
  return undefined;
};

/** Texts that stay under the system's bars, also when everything is scrolled to its end. */
function findUnderBars(application: Pick<Application, 'look'>, { width, height, insets }: Facts): string[] {
  const foot = height - insets.bottom;
  return shownTexts(application.look()).flatMap((view) => {
    const name = clean(textOf(view.node)).slice(0, 60);
    if (view.left + view.width < 1 || view.left > width - 1) return [];
    let [top, bottom] = [view.top, view.top + view.height];
    const scroller = scrollerAround(view);
    if (scroller) {
      if (!isUncovered(application.look(), scroller)) return [];
      const content = scroller.children[0]!;
      // How far the content can still be moved up and down.
      const rest = Math.max(0, content.top + content.height - scroller.top - scroller.height);
      const before = Math.max(0, scroller.top - content.top);
      bottom -= rest;
      top += before;
      if (scroller.top + scroller.height <= foot + 1) bottom = 0;
      if (scroller.top >= insets.top - 1) top = insets.top;
    } else if (top > height || bottom < 0 || !isUncovered(application.look(), view)) return [];
    if (bottom > foot + 3) return `Under the phone's buttons, for good: "${name}"`;
    return top < insets.top - 3 ? `Under the status bar, for good: "${name}"` : [];
  });
}

/** No line of any phone holds more letters than this in one word. */
const longestWord = 40;

const findSplitWords = (screen: Screen) =>
  shownTexts(screen).flatMap(({ node, text }) => {
    const word = text!.splitWord;
    // An address or a code may be broken.
    if (!word || word.length > longestWord || /[\d/]/.test(word)) return [];
    return `Broken inside a word: "${word}" in "${clean(textOf(node)).slice(0, 60)}"`;
  });

export const findFaults = (application: Pick<Application, 'look'>, facts: Facts): string[] => [
  ...new Set([...findSplitWords(application.look()), ...findUnderBars(application, facts)]),
];
