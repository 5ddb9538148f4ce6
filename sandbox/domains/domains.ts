import type { Routes } from "../frame/router";
import { startRoutes } from "./start";

/** Everything that the services answer, one table for each domain. */
export const domains: Routes[] = [startRoutes];
