import ApiServices from "vornix/api/api-services";
import { firstErrorOf } from "vornix/api/errors/first-error";
import type { DeliveryQuote } from "vornix/api/types/delivery-types";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { formatDate } from "vornix/foundation/dates";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { handle } from "vornix/foundation/handle";
import type { ClockTime } from "vornix/foundation/time-kinds";
import { dropOff, quoteRequest } from "./courier-requests";
import type { Delivery } from "./delivery";

/** The storage key of the time when the courier picks the order up. */
const pickupTimeKey = storageKeys.CREATE_QUOTE_PICKUPETA;

/** Loads quotes from the courier service. */
export class QuoteLoader {
  private readonly requests = new LatestRequest();

  constructor(private readonly store: Delivery) {}

  async load(time: ClockTime<Date>): Promise<DeliveryQuote | undefined> {
    const { deliveryModel, rootStore } = this.store;
    const isNewest = this.requests.start();
    const isSameAddress = this.store.watchAddress();
    const address = deliveryModel.selectedUserLocation;
    const position = address && (await this.store.places.locate(address));
    if (!position) return undefined;
    const request = quoteRequest(this.store, time, address, position);
    const [failure, quote] = await handle(ApiServices.Delivery.getQuote(time, request));
    if (!isNewest() || !isSameAddress()) return undefined;
    if (failure) {
      this.refuse(failure);
      return undefined;
    }
    deliveryModel.setTogoDeliveryQuote(quote);
    if (quote.pickupEta) {
      await ignoreFailure(
        rootStore.platformUtil.saveInLocalStorage(pickupTimeKey, quote.pickupEta),
      );
    }
    deliveryModel.showQuote = true;
    return quote;
  }

  private refuse(failure: Error) {
    const isOrderRefused = firstErrorOf(failure).code === "ORD-421";
    if (isOrderRefused) this.store.showOrderFailed();
    else this.store.deliveryModel.setShowTogoDeliveryUnavailableErrorModal(true);
    this.store.reportFailure(failure);
  }
}

/** The quote's data for analytics. */
export function quoteRecord(store: Delivery) {
  const { deliveryModel, timeModel, rootStore, isApp } = store;
  const start = timeModel.firstAvailableSlot?.startTimeInMs ?? timeModel.restaurantNow;
  const record = {
    timeEstimate: deliveryModel.timeEstimate,
    address: dropOff(store, deliveryModel.selectedUserLocation ?? {}),
    deliveryDate: formatDate(start, "-"),
    togoDeliveryType: timeModel.togoDeliveryAsapEnabled ? "asap" : "scheduled",
    quoteId: deliveryModel.togoDeliveryQuote?.quoteId,
  };
  return isApp
    ? rootStore.platformUtil.flattenObjectWithDot(record, "")
    : { analyticsPayload: record };
}
