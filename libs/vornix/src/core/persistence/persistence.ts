import { isObservableMap, reaction, runInAction, toJS } from "mobx";
import { persistedFieldsOf } from "./persisted";

/** A place that keeps texts under keys. */
export interface TextStorage {
  get(key: string): Promise<string | null>;
  save(key: string, text: string): Promise<unknown>;
}

const writeDelay = 500;

/** Saves the persisted fields of one model under one key, shortly after the last change. */
class Writer {
  private timer: ReturnType<typeof setTimeout> | undefined;
  private writing: Promise<unknown> = Promise.resolve();
  private readonly stopWatching: () => void;

  constructor(
    readonly model: object,
    private readonly save: (text: string) => Promise<unknown>,
    private readonly onFailure: (failure: unknown) => void,
  ) {
    this.stopWatching = reaction(
      () => snapshot(model),
      () => {
        clearTimeout(this.timer);
        this.timer = setTimeout(() => void this.flush(), writeDelay);
      },
    );
  }

  /** Writes at once what is still waiting. */
  flush() {
    if (this.timer !== undefined) {
      this.cancel();
      const text = JSON.stringify(snapshot(this.model));
      this.writing = this.writing.then(() => this.save(text)).catch(this.onFailure);
    }
    return this.writing;
  }

  /** Forgets what is still waiting. */
  cancel() {
    clearTimeout(this.timer);
    this.timer = undefined;
  }

  stop() {
    this.stopWatching();
    return this.flush();
  }
}

/**
 * Keeps models on the phone: restores their persisted fields and saves them again when they
 * change. Each key has one writer, so neither a second start nor a replaced store writes twice.
 */
export class Persistence {
  private readonly writers = new Map<string, Writer>();

  constructor(
    private readonly storage: TextStorage,
    private readonly onFailure: (failure: unknown) => void = () => {},
  ) {}

  /** Restores the model from the key and saves it there from now on. */
  async hydrate(key: string, model: object, initial?: Record<string, unknown>) {
    await this.writers.get(key)?.flush();
    restore(model, parseRecord(await this.storage.get(key)));
    if (initial) restore(model, initial);
    const writer = this.writers.get(key);
    if (writer?.model === model) return;
    this.writers.set(
      key,
      new Writer(model, (text) => this.storage.save(key, text), this.onFailure),
    );
    await writer?.stop();
  }

  /** Ends the saving of a model; resolves when its last state is written. */
  async release(key: string, model: object) {
    const writer = this.writers.get(key);
    if (writer?.model !== model) return;
    await writer.stop();
    if (this.writers.get(key) === writer) this.writers.delete(key);
  }

  /** Forgets waiting writes of keys that are being removed; without keys, of all. */
  cancelWrites(keys?: string[]) {
    for (const key of keys?.length ? keys : this.writers.keys()) this.writers.get(key)?.cancel();
  }
}

function snapshot(model: object): Record<string, unknown> {
  const fields = model as Record<string, unknown>;
  return Object.fromEntries(
    persistedFieldsOf(model).map(([field, name]) => {
      const value = toJS(fields[field]);
      return [name, value instanceof Map ? Object.fromEntries(value) : value];
    }),
  );
}

/** Stored text that can't be read counts as missing. */
function parseRecord(text: string | null): Record<string, unknown> {
  try {
    const record = JSON.parse(text ?? "{}");
    return record && typeof record === "object" ? record : {};
  } catch {
    return {};
  }
}

function restore(model: object, saved: Record<string, unknown>) {
  const fields = model as Record<string, unknown>;
  runInAction(() => {
    for (const [field, name] of persistedFieldsOf(model)) {
      if (!(name in saved)) continue;
      const value = fields[field];
      if (isObservableMap(value)) value.replace(saved[name] ?? {});
      else fields[field] = saved[name];
    }
  });
}
