/** Returns the named fields of a record. They are undefined if the record is missing. */
export function pick(record: object | null | undefined, names: readonly string[]) {
  const fields = (record ?? {}) as Record<string, unknown>;
  return Object.fromEntries(names.map((name) => [name, fields[name]]));
}
