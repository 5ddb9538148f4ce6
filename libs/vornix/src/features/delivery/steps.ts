import { computed, observableShallow, runInAction } from "mobx";
import { sharedRun } from "vornix/foundation/guards/shared-run";

export class Steps {
  @observableShallow accessor running = new Set<Promise<unknown>>();
  private readonly added: { forget(): void }[] = [];

  @computed get isBusy() {
    return this.running.size > 0;
  }

  /**
   * Wraps an operation, so that `isBusy` is true while it runs. A second call during that time
   * joins the first.
   */
  add<Arguments extends unknown[], Result>(step: (...args: Arguments) => Promise<Result>) {
    const run = sharedRun(step);
    this.added.push(run);
    return (...args: Arguments) => this.watch(run(...args));
  }

  watch<Result>(work: Promise<Result>): Promise<Result> {
    runInAction(() => this.running.add(work));
    const end = () => void runInAction(() => this.running.delete(work));
    work.then(end, end);
    return work;
  }

  /** Stops tracking the running operations. Offline they may never end. */
  abandon() {
    runInAction(() => this.running.clear());
    for (const run of this.added) run.forget();
  }
}
