/** Stand-ins for native modules: functions are methods, everything else is a constant. */
import { doNothing, engine, isIos, reportProblem, resolving, send, settings } from "./engine";
import { randomBytes } from "./random-bytes";
import { isHarmless } from "./react-native";
import { networking } from "./requests";
import { screen, viewBounds } from "./screen-size";
import { dropTimer } from "./timers";

type Callback = (...values: unknown[]) => void;

/**
 * Holds a reference and no copy, so the storage methods below change the very object that
 * `settings` holds.
 */
const { stored } = settings;
const insets = { top: 24, left: 0, right: 0, bottom: 24 };

const linking = {
  getInitialURL: resolving(null),
  canOpenURL: resolving(true),
  // Opens nothing here: the address only goes out as a message. As the function is async, an
  // exception in `send` becomes a rejected promise.
  openURL: async (url: string) => send({ opens: url }),
  openSettings: resolving(),
};

/**
 * Every method finishes its work and calls back before it returns. The leading null stands in the
 * place of an error.
 */
const storage = {
  // Answers in the order of the keys asked for, with null for a missing one: if only `a` is stored
  // as "1", asking for `a` and `b` gives [["a", "1"], ["b", null]].
  multiGet: (keys: string[], callback: Callback) =>
    callback(
      null,
      keys.map((key) => [key, stored[key] ?? null]),
    ),
  multiSet(pairs: [string, string][], callback: Callback) {
    for (const [key, value] of pairs) stored[key] = value;
    callback(null);
  },
  multiRemove(keys: string[], callback: Callback) {
    for (const key of keys) delete stored[key];
    callback(null);
  },
  getAllKeys: (callback: Callback) => callback(null, Object.keys(stored)),
  // Empties the object key by key, because `stored` is shared and must stay the same object.
  clear(callback: Callback) {
    for (const key of Object.keys(stored)) delete stored[key];
    callback(null);
  },
};

/**
 * Functions that stop the running animations, by id. Animations take their time, but change nothing
 * on the screen.
 */
const animations = new Map<number, () => void>();

interface Animation {
  type: string;
  frames?: number[];
  iterations?: number;
  toValue: number;
}

const animated = {
  // Two things can end an animation: its timer, with `finished` true, or the function kept in
  // `animations`, with `finished` false. Whichever comes first prevents the other.
  startAnimatingNode(id: number, _node: number, animation: Animation, callback: Callback) {
    const { type, frames = [], iterations = 1, toValue } = animation;
    // A negative count means an endless loop. It gets neither a timer nor an entry in
    // `animations`, so its callback is never called and stopping it does nothing.
    if (iterations < 0) return;
    // Counts 17 ms for each frame, about the pace of 60 per second: 30 frames played twice take 30
    // * 2 * 17 = 1020 ms. Other types bring no list of frames and take a flat 500 ms.
    const duration = type === "frames" ? frames.length * iterations * 17 : 500;
    // Removes the entry before calling back, so that a callback that starts an animation with the
    // same id doesn't lose the new entry. The value is the target even after an early stop.
    const end = (finished: boolean) => {
      animations.delete(id);
      callback({ finished, value: toValue });
    };
    const timer = setTimeout(() => end(true), duration);
    // Without clearing the timer, a stopped animation would call back a second time when its
    // duration is over.
    animations.set(id, () => {
      clearTimeout(timer);
      end(false);
    });
  },
  // An id that has ended or was never started has no entry, and the optional call then does
  // nothing.
  stopAnimation: (id: number) => animations.get(id)?.(),
  getValue: (_node: number, callback: Callback) => callback(0),
};

interface StackFrame {
  methodName: string;
  file: string;
  lineNumber: number;
  column: number;
}

const exceptions = {
  reportException({ message, stack = [] }: { message: string; stack?: StackFrame[] }) {
    if (isHarmless(message)) return;
    const lines = stack.map(
      ({ methodName, file, lineNumber, column }) =>
        `at ${methodName} (${file}:${lineNumber}:${column + 1})`,
    );
    reportProblem("Error", message, lines.join("\n"));
  },
};

/**
 * Names of both systems stand side by side, and several share one object: what is written through
 * `RNCAsyncStorage` can be read through `PlatformLocalStorage`. The type includes undefined, so
 * code that looks up a name must expect to find nothing.
 */
export const modules: Record<string, object | undefined> = {
  PlatformConstants: {
    isTesting: false,
    isDisableAnimations: false,
    uiMode: "normal",
    interfaceIdiom: "phone",
    reactNativeVersion: { major: 0, minor: 86, patch: 3, prerelease: null },
    ...(isIos ? { osVersion: "18.0", systemName: "iOS" } : { Version: 35, Release: "15" }),
    Model: "Test",
    Brand: "test",
    Manufacturer: "test",
    forceTouchAvailable: false,
  },
  DeviceInfo: {
    Dimensions: {
      window: screen,
      screen,
      windowPhysicalPixels: screen,
      screenPhysicalPixels: screen,
    },
    isEdgeToEdge: true,
  },
  SourceCode: { scriptURL: "file:///main.jsbundle" },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: "en_US" },
  AppState: {
    initialAppState: "active",
    getCurrentAppState: (callback: Callback) => callback({ app_state: "active" }),
  },
  StatusBarManager: {
    HEIGHT: 24,
    DEFAULT_BACKGROUND_COLOR: 0,
    getHeight: (callback: Callback) => callback({ height: 24 }),
  },
  BlobModule: {
    BLOB_URI_SCHEME: "content",
    BLOB_URI_HOST: "blobs",
    addNetworkingHandler: doNothing,
  },
  SettingsManager: { settings: {} },
  RNCSafeAreaContext: {
    initialWindowMetrics: {
      insets,
      frame: { x: 0, y: 0, width: screen.width, height: screen.height },
    },
  },
  AccessibilityInfo: {
    isReduceMotionEnabled: (callback: Callback) => callback(false),
    isTouchExplorationEnabled: (callback: Callback) => callback(false),
  },
  AccessibilityManager: {
    getCurrentReduceMotionState: (callback: Callback) => callback(false),
    getCurrentVoiceOverState: (callback: Callback) => callback(false),
    announceForAccessibilityWithOptions: doNothing,
  },
  ExceptionsManager: exceptions,
  NativeReactNativeFeatureFlagsCxx: {},
  RNGestureHandlerModule: {
    install: () => true,
    attachGestureHandler: doNothing,
    updateGestureHandler: doNothing,
    flushOperations: doNothing,
  },
  RNEdgeToEdge: {},
  RNSModule: {},
  KeyboardObserver: {},
  FrameRateLogger: {},
  ImageLoader: {
    getSize: resolving([100, 100]),
    prefetchImage: resolving(true),
    queryCache: resolving({}),
  },
  SoundManager: { playTouchSound: doNothing },
  DeviceEventManager: { invokeDefaultBackPressHandler: doNothing },
  NativeMicrotasksCxx: { queueMicrotask: engine.queueMicrotask },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: engine.requestIdleCallback,
    cancelIdleCallback: dropTimer,
  },
  NativeDOMCxx: {
    linkRootNode: () => ({}),
    getParentNode: () => null,
    getChildNodes: () => [],
    isConnected: () => true,
    compareDocumentPosition: () => 0,
    getTextContent: () => "",
    getBoundingClientRect: () => viewBounds,
    // Passes six values, 0, 0, 100, 40, 0, 0: the bounds, then the position on the page.
    // `measureInWindow` passes only the first four.
    measure: (_node: unknown, callback: Callback) => callback(...viewBounds, 0, 0),
    measureInWindow: (_node: unknown, callback: Callback) => callback(...viewBounds),
    // Measuring can't fail here, so the callback for failures is ignored.
    measureLayout: (_node: unknown, _other: unknown, _failed: unknown, callback: Callback) =>
      callback(...viewBounds),
    getOffset: () => [null, 0, 0],
    getScrollPosition: () => [0, 0],
    getScrollSize: () => [0, 0],
    getInnerSize: () => [0, 0],
    getBorderWidth: () => [0, 0, 0, 0],
    getTagName: () => "RN:View",
    hasPointerCapture: () => false,
  },
  Networking: networking,
  NativeAnimatedModule: animated,
  NativeAnimatedTurboModule: animated,
  IntentAndroid: linking,
  LinkingManager: linking,
  RNCAsyncStorage: storage,
  RNC_AsyncSQLiteDBStorage: storage,
  PlatformLocalStorage: storage,
  RNGetRandomValues: {
    // `btoa` takes a string with one character per byte, hence the detour through character codes.
    // 16 bytes give 24 characters.
    getRandomBase64: (count: number) =>
      btoa(String.fromCharCode(...randomBytes(new Uint8Array(count)))),
  },
  RNCNetInfo: {
    getCurrentState: resolving({
      type: "wifi",
      isConnected: true,
      isInternetReachable: true,
      details: { isConnectionExpensive: false, ipAddress: "10.0.0.2" },
    }),
  },
  CookieManager: {
    getAsArray: resolving([]),
    removeSessionCookies: resolving(true),
    flush: resolving(),
    clearAll: resolving(true),
    clearByName: resolving(true),
  },
};
