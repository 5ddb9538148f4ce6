/* Access to the root store, and constants and helpers, for the group's own web pages. */

export {
  fetchDistanceFromRestuarant,
  fetchDistances,
  fetchDistancesAPI,
} from "vornix/api/miles-by-car";
export { useStore } from "vornix/core/use-store";
export { PageProvider as StoreProvider } from "vornix/features/web/page-provider";
export { _getFormattedDate } from "vornix/foundation/dates";
export {
  DELIVERY_TIME_UPDATED_USER_DECISION,
  TOGO_DELIVERY_ERROR_POP_UP_TYPE,
} from "vornix/foundation/delivery-dialogs";
export {
  CheckoutDialogueCodes,
  DialogueCodes,
  getDialogueCode,
} from "vornix/foundation/dialogue-codes";
export { getUniqueSessionID } from "vornix/foundation/identifiers";
export { LocationServiceStatus } from "vornix/foundation/location-service-status";
export {
  MobilePayCouponErrors,
  MobilePayLoadCheckFailure,
  MobilePayPaymentFailure,
} from "vornix/foundation/mobile-pay-faults";
export { decodeIsAlcohol } from "vornix/foundation/ordering/alcohol";
export {
  getMinMaxQuotes,
  getQuoteDropOffETAPrePostThreshold,
  hasDeliveryTimeChanged,
} from "vornix/foundation/ordering/delivery-window";
export {
  decodeIsAdvanceOrderingProduct,
  findMenuAvailabityByAdvanceOrderingAvailableDates,
  findMenuAvailabityByAdvanceOrderingUnAvailableDates,
  findMenuAvailabityByDayPart,
  findMenuItemAvailibity,
} from "vornix/foundation/ordering/item-availability";
export {
  FallbackReasonCode,
  MPAnalyticsPaymentMethod,
  OnlinePaymentTypes,
  PaymentFlow,
  PaymentMethods,
  PickupMethod,
} from "vornix/foundation/payment-flow";
export { formatPriceOC } from "vornix/foundation/prices";
