import { handle } from "./handle";

/** Returns a function that calls `action` once its own calls have paused for the given time. */
export function debounce<A extends unknown[]>(
  action: (...args: A) => void,
  milliseconds: number,
): (...args: A) => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args) => {
    clearTimeout(timer);
    timer = setTimeout(() => action(...args), milliseconds);
  };
}

/**
 * Repeats an attempt that fails or takes longer than the limit. Rejects with the last attempt's
 * error, or with the text "timed out" if that attempt took too long.
 */
export async function retryWithTimeout<T>(
  attempt: (retriesLeft: number) => Promise<T>,
  retries = 3,
  limit = 3000,
): Promise<T> {
  const [error, result] = await handle(withinTime(attempt(retries), limit));
  if (!error) return result;
  if (retries <= 0) throw error;
  return retryWithTimeout(attempt, retries - 1, limit);
}

/**
 * Rejects with "timed out" if the work takes longer than the limit, and ignores its later result.
 */
export function withinTime<T>(work: Promise<T>, limit: number): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject("timed out"), limit);
  });
  return Promise.race([work, timeout]).finally(() => clearTimeout(timer));
}

/** Lets the app respond to the guest between two steps of long work. */
export const pause = () => new Promise<void>((resolve) => setTimeout(resolve));

/**
 * Runs the work when the browser is idle, or after a short time. Returns a function that cancels
 * it.
 */
export function whenIdle(work: () => void): () => void {
  if (typeof requestIdleCallback !== "function") {
    const timer = setTimeout(work, 50);
    return () => clearTimeout(timer);
  }
  const idle = requestIdleCallback(work, { timeout: 500 });
  return () => cancelIdleCallback(idle);
}

/** Await this before work that can wait, so that it doesn't delay the pending render. */
export const afterRender = () => new Promise<void>((resolve) => void whenIdle(resolve));
