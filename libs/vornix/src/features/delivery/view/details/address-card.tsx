import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { extraTouchArea } from "vornix/widgets/layout/touch-area";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { useDelivery } from "../use-delivery";
import { DeliveryCard } from "./delivery-card";

interface AddressCardProps {
  /** The name of the edit link for analytics. */
  editLabel?: string;
}

/** The delivery address, with a link for changing it. */
export const AddressCard = observer(function AddressCard({ editLabel }: AddressCardProps) {
  const { platformUtil, user } = useStore();
  const { deliveryModel, isTogo } = useDelivery();

  function edit() {
    if (editLabel) user.analyticsModel.isEditDelivery = true;
    platformUtil.navigateToRoute(`/delivery/${isTogo ? "togo" : "catering"}-delivery-address`);
  }
  const link = (
    <Pressable
      accessibilityLabel="Edit the delivery address"
      onPress={edit}
      {...extraTouchArea(12)}
    >
      <Text variant="deliveryDetailsEditAddress">{"Edit"}</Text>
    </Pressable>
  );
  return (
    <DeliveryCard
      heading="Delivery Address"
      link={editLabel ? <TrackComp dataLinkInfo={editLabel}>{link}</TrackComp> : link}
    >
      <Text variant="deliveryAddressText">
        {/* The address has double spaces after its commas. */}
        {deliveryModel.formatedDeliveryAddress.replaceAll("  ", " ")}
      </Text>
    </DeliveryCard>
  );
});
