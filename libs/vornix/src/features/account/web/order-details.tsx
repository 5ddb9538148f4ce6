/*
 * Shows a past order in a frame that opens and closes with a flag of the profile model. The flag
 * comes from `user`, but the chosen order's id comes from `menuList`. Ordering again and tracking
 * both leave through `platformUtil`, one with the order's id and the other with the token that the
 * details hand over.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { OrderHistoryDetailsComponent } from "../orders/order-history-details-component";
import { AccountFrame } from "./account-frame";

/** The details of the order that the guest has chosen from the history. */
export const OrderDetails = observer(function OrderDetails() {
  const { userProfileModel: model } = useStore().user;
  const isNarrow = useIsNarrow();
  return (
    <AccountFrame
      bodyColor="orderHistoryDetailsModalBackgroundColor"
      headerColor="orderHistoryDetailsHeaderModalBackgroundColor"
      height="min(70vh, 640px)"
      isOpen={model.showOrderHistoryDescriptionModal}
      onClose={() => model.setShowOrderHistoryDescriptionModal(false)}
      title={
        isNarrow ? t("text.myaccount.orderhistory.orderdetails", "Order Details") : "Order History"
      }
    >
      <PastOrder />
    </AccountFrame>
  );
});

/** The order's details without the frame. */
export function PastOrder() {
  const { menuList, platformUtil } = useStore();
  return (
    <OrderHistoryDetailsComponent
      onReorder={() => {
        // Reads the id at the time of the press, so `PastOrder` needn't be an observer for it.
        const order = menuList?.orderHistoryModel.selectedOrderId;
        platformUtil.navigateToRoute(`/reorder?order=${order}`);
      }}
      onTrackOrder={(token) =>
        platformUtil.redirectToURL(`/customer-service/order-status?tkn=${token}`)
      }
    />
  );
}
