import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { OrderHistoryDetailsComponent } from "../orders/order-history-details-component";
import { AccountFrame } from "./account-frame";

/** The past order that the guest has chosen from the list. */
export const OrderDetails = observer(function OrderDetails() {
  const root = useStore();
  const isNarrow = useIsNarrow();
  const { userProfileModel: model } = root.user;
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
      <OrderHistoryDetailsComponent
        onReorder={() =>
          root.platformUtil.navigateToRoute(
            `/reorder?order=${root.menuList?.orderHistoryModel.selectedOrderId}`,
          )
        }
        onTrackOrder={(token) =>
          root.platformUtil.redirectToURL(`/customer-service/order-status?tkn=${token}`)
        }
      />
    </AccountFrame>
  );
});
