import { NavigationContainerRefContext } from "@react-navigation/native";
import { use, useSyncExternalStore } from "react";
import { rootRoutes } from "./root-routes";

const liesOver = (name: string) =>
  Boolean(rootRoutes[name as keyof typeof rootRoutes]?.presentation);

/**
 * Whether the guest is at a screen over the tabs, or at something that it has opened over itself.
 * For what stands beside the navigators.
 */
export function useIsAtRoute(name: string): boolean {
  const container = use(NavigationContainerRefContext);
  return useSyncExternalStore(
    (onChange) => container?.addListener("state", onChange) ?? (() => {}),
    () => {
      const routes = container?.getRootState()?.routes ?? [];
      return routes.findLast((route) => !liesOver(route.name))?.name === name;
    },
  );
}
