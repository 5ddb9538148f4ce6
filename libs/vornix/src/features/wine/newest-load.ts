/**
 * Keeps only the result of the newest load. The promises of earlier loads settle like that of the
 * newest one.
 *
 *     private readonly loads = new NewestLoad();
 *
 *     getWineList = (restaurant: string) =>
 *       this.loads.run(fetchWines(restaurant), (wines) => this.show(wines));
 */
export class NewestLoad {
  private newest: Promise<void> = Promise.resolve();

  run<Result>(request: Promise<Result>, keep: (response: Result) => void): Promise<void> {
    const mine: Promise<void> = request.then(
      (response) => (this.newest === mine ? keep(response) : this.newest),
      (failure) => {
        if (this.newest === mine) throw failure;
        return this.newest;
      },
    );
    this.newest = mine;
    return mine;
  }

  /** Ignores the results of the pending loads. */
  drop() {
    this.newest = Promise.resolve();
  }
}
