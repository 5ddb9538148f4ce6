/**
 * Sets the fields in which React's `use` looks for a promise's value. Without them, React shows the
 * fallback for a third of a second even if the promise has resolved before the render.
 */
export function withStatus<Value>(promise: Promise<Value>): Promise<Value> {
  promise.then(
    (value) => void Object.assign(promise, { status: "fulfilled", value }),
    () => {},
  );
  return promise;
}
