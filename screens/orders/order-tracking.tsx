import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { OrderTracking } from "vornix/features/orders/tracking/view/order-tracking";
import { readJson } from "vornix/foundation/guards/read-json";
import { type Navigator, openRoute } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

interface OrderTrackingContainerProps {
  navigation: Navigator;
  route: Route<"OrderTracking">;
}

interface TrackingParams {
  shortToken?: string;
}

const isParams = (value: unknown): value is TrackingParams => typeof value === "object";

/** Tracks the order in the route's parameters, or else the last confirmed one. */
export function OrderTrackingContainer({ navigation, route }: OrderTrackingContainerProps) {
  const { orderConfirmation } = useStore();
  const [token] = useState(() => {
    const named = readJson(readParam(route.params, "params"), isParams)?.shortToken;
    return named || orderConfirmation?.orderConfirmationModel.posCheckReference || "";
  });
  const payNow = () =>
    openRoute(navigation, "MobilePay", {
      codesObj: JSON.stringify({ paymentCode: null, shortToken: token }),
      fromOrderTracking: true,
    });
  return <OrderTracking onPayNow={payNow} tkn={token} />;
}
