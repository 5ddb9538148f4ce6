/**
 * Drops an answer only when that of a later request is already there. For loads whose callers read
 * the store right after they have waited: to them, an answer that is no longer the newest still is
 * better than none.
 *
 *     const request = this.searches.start();
 *     const found = await search();
 *     if (request.mayStore()) this.results = found;
 */
export class ResponseOrder {
  private asked = 0;
  private stored = 0;

  start() {
    this.asked += 1;
    const mine = this.asked;
    return {
      /** True unless a later answer has been stored; the caller then stores its own at once. */
      mayStore: () => {
        if (mine < this.stored) return false;
        this.stored = mine;
        return true;
      },
      isNewest: () => mine === this.asked,
    };
  }
}
