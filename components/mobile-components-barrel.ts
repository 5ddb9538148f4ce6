/* The phone app's own widgets, for screens that the group writes itself. */
export { WeekDaysIcon } from "vornix/features/restaurants/search/card/hours/week-days-icon";
export { RestaurantDetailsMiniCard } from "vornix/widgets/cards/restaurant-details-mini-card";
export { LocationAccessModal } from "vornix/widgets/dialogs/location-access-modal";
export { default as LunchIssueModal } from "vornix/widgets/dialogs/unavailable-items-modal";
export { InputWithTopLabel } from "vornix/widgets/inputs/input-with-top-label";
export { ScreenSwiper } from "vornix/widgets/scrollers/screen-swiper";
export { MapSection } from "vornix/widgets/sheets/map-section";
export { CurbsideBannerStand } from "vornix/widgets/small/curbside-banner-stand";
export { NoReorderView } from "vornix/widgets/small/no-reorder-view";
export { SvgWithCenteredText } from "vornix/widgets/small/svg-with-centered-text";
export { TooltipPopover } from "vornix/widgets/tooltips/tooltip-popover";
export { AppUpdateManager } from "vornix/widgets/updates/app-update-manager";
export { NotifyAppUpdateModal } from "vornix/widgets/updates/notify-app-update-modal";
export { CameraAccessDenied } from "./camera/camera-access-denied";
export { QRScanner } from "./camera/qr-scanner";
export { EnterCVVBottomSheet } from "./sheets/enter-cvv-bottom-sheet";
export { RestaurantLocationBottomSheet } from "./sheets/restaurant-location-bottom-sheet";
