import { OrderHistoryDetailsComponent } from "vornix/features/account/orders/order-history-details-component";
import { type Navigator, openRoute } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";
import { trackOrder } from "../../navigation/track-order";

interface OrderHistoryDetailsScreenProps {
  navigation: Navigator;
  route: Route<"OrderHistoryDetails">;
}

export function OrderHistoryDetails({ navigation, route }: OrderHistoryDetailsScreenProps) {
  const { params } = route;
  return (
    <OrderHistoryDetailsComponent
      isCurbside={readParam(params, "isCurbside")}
      onReorder={() => openRoute(navigation, "ReOrder")}
      onTrackOrder={(shortToken) => trackOrder(navigation, shortToken)}
      orderNumber={readParam(params, "orderNumber")}
      restaurantName={readParam(params, "restaurantName")}
    />
  );
}
