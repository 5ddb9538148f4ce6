import { DineInConfirmation } from "vornix/features/orders/dine-in/view/confirmation/dine-in-confirmation";
import { readParam } from "../../navigation/route-params";

interface DineInPreOrderConfirmationProps {
  route: { params?: object };
}

export const DineInPreOrderConfirmation = ({ route }: DineInPreOrderConfirmationProps) => (
  <DineInConfirmation orderId={readParam(route.params, "orderId", 0) as string | undefined} />
);
