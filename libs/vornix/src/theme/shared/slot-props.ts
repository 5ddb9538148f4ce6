type Radius = number | string;

/** What screens tell a slot about the element that it styles. All of it is optional. */
export type SlotProps = {
  disabled?: boolean;
  isDisabled?: boolean;
  isActive?: boolean;
  isCompleted?: boolean;
  selected?: boolean;
  selectedDay?: boolean;
  isUnavailable?: boolean;
  viewCheckError?: boolean;
  errorMessage?: string;
  isLoggedIn?: boolean;
  isMandatory?: boolean;
  isDefaultExpanded?: boolean;
  showHeader?: boolean;
  prevMonthButtonDisabled?: boolean;
  nextMonthButtonDisabled?: boolean;

  isMobile?: boolean;
  platformIsMobileApp?: boolean;
  isLocationSearch?: boolean;
  isLocationSearchPage?: boolean;
  isFromLocationSearch?: boolean;
  isFromLocationSearchPage?: boolean;
  fromAllLocations?: boolean;
  inOrderDetails?: boolean;
  fromOrderHistory?: boolean;
  isTogo?: boolean;
  isChild?: boolean;
  singleActionButton?: boolean;
  isFromSmartRecsOrFrequentlyOrdered?: boolean;

  radiusValue?: Radius;
  topRadiusValue?: Radius;
  bottomRadiusValue?: Radius;
  btnPadding?: number;
  customMarginHorizontal?: number;
  styleSize?: number | string;
  addButtonText?: string;
  isLongText?: boolean;
};
