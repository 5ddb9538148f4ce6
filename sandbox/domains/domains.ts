import type { Routes } from "../frame/router";
import { cartRoutes } from "./cart";
import { challengeRoutes } from "./challenge";
import { checkoutRoutes } from "./checkout";
import { deliveryRoutes } from "./delivery";
import { engagementRoutes } from "./engagement";
import { eveningRoutes } from "./evenings";
import { gatewayRoutes } from "./gateway";
import { identityRoutes } from "./identity";
import { mapRoutes } from "./map";
import { menuRoutes } from "./menu";
import { orderTrackingRoutes } from "./order-tracking";
import { pageRoutes } from "./pages";
import { privateRoomRoutes } from "./private-rooms";
import { profileRoutes } from "./profile";
import { receiptRoutes } from "./receipts";
import { reservationRoutes } from "./reservations";
import { restaurantRoutes } from "./restaurants";
import { socialRoutes } from "./social";
import { startRoutes } from "./start";
import { tableCheckRoutes } from "./table-checks";
import { timeRoutes } from "./times";
import { voiceRoutes } from "./voice-token";
import { waitlistRoutes } from "./waitlist";
import { walletRoutes } from "./wallet";
import { wineRoutes } from "./wine";

/** The routes of the services, with one table for each domain. */
export const domains: Routes[] = [
  startRoutes,
  profileRoutes,
  identityRoutes,
  socialRoutes,
  restaurantRoutes,
  menuRoutes,
  timeRoutes,
  cartRoutes,
  deliveryRoutes,
  checkoutRoutes,
  gatewayRoutes,
  walletRoutes,
  orderTrackingRoutes,
  tableCheckRoutes,
  receiptRoutes,
  waitlistRoutes,
  reservationRoutes,
  wineRoutes,
  voiceRoutes,
  challengeRoutes,
  engagementRoutes,
  eveningRoutes,
  mapRoutes,
  pageRoutes,
  privateRoomRoutes,
];
