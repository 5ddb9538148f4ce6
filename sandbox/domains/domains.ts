import type { Routes } from "../frame/router";
import { menuRoutes } from "./menu";
import { profileRoutes } from "./profile";
import { restaurantRoutes } from "./restaurants";
import { startRoutes } from "./start";

/** Everything that the services answer, one table for each domain. */
export const domains: Routes[] = [startRoutes, profileRoutes, restaurantRoutes, menuRoutes];
