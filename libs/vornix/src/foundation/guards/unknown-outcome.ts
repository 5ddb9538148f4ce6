import { handle } from "../handle";

/** Thrown if it is unknown whether a request took effect. */
export class UnknownOutcome extends Error {
  override name = "UnknownOutcome";
}

/**
 * The services rejected a request that RETRY sent again, perhaps because the first one took effect.
 * `cause` is the rejection, which is valid if a look-up finds nothing.
 */
export class RetryRejected extends UnknownOutcome {}

/** Seconds to wait before each look-up, half a minute in total. */
const longPauses = [0, 1, 2, 3, 4, 5, 5, 5, 5];
/**
 * Shorter waits, for actions that the guest can check or repeat themselves. If a gateway failed
 * before it forwarded the request, there is nothing to find.
 */
export const shortPauses = [0, 1, 2, 3];

/**
 * Looks up an order or a payment whose response was lost, until `ask` resolves to something other
 * than `undefined`. Rejects after the last try.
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
  answer: Promise<Outcome>,
  look: () => Promise<Outcome | undefined>,
  pauses = longPauses,
): Promise<Outcome> {
  const [failure, outcome] = await handle(answer);
  if (!failure) return outcome;
  if (!(failure instanceof UnknownOutcome)) throw failure;
  return pollOutcome(async () => {
    const [silence, found] = await handle(look());
    if (failure instanceof RetryRejected && !silence && found === undefined) throw failure.cause;
    return found;
  }, pauses);
}
