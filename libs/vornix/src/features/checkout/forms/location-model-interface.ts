import type { SessionDetails } from "vornix/api/types/user-types";
import type { OrderAddress, OrderRestaurant } from "./location-model";

/** The group's own pages use these members. */
export interface LocationModelInterface {
  location: OrderRestaurant;
  deliveryAddress: OrderAddress | undefined;
  deliveryAddressTwo: string;
  sessionDetails: SessionDetails | null | undefined;
  locationDateTime: { actualPickupDateTime?: Date | null };
}
