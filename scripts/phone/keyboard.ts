// The phone's keyboard, and the field that it writes into.
import type { Application } from './application';
import { scrollerAround } from './checks';
import { isTextField, type View } from './layout';

/** With the phone's own buttons, over which it lies. */
const height = 308;

/**
 * Holds which field has the focus apart from whether the keyboard is open, since `close` puts the
 * keyboard away while the field stays focused. The constructor hooks it into the application's
 * commands and layouts.
 */
export class Keyboard {
  /**
   * The tag and not the view: each layout makes new `View` objects, so the `view` getter looks the
   * current one up every time.
   */
  private field?: number;
  private isOpen = false;
  private count = 0;
  /** Of what scrolls around the field, before it made room for the keyboard. */
  private scrollerHeight = 0;

  constructor(private application: Application) {
    application.onCommand = (view, name, args) => this.obey(view, name, args);
    application.onLayout = () => this.keepInSight();
  }

  /** How much of the screen it covers. */
  get height(): number {
    return this.isOpen ? height : 0;
  }

  private get view(): View | undefined {
    return this.field === undefined ? undefined : this.application.find(this.field);
  }

  private obey(view: View, name: string, args: unknown[]): void {
    if (name === 'dismissKeyboard') this.leave();
    else if (name === 'focus') this.focus(view);
    else if (name === 'blur') {
      // A blur counts only for the field that has the focus. If the focus has already gone from
      // one field to another, a late blur of the first must not close the keyboard.
      if (this.field === view.node.tag) this.leave();
    } else if (name === 'setTextAndSelection') {
      const [, text] = args;
      if (typeof text === 'string')
        this.application.typed.set(view.node.tag, { text, before: view.node.props.text });
      this.application.change();
    }
  }

  focus(view: View): void {
    if (view.props.editable === false) return;
    // Focusing the same field again tells the application nothing, but still brings back a
    // keyboard that `close` had put away.
    if (this.field !== view.node.tag) {
      this.blur();
      this.field = view.node.tag;
      this.application.tell(view, 'topFocus');
      this.scrollIntoSight(view);
    }
    if (view.props.showSoftInputOnFocus !== false) this.show(true);
  }

  private blur(): void {
    // Taken before `field` is cleared, because the getter depends on it.
    const { view } = this;
    this.field = undefined;
    if (!view) return;
    this.application.tell(view, 'topBlur');
    this.application.tell(view, 'topEndEditing', { text: view.props.text });
  }

  /** ReactScrollView.java does so with a field that gets the focus. */
  private scrollIntoSight(field: View): void {
    const scroller = scrollerAround(field);
    if (!scroller) return;
    this.scrollerHeight = scroller.box.height;
    // `above` is negative if the field starts over the scroller's top, `below` positive if it ends
    // under its bottom.
    const above = field.box.y - scroller.box.y;
    const below = above + field.box.height - scroller.box.height;
    const { x, y } = this.application.scrollEvent(scroller).contentOffset;
    // In a scroller 300 high, a field 40 high at 350 gives `below` 90, so it scrolls by 90. A
    // field 400 high at 20 gives 120, but `above` limits that to 20, so its top stays visible.
    if (above < 0 || below > 0)
      this.application.scroll(scroller, { x, y: y + (above < 0 ? above : Math.min(above, below)) });
  }

  /** Android's ScrollView keeps the field that it showed when it gets lower. */
  private keepInSight(): void {
    const field = this.view;
    const scroller = field && scrollerAround(field);
    if (!scroller || scroller.box.height === this.scrollerHeight) return;
    const above = field.box.y - scroller.box.y;
    // Judged by the height before the change: a field that the person had scrolled away is not
    // pulled back.
    const wasInSight = above + field.box.height >= 0 && above <= this.scrollerHeight;
    if (wasInSight) this.scrollIntoSight(field);
    this.scrollerHeight = scroller.box.height;
  }

  private leave(): void {
    this.blur();
    this.show(false);
  }

  /** Android's back closes it first. The field keeps the focus. */
  close(): boolean {
    const wasOpen = this.isOpen;
    this.show(false);
    return wasOpen;
  }

  /** The application hears of it from React Native and from react-native-keyboard-controller. */
  private show(isOpen: boolean): void {
    if (this.isOpen === isOpen) return;
    this.isOpen = isOpen;
    const { application } = this;
    const { emit } = application.engine.native;
    // `leave` blurs first, so its hide event has the target -1, whereas after `close` it still
    // names the field.
    const event = {
      height: isOpen ? height : 0,
      duration: 250,
      timestamp: Date.now(),
      target: this.field ?? -1,
      type: 'default',
      appearance: 'light',
    };
    const name = isOpen ? 'Show' : 'Hide';
    // The order matters to listeners: "Will", then the three moves of each controller view, then
    // "Did".
    emit(`KeyboardController::keyboardWill${name}`, event);
    for (const view of application.look().views.filter((each) => each.name === 'KeyboardControllerView')) {
      const move = { height: event.height, progress: isOpen ? 1 : 0, duration: 250, target: event.target };
      for (const step of ['Start', '', 'End']) application.tell(view, `topKeyboardMove${step}`, move);
    }
    emit(`KeyboardController::keyboardDid${name}`, event);
    // The keyboard's upper edge: in a window 640 high, `screenY` is 332 when it opens and 640 when
    // it hides.
    const windowHeight = application.look().windows[0]!.height;
    emit(`keyboardDid${name}`, {
      duration: 0,
      endCoordinates: { screenX: 0, screenY: windowHeight - event.height, width: 360, height: event.height },
    });
    application.change();
  }

  private expectField(): View {
    const { view } = this;
    if (!view) throw new Error('No field has the focus.');
    return view;
  }

  /** Puts another text into the field, as pasting does. */
  write(text: string): void {
    const view = this.expectField();
    this.application.typed.set(view.node.tag, { text, before: view.node.props.text });
    this.application.tell(view, 'topChange', { text, eventCount: ++this.count });
    this.application.change();
  }

  submit(): void {
    const view = this.expectField();
    this.application.tell(view, 'topSubmitEditing', { text: view.props.text });
    // A missing `submitBehavior` also takes the focus away and closes the keyboard.
    if (view.props.submitBehavior !== 'submit' && view.props.submitBehavior !== 'newline') this.leave();
  }

  touched(views: View[]): void {
    const field = views.find(isTextField);
    if (field) this.focus(field);
  }
}
