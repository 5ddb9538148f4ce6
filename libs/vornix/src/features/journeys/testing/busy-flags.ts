import type { Root } from "vornix/core/root";

const names = /loading|inProgress|isBusy|networkFailed/i;

/** Returns the names of all loading flags that are set in the stores and their models. */
export function busyFlags(root: Root) {
  const found: string[] = [];
  const seen = new Set<object>([root.platformUtil]);
  const visit = (thing: object, path: string) => {
    if (seen.has(thing)) return;
    seen.add(thing);
    for (const name of propertiesOf(thing)) {
      if (name === "rootStore") continue;
      const value = read(thing, name);
      if (value === true && names.test(name)) found.push(`${path}.${name}`);
      if (isOwn(value) || name === "loading") visit(value as object, `${path}.${name}`);
    }
  };
  visit(root, "root");
  return found;
}

/** False for plain data, such as lists and dates. */
const isOwn = (value: unknown): value is object =>
  typeof value === "object" &&
  value !== null &&
  ![Object, Array, Map, Set, Date, Promise, undefined].includes(value.constructor as never) &&
  !("_isAMomentObject" in value);

function propertiesOf(thing: object) {
  const all = new Set(Object.keys(thing));
  for (let type = Object.getPrototypeOf(thing); type && type !== Object.prototype; ) {
    for (const [name, { get }] of Object.entries(Object.getOwnPropertyDescriptors(type))) {
      if (get) all.add(name);
    }
    type = Object.getPrototypeOf(type);
  }
  return all;
}

function read(thing: object, name: string) {
  try {
    return (thing as Record<string, unknown>)[name];
  } catch {
    return undefined;
  }
}
