/** By these the header above a page is chosen. None gives the common one. */
export interface HeaderFlags {
  openCartSlider?: boolean;
  hideLinks?: boolean;
  isDineInLinks?: boolean;
  isDineInConfirmationPage?: boolean;
  showJoinWaitListHeader?: boolean;
  showJoinWaitListConfirmationHeader?: boolean;
  showWaitListVisibilityHeader?: boolean;
  showMobilePayHeader?: boolean;
  showConfirmReservationHeader?: boolean;
  isPrivateDiningPage?: boolean;
  isDeliveryPage?: boolean;
}
