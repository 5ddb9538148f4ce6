import { observer } from "mobx-react-lite";
import { useDelivery } from "../use-delivery";
import { LocationNotAvailable } from "./location-not-available";
import { SelectDeliveryDateAndTime } from "./select-delivery-date-and-time";

/** The second page of a delivery: who brings the order and when, or where the guest can fetch it. */
export const DeliveryResturantAndTime = observer(function DeliveryResturantAndTime({
  loading = false,
}: {
  loading?: boolean;
}) {
  const { deliveryModel, isDeliveryPageLoading } = useDelivery();
  if (loading || isDeliveryPageLoading) return null;
  return deliveryModel.isUnableDeliveryLocationPage || deliveryModel.donotDeliver ? (
    <LocationNotAvailable />
  ) : (
    <SelectDeliveryDateAndTime />
  );
});
