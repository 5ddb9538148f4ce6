import { action, computed, observable, observableRef } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import type { SessionDetails } from "vornix/api/types/user-types";
import { persistedUnderscored } from "vornix/core/persistence/persisted";
import { BrandRules } from "vornix/foundation/brand-rules";
import { toInteger } from "vornix/foundation/conversions";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { isSwitchedOn } from "vornix/foundation/switches";

const { TOGO_PICKUP, CATERING_DELIVERY, CATERING_PICKUP, TOGO_DELIVERY } = ORDER_TYPES;

export interface Condiment {
  condimentName: string;
  isSelected: boolean;
}

/** Returns the preselected choice for the settings "true" and "false", otherwise null. */
const defaultChoice = (setting?: string) =>
  setting === "true" || setting === "false" ? setting === "true" : null;

/** The free items that an order offers, such as forks and ice, and the guest's choice of them. */
export class ComplimentaryItems {
  /** Null while there is neither a choice nor a default. */
  @persistedUnderscored @observable accessor includeSilverware: boolean | null = null;
  @persistedUnderscored @observable accessor quantity: number | null = 1;
  @persistedUnderscored @observable accessor noOfGuest: number | null = null;
  @persistedUnderscored @observable accessor plates = false;
  @persistedUnderscored @observable accessor heatingkit = false;
  @persistedUnderscored @observable accessor bowls = false;
  @persistedUnderscored @observable accessor cups = false;
  @persistedUnderscored @observable accessor ice = false;
  @persistedUnderscored @observable accessor isBreadIncluded: boolean | null = null;
  @persistedUnderscored @observable accessor condimentsList: Condiment[] = [];

  @observableRef accessor _appAttributes: AppAttributes | null | undefined;
  @observableRef accessor _checkoutAttributes: CheckoutAttributes | null | undefined;
  @observableRef accessor _sessionDetails: SessionDetails | null | undefined;

  /** Applies the settings, and keeps the guest's choices. */
  @action setAppAttributes(attributes?: AppAttributes | null) {
    this._appAttributes = attributes;
    const chosen = this.chosenCondiments;
    this.condimentsList = (attributes?.condiments ?? []).map((condimentName) => ({
      condimentName,
      isSelected: chosen.includes(condimentName),
    }));
    this.includeSilverware ??= defaultChoice(this.configs?.defaultSilverwareValue);
    this.isBreadIncluded ??= this.configs?.isBreadIncluded !== "false";
    this.quantity ??= toInteger(this.configs?.defaultQtyDisplay) || null;
  }

  @action setSessionDetails(details?: SessionDetails | null) {
    this._sessionDetails = details;
  }

  @action selectCondiment({ condimentName }: Condiment, isSelected: boolean) {
    this.condimentsList = this.condimentsList.map((condiment) =>
      condiment.condimentName === condimentName ? { condimentName, isSelected } : condiment,
    );
  }

  get selectedCondiments(): string {
    return this.chosenCondiments.join(",");
  }

  private get chosenCondiments() {
    const chosen = this.condimentsList.filter(({ isSelected }) => isSelected);
    return chosen.map(({ condimentName }) => condimentName);
  }

  protected get configs() {
    return this._appAttributes?.configs;
  }

  // The order

  get orderTypeValue() {
    return this._sessionDetails?.orderContext?.orderTypeValue;
  }

  get isToGoOrder() {
    return this.orderTypeValue === TOGO_PICKUP;
  }

  get isToGoDeliveryOrder() {
    return this.orderTypeValue === TOGO_DELIVERY;
  }

  get isFoodItem() {
    return Boolean(this._checkoutAttributes?.foodItemPresent);
  }

  get isSoupItem() {
    return Boolean(this._checkoutAttributes?.soupItemPresent);
  }

  get isBeverageItem() {
    return Boolean(this._checkoutAttributes?.beverageItemPresent);
  }

  // Availability

  get isComplementaryItemsEnabled() {
    return Boolean(this._checkoutAttributes?.complimentaryItemEnabled);
  }

  get isComplementaryItemEnabledForToGoPickup() {
    return this.isComplementaryItemsEnabled && this.isToGoOrder;
  }

  /** Whether to offer free items such as plates and ice. */
  get showAllItems() {
    return this.isComplementaryItemsEnabled && !this.isToGoOrder && !this.isToGoDeliveryOrder;
  }

  get showHeatingKit() {
    return this.isFoodItem && this.orderTypeValue === CATERING_DELIVERY;
  }

  get isBreadSelectionEnabled() {
    return Boolean(this._checkoutAttributes?.utensilsList?.includes("BC"));
  }

  /** The field for the number of guests is hidden if the order offers no complimentary items. */
  get isNoOfGuestsEnabled() {
    const isPickup = this.isToGoOrder || this.orderTypeValue === CATERING_PICKUP;
    const isWanted = Boolean(this._checkoutAttributes?.noOfGuestEnabled);
    return isPickup && isWanted && this.isComplementaryItemsEnabled;
  }

  /** If true, a choice for `includeSilverware` is required. */
  get isSilverwareAsked() {
    const isToGo = this.isToGoOrder || this.isToGoDeliveryOrder;
    return isToGo && this.isComplementaryItemsEnabled;
  }

  get isSilverwareRequired() {
    return this.configs?.defaultSilverwareValue === "";
  }

  get isQuantityEnabled() {
    return isSwitchedOn(this.configs?.complimentary_Items_Quantity_Enabled);
  }

  get isQuantityVisible() {
    return this.isQuantityEnabled && Boolean(this.includeSilverware);
  }

  get isSilverWareShown() {
    const isOffered =
      this.isComplementaryItemEnabledForToGoPickup || this.showAllItems || this.isToGoDeliveryOrder;
    return isOffered && Boolean(this.includeSilverware);
  }

  get showSilverwareYesOptionFirst() {
    return isSwitchedOn(this.configs?.showSilverwareYesOptionFirst);
  }

  get displayComplimentaryItemsBelow() {
    const rules = new BrandRules(this._appAttributes?.currentConceptCode);
    return rules.displayComplimentaryItemsOptionsBelow();
  }

  get addExtraCheese() {
    const { plates, heatingkit, bowls, cups, ice } = this;
    return this.showAllItems && (plates || heatingkit || bowls || cups || ice);
  }

  // Number of guests

  get cateringOrderPartysize() {
    if (this.orderTypeValue !== CATERING_DELIVERY) return undefined;
    return this._checkoutAttributes?.deliveryGroup?.partySize || undefined;
  }

  /** Null if the field for the number is empty. */
  @computed get guestCount(): number | null {
    if (this.isQuantityVisible) return this.quantity;
    return this.isNoOfGuestsEnabled ? this.noOfGuest : 1;
  }
}
