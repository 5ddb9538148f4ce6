import type { NavigationContainerRefWithCurrent, ParamListBase } from "@react-navigation/native";
import { Logger } from "vornix/foundation/logger";
import { fallbackRoutes, findPath, type RouteName } from "./routes";
import type { ParamsOf } from "./screen-params";
import type { Destination } from "./web-paths";

interface State {
  index?: number;
  routeNames?: readonly string[];
  routes: readonly { name: string; key?: string; params?: object; state?: State }[];
}

/** A screen's `navigation`, or the `outermostNavigator`. */
export interface Navigator {
  getState(): State | undefined;
  getParent(): Navigator | undefined;
  navigate(name: string, params: object | undefined, options: { pop: boolean }): void;
  canGoBack(): boolean;
  goBack(): void;
}

/** The navigator for callers outside of all screens. Going back acts on the screen in front. */
export const outermostNavigator = (
  container: NavigationContainerRefWithCurrent<ParamListBase>,
): Navigator => ({
  getState: () => (container.isReady() ? container.getRootState() : undefined),
  getParent: () => undefined,
  navigate: (name, params, options) => container.navigate(name, params, options),
  canGoBack: () => container.isReady() && container.canGoBack(),
  goBack: () => container.goBack(),
});

/** Opens a route by its name, whichever navigator declares it, and closes the screens above it. */
export function openRoute<Name extends RouteName>(
  from: Navigator,
  name: Name,
  params?: ParamsOf<Name>,
) {
  openDestination(from, { name, params });
}

/** Opens the route of a link or a path. The types don't check its parameters. */
export function openDestination(from: Navigator, { name, params }: Destination) {
  const path = findPath(name);
  for (let navigator: Navigator | undefined = from; navigator; navigator = navigator.getParent()) {
    const state = navigator.getState();
    const start = path.findLastIndex((step) => state?.routeNames?.includes(step));
    if (start < 0) continue;
    const [first, ...inner] = path.slice(start);
    const standIn = fallbackRoutes[name];
    if (isDeclared(state, [first, ...inner])) {
      navigator.navigate(first, nest(inner, params), { pop: true });
    } else if (standIn) {
      openDestination(from, { name: standIn, params });
    } else break;
    return;
  }
  Logger.log(`No navigator has the route ${name}`);
}

/** Passes an inner route in the parameters of the routes around it. */
function nest([screen, ...inner]: string[], params: object | undefined): object | undefined {
  return screen ? { screen, params: nest(inner, params), pop: true } : params;
}

/**
 * Whether the open navigators declare the path. Those that haven't rendered yet count as declaring
 * it.
 */
function isDeclared(state: State | undefined, [first, ...inner]: string[]): boolean {
  if (!first || !state?.routeNames) return true;
  const open = state.routes?.findLast(({ name }) => name === first);
  return state.routeNames.includes(first) && isDeclared(open?.state, inner);
}
