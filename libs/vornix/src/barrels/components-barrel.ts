/*
 * The shared widgets in one place, for screens and for the web site's pages. Code of this library
 * imports each from its own file: through here it would end in a circle. A feature adds the widgets
 * that screens of other features need.
 */
export { HtmlTemperatureSlider } from "vornix/features/menu/item-page/choices/temperature/html-temperature-slider";
export { CallNowCta } from "vornix/features/menu/item-page/order/call-now-cta";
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
export { ToolTip } from "vornix/widgets/tooltips/tool-tip";
export { TrackComp as Trackable } from "vornix/widgets/tracking/track-comp";
