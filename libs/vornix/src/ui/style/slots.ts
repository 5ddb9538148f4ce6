import type { ElementKind } from "./element-kind";
import { entry } from "./scale";
import type { KitProps, StyleRecord } from "./style-types";
import type { ComponentTheme, SlotProps } from "./theme-types";

/** The style records of a variant. */
export interface Slots {
  /** Cache key: the variants' names, and the result of each variant that is a function. */
  key: string;
  /** The records, lowest first. A variant may extend another one, whose records then come first. */
  records: readonly StyleRecord[];
}

const MAX_SLOTS = 4;

/** Finds a variant's records. If the variant is a function, calls it with the element's props. */
export function findSlots(
  kind: ElementKind,
  theme: ComponentTheme | undefined,
  variant: string | undefined,
  props: KitProps,
): Slots {
  const records: StyleRecord[] = [];
  let key = "";
  let name = variant;
  while (name && records.length < MAX_SLOTS) {
    key += `\n${name}`;
    const own = entry(kind.look.variants, name) as StyleRecord | undefined;
    let slot = entry(theme?.variants, name);
    if (typeof slot === "function") {
      slot = slot(props as SlotProps);
      key += JSON.stringify(slot);
    }
    const next: string | undefined =
      typeof slot === "object" ? (slot as StyleRecord).variant : undefined;
    if (typeof slot === "object") records.unshift(slot as StyleRecord);
    if (own) records.unshift(own);
    name = next === name ? undefined : next;
  }
  return { key, records };
}
