/** Keeps the tree of views that React Native would draw. */
import { doNothing, engine, reportProblem } from "./engine";
import { screen, viewBounds } from "./screen-size";

/**
 * A node of the tree. Updates from React Native make copies with the same tag, so a tag identifies
 * a view across versions while the object doesn't.
 */
export interface View {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  /** The target of this view's events. */
  handle: unknown;
  children: View[];
}

type Callback = (...values: unknown[]) => void;

/**
 * The tree as last completed. It is replaced as a whole, so nodes still being built don't show up
 * in it.
 */
let views: View[] = [];
let lastChange = Date.now();
let handleEvent: Callback = doNothing;
/** Whether an element has taken the current touch. */
let isTouchTaken = false;

export const shownViews = () => views;
export const lastViewChange = () => lastChange;

const refused = new Set<string>();

/** Reports something that a phone would refuse to draw, but only once. */
export function refuse(text: string) {
  if (!refused.has(text)) reportProblem("A phone refuses", text);
  refused.add(text);
}

function checkNumbers(name: string, props: object) {
  for (const [key, value] of Object.entries(props))
    if (typeof value === "number" && !Number.isFinite(value))
      refuse(`${name} with ${key}: ${value}`);
}

/**
 * Lays new props over the old ones, so a prop that isn't mentioned keeps its value. Callers pass a
 * fresh array of children, because `appendChild` may push to the copy and mustn't change the
 * original.
 */
function clone(view: View, children: View[], props?: View["props"]): View {
  if (props) checkNumbers(view.name, props);
  return { ...view, props: props ? { ...view.props, ...props } : view.props, children };
}

/**
 * Tags that have received their size. As copies keep their tag, a view gets the event once and not
 * after each update.
 */
const measured = new Set<number>();

/**
 * Reports the screen's size as the size of each new view that listens for it, because lists and
 * sheets render their content only once they know their size.
 */
function sendSizes() {
  const { width, height } = screen;
  // Collects parents before their children.
  const visit = (list: View[]): View[] =>
    list.flatMap((view) => [
      ...(view.props.onLayout && !measured.has(view.tag) ? [view] : []),
      ...visit(view.children),
    ]);
  // The list is complete before the first event goes out, since a handler may render and replace
  // `views`. Marking the tag before sending keeps such a render from causing a second event for
  // the same view.
  for (const { tag, handle } of visit(views)) {
    measured.add(tag);
    handleEvent(handle, "topLayout", { target: tag, layout: { x: 0, y: 0, width, height } });
  }
}

engine.nativeFabricUIManager = {
  createNode(
    tag: number,
    name: string,
    _root: number,
    props: View["props"] | null,
    handle: unknown,
  ) {
    checkNumbers(name, props ?? {});
    return { tag, name, props: props ?? {}, handle, children: [] };
  },
  cloneNode: (view: View) => clone(view, [...view.children]),
  cloneNodeWithNewChildren: (view: View, children: View[] = []) => clone(view, [...children]),
  cloneNodeWithNewProps: (view: View, props: View["props"]) =>
    clone(view, [...view.children], props),
  // Without children, React Native sends only the props.
  cloneNodeWithNewChildrenAndProps: (view: View, first: object, second?: View["props"]) =>
    second ? clone(view, [...(first as View[])], second) : clone(view, [], { ...first }),
  createChildSet: () => [],
  appendChild(parent: View, child: View) {
    parent.children.push(child);
    return parent;
  },
  appendChildToSet: (set: View[], child: View) => void set.push(child),
  // Shows the finished set in place of the old tree. Sizes follow 16 ms later, so the layout
  // events don't arrive in the middle of this call. If several trees are completed in that time,
  // the later timers skip the views already measured.
  completeRoot(_root: number, set: View[]) {
    views = set;
    lastChange = Date.now();
    setTimeout(sendSizes, 16);
  },
  registerEventHandler(handler: Callback) {
    handleEvent = handler;
  },
  // Only ever sets the flag. Giving up the touch doesn't clear it, so `touch` can still read it
  // after the event; `touch` itself resets it.
  setIsJSResponder(_view: View, isResponder: boolean) {
    if (isResponder) isTouchTaken = true;
  },
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 0x20000000,
  unstable_getCurrentEventPriority: () => 32,
  measure: (_node: unknown, callback: Callback) => callback(...viewBounds, 0, 0),
  measureInWindow: (_node: unknown, callback: Callback) => callback(...viewBounds),
  measureLayout: (_node: unknown, _other: unknown, _failed: unknown, callback: Callback) =>
    callback(...viewBounds),
  getBoundingClientRect: () => viewBounds,
  getRelativeLayoutMetrics: () => ({ left: 0, top: 0, width: 100, height: 40 }),
  compareDocumentPosition: () => 0,
  configureNextLayoutAnimation: doNothing,
  sendAccessibilityEvent: doNothing,
  setNativeProps: doNothing,
  dispatchCommand: doNothing,
  findNodeAtPoint: doNothing,
  findShadowNodeByTag_DEPRECATED: doNothing,
};

export const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Touches the view for a moment. Returns whether an element has taken the touch. */
export async function touch({ handle, tag }: View): Promise<boolean> {
  const sendTouch = (event: string, isDown: boolean) => {
    // The middle of the 100 by 40 that every view reports as its size.
    const place = { pageX: 50, pageY: 20, locationX: 50, locationY: 20 };
    const finger = { identifier: 1, target: tag, timestamp: Date.now(), ...place };
    // Lists the fingers that are still down, so it is empty at the end of the touch, while
    // `changedTouches` still names the lifted finger.
    const touches = isDown ? [finger] : [];
    const changedTouches = [finger];
    handleEvent(handle, event, { ...finger, touches, targetTouches: touches, changedTouches });
  };
  isTouchTaken = false;
  sendTouch("topTouchStart", true);
  // Relies on the app claiming the touch while `handleEvent` runs. A claimed touch is held for 150
  // ms; any other ends at once.
  const isTaken = isTouchTaken;
  if (isTaken) await pause(150);
  sendTouch("topTouchEnd", false);
  return isTaken;
}
