import { handle } from "../handle";
import { withinTime } from "../timing";

/** After this time, the next change starts even if the previous one has no response. */
const maxWait = 10_000;

/**
 * Sends changes of one record, such as an order, one after another. Each change then includes the
 * previous one, and the last response is the newest.
 *
 *     const answer = await store.orderChanges.next(() => ApiServices.Cart.addItem(token, item));
 *
 * Only send the request and store its response in there. Waiting for another change would be a
 * deadlock.
 */
export class OneAfterAnother {
  private last: Promise<unknown> | null = null;

  async next<T>(change: () => Promise<T>): Promise<T> {
    const before = this.last;
    const run = before ? handle(withinTime(before, maxWait)).then(change) : change();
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
