import { computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { UnavailableItemsData } from "vornix/api/types/menu-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { resolveOrderType } from "vornix/foundation/order-types";
import { pickupOrNow } from "vornix/foundation/ordering/item-availability";

/** Data on the order, its restaurant and the brand. */
export class OrderFacts {
  @observableRef accessor appAttributes: AppAttributes | null = null;
  @observableRef accessor session: SessionDetails | null = null;
  @observable accessor cartOrderType: number | null | undefined;
  @observableRef accessor pickupTime: { startTimeInMs?: number | null } | null = null;
  @observable accessor restaurantId: string | number | null | undefined;
  @observable accessor takesItemInstructions = false;
  /** The dishes, sizes and options that the restaurant has run out of. */
  @observableRef accessor unavailableItems: UnavailableItemsData | null = null;

  /** The cart's order type. If that is missing or to-go pickup, the session's. */
  @computed get orderType() {
    return resolveOrderType(this.cartOrderType, this.session);
  }

  get timeOfOrder() {
    return pickupOrNow(this.pickupTime, this.session?.restaurantDetails);
  }
}
