import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import type { OrderStatusModel } from "../order-status-model";
import { OrderStatus } from "./order-status";

interface OrderStatusTrackingProps {
  model: OrderStatusModel;
  /** Rendered below the steps. */
  children: ReactNode;
}

/** The order's steps, and the time of the last update. */
export const OrderStatusTracking = observer(function OrderStatusTracking({
  model,
  children,
}: OrderStatusTrackingProps) {
  return (
    <Box
      bg="orderStatusSectionBg"
      borderBottomWidth={1}
      borderColor="orderStatusSectionBorderColor"
      borderTopWidth={1}
      overflow="hidden"
      px={4}
      py={5}
      space={5}
    >
      <BrandImage alt="" fileName="bg-texture" resizeMode="repeat" style={ground} />
      <VStack space={1}>
        <Text role="heading" variant="orderStatusTrackingTitle">
          {t("title.ot", "Order Status Tracking")}
        </Text>
        <Text lineHeight={4} variant="orderStatusSubText">
          {`Last updated: ${model.checkSummaryLastUpdated ?? ""}`}
        </Text>
      </VStack>
      <VStack>
        {model.orderTrackingStatusStates.map((step) => (
          <OrderStatus key={step.statusIconName} {...step} />
        ))}
      </VStack>
      {children}
    </Box>
  );
});

const ground = { ...StyleSheet.absoluteFill, height: "100%", width: "100%" } as const;
