import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { useCheckout } from "vornix/features/checkout/use-checkout";
import { inBackground } from "vornix/foundation/guards/in-background";
import { PlatformType } from "vornix/foundation/platform-type";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";
import { openTimeSheet } from "../time-sheet/time-sheet";
import { inOneLine } from "./address-lines";
import { DeliveryOrderDetailsItem } from "./delivery-order-details-item";

/** Returns a function that opens a page by its path. */
function useOpenPage() {
  const { platformUtil } = useStore();
  return (path: string) => {
    if (platformUtil.PLATFORM_TYPE === PlatformType.APP) platformUtil.navigateToRoute(path);
    else platformUtil.redirectToURL(path);
  };
}

/** The details of a to-go delivery. The guest can only change the address. */
export const TogoDeliveryDetails = observer(function TogoDeliveryDetails() {
  const { locationModel, orderInstructionModel } = useCheckout();
  const open = useOpenPage();
  const { deliveryAddress, location } = locationModel;
  const item = {
    centreAlignIcon: true,
    iconHeight: 22,
    iconWidth: 22,
    isTogoDeliveryForApp: true,
    makeTitleSmaller: true,
    showBorder: true,
  };
  return (
    <VStack space={2}>
      <DeliveryOrderDetailsItem
        {...item}
        deliveryAddress={deliveryAddress}
        icon="delivery-address-outline"
        onEditPress={() => open("/delivery/togo-delivery-address")}
        title="Delivery Address"
      />
      <DeliveryOrderDetailsItem
        {...item}
        hideEditCTA
        icon="location-pin-brandcolor"
        locationDetails={location}
        title="Delivery Restaurant"
      />
      <DeliveryOrderDetailsItem
        {...item}
        description={orderInstructionModel.timeEstimate}
        hideEditCTA
        icon="clock-outline"
        makeDescLarger
        title="Delivery Estimated Arrival"
      />
    </VStack>
  );
});

/**
 * The details of a catering delivery. The guest can change the address, the restaurant and the
 * time.
 */
export const CateringDeliveryDetails = observer(function CateringDeliveryDetails() {
  const checkout = useCheckout();
  const open = useOpenPage();
  const { deliveryAddress, location } = checkout.locationModel;
  return (
    <VStack space={4}>
      <DeliveryOrderDetailsItem
        description={deliveryAddress && inOneLine(deliveryAddress, deliveryAddress.postalCode)}
        icon="delivery-address"
        onEditPress={() => open("/delivery/catering-delivery-address")}
        title="Delivery Address"
      />
      <DeliveryOrderDetailsItem
        description={inOneLine(location, location.zip)}
        icon="location-pin-checkout"
        onEditPress={() => open("/delivery/restaurant-date-and-time")}
        restaurantName={location.restaurantName}
        title="Delivery Restaurant"
      />
      <DeliveryOrderDetailsItem
        description={checkout.timeModel.displayDate}
        icon="clock-checkout-delivery"
        onEditPress={() => inBackground(openTimeSheet(checkout))}
        title="Delivery Date and Time"
      />
      <Divider bg="themeSectionSeparator" />
    </VStack>
  );
});
