import { nativeModule, nothing } from './nativeModule';
import { outside } from './outside';

/**
 * Reanimated brings an implementation without a native side, which it takes where it finds a test runner. Its worklets
 * then run on the application's own thread: what only the phone's second thread refuses isn't found here.
 */
Object.assign(globalThis, { jest: {}, _WORKLET: false, _getAnimationTimestamp: outside.now });

/** A view's place, for a worklet. */
function measure(reference: {
  current?: { __nativeTag?: number; getComponentViewTag?: () => number } | null;
}) {
  const view = reference.current;
  const box = outside.boxOf(view?.__nativeTag ?? view?.getComponentViewTag?.() ?? -1);
  return box && { x: 0, y: 0, width: box[2], height: box[3], pageX: box[0], pageY: box[1] };
}

type Worklet = (event: object) => void;

/** Who hears the events of a view on the second thread, before the application does. */
class WorkletEventHandler {
  static readonly all = new Set<WorkletEventHandler>();
  private readonly views = new Map<number, string | undefined>();
  constructor(
    private worklet: Worklet,
    public eventNames: string[] = [],
  ) {}
  updateEventHandler(worklet: Worklet, eventNames: string[]) {
    this.worklet = worklet;
    this.eventNames = eventNames;
  }
  registerForEvents(view: number, otherwise?: string) {
    this.views.set(view, otherwise);
    WorkletEventHandler.all.add(this);
  }
  unregisterFromEvents(view: number) {
    this.views.delete(view);
    if (this.views.size === 0) WorkletEventHandler.all.delete(this);
  }
  hear(view: number, eventName: string, event: object) {
    const names = this.eventNames.length > 0 ? this.eventNames : [this.views.get(view)];
    if (this.views.has(view) && names.includes(eventName)) this.worklet({ ...event, eventName });
  }
}

/** Events are called `topScroll` on their way, and `onScroll` by those who hear them. */
export function tellWorklets(view: number, event: string, body: object): void {
  for (const handler of [...WorkletEventHandler.all]) handler.hear(view, event.replace(/^top/, 'on'), body);
}

const itself = (value: unknown) => value;

/** What the packages would do with their native side, and can't without. */
export const replacements = {
  'react-native-worklets/src/memory/serializable.native.ts': {
    createSerializable: itself,
    makeShareable: itself,
  },
  'react-native-reanimated/src/platformFunctions/measure.ts': { measure },
  'react-native-reanimated/src/WorkletEventHandler.ts': { WorkletEventHandler },
};

type Work = () => unknown;

export const workletGlobals = {
  __workletsModuleProxy: nativeModule('WorkletsModule', {
    getStaticFeatureFlag: () => false,
    setDynamicFeatureFlag: nothing,
    loadUnpackers: nothing,
    createSerializableArray: itself,
    createSerializableNull: () => null,
    createSerializableUndefined: nothing,
    createSerializableBoolean: (value: boolean) => value,
    scheduleOnUI: (jobs: Work | Work[]) => queueMicrotask(() => [jobs].flat().forEach((job) => void job())),
    // The first job of all prepares the second thread.
    runOnUISync: nothing,
  }),
  __reanimatedModuleProxy: nativeModule('ReanimatedModule', { getStaticFeatureFlag: () => false }),
};
