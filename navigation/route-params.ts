/* Route parameters are a record, or a list of `{ name, value }` pairs. */

export type Pairs = ({ name?: string; value?: unknown } | undefined)[];

/**
 * React Navigation turns the list into a record for a navigator's initial screen: `{ 0: …, 1: … }`.
 */
function asList(params: unknown): Pairs | undefined {
  if (Array.isArray(params)) return params;
  const isSpread = typeof params === "object" && params !== null && "0" in params;
  return isSpread ? (Object.values(params) as Pairs) : undefined;
}

/**
 * Reads a parameter from a record or a list. If a list lacks the name, its value at `position`
 * counts.
 */
export function readParam<Params extends object, Name extends keyof Params>(
  params: Params | Pairs | undefined,
  name: Name,
  position?: number,
): Params[Name] | undefined {
  const list = asList(params);
  if (!list) return (params as Params | undefined)?.[name];
  const pair = list.findLast((pair) => pair?.name === name);
  return (pair ?? (position === undefined ? undefined : list[position]))?.value as Params[Name];
}

/** Turns a list of pairs into a record. The last pair of a name wins. Returns `{}` for a record. */
export function destructureRouteParams(params: unknown): Record<string, unknown> {
  if (!Array.isArray(params)) return {};
  return Object.fromEntries(params.map(({ name, value }) => [name, value]));
}
