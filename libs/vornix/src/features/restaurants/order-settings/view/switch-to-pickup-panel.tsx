import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { BulletPoints } from "./bullet-points";
import { ConfirmButton } from "./confirm-button";

const key = "label.OrderSetting.PickupConfirmationModal";

/** Asks whether to change a delivery order to a pickup. */
export const SwitchToPickupPanel = observer(function SwitchToPickupPanel() {
  const { network, platformUtil, user } = useStore();
  const menuList = useMenuList();
  const type = user.analyticsModel.getOrderTypeString(menuList.menuListModel.orderType);
  const event = `cart|order type modal|${type} to togo switch cta`;
  const confirm = () => {
    const analyticsPayload = { orderType: `${type} to togo` };
    platformUtil.dispatchEvent("AnalyticsEvent", event, { analyticsPayload });
    inBackground(menuList.deliveryToPickupSwitch());
  };
  return (
    <VStack space={3}>
      <Text fontSize={18} variant="title">
        {t(`${key}.Header`, "You have an order in progress.")}
      </Text>
      <BulletPoints
        points={[
          t(
            `${key}.Content1`,
            "Your shopping cart contains an unfinished order and you are attempting to change your restaurant location which is outside of the delivery area.",
          ),
          t(
            `${key}.Content2`,
            "You may either complete your delivery order, or choose to pick up your order from your new restaurant location.",
          ),
        ]}
      />
      <Text color="pickupConfirmationTextColor" fontWeight={500}>
        {t(`${key}.confirmtext`, "Would you like to continue with pickup?")}
      </Text>
      <TrackComp dataLinkInfo={event}>
        <ConfirmButton
          label={t("label.OrderSetting.submitBtn", "Confirm")}
          isBusy={network.isBusy}
          mt={2}
          onPress={confirm}
        />
      </TrackComp>
    </VStack>
  );
});
