type HandleResult<T, E = Error> = [error: null, result: T] | [error: E, result: undefined];

/**
 * Awaits an operation without a try block:
 *
 *     const [error, session] = await handle(loadSession());
 *     if (error) return showFailure(error);
 *
 * The promise never rejects, and the error of a failure is always truthy. To set the error's type,
 * write `handle<Session, UIError>(…)`. If nothing depends on the outcome, call `ignoreFailure`,
 * which logs errors.
 */
export async function handle<T, E = Error>(
  operation: PromiseLike<T> | T,
): Promise<HandleResult<T, E>> {
  try {
    return [null, await operation];
  } catch (error) {
    return [(error || new Error("Empty Error Response")) as E, undefined];
  }
}
