import axios from "axios";
import { isBrowser } from "vornix/foundation/is-browser";
import { Config } from "./config";
import { Core } from "./core";
import * as Errors from "./errors/errors";
import { ServiceClient } from "./service-client";
import { CartService } from "./services/cart-service";
import { CheckService } from "./services/check-service";
import { CommonService } from "./services/common-service";
import { ConfirmationService } from "./services/confirmation-service";
import { ContactUsService } from "./services/contact-us-service";
import { CurbsideService } from "./services/curbside-service";
import { DeliveryService } from "./services/delivery-service";
import { DineInOrderService } from "./services/dine-in-order-service";
import { HappyHourService } from "./services/happy-hour-service";
import { JoinEClubService } from "./services/join-e-club-service";
import { LiveMusicService } from "./services/live-music-service";
import { LocationService } from "./services/location-service";
import { MenuService } from "./services/menu-service";
import { PaymentService } from "./services/payment-service";
import { PrivateDiningService } from "./services/private-dining-service";
import { ReservationService } from "./services/reservation-service";
import { RestaurantService } from "./services/restaurant-service";
import { TimesService } from "./services/times-service";
import { UserService } from "./services/user-service";
import { WaitlistService } from "./services/waitlist-service";
import { WineListService } from "./services/wine-list-service";
import { WineLockerService } from "./services/wine-locker-service";

export * from "./rest-types";

/** Creates an API client with its own configuration. */
export function createInstance() {
  const http = axios.create();
  const config = new Config();
  const core = new Core(config, http);
  const client = new ServiceClient(config, http);
  const cart = new CartService(client);
  return {
    Config: config,
    Core: core,
    Errors,
    Restaurant: new RestaurantService(client),
    User: new UserService(client),
    Waitlist: new WaitlistService(client),
    Cart: cart,
    Payment: new PaymentService(client),
    Common: new CommonService(client, cart),
    Times: new TimesService(client),
    Check: new CheckService(client),
    Menu: new MenuService(client),
    Location: new LocationService(client),
    Curbside: new CurbsideService(client),
    Confirmation: new ConfirmationService(client),
    DineInOrder: new DineInOrderService(client),
    Reservation: new ReservationService(client),
    PrivateDining: new PrivateDiningService(client),
    WineList: new WineListService(client),
    WineLocker: new WineLockerService(client),
    JoinEClub: new JoinEClubService(client),
    ContactUs: new ContactUsService(client),
    Delivery: new DeliveryService(client),
    LiveMusic: new LiveMusicService(client),
    HappyHour: new HappyHourService(client),
  };
}

/** The shared API client. On a server, use `create` to make one client for each guest. */
const ApiServices = {
  ...createInstance(),
  create: isBrowser() ? undefined : createInstance,
};

export default ApiServices;
