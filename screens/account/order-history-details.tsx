import {
  OrderHistoryDetailsComponent,
  type OrderHistoryDetailsProps,
} from "vornix/features/account/orders/order-history-details-component";
import { type Navigator, openRoute } from "../../navigation/open-route";
import { readParam } from "../../navigation/route-params";

interface OrderHistoryDetailsScreenProps {
  navigation: Navigator;
  route: { params?: object };
}

export function OrderHistoryDetails({ navigation, route }: OrderHistoryDetailsScreenProps) {
  const read = <Name extends keyof OrderHistoryDetailsProps>(name: Name) =>
    readParam(route.params, name) as OrderHistoryDetailsProps[Name] | undefined;
  return (
    <OrderHistoryDetailsComponent
      isCurbside={read("isCurbside")}
      onReorder={() => openRoute(navigation, "ReOrder")}
      onTrackOrder={(shortToken) =>
        openRoute(navigation, "OrderTracking", { params: JSON.stringify({ shortToken }) })
      }
      orderNumber={read("orderNumber")}
      restaurantName={read("restaurantName")}
    />
  );
}
