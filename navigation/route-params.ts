/*
 * Route parameters come as a record or, from callers that the web pages share, as a list of
 * `{ name, value }` pairs. They may hold functions and live objects.
 */

type Pairs = ({ name?: string; value?: unknown } | undefined)[];

/** A navigator that opens with one of its screens makes a record of the list: `{ 0: …, 1: … }`. */
function asList(params: unknown): Pairs | undefined {
  if (Array.isArray(params)) return params;
  const isSpread = typeof params === "object" && params !== null && "0" in params;
  return isSpread ? (Object.values(params) as Pairs) : undefined;
}

/**
 * Reads one parameter in both forms. A list is read by name, and then by position, for screens
 * whose callers name the same thing differently.
 */
export function readParam(params: unknown, name: string, position?: number): unknown {
  const list = asList(params);
  if (!list) return (params as Record<string, unknown> | undefined)?.[name];
  const pair = list.findLast((pair) => pair?.name === name);
  return (pair ?? (position === undefined ? undefined : list[position]))?.value;
}

/** A list of pairs as a record; of pairs with one name the last one counts. */
export function destructureRouteParams(params: unknown): Record<string, unknown> {
  if (!Array.isArray(params)) return {};
  return Object.fromEntries(params.map(({ name, value }) => [name, value]));
}
