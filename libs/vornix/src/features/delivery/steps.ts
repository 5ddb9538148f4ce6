import { computed, observableShallow, runInAction } from "mobx";
import { sharedRun } from "vornix/foundation/guards/shared-run";

/**
 * Work that the guest waits for. The pages show `isBusy` on their buttons.
 *
 *     readonly setDeliveryTime = this.steps.add(() => setDeliveryTime(this));
 */
export class Steps {
  @observableShallow accessor running = new Set<Promise<unknown>>();
  private readonly added: { forget(): void }[] = [];

  @computed get isBusy() {
    return this.running.size > 0;
  }

  /** A second press while the step runs joins the first. */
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

  /** No longer waits for what runs: without an answer from the servers, it may never end. */
  abandon() {
    runInAction(() => this.running.clear());
    for (const run of this.added) run.forget();
  }
}
