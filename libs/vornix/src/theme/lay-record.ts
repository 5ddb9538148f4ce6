import { styleKeys } from "vornix/ui/style/style-keys";
import type { StyleRecord } from "vornix/ui/style/style-types";

type Values = Readonly<Record<string, unknown>>;

const isBlock = (name: string) => name.startsWith("_");
const isPlatform = (name: string) => name === "_web" || name === "_ios" || name === "_android";

/** The names by which a record may set each native property. */
const namesFor: Record<string, string[]> = {};
for (const name in styleKeys)
  for (const property of styleKeys[name]?.sets ?? []) {
    namesFor[property] ??= [];
    namesFor[property].push(name);
  }

/** Whether a record says all that a prop sets, under this name or others. */
function says(record: Values, prop: string): boolean {
  if (prop in record) return true;
  const properties = styleKeys[prop]?.sets;
  return !!properties?.every((property) => namesFor[property].some((name) => name in record));
}

/** A record less what another says anew. */
function without(record: Values, upper: Values): Record<string, unknown> {
  const rest: Record<string, unknown> = {};
  for (const name in record) {
    const value = record[name];
    if (isPlatform(name)) rest[name] = without(value as Values, upper);
    else if (isBlock(name) || !says(upper, name)) rest[name] = value;
  }
  return rest;
}

/**
 * Lays a record over another, property by property: `mb` replaces `marginBottom`, and `p` replaces
 * `px`. What the upper one says plainly holds against the platform blocks beneath it, too. An
 * `undefined` takes away.
 */
export function layRecord(lower: StyleRecord, upper: StyleRecord): StyleRecord {
  const result = without(lower as Values, upper as Values);
  for (const name in upper) {
    const value = upper[name as keyof StyleRecord];
    const beneath = isBlock(name) && result[name];
    if (value === undefined) delete result[name];
    else result[name] = beneath ? layRecord(beneath, value as StyleRecord) : value;
  }
  return result;
}
