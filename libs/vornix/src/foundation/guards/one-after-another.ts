import { handle } from "../handle";
import { withinTime } from "../timing";

/** A change that gets no answer must not hold up the others for ever. */
const longestWait = 10_000;

/**
 * Sends changes of one thing on the servers, such as an order, one after another. Each then knows
 * what the one before has left, and the answer that comes last is the newest.
 *
 *     const answer = await store.orderChanges.next(() => ApiServices.Cart.addItem(token, item));
 *
 * Only the request and the keeping of its answer belong in there: whatever waits for another change
 * would wait for itself.
 */
export class OneAfterAnother {
  private last: Promise<unknown> | null = null;

  async next<T>(change: () => Promise<T>): Promise<T> {
    const before = this.last;
    const run = before ? handle(withinTime(before, longestWait)).then(change) : change();
    const ended = run.then(nothing, nothing);
    this.last = ended;
    try {
      return await run;
    } finally {
      if (this.last === ended) this.last = null;
    }
  }
}

const nothing = () => {};
