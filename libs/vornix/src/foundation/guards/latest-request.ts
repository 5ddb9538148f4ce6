/**
 * The latest request wins: a late answer never overwrites a newer one.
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
 * Starting without sending anything (when the guest empties the field, say) drops what is on its way.
 */
export class LatestRequest {
  private newest = 0;

  /** Call it before the request; the answer tells whether that request is still the newest. */
  start(): () => boolean {
    this.newest += 1;
    const mine = this.newest;
    return () => mine === this.newest;
  }
}
