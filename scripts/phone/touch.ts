// What a finger does on the screen: React Native's own touches, scrolling, and react-native-gesture-handler's gestures.
import type { Application } from './application';
import { isScroller, isSideways, type View } from './layout';
import { apply, invert, type Point } from './matrix';
import type { Recogniser } from './native/gestures';

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Expects the point in the coordinates of the box. The left and top edges belong to it, the right
 * and bottom ones don't, so neighbours never share a point. With x 10, width 20 and a `hitSlop` of
 * 5, x counts from 5 to just below 35.
 */
const isWithin = ([x, y]: Point, { box, props }: View) => {
  const slop =
    typeof props.hitSlop === 'number' ? undefined : (props.hitSlop as Record<string, number> | undefined);
  const even = typeof props.hitSlop === 'number' ? props.hitSlop : 0;
  const more = (side: string) => slop?.[side] ?? even;
  return (
    x >= box.x - more('left') &&
    x < box.x + box.width + more('right') &&
    y >= box.y - more('top') &&
    y < box.y + box.height + more('bottom')
  );
};

/**
 * What such a view holds can't be touched outside its bounds.
 */
export const clips = (view: View) => view.props.overflow === 'hidden' || isScroller(view);

/**
 * The views under a point, from the innermost outwards: what is drawn last is asked first, as in TouchTargetHelper.kt.
 * Android itself passes over texts, which want no touch.
 */
function search(view: View, point: Point, isForSystem = false): View[] | undefined {
  const { props, matrix, name, children } = view;
  const isGone = props.display === 'none' || (name === 'RNSScreen' && props.activityState === 0);
  const events = String(props.pointerEvents ?? 'auto');
  // Children get the same point, not a converted one, so each matrix must reach from the view all
  // the way to the window. A view whose matrix can't be inverted is passed over with all it holds.
  const back = invert(matrix);
  if (isGone || events === 'none' || !back) return undefined;
  const isInside = isWithin(apply(back, point), view);
  // Without clipping the search goes on, since a child may stick out of its parent and still be
  // touched.
  if (!isInside && clips(view)) return undefined;
  if (events !== 'box-only') {
    // Levels of 0, 1 and 0 are asked in the order of the indices 1, 2, 0: the highest first, then
    // the later sibling.
    const front = children
      .map((child, index) => ({ child, index, level: Number(child.props.zIndex ?? 0) }))
      .sort((one, other) => other.level - one.level || other.index - one.index);
    for (const { child } of front) {
      const found = search(child, point, isForSystem);
      // The parent is added even if the point is outside it or it is 'box-none': that only keeps
      // it from being the innermost.
      if (found) return [...found, view];
    }
  }
  const isPassed = events === 'box-none' || (isForSystem && name === 'RCTText');
  return isInside && !isPassed ? [view] : undefined;
}

export function viewsAt(application: Application, point: Point, isForSystem = false): View[] {
  // Only the window in front is touched.
  const found = search(application.look().windows.at(-1)!, point, isForSystem) ?? [];
  return found.filter(({ node }) => node.tag > 0);
}

/**
 * A bound that isn't set is never passed, and an offset just on a bound isn't beyond it: with -10
 * and 10, 10 stays within and 11 is out.
 */
const limits = (offset: number, start: unknown, end: unknown) =>
  (start !== undefined && offset < Number(start)) || (end !== undefined && offset > Number(end));

/** Whether a recogniser takes a movement: it has gone beyond an "active" offset, and beyond no "fail" offset. */
function takes({ config }: Recogniser, dx: number, dy: number): boolean {
  const { activeOffsetXStart, activeOffsetXEnd, activeOffsetYStart, activeOffsetYEnd } = config;
  const active = [activeOffsetXStart, activeOffsetXEnd, activeOffsetYStart, activeOffsetYEnd];
  // With no active offset set, any movement will do, unless it fails. Otherwise one axis is
  // enough: with 10 as the end of the active x and 5 as that of the failing y, (40, 3) is taken
  // and (40, 8) is not.
  const isAnywhere = active.every((offset) => offset === undefined);
  const isFar =
    limits(dx, activeOffsetXStart, activeOffsetXEnd) || limits(dy, activeOffsetYStart, activeOffsetYEnd);
  const fails =
    limits(dx, config.failOffsetXStart, config.failOffsetXEnd) ||
    limits(dy, config.failOffsetYStart, config.failOffsetYEnd);
  return config.enabled !== false && (isAnywhere || isFar) && !fails;
}

const states = { undetermined: 0, began: 2, active: 4, end: 5 };

/** One finger, from where it comes down to where it is lifted. */
export class Finger {
  private readonly under: View[];
  /** What scrolls and turns by itself. */
  private readonly underForSystem: View[];
  constructor(
    private application: Application,
    private start: Point,
  ) {
    // Looked up once: the finger keeps these views, even if the screen changes under it.
    this.under = viewsAt(application, start);
    this.underForSystem = viewsAt(application, start, true);
  }

  private send(name: string, [x, y]: Point, isDown: boolean): void {
    const view = this.under[0];
    if (!view) return;
    const touch = {
      identifier: 0,
      pageX: x,
      pageY: y,
      locationX: x - view.left,
      locationY: y - view.top,
      target: view.node.tag,
      force: 0,
      timestamp: Date.now(),
    };
    // A lifted or cancelled finger is no longer among the touches, but is still the one that
    // changed.
    const touches = isDown ? [touch] : [];
    this.application.tell(view, name, { ...touch, touches, targetTouches: touches, changedTouches: [touch] });
  }

  private recognisersOf(kind: string, view: View): Recogniser[] {
    // Read anew at each call, so that recognisers added since the finger was made are found too.
    const all = [...this.application.engine.native.recognisers.values()];
    return all.filter((each) => each.name === `${kind}GestureHandler` && each.view === view.node.tag);
  }

  private tellGesture(
    { tag }: Recogniser,
    view: View,
    from: number,
    to: number,
    [dx, dy]: Point = [0, 0],
    speed: Point = [0, 0],
  ): void {
    // The offset counts from where the finger came down: from (100, 200), an offset of (30, 0)
    // gives the absolute point (130, 200).
    const [x, y] = [this.start[0] + dx, this.start[1] + dy];
    const event = {
      handlerTag: tag,
      target: view.node.tag,
      numberOfPointers: 1,
      pointerType: 0,
      x: x - view.left,
      y: y - view.top,
      absoluteX: x,
      absoluteY: y,
      translationX: dx,
      translationY: dy,
      velocityX: speed[0],
      velocityY: speed[1],
      duration: 0,
    };
    const { tellGesture } = this.application.engine.native;
    // The same state twice means a movement within it; anything else is a change, which also tells
    // the state before.
    if (from === to) tellGesture.move({ ...event, state: to });
    else tellGesture.state({ ...event, oldState: from, state: to });
  }

  async tap(hold = 50): Promise<void> {
    this.send('topTouchStart', this.start, true);
    await pause(hold);
    // A hold of 400 is still a tap, 401 is a long press.
    const kind = hold > 400 ? 'LongPress' : 'Tap';
    for (const view of this.under) {
      const recogniser = this.recognisersOf(kind, view).find(
        ({ config }) => (config.numberOfTaps ?? 1) === 1,
      );
      // Goes outwards until a view has a fitting recogniser; the `break` below keeps the outer
      // ones from getting the tap as well. Those that want several taps don't fit.
      if (!recogniser) continue;
      this.tellGesture(recogniser, view, states.undetermined, states.began);
      this.tellGesture(recogniser, view, states.began, states.active);
      this.tellGesture(recogniser, view, states.active, states.end);
      break;
    }
    this.send('topTouchEnd', this.start, false);
    const [view] = this.underForSystem;
    // Android's own switch turns by itself, and tells.
    if (view?.name === 'AndroidSwitch' && view.props.enabled !== false)
      this.application.tell(view, 'topChange', { value: !view.props.on });
  }

  /** The innermost that wants the movement gets it, and nobody else. */
  async move([dx, dy]: Point, duration: number): Promise<void> {
    const steps = 8;
    const at = (step: number): Point => [(dx * step) / steps, (dy * step) / steps];
    // Per second, while the duration is in milliseconds: 80 in 200 ms make 400. The duration must
    // be above zero.
    const speed: Point = [(dx / duration) * 1000, (dy / duration) * 1000];
    this.send('topTouchStart', this.start, true);
    // Views that only the system's search finds come after all the others. Each view is asked for
    // a pan first and then for scrolling, so an inner scroller wins over an outer pan.
    for (const view of new Set([...this.under, ...this.underForSystem])) {
      const pan = this.recognisersOf('Pan', view).find((each) => takes(each, dx, dy));
      if (pan) {
        // Cancelled before the gesture begins. This path sends no 'topTouchEnd', so the touch
        // doesn't also end as a press.
        this.send('topTouchCancel', this.start, false);
        this.tellGesture(pan, view, states.undetermined, states.began);
        // Becomes active after a sixteenth of the way, before the first full step: at 5 of 80,
        // where the steps then go 10, 20 and so on to 80.
        this.tellGesture(pan, view, states.began, states.active, at(0.5), speed);
        for (let step = 1; step <= steps; step++) {
          this.tellGesture(pan, view, states.active, states.active, at(step), speed);
          await pause(duration / steps);
        }
        this.tellGesture(pan, view, states.active, states.end, [dx, dy], speed);
        return;
      }
      if (this.canScroll(view, dx, dy)) {
        this.send('topTouchCancel', this.start, false);
        await this.scroll(view, dx, dy, duration / steps);
        return;
      }
    }
    // Nobody took the movement, so it stays an ordinary touch, which ends where the finger is
    // lifted.
    for (let step = 1; step <= steps; step++) {
      const [x, y] = at(step);
      this.send('topTouchMove', [this.start[0] + x, this.start[1] + y], true);
      await pause(duration / steps);
    }
    this.send('topTouchEnd', [this.start[0] + dx, this.start[1] + dy], false);
  }

  private canScroll(view: View, dx: number, dy: number): boolean {
    const content = view.children[0]?.box;
    if (!isScroller(view) || !content || view.props.scrollEnabled === false) return false;
    const isAcross = Math.abs(dx) > Math.abs(dy);
    // How far the content reaches beyond the view: 1000 in 640 leave 360. Where it has got to
    // isn't asked, so a list at its end still takes the movement.
    const rest = isAcross ? content.width - view.box.width : content.height - view.box.height;
    // The direction must be the scroller's own; an exact diagonal counts as upright. A rest of up
    // to 1 is nothing to scroll.
    return isSideways(view) === isAcross && rest > 1;
  }

  private async scroll(view: View, dx: number, dy: number, time: number): Promise<void> {
    const { application } = this;
    const tell = (name: string) => application.tell(view, name, application.scrollEvent(view));
    // Read once, and each step is reckoned from it, so the steps don't add up. The content follows
    // the finger: from 100, a movement of -80 goes to 110 at the first step and to 180 at the
    // last.
    const { x, y } = application.scrollEvent(view).contentOffset;
    // An inverted list is turned over.
    const [across, down] = [Math.sign(view.matrix[0]) || 1, Math.sign(view.matrix[3]) || 1];
    tell('topScrollBeginDrag');
    for (let step = 1; step <= 8; step++) {
      application.scroll(view, { x: x - (across * dx * step) / 8, y: y - (down * dy * step) / 8 });
      await pause(time);
    }
    tell('topScrollEndDrag');
    // There is no gliding on: the momentum ends at once, where the drag did, but both events are
    // told.
    tell('topMomentumScrollBegin');
    tell('topMomentumScrollEnd');
  }
}
