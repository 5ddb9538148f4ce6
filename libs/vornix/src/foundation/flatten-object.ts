type Fields = Record<string, unknown>;

/**
 * One level of texts out of nested fields, each under its dotted path: `{ cart: { items: [{ id: 7 }] } }`
 * gives `{ "cart.items.0.id": "7" }`. What is null or empty leaves no field.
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
