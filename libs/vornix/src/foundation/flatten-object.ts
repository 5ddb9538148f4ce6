type Fields = Record<string, unknown>;

/**
 * Flattens nested fields to strings by dotted path:
 * `{ cart: { items: [{ id: 7 }] } }` becomes `{ "cart.items.0.id": "7" }`. Leaves out null values.
 */
export function flattenObjectWithDot(record: object, prefix = ""): Fields {
  const flat: Fields = {};
  for (const [name, value] of Object.entries(record)) {
    const path = prefix ? `${prefix}.${name}` : name;
    if (value === null) continue;
    if (typeof value === "object") Object.assign(flat, flattenObjectWithDot(value, path));
    else flat[path] = value === undefined ? undefined : String(value);
  }
  return flat;
}
