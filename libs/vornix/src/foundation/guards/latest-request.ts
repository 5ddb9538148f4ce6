/**
 * Ignores outdated responses: a late response never overwrites a newer one.
 *
 *     private readonly search = new LatestRequest();
 *
 *     async find(text: string) {
 *       const isNewest = this.search.start();
 *       const [error, found] = await handle(searchRestaurants(text));
 *       if (!isNewest()) return;
 *       …show the result, or the failure
 *     }
 *
 * To drop pending responses, call `start()` without sending a request, for example when the guest
 * empties the field.
 */
export class LatestRequest {
  private newest = 0;

  /**
   * Call this before the request. Returns a function that tells whether the request is still the
   * newest.
   */
  start(): () => boolean {
    this.newest += 1;
    const mine = this.newest;
    return () => mine === this.newest;
  }
}
