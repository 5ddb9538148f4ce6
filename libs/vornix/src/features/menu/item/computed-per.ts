import { computed, type IComputedValue } from "mobx";

type Primitive = string | number | boolean | undefined;

/**
 * Returns a function with a separate MobX `computed` for each combination of arguments. While
 * observed, a result is recomputed only if something that it read has changed.
 */
export function computedPer<Subject extends object, Rest extends Primitive[], Result>(
  compute: (subject: Subject, ...rest: Rest) => Result,
): (subject: Subject, ...rest: Rest) => Result {
  const results = new WeakMap<Subject, Map<string, IComputedValue<Result>>>();
  return (subject, ...rest) => {
    const ofSubject = results.get(subject) ?? new Map<string, IComputedValue<Result>>();
    results.set(subject, ofSubject);
    const key = rest.join();
    const result = ofSubject.get(key) ?? computed(() => compute(subject, ...rest));
    ofSubject.set(key, result);
    return result.get();
  };
}
