import type { Routes } from "../frame/router";
import { cartRoutes } from "./cart";
import { checkoutRoutes } from "./checkout";
import { deliveryRoutes } from "./delivery";
import { gatewayRoutes } from "./gateway";
import { menuRoutes } from "./menu";
import { profileRoutes } from "./profile";
import { restaurantRoutes } from "./restaurants";
import { startRoutes } from "./start";
import { timeRoutes } from "./times";
import { walletRoutes } from "./wallet";

/** Everything that the services answer, one table for each domain. */
export const domains: Routes[] = [
  startRoutes,
  profileRoutes,
  restaurantRoutes,
  menuRoutes,
  timeRoutes,
  cartRoutes,
  deliveryRoutes,
  checkoutRoutes,
  gatewayRoutes,
  walletRoutes,
];
