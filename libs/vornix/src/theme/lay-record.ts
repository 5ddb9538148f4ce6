import { styleKeys } from "vornix/ui/style/style-keys";
import type { StyleRecord } from "vornix/ui/style/style-types";

type Values = Record<string, unknown>;

const platformBlocks = ["_ios", "_android", "_web"];

const isBlock = (name: string) => name.startsWith("_");
const propertiesOf = (name: string) => styleKeys[name]?.sets ?? [name];

/** A record less what the given properties say anew. Blocks stay. */
function without(record: Values, said: ReadonlySet<string>): Values {
  const rest: Values = {};
  for (const name in record)
    if (isBlock(name) || !propertiesOf(name).every((property) => said.has(property)))
      rest[name] = record[name];
  return rest;
}

/**
 * Lays a record over another, property by property: `mb` replaces `marginBottom`, and `p` replaces
 * `px`. What the upper one says plainly holds against the platform blocks beneath it, too. An
 * `undefined` takes away.
 */
export function layRecord(lower: StyleRecord, upper: StyleRecord): StyleRecord {
  const said = new Set<string>();
  for (const name in upper)
    if (!isBlock(name)) for (const property of propertiesOf(name)) said.add(property);

  const result = without(lower as Values, said);
  for (const block of platformBlocks)
    if (result[block]) result[block] = without(result[block] as Values, said);
  for (const [name, value] of Object.entries(upper)) {
    if (value === undefined) delete result[name];
    else if (isBlock(name) && result[name])
      result[name] = layRecord(result[name] as StyleRecord, value as StyleRecord);
    else result[name] = value;
  }
  return result;
}
