/** Gives the app its native modules, and reports those that have no stand-in. */
import { doNothing, engine, resolving, send } from "./engine";
import { expoModules } from "./expo-modules";
import { modules } from "./modules";

/** Modules that the app and its packages work without. */
const optional = new Set(
  [
    "ApplePay GooglePay BrainTree DOvuNativeBridge AkamaiBMP MarketingAnalytics PerformanceMonitor",
    "OldKeychainAccess RemoteConfiguration ScreenViews BugReporter SessionReplay AppUpdates VoiceCalls",
    "NativePerformanceCxx NativeIntersectionObserverCxx NativeMutationObserverCxx NativeModulesProxy",
    "NativeUnimoduleProxy DevSettings DevMenu LogBox RedBox JSDevSupport Timing EXDevLauncher EXUpdates",
    "ExpoObserve ExpoAppMetrics ExpoUpdates ExpoGoModule ExpoGo",
    "ReactDevToolsRuntimeSettingsModule ReactDevToolsSettingsManager",
  ]
    .join(" ")
    .split(" "),
);

/** Methods whose calls aren't reported, because doing nothing makes no visible difference here. */
const silent =
  /^(addListener|removeListeners?|startObserving|stopObserving|set[A-Z]|create[A-Z]|connect|disconnect|drop[A-Z]|flatten|extract|startOperationBatch|finishOperationBatch|startListening|stopListening|updateAnimatedNodeConfig|restoreDefaultValues|addAnimatedEventToView|removeAnimatedEventFromView|register|unregister|flushQueue|install)/;

const reported = new Set<string>();

function reportMissing(name: string) {
  if (!reported.has(name)) send({ missing: name });
  reported.add(name);
}

/**
 * Returns a placeholder for an unknown method. The placeholder reports its call, unless `silent`
 * matches the method's name.
 */
const unknownMethod = (module: string, method: string, result?: () => unknown) => () => {
  if (!silent.test(method)) reportMissing(`${module}.${method}`);
  return result?.();
};

type Members = Record<string | symbol, unknown>;

/** Returns a proxy of the module that creates unknown members with `addMember`. */
const withUnknownMembers = (module: object, addMember: (target: Members, key: string) => unknown) =>
  new Proxy(module as Members, {
    has: () => true,
    get(target, key) {
      if (key in target) return target[key];
      if (typeof key === "symbol" || /^(then|toJSON|\$\$typeof)$/.test(key)) return undefined;
      return addMember(target, key);
    },
  });

function nativeModule(name: string) {
  const known = modules[name];
  if (!known) reportMissing(name);
  if (name === "NativeReactNativeFeatureFlagsCxx") return known;
  const constants = Object.fromEntries(
    Object.entries(known ?? {}).filter(([, value]) => typeof value !== "function"),
  );
  return withUnknownMembers({ ...known, getConstants: () => constants }, (target, key) => {
    // React Native subscribes to events with `onSomething(listener)`.
    if (/^on[A-Z]/.test(key)) return () => ({ remove: doNothing });
    target[key] = known ? unknownMethod(name, key) : doNothing;
    return target[key];
  });
}

type Listener = (...values: unknown[]) => void;

class EventEmitter {
  declare listenersByEvent?: Record<string, Set<Listener> | undefined>;

  constructor(other?: EventEmitter) {
    // biome-ignore lint/correctness/noConstructorReturn: Expo's packages wrap a module in an emitter this way
    if (other) return other;
  }

  addListener(event: string, listener: Listener) {
    this.listenersByEvent ??= {};
    this.listenersByEvent[event] ??= new Set();
    const listeners = this.listenersByEvent[event];
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  }

  removeListener(event: string, listener: Listener) {
    this.listenersByEvent?.[event]?.delete(listener);
  }

  removeAllListeners(event: string) {
    this.listenersByEvent?.[event]?.clear();
  }

  emit(event: string, ...values: unknown[]) {
    for (const listener of this.listenersByEvent?.[event] ?? []) listener(...values);
  }

  listenerCount(event: string) {
    return this.listenersByEvent?.[event]?.size ?? 0;
  }
}

class NativeModule extends EventEmitter {}

class SharedObject extends EventEmitter {
  release() {}
}

class SharedRef extends SharedObject {}

const isMethodName = (name: string) =>
  /Async$|^(clear|get|set|add|remove|start|stop|register|hide|is|has|request)[A-Z]/.test(name);

function expoModule(name: string) {
  const known = expoModules[name];
  if (!known) reportMissing(name);
  const module = Object.assign(new NativeModule(), { listenersByEvent: {} }, known);
  return withUnknownMembers(module, (target, key) => {
    const isClass = /^[A-Z][a-z]/.test(key);
    // Anything else may be a constant that this phone lacks.
    if (!isClass && !isMethodName(key)) return undefined;
    const result = /Async$/.test(key) ? resolving(null) : undefined;
    if (isClass) target[key] = class extends SharedObject {};
    else target[key] = known ? unknownMethod(name, key, result) : (result ?? doNothing);
    return target[key];
  });
}

/** Returns a proxy that creates each module when it is first used. */
function lazily(make: (name: string) => unknown, isKnown: (name: string) => boolean) {
  const made: Record<string, unknown> = {};
  return new Proxy(
    {},
    {
      has: () => true,
      get(_, name) {
        if (typeof name !== "string" || optional.has(name) || !isKnown(name)) return undefined;
        made[name] ??= make(name);
        return made[name];
      },
    },
  );
}

engine.nativeModuleProxy = lazily(nativeModule, () => true);
engine.expo = {
  EventEmitter,
  NativeModule,
  SharedObject,
  SharedRef,
  modules: lazily(expoModule, (name) => Boolean(expoModules[name]) || /^(Expo|EX)/.test(name)),
  uuidv4: () => "11111111-1111-4111-8111-111111111111",
  uuidv5: () => "11111111-1111-5111-8111-111111111111",
  getViewConfig: () => ({
    validAttributes: new Proxy({}, { get: () => true, has: () => true, ownKeys: () => [] }),
    directEventTypes: {},
  }),
  reloadAppAsync: resolving(),
};
