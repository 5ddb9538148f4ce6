import { DineInConfirmation } from "vornix/features/orders/dine-in/view/confirmation/dine-in-confirmation";
import { readParam } from "../../navigation/route-params";
import type { Route } from "../../navigation/screen-params";

interface DineInPreOrderConfirmationProps {
  route: Route<"DineInPreOrderConfirmation">;
}

export const DineInPreOrderConfirmation = ({ route }: DineInPreOrderConfirmationProps) => (
  <DineInConfirmation orderId={readParam(route.params, "orderId", 0)} />
);
