import { GetQuoteUIError } from "../errors/ui-error";
import type { DeliveryQuote } from "../types/delivery-types";
import { asLocationTimeError, Service } from "./service";

/** Deliveries by an outside partner. */
export class DeliveryService extends Service {
  getQuote(_pickupTime: unknown, request: object) {
    return this.call<DeliveryQuote>("POST EXTERNAL_DELIVERY_CREATE_QUOTE", {
      body: request,
      failure: (failure) => new GetQuoteUIError(failure),
    });
  }

  createExternalDelivery(request: object) {
    return this.call<unknown>("POST EXTERNAL_DELIVERY_CREATE", {
      body: request,
      failure: asLocationTimeError,
    });
  }
}
