import { OrderConfirmation } from "vornix/features/orders/confirmation/view/order-confirmation-page";
import { readParam } from "../../navigation/route-params";

interface OrderConfirmationScreenProps {
  route: { params?: object };
}

export const OrderConfirmationScreen = ({ route }: OrderConfirmationScreenProps) => (
  <OrderConfirmation orderId={readParam(route.params, "orderId", 0) as string | undefined} />
);
