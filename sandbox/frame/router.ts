import { type EndpointKey, endpoints } from "vornix/api/endpoints";
import { matchPath, pathPattern } from "vornix/foundation/path-pattern";
import type { Call } from "./call";

export type Method = "GET" | "POST" | "PUT" | "DELETE";

/** Answers a call with a body, or with a whole `Reply`. */
type Handler = (call: Call) => unknown;

type Path = `/${string}`;

/**
 * Handlers by method and place: a key of the endpoint table, a path that is not in it, or a key
 * with the path that the app makes of it.
 */
export type Routes = Partial<
  Record<`${Method} ${EndpointKey | Path | `${EndpointKey} ${Path}`}`, Handler>
>;

export interface Route {
  method: Method;
  /** All keys of the endpoint table that lead here. */
  endpoints: readonly EndpointKey[];
  pattern: RegExp;
  handler: Handler;
}

/** Services of others are answered too, whatever host they are asked for. */
const pathOf = (template: string) => template.replace(/^https?:\/\/[^/]+/, "").split("?")[0];

const keysByPath = new Map<string, EndpointKey[]>();
for (const [key, template] of Object.entries(endpoints) as [EndpointKey, string][]) {
  const path = pathOf(template);
  keysByPath.set(path, [...(keysByPath.get(path) ?? []), key]);
}

/** Plain paths go before those with placeholders, which would swallow them. */
export function compile(tables: readonly Routes[]): Route[] {
  const routes = tables.flatMap((table) =>
    (Object.entries(table) as [string, Handler][]).map(([name, handler]) => {
      const [method, place, ownPath] = name.split(" ") as [Method, string, string?];
      const template = pathOf(endpoints[place as EndpointKey] ?? place);
      const path = ownPath ?? template;
      const keys = keysByPath.get(template) ?? [];
      const route = { method, endpoints: keys, pattern: pathPattern(path), handler };
      return { route, placeholders: path.split("{").length };
    }),
  );
  return routes.sort((a, b) => a.placeholders - b.placeholders).map(({ route }) => route);
}

export function findRoute(routes: readonly Route[], method: string, path: string) {
  for (const route of routes) {
    const params = route.method === method && matchPath(route.pattern, path);
    if (params) return { route, params };
  }
}
