import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import type { StorageKey } from "./persistence/storage-keys";
import type { KeyValueStores } from "./platform-util";

type End = () => void | Promise<void>;

/**
 * The base class of all stores. It owns what a store installs (reactions, timers, writers of
 * persisted models), and ends it when the store is dropped.
 */
export abstract class Base {
  private readonly ends = new Map<string, End>();
  /**
   * Set once `dispose()` has run. A load that ends later must not change anything that the next
   * store uses, too, such as the platform bridge.
   */
  protected isDropped = false;

  /**
   * Registers how to end something that the store has installed. Installing it again under the same
   * name ends the earlier one, so a store may repeat its set-up.
   */
  protected own(name: string, end: End) {
    void this.ends.get(name)?.();
    if (this.isDropped) void end();
    else this.ends.set(name, end);
  }

  /** Installs the store's reactions, and disposes of those of an earlier call. */
  protected installReactions(disposers: (() => void)[]) {
    this.own("reactions", () => {
      for (const dispose of disposers) dispose();
    });
  }

  /** Restores a model from storage, and saves its changes until the store is dropped. */
  protected async persist(
    platform: KeyValueStores,
    storage: "Local" | "Session",
    key: StorageKey,
    model: object,
  ) {
    const [failure] = await handle(platform[`hydrateUsing${storage}Storage`](key, model));
    if (failure) Logger.log(failure);
    const end = () => platform.releasePersisted(key, model);
    if (this.isDropped) await end();
    else this.ends.set(key, end);
  }

  /** Ends everything that the store owns. Resolves once waiting changes are saved. */
  async dispose() {
    this.isDropped = true;
    const ends = [...this.ends.values()];
    this.ends.clear();
    await Promise.all(ends.map((end) => end()));
  }
}

/** The life cycle that the root store runs. */
export interface Store extends Base {
  /** Runs before each `init()`: installs reactions to observable state. */
  setupReactions(): void;
  /** Loads: restores persisted models, reads the session, fetches data. */
  init(): Promise<unknown>;
  /** Loads again. */
  refresh(): Promise<unknown>;
  /** Clears the store's data. */
  reset(): Promise<unknown>;
  /** Runs when the app comes back to the foreground. */
  whenAppActive?(): Promise<unknown>;
}
