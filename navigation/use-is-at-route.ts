import { NavigationContainerRefContext } from "@react-navigation/native";
import { use, useSyncExternalStore } from "react";
import { rootRoutes } from "./root-routes";

const isModal = (name: string) =>
  Boolean(rootRoutes[name as keyof typeof rootRoutes]?.presentation);

/** Whether a route of the root stack is in front, or covered only by modals. */
export function useIsAtRoute(name: string): boolean {
  const container = use(NavigationContainerRefContext);
  return useSyncExternalStore(
    (onChange) => container?.addListener("state", onChange) ?? (() => {}),
    () => {
      const routes = container?.getRootState()?.routes ?? [];
      return routes.findLast((route) => !isModal(route.name))?.name === name;
    },
  );
}
