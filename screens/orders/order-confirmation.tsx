import { OrderConfirmation } from "vornix/features/orders/confirmation/view/order-confirmation-page";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

interface OrderConfirmationScreenProps {
  route: Route<"OrderConfirmation">;
}

export const OrderConfirmationScreen = ({ route }: OrderConfirmationScreenProps) => (
  <OrderConfirmation orderId={readParam(route.params, "orderId", 0)} />
);
