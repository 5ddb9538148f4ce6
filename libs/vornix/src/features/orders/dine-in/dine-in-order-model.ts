import { action, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { persistedUnderscored } from "vornix/core/persistence/persisted";
import { BrandRules } from "vornix/foundation/brand-rules";
import { rewritePrice, writePrice } from "../../menu/listing/menu-prices";
import type { DineInOrderModelInterface } from "./dine-in-order-model-interface";

/** What the guest enters and opens on the checkout of a dine-in order placed ahead. */
export class DineInOrderModel implements DineInOrderModelInterface {
  @persistedUnderscored @observable accessor specialInstructions: string | undefined;
  /** The guest wants offers by e-mail. */
  @persistedUnderscored @observable accessor splOffer = false;
  @observable accessor isCheckoutPageLoading = true;
  @observable accessor isOrderSubmitting = false;
  @observable accessor isCartDetailsOpen = false;
  /** Asks whether the order is to become a pickup. */
  @observable accessor isSwitchFromDineInMessageVisible = false;
  @observableRef accessor _appAttributes: AppAttributes | null | undefined;

  @action setAppAttributesData(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
  }
  @action setSplOffer(isWanted: boolean) {
    this.splOffer = isWanted;
  }
  // Screens pass these two on as they are.
  setIsCartDetailsOpen = action((isOpen: boolean) => {
    this.isCartDetailsOpen = isOpen;
  });
  setSwitchFromDineInMessageVisibility = action((isVisible: boolean) => {
    this.isSwitchFromDineInMessageVisible = isVisible;
  });

  get orderAheadOrderDescEnabled() {
    return this._appAttributes?.orderAheadOrderDescEnabled;
  }

  private get pricingFormat() {
    return new BrandRules(this._appAttributes?.currentConceptCode).pricingFormat();
  }
  formatPriceBrandWise(amount: number) {
    return writePrice(amount, this.pricingFormat);
  }
  /** Nothing for nothing. */
  getFormattedPrice(price?: number | string | null) {
    if (!price) return undefined;
    if (typeof price === "number") return this.formatPriceBrandWise(price);
    return rewritePrice(price, this.pricingFormat);
  }
}
