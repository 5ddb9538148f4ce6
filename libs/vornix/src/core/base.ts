import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import type { StorageKey } from "./persistence/storage-keys";
import type { KeyValueStores } from "./platform-util";

type End = () => void | Promise<void>;

/**
 * What every store stands on: it owns whatever the store has installed (reactions, timers,
 * writers of persisted models) and ends it when the store is dropped.
 */
export abstract class Base {
  private readonly ends = new Map<string, End>();
  /**
   * Another store may have taken this one's place. What this one still loads must leave alone what
   * both use, such as the platform bridge.
   */
  protected isDropped = false;

  /**
   * Keeps the way to end something the store has installed. Installing the same thing again
   * replaces the earlier one, so a store may run its set-up as often as it likes.
   */
  protected own(name: string, end: End) {
    void this.ends.get(name)?.();
    if (this.isDropped) void end();
    else this.ends.set(name, end);
  }

  /** Installs the store's reactions in place of those of an earlier call. */
  protected installReactions(disposers: (() => void)[]) {
    this.own("reactions", () => {
      for (const dispose of disposers) dispose();
    });
  }

  /** Restores a model from the phone, and saves it there as long as the store lives. */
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

  /** Ends everything the store owns; resolves when what was waiting to be saved is written. */
  async dispose() {
    this.isDropped = true;
    const ends = [...this.ends.values()];
    this.ends.clear();
    await Promise.all(ends.map((end) => end()));
  }
}

/** The life of a store as the root store runs it. */
export interface Store extends Base {
  /** Runs before each `init()`: installs reactions to observable state. */
  setupReactions(): void;
  /** Loads: restores persisted models, reads the session, fetches data. */
  init(): Promise<unknown>;
  /** Loads again. */
  refresh(): Promise<unknown>;
  /** Empties. */
  reset(): Promise<unknown>;
  /** Runs when the app comes back to the foreground. */
  whenAppActive?(): Promise<unknown>;
}
