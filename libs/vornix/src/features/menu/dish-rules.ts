import { computed } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { UnavailableItemsData } from "vornix/api/types/menu-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { AdvanceOrdering, DayPart } from "vornix/foundation/ordering/item-availability";
import { findMenuItemAvailibity } from "vornix/foundation/ordering/item-availability";
import { isSwitchedOn } from "vornix/foundation/switches";
import { defaultMenuNumber } from "./default-menu";
import { OrderFacts } from "./order-facts";

/** Checks which dishes, sizes and options are available for the current order. */
export abstract class DishRules {
  constructor(protected readonly facts = new OrderFacts()) {}

  setAppAttributesData(attributes?: AppAttributes | null) {
    this.facts.appAttributes = attributes ?? null;
  }

  setSessionDetails(details?: SessionDetails | null) {
    this.facts.session = details ?? null;
  }

  setUnavailableItemsData(items?: UnavailableItemsData | null) {
    this.facts.unavailableItems = items ?? null;
  }

  setPickupTimeData(slot?: OrderFacts["pickupTime"]) {
    this.facts.pickupTime = slot ?? null;
  }

  setReturantId(id?: string | number | null) {
    this.facts.restaurantId = id;
  }

  get orderType() {
    return this.facts.orderType;
  }

  get isTogoDeliveryOrder() {
    return this.orderType === ORDER_TYPES.TOGO_DELIVERY;
  }

  /** The settings can hide prices until a restaurant is chosen. */
  @computed get isPriceHidden() {
    const { appAttributes, restaurantId } = this.facts;
    const { configs } = appAttributes ?? {};
    const isDefaultMenu = !restaurantId && defaultMenuNumber(configs) !== undefined;
    return isDefaultMenu && isSwitchedOn(configs?.hidePricingForDefaultMenu);
  }

  get unavailableProducts(): Readonly<Record<string, true>> {
    return this.facts.unavailableItems?.productsMap ?? {};
  }

  get unavailableModifiers(): Readonly<Record<string, true>> {
    return this.facts.unavailableItems?.modifiersMap ?? {};
  }

  /** Returns true if the restaurant has run out of the size or option. */
  checkSkuAvailibility(id?: string): boolean {
    return Object.hasOwn(this.unavailableModifiers, String(id));
  }

  checkMenuItemAvailibility(
    productId: string,
    dayPartInfo?: readonly DayPart[] | null,
    advanceOrdering?: readonly AdvanceOrdering[] | null,
  ): { isUnavailable: boolean; unAvailableMessage: string } {
    if (Object.hasOwn(this.unavailableProducts, productId)) {
      return { isUnavailable: true, unAvailableMessage: "" };
    }
    const currentPickupTime = this.facts.timeOfOrder;
    return findMenuItemAvailibity({ dayPartInfo, advanceOrdering, currentPickupTime });
  }
}
