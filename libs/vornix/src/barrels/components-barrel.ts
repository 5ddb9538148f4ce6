/*
 * The shared widgets in one place, for screens and for the web site's pages. Code of this library
 * imports each from its own file: through here it would end in a circle. A feature adds the widgets
 * that screens of other features need.
 */
export { BreadSticksBanner } from "vornix/features/cart/view/bread/bread-sticks-banner";
export { ItemAddedToCartPopup } from "vornix/features/cart/view/cart-icon/item-added-to-cart-popup";
export { CourseChangeSwitch } from "vornix/features/cart/view/course-change-switch";
export { CartItem } from "vornix/features/cart/view/item-row/cart-item";
export { OrderSummaryCard } from "vornix/features/cart/view/order-summary/order-summary-card";
export { OrderTotalSection } from "vornix/features/cart/view/order-summary/order-total-section";
export { AddEditCreditCard } from "vornix/features/checkout/payment/view/card-form/add-edit-credit-card";
export { CardIcon } from "vornix/features/checkout/payment/view/card-form/card-icon";
export { AddGiftCardActionSheet } from "vornix/features/checkout/payment/view/gift-cards/add-gift-card-action-sheet";
export { GiftCard } from "vornix/features/checkout/payment/view/gift-cards/gift-card";
export { RefreshButton } from "vornix/features/checkout/payment/view/gift-cards/refresh-button";
export { Gratuity } from "vornix/features/checkout/payment/view/gratuity/gratuity";
export { PaymentMethods } from "vornix/features/checkout/payment/view/methods/payment-methods";
export { BreadSticksTotalSummaryText } from "vornix/features/checkout/payment/view/order/bread-sticks-total-summary-text";
export { CartDetailsSummary } from "vornix/features/checkout/payment/view/order/cart-details-summary";
export { CTABox } from "vornix/features/checkout/payment/view/order/cta-box";
export { OrderInfoBanner } from "vornix/features/checkout/payment/view/order/order-info-banner";
export { PaymentButton } from "vornix/features/checkout/payment/view/pay/payment-button";
export { ToPayBottomSnackBar } from "vornix/features/checkout/payment/view/pay/to-pay-bottom-snack-bar";
export { CreditDebitCard } from "vornix/features/checkout/payment/view/saved-cards/credit-debit-card";
export { ImportantText } from "vornix/features/checkout/payment/view/summary/important-text";
export { OrderSummary } from "vornix/features/checkout/payment/view/summary/order-summary";
export { OrderTotal } from "vornix/features/checkout/payment/view/summary/order-total";
export { PreAppliedDeductions } from "vornix/features/checkout/payment/view/summary/pre-applied-deductions";
export { HtmlTemperatureSlider } from "vornix/features/menu/item-page/choices/temperature/html-temperature-slider";
export { CallNowCta } from "vornix/features/menu/item-page/order/call-now-cta";
export { LocationByState } from "vornix/features/restaurants/search/by-state/location-by-state";
export { LocationDropDown } from "vornix/features/restaurants/search/by-state/location-drop-down";
export { HoursAndMore } from "vornix/features/restaurants/search/card/hours/hours-and-more";
export { RestaurantHoursInfo } from "vornix/features/restaurants/search/card/hours/restaurant-hours-info";
export { WeekDaysIcon } from "vornix/features/restaurants/search/card/hours/week-days-icon";
export { LocationListingItem } from "vornix/features/restaurants/search/card/location-listing-item";
export {
  LocationInfographic,
  LocationInfographicLogin,
} from "vornix/features/restaurants/search/empty/location-infographic";
export { NewLocationsBanner } from "vornix/features/restaurants/search/empty/new-locations-banner";
export { NoRestaurants } from "vornix/features/restaurants/search/empty/no-restaurants";
export { OutletLocationItem } from "vornix/features/restaurants/search/outlet/outlet-location-item";
export { PreferredLocationWeb } from "vornix/features/restaurants/search/picker/preferred-location-web";
export { AddEditCreditCardActionSheet } from "vornix/widgets/cards/add-edit-credit-card-action-sheet";
export { DatePickerComponent } from "vornix/widgets/dates/date-picker-component";
export { TimePicker } from "vornix/widgets/dates/time-picker";
export { TwoRadioButtons } from "vornix/widgets/dates/two-radio-buttons";
export { ConfirmationModal } from "vornix/widgets/dialogs/confirmation-modal";
export { ErrorPopup } from "vornix/widgets/dialogs/error-popup";
export { LoginPopup } from "vornix/widgets/dialogs/login-popup";
export { ModalHeader } from "vornix/widgets/dialogs/modal-header";
export { ModalWrapper } from "vornix/widgets/dialogs/modal-wrapper";
export { SuccessConfirmationModal } from "vornix/widgets/dialogs/success-confirmation-modal";
export { UserLoginPopUp } from "vornix/widgets/dialogs/user-login-popup";
export { CustomMobileHeader } from "vornix/widgets/headers/custom-mobile-header";
export { CachedImage } from "vornix/widgets/media/cached-image";
export { ImagesStack } from "vornix/widgets/media/images-stack";
export { WebGradient } from "vornix/widgets/media/web-gradient";
export { FlatListWithArrows } from "vornix/widgets/scrollers/flat-list-with-arrows";
export { FlatListWithGradients } from "vornix/widgets/scrollers/flat-list-with-gradients";
export { FlatListWithNavigationButtons } from "vornix/widgets/scrollers/flat-list-with-navigation-buttons";
export { GestureHandledScrollView } from "vornix/widgets/scrollers/gesture-handled-scroll-view";
export { ScrollContainer } from "vornix/widgets/scrollers/scroll-container";
export { StickyHeader } from "vornix/widgets/scrollers/sticky-header";
export { ActionSheetView } from "vornix/widgets/sheets/action-sheet-view";
export { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
export { ActionSheetWrapper } from "vornix/widgets/sheets/action-sheet-wrapper";
export { RestaurantLocationActionSheet } from "vornix/widgets/sheets/restaurant-location-action-sheet";
export { AuthFooterText } from "vornix/widgets/small/auth-footer-text";
export { BrandIcon } from "vornix/widgets/small/brand-icon";
export { CardLayout } from "vornix/widgets/small/card-layout";
export { DownArrow } from "vornix/widgets/small/down-arrow";
export { FullBottomButton } from "vornix/widgets/small/full-bottom-button";
export { LayoutContainer } from "vornix/widgets/small/layout-container";
export { OrDivider } from "vornix/widgets/small/or-divider";
export { PopoverWrapper } from "vornix/widgets/tooltips/popover-wrapper";
export { ToolTip } from "vornix/widgets/tooltips/tool-tip";
export { TrackComp as Trackable } from "vornix/widgets/tracking/track-comp";
