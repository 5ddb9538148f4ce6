/*
 * The models of forms and pages with their constants, for the group's own web pages. Code of this
 * library imports each model from its own file, because importing from here would create circular
 * imports.
 */
export { ActiveInputField } from "vornix/core/account/active-input-field";
export { AgeConfirmModel } from "vornix/core/account/age-confirm-model";
export { CreditCardModel } from "vornix/core/account/credit-card-model";
export { SignUpModel } from "vornix/core/account/sign-up-model";
export { UserProfileModel } from "vornix/core/account/user-profile-model";
export { MobileAccordionModel } from "vornix/core/common/mobile-accordion-model";
export { OTAModel } from "vornix/core/common/ota-model";
export { LoginModal } from "vornix/core/user/login-modal";
export { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
export { CartModel } from "vornix/features/cart/items/cart-model";
export { UnavailableItemsModel } from "vornix/features/cart/items/unavailable-items-model";
export { TimeModel } from "vornix/features/cart/times/time-model";
export { ContactInfoModel } from "vornix/features/checkout/forms/contact-info-model";
export { CouponModel } from "vornix/features/checkout/forms/coupon-model";
export { EmailReceiptModel } from "vornix/features/checkout/forms/email-receipt-model";
export { GiftCardModel } from "vornix/features/checkout/forms/gift-card-model";
export { GratuityModel } from "vornix/features/checkout/forms/gratuity-model";
export { LocationModel } from "vornix/features/checkout/forms/location-model";
export { OrderInstructionModel } from "vornix/features/checkout/forms/order-instruction-model";
export { PickupInfoModel } from "vornix/features/checkout/forms/pickup-info-model";
export { PickupMethodModel } from "vornix/features/checkout/forms/pickup-method-model";
export { DeliveryModel, DeliveryModeType } from "vornix/features/delivery/delivery-model";
export { HappyHourModel } from "vornix/features/happy-hour/web/happy-hour-model";
export { ContactUsModel } from "vornix/features/help/web/contact-us-model";
export { LiveMusicModel } from "vornix/features/live-music/web/live-music-model";
export { MenuDetailModel } from "vornix/features/menu/item/menu-detail-model";
export { MenuItemDetail } from "vornix/features/menu/item/menu-item-detail";
export {
  IMenuItemOptionVariant,
  IMenuItemPropertyVariant,
  ItemCourse,
} from "vornix/features/menu/item/variants";
export { MenuListModel } from "vornix/features/menu/listing/menu-list-model";
export { CheckModel } from "vornix/features/mobile-pay/check/check-model";
export { CurbsideModel } from "vornix/features/orders/curbside/curbside-model";
export { OrderHistoryModel } from "vornix/features/orders/history/order-history-model";
export { PDPageType, RestDocumentsType } from "vornix/features/private-dining/web/model/pages";
export {
  CREDIT_CARD_PROVIDERS_LABEL,
  PAYMENT_CLASSIFICATION,
  PAYMENT_OPTIONS_LABEL,
} from "vornix/features/receipt/web/payment-options";
export { ReceiptPortalModel } from "vornix/features/receipt/web/receipt-portal-model";
export {
  ReservationBoxRefs,
  ReservationSelectedCTA,
} from "vornix/features/reservations/form/form-parts";
export { ReservationModel } from "vornix/features/reservations/form/reservation-model";
export { RestaurantDetailModel } from "vornix/features/restaurants/details/restaurant-detail-model";
export { OrderSettingsModel } from "vornix/features/restaurants/order-settings/order-settings-model";
export { JoinWaitlistModel } from "vornix/features/waitlist/join-waitlist-model";
export { WineListModel } from "vornix/features/wine/list/wine-list-model";
export { WineLockerModel } from "vornix/features/wine/locker/wine-locker-model";
export { ORDER_TYPE } from "vornix/foundation/order-types";
