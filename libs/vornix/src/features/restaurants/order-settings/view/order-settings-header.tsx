import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { SheetTitle } from "vornix/widgets/sheets/sheet-title";
import { IconButton } from "vornix/widgets/small/icon-button";
import { OrderTypeChoice } from "./order-type-choice";

/**
 * The header of the settings: the choice of the order type if the restaurant delivers, else a
 * title.
 */
export const OrderSettingsHeader = observer(function OrderSettingsHeader({
  onClose,
  choice = <OrderTypeChoice />,
}: {
  onClose: () => void;
  choice?: ReactNode;
}) {
  const { currentRestaurant } = useMenuList().orderSettingsModel;
  const hasChoice = currentRestaurant?.features?.externalDeliveryEnabled;
  return (
    <HStack alignItems="center" borderBottomWidth={1} borderColor="background.400" minHeight="56px">
      <Box
        accessibilityLabel={t(
          "accessibility.header.order_settings_title_pickup_details",
          "pickup_details",
        )}
        accessibilityRole="header"
        flex={1}
        pl={hasChoice ? 2 : "52px"}
      >
        {hasChoice ? (
          choice
        ) : (
          <SheetTitle
            color="orderSettingsPickupDetails"
            fontSize={18}
            textAlign="center"
            variant="title"
          >
            Pickup Details
          </SheetTitle>
        )}
      </Box>
      <IconButton
        boxSize="52px"
        iconName="close"
        iconSize={20}
        label={t("accessibility.button.order_settings_header_close_button", "close_pickup_details")}
        onPress={onClose}
      />
    </HStack>
  );
});
