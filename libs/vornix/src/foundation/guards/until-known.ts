import { handle } from "../handle";

/** Nobody could say what has become of something that was sent. */
export class UnknownOutcome extends Error {
  override name = "UnknownOutcome";
}

/**
 * What RETRY has sent again is refused, perhaps because the first try has gone through. The cause is
 * the refusal, which holds once a look has found nothing.
 */
export class RetryRejected extends UnknownOutcome {}

/** Half a minute in all: before each question, so many seconds. */
const patiently = [0, 1, 2, 3, 4, 5, 5, 5, 5];
/**
 * For what the guest can see or do again themselves: a gateway also gives up at once, when nothing has
 * arrived, and they would wait for nothing.
 */
export const briefly = [0, 1, 2, 3];

/**
 * Asks what has become of an order or a payment whose answer was lost, until there is an answer to
 * that: the question then gives something else than `undefined`. In the end it rejects.
 */
export async function untilKnown<Outcome>(
  ask: () => Promise<Outcome | undefined>,
  pauses = patiently,
): Promise<Outcome> {
  for (const pause of pauses) {
    if (pause) await new Promise((next) => setTimeout(next, pause * 1000));
    const outcome = await ask();
    if (outcome !== undefined) return outcome;
  }
  throw new UnknownOutcome();
}

/**
 * What a call answers, or else what can be found out when nobody has said what came of it. `look` gives
 * `undefined` while it isn't there, and rejects when it can't tell.
 */
export async function orFindOut<Outcome>(
  answer: Promise<Outcome>,
  look: () => Promise<Outcome | undefined>,
  pauses = patiently,
): Promise<Outcome> {
  const [failure, outcome] = await handle(answer);
  if (!failure) return outcome;
  if (!(failure instanceof UnknownOutcome)) throw failure;
  return untilKnown(async () => {
    const [silence, found] = await handle(look());
    if (failure instanceof RetryRejected && !silence && found === undefined) throw failure.cause;
    return found;
  }, pauses);
}
