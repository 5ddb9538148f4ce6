/**
 * Notes on a promise what it brings, where React's `use` looks for it. By itself React would draw a
 * fallback even for what came before the page was drawn, and leave it there for a third of a second.
 */
export function coming<Value>(promise: Promise<Value>): Promise<Value> {
  promise.then(
    (value) => void Object.assign(promise, { status: "fulfilled", value }),
    () => {},
  );
  return promise;
}
