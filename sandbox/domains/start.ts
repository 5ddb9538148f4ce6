import type { Routes } from "../frame/router";
import { brandNames } from "../world/brands";

/** What the app reads while it starts. */
export const startRoutes: Routes = {
  "GET APP_INIT": ({ session: { brand } }) => ({
    appConfigData: {
      currentConceptCode: brand,
      concept: { conceptCode: brand, conceptCodeDesc: brandNames[brand] },
      configs: {},
    },
    indicatorsMasterList: [],
  }),
  "GET RESOURCE_BUNDLE": () => ({ appConfigData: {} }),
};
