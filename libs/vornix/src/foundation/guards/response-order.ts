/**
 * Ignores a response only if the response of a later request has been stored. For loads whose
 * callers read the store as soon as they have awaited the load: an outdated response is better than
 * none.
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
      /**
       * Returns false if the response of a later request has been stored. If it returns true, store
       * the response at once.
       */
      mayStore: () => {
        if (mine < this.stored) return false;
        this.stored = mine;
        return true;
      },
      isNewest: () => mine === this.asked,
    };
  }
}
