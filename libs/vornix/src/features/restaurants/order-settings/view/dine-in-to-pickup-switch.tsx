import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useWindowDimensions } from "react-native";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Box } from "vornix/ui/elements/box";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { HStack } from "vornix/ui/elements/stack";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { ConfirmButton } from "./confirm-button";
import { OATab, PickupTab } from "./dine-in-tabs";
import { TypeTab } from "./type-tab";

/** The sheet in which a dine-in order can become a pickup. */
export const DineInToPickUpSwitch = observer(function DineInToPickUpSwitch() {
  const { dineInOrder } = useStore();
  const { height } = useWindowDimensions();
  const [isOrderAhead, setIsOrderAhead] = useState(true);
  const model = dineInOrder?.dineInOrderModel;
  const close = () => model?.setSwitchFromDineInMessageVisibility(false);
  return (
    <Actionsheet isOpen={Boolean(model?.isSwitchFromDineInMessageVisible)} onClose={close}>
      <ActionsheetContent
        accessibilityLabel="Order type"
        bg="orderSettingsActionSheetBackgroundColor"
        hasHandle={false}
        height={`${height * 0.6}px`}
        p={0}
        variant="topRounded"
      >
        <HStack accessibilityRole="tablist">
          <TypeTab
            iconName="cart-bag"
            isSelected={!isOrderAhead}
            label="Pickup"
            onPress={() => setIsOrderAhead(false)}
          />
          <TypeTab
            iconName="cutlery-menu"
            isSelected={isOrderAhead}
            label="Order Ahead"
            onPress={() => setIsOrderAhead(true)}
          />
        </HStack>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={{ padding: 16 }} flex={1}>
          {isOrderAhead ? <OATab onClose={close} /> : <PickupTab />}
        </ScrollView>
        <Box p={4}>
          {isOrderAhead ? (
            <ConfirmButton label="confirm" onPress={close} />
          ) : (
            <ConfirmButton
              label="change to pickup"
              onPress={() => dineInOrder && inBackground(dineInOrder.dineInToPickupSwitch())}
            />
          )}
        </Box>
      </ActionsheetContent>
    </Actionsheet>
  );
});
