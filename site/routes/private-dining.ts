import { loadedLater, type StoreFactories } from "vornix/core/page-stores";
import { type Routes, toCome } from "./route";

export const routes: Routes = {
  "/private-dining/{page}": toCome("PrivateDining"),
  "/private-dining/make-a-request": toCome("PrivateDining"),
  "/private-dining/confirmation": toCome("PrivateDining"),
};

export const stores: StoreFactories = {
  privateDining: loadedLater(
    () => import("vornix/features/private-dining/web/private-dining"),
    ({ PrivateDining }, root) => new PrivateDining(root),
  ),
};
