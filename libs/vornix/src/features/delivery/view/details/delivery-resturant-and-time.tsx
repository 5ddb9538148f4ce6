import { observer } from "mobx-react-lite";
import { useDelivery } from "../use-delivery";
import { LocationNotAvailable } from "./location-not-available";
import { SelectDeliveryDateAndTime } from "./select-delivery-date-and-time";

/**
 * The second page of a courier's delivery: the quote, or if the order can't be delivered,
 * restaurants for pickup.
 */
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
