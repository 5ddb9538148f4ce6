/** Nobody could say what has become of something that was sent. */
export class UnknownOutcome extends Error {
  override name = "UnknownOutcome";
}

/** Half a minute in all: before each question, so many seconds. */
const pauses = [0, 1, 2, 3, 4, 5, 5, 5, 5];

/**
 * Asks what has become of an order or a payment whose answer was lost, until there is an answer to
 * that: the question then gives something else than `undefined`. In the end it rejects.
 */
export async function untilKnown<Outcome>(
  ask: () => Promise<Outcome | undefined>,
): Promise<Outcome> {
  for (const pause of pauses) {
    if (pause) await new Promise((next) => setTimeout(next, pause * 1000));
    const outcome = await ask();
    if (outcome !== undefined) return outcome;
  }
  throw new UnknownOutcome();
}
