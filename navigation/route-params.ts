/*
 * Route parameters come as a record or, from callers that the web pages share, as a list of
 * `{ name, value }` pairs. They may hold functions and live objects.
 */

/**
 * Reads one parameter in both forms. A list is read by name, and then by position, for screens
 * whose callers name the same thing differently.
 */
export function readParam(params: unknown, name: string, position?: number): unknown {
  if (!Array.isArray(params)) return (params as Record<string, unknown> | undefined)?.[name];
  const pair = params.findLast((pair) => pair?.name === name);
  return (pair ?? (position === undefined ? undefined : params[position]))?.value;
}

/** A list of pairs as a record; of pairs with one name the last one counts. */
export function destructureRouteParams(params: unknown): Record<string, unknown> {
  if (!Array.isArray(params)) return {};
  return Object.fromEntries(params.map(({ name, value }) => [name, value]));
}
