import { loadedLater, type StoreFactories } from "vornix/core/page-stores";
import { BrandRules } from "vornix/foundation/brand-rules";
import { conceptCode } from "../environment";
import { page, type Routes, toCome } from "./route";

/** Some brands have a name of their own for private dinners, and so for the path of their pages. */
const usualPath = "/private-dining";
const path = new BrandRules(conceptCode).privateDiningURLPath() ?? usualPath;

export const routes: Routes = {
  ...(path !== usualPath && {
    [`${usualPath}/{page}`]: { to: ({ params }) => `${path}/${params.page}` },
  }),
  [`${path}/{page}`]: toCome("PrivateDining"),
  [`${path}/make-a-request`]: page(
    "PrivateDining",
    async () =>
      (await import("vornix/features/private-dining/web/request/request-flow")).RequestFlow,
    { header: { isPrivateDiningPage: true } },
  ),
  "/private-dining/confirmation": toCome("PrivateDining"),
};

export const stores: StoreFactories = {
  privateDining: loadedLater(
    () => import("vornix/features/private-dining/web/private-dining"),
    ({ PrivateDining }, root) => new PrivateDining(root),
  ),
};
