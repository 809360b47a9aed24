// Somebody who holds the phone: looks, taps, types.
import type { Step } from '#server/sample/screens';
import type { Application } from './application';
import { findFaults, findPlaces, type Place, scrollerAround } from './checks';
import type { EngineOptions } from './engine';
import { Keyboard } from './keyboard';
import { isTextField, textOf, type View } from './layout';
import type { Point } from './matrix';
import type { Device } from './native/device';
import { paint, pictureOf } from './paint';
import { Finger, viewsAt } from './touch';

/** How long something may take to come on a machine that is busy with other tests. */
const patience = 30_000;

/** A text, a label, a placeholder or a test id. */
type Name = string;

export class Person {
  private readonly keyboard: Keyboard;
  constructor(
    private application: Application,
    private options: EngineOptions,
  ) {
    this.keyboard = new Keyboard(application);
  }

  private get native() {
    return this.application.engine.native;
  }

  async settle(longest?: number): Promise<void> {
    await this.application.settle(longest);
  }

  /** Waits until a phone that nobody touches does nothing more. */
  rest(): Promise<void> {
    return this.application.rest(patience);
  }

  /** Calls a function of `RemoteControl`. */
  remote(name: string, ...args: unknown[]): unknown {
    return this.application.engine.globals.getRemoteControl!()[name]!(...args);
  }

  /** Calls what a module of `app/platform/` offers: `use('clipboard', 'copy', 'Hello')`. */
  use(facility: string, method: string, ...args: unknown[]): unknown {
    const exports = this.application.engine.modules.load(`app/platform/${facility}.ts`);
    return Reflect.get(exports[facility] as object, method).apply(exports[facility], args);
  }

  /** What went wrong since the last time. */
  takeFaults(): string[] {
    return this.application.faults.splice(0);
  }

  /** Sets the phone's clock, which a `clockOffset` at its start has made movable. */
  setClock(time: number): void {
    Object.assign(this.application.engine.globals, { clockOffset: time - Date.now() });
  }

  // ---- looking
  private isInSight = ({ isHidden, left, top, width, height }: View): boolean => {
    const { facts } = this.options;
    return !isHidden && left < facts.width && left + width > 0 && top < facts.height && top + height > 0;
  };

  /** All texts in sight, from the back to the front. */
  texts(): string[] {
    const { views } = this.application.look();
    return views
      .filter((view) => view.name === 'RCTText' && this.isInSight(view))
      .map(({ node }) => textOf(node));
  }

  /** All labels in sight, as a screen reader has them. */
  labels(): string[] {
    const { views } = this.application.look();
    return views.filter(this.isInSight).flatMap(({ props }) => (props.accessibilityLabel as string) ?? []);
  }

  /** The texts between the system's bars, as a browser without bars has them. */
  places(): Place[] {
    return findPlaces(this.application, this.options.facts);
  }

  /** What no screen may show. */
  check(): string[] {
    return findFaults(this.application, this.options.facts);
  }

  /** The views around something, from the outermost, with their places: to find out where a room or a width comes from. */
  around(name: Name): string[] {
    const lines: string[] = [];
    for (let view = this.named(name).at(-1); view; view = view.parent) {
      const { x, y, width, height } = view.box;
      const style = Object.entries(view.props).filter(
        ([key, value]) => typeof value !== 'object' && !/^on[A-Z]/.test(key),
      );
      lines.unshift(
        `${view.name} ${x},${y} ${width}×${height} ${style.map((pair) => pair.join('=')).join(' ')}`,
      );
    }
    return lines;
  }

  private isCalled({ name: kind, node, props }: View, name: Name): boolean {
    if (kind === 'RCTText' && textOf(node) === name) return true;
    const names = [props.accessibilityLabel, props.testID];
    return [...names, ...(isTextField(node) ? [props.text, props.placeholder] : [])].includes(name);
  }

  private named(name: Name): View[] {
    return this.application.look().views.filter((view) => this.isInSight(view) && this.isCalled(view, name));
  }

  /** Where a finger would press it: its middle, as far as it is on the screen and nothing lies over it. */
  private reach(name: Name): Point {
    const dialog = this.dialog();
    if (dialog) throw new Error(`A dialog lies over the screen: ${JSON.stringify(dialog)}`);
    const all = this.named(name);
    const { facts } = this.options;
    const foot = facts.height - Math.max(facts.insets.bottom, this.keyboard.height);
    for (const view of all.reverse()) {
      const middle = (start: number, size: number, most: number) =>
        (Math.max(start, 0) + Math.min(start + size, most)) / 2;
      const point: Point = [middle(view.left, view.width, facts.width), middle(view.top, view.height, foot)];
      // A text may be touched through its parent.
      const under = viewsAt(this.application, point);
      if (under.some((each) => each === view || each === view.parent)) return point;
    }
    const problem = all.length > 0 ? 'lies under something else' : "isn't in sight";
    throw new Error(`"${name}" ${problem}. There is: ${this.texts().slice(-60).join(' | ')}`);
  }

  async waitFor(name: Name): Promise<void> {
    for (const start = Date.now(); this.named(name).length === 0; await this.application.settle()) {
      if (Date.now() - start > patience)
        throw new Error(`"${name}" doesn't come. There is: ${this.texts().slice(-60).join(' | ')}`);
    }
  }

  // ---- touching
  async press(name: Name, hold?: number): Promise<void> {
    // It may come with an answer, which takes longer on a busy machine than the screen needs to settle.
    await this.waitFor(name);
    await this.touch(this.reach(name), hold);
  }

  async touch(point: Point, hold?: number): Promise<void> {
    await new Finger(this.application, point).tap(hold);
    this.keyboard.touched(viewsAt(this.application, point));
    await this.application.settle();
  }

  /** Pushes the thumb of a slide, which waits at its left end, to the other one. */
  async slide(name: Name): Promise<void> {
    const { left, top, width, height } = this.named(name)[0]!;
    await this.drag([left + height / 2, top + height / 2], [width - height, 0]);
  }

  /** Puts a finger on something and moves it. */
  async drag(name: Name | Point, by: Point, duration = 200): Promise<void> {
    const start = typeof name === 'string' ? this.reach(name) : name;
    await new Finger(this.application, start).move(by, duration);
    await this.application.settle();
  }

  async write(text: string, into?: Name): Promise<void> {
    if (into !== undefined) await this.press(into);
    this.keyboard.write(text);
    await this.application.settle();
  }

  /** Whether the keyboard is open. */
  isTyping(): boolean {
    return this.keyboard.height > 0;
  }

  async closeKeyboard(): Promise<void> {
    if (this.keyboard.close()) await this.application.settle();
  }

  async submit(): Promise<void> {
    this.keyboard.submit();
    await this.application.settle();
  }

  /** A step of a `screens.sample.ts`, or of `npm run look`. */
  async takeStep(step: Step): Promise<void> {
    const say = (key: string, count?: number) => String(this.remote('translate', key, count));
    if (typeof step === 'string') await this.find(say(step));
    else if ('tap' in step) await this.find(say(step.tap, step.count));
    else if ('longPress' in step) await this.find(say(step.longPress), 800);
    else {
      if (step.into) await this.find(say(step.into));
      await this.write(step.type);
    }
  }

  /** Scrolls to it if need be, and presses it. */
  private async find(name: Name, hold?: number): Promise<void> {
    const has = (view: View) => !view.isHidden && this.isCalled(view, name);
    for (
      const start = Date.now();
      !this.application.look().views.some(has);
      await this.application.settle()
    ) {
      if (Date.now() - start > patience)
        throw new Error(`"${name}" doesn't come. There is: ${this.texts().slice(-60).join(' | ')}`);
    }
    const view = this.application.look().views.findLast(has)!;
    const scroller = scrollerAround(view);
    if (scroller) {
      const middle = (each: View) => each.top + each.height / 2;
      const isOutside =
        view.top < scroller.top || view.top + view.height > scroller.top + scroller.height - 60;
      const { y } = this.application.scrollEvent(scroller).contentOffset;
      // An inverted list is turned over.
      const turn = Math.sign(scroller.matrix[3]);
      if (isOutside)
        this.application.scroll(scroller, { x: 0, y: y + turn * (middle(view) - middle(scroller)) });
      await this.application.settle();
    }
    await this.press(name, hold);
  }

  /** Android's back button. */
  async back(): Promise<void> {
    const modal = this.application.look().windows.at(-1)!;
    if (this.dialog()) this.native.dialogs.goBack();
    else if (!this.keyboard.close()) {
      if (modal.node.tag > 0) this.application.tell(modal, 'topRequestClose');
      else this.native.goBack();
    }
    await this.application.settle();
  }

  // ---- the phone around the application
  dialog() {
    return this.native.dialogs.get();
  }

  async answer(button: string): Promise<void> {
    this.native.dialogs.press(button);
    await this.application.settle();
  }

  device(): Device {
    return { ...this.native.device };
  }

  /** Permissions are changed in the phone's settings, from which the person comes back. */
  async setDevice(change: Partial<Device>): Promise<void> {
    if (change.permissions) await this.native.inFront(() => this.native.setDevice(change));
    else this.native.setDevice(change);
    await this.application.settle();
  }

  /** Turns the date wheel in sight to "2026-06-10 14:30". */
  async turnWheel(shown: string): Promise<void> {
    const wheel = this.application
      .look()
      .views.findLast((view) => view.name === 'RNDatePicker' && this.isInSight(view));
    if (!wheel) throw new Error('No date wheel is in sight.');
    this.native.turnWheel(wheel.props, shown);
    await this.application.settle();
  }

  async pushMessage(kind: 'message_received' | 'notification_opened', message: object): Promise<void> {
    this.native.pushMessage(kind, message);
    await this.application.settle();
  }

  firstModules(): string[] {
    return this.application.firstModules;
  }

  storedTexts(): string[] {
    return this.native.storedTexts();
  }

  /** A picture of the screen, as PNG. */
  async picture(): Promise<Uint8Array> {
    const screen = await this.application.settle();
    const { pictures } = this.application;
    const wanted = screen.views.filter(({ isHidden }) => !isHidden).map(pictureOf);
    await Promise.all(wanted.map((uri) => uri && pictures.load(uri)));
    return paint(screen, this.options.facts, pictures, this.native.device.hasLightStatusBar);
  }
}
