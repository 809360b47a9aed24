// The running application with its screen, which is laid out anew whenever something has changed.
import { type Engine, type EngineOptions, startEngine } from './engine';
import { isScroller, isTextField, layOut, type Screen, textOf, type View } from './layout';
import type { ViewNode } from './native/screen';
import { pictureOf } from './paint';
import { Pictures } from './pictures';
import { prepareYoga } from './yoga';

type Offset = { x: number; y: number };

/** Until the screen has settled. None takes 150; a loop in React reaches some thousand in a second. */
const mostCommits = 1000;

export class Application {
  readonly engine: Engine;
  /** Errors of the application and gaps of the stand-in, since they were last taken. */
  readonly faults: string[] = [];
  readonly scrolled = new Map<number, Offset>();
  /** What was typed into a field, and what the application had set there before. */
  readonly typed = new Map<number, { text: string; before: unknown }>();
  /** Commands for views that are no scroller: by keyboard and fields. */
  onCommand: (view: View, name: string, args: unknown[]) => void = () => {};
  /** Something may stand elsewhere than before. */
  onLayout: () => void = () => {};
  private screen?: Screen;
  private hasChanged = true;
  private changedAt = 0;
  /** More than an animation has changed. */
  private hasWorked = false;
  /** Since the screen was last waited for. */
  private commits = 0;
  private requests = 0;
  private readonly told = new Map<number, string>();

  readonly pictures: Pictures;
  /** The files that had run when the first text showed. */
  firstModules: string[] = [];

  private constructor(private options: EngineOptions) {
    this.pictures = new Pictures(options);
    this.engine = startEngine(options, {
      fail: (reason) => this.fail(reason),
      onCommit: (isMotion) => {
        this.change();
        this.hasWorked ||= !isMotion;
        if (!isMotion) this.commits++;
        if (this.firstModules.length === 0 && this.showsText())
          this.firstModules = this.engine.modules.listRan();
      },
      onRequest: (change) => {
        this.requests += change;
        this.change();
      },
      boxOf: (tag) => this.boxOf(tag),
      command: (tag, name, args) => this.command(tag, name, args),
    });
  }

  static async start(options: EngineOptions): Promise<Application> {
    await prepareYoga(options.facts.scale);
    return new Application(options);
  }

  /** As a tap on the application's icon does. */
  async run(): Promise<void> {
    this.engine.run();
    await this.settle(12_000);
  }

  private showsText(): boolean {
    return [...this.engine.native.roots.values()].flat().some((root) => textOf(root).trim() !== '');
  }

  private boxOf(tag: number): [number, number, number, number] | undefined {
    try {
      const view = this.find(tag);
      return view && [view.left, view.top, view.width, view.height];
    } catch (error) {
      // An error of ours is none to the application, which would only say that something was thrown.
      this.fail(String((error as Error).stack));
      return undefined;
    }
  }

  fail(reason: string): void {
    this.faults.push(reason);
  }

  change(): void {
    this.hasChanged = true;
    this.changedAt = Date.now();
    this.screen = undefined;
  }

  look(): Screen {
    this.screen ??= layOut({
      ...this.options.facts,
      roots: [...this.engine.native.roots.values()].flat(),
      animatedProps: this.engine.native.animatedProps,
      typed: (field) => this.textIn(field),
      scrolled: (scroller) => this.offsetOf(scroller),
    });
    return this.screen;
  }

  find = (tag: number) => this.look().views.findLast(({ node }) => node.tag === tag);

  tell(view: View, event: string, body: object = {}): void {
    const told = { target: view.node.tag, ...body };
    this.engine.native.tellWorklets(view.node.tag, event, told);
    this.engine.native.dispatch(view.node.handle, event, told);
  }

  private offsetOf({ tag, props }: ViewNode): Offset {
    return this.scrolled.get(tag) ?? (props.contentOffset as Offset) ?? { x: 0, y: 0 };
  }

  private textIn({ tag, props }: ViewNode): string {
    const typed = this.typed.get(tag);
    return typed && typed.before === props.text ? typed.text : String(props.text ?? '');
  }

  private command(tag: number, name: string, args: unknown[]): void {
    // A new view is laid out only once the application has finished it.
    setTimeout(() => {
      const view = tag < 0 ? this.look().windows[0]! : this.find(tag);
      if (!view) return;
      if (name === 'scrollTo') this.scroll(view, { x: Number(args[0]), y: Number(args[1]) });
      else if (name === 'scrollToEnd') this.scroll(view, { x: 1e6, y: 1e6 });
      else this.onCommand(view, name, args);
    });
  }

  scrollEvent(view: View) {
    const content = view.children[0]?.box ?? view.box;
    return {
      contentOffset: this.offsetOf(view.node),
      contentSize: { width: content.width, height: content.height },
      layoutMeasurement: { width: view.box.width, height: view.box.height },
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      velocity: { x: 0, y: 0 },
      zoomScale: 1,
    };
  }

  /** The room that ClippingScrollViewDecoratorView.kt gives the scroller within it at its foot. */
  private insetOf(view: View): number {
    for (let around = view.parent; around && !isScroller(around); around = around.parent)
      if (around.name === 'ClippingScrollViewDecoratorView')
        return Number(around.props.contentInsetBottom ?? 0);
    return 0;
  }

  /** As far as there is content. */
  private within(view: View, { x, y }: Offset): Offset {
    const content = view.children[0]?.box ?? view.box;
    return {
      x: Math.max(0, Math.min(x, content.width - view.box.width)),
      y: Math.max(0, Math.min(y, content.height + this.insetOf(view) - view.box.height)),
    };
  }

  private readonly scrollToldAt = new Map<number, number>();

  scroll(view: View, offset: Offset): void {
    const { tag, props } = view.node;
    const before = this.offsetOf(view.node);
    const after = this.within(view, offset);
    this.scrolled.set(tag, after);
    if (before.x === after.x && before.y === after.y) return;
    this.change();
    // What comes too early is dropped, also when it is the last: ReactScrollViewHelper.kt.
    const now = Date.now();
    const pause = now - (this.scrollToldAt.get(tag) ?? 0);
    if (Number(props.scrollEventThrottle ?? 0) >= Math.max(17, pause)) return;
    this.scrollToldAt.set(tag, now);
    this.tell(view, 'topScroll', this.scrollEvent(view));
  }

  /** Where the content has become shorter, as when the keyboard closes, Android scrolls back to its end. */
  private scrollBack(): void {
    for (const view of this.look().views.filter(isScroller)) {
      const offset = this.scrolled.get(view.node.tag);
      if (!offset) continue;
      const { x, y } = this.within(view, offset);
      if (offset.x - x > 1 || offset.y - y > 1) this.scroll(view, offset);
    }
  }

  /** Tells the views what they want to know of their places, and what native ones say once they are there. */
  private report(): void {
    for (const view of this.look().views) {
      const { tag } = view.node;
      if (!tag) continue;
      const { x, y, width, height } = view.frame;
      const place = `${[x, y, width, height]}`;
      const before = this.told.get(tag);
      if (before === place) continue;
      this.told.set(tag, place);
      if (before === undefined) this.appear(view);
      if (view.props.onLayout) this.tell(view, 'topLayout', { layout: view.frame });
    }
  }

  private appear(view: View): void {
    const { device } = this.engine.native;
    const { name } = view;
    const say = (event: string, body?: object) => setTimeout(() => this.tell(view, event, body), 20);
    if (isTextField(view)) {
      if (view.props.autoFocus) this.onCommand(view, 'focus', []);
    } else if (name.endsWith('_ExpoCamera')) {
      const message = 'Camera component could not be rendered - is there any other instance running?';
      if (device.hasCamera) say('topCameraReady');
      else say('topMountError', { message });
    } else if (pictureOf(view)) {
      void this.showPicture(view, pictureOf(view)!);
    } else if (name === 'RNCWebView') {
      say('topLoadingFinish', { url: '', title: '', loading: false, canGoBack: false, canGoForward: false });
    }
  }

  private async showPicture(view: View, uri: string): Promise<void> {
    this.requests++;
    const picture = await this.pictures.load(uri);
    this.requests--;
    if (picture)
      this.tell(view, 'topLoad', { source: { url: uri, width: picture.width, height: picture.height } });
    else this.tell(view, 'topError', { error: 'Failed to load the image' });
    if (view.name === 'RCTImageView') this.tell(view, 'topLoadEnd');
  }

  private readonly shownModals = new Set<number>();
  private showModals(): void {
    for (const { node } of this.look().windows.slice(1)) {
      if (this.shownModals.has(node.tag)) continue;
      this.shownModals.add(node.tag);
      setTimeout(() => this.engine.native.dispatch(node.handle, 'topShow', {}), 20);
    }
  }

  /** Waits until nothing loads and nothing moves. What moves for ever is given a moment. */
  async settle(longest = 10_000): Promise<Screen> {
    const start = Date.now();
    let workedAt = start;
    this.commits = 0;
    for (let calm = 0; calm < 5 && Date.now() - start < longest && Date.now() - workedAt < 1500; calm++) {
      await new Promise((resolve) => setTimeout(resolve, 60));
      if (this.screen?.isMoving()) this.change();
      if (this.hasWorked || this.requests > 0) workedAt = Date.now();
      if (this.hasChanged || this.requests > 0) calm = -1;
      if (!this.hasChanged) continue;
      [this.hasChanged, this.hasWorked] = [false, false];
      this.scrollBack();
      this.onLayout();
      this.report();
      this.showModals();
    }
    if (this.commits > mostCommits) this.fail('The application renders without end.');
    return this.look();
  }

  /** Waits until it does nothing by itself, for longer than a clock takes to tick. */
  async rest(longest: number): Promise<void> {
    const start = Date.now();
    for (let now = start; now - Math.max(start, this.changedAt) < 2000; now = Date.now()) {
      if (now - start > longest)
        throw new Error('The application goes on, although nobody touches the phone.');
      await new Promise((resolve) => setTimeout(resolve, 60));
    }
  }
}
