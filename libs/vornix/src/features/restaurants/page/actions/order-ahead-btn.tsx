import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { HowItWorksModal } from "../how-it-works/how-it-works-modal";
import { usePageModel } from "../page-record";
import { ActionButton } from "./action-button";

/** Orders ahead of a visit; before that, the guest reads how it works. */
export const OrderAheadBtn = observer(function OrderAheadBtn() {
  const { platformUtil } = useStore();
  const { selectedRestaurantInLocation: restaurant, showOrderAhead } = usePageModel();
  const [isExplained, setIsExplained] = useState(false);
  if (!showOrderAhead) return null;
  function begin() {
    const order = { orderType: "dinein", restaurantNum: restaurant?.restaurantNumber };
    platformUtil.navigateToRoute("/menu", [{ name: "dineInObj", value: JSON.stringify(order) }]);
    setIsExplained(false);
  }
  return (
    <>
      <ActionButton onPress={() => setIsExplained(true)} trackedAs="order ahead rdp cta">
        {t("button.rc.pre_order_dine_in", "Order Ahead")}
      </ActionButton>
      <HowItWorksModal isOpen={isExplained} onClose={begin} orderAheadEntry />
    </>
  );
});
