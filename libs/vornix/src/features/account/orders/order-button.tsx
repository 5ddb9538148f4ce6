import { observer } from "mobx-react-lite";
import type { CommerceOrder } from "vornix/api/types/order-types";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { getEnvProps } from "vornix/foundation/environment";
import { useInsets } from "vornix/ui/overlay/use-insets";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { useSubmitLock } from "vornix/widgets/hooks/use-submit-lock";
import { FullBottomButton } from "vornix/widgets/small/full-bottom-button";

export interface OrderActions {
  /** Called after `selectedOrderId` is set to this order. */
  onReorder: () => void;
  onTrackOrder: (token: string | null) => void;
}

interface OrderButtonProps extends OrderActions {
  order: CommerceOrder;
  isCurbside: boolean;
}

/** A button to reorder, or to track an order for curbside pickup. */
export const OrderButton = observer(function OrderButton(props: OrderButtonProps) {
  const { order, isCurbside, onReorder, onTrackOrder } = props;
  const { curbside } = useStore();
  const { orderHistoryModel } = useMenuList();
  const { once } = useSubmitLock();
  const { bottom } = useInsets();
  const slot = "orderHistoryReorderFullBottomButton";
  const look = useToken<StyleRecord>("components.Button.variants", slot);
  if (isCurbside && getEnvProps().ORDER_TRACKING_FLOW_DISABLED === "true") return null;

  const canTrack = isCurbside && curbside?.curbsideModel.isOrderTrackingEnabled;
  function press() {
    if (canTrack) return onTrackOrder(curbside.curbsideModel.curbsideToken);
    orderHistoryModel.selectedOrderId = order.orderId;
    onReorder();
  }
  return (
    <FullBottomButton
      boxProps={{ bg: "orderHistoryDetailsBottomButton_BackgroundColor", pb: `${bottom || 5}px` }}
      buttonAction={() => once(press)}
      buttonLabel={canTrack ? "Track Order" : "Reorder"}
      buttonProps={look}
    />
  );
});
