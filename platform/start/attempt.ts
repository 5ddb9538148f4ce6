import { logFailure } from "../log-failure";

const patience = 10_000;

/**
 * Does a step of the start that the app can go without, and tells whether it succeeded. When it
 * fails or takes too long, that is logged, and the start goes on.
 */
export async function attempt(step: string, work: () => unknown): Promise<boolean> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLong = new Promise((_, reject) => {
    timer = setTimeout(() => reject(new Error("it took too long")), patience);
  });
  try {
    await Promise.race([(async () => work())(), tooLong]);
    return true;
  } catch (failure) {
    logFailure(`The start goes on without ${step}:`, failure);
    return false;
  } finally {
    clearTimeout(timer);
  }
}
