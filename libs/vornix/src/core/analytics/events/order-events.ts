import {
  event,
  eventWithData,
  eventWithoutData,
  type Fields,
  fault,
  formEvent,
  type Id,
  type Text,
  transactionEvent,
} from "./event";

export const orderEvents = {
  dispatchCheckoutEvent: eventWithData("Checkout"),
  dispatchOrderErrorEvent: (faultCode?: Id, faultDescription?: Text) =>
    event("OrderError", { faultCode, faultDescription }),

  dispatchOrderConfirmation: (
    _orderId?: Id,
    restId?: Id,
    restNum?: Id,
    specialInstruction?: Fields,
  ) => transactionEvent("OrderConfirmation", { restId, restNum, specialInstruction }),
  dispatchPurchase: () => transactionEvent("Purchase", {}),
  dispatchOrderConfirmationTakeSurvey: eventWithData("generalClick"),
  dispatchOrderConfirmationAccCreat: (
    zipCode?: Text,
    state?: Text,
    country?: Text,
    birthYear?: Id,
    restId?: Id,
    restNum?: Id,
  ) =>
    formEvent("CreateAccountComplete", {
      zipCode,
      state,
      country,
      birthYear,
      restId,
      restNum,
      hasAddress: restId ? "true" : "false",
    }),

  dispatchInitialTogoDeliveryModalEvent: eventWithoutData("EXT_DEL_POPUP_SHOWN"),
  dispatchTogoDeliveryQuoteSubmittedEvent: eventWithData("EXT_DEL_ADDRESS_QUOTE_SUBMITTED"),
  dispatchTogoDeliveryQuoteShown: (analyticsPayload?: object) =>
    event("ITEMIZED_QUOTE_SHOWN", { analyticsPayload }),
  dispatchTogoDeliveryErrorEvent: fault,
};
