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
export function sourceScreenRouter<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  const known = new Set<string>();
  const remember = ({ key, state }: Route) => {
    if (key) known.add(key);
    state?.routes.forEach(remember);
  };
  return {
    getStateForAction(state, action, options) {
      state.routes.forEach(remember);
      const { source, type } = action;
      const isAboutSource = source && (type === "GO_BACK" || type === "REPLACE");
      const own = isAboutSource && state.routes.find((route) => holds(route, source));
      // A known screen is closed already. An unknown one is in the stack in front: the state may lack
      // a stack's first screen until the stack's first action.
      if (isAboutSource && !own && known.has(source)) return state;
      const aimed = own ? { ...action, source: own.key, target: state.key } : action;
      return original.getStateForAction(state, aimed, options);
    },
  };
}
