import { redirectEarly } from "../start/prefetch";
import { page, type Routes } from "./route";

const pathToOrder = (hasRestaurant: boolean) =>
  hasRestaurant ? "/menu" : "/locations/location-search";

export const routes: Routes = {
  "/": { to: () => "/home" },
  "/home": page(undefined, async () => (await import("../frame/home")).Home, {
    title: "Home",
    needsNoStores: true,
    redirectTo: ({ query }) => query.waitlist === "true" && "/wait-list",
  }),
  "/locations/webahead/m-join-wait-list": { to: () => "/wait-list" },
  "/order-online": page(
    undefined,
    async () => (await import("../frame/order-online")).OrderOnline,
    {
      title: "Order Online",
      header: { hideLinks: true },
      prefetch: () => redirectEarly(pathToOrder),
      props: () => ({ findPath: pathToOrder }),
    },
  ),
};
