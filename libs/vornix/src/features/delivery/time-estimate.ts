import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { DeliveryQuote } from "vornix/api/types/delivery-types";
import {
  dropOffText,
  getMinMaxQuotes,
  getQuoteDropOffETAPrePostThreshold,
} from "vornix/foundation/ordering/delivery-window";
import type { RestaurantClock } from "vornix/foundation/time-zones";

/**
 * When a delivery arrives. Only deliveries as soon as possible have a minimum and maximum, in
 * minutes.
 */
export interface TimeEstimate {
  /** "40-55 Minutes", or "Dec 17 at 5:30 PM" */
  message: string;
  minTime?: number;
  maxTime?: number;
  /** Whether the delivery takes unusually long. */
  deliveryHighDemandThresholdExceeded?: boolean;
}

export const scheduledEstimate = (
  { dropOffEta }: DeliveryQuote,
  clock?: RestaurantClock,
): TimeEstimate => ({ message: dropOffText(dropOffEta, clock) });

export function soonestEstimate(
  quote: DeliveryQuote,
  configs: Partial<AppAttributes["configs"]> = {},
): TimeEstimate {
  const { quoteDropOffETAPreThreshold, quoteDropOffETAPostThreshold } = configs;
  const { minTime, maxTime } = getMinMaxQuotes(quote, {
    dropOffETAPreThreshold: getQuoteDropOffETAPrePostThreshold(quoteDropOffETAPreThreshold, "PRE"),
    dropOffETAPostThreshold: getQuoteDropOffETAPrePostThreshold(
      quoteDropOffETAPostThreshold,
      "POST",
    ),
  });
  const highDemand = Number.parseInt(String(configs.deliveryHighDemandThreshold), 10) || 70;
  return {
    minTime,
    maxTime,
    deliveryHighDemandThresholdExceeded: minTime >= highDemand,
    message: `${minTime}-${maxTime} Minutes`,
  };
}
