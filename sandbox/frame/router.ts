import { type EndpointKey, endpoints } from "vornix/api/endpoints";
import { matchPath, pathPattern } from "vornix/foundation/path-pattern";
import type { Call } from "./call";

export type Method = "GET" | "POST" | "PUT" | "DELETE";

/** Returns the response's body, or a whole `Reply`. */
type Handler = (call: Call) => unknown;

type Path = `/${string}`;

/**
 * Handlers by method and path. The path is a key of the endpoint table, a path that isn't in it, or
 * a key followed by the path that the app sends for it.
 */
export type Routes = Partial<
  Record<`${Method} ${EndpointKey | Path | `${EndpointKey} ${Path}`}`, Handler>
>;

export interface Route {
  method: Method;
  /** The route's keys in the endpoint table. */
  endpoints: readonly EndpointKey[];
  pattern: RegExp;
  handler: Handler;
}

/** Drops host and query: calls to outside services are matched by their path alone. */
const pathOf = (template: string) => template.replace(/^https?:\/\/[^/]+/, "").split("?")[0];

const keysByPath = new Map<string, EndpointKey[]>();
for (const [key, template] of Object.entries(endpoints) as [EndpointKey, string][]) {
  const path = pathOf(template);
  keysByPath.set(path, [...(keysByPath.get(path) ?? []), key]);
}

/** Sorts paths with fewer placeholders first, because the others could match their requests too. */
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
