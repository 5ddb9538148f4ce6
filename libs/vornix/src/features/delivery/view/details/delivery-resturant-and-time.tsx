import { observer } from "mobx-react-lite";
import { useDelivery } from "../use-delivery";
import { LocationNotAvailable } from "./location-not-available";
import { SelectDeliveryDateAndTime } from "./select-delivery-date-and-time";

/** Shows the courier's quote, or restaurants for pickup if the order can't be delivered. */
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
