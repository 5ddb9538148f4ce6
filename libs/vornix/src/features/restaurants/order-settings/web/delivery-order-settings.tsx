import { observer } from "mobx-react-lite";
import { useMenuList } from "vornix/features/ordering/use-menu-list";
import { Box } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { BrandBackdrop } from "vornix/widgets/brand/brand-backdrop";
import { DeliveryLine } from "./delivery-line";

/** A strip with the delivery address, on one line. */
export const DeliveryOrderSettings = observer(function DeliveryOrderSettings() {
  const { isOrderSettingsReadOnly } = useMenuList().orderSettingsModel;
  return (
    <Box height="50px" overflow="hidden">
      <BrandBackdrop fileName="order-settings-bg-texture-one" resizeMode="repeat" />
      <HStack
        alignItems={isOrderSettingsReadOnly ? "flex-start" : "center"}
        flex={1}
        justifyContent="center"
        px={4}
      >
        <DeliveryLine />
      </HStack>
    </Box>
  );
});
