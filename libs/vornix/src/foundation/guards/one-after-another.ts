import { handle } from "../handle";
import { withinTime } from "../timing";

/** The longest wait for the previous change, in milliseconds. */
const maxWait = 10_000;

/**
 * Runs changes of one record, such as an order, one after another. Each starts when the previous
 * one has ended, or after `maxWait`.
 *
 *     await user.accountChanges.next(() => ApiServices.User.updateFavoriteLocation(change));
 *
 * Don't wait for another change inside the callback, which could block it for `maxWait`.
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
