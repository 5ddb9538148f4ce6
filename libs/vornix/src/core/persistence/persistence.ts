import { isObservableMap, reaction, runInAction, toJS } from "mobx";
import { persistedFieldsOf } from "./persisted";

interface TextStorage {
  get(key: string): Promise<string | null>;
  save(key: string, text: string): Promise<unknown>;
}

const writeDelay = 500;

/** Saves the persisted fields of one model under one key, shortly after the last change. */
class Writer {
  isActive = true;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private writing: Promise<unknown> = Promise.resolve();
  private readonly stopWatching: () => void;

  constructor(
    readonly key: string,
    readonly model: object,
    private readonly save: (text: string) => Promise<unknown>,
  ) {
    this.stopWatching = reaction(
      () => snapshot(model),
      () => {
        clearTimeout(this.timer);
        this.timer = setTimeout(() => void this.flush(), writeDelay);
      },
    );
  }

  /** Writes pending changes at once. */
  flush() {
    if (this.timer !== undefined) {
      this.cancel();
      this.writing = this.save(JSON.stringify(snapshot(this.model)));
    }
    return this.writing;
  }

  /** Drops pending changes. */
  cancel() {
    clearTimeout(this.timer);
    this.timer = undefined;
  }

  stop() {
    this.isActive = false;
    this.stopWatching();
    return this.flush();
  }
}

/** Restores the `@persisted` fields of models, and saves them when they change. */
export class Persistence {
  private writers: Writer[] = [];

  constructor(
    private readonly storage: TextStorage,
    private readonly onFailure: (failure: unknown) => void = () => {},
  ) {}

  async hydrate(key: string, model: object, initial?: Record<string, unknown>) {
    await Promise.all(this.writersOf([key]).map((writer) => writer.flush()));
    restore(model, parseRecord(await this.storage.get(key)));
    if (initial) restore(model, initial);
    if (this.writersOf([key]).some((writer) => writer.isActive && writer.model === model)) return;
    this.writers.push(
      new Writer(key, model, (text) => this.storage.save(key, text).catch(this.onFailure)),
    );
  }

  /** Saves pending changes, and stops saving the model. */
  async release(key: string, model: object) {
    const ended = this.writersOf([key]).filter((writer) => writer.model === model);
    await Promise.all(ended.map((writer) => writer.stop()));
    this.writers = this.writers.filter((writer) => !ended.includes(writer));
  }

  /** Writes all pending changes at once. */
  flush() {
    for (const writer of this.writers) void writer.flush();
  }

  /** Drops pending changes of the given keys, or of all models if there are no keys. */
  cancelWrites(keys?: string[]) {
    for (const writer of keys?.length ? this.writersOf(keys) : this.writers) writer.cancel();
  }

  private writersOf(keys: string[]) {
    return this.writers.filter(({ key }) => keys.includes(key));
  }
}

function snapshot(model: object): Record<string, unknown> {
  const fields = model as Record<string, unknown>;
  return Object.fromEntries(
    persistedFieldsOf(model).map(([field, { name }]) => {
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
    for (const [field, { name, read }] of persistedFieldsOf(model)) {
      const kept = read(saved[name]);
      if (kept === undefined) continue;
      const value = fields[field];
      if (isObservableMap(value)) value.replace(kept ?? {});
      else fields[field] = kept;
    }
  });
}
