import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import { GetQuoteUIError } from "vornix/api/errors/ui-error";
import { formatAMPM, formatDate } from "vornix/foundation/dates";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { handle } from "vornix/foundation/handle";
import { Logger } from "vornix/foundation/logger";
import { t } from "vornix/foundation/texts";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { onRestaurantClock } from "vornix/foundation/time-zones";
import type { Checkout } from "../checkout";

const { ERROR_ORDER_FAILED, ERROR_TIME_UPDATED } = TOGO_DELIVERY_ERROR_POP_UP_TYPE;

/** Builds the request for a quote from the delivery partner. */
function quoteRequest(store: Checkout, time: ClockTime) {
  const { locationModel, cartOrder, orderInstructionModel, timeModel, rootStore } = store;
  const { deliveryAddress: address } = locationModel;
  return {
    dropOffAddress: {
      addressLine1: address?.address1,
      addressLine2: address?.address2,
      state: address?.state,
      city: address?.city,
      zipcode: address?.postalCode,
      country: address?.country,
      latitude: address?.latitude,
      longitude: address?.longitude,
      stateCode: address?.stateCode,
      countyCode: address?.countyCode,
    },
    // Not that of the location model, which still has the previous one until its details load.
    pickupRestaurantNumber: store.restaurantNumber?.toString(),
    pickupDate: formatDate(time),
    pickupTime: formatAMPM(time),
    manifestTotal: cartOrder?.shippingGroup?.manifestTotal,
    scheduledSelected: rootStore.user.sessionDetails?.deliveryGroup?.scheduledSelected,
    notes: orderInstructionModel.driverInstructions,
    asapSelected: timeModel.togoDeliveryAsapSelected,
  };
}

/**
 * Requests a new quote from the delivery partner, and shows the new delivery time. Resolves to the
 * guest's decision, or to null if there is none.
 */
export async function requestQuote(store: Checkout, time: ClockTime) {
  const { formState, orderInstructionModel, rootStore } = store;
  const { common } = rootStore;
  const isNewest = store.quotes.start();
  const request = quoteRequest(store, time);
  const [failure, quote] = await handle(ApiServices.Delivery.getQuote(time, request));
  // Only the checkout can show the new time, so the dialog would open at the next order's checkout.
  if (!isNewest() || !store.isPageOpen) return null;
  if (failure) {
    return failure instanceof GetQuoteUIError
      ? showQuoteError(store, failure)
      : showFailedQuote(store);
  }
  runInAction(() => {
    formState._isQuoteUpdated = true;
    formState._isQuoteValid = true;
    orderInstructionModel.setTogoDeliveryQuote(quote);
    common.showDeliveryErrorPopUp(ERROR_TIME_UPDATED);
  });
  return common.waitForUserChoiceTOGODeliveryTimeChange();
}

/** Requests a new quote for the soonest time, or for the time that the guest has scheduled. */
export async function renewQuote(store: Checkout) {
  const { timeModel, rootStore } = store;
  try {
    await store.fetchTimes(true);
    const [first] = timeModel.availableSlots;
    if (!first) {
      rootStore.common.showDeliveryErrorPopUp(ERROR_ORDER_FAILED);
      return null;
    }
    timeModel.choice.slot = first;
    const { deliveryGroup, restaurantDetails } = rootStore.user.sessionDetails ?? {};
    const dropOff = deliveryGroup?.deliveryServiceDateTime?.deliveryDropOffDateTime;
    const isScheduled = deliveryGroup?.scheduledSelected && dropOff;
    const time = isScheduled ? onRestaurantClock(dropOff, restaurantDetails) : first.startTimeInMs;
    return await requestQuote(store, time);
  } catch (failure) {
    Logger.log(failure);
    return null;
  }
}

export function showQuoteError(store: Checkout, { errors }: GetQuoteUIError) {
  const [reason] = errors ?? [];
  if (reason?.code === "ORD-421") {
    store.rootStore.common.showDeliveryErrorPopUp(ERROR_ORDER_FAILED);
    return null;
  }
  return showFailedQuote(store, reason?.code, reason?.message);
}

function showFailedQuote({ appMessages, analyticsModel }: Checkout, code?: string, words?: string) {
  const message = words || t("text.checkout.createUserChoice_quote_failed.description");
  analyticsModel.dispatchTogoDeliveryErrorEvent(code, message);
  const title = t("text.checkout.create_quote_failed.title", "Unexpected error!");
  appMessages.showError(title, message, null, { okBtnText: "Ok" });
  return null;
}
