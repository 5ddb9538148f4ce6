export interface HeaderProps {
  openCartSlider?: boolean;
  /** Hides the site's menu, and the buttons for the restaurant and the cart. */
  hideLinks?: boolean;
  /** Adapts the header to dine-in orders. */
  isDineInLinks?: boolean;
  isDineInConfirmationPage?: boolean;
  showJoinWaitListHeader?: boolean;
  showJoinWaitListConfirmationHeader?: boolean;
  showWaitListVisibilityHeader?: boolean;
  showMobilePayHeader?: boolean;
  showConfirmReservationHeader?: boolean;
  isPrivateDiningPage?: boolean;
  isDeliveryPage?: boolean;
  /** Ignored, like `waitListCTALinks`. The group's own pages may pass both. */
  waitListCTA?: string;
  waitListCTALinks?: string;
}
