import { action, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { persistedUnderscored } from "vornix/core/persistence/persisted";
import { rewritePrice, writePrice } from "vornix/features/menu/listing/menu-prices";
import { BrandRules } from "vornix/foundation/brand-rules";
import type { DineInOrderModelInterface } from "./dine-in-order-model-interface";

/** The form values and open panels of the checkout for dine-in orders placed ahead. */
export class DineInOrderModel implements DineInOrderModelInterface {
  @persistedUnderscored @observable accessor specialInstructions: string | undefined;
  /** True if the guest wants offers by e-mail. */
  @persistedUnderscored @observable accessor splOffer = false;
  /** The id of the order that the instructions and the consent to offers are for. */
  @persistedUnderscored @observable accessor orderId: string | undefined;
  @observable accessor isCheckoutPageLoading = true;
  @observable accessor isOrderSubmitting = false;
  @observable accessor isCartDetailsOpen = false;
  /** True while a sheet asks whether to switch the order to pickup. */
  @observable accessor isSwitchFromDineInMessageVisible = false;
  /** The restaurant that the guest has chosen. The order moves there if it becomes a pickup. */
  restaurantForPickup: string | number | null = null;
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;

  @action setAppAttributesData(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }
  @action setSplOffer(isWanted: boolean) {
    this.splOffer = isWanted;
  }
  // Arrow functions, so that pages can pass them as callbacks.
  setIsCartDetailsOpen = action((isOpen: boolean) => {
    this.isCartDetailsOpen = isOpen;
  });
  setSwitchFromDineInMessageVisibility = action(
    (isVisible: boolean, restaurantForPickup: string | number | null = null) => {
      this.isSwitchFromDineInMessageVisible = isVisible;
      this.restaurantForPickup = restaurantForPickup;
    },
  );

  get orderAheadOrderDescEnabled() {
    return this._appAttributes?.orderAheadOrderDescEnabled;
  }

  private get pricingFormat() {
    return new BrandRules(this._appAttributes?.currentConceptCode).pricingFormat();
  }
  formatPriceBrandWise(amount: number) {
    return writePrice(amount, this.pricingFormat);
  }
  /** Returns undefined for an empty price or the number 0. */
  getFormattedPrice(price?: number | string | null) {
    if (!price) return undefined;
    if (typeof price === "number") return this.formatPriceBrandWise(price);
    return rewritePrice(price, this.pricingFormat);
  }
}
