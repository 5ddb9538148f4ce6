import type { Analytics } from "vornix/core/platform-util";
import { flattenObjectWithDot } from "vornix/foundation/flatten-object";
import { retryWithTimeout } from "vornix/foundation/timing";
import type { Device } from "../device/device";
import { logFailure } from "../log-failure";
import { describeProducts, type TransactionItem } from "./order-products";

type Fields = Record<string, unknown>;

interface DataLayer extends Fields {
  transaction?: { transactionId?: string; transactionID?: string; item?: TransactionItem[] };
}

/** Returns the data layer, which is sent with every event. */
const currentDataLayer = () => (globalThis as { digitalData?: DataLayer }).digitalData;

const cartEvents = ["DeleteCartItem", "CartView", "AddToCart"];

/** Sends analytics events. An event that can't be sent is dropped without an error. */
export function analytics({ analytics: sdk }: Device): Analytics {
  return {
    dispatchEvent(kind, name, data, type = "ACTION") {
      if (!data) return;
      try {
        const context = createContext(name, data, currentDataLayer());
        if (type === "ACTION") sdk.trackAction(name, context);
        else sdk.trackState(kind, context);
      } catch (failure) {
        logFailure(`The event ${name} was lost:`, failure);
      }
    },
    // The timeout is necessary because the SDK's servers may not respond.
    getMarketingCloudId: () => retryWithTimeout(() => sdk.getExperienceCloudId(), 0, 2_000),
    flattenObjectWithDot,
  };
}

function createContext(name: string, data: object, dataLayer: DataLayer | undefined): Fields {
  const ownData = cartEvents.includes(name) ? flattenObjectWithDot(data) : data;
  return {
    // Removes functions and undefined values.
    ...JSON.parse(JSON.stringify(ownData)),
    ...(name === "OrderConfirmation" && getOrderConfirmationObj(dataLayer)),
    ...(name === "Purchase" && getPurchaseObj(dataLayer)),
    ...flattenObjectWithDot(dataLayer ?? {}, "digitalData"),
  };
}

function getOrderConfirmationObj(dataLayer: DataLayer | undefined) {
  if (!dataLayer?.transaction) return dataLayer;
  const { item } = dataLayer.transaction;
  return { "&&products": Array.isArray(item) ? describeProducts(item) : null };
}

function getPurchaseObj(dataLayer: DataLayer | undefined) {
  const { transactionId, transactionID } = dataLayer?.transaction ?? {};
  return { "m.purchaseid": transactionId || transactionID, "m.purchase": "1" };
}
