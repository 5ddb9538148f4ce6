/** Flags that select the header of a page. Without any flag, it is the common one. */
export interface HeaderProps {
  /** Opens or closes the cart. */
  openCartSlider?: boolean;
  /** Hides the site's menu, the restaurant and the cart. */
  hideLinks?: boolean;
  /** For dine-in orders: shows the link to the menu, and the sign-in button. */
  isDineInLinks?: boolean;
  isDineInConfirmationPage?: boolean;
  showJoinWaitListHeader?: boolean;
  showJoinWaitListConfirmationHeader?: boolean;
  showWaitListVisibilityHeader?: boolean;
  showMobilePayHeader?: boolean;
  showConfirmReservationHeader?: boolean;
  isPrivateDiningPage?: boolean;
  isDeliveryPage?: boolean;
  /** The group's own pages pass these two. The header ignores them and finds its own values. */
  waitListCTA?: string;
  waitListCTALinks?: string;
}
