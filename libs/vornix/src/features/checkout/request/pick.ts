/** The named fields of a record, also of one that may be missing. */
export function pick(record: object | null | undefined, names: readonly string[]) {
  const fields = (record ?? {}) as Record<string, unknown>;
  return Object.fromEntries(names.map((name) => [name, fields[name]]));
}
