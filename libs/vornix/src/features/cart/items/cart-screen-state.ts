import { action, observable } from "mobx";

/** Flags for the messages and sheets of the cart's screens, and for their loading states. */
export class CartScreenState {
  // Messages

  @observable accessor isCartEmptyMessageVisible = false;
  @observable accessor isOrderLimitReachedMessageVisible = false;
  /** Shows the message that the order is too small for delivery. */
  @observable accessor isNotQualifiedDeliveryMessageVisible = false;
  @observable accessor isItemAddedToCartMessageVisible = false;
  /** Shows the message that the cart already contains gift cards. */
  @observable accessor isGiftCardPresentMessageVisible = false;

  @action setCartEmptyMessageVisibility(isVisible: boolean) {
    this.isCartEmptyMessageVisible = isVisible;
  }

  @action setOrderLimitReachedMessageVisibility(isVisible: boolean) {
    this.isOrderLimitReachedMessageVisible = isVisible;
  }

  @action setNotQualifiedDeliveryMessageVisibility(isVisible: boolean) {
    this.isNotQualifiedDeliveryMessageVisible = isVisible;
  }

  @action setItemAddedToCartMessageVisibility(isVisible: boolean) {
    this.isItemAddedToCartMessageVisible = isVisible;
  }

  @action setGiftCardPresentMessageVisibility(isVisible: boolean) {
    this.isGiftCardPresentMessageVisible = isVisible;
  }

  // Sheets and dialogs

  @observable accessor showEditMenuCustomizationModal = false;
  /** Shows the recommended dishes before the checkout. */
  @observable accessor showSmartRecommendationMenuListModal = false;

  @action toggleEditMenuCustomizationModal(isOpen: boolean) {
    this.showEditMenuCustomizationModal = isOpen;
  }

  @action toggleSmartRecommendationMenuListModal(isOpen: boolean) {
    this.showSmartRecommendationMenuListModal = isOpen;
  }

  // Loading flags

  @observable accessor isAddToCartLoading = false;
  @observable accessor isCheckoutLoading = false;
  @observable accessor showCartContainerLoader = false;
  @observable accessor isCartDetailsLoading = false;

  @action setIsAddToCartLoading(isLoading: boolean) {
    this.isAddToCartLoading = isLoading;
  }

  @action setIsCheckoutLoading(isLoading: boolean) {
    this.isCheckoutLoading = isLoading;
  }

  @action toggleCartContainerLoader(isLoading: boolean) {
    this.showCartContainerLoader = isLoading;
  }
}
