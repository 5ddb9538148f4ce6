import { doNothing, engine, reportProblem } from "./engine";

export const describeError = (error: unknown) => {
  const { name, message } = (error ?? {}) as Partial<Error>;
  return message === undefined ? String(error) : `${name || "Error"}: ${message}`;
};

const stackOf = (error: unknown) => (error as Partial<Error> | undefined)?.stack;

export const reportError = (error: unknown) =>
  reportProblem("Error", describeError(error), stackOf(error));

engine.threw = reportError;
engine.HermesInternal.enablePromiseRejectionTracker({
  allRejections: true,
  onUnhandled: (_, error) =>
    reportProblem("Unhandled rejection", describeError(error), stackOf(error)),
  onHandled: doNothing,
});

const arrays = Array.prototype;
const typedArrays = Object.getPrototypeOf(Uint8Array.prototype);
const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()));

/** Methods that browsers have, but a phone's engine may lack. */
const newMethods: [string, object, string][] = [
  ["Array", arrays, "at flat flatMap findLast findLastIndex toSorted toReversed toSpliced with"],
  ["TypedArray", typedArrays, "at findLast findLastIndex toSorted toReversed with"],
  ["String", String.prototype, "at replaceAll matchAll isWellFormed toWellFormed"],
  [
    "Set",
    Set.prototype,
    "union intersection difference symmetricDifference isSubsetOf isSupersetOf isDisjointFrom",
  ],
  ["Iterator", iterators, "map filter take drop flatMap reduce toArray forEach some every find"],
];

/** Reports the name of a missing method when the app reads it. */
function reportMissing(type: string, prototype: object, name: string) {
  if (name in prototype) return;
  Object.defineProperty(prototype, name, {
    configurable: true,
    get() {
      // Packages also read the prototype itself, to find out whether the method exists.
      if (this !== prototype)
        reportProblem("Missing in the engine", `${type}.prototype.${name}`, new Error().stack);
      return undefined;
    },
    set(value) {
      Object.defineProperty(this, name, { value, writable: true, configurable: true });
    },
  });
}

for (const [type, prototype, names] of newMethods)
  for (const name of names.split(" ")) reportMissing(type, prototype, name);
