/*
 * The library's entry point for the group's own web pages. Exports pages, widgets, themes, hooks
 * and helpers, and the phone app's root component. Code in this repository imports from the files
 * that define the names.
 */

export {
  initialWindowMetrics,
  SafeAreaFrameContext,
  SafeAreaInsetsContext,
  SafeAreaListener,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaFrame,
  useSafeAreaInsets,
  withSafeAreaInsets,
} from "react-native-safe-area-context";
export { MyAccount } from "vornix/features/account/web/my-account";
export { NewAccount as CreateAccountConfirmation } from "vornix/features/account/web/new-account";
export { LoginDialog as LoginPopup } from "vornix/features/account/web/sign-in/login-dialog";
export { CheckoutPage } from "vornix/features/checkout/web/checkout-page";
export { DeliveryAddress } from "vornix/features/delivery/web/address-page";
export { DeliveryResturantAndTime } from "vornix/features/delivery/web/details-page";
export { TogoDeliveryDateAndTime } from "vornix/features/delivery/web/togo-delivery-date-and-time";
export { JoinEClub } from "vornix/features/eclub/web/join-eclub";
export { JoinEclubConfirmation } from "vornix/features/eclub/web/join-eclub-confirmation";
export { UnsubElub } from "vornix/features/eclub/web/unsub-eclub";
export { BrandFooter } from "vornix/features/footer/brand-footer";
export { HappyHour } from "vornix/features/happy-hour/web/page/happy-hour-page";
export { Header } from "vornix/features/header/web/header";
export { Confirmation } from "vornix/features/help/web/confirmation";
export { ContactUs } from "vornix/features/help/web/contact-us-page";
export { Faqs } from "vornix/features/help/web/faqs";
export { Help } from "vornix/features/help/web/help";
export { LiveMusic } from "vornix/features/live-music/web/page/live-music-page";
export { HtmlTemperatureSlider } from "vornix/features/menu/item-page/choices/temperature/html-temperature-slider";
export {
  OwnMenuItemDetails as MenuItemDetails,
  OwnMenuListing as MenuListing,
  OwnRecommendations as Recommendations,
  OwnReorder as Reorder,
} from "vornix/features/menu/web/own-pages";
export { CallInPayNow } from "vornix/features/mobile-pay/web/call-in-pay-now";
export { MobilePayPage as MobilePay } from "vornix/features/mobile-pay/web/mobile-pay-page";
export { OrderConfirmation } from "vornix/features/orders/confirmation/view/order-confirmation-page";
export { DineInCheckout } from "vornix/features/orders/dine-in/view/checkout/dine-in-checkout";
export { DineInConfirmation } from "vornix/features/orders/dine-in/view/confirmation/dine-in-confirmation";
export { OrderTracking } from "vornix/features/orders/tracking/view/order-tracking";
export { CurbsideCheckinPage as CurbsideCheckin } from "vornix/features/orders/web/curbside-checkin-page";
export { Receipt } from "vornix/features/receipt/web/receipt-page";
export { ReceiptPortalConfirmation } from "vornix/features/receipt/web/receipt-portal-confirmation";
export { ReceiptPortal } from "vornix/features/receipt/web/receipt-portal-page";
export { ReservationConfirmation } from "vornix/features/reservations/web/reservation-confirmation";
export { Reservations } from "vornix/features/reservations/web/reservations";
export { GettingHere } from "vornix/features/restaurants/web/details/getting-here";
export { GuestParking } from "vornix/features/restaurants/web/details/guest-parking";
export { RestaurantDetails } from "vornix/features/restaurants/web/details/restaurant-details";
export { RestaurantImage } from "vornix/features/restaurants/web/details/restaurant-image";
export { LocationSearch } from "vornix/features/restaurants/web/page/location-search";
export { EditWaitlist } from "vornix/features/waitlist/web/edit-waitlist";
export { JoinWaitlist } from "vornix/features/waitlist/web/join-waitlist";
export { JoinWaitlistConfirmation } from "vornix/features/waitlist/web/join-waitlist-confirmation";
export { WaitListVisibility } from "vornix/features/waitlist/web/wait-list-visibility";
export { SiteErrorDialog as ErrorDialog } from "vornix/features/web/site-error-dialog";
export { theme as theme38 } from "vornix/theme/a38/theme";
export { base } from "vornix/theme/base";
export { theme as themeDZ } from "vornix/theme/dz/theme";
export { theme as themeFW } from "vornix/theme/fw/theme";
export { theme as themeIW } from "vornix/theme/iw/theme";
export { theme as themeJX } from "vornix/theme/jx/theme";
export { theme as themeMQ } from "vornix/theme/mq/theme";
export { theme as themeNQ } from "vornix/theme/nq/theme";
export { PaletteRegistry as KVTheme } from "vornix/theme/palettes/palette-registry";
export { theme as themePQ } from "vornix/theme/pq/theme";
export { theme as themeQN } from "vornix/theme/qn/theme";
export { theme as themeUZ } from "vornix/theme/uz/theme";
export { theme as themeWJ } from "vornix/theme/wj/theme";
export { BrandImage } from "vornix/widgets/brand/brand-image";
export { SuccessDialog } from "vornix/widgets/dialogs/success-dialog";
export { GlobalMessageBanner } from "vornix/widgets/headers/web/global-message-banner";
export { MinimalHeader } from "vornix/widgets/headers/web/minimal-header";
export { DesignToken } from "vornix/widgets/kv/design-token";
export { HtmlComp } from "vornix/widgets/media/html-comp";
export { HStackWithArrows } from "vornix/widgets/scrollers/h-stack-with-arrows";
export { ArrowIcon } from "vornix/widgets/small/arrow-icon";
export { BrandIcon } from "vornix/widgets/small/brand-icon";
export { LayoutContainer } from "vornix/widgets/small/layout-container";
export { LoadingSpinner } from "vornix/widgets/small/loading-spinner";
export { CustomTooltipWrapper } from "vornix/widgets/tooltips/custom-tooltip-wrapper";
export { MobileApp } from "../../../App";
export * from "./barrels/account-components-barrel";
export * from "./barrels/hooks-barrel";
export * from "./barrels/layout-barrel";
export * from "./barrels/private-dining-pages-barrel";
export * from "./barrels/wine-components-barrel";
