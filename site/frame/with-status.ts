/**
 * Sets the fields in which React's `use` looks for a promise's value. Without them, React may show
 * the fallback although the promise has already resolved.
 */
export function withStatus<Value>(promise: Promise<Value>): Promise<Value> {
  promise.then(
    (value) => void Object.assign(promise, { status: "fulfilled", value }),
    () => {},
  );
  return promise;
}
