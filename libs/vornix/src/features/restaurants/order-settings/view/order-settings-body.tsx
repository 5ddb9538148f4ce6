import { observer } from "mobx-react-lite";
import { useRef } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { useStore } from "vornix/core/use-store";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { AsapScheduledToggle } from "./asap-scheduled-toggle";
import { ConfirmButton } from "./confirm-button";
import { DeliveryScreen } from "./delivery-screen";
import { OrderingFromCard } from "./ordering-from-card";
import { PickupTimeSection, type PickupTimeSectionProps } from "./pickup-time-section";
import { SwitchToPickupPanel } from "./switch-to-pickup-panel";

interface OrderSettingsBodyProps extends PickupTimeSectionProps {
  /** Closes the settings without saving. */
  onLeave: () => void;
}

/** The scrollable part of the settings, below the header. */
export function OrderSettingsBody(props: OrderSettingsBodyProps) {
  const scroll = useRef<NativeScrollView>(null);
  return (
    <ScrollView
      alwaysBounceVertical={false}
      bounces={false}
      contentContainerStyle={{ padding: 16 }}
      onContentSizeChange={() => scroll.current?.scrollToEnd({ animated: true })}
      ref={scroll}
      showsVerticalScrollIndicator={false}
    >
      <Settings {...props} />
    </ScrollView>
  );
}

const Settings = observer(function Settings({ onLeave, ...props }: OrderSettingsBodyProps) {
  const { network } = useStore();
  const { menuListModel, orderSettingsModel, timeModel } = useMenuList();
  const isDelivered = menuListModel.orderType === ORDER_TYPES.TOGO_DELIVERY;
  if (orderSettingsModel.currentOrderType === ORDER_TYPES.TOGO_DELIVERY) {
    return (
      <VStack space={4}>
        <DeliveryScreen onClose={onLeave} />
        {isDelivered && (
          <ConfirmButton
            label={t("label.OrderSetting.submitBtn", "Confirm")}
            isBusy={network.isBusy}
            isDisabled={network.isBusy}
            onPress={() => props.onClose()}
          />
        )}
      </VStack>
    );
  }
  const isCatered = menuListModel.orderType === ORDER_TYPES.CATERING_DELIVERY;
  if (isDelivered || isCatered) return <SwitchToPickupPanel />;
  return (
    <VStack space={4}>
      <OrderingFromCard fromHeader={props.fromHeader} onClose={props.onClose} />
      <Text fontSize={16} variant="title">
        Pickup Date and Time
      </Text>
      <AsapScheduledToggle timeModel={timeModel} />
      <PickupTimeSection {...props} />
    </VStack>
  );
});
