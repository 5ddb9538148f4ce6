import type { NavigationAction, NavigationState, Router } from "@react-navigation/native";

interface Route {
  key?: string;
  state?: { routes: readonly Route[] };
}

const holds = ({ key, state }: Route, screen: string): boolean =>
  key === screen || Boolean(state?.routes.some((route) => holds(route, screen)));

/**
 * A screen that goes back closes itself, and one that gives way to the next is replaced in its own
 * place, also when another has opened over it meanwhile: what it did before may have taken long.
 */
export const closingTheirOwn = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const { source, type } = action;
    const isAboutSource = source && (type === "GO_BACK" || type === "REPLACE");
    const own = isAboutSource && state.routes.find((route) => holds(route, source));
    // Its guest has left it: whatever is in front now isn't the one to replace.
    if (type === "REPLACE" && source && !own) return state;
    const aimed = own ? { ...action, source: own.key, target: state.key } : action;
    return original.getStateForAction(state, aimed, options);
  },
});
