import type { Routes } from "../frame/router";
import { appAttributes, indicators } from "./app-attributes";
import { sessionDetails } from "./session-details";
import { textsOf } from "./texts";

export const startRoutes: Routes = {
  "GET APP_INIT": (call) => ({
    appConfigData: appAttributes(call),
    indicatorsMasterList: indicators.map(({ text, ...indicator }) => indicator),
  }),
  "GET RESOURCE_BUNDLE": ({ session }) => ({ appConfigData: textsOf(session.brand) }),
  "GET INIT_DETAILS": (call) => ({ response: sessionDetails(call) }),
};
