import { page, type Routes } from "./route";

export const routes: Routes = {
  "/": { to: () => "/home" },
  "/home": page(undefined, async () => (await import("../frame/home")).Home, {
    needsNoStores: true,
    leadsOn: ({ query }) => query.waitlist === "true" && "/wait-list",
  }),
  "/locations/webahead/m-join-wait-list": { to: () => "/wait-list" },
  "/order-online": page(
    undefined,
    async () => (await import("../frame/order-online")).OrderOnline,
    { header: { hideLinks: true } },
  ),
};
