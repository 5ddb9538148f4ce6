import { computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { UnavailableItemsData } from "vornix/api/types/menu-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { resolveOrderType } from "vornix/foundation/order-types";
import { pickupOrNow } from "vornix/foundation/ordering/item-availability";

/** What is known of the order in hand and its restaurant. All models of one store share a record. */
export class OrderFacts {
  @observableRef accessor appAttributes: AppAttributes | null = null;
  @observableRef accessor session: SessionDetails | null = null;
  @observable accessor typeOfCart: number | null | undefined;
  @observableRef accessor pickupTime: { startTimeInMs?: number | null } | null = null;
  @observable accessor restaurantId: string | number | null | undefined;
  @observable accessor takesItemInstructions = false;
  /** What the restaurant has run out of; null until it has been asked. */
  @observableRef accessor unavailableItems: UnavailableItemsData | null = null;

  /** The type of the cart counts before that of the session. */
  @computed get orderType() {
    return resolveOrderType(this.typeOfCart, this.session);
  }

  get timeOfOrder() {
    return pickupOrNow(this.pickupTime, this.session?.restaurantDetails);
  }
}
