import { styleKeys } from "vornix/ui/style/style-keys";
import type { StyleRecord } from "vornix/ui/style/style-types";

type Values = Readonly<Record<string, unknown>>;

const isBlock = (name: string) => name.startsWith("_");
const isPlatform = (name: string) => name === "_web" || name === "_ios" || name === "_android";

/** For each native style property, all names by which a record can set it. */
const namesFor: Record<string, string[]> = {};
for (const name in styleKeys)
  for (const property of styleKeys[name]?.sets ?? []) {
    namesFor[property] ??= [];
    namesFor[property].push(name);
  }

/** True if a record sets every native property that the prop sets, under any name. */
function covers(record: Values, prop: string): boolean {
  if (prop in record) return true;
  const properties = styleKeys[prop]?.sets;
  return !!properties?.every((property) => namesFor[property].some((name) => name in record));
}

/** Returns a record without the properties that the upper record sets. */
function without(record: Values, upper: Values): Record<string, unknown> {
  const rest: Record<string, unknown> = {};
  for (const name in record) {
    const value = record[name];
    if (isPlatform(name)) rest[name] = without(value as Values, upper);
    else if (isBlock(name) || !covers(upper, name)) rest[name] = value;
  }
  return rest;
}

/**
 * Merges two style records by property. The upper one wins, even if it uses another name (`mb`
 * replaces `marginBottom`, and `p` replaces `px`) or if the lower one sets the value for a single
 * platform. `undefined` removes a property.
 */
export function mergeStyles(lower: StyleRecord, upper: StyleRecord): StyleRecord {
  const result = without(lower as Values, upper as Values);
  for (const name in upper) {
    const value = upper[name as keyof StyleRecord];
    const beneath = isBlock(name) && result[name];
    if (value === undefined) delete result[name];
    else result[name] = beneath ? mergeStyles(beneath, value as StyleRecord) : value;
  }
  return result;
}
