import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import type { StorageKey } from "./persistence/storage-keys";
import type { KeyValueStores } from "./platform-util";

type End = () => void | Promise<void>;

/**
 * The base class of stores. Its `dispose()` ends what a store has installed, such as reactions and
 * timers.
 */
export abstract class Base {
  private readonly ends = new Map<string, End>();
  /** Set by `dispose()`. Loads that end later must not change anything that the next store uses. */
  protected isDropped = false;

  /**
   * Registers a function that ends something the store has installed. Another call with the same
   * name runs the earlier function.
   */
  protected own(name: string, end: End) {
    void this.ends.get(name)?.();
    if (this.isDropped) void end();
    else this.ends.set(name, end);
  }

  /** Registers the store's reactions, and disposes of those of an earlier call. */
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

  /** Ends everything that the store has installed, and saves pending changes. */
  async dispose() {
    this.isDropped = true;
    const ends = [...this.ends.values()];
    this.ends.clear();
    await Promise.all(ends.map((end) => end()));
  }
}

/** The life cycle that the root store runs. */
export interface Store extends Base {
  /** Called before `init()`. */
  setupReactions(): void;
  init(): Promise<unknown>;
  refresh(): Promise<unknown>;
  reset(): Promise<unknown>;
  whenAppActive?(): Promise<unknown>;
}
