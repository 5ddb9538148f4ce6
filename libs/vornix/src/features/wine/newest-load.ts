/**
 * Of several loads only the newest counts. One that is overtaken changes nothing, and whoever waits
 * for it waits for the newest instead, and ends as that does.
 *
 *     private readonly loads = new NewestLoad();
 *
 *     getWineList = (restaurant: string) =>
 *       this.loads.run(fetchWines(restaurant), (wines) => this.show(wines));
 */
export class NewestLoad {
  private newest: Promise<void> = Promise.resolve();

  run<Answer>(request: Promise<Answer>, keep: (answer: Answer) => void): Promise<void> {
    const mine: Promise<void> = request.then(
      (answer) => (this.newest === mine ? keep(answer) : this.newest),
      (failure) => {
        if (this.newest === mine) throw failure;
        return this.newest;
      },
    );
    this.newest = mine;
    return mine;
  }

  /** What is on its way is no longer wanted, and nothing else has to be loaded. */
  drop() {
    this.newest = Promise.resolve();
  }
}
