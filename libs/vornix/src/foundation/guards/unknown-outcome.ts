import { handle } from "../handle";

/** Thrown if it is unknown whether a request took effect. */
export class UnknownOutcome extends Error {
  override name = "UnknownOutcome";
}

/**
 * Thrown if the services reject a request that was sent again. The first request may have taken
 * effect. `cause` is the rejection.
 */
export class RetryRejected extends UnknownOutcome {}

/** Seconds to wait before each look-up, 30 in total. */
const longPauses = [0, 1, 2, 3, 4, 5, 5, 5, 5];
/** Seconds to wait before each look-up, 6 in total. */
export const shortPauses = [0, 1, 2, 3];

/**
 * Calls `ask` until it resolves to something other than `undefined`. Rejects with `UnknownOutcome`
 * after the last try.
 */
export async function pollOutcome<Outcome>(
  ask: () => Promise<Outcome | undefined>,
  pauses = longPauses,
): Promise<Outcome> {
  for (const pause of pauses) {
    if (pause) await new Promise((next) => setTimeout(next, pause * 1000));
    const outcome = await ask();
    if (outcome !== undefined) return outcome;
  }
  throw new UnknownOutcome();
}

/**
 * Resolves to the call's response, or, if the outcome is unknown, to what `look` finds. `look`
 * resolves to `undefined` if there is nothing yet, and rejects if it can't tell.
 */
export async function resolveOutcome<Outcome>(
  response: Promise<Outcome>,
  look: () => Promise<Outcome | undefined>,
  pauses = longPauses,
): Promise<Outcome> {
  const [failure, outcome] = await handle(response);
  if (!failure) return outcome;
  if (!(failure instanceof UnknownOutcome)) throw failure;
  return pollOutcome(async () => {
    const [silence, found] = await handle(look());
    if (failure instanceof RetryRejected && !silence && found === undefined) throw failure.cause;
    return found;
  }, pauses);
}
