import type { NavigationAction, NavigationState, Router } from "@react-navigation/native";

interface Route {
  key?: string;
  state?: { routes: readonly Route[] };
}

const holds = ({ key, state }: Route, screen: string): boolean =>
  key === screen || Boolean(state?.routes.some((route) => holds(route, screen)));

/**
 * If a covered screen calls goBack() or replace(), for example after a late response, this closes or
 * replaces that screen, not the one above it.
 */
export const sourceScreenRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const { source, type } = action;
    const isAboutSource = source && (type === "GO_BACK" || type === "REPLACE");
    const own = isAboutSource && state.routes.find((route) => holds(route, source));
    // The screen is closed already.
    if (isAboutSource && !own) return state;
    const aimed = own ? { ...action, source: own.key, target: state.key } : action;
    return original.getStateForAction(state, aimed, options);
  },
});
