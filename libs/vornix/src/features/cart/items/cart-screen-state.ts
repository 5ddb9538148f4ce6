import { action, observable } from "mobx";

/** What the screens around the cart have open, and what they wait for. */
export class CartScreenState {
  // Messages

  @observable accessor isCartEmptyMessageVisible = false;
  @observable accessor isOrderLimitReachedMessageVisible = false;
  /** The order is too small to be delivered. */
  @observable accessor isNotQualifiedDeliveryMessageVisible = false;
  @observable accessor isItemAddedToCartMessageVisible = false;
  /** Gift cards are ordered alone. */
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

  // Sheets

  @observable accessor showEditMenuCustomizationModal = false;
  /** What the guest may like as well, offered before the checkout. */
  @observable accessor showSmartRecommendationMenuListModal = false;

  @action toggleEditMenuCustomizationModal(isOpen: boolean) {
    this.showEditMenuCustomizationModal = isOpen;
  }

  @action toggleSmartRecommendationMenuListModal(isOpen: boolean) {
    this.showSmartRecommendationMenuListModal = isOpen;
  }

  // What is running

  @observable accessor isAddToCartLoading = false;
  @observable accessor isCheckoutLoading = false;
  /** One of the cart's lines is being changed. */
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
