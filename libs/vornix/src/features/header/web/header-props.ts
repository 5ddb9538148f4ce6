/** By these the header above a page is chosen. None gives the common one. */
export interface HeaderProps {
  /** Opens or closes the cart. */
  openCartSlider?: boolean;
  /** Shows neither restaurant nor cart. */
  hideLinks?: boolean;
  /** For a dine-in order: the way back to the menu, and signing in. */
  isDineInLinks?: boolean;
  isDineInConfirmationPage?: boolean;
  showJoinWaitListHeader?: boolean;
  showJoinWaitListConfirmationHeader?: boolean;
  showWaitListVisibilityHeader?: boolean;
  showMobilePayHeader?: boolean;
  showConfirmReservationHeader?: boolean;
  isPrivateDiningPage?: boolean;
  isDeliveryPage?: boolean;
  /** The group's own pages pass these two; the header finds out both itself. */
  waitListCTA?: string;
  waitListCTALinks?: string;
}
