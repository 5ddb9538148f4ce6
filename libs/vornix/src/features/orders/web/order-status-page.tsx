import { BelowHeader } from "vornix/widgets/headers/web/below-header";
import { OrderTracking } from "../tracking/view/order-tracking";

interface OrderStatusPageProps {
  tkn: string;
  source?: string;
}

export const OrderStatusPage = (props: OrderStatusPageProps) => (
  <BelowHeader>
    <OrderTracking {...props} />
  </BelowHeader>
);
