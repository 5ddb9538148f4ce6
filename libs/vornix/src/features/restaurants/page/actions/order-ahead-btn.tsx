import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useStore } from "vornix/core/use-store";
import { hasText, t } from "vornix/foundation/texts";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { HowItWorksModal } from "../how-it-works/how-it-works-modal";
import { usePageModel } from "../use-page-model";
import { ActionButton } from "./action-button";

const explanation = "link.orderahead.getstart";

/** The button for pre-orders, which first explains how they work. */
export const OrderAheadBtn = observer(function OrderAheadBtn() {
  const { platformUtil } = useStore();
  const { selectedRestaurantInLocation: restaurant, showOrderAhead } = usePageModel();
  const [isExplained, setIsExplained] = useState(false);
  const isPhoneApp = useIsPhoneApp();
  if (!showOrderAhead) return null;
  const order = { orderType: "dinein", restaurantNum: restaurant?.restaurantNumber };
  function begin() {
    if (isPhoneApp) {
      platformUtil.navigateToRoute("/menu", [{ name: "dineInObj", value: JSON.stringify(order) }]);
    } else {
      platformUtil.navigateToRoute(`/menu?orderType=dinein&restaurantNum=${order.restaurantNum}`);
    }
    setIsExplained(false);
  }
  return (
    <>
      <ActionButton
        // The brand's texts may link to an explanation.
        href={hasText(explanation) ? t(explanation) : undefined}
        onPress={() => setIsExplained(true)}
        trackedAs="order ahead rdp cta"
      >
        {t("button.rc.pre_order_dine_in", "Order Ahead")}
      </ActionButton>
      <HowItWorksModal isOpen={isExplained} onClose={begin} orderAheadEntry />
    </>
  );
});
